using Engine;
using Workshop;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>Small boats, 7 m long, whose bow looks ahead.</summary>
public static class Boats
{
    static readonly Colour plank = 0xA8703C, darkPlank = 0x7E5230, cut = 0xD8B078, sail = 0xF4E4C0;

    public static readonly Sculpt Broken = new("boat-broken", cell: 0.05f, triangles: 1100, s => { Hull(s, isWhole: false); });

    public static readonly Sculpt Mended = new("boat-mended", cell: 0.05f, triangles: 1500, s =>
    {
        Hull(s, isWhole: true);
        s.Limb("root", new(0, 0.2f, 0.5f), new(0, 5.6f, 0.4f), 0.11f, 0.07f, darkPlank).Hard();
        s.Limb("root", new(-0.1f, 4.9f, 0.3f), new(-0.1f, 1.9f, -0.6f), 0.5f, 1.5f, sail).Squashed(0.08f, 1, 1).Hard();
    });

    static void Hull(Sculptor s, bool isWhole)
    {
        s.Limb("root", new(0, 0.7f, -2.2f), new(0, 0.75f, 1.4f), 1.15f, 1.05f, plank).Squashed(1, 0.75f, 1).Soft(0.1f);
        s.Limb("root", new(0, 0.8f, 1.4f), new(0, 1.1f, 3.5f), 1, 0.15f, plank).Squashed(1, 0.75f, 1).Soft(0.2f);
        s.Box("root", new(0, 2.1f, 0), new(3, 0.9f, 6), 0, plank).Carving().Hard();
        s.Limb("root", new(0, 0.95f, -2.2f), new(0, 0.95f, 1.4f), 0.98f, 0.88f, darkPlank).Squashed(1, 0.75f, 1).Carving().Hard();
        s.Detail(0.04f, () =>
        {
            foreach (var z in (float[])[-1.8f, -0.4f, 1]) s.Box("root", new(0, 0.95f, z), new(1, 0.05f, 0.18f), 0.02f, cut).Hard();
            s.Limb("root", new(0, -0.02f, -3), new(0, 0.2f, 3.2f), 0.1f, 0.1f, darkPlank).Hard();
            if (isWhole) foreach (var z in (float[])[-1.2f, 0.8f]) s.Box("root", new(1.02f, 0.65f, z), new(0.12f, 0.24f, 0.45f), 0.03f, cut).Hard();
        });
        if (isWhole) return;
        s.Ball("root", new(1, 0.5f, -1.2f), 0.75f, plank).Carving().Hard();
        s.Ball("root", new(-0.9f, 0.4f, 0.8f), 0.6f, plank).Carving().Hard();
    }

    public static SceneObject Create(string name, Sculpt model, Spot spot) => new(name, spot.OnGround(), spot.Yaw)
    {
        new ModelView(model), new BoxCollider { Size = new(2.4f, 4, 7), Centre = Up(1) },
    };
}
