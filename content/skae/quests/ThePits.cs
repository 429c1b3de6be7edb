/*
 * Leads through six quests at the lava pits, from the cold fires to the shutting of the fire
 * portal. Write declares them in the order of their numbers and ties icons, embers and changes in
 * the land to them. ItHasTeeth closes the weed quest and warns of the Specter; ItGoesOut follows
 * the last blow on the keystone. Effects and markers are handed over through events and
 * props.Things, which must be filled before a scene or a finished quest calls on them. The shut
 * portal is set both in ItGoesOut and in Restore.
 */
using Engine;
using Wyrmbinder;
using static Content.Skae.LavaPits;
using static Wyrmbinder.Character;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameCenterAchievements.AchievementType;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;
using static Wyrmbinder.QuestStep;

namespace Content.Skae;

/// <summary>The Specter guards the portal that feeds Skae's fire. In the second fight the ring on her leg cracks.</summary>
public sealed class ThePits(SkaeSpecificEvents events, FireProps props) : Chapter
{
    /// <summary>
    /// Quests that something else hangs on are kept in a variable. The others are just declared,
    /// and their place in the order is all they need.
    /// </summary>
    protected override void Write()
    {
        // Each number in the list is a direction from the middle of the ring and becomes one job
        // through HandInThe. The list alone decides how many fires there are to try; the three in
        // the sentence must be changed with it.
        Quest("20_CrossTheLavaPits", "Cold fires",
            Reach("Past the fallen rocks a path goes down to a ring of blue fires.", CinderRoads.ToThePits.Near(Ring.Edge(-158, 1))),
            Talk(
                Jory.Says("They're cold. I put my hand in one.", Happy),
                Ysolde.Says("Of course you did."),
                Jory.Says("Are they all cold?")),
            Work("Jory wants to know whether all of the blue fires are cold. Try three of them.", [.. from degrees in (float[])[67, -113, -68] select HandInThe(degrees)]),
            Counts("Fires"),
            Talk(
                Jory.Says("Cold. Cold. And that one licked me.", Happy),
                Ysolde.Says("That wasn't a fire.", Worried)),
            Beat("A hound has its den beside the pits. It wants to know whether you are cold, too.", HoundDuels.OfThePits.Roaming("pit hound", Den, hard)),
            Pay(gold: 320, experience: 120),
            WhenDone(ComeBackAt("TP_LavaPitsCamp")));

        // The same spots serve twice: first a toad sits a little beside each one, then the weed
        // grows on it. Both steps ask for three, so there must be at least three spots. ItHasTeeth
        // comes after the weed is on his back, because it begins by taking them to the camp.
        Quest("21_GatherCrystalWeed", "Something against the smoke",
            Do("Toads sit in the crystal weed and sing when anybody comes. Scare three, before something listens.", 3, GenericTaskTypes.ScareFireToad,
                LavaPits.CrystalWeed.Select(static spot => Critters.FireToad(spot.Moved(1.6f, 0.8f).OnGround()))),
            Talk(
                Jory.Says("The fat one was rather good.", Sad),
                Ysolde.Says("He was flat. Now the weed, and quietly.")),
            Gather("Pick three stalks of crystal weed. They grow where it is coldest.", 3,
                LavaPits.CrystalWeed.Select(static spot => Pickups.CrystalWeed("CrystalWeed", spot.OnGround()))),
            OnHisBack(FireFinds.CrystalWeed, size: 0.6f),
            ItHasTeeth(),
            Pay(gold: 300, experience: 100), ReadyForABoss);

        // The icon is kept twice, in props.Things for code elsewhere and here for During. The
        // quest's own end also calls DisableQuestIconSpectre, so a new icon must still be put into
        // that same field.
        var sign = props.Things.Specter_QuestIcon = new("Specter_QuestIcon", Ring.Middle.OnGround()) { EffectKit.Motes(0x58B8FF, 16, 2, 3.2f, 0.4f) };
        var specter = Quest("22_DefeatTheSpecter", "There, and not there",
            Beat("The Specter guards the portal. When it is gone, it is beside you.", SpectersGrin.Hide(Specter.Duel.Once("specter", Ring, nightmare))),
            Talk(
                Jory.Says("I hit it twice where it wasn't!", Worried),
                Ysolde.Says("And once where it was. Once is enough.", Happy),
                Ysolde.Says("That portal feeds her fire. And she's coming to see who has turned the dog off.", Worried)),
            Pay(gold: 360, experience: 190, gems: 2), Earns(DefeatSpecter_ID),
            WhenDone(Call(events.DisableQuestIconSpectre)));
        During(specter, sign);

        // Four bats are made and three are asked for, so one may get away. The swarm and the place
        // given to At lie in the same direction from the ring, -75 degrees, and should be turned
        // together. The shooting comes before the gathering, because the bats sit on what is to be
        // picked.
        var bracelet = Quest("23_MendTheBracelet", "It doesn't burn",
            Shoot("Jory needs a string that doesn't burn. Serpentvine doesn't. Shoot three flame bats out of it.", 3, ID.FlameBat,
                Bats.Swarm("BatsInTheVine", Ring.Edge(-75, 4).OnGround(4.4f), count: 4, ID.FlameBat)),
            At(Ring.Edge(-75, 2)),
            Talk(
                Jory.Says("They don't burn either. I looked.", Happy),
                Ysolde.Says("Of course you did. Now pick what they sat on.")),
            Gather("Pick three lengths of serpentvine.", 3,
                LavaPits.Serpentvine.Select(static spot => Pickups.Serpentvine("Serpentvine", spot.OnGround()))),
            OnHisBack(FireFinds.Serpentvine, size: 0.6f),
            Talk(
                Jory.Says("A ring that's stuck comes off with a string. You wind it, and then you unwind it. My aunt did it."),
                Ysolde.Says("Was your aunt on fire?"),
                Jory.Says("Only at weddings. I'll need her to stand still.", Happy),
                Ysolde.Says("East of the ring of fires, thirty paces. She's sitting there. I'd sleep first.")),
            Pay(gold: 200, experience: 110), ReadyForABoss,
            WhenDone(Call(events.DontShowQuestMenu)));
        // Tied to the bracelet and not to the fight, so the plug is already gone when the quest at
        // the perch begins.
        ForGood(bracelet, Hide(props.TubePlug));

        // Position and direction both come from the middle of the perch, and so do the embers
        // below. Move the perch, and bird and glow stay together.
        var second = Quest("23b_KillSkae2", "Standing still",
            Beat("Skae sits by the pits, too tired to burn. Wind the string about the ring.",
                SkaeBeast.ForTheBracelet(Perch.Middle.OnGround(), Perch.Middle.Yaw)),
            Talk(
                Jory.Says("It cracked! I nearly had it. It was humming, Ysolde. In my hands.", Sad),
                Ysolde.Says("She has gone up to the eyrie. The fire in that portal goes with her."),
                Jory.Says("Then we shut it. Like an oven.")),
            Pay(gold: 360, experience: 220, gems: 2), Earns(SurviveSkaeSecondTime_ID));

        // She hardly glows, so embers rise from where she sits.
        var embers = props.Things.QuestStuffSkae2 = new("QuestStuffSkae2")
        {
            EffectKit.Motes(0xFF8A38, 40, 3.4f, 9, 0.7f), Fires.Smoke(PropKit.Up(2), 2),
            new SceneObject("Light", PropKit.Up(3)) { new Lamp { Colour = Fires.Warm, Strength = 2.6f, Reach = 13 } },
        };
        // The embers hang under a holder that is 1.5 above the ground, so their own heights add to
        // that: the smoke starts at 3.5 and the light hangs at 4.5. During holds the parent, while
        // props.Things can reach the embers alone.
        During(second, new SceneObject("MonsterSpawn(skae2)", Perch.Middle.OnGround(1.5f)) { embers });

        // Effect and place must be with events before ItGoesOut calls FirePortalDisappear, so they
        // are set here, while the chapter is written, and not in the scene.
        var effect = FirePortal.GoesOut();
        var place = new SceneObject("Where the portal goes out", Portal.OnGround(3), Portal.Yaw);
        (events.FirePortalDisappearFX, events.FirePortalDisappearFXPosition) = (effect, place);
        // Neither of these is put under props.Portal, so hiding the portal does not take them
        // along.
        Always(place, new("Embers in the portal", Portal.Moved(0.4f, 2.6f).OnGround(1.3f)) { new Lamp { Colour = Fires.Warm, Strength = 2.6f, Reach = 9 } });
        // The portal itself says where its keystone belongs, so the stone follows when the portal
        // is moved or turned.
        var foot = FirePortal.Foot(Portal);
        var keystone = new SceneObject("Keystone", foot.At, foot.Yaw) { new ModelView(FirePortal.Keystone) { SharedMaterial = Cinders.Landscape.Stone } };
        // One rune for each state, and the cold one starts hidden. They must be swapped together,
        // or the stone shows both or none.
        SceneObject hot = new("Hot rune") { new ModelView(FirePortal.HotRune) }, cold = new("Cold rune", active: false) { new ModelView(FirePortal.ColdRune) };
        // Both runes are children of the stone, so whichever is lit goes with it when it is
        // knocked out.
        keystone.Add([hot, cold]);
        // Jory strikes from 0.9 behind the point of work, turned round to face it. Three clicks
        // finish the job, which shifts the stone and tilts it. The scene follows at once, so the
        // stone is already out when the portal dies.
        var portal = Quest("24_CloseTheFirePortal", "Like an oven",
            Beat("Two young hounds have stayed with the portal. They have nobody else.", HoundDuels.ByTheFire.Roaming("pups", Den, hard)),
            Talk(
                Jory.Says("They only wanted to sit by the fire. So do I, mostly.", Sad),
                Ysolde.Says("Then go and sit by it, with something heavy.")),
            Work("Knock the keystone out of the fire portal.",
                new Job(Crafts.Hammers, Portal.Moved(3, 1.4f), Clicks: 3) { On = keystone, From = Portal.Moved(3, 2.3f, 180), Moves = [(keystone, By: new(0.5f, -0.2f, 1.3f), Turned: new(18, 24, 9))] }),
            Counts("Blows"),
            ItGoesOut(hot, cold),
            Pay(gold: 240, experience: 130));
        // The same four changes that ItGoesOut makes at second 1, for a world in which the scene
        // is not played again. The bird that glows on her nest is left out, because she belongs to
        // the scene alone.
        Restore(portal, Hide(props.Portal), Show(props.PortalClosed), Hide(hot), Show(cold));
        After(portal, Prowlers.AroundThePits());
        After(portal, Weeds);
    }

