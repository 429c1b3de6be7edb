using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>Skae has a fever, and moults. What she loses on her way home goes on burning, and shows it.</summary>
public static class LostFeather
{
    static readonly Colour quill = 0xFFE0A0, blaze = 0xFFB030, flame = 0xE8481C, wine = 0x8C2430;

    /// <summary>Taller than a man. It has come down on its quill, and the wind has parted it.</summary>
    public static readonly Sculpt Model = new("lost-feather", cell: 0.03f, triangles: 760, s =>
    {
        const int Barbs = 9;
        for (var i = 0; i < Barbs; i++)
        {
            var height = i / (Barbs - 1f);
            var root = Vector3.Lerp(new(0.1f, 0.7f, 0), new(0.02f, 2.5f, 0), height) + new Vector3(0.16f * MathF.Sin(height * MathF.PI), 0, 0);
            // From the yellow of embers at the quill to the wine of her wings at the tip.
            var colour = height < 0.4f ? Colour.Mix(blaze, flame, height / 0.4f) : Colour.Mix(flame, wine, (height - 0.4f) / 0.6f);
            s.BothSides((_, x) =>
            {
                var (reach, behind) = ((0.16f + 0.48f * MathF.Sin((0.2f + 0.75f * height) * MathF.PI)) * (x > 0 ? 1 : 0.8f), (i % 2 - 0.5f) * 0.03f * x);
                var tip = root + new Vector3(x * reach - 0.25f * height, 0.62f + 0.1f * (i * 5 % 3), behind);
                s.Strand("root", root, root + new Vector3(x * reach * 0.95f, 0.2f, behind), tip, 0.15f, 0.03f, Colour.Mix(colour, i % 2 == 0 ? wine : blaze, 0.22f))
                    .Squashed(1, 1, 0.22f).Hard(0.01f).Glowing(0.16f);
            });
        }
        s.Strand("root", new(0.04f, 2.35f, 0), new(0, 2.9f, 0), new(-0.5f, 3.3f, 0), 0.2f, 0.03f, wine).Squashed(1, 1, 0.25f).Hard(0.01f).Glowing(0.12f);
        s.Strand("root", Up(-0.3f), new(0.4f, 1.2f, 0), new(0.03f, 2.5f, 0), 0.065f, 0.035f, quill).Hard().Glowing(0.4f);
    });

    public static SceneObject Burning(Spot spot, float size = 1) => new("Lost feather", spot.OnGround(), spot.Yaw, scale: new(size))
    {
        new SceneObject("Vane") { new ModelView(Model) { CastsShadow = false, SeenWithin = 150 * size }, new Lively { Sway = 5 } },
        new CapsuleCollider { Radius = 0.15f, Height = 4, Centre = Up(1.5f) },
        EffectKit.Motes(blaze, 5, 0.4f, 1.6f, 0.2f),
        // Right beside her colours it would burn them out.
        new SceneObject("Light", Up(3.7f)) { new Lamp { Colour = 0xFFD0A4, Strength = 2.4f, Reach = 11 } },
    };
}
