using System.Numerics;
using Engine;
using Workshop;
using static Content.Relief;

namespace Content.Skae;

/// <summary>What the title stands over: Jory has found the bird, or the bird has found Jory. All of it is gone when the game begins.</summary>
public static class FireTitle
{
    const float CameraAway = 11.8f;

    /// <summary>A field between hills, under a row of burning peaks.</summary>
    public static readonly Land Ground = new("skae-title", size: 240, tile: 24, step: 1, Height, Cover);

    // Out of sight of the land, so that nothing of it has to be drawn.
    static readonly Vector3 field = new(0, 0, -1400);

    public static SceneObject Create()
    {
        var flight = TitlePage.Flight(At(default, 2.4f), CameraAway, height: At(default, 1.7f).Y, yaw: -52);
        flight.Add(new SceneObject("Evening", angles: new(24, 200, 0)) { SkaeWorld.Air(), new Sun { Colour = 0xFFB088, Strength = 2.4f } });
        flight.Add(new SceneObject("Field", field) { new ModelView(Ground) });
        flight.Add(Jory.Create("Jory", At(new(0, -2.3f), -0.05f), yaw: 0, begins: "Pla_guard"));
        flight.Add(SkaeBeast.Fighter.Body("Skae beast", At(new(0, 1.5f), -0.05f), yaw: 180));
        flight.Add(new SceneObject("Things") { Things() });
        return flight;
    }

    static IEnumerable<SceneObject> Things()
    {
        for (var i = 0; i < 26; i++)
        {
            var spot = default(Spot).Around(i * 97, 13 + i * 7 % 24);
            yield return new("Rock", At(spot, -0.1f), spot.Yaw, scale: new(0.8f + i % 4 * 0.3f)) { new ModelView(i % 3 == 0 ? Basalt.Columns : i % 3 == 1 ? Basalt.Crag : Basalt.Boulder) };
        }
    }

    static Vector3 At(Spot spot, float above) => field + new Vector3(spot.X, Height(spot.X, spot.Z) + above, spot.Z);

    static float Height(float x, float z)
    {
        var away = MathF.Sqrt(x * x + z * z);
        var drifts = 0.14f * Wave(x * 0.33f + z * 0.12f, z * 0.41f);
        return drifts + Rise(away, 12, 46) * (3 + 2.8f * Wave(x * 0.085f + 1.2f, z * 0.07f)) + Rise(away, 42, 100) * Mountains(x, z);
    }

    static Colour Cover(float x, float z)
    {
        var steepness = new Vector2(Height(x + 0.5f, z) - Height(x - 0.5f, z), Height(x, z + 0.5f) - Height(x, z - 0.5f)).Length();
        return Colour.Mix(Colour.Mix(Soils.Ash, 0x6C6070, 0.5f + 0.5f * Wave(x * 0.2f, z * 0.23f)), Basalt.Tones[0], (steepness - 0.7f) * 3);
    }
}
