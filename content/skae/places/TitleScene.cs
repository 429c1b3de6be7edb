/*
 * Builds the backdrop of the title as one tree of objects: a land with pools of lava, a hero and a
 * beast facing each other at its middle, and rocks and litter around them. Height ties it
 * together: Ground takes its relief from it, Cover its slopes, and At the level on which a thing
 * stands. Create hangs it all on the flight that TitlePage makes, and returns that.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.Relief;

namespace Content.Skae;

/// <summary>What the title stands over: Jory has found the bird, or the bird has found Jory. All of it is gone when the game begins.</summary>
public static class TitleScene
{
    const float CameraAway = 11.8f;

    /// <summary>A field between hills, under a row of burning peaks.</summary>
    public static readonly Land Ground = new("skae-title", size: 240, tile: 24, step: 1, Height, Cover);

    /// <summary>It stands between the hills.</summary>
    public static readonly Land Pools = new("skae-title-lava", size: 96, tile: 48, step: 4, static (_, _) => -0.5f, static (_, _) => new(0.5f, 0, 0))
    {
        Reaches = static (x, z) => MathF.Sqrt(x * x + z * z) < 47,
    };

    static readonly Material lava = Lava.Flowing(0.4f, 0.2f);

    // Out of sight of the land, so that nothing of it has to be drawn.
    static readonly Vector3 field = new(0, 0, -1400);

    public static SceneObject Create()
    {
        var flight = TitlePage.Flight(At(default, 2.4f), CameraAway, height: At(default, 1.7f).Y, yaw: -52);
        flight.Add(new SceneObject("Evening", angles: new(24, 200, 0)) { SkaeWorld.Air(), new Sun { Colour = 0xFFB088, Strength = 2.4f } });
        // Both lands hang on one object, so the pools lie in the hollows made for them. The
        // figures and rocks get the offset of the field through At instead.
        flight.Add(new SceneObject("Field", field) { new ModelView(Ground), new SceneObject("Pools") { new ModelView(Pools) { SharedMaterial = lava } } });
        flight.Add(Jory.Create("Jory", At(new(0, -2.3f), -0.05f), yaw: 0, begins: "Pla_guard"));
        flight.Add(SkaeBeast.Fighter.Body("Skae beast", At(new(0, 1.5f), -0.05f), yaw: 180));
        flight.Add(new SceneObject("Things") { Things(), Litter() });
        return flight;
    }

    static IEnumerable<SceneObject> Things()
    {
        for (var i = 0; i < 26; i++)
        {
            // The remainder scatters the distances over 13 to 36: rock 3 gets 13 + 21 = 34, rock 4
            // gets 13 + 28 % 24 = 17.
            var spot = default(Spot).Around(i * 97, 13 + i * 7 % 24);
            var rock = (i % 3) switch { 0 => Basalt.Columns, 1 => Basalt.Crag, _ => Basalt.Boulder };
            yield return Basalt.Stony(new("Rock", At(spot, -0.1f), spot.Yaw, scale: new(0.8f + i % 4 * 0.3f)) { new ModelView(rock) });
        }
    }

    static IEnumerable<SceneObject> Litter()
    {
        ModelName[] small = [CinderThings.Pebbles, CinderThings.Tuft, CinderThings.Coals, CinderThings.Pebbles, CinderThings.Bones];
        ModelName[] lost = [WarThings.Sword, WarThings.Shield, WarThings.Spears];
        for (var i = 0; i < 60; i++)
        {
            var spot = default(Spot).Around(i * 137.5f, 3 + i * 0.3f);
            // Pieces 35, 40, 45, 50 and 55 are shield, spears, sword, shield, spears. The
            // remainders 5 and 3 are the lengths of the two lists, and have to follow them.
            yield return new("Litter", At(spot, 0), spot.Yaw, scale: new(0.9f + i % 3 * 0.3f)) { new ModelView(i > 34 && i % 5 == 0 ? lost[i / 5 % 3] : small[i % 5]) };
        }
    }

    static Vector3 At(Spot spot, float above) => field + new Vector3(spot.X, Height(spot.X, spot.Z) + above, spot.Z);

    static float Height(float x, float z)
    {
        var away = MathF.Sqrt(x * x + z * z);
        var drifts = 0.14f * Wave(x * 0.33f + z * 0.12f, z * 0.41f);
        // One factor at 0 is enough to leave no hollow. The wave is the same as that of the hills
        // below; with other numbers in one of them, the hollows would no longer lie between the
        // hills.
        var basins = Rise(away, 15, 21) * Rise(away, 50, 40) * Rise(Wave(x * 0.085f + 1.2f, z * 0.07f), 0.35f, -0.2f);
        return drifts - 3 * basins + Rise(away, 16, 50) * (2 + 3.4f * Wave(x * 0.085f + 1.2f, z * 0.07f)) + Rise(away, 42, 100) * Mountains(x, z);
    }

    static Colour Cover(float x, float z)
    {
        // The samples lie 1 apart on each axis, so the differences are the slope itself. Rock has
        // weight 0 at a slope of 0.5, and 1 at about 0.83.
        var steepness = new Vector2(Height(x + 0.5f, z) - Height(x - 0.5f, z), Height(x, z + 0.5f) - Height(x, z - 0.5f)).Length();
        return Colour.Mix(Colour.Mix(Soils.BlackSand, 0x2E2830, 0.5f + 0.5f * Wave(x * 0.2f, z * 0.23f)), Basalt.Tones[0], (steepness - 0.5f) * 3);
    }
}
