/*
 * Builds a small scene of its own: air, a low sun, the snowy ground, things placed by hand and
 * woods strewn by chance. Things and trees both pass through Thing, which sets them on the height
 * that FriselLand gives. The direction of the sun is shared by the light and by Woods, which keeps
 * a lane free of trees towards it.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>An empty slope among firs, on which a cut-scene can be looked at by itself.</summary>
public static class FriselCorner
{
    /// <summary>
    /// In degrees. A new yaw turns the light and the lane through the woods together.
    /// </summary>
    const float SunYaw = 112, SunHeight = 18;

    public static IEnumerable<SceneObject> Build() =>
    [
        new("Air") { new Air { SkyAbove = 0x5F88D0, SkyBelow = 0xC6CAE8, Glow = 0xFFC8A6, LightFromSky = 0xA3B0DE, LightFromGround = 0xA596AC, FogStart = 9, FogEnd = 112 } },
        new("Sun", angles: new(SunHeight, SunYaw, 0)) { new Sun { Colour = 0xFFC795, Strength = 2.9f } },
        new("Land") { new ModelView(FriselLand.Ground) { SharedMaterial = Material.Snow } },

        new("Things")
        {
            Thing(SlopeThings.Signpost, -6.9f, 8.9f, 150),
            Thing(SlopeThings.Fence, 2.4f, 10.8f, 10),
            Thing(SlopeThings.FallenLog, 5.9f, 1.4f, 140),
            Thing(Rocks.Boulder, 5.5f, 9.6f, 30, 1.2f),
            Thing(Rocks.Stone, 4.1f, 3.6f, 80),
            Thing(Rocks.Stone, -3.6f, -0.6f, 10, 0.8f),
            Thing(Rocks.Stone, 3.6f, -1.6f, 10, 0.5f),
            Thing(Rocks.Crag, -5.5f, 12, 40, 1.2f),
            Thing(Rocks.IceCrystals, 3.4f, 4.4f, 0, 0.9f),
            Thing(Rocks.IceCrystals, 7.6f, 9.2f, 120, 1.5f),
            Thing(Rocks.IceCrystals, -2.4f, 10.9f, 60, 0.9f),
            Thing(Firs.Seedling, 5.3f, -0.9f, 0, 0.9f),
            Thing(Firs.Seedling, -4.6f, -3.6f, 70),
            Thing(Firs.Young, 9.6f, 7.6f, 200, 1.1f),
            Thing(Firs.Young, -9.8f, -5.8f, 30),
            Thing(Firs.Tall, 11.6f, 6.4f, 10, 1.1f),
            Thing(Firs.Tall, -11.6f, -1.9f, 100, 1.2f),
            Thing(Firs.Broad, -9.4f, -8.8f, 0),
        },
        new("Woods") { Woods() },
    ];

    // All around, but open towards the sun, so that it reaches the middle.
    static IEnumerable<SceneObject> Woods()
    {
        // Tall stands here twice, so that about half of the trees are tall.
        Sculpt[] kinds = [Firs.Tall, Firs.Broad, Firs.Tall, Firs.Young];
        var toSun = Vector3.Transform(-Vector3.UnitZ, Angles.Turn(SunYaw));
        var random = new Random(17);
        // These are tries, not trees: those in the lane or in a clearing yield nothing.
        for (var i = 0; i < 150; i++)
        {
            // Distances run from 12 to 66 metres, and the power draws them inwards: a draw of 0.5
            // gives about 32 instead of 39.
            var (angle, away) = (random.NextSingle() * MathF.Tau, 12 + 54 * MathF.Pow(random.NextSingle(), 1.4f));
            var (x, z) = (MathF.Sin(angle) * away, MathF.Cos(angle) * away);
            // True on the sun's side, less than 5 metres from the line towards it and less than 30
            // from the middle.
            var isInTheLight = x * toSun.X + z * toSun.Z > 0 && MathF.Abs(x * toSun.Z - z * toSun.X) < 5 && away < 30;
            // The waves leave clearings where their product is low. A skipped try draws no turn or
            // size, so a change to this test also shifts the trees after it.
            if (!isInTheLight && MathF.Sin(x * 0.21f + 1) * MathF.Cos(z * 0.19f) > -0.35f)
                yield return Thing(kinds[i % kinds.Length], x, z, random.Next(360), 0.8f + 0.6f * random.NextSingle());
        }
    }

    static SceneObject Thing(Sculpt model, float x, float z, float yaw, float size = 1) =>
        new(model.Name, FriselLand.At(x, z), yaw, scale: new(size)) { new ModelView(model) };
}
