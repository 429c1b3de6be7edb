/*
 * Checks which language the texts come in and how a world's own texts join the general ones. Run
 * starts an empty game on a device with the given locale, adds a loader holding the two small
 * documents below, and ends the game even if the test fails.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class LocalisationTests
{
    /// <summary>
    /// Only English has both tags; French and Chinese lack the second, which shows what happens to
    /// a gap within a known language.
    /// </summary>
    const string Generic = """
        <t version="1"><locale id="en"><a><![CDATA[yes]]></a><only><![CDATA[here]]></only></locale>
        <locale id="fr"><a><![CDATA[oui]]></a></locale><locale id="zh"><a><![CDATA[shi]]></a></locale></t>
        """;
    const string World = """<t version="1"><locale id="en"><a><![CDATA[other]]></a><place><![CDATA[snow]]></place></locale></t>""";

    /// <summary>
    /// A known language leaves its gaps in brackets and does not borrow from English. A language
    /// with no texts at all gets the English ones, yet is still reported under its own code. Only
    /// the part before the underscore counts, so zh_Hans becomes zh.
    /// </summary>
    [Theory]
    [InlineData("fr", "oui", "[only]", "fr")]
    [InlineData("zh_Hans", "shi", "[only]", "zh")]
    [InlineData("de", "yes", "here", "de")]
    [InlineData("x", "yes", "here", "x")]
    public void TextsComeInTheLanguageOfTheDevice(string locale, string a, string only, string language)
    {
        Run(locale, () =>
        {
            Expect.All((a, only, language), (LocalizationsManager.GetLocaleString("a"), LocalizationsManager.GetLocaleString("only"), LocalizationsManager.Instance.GetCurrentLanguage()));
            // When a locale is named in the call, a missing tag comes back bare, without brackets.
            Assert.Equal(("yes", "none"), (LocalizationsManager.GetLocaleStringWithLocale("it", "a"), LocalizationsManager.GetLocaleStringWithLocale("en", "none")));
        });
    }

    [Fact]
    public void EachWorldHasItsOwn()
    {
        var errors = new List<string>();
        void Note(LogLevel level, string text) { if (level == LogLevel.Error) errors.Add(text); }
        Log.Written += Note;
        Run("en", () =>
        {
            Assert.Equal("[place]", LocalizationsManager.GetLocaleString("place"));
            Scenes.Register("Kelmar", () => []);
            Scenes.Load("Kelmar");
            Game.NextFrame();
            Assert.Equal(("snow", "yes"), (LocalizationsManager.GetLocaleString("place"), LocalizationsManager.GetLocaleString("a")));
        });
        Log.Written -= Note;
        // The world repeats a tag that the general texts already hold. The first text stays, so
        // "a" is still "yes", and the repetition is logged.
        Assert.Equal(["### Already contains tag: a"], errors);
    }

    static void Run(string locale, Action test)
    {
        Scenes.Register("Empty", () => []);
        Game.Begin(new HeadlessHost { Device = new() { Locale = locale } }, "Empty");
        try
        {
            Scenes.Add(new SceneObject("DataLoader") { new WyrmbinderDataLoader { localizationsGeneric = Generic, localizationsKelmar = World } });
            test();
        }
        finally { Game.End(); }
    }
}
