/*
 * Models the small signs for the bow page and the platform switches out of simple solids. Sign
 * gives them a common format, and each portrait hands it a function that adds the shapes to a
 * Sculptor. The height of 2 means that the shapes are laid out between about -1 and 1 around the
 * centre. Both arrows share Shaft and differ in their heads.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Skae;

/// <summary>The signs on the pages of the fire world.</summary>
public static class BowPictures
{
    /// <summary>
    /// Stays above the portraits: static fields are set from top to bottom, and Shaft reads this
    /// one whenever an arrow is modelled.
    /// </summary>
    static readonly Colour cream = 0xFFF3D0;

    public static readonly Portrait Crosshair = Sign("crosshair", s =>
    {
        // The dot ends at 0.14 and the four bars begin at 0.48, which leaves a gap around the
        // centre to see the target through.
        s.Ball("root", default, 0.14f, 0xF02818).Hard().Glowing(0.2f);
        foreach (var way in (Vector3[])[Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY])
            s.Limb("root", way * 0.48f, way * 0.8f, 0.07f, 0.14f, Skin.Gold).Hard().Glowing(0.3f);
    });

    public static readonly Portrait PlainArrow = Sign("plain-arrow", s =>
    {
        Shaft(s);
        s.Limb("root", new(0.36f, 0.36f, 0), new(0.68f, 0.68f, 0), 0.2f, 0.02f, 0xDDE6F0).Hard().Shining();
    });

    public static readonly Portrait ExplosiveArrow = Sign("explosive-arrow-sign", s =>
    {
        Shaft(s);
        // The flame takes the place of the steel tip. It starts near the end of the shaft but
        // rises almost upright, where the tip follows the diagonal.
        s.Limb("root", new(0.34f, 0.3f, 0), new(0.4f, 0.82f, 0), 0.34f, 0.04f, Arrows.Fire).Hard().Glowing(0.6f);
        s.Ball("root", new(0.34f, 0.3f, -0.25f), 0.19f, 0xFFE070).Hard().Glowing(1);
    });

    public static readonly Portrait Jar = Sign("jar-sign", s =>
    {
        s.Limb("root", new(0, -0.55f, 0), new(0, -0.1f, 0), 0.35f, 0.6f, 0xC8683A).Soft(0.05f);
        s.Limb("root", new(0, 0.4f, 0), new(0, 0.62f, 0), 0.24f, 0.24f, 0xC8683A).Soft(0.1f);
        s.Ring("root", new(0, 0.76f, 0), 0.28f, 0.1f, 0xC8683A).Soft(0.03f);
        s.Box("root", default, new(1, 0.15f, 1), 0, 0x2A8C9C).Painting().Hard();
    });

    public static readonly Portrait Bat = Sign("bat-sign", s =>
    {
        s.Limb("root", new(0, -0.25f, 0), new(0, 0.15f, 0), 0.18f, 0.26f, 0x8A66B0).Hard();
        // Runs once for each side with x as 1 or -1, so that ears, eyes and wings are written down
        // once and mirrored.
        s.BothSides((_, x) =>
        {
            s.Limb("root", new(x * 0.13f, 0.33f, 0), new(x * 0.22f, 0.66f, 0), 0.11f, 0.02f, 0x8A66B0).Hard();
            s.Ball("root", new(x * 0.1f, 0.18f, -0.22f), 0.06f, 0xFFE050).Hard().Glowing(1);
            foreach (var tip in (Vector3[])[new(x * 0.36f, -0.4f, 0.1f), new(x * 0.7f, -0.36f, 0.1f), new(x * 0.95f, -0.05f, 0.1f)])
                s.Limb("root", new(x * 0.52f, 0.18f, 0.1f), tip, 0.24f, 0.03f, 0xC868B0).Squashed(1, 1, 0.3f).Soft(0.05f);
        });
    });

    public static readonly Portrait Barrel = Sign("barrel-sign", s =>
    {
        // Stretched to twice its height, the ball reaches 1.32 up and down, beyond the frame, and
        // the boxes carve off its round ends. At the height of the hoops, 0.42, it is still about
        // 0.63 wide from the middle, so hoops of 0.61 lie half sunk in the wood. Here BothSides
        // mirrors up and down.
        s.Ball("root", default, 0.66f, 0xB0703A).Squashed(1, 2, 1).Hard();
        s.BothSides((_, y) =>
        {
            s.Box("root", new(0, y * 1.3f, 0), new(1, 0.5f, 1), 0, 0xB0703A).Carving().Hard();
            s.Ring("root", new(0, y * 0.42f, 0), 0.61f, 0.08f, 0xD8402A).Hard().Shining();
        });
    });

    public static readonly Portrait FirstSwitch = Turning(0), SecondSwitch = Turning(1), ThirdSwitch = Turning(2);

    /// <summary>
    /// Counts from 0 to match TurningPlatforms.Colours, while the picture's name counts from 1:
    /// number 0 becomes turn-platform-1.
    /// </summary>
    static Portrait Turning(int number) => Sign($"turn-platform-{number + 1}", s =>
    {
        var colour = TurningPlatforms.Colours[number];
        s.Ring("root", default, 0.58f, 0.14f, colour).Turned(90, 0, 0).Hard().Glowing(0.2f);
        // Carves the gap out of the ring before the arrowhead is set into it; the other way round
        // the box would cut into the arrowhead too.
        s.Box("root", new(0.6f, -0.22f, 0), new(0.45f, 0.3f, 1), 0, colour).Carving().Hard();
        s.Limb("root", new(0.54f, 0.2f, 0), new(0.6f, -0.26f, 0), 0.27f, 0.03f, colour).Hard().Glowing(0.2f);
    });

    static void Shaft(Sculptor s)
    {
        // Ends at 0.36 on the diagonal, where the heads of both arrows begin. Move this end and
        // the heads must move along.
        s.Limb("root", new(-0.62f, -0.62f, 0), new(0.36f, 0.36f, 0), 0.06f, 0.06f, cream).Hard();
        s.Limb("root", new(-0.55f, -0.55f, 0.05f), new(-0.25f, -0.25f, 0.05f), 0.22f, 0.08f, Arrows.Feather).Squashed(1, 1, 0.3f).Hard();
    }

    static Portrait Sign(string name, Action<Sculptor> shapes) =>
        new(name, shapes) { IsFlat = true, Height = 2, Pixels = (160, 160), ShownAt = 64 };
}
