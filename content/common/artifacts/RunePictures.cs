/*
 * Draws five rune stones, each with its own sign. Rune makes the portrait through
 * ArtifactPictures.Of: it tilts a stone, cuts its corners and then lets the sign draw on the front
 * through an Embosser. The signs use places from about -1 to 1, and their layers settle what
 * covers what.
 */
using Engine;
using Workshop;
using static Content.Spokes;

namespace Content;

/// <summary>The five runes: stones with a sign that glows.</summary>
public static class RunePictures
{
    static readonly Colour gold = 0xF0B838, steel = 0xE0EAF4;

    public static readonly Portrait Fire = Rune("fire", 0x4A2C2C, roll: 5, e =>
    {
        e.Bow(new(0, -0.35f), new(-0.25f, 0.35f), new(0.15f, 0.95f), 0.5f, 0.03f, 0xF05018).Glowing(0.5f);
        e.Bow(new(0.2f, -0.4f), new(0.65f, -0.1f), new(0.55f, 0.42f), 0.32f, 0.03f, 0xF05018).Glowing(0.5f);
        e.Bow(new(-0.2f, -0.4f), new(-0.62f, -0.2f), new(-0.6f, 0.25f), 0.3f, 0.03f, 0xF05018).Glowing(0.5f);
        // The yellow heart needs layer 1 to show before the three red flames, which are all on
        // layer 0.
        e.Bow(new(0, -0.46f), new(0.15f, -0.1f), new(-0.03f, 0.25f), 0.28f, 0.03f, 0xFFD040, 1).Glowing(0.7f);
    });

    public static readonly Portrait Ice = Rune("ice", 0x285890, roll: -6, e =>
    {
        for (var i = 0; i < 6; i++)
        {
            e.Line(default, Way(i, 6) * 0.82f, 0.085f, 0.055f, 0xC8F4FF).Glowing(0.5f);
            // Each twig leaves its arm at 0.46 and runs in the direction of a neighbouring arm,
            // given by i - 1 or i + 1.
            e.Mirrored(side => e.Line(Way(i, 6) * 0.46f, Way(i, 6) * 0.46f + Way(i + side, 6) * 0.26f, 0.06f, 0.04f, 0xC8F4FF).Glowing(0.5f));
        }
        e.Dot(0, 0, 0.17f, Colour.White, 0.6f).Glowing();
    });

    public static readonly Portrait Leech = Rune("leech", 0x38244C, roll: 8, e =>
    {
        // Half a layer up, so that it covers the roots of the two fangs.
        e.Bow(new(-0.66f, 0.72f), new(0, 0.48f), new(0.66f, 0.72f), 0.1f, 0.1f, 0xC03058, 0.5f);
        e.Mirrored(x => e.Bow(new(x * 0.42f, 0.52f), new(x * 0.52f, 0.1f), new(x * 0.36f, -0.15f), 0.17f, 0.02f, 0xF4E9CF));
        e.Line(new(0, 0.12f), new(0, -0.52f), 0.03f, 0.3f, 0xF02040).Shining(0.9f).Glowing(0.4f);
    });

    public static readonly Portrait Fighter = Rune("fighter", 0x6A5640, roll: -4, e => e.Mirrored(x =>
    {
        // Gives the left side (-1) layer 0 and the right side 0.8, so one sword passes over the
        // other. The guards add 0.6: the lower sword's, at 0.6, still stays under the upper blade.
        var layer = x * 0.4f + 0.4f;
        e.Line(new(x * -0.3f, -0.32f), new(x * 0.45f, 0.55f), 0.14f, 0.13f, steel, layer).Shining().Glowing(0.2f);
        // The tip starts with the radius 0.13 at which the blade ends, so the outline has no step.
        e.Line(new(x * 0.45f, 0.55f), new(x * 0.66f, 0.8f), 0.13f, 0.02f, steel, layer).Shining().Glowing(0.2f);
        e.Line(new(x * -0.58f, -0.2f), new(x * -0.16f, -0.56f), 0.07f, 0.07f, gold, layer + 0.6f).Shining();
        e.Line(new(x * -0.36f, -0.38f), new(x * -0.62f, -0.7f), 0.07f, 0.09f, 0xB8322D, layer);
    }));

    public static readonly Portrait Fencer = Rune("fencer", 0x1C5A54, roll: 6, e =>
    {
        e.Bow(new(-0.62f, 0.1f), new(-0.5f, 0.85f), new(0.25f, 0.82f), 0.02f, 0.075f, 0x70F0C8).Glowing(0.6f);
        e.Bow(new(0.68f, 0.4f), new(0.75f, -0.45f), new(0.15f, -0.6f), 0.075f, 0.02f, 0x70F0C8).Glowing(0.6f);
        e.Line(new(-0.25f, -0.32f), new(0.62f, 0.85f), 0.085f, 0.025f, steel, 0.5f).Shining().Glowing(0.3f);
        // Layer 1 lays the guard over the joint of blade and grip, both at 0.5.
        e.Bow(new(-0.56f, -0.25f), new(-0.12f, -0.12f), new(-0.08f, -0.6f), 0.075f, 0.075f, gold, 1).Shining();
        e.Line(new(-0.3f, -0.4f), new(-0.54f, -0.72f), 0.06f, 0.085f, gold, 0.5f).Shining();
    });

    /// <summary>
    /// The roll must not be 0, as its sign decides on which side each chip lies. With 5 the first
    /// is cut at (0.98, 1.02) and turned by 43 degrees; with -6 it is cut at (-0.98, 1.02) and
    /// turned by -32.
    /// </summary>
    static Portrait Rune(string name, Colour stone, float roll, Action<Embosser> sign) => ArtifactPictures.Of("rune-" + name, s =>
    {
        s.Box("root", default, new(0.7f, 0.84f, 0.2f), 0.16f, stone).Turned(0, 0, roll).Hard().Shining(0.15f);
        // Chipped, each at other corners.
        foreach (var (x, y, turn) in ((float, float, float)[])[(0.98f, 1.02f, 38), (-0.98f, -1.1f, 52), (-1.08f, 1.08f, 42), (1.08f, -1.08f, 45)])
            s.Box("root", new(x * MathF.Sign(roll), y, 0), new(0.5f, 0.5f, 1), 0, stone).Turned(0, 0, (turn + roll) * MathF.Sign(roll)).Carving().Soft(0.08f);
        // The stone's face is at -0.2, so the sign starts just before it. It stays upright while
        // the stone is tilted.
        s.Detail(0.01f, () => sign(Embosser.Facing(s, y: 0, z: -0.21f, size: 0.7f)));
    });
}
