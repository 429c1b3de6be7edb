/*
 * Holds seven emblems as data: two colours and a design that draws on whatever Embosser it is
 * handed. The fields only store the designs; ArtifactPictures runs them on a plate at size 0.6 and
 * EmblemShields on a shield at 0.21, so they hold relative places and radii, with y upwards. A
 * shape's layer is 0 if left out, and must be higher where it is to cover another.
 */
using Engine;

namespace Content;

/// <summary>What an emblem shows: the colour of its field, that of its rim, and a design that reaches from -1 to 1.</summary>
public sealed record Arms(Colour Field, Colour Rim, Action<Embosser> Design)
{
    /// <summary>
    /// These stand above the emblems because static fields are set in the order of the text, and
    /// silver and gold are passed on at once as rims.
    /// </summary>
    static readonly Colour gold = 0xD9A02E, silver = 0xA9B9CC, cream = 0xF0E4C4, dark = 0x1A1C2C;

    public static readonly Arms Wall = new(0x4A4650, silver, e =>
    {
        Colour[] bricks = [0xC4603A, 0xD87C48, 0xA84E32];
        for (var row = 0; row < 4; row++)
        {
            // From the bottom up this gives 2, 2, 3 and 2 bricks; the lowest row is the exception,
            // as the plate narrows there.
            var count = row == 0 ? 2 : 3 - row % 2;
            // Centres the row on 0: two bricks lie at -0.3 and 0.3, three at -0.6, 0 and 0.6, with
            // gaps of 0.08 between them.
            for (var i = 0; i < count; i++) e.Block((i - (count - 1) / 2f) * 0.6f, -0.62f + row * 0.38f, 0.26f, 0.15f, bricks[(i + row * 2) % 3]);
        }
        // Half bricks fill up the top row, again 0.08 away from its two whole ones, which end at
        // 0.56.
        e.Mirrored(x => e.Block(x * 0.75f, 0.52f, 0.11f, 0.15f, bricks[1]));
    });

    public static readonly Arms Wolf = new(0x1F3568, silver, e =>
    {
        Colour fur = 0xB8C0D0;
        e.Line(new(0, 0.15f), new(0, -0.55f), 0.5f, 0.16f, fur);
        e.Mirrored(x =>
        {
            e.Line(new(x * 0.32f, 0.36f), new(x * 0.58f, 0.92f), 0.24f, 0.03f, fur);
            e.Line(new(x * 0.38f, 0.5f), new(x * 0.52f, 0.78f), 0.09f, 0.02f, 0x505870, 1);
            e.Line(new(x * 0.3f, 0.05f), new(x * 0.8f, -0.2f), 0.26f, 0.03f, fur);
            e.Line(new(x * 0.13f, 0.04f), new(x * 0.36f, 0.18f), 0.075f, 0.04f, 0xFFC020, 1.3f).Glowing(0.5f);
        });
        e.Line(new(0, -0.15f), new(0, -0.56f), 0.17f, 0.15f, cream, 1);
        e.Dot(0, -0.56f, 0.12f, dark, 2).Shining();
    });

    public static readonly Arms Healing = new(0x1E7A48, gold, e =>
    {
        // A clover of four hearts.
        foreach (var (x, y) in ((float, float)[])[(1, 0), (-1, 0), (0, 1), (0, -1)])
            e.Mirrored(side => e.Line(new(x * 0.12f, y * 0.12f), new(x * 0.58f + y * side * 0.16f, y * 0.58f + x * side * 0.16f), 0.04f, 0.22f, cream));
        // Covers the inner ends of the strokes, which start 0.12 from the middle.
        e.Dot(0, 0, 0.2f, 0xD8263A, 1).Shining().Glowing(0.2f);
    });

