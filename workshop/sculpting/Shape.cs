using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>
/// One lump of clay, tied to a bone. The methods shape it further and give it back, so that a line describes it whole:
/// <c>s.Ball("head", new(0, 1.7f, 0), 0.15f, skin).Squashed(0.9f, 1, 0.95f)</c>
/// </summary>
public sealed class Shape
{
    readonly Form form;
    Vector3 middle;
    Vector3 squash = Vector3.One;
    Quaternion back = Quaternion.Identity;

    internal Shape(Form form, int bone, Vector3 middle, Colour colour) =>
        (this.form, Bone, this.middle, Look, Extent) = (form, bone, middle, new(new(colour.R, colour.G, colour.B), 0, 0), new(middle - form.Reach, middle + form.Reach));

    internal int Bone { get; }
    internal Extent Extent { get; private set; }
    internal Look Look { get; private set; }
    internal float Blend { get; private set; } = 0.04f;
    internal bool IsHard => Blend <= 0.012f;
    internal bool IsCarved { get; private set; }
    internal bool IsPaint { get; private set; }
    /// <summary>Paint lies only where the surface looks up more than this.</summary>
    internal float PaintsAbove { get; private set; } = -2;

    /// <summary>How far it melts into its neighbours, in metres: 0.04 to 0.35 for flesh, fur and snow.</summary>
    public Shape Soft(float blend) { Blend = MathF.Max(blend, 0.0001f); return this; }
    /// <summary>Armour, blades, horns, eyes: keeps its edge, its colour, and follows its own bone alone.</summary>
    public Shape Hard(float blend = 0.006f) { Blend = MathF.Max(blend, 0.0001f); return this; }
    /// <summary>Stretches it about its middle.</summary>
    public Shape Squashed(float x, float y, float z) { squash = new(x, y, z); return Measured(); }
    /// <summary>Turns it about its middle: pitch, yaw, roll in degrees.</summary>
    public Shape Turned(float pitch, float yaw, float roll) { back = Quaternion.Inverse(Angles.Rotation(pitch, yaw, roll)); return Measured(); }
    /// <summary>Takes away clay that was there before, instead of adding some.</summary>
    public Shape Carving() { IsCarved = true; return this; }
    /// <summary>Adds no clay, but colours the surface inside it. Its blend is how wide the soft edge is; later paint covers earlier.</summary>
    public Shape Painting() { IsPaint = true; return this; }
    /// <summary>For paint: only where the surface looks up, as snow lies. From 0 (upright walls, too) to 1 (level ground only).</summary>
    public Shape OnTop(float from = 0.5f) { PaintsAbove = from; return this; }
    /// <summary>Polished, from 0 to 1.</summary>
    public Shape Shining(float shine = 0.7f) { Look = Look with { Shine = shine }; return this; }
    /// <summary>Gives light of its own, from 0 to 1.</summary>
    public Shape Glowing(float glow = 0.6f) { Look = Look with { Glow = glow }; return this; }

    /// <summary>The distance of a point from the surface, negative inside: exact on the surface, good near it.</summary>
    internal float Distance(Vector3 point)
    {
        var (distance, direction) = form.Measure(ToOwn(point));
        // Where the shape is squashed, so is the distance, along the way to the surface.
        if (squash == Vector3.One) return distance;
        var squashed = (direction / squash).LengthSquared();
        return distance * (squashed < 1e-18f ? Least(squash) : MathF.Sqrt(direction.LengthSquared() / squashed));
    }

    /// <summary>What its distance stays between within a ball.</summary>
    internal (float Least, float Most) Distances(Vector3 centre, float radius)
    {
        var (narrow, wide) = (Least(squash), -Least(-squash));
        var (own, reach) = (form.Measure(ToOwn(centre)).Distance, radius * form.Steepness / narrow);
        var (least, most) = (own - reach, own + reach);
        var fromBox = Extent.Distance(centre) - radius;
        least *= least < 0 ? wide : narrow;
        return (fromBox > 0 ? float.MaxNative(least, fromBox) : least, most * (most < 0 ? narrow : wide));
    }

    internal void Move(Matrix4x4 way)
    {
        middle = Vector3.Transform(middle, way);
        back = Quaternion.Normalize(back * Quaternion.Inverse(Quaternion.CreateFromRotationMatrix(way)));
        Measured();
    }

    internal float Thickness => Least(form.Thickness * squash);

    Shape Measured()
    {
        var half = form.Reach * squash;
        var turn = Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(back));
        half = half.X * Vector3.Abs(turn.X.AsVector3()) + half.Y * Vector3.Abs(turn.Y.AsVector3()) + half.Z * Vector3.Abs(turn.Z.AsVector3());
        Extent = new(middle - half, middle + half);
        return this;
    }

    Vector3 ToOwn(Vector3 point) => (back.IsIdentity ? point - middle : Vector3.Transform(point - middle, back)) / squash;

    static float Least(Vector3 v) => float.MinNative(v.X, float.MinNative(v.Y, v.Z));
}
