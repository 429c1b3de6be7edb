/*
 * Holds the sculpts of things found in the fire world, which Pickups turns into kinds to pick up.
 * Nothing in them moves by itself, so all shapes hang on "root" and no other bone is named. Most
 * repeat a shape in a loop, with turn, distance and size worked out from the index.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content;

/// <summary>What is gathered in the ash. It has a light of its own, as there is little else.</summary>
public static class FireFinds
{
    static readonly Colour cinder = 0x3A3038, wood = 0xB07C44, steel = 0x9AA4B4;

    public static readonly Sculpt CrystalWeed = new("crystal-weed", cell: 0.014f, triangles: 260, s =>
    {
        // The further out a stalk leans, the lower it is: the first ends 0.08 out and 0.62 high,
        // the fourth 0.32 out and 0.29 high.
        for (var i = 0; i < 4; i++)
        {
            var tip = Around(i * 95, 0.08f + 0.08f * i, 0.62f - 0.11f * i);
            s.Strand("root", default, Up(tip.Y * 0.7f), tip, 0.04f, 0.025f, 0x3A6A88).Hard();
            s.Gem("root", tip + Up(0.1f), 0.2f, 0x58D8FF).Squashed(0.5f, 1, 0.5f).Turned(i * 9, i * 95, 0).Hard().Shining().Glowing(0.6f);
        }
    });

    /// <summary>It has missed something, and sticks in the ground.</summary>
    public static readonly Sculpt Arrow = new("lost-arrow", cell: 0.01f, triangles: 220, s =>
    {
        // The lower end is at -0.1, below the ground, so the shaft looks stuck in it.
        s.Limb("root", new(-0.1f, -0.1f, 0), new(0.14f, 0.72f, 0.05f), 0.022f, 0.022f, 0xC89858).Hard();
        for (var i = 0; i < 3; i++)
            s.Limb("root", new(0.1f, 0.56f, 0.04f), new Vector3(0.14f, 0.74f, 0.05f) + Around(i * 120, 0.1f), 0.014f, 0.05f, 0xE8402C).Hard().Glowing(0.25f);
    });

    public static readonly Sculpt Serpentvine = new("serpentvine", cell: 0.014f, triangles: 340, s =>
    {
        // Each piece starts as thick as the last one ended, so the vine tapers without steps.
        // Pieces 3, 7 and 11 are the yellow bands.
        for (var i = 0; i < 12; i++)
            s.Limb("root", Coil(i), Coil(i + 1), 0.06f - i * 0.002f, 0.058f - i * 0.002f, i % 4 == 3 ? 0xD8E040u : 0x48B048).Soft(0.014f);
        // It starts at Coil(12), where the loop ends; if the number of pieces changes, this has to
        // follow.
        s.Limb("root", Coil(12), Coil(12) + new Vector3(0.14f, 0.1f, 0), 0.1f, 0.03f, 0xC050F0).Hard().Glowing(0.5f);

        static Vector3 Coil(int i) => Around(i * 58, 0.26f - i * 0.016f, 0.03f + i * 0.056f);
    });

    public static readonly Sculpt Brimstone = new("brimstone", cell: 0.016f, triangles: 180, s =>
    {
        s.Ball("root", Up(0.04f), 0.34f, cinder).Squashed(1, 0.55f, 0.9f).Hard();
        // The crystals get smaller outwards: the first is 0.36 in the middle, the fourth 0.21 and
        // 0.18 out.
        for (var i = 0; i < 4; i++)
            s.Gem("root", Around(i * 110, 0.06f * i, 0.3f - 0.03f * i), 0.36f - 0.05f * i, i % 2 == 0 ? 0xFFC820u : 0xFF8A1E)
                .Squashed(0.55f, 1, 0.55f).Turned(i * 14, i * 110, 0).Hard().Glowing(0.6f);
    });

    public static readonly Sculpt WoodenScrap = new("wooden-scrap", cell: 0.014f, triangles: 180, s =>
    {
        // The boards get shorter and cleaner upwards, from 0.5 with 0.4 of cinder to 0.36 of plain
        // wood.
        for (var i = 0; i < 3; i++)
            s.Box("root", Up(0.08f + i * 0.1f), new(0.5f - i * 0.07f, 0.035f, 0.1f), 0.01f, Colour.Mix(wood, cinder, 0.4f - i * 0.2f))
                .Turned(0, i * 65, i * 12).Hard();
    });

    public static readonly Sculpt MetalScrap = new("metal-scrap", cell: 0.014f, triangles: 280, s =>
    {
        s.Ring("root", Up(0.22f), 0.21f, 0.065f, steel).Turned(70, 0, 0).Hard().Shining();
        // The teeth sit at 90, 150, 210 and 270 degrees. Their places are tilted by the same 70
        // degrees as the ring, which keeps them in its plane.
        for (var i = 0; i < 4; i++)
            s.Box("root", Up(0.22f) + Vector3.Transform(Around(i * 60 + 90, 0.3f), Angles.Rotation(70, 0)), new(0.06f), 0.01f, steel)
                .Turned(70, 0, 0).Hard().Shining();
        s.Box("root", new(0.2f, 0.07f, 0.2f), new(0.3f, 0.025f, 0.14f), 0.01f, 0xB86838).Turned(0, 30, 14).Hard().Shining(0.4f);
    });
}
