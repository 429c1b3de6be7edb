/*
 * Checks the saved file as a whole: what a new one holds, what the worlds share, and how the game
 * goes on when the file is damaged, older, locked or can't grow. The usual course is to play,
 * alter the closed file with Change or Overwrite, and play again. A damaged file is set aside and
 * a new game begins, while one that only lacks a table, column or row is completed. When nothing
 * can be written, the game runs on from memory and reports one error.
 */
using Engine;
using SQLite;
using Wyrmbinder;

namespace Tests;

public class SaveFileTests : SavedWorldTest
{
    [Fact]
    public void ANewGameBeginsWithWhatTheSettingsSay()
    {
        Play("Frisel", () => { });
        Assert.Equal(["Frisel", "Kelmar", "Skae"], InFile(f => f.Table<PlayerData>().Select(p => p.PlayerWorldID).Order().ToArray()));
        // Skae was never entered, but its hero has the starting values all the same.
        var hero = InFile(f => f.Find<PlayerData>("Skae"));
        var settings = WyrmbinderDataLoader.Instance;
        Expect.All((settings.GetConfigValue("Start_Health"), settings.GetConfigValue("Start_Shield_Energy"), settings.GetConfigValue("XPNeedToLevelUp2")),
            (hero.CurrentHP, hero.CurrentShieldEnergy, hero.PlayerExpNext));
        Expect.All((1, 0, 1, "TP_BaseCamp"), (hero.PlayerLevel, hero.PlayerExp, hero.ArmorLevel, hero.LastGateName));
        Assert.Empty(Errors);
    }

    [Fact]
    public void EveryWorldHasAHeroAndAllShareThePurse()
    {
        Play("Frisel", () =>
        {
            GameData.AddGold(250, false, false);
            (GameData.PlayerLevel, GameData.LastGateName, GameData.KelmarStarted) = (5, "TP_\"Pass\"", true);
            DataManager.SavePlayerData();
            Enter("Kelmar");
            // Gold and KelmarStarted are common to the worlds, while level, sword and last gate
            // belong to the hero of each.
            Expect.All((1, 250, true), (GameData.PlayerLevel, GameData.Gold, GameData.KelmarStarted));
            GameData.UpgradeSword();
        });
        // "Frisel_WEB" plays the hero of "Frisel". The quotes in the gate's name must come back
        // unchanged.
        Play("Frisel_WEB", () => Expect.All((5, 1, "TP_\"Pass\""), (GameData.PlayerLevel, GameData.SwordLevel, GameData.LastGateName)));
        Play("Kelmar", () => Assert.Equal((1, 2), (GameData.PlayerLevel, GameData.SwordLevel)));
        Assert.Empty(Errors);
    }

    /// <summary>
    /// Each entry spoils the closed file in its own way. "Rows lost" searches for nothing, which is
    /// found at the start of the page, so the whole page becomes zeros. "A key twice" swaps names
    /// of equal length, so that the row keeps its form. The last three are sound databases that
    /// still must not be played.
    /// </summary>
    public static TheoryData<string, Action<string>> Damages => new()
    {
        { "text", f => File.WriteAllText(f, "This is no database, but it is long enough to be taken for one. ".PadRight(4000)) },
        { "of no length", f => File.WriteAllBytes(f, []) },
        { "cut off", f => File.WriteAllBytes(f, File.ReadAllBytes(f)[..^9000]) },
        { "rows lost", f => Overwrite(f, PageOf(f, "PlayerData"), [], new byte[4096]) },
        { "a key twice", f => Overwrite(f, PageOf(f, "PlayerData"), "Kelmar"u8, "Frisel"u8) },
        { "of another program", f => { File.Delete(f); Change(f, "create table Songs(Name)"); } },
        { "without the purse", f => Change(f, "delete from GlobalData") },
        { "with a trigger", f => Change(f, "create trigger Rich after update on GlobalData begin update GlobalData set Potions = 99; end") },
    };

