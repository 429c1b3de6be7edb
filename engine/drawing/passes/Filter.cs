namespace Engine;

/// <summary>
/// A finish for pictures instead of models. Each pass is the body of a shader function that returns the colour of a pixel. It
/// may use <c>at</c> (what it was told for this pixel, mostly the place in <c>mainTexture</c>), <c>here</c> (the pixel's place
/// from 0 to 1), <c>pixel</c> (the size of one of the texture's), what <paramref name="values"/> declares and, if the camera
/// keeps them, <c>depthAt(p)</c> in shares of how far it sees and <c>normalAt(p)</c>.
/// </summary>
public sealed class Filter(string name, string values, params string[] passes) : Finish(name)
{
    public enum Share { Zero, One, SrcColor = 0x300, SrcAlpha = 0x302, OneMinusSrcAlpha }

    /// <summary>How much counts of the new colour, and of what was there.</summary>
    public (Share New, Share Old) Blend { get; init; } = (Share.One, Share.Zero);
    /// <summary>The letters of the parts of a colour that it changes.</summary>
    public string Writes { get; init; } = "RGBA";

    /// <summary>Without a window none can.</summary>
    public static bool CanRun => Drawing.IsOpen;

    public override bool IsSupported => CanRun && Passes.ProgramOf(this, 0) != null;

    /// <summary>From lines that begin with "Name", "Blend" and "ColorMask", then its values, then each pass after a line "Pass".</summary>
    public static Filter Parse(string text)
    {
        var parts = text.ReplaceLineEndings("\n").Split("\nPass\n");
        var lines = parts[0].Split('\n').ToList();
        var (name, blend, writes) = (Take("Name "), Take("Blend ").Split(' '), Take("ColorMask "));
        return new(name, string.Join('\n', lines), parts[1..])
        {
            Blend = blend is [var own, var old] ? (Enum.Parse<Share>(own), Enum.Parse<Share>(old)) : (Share.One, Share.Zero),
            Writes = writes,
        };

        string Take(string word)
        {
            var line = lines.Find(l => l.StartsWith(word, StringComparison.Ordinal))
                ?? throw new InvalidDataException($"A filter needs a line \"{word}\".");
            lines.Remove(line);
            return line[word.Length..];
        }
    }

    internal string TextOf(int pass) => $"{values}\nvec4 filtered()\n{{\n{passes[pass]}\n}}\n";
}
