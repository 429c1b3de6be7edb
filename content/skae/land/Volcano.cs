/*
 * Shapes the volcano and dresses it with lava, smoke and sparks. Height goes into the terrain by
 * way of Cinders.Mountains, and Fire then reads the finished ground and lies a little above it.
 * Height must therefore not ask the terrain for anything, or the two would wait on each other.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.Relief;

namespace Content.Skae;

/// <summary>It stands over the whole land, and what runs down it never goes out.</summary>
public static class Volcano
{
    /// <summary>
    /// Its Y is the z of the land. It has to stay above the fire field, which reads it while the
    /// class is being initialised.
    /// </summary>
    public static readonly Vector2 Crater = new(218, -272);

    const float Wide = 128, High = 132, CraterWide = 15;

    static readonly Region fire = new Together(
        Stream(6, (216, -268), (212, -250), (198, -236), (190, -216), (176, -204)),
        Stream(7, (222, -268), (236, -250), (238, -232), (256, -214), (262, -196)),
        Stream(5, (198, -236), (172, -228), (154, -224)),
        new Spot(Crater.X, Crater.Y).Disc(CraterWide - 2));

    /// <summary>
    /// White on the streams, fading to black at 5 away, which is also where Reaches ends the mesh;
    /// change both together.
    /// </summary>
    public static readonly Land Fire = new("volcano-fire", size: 192, tile: 48, step: 2,
        static (x, z) => Cinders.Terrain.Ground(x, z) + Above(z),
        static (x, z) => Colour.Mix(0x000000, Colour.White, Rise(fire.Away(x, z, 6), 5, 0)))
    {
        Middle = new(214, -226),
        Reaches = static (x, z) => fire.Away(x, z, 6) < 5,
    };

    // High up it is only seen from afar, where the ground is drawn less exactly.
    static float Above(float z) => 0.7f + 3.8f * Rise(z, -192, -214);

    /// <summary>Above the land around it.</summary>
    internal static float Height(float x, float z)
    {
        var away = Vector2.Distance(new(x, z), Crater);
        var share = MathF.Max(0, 1 - away / (Wide + 7 * Wave(x * 0.07f, z * 0.07f)));
        // The slope steepens towards the top: half way out, share 0.5 gives 132 * 0.5 * 0.725,
        // about 48, where a straight cone would have 66.
        var cone = High * share * (0.45f + 0.55f * share);
        // The crater is a bowl, about 97.7 at its middle and rising 0.7 per step outwards; Min
        // keeps it from standing above the cone.
        return away < CraterWide ? MathF.Min(cone, High * 0.74f + away * 0.7f) : cone;
    }

    /// <summary>
    /// The heights of smoke and sparks are plain numbers, so they don't follow a change of High.
    /// </summary>
    public static SceneObject Create() => new("Volcano")
    {
        new SceneObject("Streams") { new ModelView(Fire) { SharedMaterial = Lava.Streaming, CastsShadow = false } },
        new SceneObject("Smoke", at: new(Crater.X, 116, Crater.Y), angles: PropKit.Upwards)
        {
            new Particles
            {
                Rate = 1.1f, From = Source.Ball(9), Cone = 12, Speed = (5, 8), Wind = new(2.6f, 0, 0.6f), Life = (16, 24), Size = (22, 34), Growth = 2.6f,
                Colour = new(0.42f, 0.2f, 0.18f, 0.5f), LastColour = new(0.16f, 0.11f, 0.16f, 0.4f), FadeIn = 0.15f, FadeOut = 0.6f, StartsFull = true,
            },
        },
        new SceneObject("Sparks", at: new(Crater.X, 112, Crater.Y), angles: PropKit.Upwards)
        {
            new Particles
            {
                Rate = 9, From = Source.Ball(7), Cone = 26, Speed = (18, 34), Gravity = 1, Life = (3, 5), Size = (1.2f, 2.4f), Glow = 0.9f,
                Colour = 0xFFB040, LastColour = 0xE0401C, FadeOut = 0.3f,
            },
        },
    };

    static Trail Stream(float width, params (float X, float Z)[] course) => new(width, [.. course.Select(static at => new Vector3(at.X, 0, at.Z))]);
}