    /// <summary>It flares up, and burns higher from then on.</summary>
    static Job HandInThe(float degrees)
    {
        // The fire and the place to stand share one direction, at 2.4 and at 1 from the edge. For
        // 67 degrees both lie on the line at 67, with 1.4 between them, and he is turned towards
        // the fire.
        var fire = Ring.Edge(degrees, 2.4f);
        return new(Crafts.Handles, fire) { Size = 1.7f, From = Ring.Edge(degrees, 1).Towards(fire), Leaves = [Fires.ColdFlame(fire.OnGround(0.5f), 1.15f, light: 1.2f)] };
    }

    /// <summary>
    /// Shows the player what Jory does not see. The teleport has to come first, at 0, and the
    /// placing at 0.1, or it would take them away from where they have just been put.
    /// </summary>
    Cutscene ItHasTeeth()
    {
        // They stand at the edge of the ring. In its middle it would be at their throats at once.
        var (between, here) = (Ring.Edge(90, 1), Ring.Edge(140, -0.5f).Towards(Ring.Edge(90, 1)));
        // The two marks face each other: one stands among the fires and looks at the party, the
        // other stands with the party and looks back. Ahead therefore means the opposite way in
        // each.
        Mark teeth = between.Towards(here), camera = here;
        // Hung 1.7 above the ground, and turned by the mark to look at them. The last shot aims at
        // 1.65, just below its middle.
        var grin = SpectersGrin.Create("Something between the fires");
        (grin.LocalPosition, grin.LocalRotation) = (teeth[0, 1.7f, 0], Angles.Turn(teeth.Yaw));
        // It must not be there when Ysolde first points, because the camera already looks that
        // way. It appears on Jory's line that there is nothing, and goes when the talk is over.
        grin.SetActive(false);
        Always(grin);
        return Scene("21_Teeth",
            // The last weed may have grown far away. While it is still dark they come back, and go to the fires.
            (0, Call(events.TeleportAtLavaPitsCamp)),
            (0.1f, Jory.Stands(here.Moved(0.7f, 0))),
            (0.1f, JoryPutsUpHisArms),
            (0.1f, Ysolde.Stands(here.Moved(-0.8f, 0.2f))),
            (0.1f, Film(from: camera[1.9f, 1.6f, 3.4f], to: camera[0, 1.3f, 0])),
            (0.8f, Talk(
                Jory.Says("It tastes of the inside of a bell."),
                Ysolde.Says("And now look at the ring of fires. There, between the second and the third.", Worried).With(
                    Film(from: camera[0, 1.75f, -3.5f], to: between.OnGround(0.8f)), Film(from: camera[0, 1.75f, -2.7f], to: between.OnGround(0.9f), seconds: 5)),
                Jory.Says("There's nothing there.").With(Show(grin), Film(from: camera[0.4f, 1.8f, 3], to: between.OnGround(1.5f)), Film(from: camera[0.4f, 1.8f, 5.4f], to: between.OnGround(1.6f), seconds: 4)),
                Ysolde.Says("It has teeth.", Worried).With(Film(from: teeth[0.7f, 1.9f, 2.6f], to: teeth[0, 1.65f, 0])))
                .Then(Hide(grin))));
    }

