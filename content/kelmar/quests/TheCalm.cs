/*
 * Declares the last two quests, 30 and 31, and the scenes that end the story. Write creates the
 * sleeping Kelmar, the boat that leads to the last battle, and the battle itself, then wires them
 * to quest 31. Control passes from the sailing scene to the battle, from its victory scene
 * CannotStayUp into TheWaterLiesFlat, and on to OrvinBringsANet as the quest's closing step. The
 * scenes share the fields evening, forgotten and line, which are put into the world by one scene
 * method and may be shown or hidden by another. So the scene methods rely on Write calling them,
 * even where they seem independent.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.Kelmar.BaseCamp;
using static Content.Kelmar.KelmarMoves;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;
using static Wyrmbinder.GameCenterAchievements.AchievementType;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Kelmar;

/// <summary>Kelmar sleeps afloat, coiled like a rope, and the water lies flat in the evening sun.</summary>
/// <param name="bed">Gets the sleeper. The chapter that knows on which days he is up puts it into the world.</param>
/// <param name="angler">Tobric, from then on.</param>
public sealed class TheCalm(SeaProps props, SceneObject bed, SceneObject angler) : Chapter
{
    /// <summary>Enough for either of the other doors.</summary>
    const int GemsForADoor = 30;

    /// <summary>
    /// Used twice: for the angles of the light in Evening and for the glitter in LetItGlitter. They
    /// must agree, or the path of light on the water would not lie below the sun.
    /// </summary>
    static readonly Vector3 lowSun = new(16, 200, 0);

    /// <summary>He has drifted in to where there are voices.</summary>
    static Spot Afloat => Slip.Moved(11.6f, 21, 200).On(Floor.Level(0));
    /// <summary>
    /// Both ways on board depend on this spot: quest 30 wants the player within 2 of it, and the
    /// step-on trigger of quest 31 is centred here with a radius of 1.9.
    /// </summary>
    static Spot Gunwale => Slip.Moved(-2.4f, -3.4f);
    /// <summary>
    /// The anchor of both closing scenes. BesideHim and RingsPlace are derived from it, and so are
    /// many camera offsets, so moving it moves actors, ring and shots together.
    /// </summary>
    static Spot OnTheBeach => Slip.Moved(10, -3, 0);
    static Spot BesideHim => OnTheBeach.Moved(-1.5f, -0.3f);
    static Spot RingsPlace => OnTheBeach.Moved(0.2f, 1);

    readonly KelmarSpecificEvents events = props.Events;
    /// <summary>
    /// Starts inactive and is shared by the two closing scenes. Both show it, but only
    /// TheWaterLiesFlat hands it to Always.
    /// </summary>
    readonly SceneObject evening = Evening();
    /// <summary>Orvin's ring, as long as Jory holds it up.</summary>
    readonly SceneObject forgotten = WyrmRing.InHand();
    /// <summary>Until there is another on board.</summary>
    readonly SceneObject line = Lifeline.OnLand(width: 0.07f);

    /// <summary>
    /// The order follows what needs what: the sleeper before the calm scene, that scene before the
    /// battle whose ending plays it, and the battle before its quest.
    /// </summary>
    protected override void Write()
    {
        var sleeper = SleepingKelmar.Create("Kelmar in his bed", at: Afloat.OnGround(), yaw: Afloat.Yaw);
        // Kept off until the calm scene shows him, or until ForGood does once quest 31 is done.
        sleeper.SetActive(false);
        bed.Add(sleeper);

        // The walk to the boat starts the boarding scene, and only then comes the cook. That scene
        // leaves out the voyage, which belongs to quest 31.
        Quest("30_SailBackToTheOpenSea", "Ship's company",
            Reach("Reefgrin's boat lies on Tobric's slip. It is black, it is fast, and it doesn't leak. Get in.", Gunwale, within: 2),
            AllAboardAgain(),
            Beat("Reefgrin's cook was still on board. He has come ashore to ask who pays for the soup.", CorsairDuels.Cook.Roaming("ship's cook", Beach, nightmare)),
            Talk(
                Jory.Says("What was in the soup?", Worried),
                Ysolde.Says("Boots. Get in.")),
            Pay(gold: 400, experience: 130), ReadyForABoss);
        // Shows the boat whenever quest 29 is behind the player, just as the boarding scene does
        // at its start. The quest is fetched from Story by name, so the string has to match its
        // declaration.
        Restore(Story["29_DefeatReefgrin"], Show(props.ReefgrinsBoat));

        var boat = OutToTheWhirl();
        // The voyage is attached to the same TravelSpot that it will later tell to arrive. Both
        // lookups need the component that OutToTheWhirl puts on the boat.
        boat.Get<TravelSpot>()!.Voyage = AllOfThemSail(boat.Get<TravelSpot>()!);
        var asleep = TheWaterLiesFlat(sleeper);
        // The battle is kept in props.Things as well as in last, so code outside this chapter can
        // reach it. Its ending is built from a callback because it needs the battlefield, while
        // the calm scene it leads to is built beforehand and captured.
        var last = props.Things.LastBattle = KelmarBeast.Last(OpenSea.Whirl, ends: field => CannotStayUp(field, asleep));
        // Via follows the battle step because the boat is the way to that step. The gems paid come
        // from GemsForADoor, so the reward and the price it is meant to cover share one number.
        var end = Quest("31_KillKelmar", "Coiled like a rope",
            Beat("Kelmar swims in circles, and can't stop. Sail out in Reefgrin's boat, and tire him out.", last),
            Via(boat),
            OrvinBringsANet(),
            Pay(gold: 500, experience: 350, gems: GemsForADoor), Earns(CompleteKelmar_ID));
        Always(angler);
        // The sleeper and the music belong to the finished quest, but the change from Tobric to
        // the angler waits until the scene is over. Made earlier, it would take Tobric out of a
        // scene he still stands in. The ring in Jory's hand also goes only then.
        ForGood(end, Show(sleeper), Call(KeepLullaby), AfterTheScene(Tobric.Vanishes(), Show(angler), Hide(forgotten)));
        // Ties the way to the whirl to quest 31, so outside it there is nothing to tap or step on.
        During(end, boat);
    }

    /// <summary>Reefgrin's boat, for a tap or a step on board. Who loses out there wakes in the camp, and can sail again.</summary>
    internal static SceneObject OutToTheWhirl()
    {
        // Placed 1 above the ground at the slip. The collider for taps sits on this object, and
        // the one for stepping on board on a child, since the two need different layers.
        var boat = new SceneObject("FerryToTheWhirl", Slip.OnGround(1), layer: Layers.Tappable)
        {
            new TravelSpot { TP_Destination = "TP_OpenSeaBattle", Mask = Tap.Felt }, PropKit.Touchable(3.2f),
        };
        // A child's place is relative to its parent, so the parent's position is subtracted. On
        // level ground this gives a height of -1, which cancels the parent's lift. DontDeactivate
        // keeps the trigger working after its first use, as a lost battle means sailing again. It
        // calls Ask by name, and nameof keeps that name in step with the method.
        boat.Add(new SceneObject("Gunwale", Gunwale.OnGround() - Slip.OnGround(1), layer: Layers.Volumes)
        {
            new SphereCollider { Radius = 1.9f, IsTrigger = true }, new ReachTrigger { DontDeactivate = true, OnReach = { { boat, nameof(TravelSpot.Ask) } } },
        });
        return boat;
    }

    /// <summary>It is the music of the camp from now on.</summary>
    static void KeepLullaby() => KeepLullaby(BaseCamp.Place, SeaMusic.Lullaby);

    Cutscene AllAboardAgain()
    {
        // The offset -0.7, -0.2 is half of Ysolde's -1.4, -0.4, and Jory stands at zero. So the
        // mark lies midway between them, and the shot of the line has both in view.
        Mark boat = Slip, both = BeforeTheBoat.Moved(-0.7f, -0.2f, 74);
        // The line appears with the first spoken sentence, not with the scene, so it has to start
        // hidden.
        line.SetActive(false);
        Always(line);
        return Scene("30_Aboard",
            (0, Show(props.ReefgrinsBoat)),
            (0, Jory.Stands(BeforeTheBoat)),
            (0, Ysolde.Stands(BeforeTheBoat.Moved(-1.4f, -0.4f))),
            (0, Tobric.Stands(NearTheBoat)),
            (0, Film(from: boat[-7.4f, 2, -7], to: boat[0, 1.4f, -2])),
            (0.8f, Talk(
                Ysolde.Says("Line round the waist. A thicker one, this time.").With(Show(line), Film(from: both[3.3f, 1.3f, 0], to: both[0, 0.85f, 0])),
                Jory.Says("What do I do when he's tired?").With(CloseUp(Jory, side: -20)),
                Tobric.Says("When he opens his mouth, keep it open. Then he has to yawn. Works with trout.", Happy).With(CloseUp(Tobric, side: 20)))),
            (0.9f, Tobric.Stands(People.TobricsPlace)),
            (0.9f, End));
    }

    /// <summary>The same three, the same line, and a boat that grins.</summary>
    Cutscene AllOfThemSail(TravelSpot boat)
    {
        // Three camera positions share the trip: until 3 seconds, until 7.4, and until 11. Arrive
        // is called at 10.4, and the crossing is given 12.6 seconds, so the boat is still under
        // way when the scene ends.
        const float Passes = 3, Ahead = 7.4f, End = 11;
        // Made before the vessel because the lifeline has to refer to these two. They are separate
        // from the acting Jory and Ysolde, which is why the line used on land is hidden during the
        // voyage and another is strung here.
        SceneObject her = Content.Ysolde.Create("Ysolde, sailing", new(0.9f, 0.2f, 0.6f), 10, "Ysolde_Idle"), him = Content.Jory.AtPeace("Jory, sailing", new(0, 0.2f, 3.7f), 0, "Pla_idle_cutscene");
        var sail = new Crossing("Reefgrin's boat, sailing", Slip.Moved(0, 2), metres: 84, seconds: 12.6f, high: Slip.OnGround(0.4f).Y,
            new("Boat") { new ModelView(Hulls.Reefgrins.Bare) }, new("Sail") { new ModelView(Hulls.RedSailSet) },
            Content.Tobric.Create(new(0.1f, 0.2f, -4), 0, "Tobric, sailing"), her, him, Lifeline.Between(() => her, () => him, width: 0.07f));
        Always(sail.Vessel);
        // The moored boat and the sailing one change places at time 0 and back again at End, so
        // there is never a boat at the slip and a twin at sea. In the first shot the camera stays
        // at its moment-0 place while its aim runs on to Passes, so it turns after the passing
        // boat.
        return Scene("31_SetSail",
            (0, Hide(props.ReefgrinsBoat)),
            (0, Hide(line)),
            (0, Show(sail.Vessel)),
            // Those who act stand behind the camera.
            (0, Jory.Stands(Slip.Moved(12, -12))),
            (0, Ysolde.Stands(Slip.Moved(13, -12))),
            (0, Tobric.Stands(Slip.Moved(14, -12))),
            (0, Film(from: sail[5.4f, 1.6f, 15, 0], to: sail[0, 1.5f, 3, 0])),
            (0, Film(from: sail[5.4f, 1.6f, 15, 0], to: sail[0, 1.5f, 0, Passes], seconds: Passes, EasingTypes.EaseInQuad)),
            (0.3f, Sound(ThingSounds.Wood.Name)),
            (1.6f, Sound("water_hit1", 0.6f)),
            (Passes, Film(from: sail[-5.8f, 1.8f, 5.4f, Passes], to: sail[0, 1.5f, 0, Passes])),
            (Passes, Film(from: sail[-5.8f, 1.8f, 5.4f, Ahead], to: sail[0, 1.5f, 0, Ahead], seconds: Ahead - Passes, EasingTypes.Lerp)),
            (Ahead, Film(from: sail[3.4f, 3, -10, Ahead], to: sail[0, 2.2f, 6, Ahead])),
            (Ahead, Film(from: sail[3.4f, 5, -10, Ahead], to: sail[0, 2.2f, 6, End], seconds: End - Ahead)),
            (8.6f, Sound("water_hit2", 0.5f)),
            (End - 0.6f, Call(boat.Arrive)),
            (End, Hide(sail.Vessel)),
            // It has brought them back when they need it again.
            (End, Show(props.ReefgrinsBoat)),
            (End, Tobric.Stands(People.TobricsPlace)));
    }

    // In the dark he is carried home: nobody sees the boat go.
    Cutscene CannotStayUp(Battlefield field, Cutscene asleep)
    {
        // The fade begins at Dark - 1.05, which is 4.85 seconds, so that the screen can be black
        // at 5.9. The beast's removal and the change to the next scene hang on the same constant,
        // and must stay behind the fade.
        const float Sinks = 3, Dark = 5.9f;
        field.BeastIsGoneAfter(Dark);
        // The length is twice Dark, 11.8 seconds, which leaves time after the change of scene. At
        // Dark the hero's boat-following is stopped first, and then the calm scene is started. If
        // no PlayerFollowBoat sits above the hero's place, that step does nothing.
        return field.Victory(seconds: 2 * Dark,
            (0.1f, Beast(Yawns)),
            (0.1f, field.Film(from: new(2.9f, 1.6f, -2.8f), to: new(0, 3.9f, field.Apart), seconds: 1.3f, EasingTypes.EaseOutCubic)),
            (0.1f, Event(CutsceneFlowEventTypes.fadeOutMusic)),
            (0.5f, Sound(KelmarCries.Yawn.Name)),
            (Sinks, Beast(Settles)),
            (Sinks, field.Film(from: new(4.4f, 2.7f, -2.8f), to: new(0, 0.9f, field.Apart + 1.6f), seconds: 2)),
            (Sinks + 1.2f, Sound("water_hit2", 0.5f)),
            (Dark - 1.05f, Event(CutsceneFlowEventTypes.fadeToBlack)),
            (Dark, AsEntry(Call(() => field.HeroPlace.GetAbove<PlayerFollowBoat>()?.OnDisableFollowBoatUpdates()))),
            (Dark, AsEntry(Play(asleep))));
    }

    Cutscene TheWaterLiesFlat(SceneObject sleeper)
    {
        // Slips is 7.5, and Picks is 7.9 plus the time the ring takes to come to rest. Slower or
        // faster skipping in RingAshore therefore moves the shots and the picking up along with
        // it, without edits here.
        const float Turns = 6.5f, Slips = Turns + 1, Picks = Slips + RingAshore.SecondsToRest + 0.4f;
        Mark here = OnTheBeach, him = Afloat, there = RingsPlace;
        // Three rings play one. The worn one is hidden when the slide begins, the loose one at
        // Picks + 0.8, just when Jory gets the held one, and that one goes with Tobric's first
        // line.
        var (worn, ring, held) = (SleepingKelmar.GiveRing(sleeper), WyrmRing.Loose(RingsPlace), WyrmRing.InHand());
        worn.SetActive(false);
        // Must be added before the scene below is put together, because Scene's arguments fetch
        // this component at once to call its Slip method later.
        ring.Add(new RingAshore { Sleeper = sleeper });
        ring.Add(EffectKit.Motes(Glimmers.Gold, rate: 40, width: 0.3f, speed: 0.3f, size: 0.2f, follows: false));
        Always(evening, ring, held);
        return Scene("31_Calm",
            (0, Zoom(to: 45)),
            (0, Call(KeepLullaby)),
            (0, Call(static () => GameAudioManager.Instance.PlayMusic(SeaMusic.Lullaby.Name, 0.55f))),
            (0, ComeBackAt("TP_BaseCamp")),
            (0, Show(evening)),
            (0, Call(LetItGlitter)),
            (0, Show(sleeper)),
            (0, Show(worn)),
            (0, Jory.Stands(OnTheBeach)),
            (0, JoryPutsUpHisArms),
            (0, Ysolde.Stands(BesideHim)),
            (0, Tobric.Stands(OnTheBeach.Moved(2, -0.6f, -10))),
            (0, Film(from: him[5, 2.2f, 11], to: him[0, 1.6f, 0])),
            (0, Film(from: him[3, 1.8f, 8], to: him[0, 1.4f, 0], seconds: Turns)),
            (1, Sound(BeastCries.Breathing.Name)),
            (Turns, Film(from: here[1.2f, 2.2f, -6.4f], to: him[0, 1, 0])),
            (Turns + 0.9f, Talk(
                Jory.Says("Left over right, and the end tucked in. That's how you coil a rope.", Happy),
                Ysolde.Says("There isn't one wave. I have nothing to count.").With(CloseUp(Ysolde, side: 20)))),

            // The ring comes to him over the water.
            (Slips, Hide(worn)),
            (Slips, Call(ring.Get<RingAshore>()!.Slip)),
            (Slips, Film(from: him[2.6f, 7.6f, 5.4f], to: him[0, 0.6f, 0.3f])),
            (Slips + RingAshore.Slides, Film(from: here[1, 0.9f, 0.3f], to: him[0, 0.7f, 0])),
            (Slips + RingAshore.Slides + RingAshore.Skips, Film(from: there[1, 0.6f, 3.4f], to: there[-0.3f, 0.9f, -0.6f])),
            (Picks, Talk(
                Ysolde.Says("Four. Four skips.", Happy).With(CloseUp(Ysolde, side: 20)))),
            (Picks + 0.1f, Film(from: here[1.4f, 1.2f, 3.4f], to: here[0.1f, 0.9f, 0])),
            (Picks + 0.1f, Jory.Does(Gestures.Stoop.Name)),
            (Picks + 0.8f, Hide(ring)),
            (Picks + 0.8f, Jory.FreesHisHand()),
            (Picks + 0.8f, Jory.Holds(held)),
            (Picks + 1.7f, Jory.Does(Gestures.HoldUp.Name)),
            (Picks + 2.9f, Talk(
                Tobric.Says("He's in the way of my boat.").With(Hide(held), CloseUp(Tobric, side: -20)),
                Jory.Says("Do you want me to wake him?", Worried).With(CloseUp(Jory, side: 20)),
                Tobric.Says("Don't you dare.", Happy).With(Film(from: here[1.2f, 2.2f, -6.4f], to: him[0, 1, 0])))));
    }

    /// <summary>
    /// Orvin is on screen from 4.5 seconds, speaks from 5.5 and is gone at 5.6, after the talk. The
    /// world counts as won at 7.3, as the last entry, so anything added to the scene should come
    /// before it.
    /// </summary>
    Cutscene OrvinBringsANet()
    {
        const float Comes = 4.5f;
        Mark here = OnTheBeach, him = Afloat;
        var net = Placing.Thing(OrvinsNet.Model, OnTheBeach.Moved(-0.5f, 3.3f, 40));
        net.SetActive(false);
        // A second Ysolde stands in for the usual one during this scene. She is stored in events
        // while the scene is being built, so she is already there when OnPrepareFinalScene is
        // called.
        events.finalYsolde = Content.Ysolde.Create("Ysolde on the last evening");
        // Lower-case ysolde is the extra figure and Ysolde the usual one. Close-ups must aim at
        // the extra, since the other has vanished. At the end they change places on the same spot,
        // BesideHim.
        var ysolde = Extra(events.finalYsolde, Ysolde.Idle);
        Always(forgotten, net);
        return Scene("31_Evening",
            (0, Show(evening)),
            (0, Call(LetItGlitter)),
            (0, Jory.Stands(OnTheBeach)),
            (0, JoryPutsUpHisArms),
            (0, Ysolde.Vanishes()),
            (0, ysolde.Stands(BesideHim)),
            (0, Call(events.OnPrepareFinalScene)),
            (0, Tobric.Stands(OnTheBeach.Moved(2, -0.6f, -10))),
            (0, Film(from: here[2.4f, 3.4f, -9], to: him[0, 1, 0])),
            (0, Film(from: here[1.2f, 2.2f, -6.4f], to: him[0, 1, 0], seconds: Comes)),
            (Comes, Orvin.Stands(OnTheBeach.Moved(0.4f, 2.8f))),
            (Comes, Show(net)),
            (Comes, Jory.FreesHisHand()),
            (Comes, Jory.Holds(forgotten)),
            (Comes, Film(from: here[4.4f, 1.7f, 4.6f], to: here[0.2f, 1.1f, 0.8f])),
            (Comes + 1, Talk(
                Orvin.Says("Fear not! I have brought a very large net! Where... oh.", Worried),
                Jory.Says("Shh. Here's your ring, Mister Orvin. It came by itself.").With(Orvin.Faces(Jory), Jory.Does(Gestures.HoldUp.Name)),
                Orvin.Says("My ring! I knew that I'd put it somewhere wet.", VeryHappy).With(CloseUp(Orvin, side: 20)),
                Ysolde.Says("Your doors, Mister Orvin. Is one of them on the ground?").With(CloseUp(ysolde, side: 20)),
                Orvin.Says("On, or near. These gems open it. Do mind the...", Happy).With(CloseUp(Orvin, side: -20)))),
            // Without the ring.
            (Comes + 1.1f, Orvin.Vanishes()),
            (Comes + 1.1f, Hide(net)),
            (Comes + 1.1f, Jory.Does(Gestures.HoldUp.Name)),
            (Comes + 1.1f, Film(from: here[-1.1f, 1, 3.5f], to: here[0.35f, 1.35f, 0])),
            (Comes + 1.1f, Call(events.CompleteKelmar_GCA)),
            (Comes + 2.8f, ysolde.Vanishes()),
            (Comes + 2.8f, Ysolde.Stands(BesideHim)),
            (Comes + 2.8f, TheWorldIsWon));
    }

    /// <summary>
    /// The sky and the sun hang on one parent, so a single Show changes the whole light. It begins
    /// inactive, or the camp would lie in evening light from the start.
    /// </summary>
    static SceneObject Evening() => new("The last evening", active: false)
    {
        new Air { SkyAbove = 0x4C86D0, SkyBelow = 0xF8D4B4, Glow = 0xFFBE80, LightFromSky = 0xA8B4D8, LightFromGround = 0xB49C88, Clouds = 0.4f, FogStart = 30, FogEnd = 600 },
        new SceneObject("Low sun", angles: lowSun) { new Sun { Colour = 0xFFC48C, Strength = 2.3f } },
    };

    // There is a path of light on the water below it.
    static void LetItGlitter() => Ocean.Instance?.material.Set("_SunDir", new Vector4(Vector3.Transform(Vector3.UnitZ, Angles.Rotation(lowSun)), 0));
}
