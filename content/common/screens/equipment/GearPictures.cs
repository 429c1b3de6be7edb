using Engine;
using Workshop;

namespace Content;

/// <summary>The signs of the equipment screens, seen from the front as the <see cref="Icons"/>.</summary>
public static class GearPictures
{
    static readonly Colour gold = 0xE0A030, steel = 0xA9B9CC, cream = 0xF4E9CF, leather = 0x7A4426;

    public static readonly Portrait Armour = ArtifactPictures.Of("armour-picture", s => Tunic(s, 0x2460B8, steel));

    /// <summary>On the button of the world's page. It is as large as a sign.</summary>
    public static readonly Portrait Sign = new("equipment-sign", s => Tunic(s, 0x3874D0, steel))
    { IsFlat = true, Height = 2, Pixels = (192, 192), ShownAt = 66 };

    /// <summary>More of something is to be had.</summary>
    public static readonly Portrait Up = new("up-sign", s =>
    {
        s.Limb("root", new(0, -0.55f, 0), new(0, 0.4f, 0), 0.2f, 0.2f, cream).Soft(0.06f);
        s.BothSides((_, x) => s.Limb("root", new(0, 0.55f, 0), new(x * 0.5f, 0.05f, 0), 0.2f, 0.2f, cream).Soft(0.06f));
    })
    { IsFlat = true, Height = 2, Pixels = (96, 96), ShownAt = 56 };

    public static readonly Portrait Padlock = ArtifactPictures.Of("padlock-picture", s =>
    {
        s.Ring("root", new(0, 0.3f, 0.1f), 0.38f, 0.11f, steel).Squashed(1, 1, 1.2f).Turned(90, 0, 0).Hard().Shining();
        s.Box("root", new(0, -0.3f, 0), new(0.62f, 0.5f, 0.25f), 0.16f, gold).Hard().Shining();
        s.Ball("root", new(0, -0.2f, -0.2f), 0.14f, 0x2A1C18).Hard();
        s.Limb("root", new(0, -0.25f, -0.22f), new(0, -0.52f, -0.22f), 0.06f, 0.08f, 0x2A1C18).Hard();
    });

    public static readonly Portrait Tick = ArtifactPictures.Of("tick-picture", s =>
    {
        s.Limb("root", new(-0.62f, -0.02f, 0), new(-0.2f, -0.48f, 0), 0.17f, 0.2f, 0x68D878).Soft(0.05f);
        s.Limb("root", new(-0.2f, -0.48f, 0), new(0.64f, 0.55f, 0), 0.2f, 0.15f, 0x68D878).Soft(0.05f);
    });

    static void Tunic(Sculptor s, Colour cloth, Colour plates)
    {
        s.Limb("root", new(-0.2f, 0.3f, 0), new(0.2f, 0.3f, 0), 0.38f, 0.38f, cloth).Squashed(1, 1, 0.6f).Soft(0.12f);
        s.Limb("root", new(0, 0.1f, 0), new(0, -0.3f, 0), 0.42f, 0.36f, cloth).Squashed(1, 1, 0.6f).Soft(0.12f);
        s.Limb("root", new(0, -0.35f, 0), new(0, -0.8f, 0), 0.36f, 0.56f, cloth).Squashed(1, 1, 0.5f).Soft(0.05f);
        s.Box("root", new(0, -1.3f, 0), new(1, 0.5f, 1), 0, cloth).Carving().Hard();
        s.Ball("root", new(0, 0.76f, -0.1f), 0.24f, 0x1A1C2C).Carving().Soft(0.03f);
        s.Detail(0.01f, () =>
        {
            s.Box("root", new(0, -0.34f, 0), new(0.41f, 0.075f, 0.26f), 0.06f, leather).Hard();
            s.Box("root", new(0, -0.34f, -0.26f), new(0.12f, 0.11f, 0.04f), 0.03f, gold).Hard().Shining();
            s.Limb("root", new(-0.53f, -0.79f, -0.22f), new(0.53f, -0.79f, -0.22f), 0.045f, 0.045f, gold).Hard().Shining();
            s.Strand("root", new(-0.25f, 0.68f, -0.14f), new(0, 0.3f, -0.36f), new(0.25f, 0.68f, -0.14f), 0.05f, 0.05f, gold).Hard().Shining();
            s.Gem("root", new(0, 0.14f, -0.27f), 0.17f, gold).Squashed(0.8f, 1, 0.4f).Hard().Shining();
            s.BothSides((_, x) =>
            {
                s.Ball("root", new(x * 0.66f, 0.26f, -0.05f), 0.25f, plates).Squashed(1, 0.8f, 0.9f).Turned(0, 0, x * -45).Hard().Shining();
                s.Ball("root", new(x * 0.56f, 0.48f, -0.08f), 0.32f, plates).Squashed(1.05f, 0.7f, 0.9f).Turned(0, 0, x * -28).Hard().Shining();
            });
        });
    }
}
