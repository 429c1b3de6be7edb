using System.Numerics;
using Engine;

namespace Workshop;

public enum Form { Limb, Box, Ring, Gem }

/// <summary>
/// One lump of clay, tied to a bone. The methods shape it further and give it back, so that a line describes it whole:
/// <c>s.Ball("head", new(0, 1.7f, 0), 0.15f, skin).Squashed(0.9f, 1, 0.95f)</c>
/// </summary>
public sealed class Shape
{
    internal readonly Form Form;
    internal readonly int Bone;
    /// <summary>The two ends of a limb, or two opposite corners of a box; the same point for the others.</summary>
    internal readonly Vector3 A, B;
    internal readonly float RadiusA, RadiusB;
    internal Vector3 Squash = Vector3.One;
    internal Quaternion Back = Quaternion.Identity;
    internal Vector3 Middle => (A + B) / 2;
    Vector3 Half => (B - A) / 2;

    internal Shape(Form form, int bone, Vector3 a, Vector3 b, float radiusA, float radiusB, Colour colour) =>
        (Form, Bone, A, B, RadiusA, RadiusB, Colour) = (form, bone, a, b, radiusA, radiusB, colour);

    internal Colour Colour { get; private set; }
    internal float Blend { get; private set; } = 0.04f;
    internal bool IsCarved { get; private set; }
    internal bool IsPaint { get; private set; }
    internal float PaintsAbove { get; private set; } = -2;
    internal float Shine { get; private set; }
    internal float Glow { get; private set; }
    internal bool IsHard => Blend <= 0.012f;

    /// <summary>How far it melts into its neighbours, in metres: 0.04 to 0.35 for flesh, fur and snow.</summary>
    public Shape Soft(float blend) { Blend = blend; return this; }
    /// <summary>Armour, blades, horns, eyes: keeps its edge, its colour, and follows its own bone alone.</summary>
    public Shape Hard(float blend = 0.006f) { Blend = blend; return this; }
    /// <summary>Stretches it about its middle.</summary>
    public Shape Squashed(float x, float y, float z) { Squash = new(x, y, z); return this; }
    /// <summary>Turns it about its middle: pitch, yaw, roll in degrees.</summary>
    public Shape Turned(float pitch, float yaw, float roll) { Back = Quaternion.Inverse(Angles.Rotation(pitch, yaw, roll)); return this; }
    /// <summary>Takes clay away instead of adding it.</summary>
    public Shape Carving() { IsCarved = true; return this; }
    /// <summary>Adds no clay, but colours the surface inside it. The blend is how wide the soft edge of the paint is; later paint covers earlier.</summary>
    public Shape Painting() { IsPaint = true; return this; }
    /// <summary>For paint: only where the surface looks up, as snow lies. From 0 (upright walls, too) to 1 (level ground only).</summary>
    public Shape OnTop(float from = 0.5f) { PaintsAbove = from; return this; }
    /// <summary>Polished, from 0 to 1.</summary>
    public Shape Shining(float shine = 0.7f) { Shine = shine; return this; }
    /// <summary>Gives light of its own, from 0 to 1.</summary>
    public Shape Glowing(float glow = 0.6f) { Glow = glow; return this; }

    /// <summary>The distance of a point from the surface, negative inside: exact on the surface, good near it.</summary>
    internal float Distance(Vector3 point)
    {
        var p = ToOwn(point) / Squash;
        var (distance, direction) = Measure(p);
        // Where the shape is squashed, so is the distance, along the way to the surface.
        return Squash == Vector3.One ? distance : distance / MathF.Max((direction / Squash).Length(), 1e-6f);
    }

    /// <summary>A distance that the surface is never nearer than.</summary>
    internal float AtLeast(Vector3 point) => Measure(ToOwn(point) / Squash).Distance * Least(Squash) / Steepness;

    internal (Vector3 Min, Vector3 Max) Bounds()
    {
        var half = Squash * (Vector3.Abs(Half) + Form switch
        {
            Form.Limb => new Vector3(MathF.Max(RadiusA, RadiusB)),
            Form.Ring => new(RadiusA + RadiusB, RadiusB, RadiusA + RadiusB),
            Form.Gem => new(RadiusA + 1.8f * RadiusB),
            _ => Vector3.Zero,
        });
        if (!Back.IsIdentity)
        {
            var turn = Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(Back));
            half = half.X * Vector3.Abs(new(turn.M11, turn.M12, turn.M13)) + half.Y * Vector3.Abs(new(turn.M21, turn.M22, turn.M23)) + half.Z * Vector3.Abs(new(turn.M31, turn.M32, turn.M33));
        }
        return (Middle - half, Middle + half);
    }

    /// <summary>Half of how thick it is where it is thickest.</summary>
    internal float Thickness => Form switch
    {
        Form.Box => Least(Half * Squash),
        Form.Ring => RadiusB * Least(Squash),
        _ => MathF.Max(RadiusA, RadiusB) * Least(Squash),
    };

    // The distance from a cone grows faster than the way.
    float Steepness => Form == Form.Limb && A != B ? 1 + MathF.Abs(RadiusA - RadiusB) / (B - A).Length() : 1;

    Vector3 ToOwn(Vector3 point) => Back.IsIdentity ? point - Middle : Vector3.Transform(point - Middle, Back);

    (float Distance, Vector3 Direction) Measure(Vector3 p) => Form switch
    {
        Form.Limb => ToLimb(p),
        Form.Box => ToBox(p),
        Form.Ring => ToRing(p),
        _ => ToGem(p),
    };

    (float, Vector3) ToLimb(Vector3 p)
    {
        var half = Half;
        var length = half.LengthSquared();
        var along = length < 1e-10f ? 0.5f : Math.Clamp(Vector3.Dot(p + half, half) / (2 * length), 0, 1);
        var away = p + half - 2 * along * half;
        return (away.Length() - (RadiusA + (RadiusB - RadiusA) * along), Unit(away));
    }

    (float, Vector3) ToBox(Vector3 p)
    {
        var beyond = Vector3.Abs(p) - Half + new Vector3(RadiusA);
        var outside = Vector3.Max(beyond, Vector3.Zero);
        if (outside != Vector3.Zero) return (outside.Length() - RadiusA, Unit(outside));
        var nearest = MathF.Max(beyond.X, MathF.Max(beyond.Y, beyond.Z));
        return (nearest - RadiusA, nearest == beyond.X ? Vector3.UnitX : nearest == beyond.Y ? Vector3.UnitY : Vector3.UnitZ);
    }

    (float, Vector3) ToRing(Vector3 p)
    {
        var flat = new Vector3(p.X, 0, p.Z);
        var away = p - Unit(flat) * RadiusA;
        return (away.Length() - RadiusB, Unit(away));
    }

    // An octahedron: eight facets.
    (float, Vector3) ToGem(Vector3 p)
    {
        const float facet = 0.57735f;
        return ((MathF.Abs(p.X) + MathF.Abs(p.Y) + MathF.Abs(p.Z) - RadiusA) * facet - RadiusB, new(facet));
    }

    static float Least(Vector3 v) => MathF.Min(v.X, MathF.Min(v.Y, v.Z));

    static Vector3 Unit(Vector3 v)
    {
        var length = v.Length();
        return length < 1e-9f ? Vector3.UnitY : v / length;
    }
}
