/*
 * Draws the letters of titles from strokes and places them as sprites. Strokes gives the points of
 * a character; Letter turns them into a portrait, with a broad stone layer behind a narrow gold
 * one; and Letters keeps one portrait for each character in Known. Write looks a portrait up and,
 * for an accented letter, joins the bare letter and its mark. Room tells how far a line of text
 * advances, from the same points. Callers should ask CanWrite first and deal with spaces
 * themselves.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>Sculpted capitals: gold on blue stone, thicker at the ends of each stroke as if they were carved.</summary>
public static class Alphabet
{
    /// <summary>
    /// The place of a character here is also its place in Letters. One added here needs a case in
    /// Strokes as well, or the exception there stops the whole class from initialising.
    /// </summary>
    const string Known = "ABCDEFGHIJKLMNOPQRSTUVWXYZßŒ!?¡¿’-" + Marks, Marks = "`´^¨~¸";

    // Letters that have a mark, each above its bare one and the mark.
    const string
        Marked = "ÀÈÌÒÙÁÉÍÓÚÂÊÎÔÛÄËÏÖÜÑÇ",
        Bare   = "AEIOUAEIOUAEIOUAEIOUNC",
        Theirs = "`````´´´´´^^^^^¨¨¨¨¨~¸";

    /// <summary>What French has before ! and ?.</summary>
    const char NarrowSpace = '\u202F';

    /// <summary>
    /// Unit turns letter units into scene units: 112 / 100 / 1.5 is about 0.747, the height of a
    /// capital. Seen is larger than 1 to leave room for the thickness of the strokes.
    /// </summary>
    const float Seen = 1.5f, ShownAt = 112, Unit = ShownAt / 100 / Seen;

    static readonly Colour gold = 0xE2A63C, amber = 0xBC6A20, stone = 0x1C284A;

    /// <summary>
    /// Filled when the class is first used, which already measures every character through Width.
    /// </summary>
    public static readonly Portrait[] Letters = [.. Known.Select(Letter)];

    /// <summary>
    /// Spaces count as writable though they have no portrait: Room gives them a width, but Write
    /// would look them up at index -1 and throw.
    /// </summary>
    public static bool CanWrite(char letter) => letter is ' ' or NarrowSpace || Known.Contains(letter) || Marked.Contains(letter);

    /// <summary>Whether it is higher than others, with dots or an accent.</summary>
    public static bool IsHigh(char letter) => Marked.IndexOf(letter) is >= 0 and var i && Theirs[i] != '¸';

    /// <summary>A letter around its middle.</summary>
    public static SceneObject Write(char letter, Vector3 at)
    {
        var piece = new SceneObject($"{letter}", at) { new SpriteView(Of(BareOf(letter))) };
        if (Marked.IndexOf(letter) is >= 0 and var i)
        {
            // Letter and mark are both centred on a height of 0.5, so this is a shift from there.
            // An acute drawn from 0.46 to 0.58 lands at 1.28 to 1.40, over the capital's 1; the
            // cedilla goes from 0.4 to 0.6 down to -0.28 to -0.08, under the foot.
            var height = Unit * (Theirs[i] == '¸' ? -0.68f : 0.82f);
            // As a child the mark moves with its letter. The tiny z keeps the two sprites off the
            // same plane.
            piece.Add(new SceneObject("Mark", at: new(0, height, 0.0005f)) { new SpriteView(Of(Theirs[i])) });
        }
        return piece;
    }

    /// <summary>What a letter takes of its line, with the room around it. Capitals are 0.75 high.</summary>
    public static float Room(char letter) => Unit * letter switch
    {
        NarrowSpace => 0.18f,
        ' ' => 0.4f,
        _ => Width(BareOf(letter)) + 0.36f,
    };

    /// <summary>
    /// Takes bare characters and marks; an accented letter must go through BareOf first, since it
    /// isn't in Known.
    /// </summary>
    static Portrait Of(char letter) => Letters[Known.IndexOf(letter)];

    /// <summary>
    /// Marked, Bare and Theirs are read at the same index and must stay equally long. Ñ is at 20,
    /// where Bare has N and Theirs has ~.
    /// </summary>
    static char BareOf(char letter) => Marked.IndexOf(letter) is >= 0 and var i ? Bare[i] : letter;

    static float Width(char letter) => Strokes(letter).Max(line => line.Max(p => p.X));

    static Portrait Letter(char letter) => new($"title-{letter}", s =>
    {
        // The stone lies 0.12 further back but is thicker: its front reaches z = -0.07 and the
        // gold's -0.115. The gold thus stands proud, with a stone rim of 0.075 around it.
        foreach (var line in Strokes(letter)) Stroke(s, line, 0.12f, 0.19f, stone);
        s.Detail(0.01f, () =>
        {
            foreach (var line in Strokes(letter)) Stroke(s, line, 0, 0.115f, gold);
            // Tints the lower part amber up to about y = 0.3, fading softly. It follows the gold
            // strokes because it paints on them.
            s.Box("root", new(0, -0.6f, 0), new(3, 0.9f, 3), 0, amber).Painting().Soft(0.5f).Shining(0.6f);
        });
    })
    {
        // With the middle at 0.5 and a height of 1.5, the view runs from -0.25 to 1.25, which
        // holds the thickest stroke ends at -0.225 and 1.225. The width has the same scale plus
        // 0.56 of margin: for H, 256 * 1.26 / 1.5 gives 215 pixels.
        Yaw = 180, Pitch = 0, Middle = new(Width(letter) / 2, 0.5f, 0), Height = Seen,
        Pixels = ((int)(256 * (Width(letter) + 0.56f) / Seen), 256), ShownAt = ShownAt, Sheet = new("titles"),
    };

    static void Stroke(Sculptor s, Vector2[] line, float depth, float radius, Colour colour)
    {
        Vector3 At(Vector2 point) => new(point, depth);
        // Three points make one even curve. Anything else is taken as a straight line of two
        // points.
        if (line.Length == 3)
        {
            s.Strand("root", At(line[0]), At(line[1]), At(line[2]), radius, radius, colour).Hard().Shining(0.6f);
            return;
        }
        var middle = At((line[0] + line[1]) / 2);
        // Only long strokes swell at their ends. A stem of length 1 goes from 0.115 to 0.15 in
        // gold, while the bar of the A, 0.52 long, stays even; on short strokes the two ends would
        // run together.
        var ends = Vector2.Distance(line[0], line[1]) > 0.55f ? radius + 0.035f : radius;
        // Two halves, each narrowing from its end to the shared middle, give the carved waist.
        foreach (var end in line) s.Limb("root", At(end), middle, ends, radius, colour).Hard().Shining(0.6f);
    }

    /// <summary>A line of two points is straight; of three, the one in the middle bends it. Letters are one unit high.</summary>
    static Vector2[][] Strokes(char letter) => letter switch
    {
        'A' => [[new(0, 0), new(0.41f, 1)], [new(0.41f, 1), new(0.82f, 0)], [new(0.15f, 0.28f), new(0.67f, 0.28f)]],
        'B' => [.. Stem, .. Bowl(0.6f, 1, 0.53f), .. Bowl(0.7f, 0.53f, 0)],
        'C' => [.. LeftHalf, [new(0.44f, 1), new(0.62f, 1), new(0.74f, 0.87f)], [new(0.44f, 0), new(0.62f, 0), new(0.74f, 0.13f)]],
        'D' => [.. Stem, .. Bowl(0.8f, 1, 0)],
        'E' => [.. Strokes('F'), [new(0, 0), new(0.58f, 0)]],
        'F' => [.. Stem, [new(0, 1), new(0.58f, 1)], [new(0, 0.5f), new(0.48f, 0.5f)]],
        'G' => [.. LeftHalf, [new(0.44f, 1), new(0.62f, 1), new(0.74f, 0.89f)], [new(0.44f, 0), new(0.8f, 0), new(0.8f, 0.44f)], [new(0.8f, 0.44f), new(0.48f, 0.44f)]],
        'H' => [.. Stem, [new(0.7f, 0), new(0.7f, 1)], [new(0.1f, 0.5f), new(0.6f, 0.5f)]],
        'I' => Stem,
        'J' => [[new(0.5f, 1), new(0.5f, 0.3f)], [new(0.5f, 0.3f), new(0.5f, 0), new(0.24f, 0)], [new(0.24f, 0), new(0.04f, 0), new(0, 0.18f)]],
        'K' => [.. Stem, [new(0.06f, 0.46f), new(0.64f, 1)], [new(0.18f, 0.54f), new(0.68f, 0)]],
        'L' => [.. Stem, [new(0, 0), new(0.56f, 0)]],
        'M' => [[new(0, 0), new(0.07f, 1)], [new(0.07f, 1), new(0.5f, 0.3f)], [new(0.5f, 0.3f), new(0.93f, 1)], [new(0.93f, 1), new(1, 0)]],
        'N' => [.. Stem, [new(0, 1), new(0.7f, 0)], [new(0.7f, 0), new(0.7f, 1)]],
        'O' => [.. LeftHalf, [new(0.44f, 1), new(0.88f, 1), new(0.88f, 0.5f)], [new(0.88f, 0.5f), new(0.88f, 0), new(0.44f, 0)]],
        'P' => [.. Stem, .. Bowl(0.66f, 1, 0.42f)],
        'Q' => [.. Strokes('O'), [new(0.55f, 0.28f), new(0.9f, -0.02f)]],
        'R' => [.. Stem, .. Bowl(0.66f, 1, 0.48f), [new(0.3f, 0.48f), new(0.72f, 0)]],
        'S' =>
        [
            [new(0.6f, 0.9f), new(0.48f, 1), new(0.32f, 1)], [new(0.32f, 1), new(0.02f, 1), new(0.02f, 0.76f)], [new(0.02f, 0.76f), new(0.02f, 0.58f), new(0.32f, 0.51f)],
            [new(0.32f, 0.51f), new(0.64f, 0.44f), new(0.64f, 0.25f)], [new(0.64f, 0.25f), new(0.64f, 0), new(0.32f, 0)], [new(0.32f, 0), new(0.12f, 0), new(0, 0.12f)],
        ],
        'T' => [[new(0, 1), new(0.74f, 1)], [new(0.37f, 0.96f), new(0.37f, 0)]],
        'U' =>
        [
            [new(0, 1), new(0, 0.46f)], [new(0, 0.46f), new(0, 0), new(0.36f, 0)], [new(0.36f, 0), new(0.72f, 0), new(0.72f, 0.46f)], [new(0.72f, 0.46f), new(0.72f, 1)],
        ],
        'V' => [[new(0, 1), new(0.4f, 0)], [new(0.4f, 0), new(0.8f, 1)]],
        'W' => [[new(0, 1), new(0.28f, 0)], [new(0.28f, 0), new(0.56f, 0.75f)], [new(0.56f, 0.75f), new(0.84f, 0)], [new(0.84f, 0), new(1.12f, 1)]],
        'X' => [[new(0, 0), new(0.74f, 1)], [new(0, 1), new(0.74f, 0)]],
        'Y' => [[new(0, 1), new(0.38f, 0.48f)], [new(0.76f, 1), new(0.38f, 0.48f)], [new(0.38f, 0.48f), new(0.38f, 0)]],
        'Z' => [[new(0, 1), new(0.68f, 1)], [new(0.68f, 1), new(0, 0)], [new(0, 0), new(0.68f, 0)]],
        'ß' =>
        [
            [new(0, 0), new(0, 0.68f)], [new(0, 0.68f), new(0, 1), new(0.3f, 1)], [new(0.3f, 1), new(0.6f, 1), new(0.6f, 0.78f)],
            [new(0.6f, 0.78f), new(0.6f, 0.58f), new(0.34f, 0.56f)], .. Bowl(0.72f, 0.56f, 0)[1..3], [new(0.29f, 0), new(0.24f, 0)],
        ],
        'Œ' =>
        [
            .. LeftHalf, [new(0.44f, 1), new(1.06f, 1)], [new(0.44f, 0), new(1.06f, 0)], [new(0.52f, 0), new(0.52f, 1)], [new(0.52f, 0.5f), new(0.96f, 0.5f)],
        ],
        '!' => [[new(0.02f, 1), new(0.02f, 0.42f)], [new(0.02f, 0.02f), new(0.02f, 0)]],
        '?' =>
        [
            [new(0, 0.84f), new(0.04f, 1), new(0.28f, 1)], [new(0.28f, 1), new(0.58f, 1), new(0.58f, 0.78f)],
            [new(0.58f, 0.78f), new(0.58f, 0.6f), new(0.28f, 0.4f)], [new(0.28f, 0.02f), new(0.28f, 0)],
        ],
        '¡' or '¿' => Turned(Strokes(letter == '¡' ? '!' : '?')),
        '’' => [[new(0.06f, 1), new(0, 0.8f)]],
        '-' => [[new(0, 0.45f), new(0.34f, 0.45f)]],

        // Marks are drawn half way up.
        '`' => [[new(0, 0.58f), new(0.2f, 0.46f)]],
        '´' => [[new(0.2f, 0.58f), new(0, 0.46f)]],
        '^' => [[new(0, 0.46f), new(0.19f, 0.6f)], [new(0.19f, 0.6f), new(0.38f, 0.46f)]],
        '¨' => [[new(0, 0.5f), new(0, 0.52f)], [new(0.4f, 0.5f), new(0.4f, 0.52f)]],
        '~' => [[new(0, 0.46f), new(0.1f, 0.64f), new(0.22f, 0.52f)], [new(0.22f, 0.52f), new(0.34f, 0.4f), new(0.44f, 0.58f)]],
        '¸' => [[new(0.12f, 0.6f), new(0.26f, 0.46f), new(0, 0.4f)]],
        _ => throw new ArgumentException($"Nobody has drawn the letter {letter}."),
    };

    /// <summary>
    /// Turns a sign by half a circle within its own width, so that x still starts at 0 or above.
    /// For ?, 0.58 wide, the start at (0, 0.84) goes to (0.58, 0.16), and the dot ends up on top.
    /// </summary>
    static Vector2[][] Turned(Vector2[][] strokes)
    {
        var width = strokes.Max(static line => line.Max(static p => p.X));
        return [.. strokes.Select(line => line.Select(p => new Vector2(width - p.X, 1 - p.Y)).ToArray())];
    }

    static Vector2[][] Stem => [[new(0, 0), new(0, 1)]];
    /// <summary>
    /// Two quarter curves that meet at (0, 0.5). Letters that use them go on from x = 0.44, so a
    /// change here must be carried into C, G, O and Œ.
    /// </summary>
    static Vector2[][] LeftHalf => [[new(0.44f, 1), new(0, 1), new(0, 0.5f)], [new(0, 0.5f), new(0, 0), new(0.44f, 0)]];

    /// <summary>
    /// The round part of B, D, P and R: a straight piece, two curves and a straight piece back to
    /// the stem. For Bowl(0.6, 1, 0.53) the curves begin at x = 0.24 and are widest at y = 0.765.
    /// Keep the order of the four strokes, since ß takes the two curves alone with [1..3].
    /// </summary>
    static Vector2[][] Bowl(float width, float top, float bottom)
    {
        var (bend, middle) = (width * 0.4f, (top + bottom) / 2);
        return
        [
            [new(0, top), new(bend, top)], [new(bend, top), new(width, top), new(width, middle)],
            [new(width, middle), new(width, bottom), new(bend, bottom)], [new(bend, bottom), new(0, bottom)],
        ];
    }
}
