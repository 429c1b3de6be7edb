/*
 * Models the pictures for the store's gold offers and helpers from simple shapes. Each array entry
 * is a Portrait made by Ware, with a function that sets out its shapes; Coin, Pile and Sack are
 * the parts they share. StorePage takes the pictures by index, so the order in both arrays must
 * follow its offers, and Helpers[2] is also the sign of a tab. The view is turned by 180 degrees,
 * so a smaller Z is nearer the viewer.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>What lies in the store, seen from the front and a little from above.</summary>
public static class Wares
{
    static readonly Colour gold = 0xE0A030, pale = 0xF0BC44, leather = 0x9A5A30, wood = 0x7A4426, iron = 0x6A7688, paper = 0xE4D2A4, red = 0xB8322D;

    /// <summary>A handful, some piles, a sack and a chest.</summary>
    public static readonly Portrait[] Gold =
    [
        Ware("gold-handful", static s =>
        {
            Pile(s, new(-0.25f, -0.5f, 0.2f), 3);
            Coin(s, new(0.3f, -0.3f, -0.3f), pitch: -70);
        }),
        Ware("gold-piles", static s =>
        {
            // The tallest pile stands at the back and the lower ones further forward, so none is
            // hidden.
            Pile(s, new(0, -0.55f, 0.5f), 8);
            Pile(s, new(-0.52f, -0.55f, 0), 5);
            Pile(s, new(0.54f, -0.55f, 0.05f), 3);
            Coin(s, new(0.08f, -0.36f, -0.5f), pitch: -70);
        }),
        Ware("gold-sack", static s =>
        {
            Sack(s, leather);
            // The sack reaches forward to about 0.64 * 0.9 = 0.58, so at -0.6 the coin lies just
            // in front of the cloth. Nearer to zero it would sink in.
            Coin(s, new(0, -0.15f, -0.6f), pitch: -80);
            Pile(s, new(0.62f, -0.62f, -0.45f), 2);
        }),
        Ware("gold-chest", static s =>
        {
            s.Box("root", new(0, -0.36f, 0), new(0.78f, 0.34f, 0.45f), 0.06f, wood).Hard();
            s.Box("root", new(0, 0.34f, 0.5f), new(0.78f, 0.38f, 0.1f), 0.08f, wood).Turned(12, 0, 0).Hard();
            // The bands are a little higher and deeper than the chest, 0.36 against 0.34 and 0.475
            // against 0.45, or they would be lost in the wood.
            s.BothSides((_, side) => s.Box("root", new(0.52f * side, -0.36f, 0), new(0.08f, 0.36f, 0.475f), 0.02f, gold).Hard().Shining());
            s.Box("root", new(0, -0.24f, -0.46f), new(0.11f, 0.14f, 0.04f), 0.03f, gold).Hard().Shining();
            // One flattened ball stands for the whole heap. Its top is at -0.02 + 0.68 * 0.45 =
            // 0.29, and the loose coins below are laid along its curve.
            s.Ball("root", new(0, -0.02f, 0), 0.68f, gold).Squashed(1, 0.45f, 0.55f).Hard().Shining();
            // The coins run from X -0.54 to 0.54 in an arch: Y is 0.14 at the ends and 0.34 at i =
            // 3, where the sine is nearly 1. Every other one comes forward by 0.26, and the pitch
            // goes through -30, -48 and -66, so that they look strewn.
            for (var i = 0; i < 7; i++)
                Coin(s, new(-0.54f + i * 0.18f, 0.14f + 0.2f * MathF.Sin(i * 0.52f), i % 2 * -0.26f), -30 - i % 3 * 18, size: 0.62f);
        }),
    ];

    /// <summary>Two coins, a locked purse, a compass and a lens.</summary>
    public static readonly Portrait[] Helpers =
    [
        Ware("helper-doubler", static s =>
        {
            Coin(s, new(-0.3f, 0.16f, 0.2f), pitch: -74, size: 1.5f);
            Coin(s, new(0.3f, -0.14f, -0.2f), pitch: -74, size: 1.5f);
        }),
        Ware("helper-purse", static s =>
        {
            Sack(s, red);
            s.Ring("root", new(0, 0.02f, -0.62f), 0.16f, 0.05f, iron).Turned(90, 0, 0).Hard().Shining();
            s.Box("root", new(0, -0.2f, -0.64f), new(0.26f, 0.2f, 0.08f), 0.06f, gold).Hard().Shining();
            // The keyhole has to lie at the front of the lock plate, whose middle is at -0.64;
            // further back the gold would cover it.
            s.Limb("root", new(0, -0.14f, -0.71f), new(0, -0.28f, -0.71f), 0.055f, 0.03f, 0x2A1A14).Hard();
        }),
        Ware("helper-compass", static s =>
        {
            s.Ring("root", default, 0.68f, 0.11f, gold).Turned(90, 0, 0).Hard().Shining();
            s.Ball("root", new(0, 0, 0.05f), 0.68f, paper).Squashed(1, 1, 0.1f).Hard();
            s.Ring("root", new(0, 0.84f, 0), 0.09f, 0.04f, gold).Turned(90, 0, 0).Hard().Shining();
            // The two halves of the needle are mirrored through the middle, each thinning towards
            // its tip. The small ball further forward covers the place where they meet.
            s.Limb("root", new(0, 0, -0.08f), new(0.28f, 0.42f, -0.08f), 0.13f, 0.015f, red).Hard();
            s.Limb("root", new(0, 0, -0.07f), new(-0.28f, -0.42f, -0.07f), 0.13f, 0.015f, 0x2C3B60).Hard();
            s.Ball("root", new(0, 0, -0.17f), 0.08f, gold).Hard().Shining();
        }),
        Ware("helper-lens", static s =>
        {
            s.Ring("root", new(-0.2f, 0.22f, 0), 0.52f, 0.085f, gold).Turned(90, 0, 0).Hard().Shining();
            s.Ball("root", new(-0.2f, 0.22f, 0.05f), 0.52f, 0x8FB8D0).Squashed(1, 1, 0.12f).Hard().Shining(0.9f);
            // The gem's middle is nearer the viewer than that of the glass, so the glass doesn't
            // cover it.
            s.Gem("root", new(-0.2f, 0.22f, -0.04f), 0.36f, 0xB455E0).Squashed(0.8f, 1, 0.4f).Hard().Shining(0.9f).Glowing(0.15f);
            s.Limb("root", new(0.24f, -0.22f, 0), new(0.7f, -0.7f, 0), 0.09f, 0.13f, wood).Hard();
        }),
    ];

    static void Sack(Sculptor s, Colour cloth)
    {
        s.Ball("root", new(0, -0.2f, 0), 0.64f, cloth).Squashed(1.08f, 0.92f, 0.9f).Soft(0.1f);
        s.Limb("root", new(0, 0.1f, 0), new(0, 0.45f, 0), 0.36f, 0.17f, cloth).Soft(0.1f);
        // Five folds fan out above the tie, from X -0.34 to 0.34. In C# the remainder keeps its
        // sign, so i % 2 gives 0, -1, 0, 1, 0 and the folds beside the middle lean to opposite
        // sides in depth.
        for (var i = -2; i <= 2; i++) s.Limb("root", new(0, 0.48f, 0), new(i * 0.17f, 0.74f, i % 2 * 0.1f), 0.1f, 0.11f, cloth).Soft(0.03f);
        s.Ring("root", new(0, 0.46f, 0), 0.22f, 0.06f, paper).Hard();
    }

    static void Pile(Sculptor s, Vector3 foot, int coins)
    {
        // Each coin lies 0.13 above the last, so a pile of 8 with its foot at -0.55 has its top
        // coin at 0.36. The sine shifts them sideways by 0.03 at most, which keeps the pile from
        // looking like a plain column.
        for (var i = 0; i < coins; i++) Coin(s, foot + new Vector3(0.03f * MathF.Sin(i * 2.4f), i * 0.13f, 0), pitch: 0);
    }

    /// <summary>
    /// With pitch 0 the coin lies flat, as in a pile; near -70 or -80 it stands almost upright and
    /// shows its face. Rim, disc and stamp share one middle and one pitch, so they must be turned
    /// together. The size scales the radii, and the flattening follows by itself.
    /// </summary>
    static void Coin(Sculptor s, Vector3 at, float pitch, float size = 1)
    {
        s.Ring("root", at, 0.3f * size, 0.058f * size, gold).Turned(pitch, 0, 0).Hard().Shining();
        s.Ball("root", at, 0.31f * size, pale).Squashed(1, 0.14f, 1).Turned(pitch, 0, 0).Hard().Shining(0.4f);
        s.Gem("root", at, 0.19f * size, gold).Squashed(0.75f, 0.55f, 1).Turned(pitch, 0, 0).Hard().Shining();
    }

    /// <summary>
    /// The pitch of 18 gives the look from a little above. All wares share one sheet and one scale,
    /// so a change here touches the whole store.
    /// </summary>
    static Portrait Ware(string name, Action<Sculptor> describe) =>
        new(name, describe) { Yaw = 180, Pitch = 18, Middle = default(Vector3), Height = 2, ShownAt = 100, Sheet = new("store") };
}
