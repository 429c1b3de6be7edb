/*
 * Checks that preferences survive from one run of the game to the next, and what happens to a
 * damaged, half-written or unwritable file. Each Play is a whole run on the same temporary folder,
 * so a later one knows only what the earlier one stored. Log messages are gathered in told,
 * because a loss must be reported and a normal run must stay silent.
 */
using System.Globalization;
using Engine;

namespace Tests;

public sealed class PreferencesTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("wyrmbinder-test-").FullName;
    readonly List<string> told = [];

    string Stored => Path.Combine(folder, "preferences.json");

    public PreferencesTests()
    {
        // The event is static and outlives the test, so Dispose has to unsubscribe.
        Log.Written += Note;
        Scenes.Register("Empty", () => []);
    }

    public void Dispose()
    {
        Log.Written -= Note;
        Directory.Delete(folder, recursive: true);
    }

    void Note(LogLevel level, string text) => told.Add(text);

    /// <summary>Starts the game, does something and ends it.</summary>
    void Play(Action action)
    {
        Game.Begin(new HeadlessHost { Folder = folder }, "Empty");
        action();
        Game.End();
    }

    [Fact]
    public void ComeBackAsWhatTheyWere()
    {
        // With a decimal comma in the current culture, 0.1 must still be written and read the same
        // way.
        var comma = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        comma.NumberFormat.NumberDecimalSeparator = ",";
        CultureInfo.CurrentCulture = comma;
        // Quotes, a backslash, control characters, a zero and a character beyond 16 bits, used
        // both as key and as value.
        const string text = "ünï \"\\\n\t\0 \U0001F409";
        var large = new string('x', 3_000_000);
        Play(() =>
        {
            Preferences.Set("whole", int.MinValue);
            Preferences.Set("number", 0.1f);
            // A float without a fraction must not come back as a whole number, which Get with a
            // float would miss.
            Preferences.Set("round", 3f);
            Preferences.Set("none", float.NaN);
            Preferences.Set(text, text);
            Preferences.Set("large", large);
            // Setting a key again with another type replaces the old value, so asking for a text
            // later gives the fallback.
            Preferences.Set("changed", "1");
            Preferences.Set("changed", 1);
            Preferences.Set("gone", 1);
            Preferences.Delete("gone");
            // Nothing is written before the game ends or Save is called.
            Assert.False(File.Exists(Stored));
        });
        Play(() =>
        {
            Assert.Equal(int.MinValue, Preferences.Get("whole", 0));
            Assert.Equal(0.1f, Preferences.Get("number", 0f));
            Assert.Equal(3f, Preferences.Get("round", 0f));
            Assert.Equal(float.NaN, Preferences.Get("none", 0f));
            Assert.Equal(text, Preferences.Get(text, ""));
            Assert.Equal(large, Preferences.Get("large", ""));
            Assert.Equal((1, "other"), (Preferences.Get("changed", 0), Preferences.Get("changed", "other")));
            Assert.Equal((true, false), (Preferences.Has("whole"), Preferences.Has("gone")));
            Preferences.DeleteAll();
        });
        Play(() => Assert.False(Preferences.Has("whole")));
        Assert.Empty(told);
    }

    /// <summary>
    /// Empty, zeroed, cut off, wrongly typed, holding null or lacking sections: each kind must
    /// count as damage.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("\0\0\0\0")]
    [InlineData("""{ "Whole": { "gems": 12 }, "Numb""")]
    [InlineData("""{ "Whole": { "gems": "many" }, "Numbers": {}, "Texts": {} }""")]
    [InlineData("""{ "Whole": {}, "Numbers": {}, "Texts": { "name": null } }""")]
    [InlineData("""{ "Whole": {} }""")]
    [InlineData("null")]
    public void AreSetAsideWhenDamaged(string damaged)
    {
        for (var time = 1; time <= 2; time++)
        {
            // One or two spaces at the end tell the two damaged files apart when they are compared
            // below.
            File.WriteAllText(Stored, damaged + new string(' ', time));
            Play(() =>
            {
                Assert.Equal(7, Preferences.Get("gems", 7));
                Preferences.Set("gems", time);
            });
            Play(() => Assert.Equal(time, Preferences.Get("gems", 0)));
            // One message for each damaged file; the run that reads the newly written one adds
            // none.
            Assert.Equal(time, told.Count);
            Assert.Contains($"damaged{time}", told[^1]);
        }
        // Neither the new file nor the second damaged one took the place of the first.
        Assert.Equal(damaged + " ", File.ReadAllText(Stored + ".damaged1"));
        Assert.Equal(damaged + "  ", File.ReadAllText(Stored + ".damaged2"));
    }

    [Fact]
    public void OutliveAGameThatIsKilledWhileItWrites()
    {
        Play(() => Preferences.Set("gems", 5));
        // Such a half-written file is left when the game dies during a save. The next run must
        // read the whole one and, once it has saved, leave nothing else in the folder.
        File.WriteAllText(Stored + ".new", "{ \"Whole\": { \"ge");
        Play(() =>
        {
            Assert.Equal(5, Preferences.Get("gems", 0));
            Preferences.Set("gems", 6);
            Preferences.Save();
            Assert.Contains("6", File.ReadAllText(Stored));
        });
        Assert.Equal([Stored], Directory.GetFiles(folder));
    }

    [Fact]
    public void SayWhenTheyCanNotBeKept()
    {
        // A folder in the file's place makes saving fail. That must give one message and leave no
        // temporary file behind.
        Directory.CreateDirectory(Stored);
        Play(() => Preferences.Set("gems", 5));
        Assert.Contains("could not be saved", Assert.Single(told));
        Assert.Empty(Directory.GetFiles(folder));
    }
}
