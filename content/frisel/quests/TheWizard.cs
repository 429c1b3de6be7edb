using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.QuestStep;

namespace Content.Frisel;

/// <summary>Orvin comes to the camp and explains nearly everything. He leaves a piece of a charm, and a chest.</summary>
public sealed class TheWizard(SpecificEvents events) : Chapter
{
    const int GoldForTheChest = 70;

    /// <summary>Of a ruby heart in gold: the upper part of one side, with its edges as they broke.</summary>
    public static readonly Sculpt Shard = new("amulet-shard", cell: 0.006f, triangles: 420, static s =>
    {
        Colour gold = 0xE0A030, ruby = 0xD01E38;
        s.Limb("root", new(0.09f, 0.01f, 0), new(0, -0.22f, 0), 0.12f, 0.03f, gold).Squashed(1, 1, 0.25f).Hard().Shining();
        s.Limb("root", new(0.088f, 0.008f, 0), new(0, -0.19f, 0), 0.094f, 0.02f, ruby).Squashed(1, 1, 0.5f).Hard().Shining(0.9f).Glowing(0.06f);
        s.Box("root", new(-0.165f, 0, 0), new(0.2f, 0.4f, 0.2f), 0, gold).Turned(0, 0, 5).Carving().Hard();
        s.Box("root", new(0.1f, -0.27f, 0), new(0.3f, 0.2f, 0.2f), 0, gold).Turned(0, 0, -11).Carving().Hard();
    });

    static Spot Place => BaseCamp.Wizard;
    static Spot ChestsPlace => BaseCamp.WizardsChest;

    protected override void Write()
    {
        var chest = PrizeChests.Orvins(ChestsPlace.OnGround(), ChestsPlace.Yaw);
        var shard = events.Persistent_Fragment_AmuletOfLife =
            new("Persistent_Fragment_AmuletOfLife", Place.OnGround(), active: false, scale: new(1.3f)) { new ModelView(Shard) { IsLookedAt = true } };
        events.OrvinsPlace = new("_orvin_pos_00", Place.OnGround(), Place.Yaw);
        chest.SetActive(false);
        Always(new("NPCs") { Content.Orvin.Create() }, events.OrvinsPlace, chest, shard);

        var meeting = Quest("19_MeetTheWizard", "Mister Orvin",
            Hear("The voice is waiting at your camp. The woodcutters' path, south of the wood, is the short way.",
                Place, HeExplains(), HeGives(chest, shard)));
        Restore(meeting, Show(chest));

        var gamble = Quest("20_OpenTheWizardsChest", "No refunds",
            Do("Orvin has left a chest by the north gate. Put some gold in and see what comes out.", 1, GenericTaskTypes.OrvinChest),
            At(ChestsPlace),
            // What comes out is looked at first.
            Linger(seconds: 2.6f),
            Pay(gold: 100, experience: 100),
            Skippable(gems: 1));
        During(gamble, new SceneObject("Orvin's treat") { new OrvinsTreat(gamble.Steps[0]) });
    }

    Cutscene HeExplains()
    {
        Mark place = Place;
        return Scene("19_Orvin",
            (0, Jory.Stands(Place.Around(-22, 2.7f))),
            (0, Ysolde.Stands(Place.Around(22, 2.9f))),
            (0, Film(from: place[0.2f, 1.9f, 6.2f], to: place[0, 0.9f, 0])),
            (1.2f, Call(events.SpawnOrvin)),
            (1.2f, Orvin.Does(OrvinMoves.Astray)),
            (2, Talk(
                Orvin.Says("Behold! I am Orvin, the Wyrmbinder, keeper of the three... where have they gone?"),
                Ysolde.Says("Behind you."),
                Jory.Says("Mister Orvin! I've brought your rope. I only need the note back, and a signature.", VeryHappy)
                    .With(Orvin.Does(OrvinMoves.TurnsRound)))),
            (2.4f, CloseUp(Orvin, side: 10)),
            (2.4f, Talk(
                Orvin.Says("Under the world sleeps the Wyrm. Three gold rings keep him so. Three rings have been... mislaid.", Worried),
                Ysolde.Says("By whom?").With(CloseUp(Ysolde, side: 30)),
                Orvin.Says("Frisel wears one, and it takes his sleep. Tire him out until he lies down, and it will roll off.")
                    .With(CloseUp(Orvin, side: -20)),
                Orvin.Says("I shut his door with two seals, to be safe. He uses the window. You will need both.", Sad),
                Jory.Says("Yes! What?", Happy).With(CloseUp(Jory, side: -30)))),
            (2.5f, Call(events.MagicChestCutscene)));
    }

    Cutscene HeGives(SceneObject chest, SceneObject shard)
    {
        Mark place = Place, there = ChestsPlace;
        return Scene("cutscene_orvin_chest",
            (0, Film(from: place[1.2f, 1.3f, 2.6f], to: place[0, 1.3f, 0])),
            (0.6f, Orvin.Does("Orvin_Cast")),
            (1.8f, Film(from: there[1.5f, 1.6f, 5], to: there[0, 0.2f, 0])),
            (2.4f, Show(chest)),
            (2.4f, Sound("orvin", 0.8f)),
            (2.4f, Call(() => EffectsManager.IfAny?.AddLightPofEffect(chest.Position + Vector3.UnitY))),
            (3.4f, Talk(
                Orvin.Says("My chest of wonders. Gold goes in, and something comes out. Here's enough for one go.", Happy),
                Ysolde.Says("And Frisel?").With(CloseUp(Ysolde)),
                Orvin.Says("On the High Pass, beyond the goblins, with a satchel on his horn. Take this. It's a quarter of a charm.").With(
                    // It takes the hand that has the staff.
                    Call(static () => Content.Orvin.StaffInHand?.SetActive(false)), Orvin.Holds(shard), Orvin.Does(Gestures.HoldUp.Name),
                    Film(from: place[-0.5f, 1.6f, 2.2f], to: place[-0.1f, 1.3f, 0])))
                .Then(
                    Call(static () => Content.Orvin.StaffInHand?.SetActive(true)),
                    Call(events.CollectFirstArtifact),
                    Call(static () => GameData.AddGold(GoldForTheChest, countForAchievement: false, countForQuest: false)))));
    }
}
