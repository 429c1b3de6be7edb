using System.Numerics;
using Engine;
using Workshop;
using static Content.Spokes;

namespace Content;

/// <summary>What makes a page festive, seen from the front as the <see cref="Icons"/>.</summary>
public static class Ornaments
{
    static readonly Colour gold = 0xE0A030, wine = 0x84242E, darkWine = 0x561A26, belly = 0xD89A48, ivory = 0xF4E9CF;
    static readonly Sheet sheet = new("titles");

    /// <summary>For a heading. Its ends are folded back and cut like a swallow's tail.</summary>
    public static readonly Portrait Ribbon = Front("ribbon", 1.3f, (1280, 288), s =>
    {
        s.BothSides((_, side) => s.Detail(0.01f, () =>
        {
            s.Box("root", new(2.3f * side, -0.14f, 0.3f), new(0.52f, 0.36f, 0.05f), 0.03f, darkWine).Turned(0, 0, -6 * side).Hard();
            foreach (var y in (float[])[0.16f, -0.44f]) s.Limb("root", new(1.9f * side, y + 0.04f, 0.24f), new(2.78f * side, y - 0.05f, 0.24f), 0.025f, 0.025f, gold).Hard().Shining();
            s.Box("root", new(2.9f * side, -0.2f, 0.3f), new(0.25f, 0.25f, 1), 0, darkWine).Turned(0, 0, 45 - 6 * side).Carving().Hard();
        }));
        s.Box("root", new(0, 0.1f, 0), new(2.15f, 0.44f, 0.44f), 0.2f, 0x681C28).Squashed(1, 1, 0.3f).Hard().Shining(0.1f);
        foreach (var y in (float[])[0.5f, -0.3f]) s.Limb("root", new(-2.08f, y, -0.12f), new(2.08f, y, -0.12f), 0.035f, 0.035f, gold).Hard().Shining();
        s.BothSides((_, side) =>
        {
            foreach (var y in (float[])[0.5f, -0.3f]) s.Gem("root", new(2.08f * side, y, -0.14f), 0.1f, gold).Hard().Shining();
        });
    });

    /// <summary>The wyrm in the game's name. It is bound with golden rings.</summary>
    public static readonly Portrait Wyrm = Front("title-wyrm", 1.1f, (1760, 240), s =>
    {
        const int pieces = 48;
        static Vector3 Along(float t) => new(-2.75f + 6.15f * t, -0.1f + 0.15f * MathF.Cos(t * 15.5f + 0.4f), 0);
        static float Girth(float t) => 0.035f + 0.125f * MathF.Sin(0.9f + t * 2.24f);
        for (var i = 0; i < pieces; i++)
        {
            var (t, next) = (i / (float)pieces, (i + 1f) / pieces);
            var (at, girth, way) = (Along(t), Girth(t), Vector3.Normalize(Along(next) - Along(t)));
            var (up, slope) = (new Vector3(-way.Y, way.X, 0), float.RadiansToDegrees(MathF.Asin(way.Y)));
            s.Limb("root", at, Along(next), girth, Girth(next), wine).Hard().Shining(0.5f);
            s.Ball("root", at - up * girth * 0.5f - new Vector3(0, 0, girth * 0.15f), girth * 0.62f, belly).Hard();
            if (i is 7 or 19 or 31) s.Ring("root", at, girth + 0.015f, 0.055f, gold).Turned(0, 0, 90 + slope).Hard().Shining();
            else if (i % 2 == 0) s.Limb("root", at + up * girth * 0.8f, at + up * (girth * 1.6f + 0.03f) + way * 0.09f, girth * 0.4f, 0.008f, ivory).Hard();
        }
        s.Gem("root", Along(1) + new Vector3(0.14f, 0, 0), 0.2f, gold).Squashed(1.5f, 0.9f, 0.4f).Hard().Shining();
        s.Detail(0.01f, () => Head(s, Along(0) + new Vector3(-0.2f, -0.04f, -0.05f)));
    });

    /// <summary>Stands for the game on the desktop: the wyrm, coiled on a medal.</summary>
    public static readonly Portrait GameIcon = new("game-icon", s =>
    {
        const int pieces = 16;
        static Vector3 Along(float t) => new(0.04f + 0.42f * MathF.Sin(0.9f + t * 3.6f), -0.05f + 0.41f * MathF.Cos(0.9f + t * 3.6f), -0.14f);
        static float Girth(float t) => 0.15f - 0.125f * t * t;
        s.Ball("root", new(0, 0, 0.05f), 0.72f, 0x24366A).Squashed(1, 1, 0.2f).Hard().Shining(0.1f);
        s.Ring("root", default, 0.72f, 0.055f, gold).Turned(90, 0, 0).Hard().Shining();
        for (var t = 0f; t < 1; t += 1f / pieces)
            s.Limb("root", Along(t), Along(t + 1f / pieces), Girth(t), Girth(t + 1f / pieces), wine).Hard().Shining(0.5f);
        s.Detail(0.01f, () => Head(s, new(0.14f, 0.16f, -0.24f)));
    })
    { Middle = Vector3.Zero, Height = 1.62f, Pitch = 0, Yaw = 180, Pixels = (128, 128), Sheet = new("icon") };