    public static readonly Arms Kelmar = new(0x0F6C80, gold, e =>
    {
        Colour scales = 0x6CE0B0;
        e.Bow(new(0.3f, -0.5f), new(0.7f, 0.65f), new(-0.05f, 0.6f), 0.2f, 0.17f, scales);
        e.Line(new(-0.05f, 0.58f), new(-0.62f, 0.42f), 0.24f, 0.11f, scales);
        // The negative layer puts these spikes behind the scales that they grow from.
        foreach (var (x, y) in ((float, float)[])[(0.25f, 0.98f), (0.65f, 0.8f), (0.85f, 0.42f)]) e.Line(new(x * 0.55f, y * 0.62f), new(x, y), 0.12f, 0.02f, 0xFF8A50, -0.3f);
        e.Dot(-0.15f, 0.62f, 0.07f, dark, 1.2f);
        e.Bow(new(-0.7f, -0.4f), new(-0.45f, 0.25f), new(-0.15f, -0.45f), 0.08f, 0.14f, scales);
        // Each wave is 0.48 wide, as is the step, so they join into one line from -0.72 to 0.72.
        for (var i = -1; i <= 1; i++) e.Bow(new(i * 0.48f - 0.24f, -0.42f), new(i * 0.48f, -0.75f), new(i * 0.48f + 0.24f, -0.42f), 0.075f, 0.075f, cream, 1);
    });

    public static readonly Arms Frisel = new(0x3C86C8, silver, e =>
    {
        e.Line(new(0, 0.05f), new(0, -0.28f), 0.55f, 0.48f, 0xF4F8FF);
        e.Line(new(0, -0.05f), new(0, -0.3f), 0.33f, 0.27f, 0x5C96D0, 1);
        e.Mirrored(x =>
        {
            e.Bow(new(x * 0.4f, 0.3f), new(x * 0.95f, 0.35f), new(x * 0.68f, 0.92f), 0.16f, 0.03f, 0xB8ECFF, 0.4f);
            e.Line(new(x * 0.1f, 0.04f), new(x * 0.25f, 0.12f), 0.07f, 0.05f, 0xFFD83A, 2.2f).Glowing(0.5f);
            e.Line(new(x * 0.15f, -0.42f), new(x * 0.19f, -0.18f), 0.065f, 0.02f, cream, 2.4f);
        });
        e.Line(new(-0.17f, -0.38f), new(0.17f, -0.38f), 0.05f, 0.05f, dark, 2);
    });

    public static readonly Arms Oak = new(0xD8BC84, 0x6B3D20, e =>
    {
        Colour bark = 0x6B3D20;
        e.Line(new(0, -0.72f), new(0, 0.1f), 0.17f, 0.11f, bark);
        e.Mirrored(x =>
        {
            e.Line(new(0, -0.62f), new(x * 0.38f, -0.8f), 0.12f, 0.04f, bark);
            // The leaves overlap, so their layers climb from 0.4 over 0.8 to 1.3, and the golden
            // dots lie above them.
            e.Dot(x * 0.52f, 0.15f, 0.32f, 0x2F7A30, 0.4f);
            e.Dot(x * 0.3f, 0.52f, 0.33f, 0x3F9238, 0.8f);
            e.Dot(x * 0.45f, 0.18f, 0.085f, gold, 1.8f).Shining();
        });
        e.Dot(0, 0.25f, 0.36f, 0x58AC44, 1.3f);
        e.Dot(0.05f, 0.6f, 0.085f, gold, 2.4f).Shining();
    });

    public static readonly Arms Castle = new(0x5A2A86, gold, e =>
    {
        Colour stone = 0xD0CCC4;
        e.Block(0, -0.05f, 0.27f, 0.62f, stone, 0.5f);
        e.Line(new(0, -0.64f), new(0, -0.38f), 0.15f, 0.15f, dark, 1.2f);
        e.Line(new(0, 0.15f), new(0, 0.28f), 0.07f, 0.07f, 0xFFC020, 1.2f).Glowing();
        // The tower ends at 0.57 and these start at 0.53, so that no gap shows.
        for (var i = -1; i <= 1; i++) e.Block(i * 0.27f, 0.68f, 0.085f, 0.15f, stone, 0.5f);
        e.Mirrored(x =>
        {
            e.Block(x * 0.5f, -0.3f, 0.22f, 0.35f, 0xA09CA0);
            foreach (var at in (float[])[0.42f, 0.66f]) e.Block(x * at, 0.12f, 0.07f, 0.11f, 0xA09CA0);
        });
    });
}
