/*
 * Follows one ring through its life: PutOn hangs it on a beast, WornBy finds it there, Loose
 * prepares a hidden one at its resting place, and RollFrom shows that one and animates it from the
 * horn to the ground. The roll runs as a coroutine in three phases, fall, roll and wobble, each
 * timed by Shares and each starting in nearly the pose in which the last one ended.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content;

/// <summary>A ring that has taken the sleep of a great beast. Its wearer has it on a horn or a leg, until it rolls off.</summary>
public sealed class WyrmRing : Component
{
    /// <summary>
    /// The sum is 4.15 s. Each phase ends on a whole frame, so the real roll takes slightly longer.
    /// </summary>
    public const float SecondsToRest = Falls + Rolls + Wobbles;

    /// <summary>
    /// PutOn gives this name and WornBy searches for it.
    /// </summary>
    const string Worn = "The ring";
    const float Radius = 0.19f, Thickness = 0.05f, Falls = 0.45f, Rolls = 2.4f, Wobbles = 1.3f;

    public static readonly Sculpt Model = new("wyrm-ring", cell: 0.012f, triangles: 320, static s =>
    {
        s.Ring("root", default, Radius, Thickness, 0xF0A010).Hard().Shining().Glowing(0.35f);
        s.Gem("root", new(0, 0, Radius + Thickness), 0.085f, 0x3C8CF0).Hard().Shining().Glowing(0.5f);
    });

    /// <summary>Its place is seen from the bone.</summary>
    public static void PutOn(SceneObject body, string bone, Vector3 place, Vector3 angles) =>
        body.Place(bone, place).Add(new SceneObject(Worn, angles: angles) { View() });

    /// <summary>
    /// Expects a beast that PutOn has dressed: First throws if there is no ring. Hidden rings are
    /// found too.
    /// </summary>
    public static SceneObject WornBy(SceneObject beast) => beast.GetAllBelow<ModelView>(inactiveToo: true).First(static view => view.Owner.Name == Worn).Owner;

    /// <summary>Where it will come to lie. It is hidden until then.</summary>
    public static SceneObject Loose(Spot spot) => new("The fallen ring", spot.OnGround(Thickness), active: false) { View(), new WyrmRing() };

    public static SceneObject InHand() => new("The ring in hand", active: false)
    {
        new SceneObject("Ring", at: new(0, 0.16f, 0), angles: new(-90, 0, 0), scale: new(0.8f)) { View() },
        EffectKit.Motes(Glimmers.Gold, rate: 14, width: 0.4f, speed: 0.4f, size: 0.14f),
    };

    /// <summary>It drops from there, rolls to its place in a curve, and settles like a coin.</summary>
    public void RollFrom(Vector3 horn) => RollFrom(horn, rest: Owner.Position);

    /// <summary>
    /// Loose creates the object inactive, so it is shown before the roll starts.
    /// </summary>
    public void RollFrom(Vector3 horn, Vector3 rest)
    {
        Owner.SetActive(true);
        Start(Roll(horn, rest));
    }

    static ModelView View() => new(Model) { IsLookedAt = true };

    IEnumerator<Wait> Roll(Vector3 horn, Vector3 rest)
    {
        // Rest is the middle of the ring lying flat; standing on its edge, the middle is one
        // radius higher.
        var (below, upright) = (horn with { Y = rest.Y + Radius }, rest + Vector3.UnitY * Radius);
        var (heading, aside) = (Angles.Look(upright - below), Vector3.Cross(Vector3.Normalize(upright - below), Vector3.UnitY));
        // The squared share speeds up the fall, while the ring tips from flat to upright.
        foreach (var share in Shares(Falls))
        {
            (Owner.Position, Owner.Rotation) = (Vector3.Lerp(horn, below, share * share), Leaning(90 * share));
            yield return Wait.Frame;
        }
        GameAudioManager.Instance.PlaySound(ThingSounds.Metal.Name);
        foreach (var share in Shares(Rolls))
        {
            // Rolls fast at first and slows to a quarter of that speed: half the time covers 0.65
            // of the way. The hops touch down about every 0.42 s and die away.
            var (way, hop) = (share * (1.6f - 0.6f * share), 0.5f * MathF.Exp(-7 * share) * MathF.Abs(MathF.Sin(share * 18)));
            Owner.Position = Vector3.Lerp(below, upright, way) + aside * 0.5f * MathF.Sin(way * MathF.PI) + Vector3.UnitY * hop;
            Owner.Rotation = Leaning(90 - 14 * share);
            yield return Wait.Frame;
        }
        GameAudioManager.Instance.PlaySound(ThingSounds.Metal.Name, 0.5f);
        foreach (var share in Shares(Wobbles))
        {
            // Starts at 76 degrees, where the roll's 90 - 14 ends, so there is no jump.
            var tilt = 76 * (1 - share) * (1 - share);
            Owner.Position = rest + Vector3.UnitY * Radius * MathF.Sin(float.DegreesToRadians(tilt));
            // Nearly four turns, ever faster as the ring sinks, like a coin.
            Owner.Rotation = Angles.Turn(1400 * share * share) * Leaning(tilt);
            yield return Wait.Frame;
        }

        Quaternion Leaning(float degrees) => heading * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(degrees));
    }

    /// <summary>How much of some seconds has passed, frame by frame.</summary>
    public static IEnumerable<float> Shares(float seconds)
    {
        // Time is added before the yield, so the first share is above 0 and the last is exactly 1.
        // With frames of 0.2 s, 0.45 s gives 0.44, 0.89 and 1.
        for (var passed = 0f; passed < seconds;) yield return MathF.Min(1, (passed += Time.Delta) / seconds);
    }
}
