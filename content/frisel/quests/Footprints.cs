using System.Numerics;
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>What Frisel leaves in the snow: hollows as long as a sledge, with a rim where the snow was pushed aside.</summary>
public static class Footprints
{
    const float Stride = 2.3f, Apart = 0.6f;

    public static readonly Sculpt Print = new("frisel-footprint", cell: 0.025f, triangles: 260, static s =>
    {
        Colour rim = 0xE4ECF8, hollow = 0x66799F;
        (Vector3 At, float Size)[] pads =
            [(new(0, 0, -0.3f), 0.27f), (new(0, 0, 0.05f), 0.36f), (new(-0.3f, 0, 0.52f), 0.12f), (new(0, 0, 0.62f), 0.13f), (new(0.3f, 0, 0.52f), 0.12f)];
        foreach (var (at, size) in pads) s.Ball("root", at, size + 0.12f, rim).Squashed(1, 0.08f / (size + 0.12f), 1).Soft(0.05f);
        foreach (var (at, size) in pads) s.Ball("root", at, size, hollow).Painting().Hard();
    });

    /// <summary>Left and right of a way, from a spot on it to its end.</summary>
    public static IEnumerable<SceneObject> Along(Trail way, Spot after) => way.Every(Stride)
        .SkipWhile(spot => Vector2.Distance(spot.Point, after.Point) > Stride)
        .Select(static (spot, step) => On(spot.Moved(step % 2 == 0 ? Apart : -Apart, 0, turn: step % 2 == 0 ? 9 : -9)));

    static SceneObject On(Spot spot) => Lying(Print, spot);

    /// <summary>Something as flat as that, on whatever slope there is.</summary>
    internal static SceneObject Lying(ModelName model, Spot spot, float size = 1)
    {
        var ahead = spot.Moved(0, 0.6f).OnGround() - spot.Moved(0, -0.6f).OnGround();
        var right = spot.Moved(0.4f, 0).OnGround() - spot.Moved(-0.4f, 0).OnGround();
        var print = new SceneObject(model.Name, spot.OnGround(0.02f), scale: new(size)) { new ModelView(model) { CastsShadow = false, IsLookedAt = true } };
        print.LookAt(print.Position + ahead, Vector3.Cross(ahead, right));
        return print;
    }
}
