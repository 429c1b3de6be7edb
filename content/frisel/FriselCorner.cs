using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>Where the game opens: Jory has found the beast, or the beast has found Jory.</summary>
public static class FriselCorner
{
    public static IEnumerable<SceneObject> Build() =>
    [
        new("Air") { new Air { SkyAbove = 0x3E6FC0, SkyBelow = 0xB9CBE6, Glow = 0xFFC890, FogStart = 14, FogEnd = 130 } },
        new("Sun", yaw: 128) { new Sun { Colour = 0xFFDDB0, Strength = 2.6f } },
        new("Land") { new ModelView(FriselLand.Ground) },

        Jory.Create("Jory", FriselLand.At(-1.7f, -2.1f), yaw: 38),
        FriselBeast.Create("Frisel beast", FriselLand.At(1.3f, 2.4f), yaw: 213),
        new("Camera")
        {
            new Camera { FieldOfView = 42 },
            new CirclingCamera { Middle = FriselLand.At(0.3f, 0.6f) + new Vector3(0, 1.85f, 0), Distance = 8.6f, Height = 1.3f, Yaw = 4 },
        },

        new("Things")
        {
            Thing(SlopeThings.Signpost, 3.9f, -2.4f, 200),
            Thing(SlopeThings.FallenLog, -4.6f, 1.8f, 24),
            Thing(SlopeThings.Fence, 5.6f, -1.6f, 65),
            Thing(Rocks.Boulder, 4.9f, 4.4f, 30),
            Thing(Rocks.Stone, 3.3f, 3.9f, 80),
            Thing(Rocks.Stone, -2.9f, -4.1f, 10, 0.9f),
            Thing(Rocks.Slab, -6.2f, 4.8f, 100),
            Thing(Rocks.Crag, -9.5f, 8.5f, 40, 1.3f),
            Thing(Rocks.IceCrystals, -4.4f, 5.6f, 0, 1.1f),
            Thing(Rocks.IceCrystals, 7.4f, 6.4f, 120, 1.5f),
            Thing(Firs.Seedling, 2.7f, -4.2f, 0),
            Thing(Firs.Seedling, -5.2f, -1.4f, 70, 1.2f),
            Thing(Firs.Young, -6.4f, -0.4f, 30),
            Thing(Firs.Young, 6.8f, 2.6f, 200, 1.1f),
        },
        new("Woods") { Woods() },
    ];

    // Thick to the right and behind, open towards the sun.
    static IEnumerable<SceneObject> Woods()
    {
        Sculpt[] kinds = [Firs.Tall, Firs.Broad, Firs.Tall, Firs.Young];
        var random = new Random(17);
        for (var i = 0; i < 150; i++)
        {
            var (angle, away) = (random.NextSingle() * MathF.Tau, 11 + 60 * MathF.Pow(random.NextSingle(), 1.4f));
            var (x, z) = (MathF.Sin(angle) * away, MathF.Cos(angle) * away);
            var isInView = MathF.Abs(x + z * 0.75f) < 5 + away * 0.12f && z > 0;
            if (!isInView && MathF.Sin(x * 0.21f + 1) * MathF.Cos(z * 0.19f) > -0.35f)
                yield return Thing(kinds[i % kinds.Length], x, z, random.Next(360), 0.8f + 0.6f * random.NextSingle());
        }
    }

    static SceneObject Thing(Sculpt model, float x, float z, float yaw, float size = 1)
    {
        var thing = new SceneObject(model.Name, FriselLand.At(x, z), yaw) { new ModelView(model) };
        thing.LocalScale = new(size);
        return thing;
    }
}
