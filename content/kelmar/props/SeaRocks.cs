/*
 * Makes weathered rock for the shore and puts the waterfall together. Rock grows a boulder and a
 * stone from a size and a seed, and Heap piles nine lumps across a path. Fall joins two sculpts
 * from SeaWonders, the water and its crag, with moving texture and a mist. Tones colours the rocks
 * here and is also read by SeaWonders.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.UVOffsetAnimation;

namespace Content.Kelmar;

/// <summary>Rock that the sea has had in its hands for a long time.</summary>
public static class SeaRocks
{
    /// <summary>Of the layers of the cliffs.</summary>
    public static readonly Colour[] Tones = [0xB08C66, 0x9C7A5A, 0xC4A27A];

    public static readonly Sculpt Boulder = Rock("sea-boulder", new(1.4f, 1.15f, 1.2f), seed: 3);
    public static readonly Sculpt Stone = Rock("sea-stone", new(0.5f, 0.36f, 0.42f), seed: 8);

    /// <summary>
    /// Tones is handed over while the static fields are being set, so it has to stay declared above
    /// this one; below it, null would be passed.
    /// </summary>
    public static readonly Sculpt Ring = Viewpoints.Ring("sea-viewpoint", Tones, cover: 0xE4CC98);

    /// <summary>Four metres of what has come down on a path, along x.</summary>
    public static readonly Sculpt Heap = new("sea-rockfall", cell: 0.12f, triangles: 520, s =>
    {
        for (var i = 0; i < 9; i++)
        {
            // The remainder shuffles five sizes without a random source: 0.75, 1.07, 1.39, 0.91,
            // 1.23, and again from the start.
            var size = 0.75f + i * 7 % 5 * 0.16f;
            s.Ball("root", new(-1.9f + i * 0.48f, 0.3f + i % 3 * 0.75f, i * 5 % 4 * 0.35f - 0.5f), size, Tones[i % 3]).Squashed(1.1f, 0.8f, 1).Soft(0.05f);
        }
    });

    /// <summary>A spring high in a crag, and its water, with a mist at its foot.</summary>
    public static SceneObject Fall(Spot foot, float size = 1, float above = 0)
    {
        var fall = Placing.Thing(SeaWonders.Waterfall, foot, size, above);
        (fall.Get<ModelView>()!.SharedMaterial, fall.Get<ModelView>()!.CastsShadow) = (SeaWaters.Fall, false);
        fall.Add(new UVOffsetAnimation { ScrollDirection = UVDirection.Up, ScrollSpeed = 0.2f });
        // The crag is a child with a ModelView of its own, so the water's material and missing
        // shadow do not reach it.
        fall.Add(Placing.Stony(Placing.Hiding(new SceneObject("Crag") { new ModelView(SeaWonders.Spring) })));
        fall.Add(new SceneObject("Mist", at: new(0, 0.4f, 1.6f), angles: PropKit.Upwards)
        {
            new Particles
            {
                Speck = Speck.Cloud, Rate = 9, From = Source.Box(3.4f, 0.6f, 0.2f), Cone = 40, Speed = (0.4f, 1.4f), Life = (1.2f, 2.2f), Size = (0.9f, 1.8f), Growth = 1.8f,
                Colour = new(0.92f, 0.98f, 1, 0.3f), FadeIn = 0.2f, FadeOut = 0.7f, StartsFull = true,
            },
        });
        return fall;
    }

    /// <summary>
    /// The cell grows with the rock, about 0.048 for the boulder and 0.016 for the stone, so both
    /// are equally fine for their size.
    /// </summary>
    static Sculpt Rock(string name, Vector3 size, int seed) => new(name, cell: size.Length() * 0.022f, triangles: 260, s =>
    {
        var random = new Random(seed);
        s.Ball("root", default, 1, Tones[0]).Squashed(size.X, size.Y, size.Z).Soft(0.02f);
        for (var i = 0; i < 6; i++)
        {
            // Each lump has its own sector of 60 degrees and strays less than 40 into it, so they
            // cannot gather on one side. Multiplying by size brings the direction onto the
            // stretched body.
            var away = Vector3.Transform(Vector3.UnitZ, Angles.Rotation(-random.Next(70), i * 60 + random.Next(40))) * size;
            s.Ball("root", away * 0.72f, size.X * random.Next(40, 65) / 100f, Tones[i % 3]).Squashed(1.15f, 0.7f, 1).Soft(size.X * 0.12f);
        }
        // The top of this box is at -0.25 whatever the size, which gives the rock a flat underside
        // just below its origin.
        s.Box("root", new(0, -size.Y - 0.25f, 0), new(10, size.Y, 10), 0, Tones[0]).Carving().Hard();
    });
}
