using System.Numerics;
using Engine;
using Workshop;
using static Content.Placing;

namespace Content.Skae;

/// <summary>Black rock, rounded by the heat, in warm tones and in grey.</summary>
public static class Basalt
{
    /// <summary>Of the layers of the cliffs. Were one any bluer, it would be taken for ash, and be a black area in the shade.</summary>
    public static readonly Colour[] Tones = [0x573C35, 0x3E3234, 0x383636];

    public static readonly Sculpt Boulder = Rock("basalt-boulder", new(1.4f, 1.2f, 1.25f), seed: 5);
    public static readonly Sculpt Crag = Rock("basalt-crag", new(1.4f, 3.2f, 1.2f), seed: 14);
    public static readonly Sculpt Stone = Rock("basalt-stone", new(0.55f, 0.42f, 0.45f), seed: 22);

    /// <summary>Six-sided pillars, as lava leaves them when it cools slowly.</summary>
    public static readonly Sculpt Columns = new("basalt-columns", cell: 0.09f, triangles: 420, s =>
    {
        for (var i = 0; i < 9; i++)
        {
            var (at, lean) = (PropKit.Around(i * 137.5f, 0.62f * MathF.Sqrt(i)), 2 + i * 1.3f);
            var height = 3.5f - i * 0.26f + i * 7 % 5 * 0.16f;
            foreach (var turn in (float[])[0, 60, 120])
                s.Box("root", at * 1.1f + PropKit.Up(height / 2 - 0.4f), new(0.28f, height / 2 + 0.4f, 0.49f), 0.12f, Tones[i % 3])
                    .Turned(MathF.Cos(i * 2.4f) * lean, turn, -MathF.Sin(i * 2.4f) * lean).Hard(0.03f);
            // They have broken off at a slant.
            s.Box("root", at * 1.25f + PropKit.Up(height + 0.78f), new(0.8f, 0.9f, 0.8f), 0, Tones[0]).Turned(i * 40 % 50 - 25, i * 70, 0).Carving().Hard();
        }
        s.Ball("root", default, 9, Soils.Ash).Painting().Soft(0.02f).OnTop(0.8f);
    });

    /// <summary>Four metres of what has come down on a way, along x.</summary>
    public static readonly Sculpt Heap = new("basalt-heap", cell: 0.09f, triangles: 420, s =>
    {
        foreach (var (x, y, z, size) in
            ((float, float, float, float)[])[(-1.2f, 0.4f, 0.1f, 1.15f), (1.1f, 0.5f, -0.1f, 1.25f), (0, 1.8f, 0, 1),
                (1.7f, 1.9f, 0, 0.6f), (0, 0, 1, 0.55f), (-0.2f, 0, -1, 0.6f)])
            s.Box("root", new(x, y, z), new Vector3(1.05f, 0.85f, 0.9f) * size, size * 0.55f, Tones[y > 1 ? 2 : x > 0 ? 1 : 0]).Turned(x * 9, x * 40, y * 12).Hard(0.03f);
        s.Ball("root", default, 9, Soils.Ash).Painting().Soft(0.02f).OnTop(0.8f);
    });

    /// <summary>Is weathered like the cliffs, and lit by the lava as they are.</summary>
    public static SceneObject Stony(SceneObject thing)
    {
        thing.Get<ModelView>()!.SharedMaterial = Cinders.Landscape.Stone;
        return thing;
    }

    /// <summary>As solid as its own surface.</summary>
    public static SceneObject Solid(ModelName model, Spot spot, float size = 1, float above = 0) => Stony(Placing.Solid(model, spot, size, above));

    /// <summary>Sunk so deep that one steps over it: between it and a cliff there may be no room.</summary>
    public static SceneObject LowStone(Spot spot, float size) => Solid(Stone, spot, size, above: 0.3f - 0.48f * size);

    static Sculpt Rock(string name, Vector3 size, int seed) => new(name, cell: size.Length() * 0.022f, triangles: 230, s =>
    {
        var random = new Random(seed);
        s.Ball("root", default, 1, Tones[0]).Squashed(size.X, size.Y, size.Z).Soft(0.1f);
        for (var i = 0; i < 6; i++)
        {
            var (way, share) = (PropKit.Around(i * 63 + 30 * random.NextSingle(), 1, 1.3f * random.NextSingle() - 0.4f), 0.45f + 0.3f * random.NextSingle());
            s.Ball("root", way * size * 0.62f, share, Tones[1 + i % 2]).Squashed(size.X, size.Y * 0.8f, size.Z).Soft(0.12f);
        }
        s.Box("root", new(0, -size.Y - 0.25f, 0), new(10, size.Y, 10), 0, Tones[0]).Carving().Hard();
        s.Ball("root", default, 10, Soils.Ash).Painting().Soft(0.02f).OnTop(0.8f);
    });
}
