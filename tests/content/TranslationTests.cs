/*
 * Reads all translation files once into All, one record for each text with its file, language, key
 * and words, and asks questions of that list. Some tests compare it with other sources: the raw
 * files, the calls in the game's code, the artifacts in its configuration, and the English of the
 * story. Others compare languages with English, or texts of one language with each other.
 * ByLanguage gives the same texts as dictionaries.
 */
using System.Text.RegularExpressions;
using Wyrmbinder;

namespace Tests;

public partial class TranslationTests
{
    record Text(string File, string Language, string Key, string Words);

    /// <summary>
    /// Finds keys that are written as plain strings in the call. A key that is put together or held
    /// in a variable isn't seen, so its absence goes unnoticed by WhatTheGameAsksForIsThere.
    /// </summary>
    [GeneratedRegex(@"GetLocaleString\(""([^""]+)""\)")]
    private static partial Regex AskedFor();

    static readonly string Folder = Path.Combine(Engine.Folders.Game, "texts");

    /// <summary>
    /// Must stay below Folder: static fields are set from top to bottom, and above it Folder would
    /// still be null.
    /// </summary>
    static readonly Text[] All = [.. Directory.GetFiles(Folder, "translations*.xml").SelectMany(Texts)];

    /// <summary>The texts of each language by their keys.</summary>
    internal static IEnumerable<Dictionary<string, string>> ByLanguage =>
        All.GroupBy(static text => text.Language).Select(static texts => texts.ToDictionary(static text => text.Key, static text => text.Words));

    /// <summary>
    /// Goes down from the root to its locales and from there to their texts. The name of a tag is
    /// the key, and its CDATA the words.
    /// </summary>
    static IEnumerable<Text> Texts(string file) =>
        from locale in XMLReader.read(File.ReadAllText(file)).children.SelectMany(root => root.children)
        from text in locale.children
        select new Text(Path.GetFileName(file), locale.GetAttributeAsString("id")!, text.tagName, text.cdata);

    [Theory]
    [InlineData("translations.xml")]
    [InlineData("translations_frisel.xml")]
    [InlineData("translations_kelmar.xml")]
    [InlineData("translations_skae.xml")]
    public void AFileIsReadToItsEnd(string file)
    {
        // The reader never complains: what it can't follow is missing, or lies inside the text before it.
        var written = Regex.Matches(File.ReadAllText(Path.Combine(Folder, file)), @"(?<=<!\[CDATA\[).*?(?=]]>)", RegexOptions.Singleline);
        var read = All.Where(t => t.File == file).ToList();
        // Compares the order and number too, so a text that was dropped or swallowed by its
        // neighbour shows up.
        Assert.Equal(written.Select(m => m.Value), read.Select(t => t.Words));
        Assert.Contains(read, t => t.Language == "en");
    }

    [Fact]
    public void NoTextIsEmpty() => Assert.DoesNotContain(All, t => string.IsNullOrWhiteSpace(t.Words));

    /// <summary>
    /// The same key in two languages is fine. Twice in one language fails, even within one file,
    /// and would also make ToDictionary throw in the tests that use it.
    /// </summary>
    [Fact]
    public void AKeyStandsInOneFileOnly() =>
        Assert.Empty(All.GroupBy(t => (t.Language, t.Key)).Where(g => g.Count() > 1).Select(g => $"{g.Key}: {string.Join(", ", g.Select(t => t.File))}"));

    [Fact]
    public void WhatTheGameAsksForIsThere()
    {
        var inCode = Directory.GetFiles(Path.Combine(Project.Folder(), "wyrmbinder"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(file => AskedFor().Matches(File.ReadAllText(file))).Select(m => m.Groups[1].Value);
        // Each artifact needs two texts under its id in small letters: "RuneOfFire" asks for
        // "runeoffire_name" and "runeoffire_desc".
        var artifacts = XMLReader.read(File.ReadAllText(Path.Combine(Folder, "config.xml"))).children.Single()["artifacts"]!.children
            .Select(a => a.GetAttributeAsString("id")!.ToLowerInvariant()).SelectMany(id => new[] { id + "_name", id + "_desc" });
        Assert.Empty(inCode.Concat(artifacts).Except(All.Where(t => t.Language == "en").Select(t => t.Key)));
    }

    /// <summary>Each language has the texts that English has, and those of the story, whose English stands beside the quests.</summary>
    [Fact]
    public void NoLanguageLacksATextOrATokenOrHasOneTooMany()
    {
        // If a key stands in the English files and in the story, UnionBy keeps the first, that of
        // the files.
        var english = All.Where(static text => text.Language == "en").Select(static text => (text.Key, text.Words))
            .UnionBy(Stories.All.Select(static text => (text.Key, text.Words)), static text => text.Key).ToDictionary();
        // Goes through the keys of both sides, so it finds texts that a language lacks and those
        // that English doesn't know. The tokens are compared only if both have the key.
        var problems =
            from language in Tongues.Others
            let own = All.Where(text => text.Language == language).ToDictionary(static text => text.Key, static text => text.Words)
            from key in english.Keys.Union(own.Keys)
            let problem = !own.TryGetValue(key, out var words) ? "is missing" : !english.TryGetValue(key, out var original) ? "is not asked for"
                : TokensOf(words) != TokensOf(original) ? $"should have the tokens \"{TokensOf(original)}\"" : null
            where problem != null
            select $"{language}: {key} {problem}";
        Assert.True(!problems.Any(), string.Join('\n', problems));
    }

    /// <summary>
    /// Sorted, because another language may need its tokens in another order. Repeats stay, so a
    /// token that stands twice in English must stand twice in the translation.
    /// </summary>
    static string TokensOf(string words) => string.Join(' ', Tongues.Token().Matches(words).Select(static token => token.Value).Order());

    /// <summary>The game writes shares and labels as "percent" and "label" say, and other texts should look the same.</summary>
    [Theory]
    [InlineData(@"\s?%")]
    [InlineData(@"(?<=\p{L}{2}|\$)\s?[:：]")]
    public void ASignHasTheSameSpaceInAllTextsOfALanguage(string sign) =>
        Assert.All(All.GroupBy(static text => text.Language), texts =>
            Assert.Single(texts.SelectMany(text => Regex.Matches(text.Words, sign)).Select(static match => match.Value).Distinct()));

    /// <summary>The player hears by these words alone how lucky he was.</summary>
    [Fact]
    public void ChestPrizesCanBeToldApart()
    {
        string[] prizes = ["no_luck", "try_again", "next_time", "nice", "lucky", "congratulations", "incredible"];
        Assert.All(All.Where(t => prizes.Contains(t.Key)).GroupBy(t => t.Language), language => Assert.Distinct(language.Select(t => t.Words)));
    }
}
