using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>Words in sculpted letters: gold on blue stone, thicker at the ends of each stroke as if they were carved.</summary>
public static class Titles
{
    const float Gap = 0.36f, Seen = 1.5f, ShownAt = 112;
    static readonly Colour gold = 0xD08E2E, stone = 0x1C284A, scales = 0x7A2B33;

    public static readonly Portrait[] Letters = [.. "WYRMBINDE".Select(Letter)];

    /// <summary>A wyrm's tail, to lie below a word.</summary>
    public static readonly Portrait Tail = new("title-tail", s =>
    {
        Vector3 from = new(-3.3f, 0.1f, 0), bend = new(0.4f, -0.7f, 0), to = new(3.1f, 0.16f, 0);
        s.Strand("root", from, bend, to, 0.15f, 0.03f, scales).Hard().Shining(0.5f);
        for (var i = 1; i < 9; i++)
        {
            var at = Vector3.Lerp(Vector3.Lerp(from, bend, i / 10f), Vector3.Lerp(bend, to, i / 10f), i / 10f);
            s.Gem("root", at - new Vector3(0, 0.15f - i * 0.012f, 0), 0.13f - i * 0.008f, gold).Squashed(0.7f, 1, 0.7f).Hard().Shining();
        }
        s.Gem("root", to + new Vector3(0.14f, 0.04f, 0), 0.17f, scales).Squashed(1.4f, 0.8f, 0.5f).Turned(0, 0, 20).Hard().Shining(0.5f);
    })
    { Yaw = 180, Pitch = 0, Middle = new(0, -0.1f, 0), Height = 0.9f, Pixels = (1280, 160), ShownAt = ShownAt * 0.9f / Seen };

    /// <summary>The name of the game, around its middle.</summary>
    public static SceneObject Game(Vector3 at = default)
    {
        var name = Write("WYRMBINDER", at);
        name.Add(new SceneObject("Tail", at: new(0.2f, -0.72f, 0.01f), scale: new(1.35f)) { new SpriteView(Tail) });
        return name;
    }

    /// <summary>A word around its middle. Its capitals are 0.75 high.</summary>
    public static SceneObject Write(string word, Vector3 at = default)
    {
        const float unit = ShownAt / 100 / Seen;
        var title = new SceneObject("Title", at);
        var x = -(word.Sum(Width) + Gap * (word.Length - 1)) / 2;
        foreach (var letter in word)
        {
            // Each letter's stone lies a little over that of the one before.
            title.Add(new SceneObject($"{letter}", at: new((x + Width(letter) / 2) * unit, 0, title.Children.Count * -0.001f)) { new SpriteView(new SpriteName(Name(letter))) });
            x += Width(letter) + Gap;
        }
        return title;
    }

    static string Name(char letter) => $"title-{letter}";
    static float Width(char letter) => Strokes(letter).Max(line => line.Max(p => p.X));

    static Portrait Letter(char letter) => new(Name(letter), s =>
    {
        foreach (var line in Strokes(letter))
        {
            Stroke(s, line, 0.12f, 0.19f, stone);
            Stroke(s, line, 0, 0.115f, gold);
        }
    })
    { Yaw = 180, Pitch = 0, Middle = new(Width(letter) / 2, 0.5f, 0), Height = Seen, Pixels = (288, 256), ShownAt = ShownAt };

    static void Stroke(Sculptor s, Vector2[] line, float depth, float radius, Colour colour)
    {
        Vector3 At(Vector2 point) => new(point, depth);
        if (line.Length == 3)
        {
            s.Strand("root", At(line[0]), At(line[1]), At(line[2]), radius, radius, colour).Hard().Shining(0.6f);
            return;
        }
        var middle = At((line[0] + line[1]) / 2);
        var ends = Vector2.Distance(line[0], line[1]) > 0.55f ? radius + 0.035f : radius;
        foreach (var end in line) s.Limb("root", At(end), middle, ends, radius, colour).Hard().Shining(0.6f);
    }

    /// <summary>A line of two points is straight; of three, the one in the middle bends it. Letters are one unit high.</summary>
    static Vector2[][] Strokes(char letter) => letter switch
    {
        'W' => [[new(0, 1), new(0.28f, 0)], [new(0.28f, 0), new(0.56f, 0.75f)], [new(0.56f, 0.75f), new(0.84f, 0)], [new(0.84f, 0), new(1.12f, 1)]],
        'Y' => [[new(0, 1), new(0.38f, 0.48f)], [new(0.76f, 1), new(0.38f, 0.48f)], [new(0.38f, 0.48f), new(0.38f, 0)]],
        'R' => [.. Stem, .. Bowl(0.66f, 1, 0.48f), [new(0.3f, 0.48f), new(0.72f, 0)]],
        'M' => [[new(0, 0), new(0.07f, 1)], [new(0.07f, 1), new(0.5f, 0.3f)], [new(0.5f, 0.3f), new(0.93f, 1)], [new(0.93f, 1), new(1, 0)]],
        'B' => [.. Stem, .. Bowl(0.6f, 1, 0.53f), .. Bowl(0.7f, 0.53f, 0)],
        'I' => Stem,
        'N' => [.. Stem, [new(0, 1), new(0.7f, 0)], [new(0.7f, 0), new(0.7f, 1)]],
        'D' => [.. Stem, .. Bowl(0.8f, 1, 0)],
        'E' => [.. Stem, [new(0, 1), new(0.58f, 1)], [new(0, 0.5f), new(0.48f, 0.5f)], [new(0, 0), new(0.58f, 0)]],
        _ => throw new InvalidDataException($"Nobody has drawn the letter {letter} yet."),
    };

    static Vector2[][] Stem => [[new(0, 0), new(0, 1)]];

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
