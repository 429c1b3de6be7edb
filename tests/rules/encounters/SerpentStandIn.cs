/*
 * Builds the duels and the scene for the sea fight's tests from a wolf's duel. Chase and Push each
 * give With a function that adds the logic and the camera of one part and returns the cut-scene
 * leading into it. With adds the boat before it calls that function, and ties the cut-scene to the
 * first slice of the beast's health. Around puts the fight in a yard that has an ocean.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>A wolf plays the sea serpent. Each duel shows the least that its part of the sea fight needs.</summary>
static class SerpentStandIn
{
    /// <summary>
    /// In percent of the beast's health; the tests wound it to below this.
    /// </summary>
    public const int TurnsAt = 60;

    /// <summary>
    /// Moves borrowed from other fights. The three that the beast performs are also listed in
    /// AlsoKnows in With.
    /// </summary>
    static readonly Act
        stroke = new(Swordplay.Stance.Motion, Swordplay.Stance.Name), bitten = Finishing.Jab with { Stays = true },
        swims = LastStandMoves.Towers, bites = LastStandMoves.Rears with { Stays = true }, letsGo = LastStandMoves.ComesDown;

    /// <summary>
    /// The hunter waits at Z 7 behind the start and the goal lies at Z -18, so the hero swims 18
    /// units straight away from it.
    /// </summary>
    public static Duel Chase() => With(static (field, battle) =>
    {
        var start = field.Place(new("start", yaw: 180));
        battle.mainBeastGO!.Add(new KelmarSwimLogic
        {
            gameplayType = GameplayTypes.Pump, beastStartPos = field.Place(new("hunter", at: new(0, 0, 7), yaw: 180)),
            beastSwimMoveData = swims.Data, beastOpenMouthData = letsGo.Data, beastSwimAttackData = bites.Data,
        });
        battle.Owner.Add(new PumpCamera());
        // Its finishing cut-scene gives back what the opening one below takes: the equipment at
        // once, and the place on the boat 0.1 seconds later.
        battle.Owner.Add(new PlayerKelmarSwimLogic
        {
            gameplayType = GameplayTypes.Pump, swimStartPosition = start, swimEndPosition = field.Place(new("goal", at: new(0, 0, -18))),
            playerPumpLoopData = stroke.Data, playerPumpIdleData = stroke.Data, playerSwimHitData = bitten.Data,
            leftSwimFX = Drops(battle), rightSwimFX = Drops(battle),
            finishCutscene = field.TurnBack(seconds: 1.2f,
                (0, Tell(battle.Owner, nameof(PlayerKelmarSwimLogic.OnGiveBackEquipment))),
                (0.1f, Tell(battle.Owner, nameof(PlayerKelmarSwimLogic.OnActivateFollowBoat)))),
        });
        // Finds the boat through PlayerFollowBoat, so that component must be on the battle before
        // this function runs.
        return field.TurnInto(GameplayTypes.Pump, seconds: 1,
            (0.1f, Tell(battle.Get<PlayerFollowBoat>()!.boat!.Owner, nameof(Boat.OnDestroyBoat))),
            (0.2f, Tell(battle.Owner, nameof(PlayerKelmarSwimLogic.OnRemoveEquipment))));
    });

    public static Duel Push() => With(static (field, battle) =>
    {
        var beast = battle.mainBeastGO!;
        beast.Add(new KelmarResistLogic
        {
            gameplayType = GameplayTypes.Resist, beastPositions = Mark(0, 0, 2, yaw: 180),
            beastResistMoveData = swims.Data, beastPlayerFailedMoveData = bites.Data, beastFinishMoveData = letsGo.Data,
        });
        // Three camera places 5 units to the side, at heights 1, 2 and 4, for the bottom, middle
        // and top of the push. The more the hero gains, the nearer the camera comes to the top
        // one.
        battle.Owner.Add(new ResistCamera
        {
            sourcesBottom = Mark(-5, 1, 0), sources = Mark(-5, 2, 0), sourcesTop = Mark(-5, 4, 0),
            targetsBottom = Mark(0, 1, 1), targets = Mark(0, 1, 1), targetsTop = Mark(0, 2, 1), skews = [4],
        });
        // Either ending tells the beast the result in its first moment, so that its answer plays
        // during the cut-scene, which is longer after a failure.
        battle.Owner.Add(new PlayerKelmarResistLogic
        {
            gameplayType = GameplayTypes.Resist, resistFx = Drops(battle),
            playerResistMoveData = stroke.Data, playerResistSuccessData = Finishing.Jab.Data, playerHeavyHitData = Defence.Fall,
            finishSuccessCutscene = [field.TurnBack(seconds: 1.2f, (0, Tell(beast, nameof(KelmarResistLogic.OnResistPlayerSuccess))))],
            finishFailedCutscene = [field.TurnBack(seconds: 2, (0, Tell(beast, nameof(KelmarResistLogic.OnResistPlayerFailed))))],
        });
        return field.TurnInto(GameplayTypes.Resist, seconds: 1);

        // Gives an array of one, because the camera and the beast take lists of places.
        SceneObject[] Mark(float x, float y, float z, float yaw = 0) => [field.Place(new("mark", at: new(x, y, z), yaw))];
    });

    /// <summary>A yard with a sea in it, and a fight that the hero walks into.</summary>
    public static IEnumerable<SceneObject> Around(Func<Vector3, SceneObject> fight) =>
        [new("Ocean") { new Ocean { scale = 0.5f } }, .. Yard.With([], battles: [fight(new(0, 0, 5))])];

    /// <summary>
    /// Changes only what the sea needs and keeps the rest of the wolf's duel. The function passed
    /// in runs later, when Adds is called with the real field and battle.
    /// </summary>
    static Duel With(Func<Battlefield, BattleData, Cutscene> turn) => HungryWolf.Duel with
    {
        Spares = false,
        AlsoKnows = [swims, bites, letsGo],
        Adds = (field, battle) =>
        {
            var boat = new Boat { boatBrokenGO = field.Place(new("Wreck")) };
            // The same boat serves as the beast's level object and, in the next line, as the one
            // that the hero follows.
            battle.Owner.Add(battle.mainBeastGO!.Get<BeastFightLogic>()!.levelObj = new("Boat") { boat });
            battle.Owner.Add(new PlayerFollowBoat { boat = boat });
            // Comes last, because the function looks up the boat added above.
            battle.slices[0].TurnsBy(turn(field, battle), TurnsAt);
        },
    };

    /// <summary>
    /// The object starts inactive and hangs on the battle; the caller gets only the particles, to
    /// hand them to the logic that uses them.
    /// </summary>
    static Particles Drops(BattleData battle)
    {
        var drops = new Particles { Burst = 4 };
        battle.Owner.Add(new SceneObject("Drops", active: false) { drops });
        return drops;
    }
}
