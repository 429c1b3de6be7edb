using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>Shapes that are meshed together, in cells of some size.</summary>
sealed record Part(float Cell, List<Shape> Shapes);

/// <summary>
/// What a description fills. Figures face +z and stand on y = 0; their left hand is at -x. Bones come parents first.
/// Humanoids use the names hips, spine, chest, neck, head, armL, foreL, handL, legL, shinL, footL and the same with R, so
/// that they can share clips.
/// </summary>
public sealed class Sculptor
{
    internal readonly List<Bone> Bones = [];
    internal readonly List<Part> Parts = [];
    internal readonly Dictionary<int, Vector3> Rests = [];
    Part part;

    internal Sculptor(float cell) => Parts.Add(part = new(cell, []));

    /// <summary>A bone that begins at a point and hangs on its parent.</summary>
    public void Bone(string name, string? parent, Vector3 head) => Bones.Add(new(name, parent == null ? -1 : Find(parent), head));

    /// <summary>
    /// How a bone is turned once the clay has set. Limbs are sculpted apart (arms spread), or they grow together; this lets
    /// them down: the finished model stands at ease, and clips count their angles from there.
    /// </summary>
    public void AtEase(string bone, float pitch, float yaw, float roll) => Rests[Find(bone)] = new(pitch, yaw, roll);

    /// <summary>A rounded limb with a radius at each end.</summary>
    public Shape Limb(string bone, Vector3 from, Vector3 to, float radiusFrom, float radiusTo, Colour colour)
    {
        var half = (to - from) / 2;
        return Add(new Limb([-half, half], radiusFrom, radiusTo), bone, from + half, colour);
    }

    /// <summary>A bent limb that sets out towards one point and ends at another: horns, locks of hair, tails.</summary>
    public Shape Strand(string bone, Vector3 from, Vector3 towards, Vector3 to, float radiusFrom, float radiusTo, Colour colour)
    {
        const int pieces = 8;
        var middle = (from + to) / 2;
        var line = new Vector3[pieces + 1];
        for (var i = 0; i <= pieces; i++)
        {
            var t = i / (float)pieces;
            line[i] = Vector3.Lerp(Vector3.Lerp(from, towards, t), Vector3.Lerp(towards, to, t), t) - middle;
        }
        return Add(new Limb(line, radiusFrom, radiusTo), bone, middle, colour);
    }

    public Shape Ball(string bone, Vector3 at, float radius, Colour colour) => Limb(bone, at, at, radius, radius, colour);

    /// <summary>A box of some half size, with rounded edges.</summary>
    public Shape Box(string bone, Vector3 at, Vector3 half, float round, Colour colour) =>
        Add(new Box(half, MathF.Min(round, MathF.Min(half.X, MathF.Min(half.Y, half.Z)))), bone, at, colour);

    /// <summary>A ring that lies flat.</summary>
    public Shape Ring(string bone, Vector3 at, float radius, float thickness, Colour colour) => Add(new Ring(radius, thickness), bone, at, colour);

    /// <summary>Eight facets, for gems and ice.</summary>
    public Shape Gem(string bone, Vector3 at, float radius, Colour colour, float round = 0) => Add(new Gem(radius, round), bone, at, colour);

    /// <summary>Does the same on the left (L, -1) and on the right (R, 1).</summary>
    public void BothSides(Action<string, float> build)
    {
        build("L", -1);
        build("R", 1);
    }

    /// <summary>
    /// What is described inside is a part of its own, made with finer cells and laid over the rest: it neither blends with
    /// the rest nor is carved or painted with it. For eyes, buckles, claws, blades.
    /// </summary>
    public void Detail(float cell, Action build)
    {
        var around = part;
        Parts.Add(part = new(cell, []));
        build();
        part = around;
    }

    /// <summary>Where a ray first meets the clay described so far, or its end after 10 m.</summary>
    public Vector3 Touch(Vector3 from, Vector3 direction)
    {
        const float far = 10;
        var clay = new Clay(Parts);
        direction = Vector3.Normalize(direction);
        return from + direction * (clay.Meet(from, direction, far, 0.0002f) ?? far);
    }

    Shape Add(Form form, string bone, Vector3 middle, Colour colour)
    {
        var shape = new Shape(form, Find(bone), middle, colour);
        part.Shapes.Add(shape);
        return shape;
    }

    int Find(string bone)
    {
        if (Bones.Count == 0) Bones.Add(new("root", -1, Vector3.Zero));
        var at = Bones.FindIndex(b => b.Name == bone);
        return at >= 0 ? at : throw new InvalidDataException($"There is no bone \"{bone}\".");
    }
}
