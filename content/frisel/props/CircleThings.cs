/*
 * Builds the great stones as sculpts, each a recipe that lays simple shapes into one joint,
 * "root". Menhir and SignStone share Standing; the others lay their own shapes. Each step works on
 * what is there already, so the order counts: bulk first, then cuts and paint, then snow, and last
 * the glowing parts, which stay free of it.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.Frisel.Snow;

namespace Content.Frisel;

/// <summary>The great stones of the heights: those that were set up, and those that only look it.</summary>
public static class CircleThings
{
    static readonly Colour stone = 0x687080, mossy = 0x5C7468, black = 0x4C4A64, sign = 0x7FE4FF;

    public static readonly Sculpt Menhir = new("menhir", cell: 0.09f, triangles: 220, s => Standing(s, default, 4.6f, lean: 4));

    /// <summary>Its sign, at +z, is a spiral under a star.</summary>
    public static readonly Sculpt SignStone = new("sign-stone", cell: 0.09f, triangles: 560, s =>
    {
        Standing(s, default, 5.4f, lean: 0);
        // The ring is only 0.055 thick, too thin for cells of 0.09, so the sign gets finer ones.
        // It sits near z 0.6 because the stone's front is at 0.58.
        s.Detail(0.035f, () =>
        {
            s.Ring("root", new(0, 2.1f, 0.6f), 0.42f, 0.055f, sign).Turned(90, 0, 0).Hard().Glowing(0.55f);
            s.Ball("root", new(0, 2.1f, 0.58f), 0.14f, sign).Hard().Glowing(0.55f);
            s.Limb("root", new(0, 2.55f, 0.6f), new(0, 3.1f, 0.58f), 0.05f, 0.05f, sign).Hard().Glowing(0.55f);
            s.Gem("root", new(0, 3.45f, 0.56f), 0.34f, sign).Squashed(0.7f, 1, 0.4f).Hard().Glowing(0.55f);
        });
    });

    /// <summary>Two that carry a third, with a crystal afloat between them.</summary>
    public static readonly Sculpt Trilith = new("trilith", cell: 0.14f, triangles: 800, s =>
    {
        // x is -1 on one side and 1 on the other, so the turns mirror each other. Sizes count from
        // the centre: the posts reach 3.8 + 4.8 = 8.6 and the lintel begins at 9.2 - 0.9 = 8.3, so
        // no gap shows.
        s.BothSides((_, x) => s.Box("root", new(x * 3, 3.8f, 0), new(1.15f, 4.8f, 0.95f), 0.55f, stone).Turned(0, x * 8, x * 3).Hard());
        s.Box("root", new(0, 9.2f, 0), new(4.8f, 0.9f, 1.15f), 0.55f, mossy).Turned(0, 0, 2).Hard();
        s.Box("root", new(0, 10.1f, 0), new(4.5f, 0.35f, 1.1f), 0.35f, White).Turned(0, 0, 2).Soft(0.2f);
        s.Gem("root", new(0, 5.6f, 0), 1.5f, sign).Squashed(0.5f, 1, 0.5f).Hard().Shining().Glowing(0.9f);
    });

    public static readonly Sculpt Fang = new("rock-fang", cell: 0.1f, triangles: 160, s =>
    {
        s.Strand("root", new(0, -0.5f, 0), new(0, 2.8f, -0.5f), new(0, 4.8f, 1), 1, 0.08f, black).Soft(0.1f);
        s.Snowed(0.75f);
    });

    /// <summary>A cave that looks as if it were about to bite.</summary>
    public static readonly Sculpt Jaws = new("jaws-cave", cell: 0.18f, triangles: 1300, s =>
    {
        s.Box("root", new(0, 6.6f, 0.6f), new(4.2f, 1.5f, 3.8f), 1.3f, black).Turned(-14, 0, 0).Soft(0.6f);
        s.Box("root", new(0, 8.4f, -1.8f), new(4.8f, 2.2f, 2.6f), 1.8f, black).Soft(0.6f);
        s.BothSides((_, x) =>
        {
            s.Box("root", new(x * 4.5f, 2.6f, -0.6f), new(1.6f, 4, 3.2f), 1.3f, black).Turned(0, x * 12, x * 8).Soft(0.6f);
            s.Limb("root", new(x * 3.4f, 9.5f, -2), new(x * 4.6f, 13.4f, -2.4f), 1.5f, 0.15f, black).Squashed(1, 1, 0.6f).Soft(0.5f);
        });
        s.Snowed(0.78f);
        s.Detail(0.12f, () =>
        {
            // The mouth is not carved. This dark block ends at z 0.4, well behind the cheeks'
            // front at 2.6, and its sides run into them, so it looks deep.
            s.Box("root", new(0, 2.6f, -0.6f), new(3.6f, 3.4f, 1), 0.1f, 0x0C0A18).Hard();
            s.BothSides((_, x) =>
            {
                s.Gem("root", new(x * 2.5f, 9.3f, 0.9f), 0.9f, 0xB888FF).Squashed(1, 0.45f, 0.6f).Turned(0, 0, x * 22).Hard().Glowing(1);
                foreach (var (at, length) in ((float, float)[])[(0.6f, 1.1f), (1.6f, 1.3f), (2.7f, 2.6f)])
                    s.Limb("root", new(x * at, 6.2f, 3.7f), new(x * at, 5.7f - length, 3.9f), 0.42f, 0.04f, 0xC6DCF8)
                        .Hard().Shining().Glowing(0.25f);
                s.Limb("root", new(x * 2.6f, -0.3f, 3), new(x * 2.8f, 2, 3.2f), 0.5f, 0.05f, 0xC6DCF8).Hard().Shining().Glowing(0.25f);
            });
        });
    });

    static void Standing(Sculptor s, Vector3 at, float height, float lean)
    {
        // Sinks the foot 0.6 below the ground, so that a lean or a slope does not bare it. A
        // height of 4.6 gives -0.6 to 4.4.
        s.Box("root", at + new Vector3(0, height / 2 - 0.4f, 0), new(0.88f, height / 2 + 0.2f, 0.58f), 0.42f, stone)
            .Turned(0, 0, lean).Soft(0.1f);
        // Cuts the top corner at +x aslant. It comes before the snow, which can then lie on the
        // slope.
        s.Box("root", at + new Vector3(1.3f, height, 0), new(1), 0, stone).Turned(0, 0, 32).Carving().Soft(0.25f);
        s.Ball("root", at + new Vector3(-0.3f, 0, 0), 1.3f, mossy).Painting().Soft(0.5f);
        s.Snowed(0.55f);
    }
}
