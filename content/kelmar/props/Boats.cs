/*
 * Shapes a broken boat and the stocks for building one, and sets a boat of a given model on the
 * ground with its colliders. The order of the steps in the hull matters: a carving takes from what
 * was laid before it and spares what comes after.
 */
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>Small boats, and what they are built on. The bow looks ahead.</summary>
public static class Boats
{
    static readonly Colour plank = 0xA8703C, darkPlank = 0x7E5230, cut = 0xD8B078, paint = 0xF2EAD8, blue = 0x2F78B4;

    public static readonly Sculpt Broken = new("boat-broken", cell: 0.05f, triangles: 900, s =>
    {
        s.Limb("root", new(0, 0.7f, -2.2f), new(0, 0.75f, 1.4f), 1.15f, 1.05f, plank).Squashed(1, 0.75f, 1).Soft(0.1f);
        s.Limb("root", new(0, 0.8f, 1.4f), new(0, 1.1f, 3.5f), 1, 0.15f, plank).Squashed(1, 0.75f, 1).Soft(0.2f);
        // Opens the hull from above. Sizes of a box are half sizes, so this one cuts away
        // everything from 1.2 up to 3.
        s.Box("root", new(0, 2.1f, 0), new(3, 0.9f, 6), 0, plank).Carving().Hard();
        // Its radius is 0.17 less than the hull's, which leaves sides of that thickness; it also
        // lies some 0.2 higher, so the floor stays thicker. It must come before the boards across,
        // or it would carve them away.
        s.Limb("root", new(0, 0.95f, -2.2f), new(0, 0.95f, 1.4f), 0.98f, 0.88f, darkPlank).Squashed(1, 0.75f, 1).Carving().Hard();
        s.Detail(0.04f, () =>
        {
            foreach (var z in (float[])[-1.8f, -0.4f, 1]) s.Box("root", new(0, 0.95f, z), new(1, 0.05f, 0.18f), 0.02f, cut).Hard();
        });
        s.Ball("root", new(1, 0.5f, -1.2f), 0.75f, plank).Carving().Hard();
        s.Ball("root", new(-0.9f, 0.4f, 0.8f), 0.6f, plank).Carving().Hard();
    });

    /// <summary>What a boat is built on. What is left of the last one leans against it.</summary>
    public static readonly Sculpt Stocks = new("boat-stocks", cell: 0.05f, triangles: 900, s =>
    {
        s.BothSides((_, x) => s.Box("root", new(x * 0.62f, -0.1f, 0), new(0.13f, 0.16f, 3.7f), 0.03f, darkPlank).Hard());
        foreach (var z in (float[])[-2.6f, 0, 2.6f])
        {
            s.Box("root", new(0, 0.06f, z), new(1.25f, 0.12f, 0.16f), 0.03f, plank).Hard();
            s.BothSides((_, x) => s.Limb("root", new(x * 1.15f, 0, z), new(x * 1.42f, 0.95f, z), 0.09f, 0.075f, darkPlank).Hard());
        }
        // The boards lean at 24, 27, 30 and 33 degrees and are turned by -8, -1, 6 and 13, so that
        // no two stand alike; white and blue alternate.
        for (var i = 0; i < 4; i++)
            s.Box("root", new(1.75f + i * 0.07f, 0.34f, -1.1f + i * 0.5f), new(0.04f, 0.62f, 0.17f), 0.02f, i % 2 == 0 ? paint : blue).Turned(i * 7 - 8, 0, 24 + i * 3).Hard();
    });

    public static SceneObject Create(string name, ModelName model, Spot spot, float above = 0) => new(name, spot.OnGround(above), spot.Yaw)
    {
        new ModelView(model), new BoxCollider { Size = new(2.8f, 4, 8), Centre = Up(1) }, new MeshCollider(model),
    };
}
