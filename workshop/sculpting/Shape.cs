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
    internal readonly Vector3 A, B;
    internal readonly float RadiusA, RadiusB;
    internal Vector3 Squash = Vector3.One;
    internal Quaternion Back = Quaternion.Identity;
    internal Vector3 Middle => (A + B) / 2;

    internal Shape(Form form, int bone, Vector3 a, Vector3 b, float radiusA, float radiusB, Colour colour) =>
        (Form, Bone, A, B, RadiusA, RadiusB, Colour) = (form, bone, a, b, radiusA, radiusB, colour);

    internal Colour Colour { get; private set; }
    internal float Blend { get; private set; } = 0.04f;
    internal bool IsCarved { get; private set; }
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
    /// <summary>Polished, from 0 to 1.</summary>
    public Shape Shining(float shine = 0.7f) { Shine = shine; return this; }
    /// <summary>Gives light of its own, from 0 to 1.</summary>
    public Shape Glowing(float glow = 0.6f) { Glow = glow; return this; }

    /// <summary>The distance of a point from the surface, negative inside.</summary>
    internal float Distance(Vector3 point)
    {
        var p = point - Middle;
        if (!Back.IsIdentity) p = Vector3.Transform(p, Back);
        p /= Squash;
        var half = (B - A) / 2;
        var distance = Form switch
        {
            Form.Limb => ToLimb(p, half),
            Form.Box => ToBox(p),
            Form.Ring => new Vector2(new Vector2(p.X, p.Z).Length() - RadiusA, p.Y).Length() - RadiusB,
            _ => ToGem(p),
        };
        return distance * MathF.Min(Squash.X, MathF.Min(Squash.Y, Squash.Z));
    }

    float ToLimb(Vector3 p, Vector3 half)
    {
        var along = half.LengthSquared() < 1e-10f ? 0.5f : Math.Clamp(Vector3.Dot(p + half, half) / (2 * half.LengthSquared()), 0, 1);
        return (p + half - 2 * along * half).Length() - (RadiusA + (RadiusB - RadiusA) * along);
    }

    // A box keeps its half size in RadiusA times its squash; its edges are rounded by RadiusB.
    float ToBox(Vector3 p)
    {
        var out_ = Vector3.Abs(p) - new Vector3(RadiusA - RadiusB);
        return Vector3.Max(out_, Vector3.Zero).Length() + MathF.Min(MathF.Max(out_.X, MathF.Max(out_.Y, out_.Z)), 0) - RadiusB;
    }

    // An octahedron: eight facets.
    float ToGem(Vector3 p) => (MathF.Abs(p.X) + MathF.Abs(p.Y) + MathF.Abs(p.Z) - RadiusA) * 0.57735f - RadiusB;
}