    /// <summary>
    /// Takes the runes from Write, because they belong to the keystone there. The open and the
    /// closed portal come from props.
    /// </summary>
    Cutscene ItGoesOut(SceneObject hot, SceneObject cold)
    {
        Mark portal = Portal;
        // A body of her own for one shot, set on the nest and facing the middle of her lair. It
        // has no part in a fight.
        var glows = SkaeBeast.Fighter.Body("She still glows", Eyrie.Nest.OnGround(3.2f), Eyrie.Nest.Towards(Eyrie.Lair.Middle).Yaw, begins: SkaeMoves.Perches);
        // Seen from so far, she has to fill it.
        glows.LocalScale *= 1.8f;
        glows.Add(EffectKit.Motes(0xFF8A38, 40, 5, 6, 0.8f));
        glows.Add(new SceneObject("Light", PropKit.Up(4)) { new Lamp { Colour = Fires.Warm, Strength = 5, Reach = 24 } });
        // Shown on Ysolde's last line and hidden right after the talk. Left on, she would sit on
        // her nest while the story goes on.
        glows.SetActive(false);
        Always(glows);
        // The effect starts at 0.6 and the ground shakes at 0.9, so both are under way when portal
        // and runes are swapped at 1. The camera cuts in the same moment and hides the change. All
        // four swaps must stay on one time.
        return Scene("24_Portal",
            (0, Jory.Stands(Portal.Moved(1.2f, 6, 180))),
            (0, Ysolde.Stands(Portal.Moved(-1, 7, 180))),
            (0, Film(from: portal[4, 1.4f, 12], to: portal[0, 3, 0])),
            (0.6f, Call(events.FirePortalDisappear)),
            (0.9f, Shake(CameraManager.ShakeTypes.Random, 0.12f, seconds: 1, fade: 0.5f)),
            (1, Hide(props.Portal)),
            (1, Show(props.PortalClosed)),
            (1, Hide(hot)),
            (1, Show(cold)),
            (1, Film(from: portal[2.4f, 1.6f, 9.6f], to: portal[0, 2.6f, -2], seconds: 3)),
            (3.4f, Talk(
                // Out of the ring that they look into.
                Jory.Says("It's gone quiet. Listen to how quiet that is.").With(Film(from: portal[0.5f, 1.6f, 2.7f], to: portal[0.2f, 1.2f, 6.4f])),
                Ysolde.Says("Look up.").With(CloseUp(Ysolde, side: -25)),
                Ysolde.Says("She still glows. That's all her own now. It won't last her the night.", Sad).With(Show(glows),
                    Film(from: Eyrie.Lair.Middle.OnGround(3), to: Eyrie.Nest.OnGround(4.5f)), Film(from: Eyrie.Lair.Edge(40, -8).OnGround(4.6f), to: Eyrie.Nest.OnGround(5), seconds: 7)))
                .Then(Hide(glows))));
    }
}
