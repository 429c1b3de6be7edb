using System.Diagnostics;
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Looks at a screen as players with other monitors and wordier languages will see it.</summary>
public static class Looks
{
    const float Tolerance = 0.02f, SmallestShare = 0.6f;

    // All fit the screen that tests are given.
    static readonly (string Name, int Width, int Height)[] monitors = [("4x3", 960, 720), ("21x9", 1260, 540), ("16x9", 1280, 720)];

    /// <summary>
    /// Shows an open screen at 4:3, 21:9 and 16:9 with texts half as long again, and then in every language. It fails where a
    /// text leaves its box, its panel or the screen, covers another, or gets too small to read. In a window it leaves
    /// pictures/NAME.png of the screen as it is, and NAME-4x3.png, NAME-de.png and so on.
    /// </summary>
    public static void CheckLooks(this TestGame game, SceneObject screen, string name)
    {
        Assert.True(screen.IsActive, $"{screen} is not shown.");
        game.Frames(8);
        (game as PlayedGame)?.TakePicture(name);
        var texts = screen.GetAllBelow<IText>().Select(static text => (Field: text, English: text.Words)).ToArray();
        var problems = Problems(screen).ToList();
        foreach (var (field, english) in texts) field.Words = Longer(english);
        foreach (var (monitor, width, height) in monitors)
        {
            Resize(game, width, height);
            game.Frames(8);
            (game as PlayedGame)?.TakePicture($"{name}-{monitor}");
            problems.AddRange(Problems(screen).Select(problem => $"At {monitor}, {problem}"));
        }
        foreach (var (field, english) in texts) field.Words = english;
        problems.AddRange(ProblemsAbroad(game, screen, name));
        Assert.True(problems.Count == 0, $"{name}:\n{string.Join('\n', problems)}");
    }

    /// <summary>The desktop takes its own time to do it. What a page counts in seconds must not run out meanwhile.</summary>
    static void Resize(TestGame game, int width, int height)
    {
        const int Patience = 60;
        if (game.Host is HeadlessHost headless) headless.Size = (width, height);
        else Raylib_cs.Raylib.SetWindowSize(width, height);
        for (var waited = Stopwatch.StartNew(); (Screen.Width, Screen.Height) != (width, height); game.Frames(1, seconds: 0))
            Assert.True(waited.Elapsed.TotalSeconds < Patience, $"The window never became {width} by {height}.");
    }

    /// <summary>The same with the texts as they are, in every language.</summary>
    public static void CheckLanguages(this TestGame game, SceneObject screen, string name)
    {
        Assert.True(screen.IsActive, $"{screen} is not shown.");
        game.Frames(8);
        string[] problems = [.. Problems(screen), .. ProblemsAbroad(game, screen, name)];
        Assert.True(problems.Length == 0, $"{name}:\n{string.Join('\n', problems)}");
    }

    static List<string> ProblemsAbroad(TestGame game, SceneObject screen, string name)
    {
        var texts = screen.GetAllBelow<IText>().Select(static text => (Field: text, English: text.Words)).ToArray();
        var problems = new List<string>();
        // In a window there are pictures of the wordiest and of the one with other letters, whose titles have to hop in first.
        var inWindow = game.Host is WindowHost;
        foreach (var language in inWindow ? ["de", "zh_Hans"] : Tongues.Others)
        {
            foreach (var (field, english) in texts) field.Words = Tongues.Translate(english, language);
            game.Frames(inWindow ? 40 : 3, inWindow ? TestGame.FrameTime : 0.0001);
            (game as PlayedGame)?.TakePicture($"{name}-{language}");
            problems.AddRange(Problems(screen).Select(problem => $"In {language}, {problem}"));
        }
        foreach (var (field, english) in texts) field.Words = english;
        game.Frames(2, seconds: 0.0001);
        return problems;
    }

    /// <summary>What is wrong with the texts that are shown now.</summary>
    public static IEnumerable<string> Problems(SceneObject screen)
    {
        var camera = UIManager.Instance.UICamera!;
        var half = new Vector2(camera.Aspect, 1) * camera.FlatHalfHeight;
        var seen = new List<(string Words, (Vector2 Min, Vector2 Max) Place)>();
        foreach (var text in screen.GetAllBelow<IText>())
        {
            if (text is not Component { IsOn: true, Owner: var owner } || string.IsNullOrWhiteSpace(text.Words)) continue;
            var (said, place) = ($"\"{text.Words}\" ({owner.Parent}/{owner})", InWorld(owner, text.GetTextBounds()));
            // A paragraph in a box shrinks with its object.
            var share = text.Shrunk * (text.Wraps && owner.Get<UITextBox>() != null ? owner.LocalScale.X : 1);
            if (share < SmallestShare) yield return $"{said} has shrunk to {share:P0}.";
            if (!Holds(InWorld(owner, text.Box), place)) yield return $"{said} leaves its box.";
            if (PanelOf(owner) is { Size: var size } panel && !Holds(InWorld(panel.Owner, new(-size.X / 2, -size.Y / 2, size.X, size.Y)), place))
                yield return $"{said} leaves the panel {panel.Owner}.";
            if (owner.GetAbove<Mask>() is { } mask && !Holds(InWorld(mask.Owner, mask.Area), place)) continue;
            if (!Holds((-half, half), place)) yield return $"{said} leaves the screen.";
            // The same words twice are a text and its shade.
            foreach (var other in seen.Where(other => other.Words != text.Words && Overlap(other.Place, place)))
                yield return $"{said} covers \"{other.Words}\".";
            seen.Add((text.Words, place));
        }
    }

    /// <summary>Numbers and signs are as long in every language.</summary>
    static string Longer(string text) => text.Count(char.IsLetter) < 3 ? text : $"{text} {text[..(text.Length / 2 - 1)]}";

    /// <summary>What is pinned to a panel may stand out of it, and a list shows only a part of its rows.</summary>
    static UIBox? PanelOf(SceneObject? owner) => owner?.Get<UIBox>() switch
    {
        { Backs.Count: > 0 } panel => panel,
        null or { Straddles: true } or UIListBox => null,
        _ => PanelOf(owner.Parent),
    };

    static (Vector2 Min, Vector2 Max) InWorld(SceneObject owner, Area area) =>
        (owner.PointToWorld(new(area.X, area.Y, 0)).AsVector2(), owner.PointToWorld(new(area.Right, area.Top, 0)).AsVector2());

    static bool Holds((Vector2 Min, Vector2 Max) outer, (Vector2 Min, Vector2 Max) inner) =>
        Vector2.Min(inner.Min - outer.Min, outer.Max - inner.Max) is { X: >= -Tolerance, Y: >= -Tolerance };

    static bool Overlap((Vector2 Min, Vector2 Max) a, (Vector2 Min, Vector2 Max) b) =>
        Vector2.Min(a.Max, b.Max) - Vector2.Max(a.Min, b.Min) is { X: > 3 * Tolerance, Y: > 3 * Tolerance };
}
