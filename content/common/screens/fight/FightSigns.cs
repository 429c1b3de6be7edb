using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>What only the page of a fight shows.</summary>
public static class FightSigns
{
    static readonly Colour cream = 0xF4E9CF, gold = 0xE0AC4C, blue = 0x1E2A47, steel = 0x8A93A5, rust = 0x6E3A38;

    public static readonly Portrait Jory = new("jory-icon", Content.Jory.Figure) { Middle = new(0, 1.58f, 0), Height = 0.62f, ShownAt = 80, IsInRing = true };

    /// <summary>An open frame with round ends. What fills the bar lies behind it.</summary>
    public static readonly Portrait BarFrame = Flat("health-frame", (192, 144), 30, s =>
    {
        Line(s, 0.1f, 0.98f, gold).Shining(0.4f);
        Line(s, 0, 0.86f, blue).Shining(0.2f);
        Line(s, 0, 0.68f, blue).Squashed(1, 1, 3).Carving();
    });

    /// <summary>The light at the end of a bar that has just become shorter.</summary>
    public static readonly Portrait Glint = Flat("glint", (96, 96), 40, s =>
    {
        foreach (var turn in (float[])[0, 90])
            s.Gem("root", default, 0.95f, 0xFFF6D8).Squashed(0.16f, 1, 0.1f).Turned(0, 0, turn).Hard().Glowing(1);
        s.Ball("root", default, 0.22f, 0xFFFFFF).Hard().Glowing(1);
    });

    public static readonly Portrait Stud = Flat("stud", (96, 96), 22, s =>
    {
        s.Gem("root", default, 0.98f, gold).Hard().Shining();
        s.Gem("root", new(0, 0, -0.5f), 0.6f, 0xFFE08A).Hard().Shining();
    });

    /// <summary>The shield with a crack through it, and no colour left.</summary>
    public static readonly Portrait BrokenShield = Flat("broken-shield", (256, 256), 72, s =>
    {
        Vector3[] crack = [new(0.2f, 0.95f, 0), new(-0.1f, 0.45f, 0), new(0.16f, 0.1f, 0), new(-0.14f, -0.3f, 0), new(0.05f, -0.95f, 0)];
        Heraldry.Shield(s, size: 0.92f, depth: 0, steel, crack: crack);
        Heraldry.Shield(s, size: 0.74f, depth: -0.1f, rust, crack: crack);
    });

    public static readonly Portrait Armour = Flat("armour", (256, 256), 72, s =>
    {
        s.Limb("root", new(0, 0.3f, 0), new(0, -0.5f, 0), 0.56f, 0.42f, 0xB9C6D8).Squashed(1, 1, 0.6f).Soft(0.05f).Shining();
        foreach (var side in (float[])[-1, 1])
        {
            s.Ball("root", new(0.62f * side, 0.42f, 0), 0.27f, 0xB9C6D8).Soft(0.05f).Shining();
            s.Limb("root", new(0.42f * side, 0.72f, -0.3f), new(0.05f * side, -0.1f, -0.42f), 0.05f, 0.05f, gold).Hard().Shining();
        }
        s.Ball("root", new(0, 0.98f, 0), 0.36f, cream).Squashed(1, 1, 4).Carving();
        s.Limb("root", new(-0.4f, -0.62f, -0.1f), new(0.4f, -0.62f, -0.1f), 0.12f, 0.12f, 0x7A4426).Hard();
        s.Gem("root", new(0, -0.16f, -0.42f), 0.17f, 0xD8263A).Hard().Shining();
    });

    public static readonly Portrait Check = Flat("check", (128, 128), 44, s =>
    {
        s.Limb("root", new(-0.6f, 0, 0), new(-0.15f, -0.5f, 0), 0.2f, 0.2f, 0x6FD070).Soft(0.06f);
        s.Limb("root", new(-0.15f, -0.5f, 0), new(0.7f, 0.55f, 0), 0.2f, 0.2f, 0x6FD070).Soft(0.06f);
    });

    /// <summary>A key of the keyboard, of any width. The letter is written on it.</summary>
    public static readonly Portrait Key = Flat("key", (144, 144), 26, s =>
    {
        s.Box("root", new(0, -0.08f, 0.1f), new(0.98f, 0.9f, 0.5f), 0.3f, 0x9C8A66).Squashed(1, 1, 0.4f).Hard();
        s.Box("root", new(0, 0.08f, 0), new(0.94f, 0.84f, 0.5f), 0.28f, cream).Squashed(1, 1, 0.4f).Hard();
    });
    public static readonly Area KeyCore = new(60, 60, 24, 24);

    public static readonly Portrait SpaceBar = Flat("space-bar", (192, 96), 12, s =>
    {
        Vector3[] line = [new(-1.5f, 0.4f, 0), new(-1.5f, -0.4f, 0), new(1.5f, -0.4f, 0), new(1.5f, 0.4f, 0)];
        for (var i = 1; i < line.Length; i++) s.Limb("root", line[i - 1], line[i], 0.2f, 0.2f, Skin.Ink).Hard();
    });

    /// <summary>Open in the middle, so that one sees what it is put on.</summary>
    public static readonly Portrait Aim = Flat("aim", (192, 192), 100, s =>
    {
        void Sights(float z, float radius, Colour colour)
        {
            s.Ring("root", new(0, 0, z), 0.74f, radius, colour).Turned(90, 0, 0).Soft(0.02f);
            foreach (var way in (Vector3[])[Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY])
                s.Limb("root", way * 0.86f + new Vector3(0, 0, z), way * 0.5f + new Vector3(0, 0, z), radius, radius * 0.6f, colour).Soft(0.02f);
        }
        Sights(0.2f, 0.14f, blue);
        Sights(0, 0.085f, 0xFFD45E);
    });

    /// <summary>Asks for a swipe. It points up.</summary>
    public static readonly Portrait Swipe = Flat("swipe", (256, 256), 210, s =>
    {
        void Arrow(float z, float radius, Colour colour)
        {
            s.Limb("root", new(0, -0.72f, z), new(0, 0.5f, z), radius * 0.4f, radius, colour).Soft(0.05f);
            foreach (var side in (float[])[-1, 1]) s.Limb("root", new(0, 0.66f, z), new(0.46f * side, 0.16f, z), radius, radius, colour).Soft(0.05f);
        }
        Arrow(0.2f, 0.2f, blue);
        Arrow(0, 0.13f, 0xFFD45E);
    });

    static Shape Line(Sculptor s, float z, float radius, Colour colour) =>
        s.Limb("root", new(-0.32f, 0, z), new(0.32f, 0, z), radius, radius, colour).Squashed(1, 1, 0.3f).Hard();

    static Portrait Flat(string name, (int, int) pixels, float shownAt, Action<Sculptor> describe) =>
        new(name, describe) { IsFlat = true, Height = 2.1f, Pixels = pixels, ShownAt = shownAt };
}
