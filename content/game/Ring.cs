using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>A clearing of a world in which its fights are tried: round after round against the same beast.</summary>
public sealed class Ring
{
    public required IEnumerable<Meeting> Meetings { get; init; }
    /// <summary>Where the hero stands. He looks along z.</summary>
    public required Vector3 Middle { get; init; }
    /// <summary>Its light, its ground, and what stands around.</summary>
    public required Func<IEnumerable<SceneObject>> Land { get; init; }
    public required Func<IEnumerable<SceneObject>> Senses { get; init; }

    public IEnumerable<SceneObject> With(Func<Vector3, SceneObject> fight, int gear = 1) =>
    [
        .. Land(),
        new("Level", tag: "Level"),
        WorldInterface.Build([BattlePage.Create(), FightPopups.SaveMe(), FightPopups.FightBoost(), .. Menus.InWorld()]),
        JoryFights.Create(Middle),
        new("Main Camera", at: Middle + new Vector3(1.5f, 2, -4), tag: "MainCamera")
        {
            new Camera { FieldOfView = 45, Layers = ~Layers.Mask(Layers.Interface, EffectsManager.TextLayer) },
            new Listener(),
            new CameraManager(),
            new FightCamera { gameplayType = GameplaysManager.GameplayTypes.Fight },
            new CutsceneCamera { gameplayType = GameplaysManager.GameplayTypes.Cutscene },
        },
        new("Battles") { new BattlesManager(), ForPractice(fight(Middle + new Vector3(0, 0, Battlefield.Reach))) },
        .. Senses(),
        .. WorldManagers.WithRules(new GameplaysManager(), new CutscenesManager(), new InterpolatedTimeEffects(), new ArenaRounds { Gear = gear }),
    ];

    // The beast waits in its place, and beating it here changes nothing in the world.
    static SceneObject ForPractice(SceneObject fight)
    {
        fight.Get<MonsterSpawner>()?.lockBeast = true;
        fight.GetBelow<BattleData>(inactiveToo: true)?.UniqueBattle = false;
        return fight;
    }
}
