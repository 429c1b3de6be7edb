using Engine;
using Workshop;

namespace Content;

/// <summary>What signs and texts lie on: dark blue with a thin gold edge, and parchment to read.</summary>
public static class Frames
{
    static readonly Colour gold = 0xE0AC4C, blue = 0x1E2A47, litBlue = 0x364C84, wine = 0x7A2B33, litWine = 0xA2383E, paper = 0xD8BC84, brown = 0x8A5E34;

    public static readonly Portrait Button = Disc("button", blue), LitButton = Disc("button-lit", litBlue);
    public static readonly Portrait RedButton = Disc("red-button", wine), LitRedButton = Disc("red-button-lit", litWine);

    /// <summary>How much of their border panels keep, in pixels of their sprites.</summary>
    public static readonly Area PanelCore = new(68, 68, 8, 8), PlateCore = new(92, 70, 8, 4);

    public static readonly Portrait Panel = Sheet("panel", gold, blue);
    public static readonly Portrait Parchment = Sheet("parchment", brown, paper);

    /// <summary>For an entry of a list, and for the one that is chosen.</summary>
    public static readonly Portrait Tile = Sheet("tile", 0x2C3B60, 0x263455), LitTile = Sheet("tile-lit", gold, litBlue);

    /// <summary>For a line of text, a number or a wide button.</summary>
    public static readonly Portrait Plate = Pill("plate", blue), LitPlate = Pill("plate-lit", litBlue);
    public static readonly Portrait RedPlate = Pill("red-plate", wine), LitRedPlate = Pill("red-plate-lit", litWine);

    /// <summary>For the large buttons of menus.</summary>
    public static readonly Portrait Plaque = Tablet("plaque", 0x223058), LitPlaque = Tablet("plaque-lit", 0x41599C);
    public static readonly Portrait RedPlaque = Tablet("red-plaque", wine), LitRedPlaque = Tablet("red-plaque-lit", litWine);

    /// <summary>An open frame. What fills the bar lies behind it.</summary>
    public static readonly Portrait Bar = new("bar", s =>
    {
        s.Box("root", default, new(1, 1, 0.5f), 0.5f, gold).Squashed(1, 1, 0.4f).Hard().Shining(0.4f);
        s.Box("root", default, new(0.8f, 0.8f, 2), 0.3f, gold).Carving().Hard();
    })
    { IsFlat = true, Height = 2.1f, Pixels = (96, 96), ShownAt = 24 };
    public static readonly Area BarCore = new(44, 44, 8, 8), FillCore = new(12, 44, 8, 8);

    /// <summary>Lies around what a key would press.</summary>
    public static readonly Portrait Choice = new("choice", s =>
    {
        s.Ball("root", new(0, 0, 0.1f), 1, 0x101A33).Squashed(1, 1, 0.3f).Hard().Shining(0);
        s.Ball("root", default, 0.94f, 0xFFF7DC).Squashed(1, 1, 0.3f).Hard().Shining(0);
        s.Ball("root", default, 0.8f, 0xFFF7DC).Squashed(1, 1, 3).Carving().Hard();
    })
    { IsFlat = true, Height = 2.1f, Pixels = (192, 192), ShownAt = 64 };
    public static readonly Area ChoiceCore = new(92, 92, 8, 8);

    /// <summary>White, so that each bar can colour it. It is as wide as one likes.</summary>
    public static readonly Portrait Fill = new("bar-fill", s => s.Limb("root", new(-3, 0, 0), new(3, 0, 0), 1.15f, 1.15f, 0xF4F4F4).Squashed(1, 1, 0.5f).Hard().Shining(0.2f))
    { IsFlat = true, Height = 2, Pixels = (32, 96), ShownAt = 20 };

    /// <summary>What one holds to move a list.</summary>
    public static readonly Portrait Grip = new("grip", s => s.Limb("root", new(0, -1, 0), new(0, 1, 0), 0.9f, 0.9f, gold).Squashed(1, 1, 0.5f).Hard().Shining(0.4f))
    { IsFlat = true, Height = 4, Pixels = (48, 96), ShownAt = 28 };
    public static readonly Area GripCore = new(0, 44, 48, 8);

    static Portrait Disc(string name, Colour face) => new(name, s =>
    {
        s.Ball("root", new(0, 0, 0.1f), 0.98f, gold).Squashed(1, 1, 0.3f).Hard().Shining(0.4f);
        s.Ball("root", default, 0.9f, face).Squashed(1, 1, 0.3f).Hard().Shining(0.2f);
    })
    { IsFlat = true, Height = 2.1f, Pixels = (360, 360), ShownAt = 100 };

    static Portrait Sheet(string name, Colour edge, Colour face) => new(name, s =>
    {
        s.Box("root", new(0, 0, 0.1f), new(1, 1, 0.6f), 0.55f, edge).Squashed(1, 1, 0.3f).Hard().Shining(0.4f);
        s.Box("root", default, new(0.9f, 0.9f, 0.6f), 0.46f, face).Squashed(1, 1, 0.3f).Hard().Shining(0);
    })
    { IsFlat = true, Height = 2.1f, Pixels = (144, 144), ShownAt = 48 };

    static Portrait Tablet(string name, Colour face) => new(name, s =>
    {
        Shape Line(float z, float radius, Colour colour) => s.Limb("root", new(-0.94f, 0, z), new(0.94f, 0, z), radius, radius, colour).Squashed(1, 1, 0.3f).Hard();
        Line(0.05f, 0.37f, gold).Shining(0.4f);
        Line(0, 0.32f, face).Shining(0.15f);
        s.BothSides((_, side) => s.Gem("root", new(1.28f * side, 0, -0.06f), 0.12f, gold).Squashed(0.9f, 1.2f, 0.6f).Hard().Shining());
    })
    { IsFlat = true, Height = 0.8f, Pixels = (676, 192), ShownAt = 80, Sheet = new("titles") };

    static Portrait Pill(string name, Colour face) => new(name, s =>
    {
        Shape Line(float z, float radius, Colour colour) => s.Limb("root", new(-0.32f, 0, z), new(0.32f, 0, z), radius, radius, colour).Squashed(1, 1, 0.3f).Hard();
        Line(0.1f, 0.98f, gold).Shining(0.4f);
        Line(0, 0.88f, face).Shining(0.2f);
    })
    { IsFlat = true, Height = 2.1f, Pixels = (192, 144), ShownAt = 48 };
}
