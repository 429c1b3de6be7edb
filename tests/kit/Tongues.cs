using System.Text.RegularExpressions;
using Wyrmbinder;

namespace Tests;

/// <summary>What the game says, in each of its languages: the files that come with it, by language and key.</summary>
static partial class Tongues
{
    public static readonly string[] Others = ["de", "fr", "es", "it", "zh_Hans", "zh_Hant"];

    static readonly Dictionary<string, Dictionary<string, string>> texts =
        (from file in Directory.GetFiles(Path.Combine(Engine.Folders.Game, "texts"), "translations*.xml")
         from locale in XMLReader.read(File.ReadAllText(file)).children.SelectMany(static root => root.children)
         from text in locale.children
         group text by locale.GetAttributeAsString("id")!)
        .ToDictionary(static locale => locale.Key, static locale => locale.ToDictionary(static text => text.tagName, static text => text.cdata));

    static readonly ILookup<string, string> keys = texts["en"].ToLookup(static text => text.Value, static text => text.Key);

    // What a text looks like once its tokens are filled in.
    static readonly (string Key, Regex Form)[] forms =
        [.. from text in texts["en"] where text.Value.Count(char.IsLetter) > 2 && Token().IsMatch(text.Value) select (text.Key, FormOf(text.Value))];

    [GeneratedRegex(@"\$(achievement\$|\d)?")]
    public static partial Regex Token();

    static Regex FormOf(string text) => new($"^{Token().Replace(Regex.Escape(text).Replace(@"\$", "$"), "(.+?)")}$", RegexOptions.Singleline);

    /// <summary>All that a language has, by key.</summary>
    public static IReadOnlyDictionary<string, string> Of(string language) => texts[language];

    /// <summary>Words that are seen on an English screen, as they stand there in another language. What belongs to no text stays.</summary>
    public static string Translate(string english, string language)
    {
        if (keys[english].FirstOrDefault() is { } key) return texts[language].GetValueOrDefault(key, english);
        foreach (var (form, pattern) in forms)
            if (pattern.Match(english) is { Success: true } filled && texts[language].TryGetValue(form, out var text))
            {
                var tokens = Token().Matches(texts["en"][form]).Select(static token => token.Value).ToList();
                return Token().Replace(text, token => filled.Groups[tokens.IndexOf(token.Value) + 1].Value);
            }
        // A colon and a number may follow a text.
        var bare = english.TrimEnd([.. " :/%0123456789"]);
        return bare == english ? english : Translate(bare, language) + english[bare.Length..];
    }
}