    /// <summary>A prize lies on it, and its amount stands on the plate below.</summary>
    public static readonly Portrait Medal = Front("medal", 2.2f, (384, 480), s =>
    {
        s.Ball("root", new(0, 0, 0.05f), 0.68f, 0x24366A).Squashed(1, 1, 0.2f).Hard().Shining(0.1f);
        s.Ring("root", default, 0.68f, 0.07f, gold).Turned(90, 0, 0).Hard().Shining();
        for (var i = 0; i < 8; i++) s.Gem("root", new(Way(i, 8) * 0.7f, -0.05f), i % 2 == 0 ? 0.14f : 0.09f, gold).Squashed(1, 1, 0.6f).Hard().Shining();
        s.Limb("root", new(-0.36f, -0.78f, -0.16f), new(0.36f, -0.78f, -0.16f), 0.26f, 0.26f, gold).Squashed(1, 1, 0.3f).Hard().Shining(0.4f);
        s.Limb("root", new(-0.36f, -0.78f, -0.2f), new(0.36f, -0.78f, -0.2f), 0.22f, 0.22f, 0x161F38).Squashed(1, 1, 0.3f).Hard().Shining(0);
    });

    /// <summary>The hero's level stands on it.</summary>
    public static readonly Portrait Laurel = Front("laurel", 1.5f, (512, 384), s =>
    {
        s.Ball("root", new(0, 0, 0.05f), 0.48f, 0x24366A).Squashed(1, 1, 0.2f).Hard().Shining(0.1f);
        s.Ring("root", default, 0.48f, 0.06f, gold).Turned(90, 0, 0).Hard().Shining();
        s.BothSides((_, side) =>
        {
            for (var i = 0; i < 6; i++)
            {
                var angle = side * (2.6f - i * 0.36f);
                var (from, outward) = (new Vector3(MathF.Sin(angle), MathF.Cos(angle), 0.2f) * 0.52f, angle - side * 0.85f);
                var way = new Vector3(MathF.Sin(outward), MathF.Cos(outward), 0) * (0.42f - MathF.Abs(i - 2.5f) * 0.05f);
                foreach (var end in (Vector3[])[from, from + way]) s.Limb("root", from + way / 2, end, 0.085f, 0.015f, gold).Squashed(1, 1, 0.5f).Hard().Shining();
            }
        });
    });

    /// <summary>Light that turns behind what was won, and light that stands still. Both are one unit wide.</summary>
    public static readonly Portrait Rays = Light("rays", 384, s =>
    {
        for (var i = 0; i < 14; i++) s.Limb("root", default, new(Way(i, 14) * 0.6f, 0), 0.002f, i % 2 == 0 ? 0.085f : 0.04f, Colour.White).Hard();
    });
    public static readonly Portrait Glow = Light("glow", 96, s => s.Ball("root", default, 0.5f, Colour.White));

    static void Head(Sculptor s, Vector3 at)
    {
        Vector3 At(float x, float y, float z = 0) => at + new Vector3(x, y, z);
        s.Limb("root", At(0.08f, 0), At(-0.12f, 0.02f), 0.19f, 0.2f, wine).Soft(0.06f).Shining(0.5f);
        s.Limb("root", At(-0.15f, 0.03f), At(-0.6f, 0.02f), 0.15f, 0.085f, wine).Soft(0.06f).Shining(0.5f);
        s.Ball("root", At(-0.57f, 0.1f, -0.03f), 0.05f, wine).Soft(0.04f);
        s.Limb("root", At(-0.05f, -0.13f), At(-0.5f, -0.27f), 0.1f, 0.045f, belly).Soft(0.02f);
        s.Strand("root", At(-0.2f, -0.12f), At(-0.6f, -0.2f), At(-0.85f, -0.1f), 0.035f, 0.012f, 0xE8573F).Hard();
        foreach (var x in (float[])[-0.58f, -0.45f, -0.33f]) s.Limb("root", At(x, -0.04f, -0.07f), At(x, -0.15f, -0.08f), 0.032f, 0.006f, ivory).Hard();
        s.Strand("root", At(0, 0.13f, -0.1f), At(0.22f, 0.2f, -0.14f), At(0.48f, 0.38f, -0.14f), 0.065f, 0.01f, ivory).Hard();
        s.Strand("root", At(0.08f, -0.02f, -0.16f), At(0.25f, -0.02f, -0.22f), At(0.4f, 0.07f, -0.22f), 0.05f, 0.008f, ivory).Hard();
        s.Ball("root", At(-0.2f, 0.06f, -0.16f), 0.055f, 0xFFD83A).Squashed(1.3f, 0.9f, 1).Hard().Glowing(0.5f);
        s.Ball("root", At(-0.215f, 0.06f, -0.205f), 0.035f, 0x14101C).Squashed(0.5f, 1.1f, 0.6f).Hard();
        s.Limb("root", At(-0.3f, 0.09f, -0.15f), At(-0.1f, 0.15f, -0.17f), 0.03f, 0.04f, darkWine).Hard();
    }

    /// <summary>Sculpted in the units of the interface.</summary>
    static Portrait Front(string name, float height, (int, int) pixels, Action<Sculptor> describe) =>
        new(name, describe) { IsFlat = true, Height = height, Pixels = pixels, ShownAt = height * 100, Sheet = sheet };

    static Portrait Light(string name, int pixels, Action<Sculptor> describe) =>
        new(name, describe) { IsFlat = true, Height = 1, Pixels = (pixels, pixels), ShownAt = 100, Sheet = sheet, IsLight = true };
}
