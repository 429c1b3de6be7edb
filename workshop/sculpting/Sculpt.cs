using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>
/// The description of a model: bones, and soft shapes that blend like clay. It is looked at only when the project is
/// built; the running game knows it by its name.
/// </summary>
/// <param name="cell">The finest detail in metres: 0.016 for a hero, 0.045 for a beast four metres tall.</param>
/// <param name="triangles">What the finest level of detail may cost.</param>
public sealed class Sculpt(string name, float cell, int triangles, Action<Sculptor> describe) : ModelName(name)
{
    public float Cell { get; } = cell;
    public int Triangles { get; } = triangles;

    internal Sculptor Describe()
    {
        var sculptor = new Sculptor(Cell);
        describe(sculptor);
        return sculptor;
    }
}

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

    /// <summary>All shapes that add or take clay.</summary>
    internal IEnumerable<Shape> Clay => Parts.SelectMany(p => p.Shapes).Where(s => !s.IsPaint);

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
        var field = new Field([.. Clay]);
        direction = Vector3.Normalize(direction);
        var way = 0f;
        while (way < 10)
        {
            var distance = field.Distance(from + direction * way);
            if (distance < 0.0002f) break;
            way += distance * 0.7f;
        }
        return from + direction * MathF.Min(way, 10);
    }

    /// <summary>A bone that begins at a point and hangs on its parent.</summary>
    public void Bone(string name, string? parent, Vector3 head) => Bones.Add(new(name, parent == null ? -1 : Find(parent), head));

    /// <summary>
    /// How a bone is turned once the clay has set. Limbs are sculpted apart (arms spread), or they grow together; this lets
    /// them down: the finished model stands at ease, and clips count their angles from there.
    /// </summary>
    public void AtEase(string bone, float pitch, float yaw, float roll) => Rests[Find(bone)] = new(pitch, yaw, roll);

    /// <summary>A rounded limb with a radius at each end.</summary>
    public Shape Limb(string bone, Vector3 from, Vector3 to, float radiusFrom, float radiusTo, Colour colour) =>
        Add(Form.Limb, bone, from, to, radiusFrom, radiusTo, colour);

    public Shape Ball(string bone, Vector3 at, float radius, Colour colour) => Add(Form.Limb, bone, at, at, radius, radius, colour);

    /// <summary>A box of some half size, with rounded edges.</summary>
    public Shape Box(string bone, Vector3 at, Vector3 half, float round, Colour colour)
    {
        round = MathF.Min(round, MathF.Min(half.X, MathF.Min(half.Y, half.Z)));
        return Add(Form.Box, bone, at - half, at + half, round, round, colour);
    }

    /// <summary>A ring that lies flat.</summary>
    public Shape Ring(string bone, Vector3 at, float radius, float thickness, Colour colour) => Add(Form.Ring, bone, at, at, radius, thickness, colour);

    /// <summary>Eight facets, for gems and ice.</summary>
    public Shape Gem(string bone, Vector3 at, float radius, Colour colour, float round = 0) => Add(Form.Gem, bone, at, at, radius, round, colour);

    /// <summary>Does the same on the left (L, -1) and on the right (R, 1).</summary>
    public void BothSides(Action<string, float> build)
    {
        build("L", -1);
        build("R", 1);
    }

    Shape Add(Form form, string bone, Vector3 a, Vector3 b, float radiusA, float radiusB, Colour colour)
    {
        var shape = new Shape(form, Find(bone), a, b, radiusA, radiusB, colour);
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
