using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>Skae has a fever, and moults. What she loses on her way home goes on burning, and shows it.</summary>
public static class LostFeather
{
    static readonly Colour quill = 0xFFE0A0, blaze = 0xFFB030, flame = 0xE8481C, wine = 0x8C2430;

    /// <summary>Taller than a man. It has come down on its quill.</summary>
    public static readonly Sculpt Model = new("lost-feather", cell: 0.03f, triangles: 260, s =>
    {
        s.Strand("root", Up(0.75f), new(0.34f, 1.5f, 0), new(0.12f, 2.15f, 0), 0.2f, 0.36f, flame).Squashed(1, 1, 0.12f).Soft(0.1f).Glowing(0.2f);
        s.Strand("root", new(0.14f, 2, 0), new(0.06f, 2.6f, 0), new(-0.55f, 3.05f, 0), 0.37f, 0.1f, flame).Squashed(1, 1, 0.12f).Soft(0.1f).Glowing(0.2f);
        s.Ball("root", new(0.1f, 0.8f, 0), 0.55f, blaze).Painting().Soft(0.3f).Glowing(0.45f);
        s.Ball("root", new(-0.45f, 3, 0), 0.5f, wine).Painting().Soft(0.35f).Glowing(0.15f);
        // The wind has parted it.
        foreach (var (x, y, roll) in ((float, float, float)[])[(0.62f, 1.45f, 40), (-0.2f, 1.3f, -35), (-0.3f, 1.95f, -30), (0.55f, 2.2f, 50), (-0.3f, 2.5f, -10)])
            s.Box("root", new(x, y, 0), new(0.24f, 0.04f, 0.4f), 0.01f, flame).Turned(0, 0, roll).Carving().Hard();
        s.Strand("root", Up(-0.3f), new(0.34f, 1.2f, 0), new(0.1f, 2.3f, 0), 0.065f, 0.045f, quill).Hard().Glowing(0.4f);
    });

    public static SceneObject Burning(Spot spot, float size = 1) => new("Lost feather", spot.OnGround(), spot.Yaw, scale: new(size))
    {
        new SceneObject("Vane") { new ModelView(Model) { CastsShadow = false, SeenWithin = 150 * size }, new Lively { Sway = 5 } },
        new CapsuleCollider { Radius = 0.15f, Height = 4, Centre = Up(1.5f) },
        EffectKit.Motes(blaze, 5, 0.4f, 1.6f, 0.2f),
        new SceneObject("Light", Up(1.5f)) { new Lamp { Colour = 0xFFD0A4, Strength = 2.4f, Reach = 11 } },
    };
}
