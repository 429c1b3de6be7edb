using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content;

/// <summary>A clearing in the snow where fights can be tried: round after round against the same beast.</summary>
public static class Arena
{
    static readonly Vector3 middle = FriselLand.At(0.3f, -1), ahead = new(0, 0, Battlefield.Reach);

    /// <summary>An arena for each meeting of the story, by the name of its scene.</summary>
    public static IEnumerable<KeyValuePair<string, Func<IEnumerable<SceneObject>>>> All =>
        SnowFighters.All.Select(static meeting => KeyValuePair.Create("Arena" + meeting.Name, () => For(meeting)));

    /// <summary>The hero has the gear that he would have by then.</summary>
    public static IEnumerable<SceneObject> For(Meeting meeting) => Around(meeting.At, meeting.Gear);

    /// <summary>A new hero, and the first wolf.</summary>
    public static IEnumerable<SceneObject> Build() => Around(static at => HungryWolf.Duel.Roaming("first", at, difficulty: easy));

    public static IEnumerable<SceneObject> BuildForGoblins() => Around(static at => Ulgrot.Duel.Roaming("goblins", at, difficulty: easy));

    public static IEnumerable<SceneObject> BuildForFrisel() => Around(static at => FriselDuels.Last.Once("frisel", at));

    /// <summary>The clearing with another fight in it.</summary>
    public static IEnumerable<SceneObject> Around(Func<Vector3, SceneObject> fight, int gear = 1)
    {
        var managers = WorldManagers.WithRules(new GameplaysManager(), new CutscenesManager(), new InterpolatedTimeEffects(), new ArenaRounds { Gear = gear });
        return
        [
            new("Air") { new Air { SkyAbove = 0x5F88D0, SkyBelow = 0xC6CAE8, Glow = 0xFFC8A6, LightFromSky = 0xA3B0DE, LightFromGround = 0xA596AC, FogStart = 9, FogEnd = 112 } },
            new("Sun", angles: new(24, 112, 0)) { new Sun { Colour = 0xFFC795, Strength = 2.9f } },
            new("Land") { new ModelView(FriselLand.Ground) { SharedMaterial = Material.Snow }, new MeshCollider(FriselLand.Ground) },
            new("Level", tag: "Level"),
            new("Woods")
            {
                Fir(Firs.Tall, -7, 7), Fir(Firs.Young, -4.6f, 9), Fir(Firs.Broad, 6, 8), Fir(Firs.Tall, 9, 5), Fir(Firs.Young, 3.4f, 11), Fir(Firs.Tall, 0, 14),
                Fir(Firs.Broad, -9, 2), Fir(Firs.Young, 7, -2), Fir(Rocks.Boulder, -5, 4), Fir(Rocks.Crag, 5, 14),
            },
            WorldInterface.Build([BattlePage.Create(), FightPopups.SaveMe(), FightPopups.FightBoost(), .. Menus.InWorld()]),
            JoryFights.Create(middle),
            new("Main Camera", at: middle + new Vector3(1.5f, 2, -4), tag: "MainCamera")
            {
                new Camera { FieldOfView = 45, Layers = ~Layers.Mask(Layers.Interface, EffectsManager.TextLayer) },
                new Listener(),
                new CameraManager(),
                new FightCamera { gameplayType = GameplaysManager.GameplayTypes.Fight },
                new CutsceneCamera { gameplayType = GameplaysManager.GameplayTypes.Cutscene },
            },
            new("Battles") { new BattlesManager(), ForPractice(fight(middle + ahead)) },
            .. SnowSenses.WithGoblins(),
            .. managers,
        ];
    }

    // The beast waits in its place, and beating it here changes nothing in the world.
    static SceneObject ForPractice(SceneObject fight)
    {
        fight.Get<MonsterSpawner>()?.lockBeast = true;
        fight.GetBelow<BattleData>(inactiveToo: true)?.UniqueBattle = false;
        return fight;
    }

    static SceneObject Fir(ModelName model, float x, float z) => new(model.Name, at: FriselLand.At(x, z), yaw: x * 50) { new ModelView(model) };
}
