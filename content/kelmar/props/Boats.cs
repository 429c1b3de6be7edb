using Engine;
using Workshop;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>Small boats, 7 m long, whose bow looks ahead.</summary>
public static class Boats
{
    static readonly Colour plank = 0xA8703C, darkPlank = 0x7E5230, cut = 0xD8B078;

    public static readonly Sculpt Broken = new("boat-broken", cell: 0.05f, triangles: 900, s =>
    {
        s.Limb("root", new(0, 0.7f, -2.2f), new(0, 0.75f, 1.4f), 1.15f, 1.05f, plank).Squashed(1, 0.75f, 1).Soft(0.1f);
        s.Limb("root", new(0, 0.8f, 1.4f), new(0, 1.1f, 3.5f), 1, 0.15f, plank).Squashed(1, 0.75f, 1).Soft(0.2f);
        s.Box("root", new(0, 2.1f, 0), new(3, 0.9f, 6), 0, plank).Carving().Hard();
        s.Limb("root", new(0, 0.95f, -2.2f), new(0, 0.95f, 1.4f), 0.98f, 0.88f, darkPlank).Squashed(1, 0.75f, 1).Carving().Hard();
        s.Detail(0.04f, () =>
        {
            foreach (var z in (float[])[-1.8f, -0.4f, 1]) s.Box("root", new(0, 0.95f, z), new(1, 0.05f, 0.18f), 0.02f, cut).Hard();
        });
        s.Ball("root", new(1, 0.5f, -1.2f), 0.75f, plank).Carving().Hard();
        s.Ball("root", new(-0.9f, 0.4f, 0.8f), 0.6f, plank).Carving().Hard();
    });

    public static SceneObject Create(string name, ModelName model, Spot spot, float above = 0) => new(name, spot.OnGround(above), spot.Yaw)
    {
        new ModelView(model), new BoxCollider { Size = new(2.4f, 4, 7), Centre = Up(1) },
    };
}
