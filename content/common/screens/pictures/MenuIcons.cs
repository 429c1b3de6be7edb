/*
 * Describes the signs of menus, counters and hints, again as functions that place shapes on a
 * Sculptor. Most go through Sign or Thing for their view, while the mouse sets its own because it
 * is wider than high. Parts are layered by z, and shapes that paint or carve come after those they
 * change.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.Spokes;

namespace Content;

/// <summary>The signs of the menus, seen from the front as those in <see cref="Icons"/>.</summary>
public static class MenuIcons
{
    static readonly Colour cream = 0xF4E9CF, gold = 0xE0A030;

    /// <summary>On with the game.</summary>
    public static readonly Portrait Play = Sign("play", s =>
    {
        Vector3 tip = new(0.52f, 0, 0), top = new(-0.32f, 0.5f, 0), bottom = new(-0.32f, -0.5f, 0);
        s.Limb("root", top, tip, 0.17f, 0.17f, cream).Soft(0.1f);
        s.Limb("root", bottom, tip, 0.17f, 0.17f, cream).Soft(0.1f);
        // The three strokes share their corners, which closes the triangle, but they leave a hole
        // in the middle.
        s.Limb("root", top, bottom, 0.17f, 0.17f, cream).Soft(0.1f);
        // Fills that hole. Flattened by half, 0.34 becomes 0.17 deep, the same as the strokes
        // around it.
        s.Ball("root", new(-0.08f, 0, 0), 0.34f, cream).Squashed(1, 1, 0.5f).Soft(0.1f);
    });

    /// <summary>A hut to come home to.</summary>
    public static readonly Portrait Home = Sign("home", s =>
    {
        s.Box("root", new(0, -0.26f, 0), new(0.42f, 0.36f, 0.16f), 0.06f, cream).Soft(0.04f);
        s.Limb("root", new(-0.6f, 0.02f, -0.04f), new(0, 0.58f, -0.04f), 0.12f, 0.12f, cream).Soft(0.03f);
        s.Limb("root", new(0.6f, 0.02f, -0.04f), new(0, 0.58f, -0.04f), 0.12f, 0.12f, cream).Soft(0.03f);
        // Ends at y = -0.62 like the wall, and reaches z = -0.4 where the wall stops at -0.16, so
        // the door is seen in front.
        s.Box("root", new(0, -0.4f, -0.2f), new(0.12f, 0.22f, 0.2f), 0.05f, 0x1E2A47).Hard();
    });

    /// <summary>Run!</summary>
    public static readonly Portrait Boot = Sign("boot", s =>
    {
        Colour leather = 0x9A5A30, sole = 0x4A2E1E;
        s.Limb("root", new(-0.24f, 0.46f, 0), new(-0.22f, -0.2f, 0), 0.25f, 0.24f, leather).Soft(0.08f).Shining(0.3f);
        s.Limb("root", new(-0.18f, -0.3f, 0), new(0.36f, -0.4f, 0), 0.25f, 0.19f, leather).Soft(0.1f).Shining(0.3f);
        s.Limb("root", new(-0.3f, -0.58f, 0), new(0.46f, -0.58f, 0), 0.09f, 0.08f, sole).Hard();
        s.Limb("root", new(-0.46f, 0.54f, -0.1f), new(-0.02f, 0.54f, -0.1f), 0.13f, 0.13f, cream).Soft(0.03f);
        // Three streaks behind the heel, thinning out to the left, since the toe points to the
        // right.
        foreach (var y in (float[])[0.3f, 0.02f, -0.26f]) s.Limb("root", new(-0.62f, y, 0), new(-0.86f, y, 0), 0.06f, 0.02f, cream).Hard();
    });

    /// <summary>A sheet that was folded twice, and a cross on it.</summary>
    public static readonly Portrait Map = Sign("map", s =>
    {
        // The i * i lowers both outer panels by 0.1 and leaves the middle one, which is also
        // darker, so the sheet looks folded.
        for (var i = -1; i < 2; i++) s.Box("root", new(i * 0.5f, i * i * -0.1f, 0), new(0.24f, 0.56f, 0.06f), 0.02f, i == 0 ? 0xD9C79A : cream).Soft(0.02f);
        // The strokes cross at (0.49, 0.06), on the right panel.
        foreach (var to in (float[])[-1, 1]) s.Limb("root", new(0.36f, 0.12f * to + 0.06f, -0.1f), new(0.62f, -0.12f * to + 0.06f, -0.1f), 0.07f, 0.07f, 0xC03A2E).Hard();
        // A dotted trail on a parabola: x = -0.55 gives y of about -0.10, and x = 0.02 gives
        // -0.28, so it sinks from the left edge towards the middle.
        foreach (var x in (float[])[-0.55f, -0.28f, 0.02f]) s.Ball("root", new(x, -0.28f + x * x * 0.6f, -0.08f), 0.08f, 0x7A4426).Hard();
    });

    /// <summary>Where one is on a map, and which way one looks.</summary>
    public static readonly Portrait Here = Thing("here", s =>
    {
        foreach (var to in (float[])[-1, 1]) s.Limb("root", new(0, 0.76f, 0), new(0.4f * to, -0.62f, 0), 0.07f, 0.17f, 0x2470F0).Squashed(1, 1, 0.5f).Soft(0.06f).Shining(0.5f);
        // Fills the gap between the two sides, which spread from a common point down to x = ±0.4.
        s.Limb("root", new(0, 0.5f, 0), new(0, -0.24f, 0), 0.1f, 0.26f, 0x2470F0).Squashed(1, 1, 0.5f).Soft(0.08f).Shining(0.5f);
        // However small it is, its point stands out.
        s.Ball("root", new(0, 0.8f, 0), 0.46f, 0xF04028).Painting().Soft(0.05f);
    });

    /// <summary>What is forgotten for good.</summary>
    public static readonly Portrait Bin = Sign("bin", s =>
    {
        s.Limb("root", new(0, -0.5f, 0), new(0, 0.22f, 0), 0.3f, 0.38f, cream).Squashed(1, 1, 0.5f).Soft(0.03f);
        s.Limb("root", new(-0.5f, 0.5f, 0), new(0.5f, 0.5f, 0), 0.09f, 0.09f, cream).Hard();
        s.Limb("root", new(-0.12f, 0.64f, 0), new(0.12f, 0.64f, 0), 0.07f, 0.07f, cream).Hard();
        // The grooves lean outwards with the bucket, from x = 0.12 below to 0.15 above. They also
        // come forward from -0.22 to -0.26, because the bucket gets deeper towards its rim.
        foreach (var x in (float[])[-0.15f, 0.15f]) s.Limb("root", new(x * 0.8f, -0.42f, -0.22f), new(x, 0.16f, -0.26f), 0.04f, 0.04f, 0x1E2A47).Hard();
    });

    /// <summary>What the hero has learned.</summary>
    public static readonly Portrait Experience = Thing("experience-icon", s =>
    {
        // Way gives the direction of arm i out of five. The arms are thick at the centre and thin
        // outside, so together they make a star.
        for (var i = 0; i < 5; i++) s.Limb("root", default, new(Way(i, 5) * 0.72f, 0.05f), 0.36f, 0.06f, 0x5FCB6E).Squashed(1, 1, 0.5f).Soft(0.05f).Shining(0.6f);
        s.Ball("root", new(0, 0, -0.16f), 0.2f, 0xD8F8B8).Squashed(1, 1, 0.5f).Soft(0.06f).Glowing(0.3f);
    });

    /// <summary>A piece of something old.</summary>
    public static readonly Portrait Fragment = Thing("fragment-icon", s =>
    {
        s.Ring("root", new(0, -0.1f, 0), 0.55f, 0.17f, gold).Turned(90, 0, 0).Hard().Shining(0.8f);
        s.Gem("root", new(0, -0.1f, -0.05f), 0.42f, 0xB455E0).Squashed(0.9f, 1.1f, 0.5f).Hard().Shining(0.9f).Glowing(0.15f);
        // Bites a slanted piece out of the upper right, so that the ring looks broken. It must
        // come after the shapes it cuts.
        s.Box("root", new(0.62f, 0.48f, 0), new(0.4f, 0.5f, 1), 0, gold).Turned(0, 0, 30).Carving().Hard();
    });

    public static readonly Portrait Coins = Thing("coins-icon", s =>
    {
        Colour pale = 0xF0BC44;
        // Builds one coin from rim, disc and stone, all turned by the same pitch and roll.
        void Coin(Vector3 at, float pitch, float roll)
        {
            // The coin's own axis after turning. The stone is moved 0.03 along it and so sits on
            // the face however the coin is tilted.
            var up = Vector3.Transform(Vector3.UnitY, Angles.Rotation(pitch, 0, roll));
            s.Ring("root", at, 0.32f, 0.062f, gold).Turned(pitch, 0, roll).Hard().Shining();
            s.Ball("root", at, 0.33f, pale).Squashed(1, 0.14f, 1).Turned(pitch, 0, roll).Hard().Shining(0.4f);
            s.Gem("root", at + up * 0.03f, 0.19f, gold).Squashed(0.75f, 0.4f, 1).Turned(pitch, 0, roll).Hard().Shining();
        }
        // Three piles of 6, 4 and 3 coins. Each coin goes 0.135 up and 0.06 forward, a lean of
        // about 24 degrees that is close to the coins' own tilt of 25, so they lie on one another.
        // The sine shifts them sideways by at most 0.03, to keep the piles from looking too neat.
        foreach (var (x, y, z, count) in ((float, float, float, int)[])[(0.02f, -0.2f, 0.9f, 6), (-0.44f, -0.42f, 0.2f, 4), (0.46f, -0.36f, 0.3f, 3)])
            for (var i = 0; i < count; i++) Coin(new(x + 0.03f * MathF.Sin(i * 2.4f), y + i * 0.135f, z - i * 0.06f), -25, 0);
        // One more coin stands almost upright in front of the piles, at z = -0.5.
        Coin(new(0.14f, -0.38f, -0.5f), -78, 0);
    });

    public static readonly Portrait Gems = Thing("gems-icon", s =>
    {
        // The outer two are smaller, lean by 24 degrees and stand at z = 0.3; the large one in the
        // middle comes forward to -0.2 and overlaps them.
        foreach (var (at, size, roll) in ((Vector3, float, float)[])[(new(-0.48f, -0.16f, 0.3f), 0.5f, 24), (new(0.48f, -0.16f, 0.3f), 0.5f, -24), (new(0, 0.02f, -0.2f), 0.78f, 0)])
            s.Gem("root", at, size, 0x2FB4E0).Squashed(0.7f, 1, 0.7f).Turned(0, 22, roll).Hard().Shining(0.9f).Glowing(0.1f);
    });

    /// <summary>Tap here! It points up and to the left.</summary>
    public static readonly Portrait Hand = Thing("hand", s =>
    {
        s.Ball("root", new(0.2f, -0.2f, 0), 0.38f, cream).Squashed(1, 1, 0.6f).Soft(0.06f);
        s.Limb("root", new(-0.02f, 0.02f, 0), new(-0.5f, 0.7f, 0), 0.15f, 0.125f, cream).Soft(0.05f);
        // The folded fingers step to the right and down: the first starts at (0.2, -0.06), the
        // third at (0.52, -0.3). Their softness is far below the palm's, so they don't melt into
        // one another.
        for (var i = 0; i < 3; i++) s.Limb("root", new(0.2f + i * 0.16f, -0.06f - i * 0.12f, -0.1f), new(0.08f + i * 0.2f, 0.24f - i * 0.12f, -0.1f), 0.12f, 0.115f, cream).Soft(0.015f);
        s.Limb("root", new(0.05f, -0.38f, -0.1f), new(-0.36f, -0.14f, -0.1f), 0.15f, 0.11f, cream).Soft(0.04f);
        s.Limb("root", new(0.22f, -0.72f, -0.05f), new(0.68f, -0.42f, -0.05f), 0.14f, 0.14f, 0x3A68B8).Hard();
    });

    /// <summary>Drag to the sides.</summary>
    public static readonly Portrait Mouse = new("mouse", s =>
    {
        s.Limb("root", new(0, -0.28f, 0), new(0, 0.28f, 0), 0.58f, 0.55f, cream).Squashed(1, 1, 0.5f).Hard();
        // Paints x from -0.98 to -0.02 and y from 0.1 up, which is the left button. It adds no
        // shape, so the body has to be there first.
        s.Box("root", new(-0.5f, 0.6f, 0), new(0.48f, 0.5f, 1), 0, 0xB8322D).Painting().Hard();
        s.Limb("root", new(0, 0.22f, -0.26f), new(0, 0.48f, -0.22f), 0.09f, 0.09f, Skin.Ink).Hard();
        s.BothSides((_, side) =>
        {
            // Arrowheads on both sides with tips at x = ±1.3. They fit because 192 by 128 pixels
            // at a height of 2 show a width of 3, or 1.5 to each side; the square view of Sign
            // would cut them off.
            foreach (var y in (float[])[-0.3f, 0.3f]) s.Limb("root", new(1.3f * side, 0, 0), new(1 * side, y, 0), 0.1f, 0.1f, Skin.Ink).Hard();
        });
    })
    { IsFlat = true, Height = 2, Pixels = (192, 128), ShownAt = 44 };

    static Portrait Sign(string name, Action<Sculptor> describe) => new(name, describe) { IsFlat = true, Height = 2, Pixels = (192, 192), ShownAt = 56 };
    /// <summary>
    /// Sets no pixel size, unlike Sign, and so leaves that to the Portrait.
    /// </summary>
    static Portrait Thing(string name, Action<Sculptor> describe) => new(name, describe) { IsFlat = true, Height = 2, ShownAt = 72 };
}