    [Theory, MemberData(nameof(Damages))]
    public void ADamagedOneIsSetAside(string kind, Action<string> damage)
    {
        // The second round shows that another damaged file gets the next number.
        for (var time = 1; time <= 2; time++)
        {
            Play("Frisel", () => GameData.AddGold(40, false, false));
            damage(SavedFile);
            var damaged = File.ReadAllBytes(SavedFile);
            // A new game: the 40 gold are gone and there are 3 potions, not the 99 the trigger
            // would give.
            Play("Frisel", () => Assert.Equal((0, 3), (GameData.Gold, GameData.Potions)));
            // The file set aside must hold the very bytes that were found.
            Assert.True(damaged.SequenceEqual(File.ReadAllBytes($"{SavedFile}.damaged{time}")), kind);
            Assert.Contains($"damaged{time}", Assert.Single(Warnings));
            Warnings.Clear();
        }
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WithADamagedIndexItGoesOnWithEveryRow(bool isInUse)
    {
        Play("Kelmar", () =>
        {
            GameData.AddGold(40, false, false);
            GameData.PlayerLevel = 5;
            DataManager.SavePlayerData();
        });
        // Spoils only the index of the primary key. The table still has its Kelmar row, but a
        // search through the index would miss it.
        Overwrite(SavedFile, PageOf(SavedFile, "sqlite_autoindex_PlayerData_1"), "Kelmar"u8, "Kelmat"u8);
        using (var other = new SQLiteConnection(SavedFile))
        {
            if (isInUse) other.BeginTransaction();
            // A transaction takes its lock with the first read, not when it begins. With one open,
            // the lock stays until the connection closes; without one, it is gone right after this
            // line.
            other.ExecuteScalar<int>("select count(*) from GlobalData");
            Play("Kelmar", () => Expect.All((40, 5), (GameData.Gold, GameData.PlayerLevel)));
        }
        // A free file is repaired with a warning. One that is being read can't be, which is an
        // error, but the game still finds its values.
        Assert.Equal(isInUse ? (0, 1) : (1, 0), (Warnings.Count, Errors.Count));
        // Nobody else reads the file now, so the index must be whole after this game in both
        // cases.
        Play("Kelmar", () => Expect.All((40, 5), (GameData.Gold, GameData.PlayerLevel)));
        Assert.Equal("ok", InFile(static f => f.ExecuteScalar<string>("pragma integrity_check")));
        // A bad index is no reason to set the file aside, so there must be no second one.
        Assert.Single(Directory.GetFiles(Folder, "WyrmbinderDB*"));
    }

    [Theory]
    [InlineData("alter table GlobalData drop column HasCollector")]
    [InlineData("alter table PlayerData drop column SwordLevel")]
    [InlineData("drop table ArtifactData")]
    [InlineData("delete from PlayerData where PlayerWorldID = 'Kelmar'")]
    public void OneOfALastVersionThatStoredLessGoesOn(string without)
    {
        Play("Frisel", () =>
        {
            GameData.AddGold(40, false, false);
            (GameData.PlayerLevel, GameData.KelmarStarted) = (5, true);
            DataManager.SavePlayerData();
        });
        Change(SavedFile, without);
        Play("Kelmar", () =>
        {
            // The same numbers fit all four cases: what is missing gets its starting value, and
            // what is there stays.
            Expect.All((40, true, 1, 1), (GameData.Gold, GameData.KelmarStarted, GameData.PlayerLevel, GameData.SwordLevel));
            GameData.UpgradeSword();
            GameData.ActivateCollector();
        });
        // The upgrade and the collector must have been saved, even where their column was added
        // only now.
        Play("Kelmar", () => Assert.Equal((2, true), (GameData.SwordLevel, GameData.HasCollector)));
        Play("Frisel", () => Expect.All((40, 5, 1), (GameData.Gold, GameData.PlayerLevel, GameData.SwordLevel)));
        Assert.Empty(Warnings);
        Assert.Empty(Errors);
    }

    [Fact]
    public void OneThatCanNotBeOpenedIsLeftAloneAndTheGameGoesOn()
    {
        // A folder of the file's name can't be opened as a database.
        Directory.CreateDirectory(SavedFile);
        Play("Frisel", () =>
        {
            GameData.AddGold(40, false, false);
            Enter("Kelmar");
            // The gold outlives the change of world though nothing was saved.
            Assert.Equal(40, GameData.Gold);
        });
        Assert.Contains("nothing will be saved", Assert.Single(Errors));
        Assert.True(Directory.Exists(SavedFile));
    }

    [Fact]
    public void ASecondGameLeavesItToTheFirst()
    {
        Play("Frisel", () => GameData.AddGold(40, false, false));
        using (var first = new SQLiteConnection(SavedFile))
        {
            first.ExecuteScalar<string>("pragma locking_mode = exclusive");
            // In exclusive mode SQLite keeps the lock from the first write until the connection
            // closes, so this update is what shuts the second game out.
            first.Execute("update GlobalData set Potions = 8");
            Play("Frisel", () =>
            {
                GameData.AddGold(2, false, false);
                Preferences.Set("deeds", 1);
                Preferences.Save();
            });
        }
        Assert.Contains("other games", Assert.Single(Errors));
        // 40 and 8 come from the first game; the second one's 2 gold and its preference were not
        // kept.
        Play("Frisel", () => Expect.All((40, 8, false), (GameData.Gold, GameData.Potions, Preferences.Has("deeds"))));
        Assert.Empty(Warnings);
    }

    [Fact]
    public void WhenTheDiskIsFullTheFileKeepsItsLastWholeFrameAndTheGameGoesOn()
    {
        Play("Frisel", () =>
        {
            GameData.AddGold(40, false, false);
            Frames(1);
            // SQLite does not go below the present size, so the limit becomes the number of pages
            // in use and the file can't grow.
            SaveFile.Reader.ExecuteScalar<int>("pragma max_page_count = 1");
            for (var chest = 0; chest < 500; chest++) DataManager.SetGenericData($"chest {chest}", true);
            // Gold needs no new page, but it belongs to the same frame as the chests. If they
            // can't be written, it must not be either: the next game finds 40, not 540.
            GameData.AddGold(500, false, false);
            Enter("Kelmar");
            Assert.Equal((540, "True"), (GameData.Gold, DataManager.GetGenericData("chest 0", false)));
        });
        Assert.Contains("nothing will be saved", Assert.Single(Errors));
        Play("Frisel", () => Assert.Equal((40, "False"), (GameData.Gold, DataManager.GetGenericData("chest 0", false))));
    }

    /// <summary>Where in the file a table or an index begins. Those of a new game have a page each.</summary>
    static int PageOf(string file, string name)
    {
        using var database = new SQLiteConnection(file);
        return (database.ExecuteScalar<int>("select rootpage from sqlite_master where name = ?", name) - 1) * 4096;
    }

    /// <summary>
    /// Replaces the first match within the page. The old bytes must occur there, and the new ones
    /// must be as long or they run into what follows.
    /// </summary>
    static void Overwrite(string file, int page, ReadOnlySpan<byte> old, ReadOnlySpan<byte> with)
    {
        var bytes = File.ReadAllBytes(file);
        with.CopyTo(bytes.AsSpan(page + bytes.AsSpan(page, 4096).IndexOf(old)));
        File.WriteAllBytes(file, bytes);
    }

    static void Change(string file, string how)
    {
        using var database = new SQLiteConnection(file);
        database.Execute(how);
    }
}
