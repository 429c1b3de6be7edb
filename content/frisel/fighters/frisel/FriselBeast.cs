using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Frisel.FriselMoves;
using static Wyrmbinder.MonsterSpawner;

namespace Content.Frisel;

/// <summary>The great beast of the snow world: a white hill with horns.</summary>
public static class FriselBeast
{
    static SceneObject Dust => new("Heavy fists") { EffectKit.Puff(0xEEF4FF, 1.4f, 22, 4, 1.2f), EffectKit.Splinters(0xEEF4FF, 20, 7, 0.13f) };

    public static readonly Sculpt Figure = new("frisel-beast", cell: 0.045f, triangles: 9000, FriselFigure.Describe);
    public static readonly Portrait Icon =
        new("frisel-icon", Figure) { Middle = new(0, 3.25f, 0.6f), Height = 2.9f, ShownAt = 80, IsInRing = true };

    /// <summary>Nobody runs through him while he sleeps.</summary>
    public static readonly (string Bone, float Radius)[] Bulk =
    [
        ("head", 0.85f), ("chest", 1.1f), ("hips", 0.9f), ("foreL", 0.5f), ("foreR", 0.5f), ("handL", 0.5f), ("handR", 0.5f), ("legL", 0.55f), ("legR", 0.55f),
    ];

    static readonly Blow retort = GiantBlows.Retort with { Pace = 0.8f };
    static readonly Guard guard = Giants.Manner.Guard with { Counter = retort, OtherCounter = retort.Mirrored };

    public static readonly Fighter Fighter = new(Character.ID.Frisel)
    {
        Figure = Figure, Icon = Icon, Framing = Framing.Towering,
        Measures = new()
        {
            Target = ("hips", new(0, 0.02f, 0.56f)),
            Fist = new(0.1f, -0.45f, 0), Snout = new(0, 0.35f, 0.55f), Crown = new(0, 1.15f, 0.45f), Thickness = 0.62f,
        },
        Manner = Giants.Manner with { Guard = guard },
        Acts = [BreaksOut, Stumbles, GetsUp, Yawns, CurlsUp, Asleep, Rises, GivesUp],
        Sleeps = Buried,
        Voice = static () => Voices.Heavy(BeastCries.Roars, BeastCries.Pains),
        Wears = Breathes + (static body => WyrmRing.PutOn(body, "head", new(0.8f, 0.52f, 0.22f), angles: new(12, 0, -36))),
        Traits = static () => [Fists()],
    };

    /// <summary>As he is once he has slept.</summary>
    public static readonly Fighter WithoutRing = Fighter with { Wears = Breathes };

    /// <summary>The duel in the storm, in which the hero learns to fight. It begins at once, with Frisel on his feet.</summary>
    /// <param name="ends">How he leaves, if the story has more to say about that.</param>
    public static SceneObject Prologue(Vector3 at = default, float yaw = 0, Func<Battlefield, Cutscene>? ends = null)
    {
        // Not kept as won: whoever leaves before the first footprint sees the prologue again.
        var spawner = FriselDuels.First.Ending(ends).Roaming("frisel 1", at, yaw, SpawnDifficulty.easy);
        spawner.Get<MonsterSpawner>()!.respawnDelay = 0;
        return spawner;
    }

    public static SceneObject ForTheSatchel(Vector3 at = default, float yaw = 0) => FriselDuels.Second.Once("frisel 2", at, yaw, SpawnDifficulty.hard);

    /// <param name="ends">How he gives in.</param>
    public static SceneObject Last(Clearing lair, Func<Battlefield, Cutscene> ends) =>
        FriselDuels.Last.Ending(ends).Once("frisel 4", lair, SpawnDifficulty.nightmare);

    internal static FriselLogic Fists() => new()
    {
        effectPrefab = Dust, effectLocalOffset = new(0, 0, Framing.Towering.Apart - 0.8f),
        shakeType = CameraManager.ShakeTypes.MoreDown, shakeIntensity = 0.2f, shakeDuration = 0.3f, shakeSmoothEnd = 0.15f,
    };

    static Action<SceneObject> Breathes => static body => body.Place("head", new(0, -0.2f, 0.75f)).Add(Breath());

    static Particles Breath() => new()
    {
        Rate = 9, Life = (0.9f, 1.8f), Speed = (0.5f, 1.1f), Cone = 18, Drag = 0.8f, Gravity = -0.15f,
        Size = (0.16f, 0.28f), Growth = 3.5f, Colour = new(0.93f, 0.95f, 1, 0.16f), FadeIn = 0.15f, FadeOut = 0.8f,
    };
}
