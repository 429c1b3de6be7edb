using Engine;
using Wyrmbinder;
using static Content.Skae.SiegeYard;
using static Wyrmbinder.Character;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameCenterAchievements.AchievementType;
using static Wyrmbinder.QuestStep;

namespace Content.Skae;

/// <summary>A barrel is built, and the catapult has its day.</summary>
public sealed class TheCatapult(FireProps props) : Chapter
{
    protected override void Write()
    {
        Always(new SceneObject("Garrow_SiegeYard") { Content.Garrow.Create(GarrowsPlace.OnGround(), GarrowsPlace.Yaw) });

        Quest("09_GatherWoodenScraps", "Some assembly required",
            YsoldeAlone,
            Gather("Gather five pieces of good wood that lie about the siege yard.", 5,
                Wood.Select(static spot => Pickups.WoodenScrap("WoodenScrap", spot.OnGround()))),
            Talk(
                Garrow.Says("Ash, ash, oak, ash, and the leg of my armchair. I wondered where that was.", Happy),
                Ysolde.Says("And the iron?"),
                Garrow.Says("In the dump behind you. The bats are rather attached to it.")),
            Pay(gold: 70, experience: 55),
            Skippable(gems: 3));

        var bats = Bats.Swarm("BatsOnTheDump", Dump.Middle.OnGround(3.2f), count: 2);
        Always(bats);
        var iron = Quest("10_GatherMetalScraps", "Rather attached to it",
            YsoldeAlone,
            Shoot("Bats sit on the iron in the dump. Shoot three of them off it.", 3, ID.VampireBat),
            At(Dump.Middle),
            Gather("Pick up four pieces of iron.", 4, Iron.Select(static spot => Pickups.MetalScrap("MetalScrap", spot.OnGround()))),
            Talk(
                Ysolde.Says("Four pieces. Two hoops, a hinge, and something with teeth marks."),
                Garrow.Says("Bring it here! I shall want the teeth marks on the inside.", Happy)),
            Pay(gold: 80, experience: 65, gems: 1),
            Skippable(gems: 3));
        Bats.Gather(bats, iron, count: 4);

        var barrel = Siege.BarrelToBuild(Barrel.OnGround());
        Always(barrel);
        var work = barrel.Get<BarrelToBuild>()!;
        Quest("11_BuildTheBarrel", "A great deal of confidence",
            YsoldeAlone,
            Hear("Take it all to Garrow, who is beside his catapult.", GarrowsPlace.Moved(0, 2.2f), TheyBuild(work), sequel: ItStands(work)),
            Pay(gold: 80, experience: 55));

        var shot = Quest("12_BreachTheGate", "Forty years",
            YsoldeAlone,
            WaitFor("The catapult is loaded. Somebody ought to pull the rope.", "GateBattlefieldsDestroyed"),
            At(SiegeYard.Catapult.Moved(0, -2.4f)),
            ThirteenPaces(),
            Pay(gold: 120, experience: 80), Earns(ActivateCatapult_ID));
        During(shot, new SceneObject("Glitter on the rope", SiegeYard.Catapult.Moved(Siege.Handle.X, Siege.Handle.Z).OnGround(Siege.Handle.Y))
        {
            EffectKit.Motes(Glimmers.Gold, 12, 0.6f, 0.5f, 0.32f),
        });
        props.Catapult.Add(new WatchedShot(ItFlies()));
    }

    Cutscene TheyBuild(BarrelToBuild work)
    {
        Mark here = GarrowsPlace;
        return Scene("11_Barrel",
            (0, Ysolde.Stands(GarrowsPlace.Moved(0.7f, 2, 170))),
            (0, Garrow.Stands(GarrowsPlace)),
            (0, Film(from: here[3.6f, 1.8f, 3.6f], to: here[0.2f, 1.1f, 0.9f])),
            (0.8f, Talk(
                Garrow.Says("Hold this. Now hold this as well. And don't breathe on the third one."),
                Ysolde.Says("What is in it?").With(CloseUp(Ysolde, side: 20)),
                Garrow.Says("Forty years of pickles. I had one jar left.", Happy).With(CloseUp(Garrow, side: -20)))
                .Then(Call(work.ShowBarrel))));
    }

    /// <summary>The script plays it by its name as soon as the barrel is there.</summary>
    Cutscene ItStands(BarrelToBuild work)
    {
        Mark barrel = Barrel;
        return Scene("cutscene_garrow_after_scraps2",
            (0, Ysolde.Stands(Barrel.Moved(1.3f, 1.7f, 200))),
            (0, Garrow.Stands(Barrel.Moved(-1.2f, 1.6f, 160))),
            (0, Film(from: barrel[2, 1.1f, -3.6f], to: barrel[0, 0.8f, 0.6f])),
            (0, Film(from: barrel[1.3f, 1.3f, -2.9f], to: barrel[0, 0.8f, 0.6f], seconds: 2.4f)),
            (1.6f, Talk(
                Ysolde.Says("It hums.", Worried),
                Garrow.Says("It is looking forward to it. So am I!", VeryHappy).With(Garrow.Does("Garrow_Point")))
                .Then(Call(work.BarrelCompleted), Call(props.Catapult.Get<Wyrmbinder.Catapult>()!.ShowBarrel))));
    }

    /// <summary>It is over before the gate has settled, with which the quest is done.</summary>
    Cutscene ItFlies()
    {
        const float Leaves = 0.4f, Falls = 1.7f;
        Mark engine = SiegeYard.Catapult;
        return Scene("12_Shot",
            (0, Ysolde.Stands(SiegeYard.Catapult.Moved(2.6f, -1.6f))),
            (0, Garrow.Stands(SiegeYard.Catapult.Moved(-2.8f, -2.4f))),
            (0, Film(from: engine[4.4f, 1.6f, -6.6f], to: engine[-0.4f, 2.4f, 2])),
            (Leaves, Film(from: engine[4.4f, 1.4f, -6.2f], to: engine[-0.6f, 6.4f, 7], seconds: Falls - Leaves)),
            (Falls, Film(from: engine[5, 1.7f, 4.4f], to: engine[0, 4.6f, Siege.Range])),
            (Falls, Film(from: engine[4.2f, 1.9f, 3.4f], to: engine[0, 1.8f, Siege.Range], seconds: 1.3f)),
            (5.1f, End));
    }

    Cutscene ThirteenPaces()
    {
        Mark here = SiegeYard.Catapult.Moved(-2.8f, -2.4f);
        return Scene("12_Gate",
            (0, Garrow.Stands(SiegeYard.Catapult.Moved(-2.8f, -2.4f))),
            (0, Ysolde.Stands(SiegeYard.Catapult.Moved(-4.4f, -1.8f, 110))),
            (0, Film(from: here[1.5f, 1.5f, 3.6f], to: here[-0.6f, 1.1f, 0])),
            (0.6f, Talk(
                Garrow.Says("Did you see that?", VeryHappy),
                Ysolde.Says("I did."),
                Garrow.Says("I had my eyes shut. Was it good?", Worried).With(CloseUp(Garrow, side: 20)),
                Ysolde.Says("It was the best shot that anybody has ever fired. Thirteen paces, dead centre.", Happy).With(CloseUp(Ysolde, side: 20)),
                Garrow.Says("Go on. Fetch him. I'll just stand here for a while.", Sad).With(
                    Film(from: here[-1.6f, 1.9f, -4], to: here[1.4f, 1.4f, 14])))
                // With the way that has opened before her.
                .Then(Ysolde.Stands(SiegeYard.Catapult.Moved(-4.4f, -1.8f)))));
    }
}
