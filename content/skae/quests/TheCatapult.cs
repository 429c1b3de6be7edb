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
            OnHisBack(FireFinds.WoodenScrap),
            Talk(
                Garrow.Says("Ash, ash, oak, ash, and the leg of my armchair. I wondered where that was.", Happy),
                Ysolde.Says("And the iron?"),
                Garrow.Says("In the dump behind you. The bats are rather attached to it.")),
            Pay(gold: 120),
            Skippable(gems: 3));

        var bats = Bats.Swarm("BatsOnTheDump", Dump.Middle.OnGround(3.2f), count: 2);
        Always(bats);
        var iron = Quest("10_GatherMetalScraps", "Rather attached to it",
            YsoldeAlone,
            Shoot("Bats sit on the iron in the dump. Shoot three of them off it.", 3, ID.VampireBat),
            At(Dump.Middle),
            Gather("Pick up four pieces of iron.", 4, Iron.Select(static spot => Pickups.MetalScrap("MetalScrap", spot.OnGround()))),
            OnHisBack(FireFinds.MetalScrap),
            Talk(
                Ysolde.Says("Four pieces. Two hoops, a hinge, and something with teeth marks."),
                Garrow.Says("Bring it here! I shall want the teeth marks on the inside.", Happy)),
            Pay(gold: 120, gems: 1),
            Skippable(gems: 3));
        Bats.Gather(bats, iron, count: 4);

        var barrel = Siege.BarrelToBuild(Barrel.OnGround());
        Always(barrel);
        var making = new BarrelInTheMaking(Garrow);
        var built = Quest("11_BuildTheBarrel", "A great deal of confidence",
            YsoldeAlone,
            WorkInTurn("Take it all to Garrow, who is beside his catapult.", making.Jobs),
            Counts("Pieces"),
            Uses(iron),
            ItStands(barrel.Get<BarrelToBuild>()!.BarrelModel, making),
            WhileAtIt(Garrow.Stands(BarrelInTheMaking.Helper)),
            Pay(gold: 120));
        // The game may have been closed in the middle of the scene in which it is loaded.
        Restore(built, Call(Load));
        During(built, Passing("11_HoldThis", Barrel, within: 5, Talk(Garrow.Says("Hold this. Now hold this as well. And don't breathe on the third one."))));
        Between(after: Story["09_GatherWoodenScraps"], until: built, making.Pieces);

        var shot = Quest("12_BreachTheGate", "Forty years",
            YsoldeAlone,
            WaitFor("The catapult is loaded. Somebody ought to pull the rope.", "GateBattlefieldsDestroyed"),
            At(SiegeYard.Catapult.Moved(0, -2.4f)),
            ThirteenPaces(),
            Pay(gold: 120), Earns(ActivateCatapult_ID));
        During(shot, new SceneObject("Glitter on the rope", SiegeYard.Catapult.Moved(Siege.Handle.X, Siege.Handle.Z).OnGround(Siege.Handle.Y))
        {
            EffectKit.Motes(Glimmers.Gold, 12, 0.6f, 0.5f, 0.32f),
        });
        var watched = new WatchedShot();
        watched.Scene = ItFlies(watched);
        props.Catapult.Add(watched);
        props.Catapult.Get<OnTapEvent>()!.Function = nameof(WatchedShot.OnRopePulled);
    }

    /// <summary>Once: the barrel is built, and lies on the catapult.</summary>
    void Load()
    {
        if (BarrelToBuild.IsDone) return;
        Scenes.FindFirst<BarrelToBuild>()?.BarrelCompleted();
        props.Catapult.Get<Catapult>()?.ShowBarrel();
    }

    Cutscene ItStands(SceneObject whole, BarrelInTheMaking making)
    {
        Mark barrel = Barrel, engine = SiegeYard.Catapult;
        return Scene("cutscene_garrow_after_scraps2",
            (0, Hide(making.Pieces)),
            (0, Show(whole)),
            (0, Ysolde.Stands(Barrel.Moved(1.3f, 1.2f, 215))),
            (0, Garrow.Stands(Barrel.Moved(-1.2f, 1.1f, 150))),
            (0, Film(from: barrel[2, 1.3f, -4], to: barrel[0, 0.9f, 0.6f])),
            (0, Film(from: barrel[1.3f, 1.4f, -3.4f], to: barrel[0, 0.9f, 0.6f], seconds: 2.4f)),
            (1.4f, Talk(
                Ysolde.Says("What is in it?"),
                // Over the barrel: his crates stand on the other side.
                Garrow.Says("Forty years of pickles. I had one jar left.", Happy).With(Film(from: barrel[1.5f, 1.75f, -0.8f], to: barrel[-0.9f, 1.3f, 1])),
                Ysolde.Says("It hums.", Worried).With(Film(from: barrel[0.9f, 1.3f, -2.6f], to: barrel[0.1f, 0.95f, 0.6f])),
                Garrow.Says("It is looking forward to it. So am I!", VeryHappy).With(Garrow.Does("Garrow_Point")))
                .Then(Call(Load))),
            // It hums in the cup of the catapult from now on.
            (1.5f, Garrow.Faces(SiegeYard.Catapult)),
            (1.5f, Ysolde.Faces(SiegeYard.Catapult)),
            (1.5f, Film(from: engine[3.8f, 2.2f, -3.4f], to: engine[-1, 1.4f, -3.2f])),
            (1.6f, Film(from: engine[2.9f, 1.9f, -3.6f], to: engine[-1, 1.4f, -3.2f], seconds: 2.2f)),
            (4.2f, End));
    }

    /// <summary>It is over before the gate has settled, with which the quest is done.</summary>
    Cutscene ItFlies(WatchedShot shot)
    {
        const float Pulls = 1.7f, Gives = Pulls + 0.55f, Leaves = Gives + 0.45f, Soars = Leaves + 0.8f, Strikes = Leaves + 2.7f;
        Mark engine = SiegeYard.Catapult;
        var rope = Siege.Handle;
        return Scene("12_Shot",
            (0, Ysolde.Stands(SiegeYard.Catapult.Moved(rope.X, rope.Z - 0.5f))),
            (0, Garrow.Stands(SiegeYard.Catapult.Moved(-2.6f, -2.2f, 20))),
            (0, Film(from: engine[4, 2.1f, -7.4f], to: engine[0.2f, 1.7f, -1])),
            (0, Film(from: engine[3.1f, 1.9f, -6.4f], to: engine[0.3f, 1.7f, -1], seconds: Gives)),
            (0.9f, Garrow.Does(Gestures.StateOf(Worried))),
            (Pulls, Ysolde.Does(Crafts.Hauls.State)),
            (Gives - 0.15f, Call(() => Siege.PullRope(props.Catapult))),
            (Gives - 0.05f, Film(from: engine[7.4f, 1.2f, -3.4f], to: engine[0, 2.2f, -0.6f])),
            (Gives, Call(shot.Fire)),
            (Leaves - 0.1f, Film(from: engine[7.4f, 1.2f, -3.4f], to: engine[0, 10, 4], seconds: Soars - Leaves + 0.1f)),
            (Soars, Call(() => shot.FlyAlong(Strikes - Soars - 0.1f))),
            // From behind the gate, where for forty years nobody has seen anything of Garrow's.
            (Strikes, Film(from: engine[2.6f, 1.5f, Siege.Range + 10], to: engine[-0.2f, 2.6f, Siege.Range])),
            (Strikes, Film(from: engine[1.8f, 1.4f, Siege.Range + 8.6f], to: engine[-0.4f, 1.6f, Siege.Range - 4], seconds: 1.9f)),
            (Strikes + 0.7f, Garrow.Does(Gestures.StateOf(VeryHappy))),
            (Strikes + 2.2f, End));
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
                Ysolde.Says("It was the best shot anybody has ever fired. Thirteen paces, dead centre.", Happy).With(CloseUp(Ysolde, side: -54)),
                Garrow.Says("Go on. Fetch him. I'll just stand here for a while.", Sad).With(
                    Film(from: here[-1.6f, 1.9f, -4], to: here[1.4f, 1.4f, 14])))
                // With the way that has opened before her.
                .Then(Ysolde.Stands(SiegeYard.Catapult.Moved(-4.4f, -1.8f)))));
    }
}
