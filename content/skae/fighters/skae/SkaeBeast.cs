using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Skae.SkaeMoves;
using static Wyrmbinder.MonsterSpawner;

namespace Content.Skae;

/// <summary>The great beast of the fire world: a bird, all wings and tail, who burns because she can't sleep. She fights from the air.</summary>
public static class SkaeBeast
{
    public static readonly Sculpt Figure = new("skae-beast", cell: 0.04f, triangles: 8200, SkaeFigure.Describe);
    public static readonly Portrait Icon = new("skae-icon", Figure) { Middle = new(0, 3.12f, 0.25f), Height = 1.5f, Yaw = 28, ShownAt = 80, IsInRing = true };

    static readonly Guard guard = SkaeMoves.Manner.Guard with { Counter = SkaeBlows.Retort, OtherCounter = SkaeBlows.Retort.Mirrored };

    public static readonly Fighter Fighter = new(Character.ID.Skae)
    {
        Figure = Figure, Icon = Icon,
        Framing = new(Apart: 3.8f, From: new(4.2f, 1.7f, -4.4f), To: new(0, 2, 2.1f), FieldOfView: 52),
        Measures = new()
        {
            Target = ("hips", new(0, 0.04f, 0.44f)),
            Fist = new(1.15f, -0.3f, 0), Snout = new(0, 0, 0.5f), Crown = new(0, 0.75f, -0.05f), Thickness = 0.5f,
        },
        Manner = SkaeMoves.Manner with { Guard = guard },
        Acts = [.. SkaeFlights.All, .. SkaeFalls.All],
        Sleeps = Perches,
        Voice = SkaeCries.Voice,
        Burst = new("SkaeBurst") { EffectKit.Puff(Arrows.Smoke, 1.7f, 18, 7, 0.9f), EffectKit.Splinters(Arrows.Fire, 50, 9, 0.13f, 1.1f) },
        Wears = static body => Dress(body, fiercely: 1),
    };

    /// <summary>At the second meeting she can hardly keep her fire alight.</summary>
    public static readonly Fighter Tired = Fighter with
    {
        Manner = Fighter.Manner with { Stands = Wearily }, Wears = static body => Dress(body, fiercely: 0.55f),
    };

    /// <summary>At the last one the ring is cracked, and nothing holds the fire back.</summary>
    public static readonly Fighter Wild = Fighter with
    {
        Wears = static body =>
        {
            Dress(body, fiercely: 1.25f);
            Bracelet.Crack(body);
        },
    };

    static void Dress(SceneObject body, float fiercely)
    {
        Ablaze.SetOn(body, fiercely);
        Bracelet.PutOn(body);
    }

    /// <summary>The first meeting. The fight takes place at the edge of the ridge, wherever this stands, and she flies off with Jory.</summary>
    public static SceneObject OnTheRidge(Vector3 at = default, float yaw = 0)
    {
        var spawner = SkaeDuels.Told.Once("skae1", at, yaw, SpawnDifficulty.medium);
        // It is over only when Ysolde has called for him. Who leaves the game before that has to meet her again.
        spawner.GetBelow<BattleData>(inactiveToo: true)!.UniqueBattle = false;
        return spawner;
    }

    /// <summary>The second, in which the ring cracks.</summary>
    public static SceneObject ForTheBracelet(Vector3 at = default, float yaw = 0) =>
        SkaeDuels.Second.Once("Skae_second_battle", at, yaw, SpawnDifficulty.hard);

    public static SceneObject Last(Vector3 at = default, float yaw = 0) => SkaeDuels.Last.Once("skae3", at, yaw, SpawnDifficulty.nightmare);

}
