namespace Workshop;

/// <summary>
/// Joins what the translators write, a file for each language, into the documents that the game reads: one for everywhere and
/// one for each world, with a block for each language.
/// </summary>
static class Texts
{
    const string Block = "<locale ", BlockEnd = "</locale>";

    public static void Join(string folder, IEnumerable<string> files)
    {
        foreach (var document in files.Order(StringComparer.Ordinal).GroupBy(Path.GetFileName))
        {
            // English lies highest, and the others come into its file.
            string[] languages = [.. document.OrderBy(static file => file.Count(static c => c is '/' or '\\'))];
            var (english, blocks) = Read(languages[0]);
            var others = languages.Skip(1).Select(Read).Select(static other => "\n" + other.Text[other.Blocks]);
            // The programs that were built before may share the old file.
            var joined = Path.Combine(folder, document.Key!);
            File.Delete(joined);
            File.WriteAllText(joined, english[..blocks.End] + string.Concat(others) + english[blocks.End..]);
        }
    }

    static (string Text, Range Blocks) Read(string file)
    {
        var text = File.ReadAllText(file);
        var (begin, end) = (text.IndexOf(Block, StringComparison.Ordinal), text.LastIndexOf(BlockEnd, StringComparison.Ordinal));
        if (begin < 0 || end < begin) throw new InvalidDataException($"{file} has no {Block}id=\"...\"> that ends.");
        return (text, begin..(end + BlockEnd.Length));
    }
}
