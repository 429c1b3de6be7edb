/*
 * Builds the hut, woodpile, pelt rack and old fir from loops over courses, rows and tiers, so that
 * a few formulas set the proportions. In the woodpile and the fir the shape depends on the order
 * of steps: Carving cuts what is there already, and parts added later keep their full form. That
 * is how the fir's trunk stays whole although the space beneath its boughs is hollowed out.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.Frisel.Snow;

namespace Content.Frisel;

/// <summary>What stands in the old wood.</summary>
public static class WoodThings
{
    /// <summary>How high one sits on the hut.</summary>
    public const float Ridge = 4.75f;

    static readonly Colour log = 0x6E4A30, darkLog = 0x553A28, cutWood = 0xB98A58, stone = 0x6A7282, lamplight = 0xFFC468, fur = 0x8A7868;

    /// <summary>Its door, at +z, has never shut.</summary>
    public static readonly Sculpt Hut = new("corwens-hut", cell: 0.07f, triangles: 2000, s =>
    {
        s.Box("root", new(0, 1, 0), new(2.35f, 1.5f, 2.65f), 0, darkLog).Hard();
        for (var i = 0; i < 10; i++)
        {
            var (y, colour) = (0.15f + i * 0.42f, i % 2 == 0 ? log : darkLog);
            // Six courses are full length; above them the ends step in to make the gable, from
            // 2.55 at i = 6 to 0.69 at i = 9.
            var half = i < 6 ? 2.85f : 2.55f - (i - 6) * 0.62f;
            s.BothSides((_, side) =>
            {
                s.Limb("root", new(-half, y, side * 2.7f), new(half, y, side * 2.7f), 0.24f, 0.24f, colour).Hard();
                // The side walls sit 0.2 higher, about half the 0.42 between courses, so the logs
                // interlock at the corners. They stop after six courses, where the gable begins.
                if (i < 6) s.Limb("root", new(side * 2.4f, y + 0.2f, -3.1f), new(side * 2.4f, y + 0.2f, 3.1f), 0.24f, 0.24f, colour).Hard();
            });
        }
        s.Detail(0.08f, () => s.BothSides((_, x) =>
        {
            // With a half width of 2.15 at 33 degrees, each slab's inner edge reaches about 0.1
            // past x 0, so the two cross at the ridge and leave no gap.
            s.Box("root", new(x * 1.7f, 3.3f, 0), new(2.15f, 0.1f, 3.55f), 0.04f, 0x8A3A2C).Turned(0, 0, x * -33).Hard();
            s.Box("root", new(x * 1.6f, 3.68f, 0), new(2, 0.26f, 3.5f), 0.25f, White).Turned(0, 0, x * -33).Soft(0.3f);
        }));
        s.Detail(0.05f, () =>
        {
            s.Box("root", new(0.8f, 1, 2.9f), new(0.6f, 1.05f, 0.1f), 0.02f, 0x2A1C18).Hard();
            s.Box("root", new(1.2f, 1, 3.35f), new(0.52f, 1, 0.05f), 0.02f, 0x3E6A58).Turned(0, 58, 7).Hard();
            s.Box("root", new(-1.2f, 1.5f, 2.92f), new(0.48f, 0.44f, 0.08f), 0.02f, cutWood).Hard();
            s.BothSides((_, x) => s.Box("root", new(-1.2f + x * 0.21f, 1.5f, 2.97f), new(0.16f, 0.34f, 0.06f), 0.01f,
                lamplight).Hard().Glowing(1));
            s.Box("root", new(-1.7f, 4, -1.4f), new(0.42f, 1.3f, 0.42f), 0.1f, stone).Turned(0, 8, 3).Hard();
            s.Box("root", new(-1.76f, 5.3f, -1.4f), new(0.54f, 0.15f, 0.54f), 0.12f, White).Turned(0, 8, 3).Hard();
            // Antlers over the door.
            s.BothSides((_, x) => s.Strand("root", new(0, 3, 3), new(x * 0.8f, 3, 3.2f), new(x * 0.7f, 3.7f, 3.2f), 0.08f, 0.03f,
                0xD8C8A4).Hard());
        });
    });

    /// <summary>Three metres of it, along x.</summary>
    public static readonly Sculpt Woodpile = new("woodpile", cell: 0.045f, triangles: 520, s =>
    {
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 5 - row; i++)
            {
                var at = new Vector3((i - 2 + row * 0.5f) * 0.55f, 0.2f + row * 0.47f, 0);
                s.Limb("root", at - Vector3.UnitZ, at + Vector3.UnitZ, 0.27f, 0.27f, (i + row) % 2 == 0 ? log : darkLog).Hard();
            }
        s.BothSides((_, z) =>
        {
            // The cut leaves end faces at z 0.65 on either side. Painting reaches 0.03 further in,
            // to 0.62, so just the fresh ends take the colour of cut wood.
            s.Box("root", new(0, 1, z * 1.65f), new(3, 2, 1), 0, cutWood).Carving().Hard();
            s.Box("root", new(0, 1, z * 1.62f), new(3, 2, 1), 0, cutWood).Painting().Soft(0.02f);
        });
        s.Detail(0.05f, () => s.Ball("root", new(0, 1.36f, 0), 0.6f, White).Squashed(1.5f, 0.35f, 1.1f).Soft(0.05f));
    });

    public static readonly Sculpt PeltRack = new("pelt-rack", cell: 0.035f, triangles: 340, s =>
    {
        s.BothSides((_, x) => s.Limb("root", new(x * 1.4f, -0.3f, 0), new(x * 1.3f, 2.2f, 0), 0.08f, 0.06f, darkLog).Hard());
        s.Limb("root", new(-1.55f, 1.95f, 0), new(1.55f, 2, 0), 0.05f, 0.05f, log).Hard();
        for (var i = -1; i <= 1; i++)
            s.Limb("root", new(i * 0.8f, 1.65f, 0), new(i * 0.8f, 0.9f + i * 0.15f, 0), 0.34f, 0.2f, i == 0 ? 0xB0602C : fur)
                .Squashed(1, 1, 0.2f).Hard();
    });

    /// <summary>One walks under its lowest boughs.</summary>
    public static readonly Sculpt OldFir = new("fir-old", cell: 0.2f, triangles: 1200, s =>
    {
        // Tiers go from top to bottom because each one ends by carving the space under it; going
        // upwards, that cut would take the tops off the boughs below.
        for (var tier = 5; tier >= 0; tier--)
        {
            var (y, reach) = (5 + tier * 2.3f, 4.6f - tier * 0.68f);
            // The 5f keeps the division from being an integer one, which would give 0 for each
            // tier but the highest.
            var colour = Colour.Mix(0x173B38, 0x27544A, tier / 5f);
            for (var i = 0; i < 7; i++)
            {
                var way = Outwards(i * 51.4f + tier * 31) * reach;
                s.Strand("root", new(0, y + 3.6f, 0), way * 0.35f + Vector3.UnitY * (y + 1.8f), way * 0.86f + Vector3.UnitY * y,
                    reach * 0.1f, reach * 0.26f, colour).Soft(reach * 0.12f);
            }
            s.Ball("root", new(0, y - 1.5f, 0), 1, 0x173B38).Squashed(reach * 1.35f, 1.8f, reach * 1.35f).Carving().Soft(reach * 0.08f);
        }
        s.Snowed(0.45f);
        s.Detail(0.1f, () =>
        {
            // The trunk passes through the hollows under the tiers, so it has to be added after
            // the last carving or it would be left in pieces.
            s.Limb("root", new(0, -0.5f, 0), new(0, 16, 0), 0.85f, 0.2f, 0x5A3C2A).Soft(0.2f);
            for (var i = 0; i < 5; i++)
                s.Limb("root", Vector3.UnitY * 0.8f, Outwards(i * 72) * 1.5f - Vector3.UnitY * 0.3f, 0.5f, 0.2f, 0x5A3C2A).Soft(0.3f);
        });
    });
}
