/*
 * Writes the story texts of each world as a translation file for the made-up language "xx", has
 * the game's own parser read it, and compares text by text. The file is saved after that, so a
 * world whose texts don't survive the parser leaves no new one.
 */
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class StoryTextTests
{
    /// <summary>Leaves pictures/texts/WORLD-story.xml, from which a translator makes his block of that world's translation file.</summary>
    [Fact]
    public void AllThatIsWrittenBesideTheQuestsCanStandInATranslationFile()
    {
        var stories = Stories.ByWorld;
        using var game = PlayedGame.Start("Yard", inWindow: false);
        foreach (var (world, texts) in stories)
        {
            // CDATA lets words contain < and & as they are. The key becomes the name of the tag,
            // so it must be a valid one.
            var lines = string.Concat(texts.Select(static text => $"    <{text.Key}><![CDATA[{text.Words}]]></{text.Key}>\n"));
            var file = $"<translations>\n  <locale id=\"xx\">\n{lines}  </locale>\n</translations>\n";

            LocalizationsManager.Instance.ParseLocalizationXML(file);
            Assert.All(texts, static text => Assert.Equal(text.Words, LocalizationsManager.GetLocaleStringWithLocale("xx", text.Key)));
            File.WriteAllText(Path.Combine(Directory.CreateDirectory(Project.Folder("pictures/texts")).FullName, $"{world}-story.xml"), file);
        }
    }
}
