using Engine;
using Wyrmbinder;
using static Content.Kelmar.KelmarMoves;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameplaysManager;

namespace Content.Kelmar;

/// <summary>His tail sweeps the hero off his feet and out to sea, and he has to swim for it: towards the beach, and quickly.</summary>
public static class Chase
{
    /// <summary>The sea has to be deep so many metres out from where the hero stands, and four to each side.</summary>
    public const float Reaches = 34;

    const float Starts = 25, Goal = 7.5f;

    public static void Join(Battlefield field, BattleData battle)
    {
        var (beast, swim) = (battle.mainBeastGO!, battle.Owner);
        var start = field.Place(new("swimStart", at: new(0, 0, Starts), yaw: 180));
        var hunter = field.Place(new("hunter", at: new(0, 0, Starts + 7), yaw: 180));
        var (left, right) = (Spray.Burst(0.45f), Spray.Burst(0.45f));
        battle.Owner.Add([Spray.Place("Left hand", left), Spray.Place("Right hand", right)]);
        beast.Add(new KelmarSwimLogic
        {
            gameplayType = GameplayTypes.Pump, beastStartPos = hunter,
            beastSwimMoveData = Hunts.Data, beastOpenMouthData = Gapes.Data, beastSwimAttackData = Bites.Data,
        });
        // Beside their course: whoever swims slowly has the hunter's head right behind him.
        battle.Owner.Add(new PumpCamera { sourceOffset = new(4.6f, 2.2f, -3), targetOffset = new(-0.2f, 0.2f, 1.6f) });
        battle.Owner.Add(new PlayerKelmarSwimLogic
        {
            gameplayType = GameplayTypes.Pump, swimStartPosition = start, swimEndPosition = field.Place(new("swimEnd", at: new(0, 0, Goal))),
            playerPumpLoopData = Swimming.Crawl.Data, playerPumpIdleData = Swimming.TreadWater.Data, playerSwimHitData = Swimming.Bitten.Data,
            leftSwimFX = left, rightSwimFX = right,
            finishCutscene = field.TurnInto(GameplayTypes.OpenWorld, seconds: 0.1f,
                (0, Tell(swim, nameof(PlayerKelmarSwimLogic.OnGiveBackEquipment))),
                (0.02f, Tell(swim, nameof(Messages.OnSliceEnd)))),
        });
        battle.slices[0].TurnsBy(SweptOut(field, swim, start, hunter), 45);
    }

    static Cutscene SweptOut(Battlefield field, SceneObject swim, SceneObject start, SceneObject hunter)
    {
        const float Sweeps = 0.75f, Struck = Sweeps + 0.3f, Under = Struck + 0.8f, Up = Under + 0.9f, End = Up + 1.5f;
        var (splash, surge) = (Spray.Burst(1.8f), Spray.Burst(2));
        start.Add(Spray.Place("Splash", splash));
        hunter.Add(Spray.Place("Surge", surge));
        start.Add(new Adrift());
        return field.TurnInto(GameplayTypes.Pump, seconds: End,
            (0.1f, Beast(Sweep)),
            (0.1f, field.Film(from: new(5.2f, 1.8f, -3.4f), to: new(0, 1.4f, 2), seconds: 0.7f, EasingTypes.EaseOutCubic)),
            (0.3f, field.HisVoice),
            (Struck, Hero(Swimming.FallsIn)),
            (Struck, HeroTo(start, seconds: Under - Struck)),
            (Struck, Tell(swim, nameof(PlayerKelmarSwimLogic.OnRemoveEquipment))),
            (Struck, Sound("human_ouch2", of: CutscenesManager.CutsceneSoundSubject.player)),
            (Struck, Shake(ShakeTypes.Random, 0.16f, seconds: 0.3f, fade: 0.2f)),
            (Struck, field.Film(from: new(3.2f, 2.2f, -2.4f), to: new(0, 1.2f, 16), seconds: 0.6f, EasingTypes.EaseOutCubic)),
            (Under, Tell(splash.Owner, nameof(Particles.Play))),
            (Under, Sound("water_hit1")),

            // He comes up far out. There is the beach, and behind him somebody takes a breath.
            (Up, BeastTo(hunter)),
            (Up, Beast(Hunts)),
            (Up, field.Film(from: new(-2.3f, 1.9f, Starts - 3.2f), to: new(0.4f, 0.8f, Starts + 2.6f), seconds: 0, EasingTypes.None)),
            (Up, field.Film(from: new(-2.6f, 1.9f, Starts - 3.8f), to: new(0.4f, 0.9f, Starts + 3), seconds: End - Up)),
            (Up, Tell(start, nameof(Adrift.OnAdrift))),
            (Up + 0.3f, Tell(swim, nameof(PlayerKelmarSwimLogic.OnPumpIdle))),
            (Up + 0.4f, Tell(surge.Owner, nameof(Particles.Play))),
            (Up + 0.4f, Sound("kelmar_attack0")));
    }
}
