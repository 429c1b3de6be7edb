/*
 * Swaps the saved game under a running world and checks that nothing of the old one gets into the
 * new one. SaveToCloud turns the current game into a text, which a test hands to the cloud manager
 * before it calls LoadFromCloud; DataManager.Clear does the same for a fresh start. GoOnPlaying
 * then saves in many ways from the world that is being left, and the checks follow after the next
 * Enter and again in a later game. Further tests load texts of older or broken games, built from
 * the bytes of a database.
 */
using System.Text;
using Engine;
using SQLite;
using Wyrmbinder;

namespace Tests;

/// <summary>Another game comes into the file while a world still runs: from the cloud, or a new one.</summary>
public class ReplacedGameTests : SavedWorldTest
{
    public ReplacedGameTests() => Wyrmbinder_CloudManager.SKIP_CLOUD_FUNCTIONALITY = false;

    /// <summary>
    /// The switch is static and would stay on for tests of other classes, so it is set back here.
    /// </summary>
    public override void Dispose()
    {
        Wyrmbinder_CloudManager.SKIP_CLOUD_FUNCTIONALITY = true;
        base.Dispose();
    }

    sealed class LastWill : Component
    {
        /// <summary>
        /// Saves while the world is torn down, later than the calls in GoOnPlaying. Its 10 kills
        /// differ from the 9 saved there and the 3 of the cloud save, so a wrong row tells where it
        /// came from.
        /// </summary>
        protected internal override void WhenDestroyed() => new QuestStepData { StepID = "step", CurrentKills = 10 }.Save();
    }

    /// <summary>Everything that may still happen in a world that is on its way out.</summary>
    void GoOnPlaying()
    {
        GameManager.Instance.Owner.Add(new LastWill());
        GameData.AddGold(1000, true, true);
        GameData.PlayerLevel = 9;
        DataManager.SavePlayerData();
        DataManager.SetGenericData("chest", "open");
        DataManager.GetGenericData("another", "new");
        new QuestStepData { StepID = "step", CurrentKills = 9 }.Save();
        Host.Minimised = true;
        // Queued saves are written at the end of a frame, so the quest step above gets its chance
        // to do harm.
        Frames(1);
        Host.Minimised = false;
    }

    /// <summary>
    /// The manager is a component of a scene, so one is added to the current scene when there is
    /// none.
    /// </summary>
    static Wyrmbinder_CloudManager Cloud => Wyrmbinder_CloudManager.IfAny ?? Scenes.Add(new SceneObject("Cloud")).Add<Wyrmbinder_CloudManager>();

    string SaveToCloud()
    {
        // The text begins with the time played in whole seconds: 125.8 becomes "125|".
        Scenes.Add(new SceneObject("Counter")).Add<Wyrmbinder_PlayTimeCounter>().OverridePlayTime(125.8f);
        Database.SaveToCloud();
        return Preferences.Get("saved_cloud_string", "");
    }

    [Fact]
    public void ACloudSaveTakesTheOldOnesPlaceAndKeepsIt()
    {
        var text = "";
        Play("Frisel", () =>
        {
            GameData.AddGold(70, false, false);
            DataManager.SetGenericData("chest", "closed");
            new QuestStepData { StepID = "step", CurrentKills = 3 }.Save();
            // The quest step is only queued by Save; this frame writes it before the game is
            // packed.
            Frames(1);
            text = SaveToCloud();
        });
        Assert.StartsWith("125|", text);

        // The next game starts from nothing and gets gold and an entry of its own, so that
        // leftovers would show after the cloud save has replaced it.
        File.Delete(SavedFile);
        Play("Frisel", () =>
        {
            GameData.AddGold(5, false, false);
            DataManager.SetGenericData("other", "entry");
            Cloud.androidCloudData = text;
            Assert.Equal(125, Database.LoadFromCloudTime());
            Database.LoadFromCloud();
            GoOnPlaying();
            Assert.Equal(("loading", "Frisel"), (Scenes.Current, LoadingScreen.LevelToLoad));
            Enter("Frisel");
            Frames(1);
            CheckIsRestored();
            // One more than the 70 restored: the next game must read 71, which shows that saving
            // goes on into the new file. It then takes the one away so that the same check fits
            // again.
            GameData.AddGold(1, false, false);
        });
        Play("Frisel", () =>
        {
            Assert.Equal(71, GameData.Gold);
            GameData.RemoveGold(1);
            CheckIsRestored();
        });
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData("alter table PlayerData drop column SwordLevel")]
    [InlineData("drop table ArtifactData")]
    public void ACloudSaveOfALastVersionThatStoredLessGoesOn(string without)
    {
        Play("Frisel", () => GameData.AddGold(70, false, false));
        // Takes a column or a table out of the closed file, as if an older version had written it.
        // After loading, the sword must still rise from its default 1 to 2 and be saved.
        using (var file = new SQLiteConnection(SavedFile)) file.Execute(without);
        var text = Packed(File.ReadAllBytes(SavedFile));
        File.Delete(SavedFile);
        Play("Frisel", () =>
        {
            Cloud.androidCloudData = text;
            Assert.True(Database.LoadFromCloud());
            Enter("Frisel");
            GameData.UpgradeSword();
        });
        Play("Frisel", () => Assert.Equal((70, 2), (GameData.Gold, GameData.SwordLevel)));
        Assert.Empty(Errors);
    }

    static void CheckIsRestored()
    {
        // "other" belonged to the replaced game, so it must be unknown and give the default.
        Expect.All((70, 1, "closed", "none"), (GameData.Gold, GameData.PlayerLevel, DataManager.GetGenericData("chest", ""), DataManager.GetGenericData("other", "none")));
        Assert.Equal(3, Database.Load<QuestStepData>("step")!.CurrentKills);
    }

    [Fact]
    public void AWipeIsForGood()
    {
        Play("Kelmar", () =>
        {
            GameData.AddGold(70, false, false);
            DataManager.SetGenericData("chest", "open");
            Preferences.Set("fishes", 3);
            Frames(1);
            DataManager.Clear();
            // The wipe happened in Kelmar, yet the new game begins in Frisel, and nothing saved
            // here may survive it. Preferences are wiped too, as "fishes" shows below.
            GoOnPlaying();
            Assert.Equal(("loading", "Frisel"), (Scenes.Current, LoadingScreen.LevelToLoad));
            Enter("Frisel");
            Frames(1);
            Expect.All((0, 1, "none"), (GameData.Gold, GameData.PlayerLevel, DataManager.GetGenericData("chest", "none")));
            Assert.Null(Database.Load<QuestStepData>("step"));
            GameData.AddGold(2, false, false);
        });
        Play("Frisel", () => Assert.Equal((2, false), (GameData.Gold, Preferences.Has("fishes"))));
        Assert.Empty(Errors);
    }

    static byte[] AnotherDatabase(params string[] how) => Changed([], how);

    /// <summary>
    /// Runs the statements on a copy in a temporary file and returns the resulting bytes. SQLite
    /// takes an empty file for an empty database, so an empty array starts a new one. The
    /// connection is closed before the bytes are read.
    /// </summary>
    static byte[] Changed(byte[] game, params string[] how)
    {
        var path = Path.GetTempFileName();
        File.WriteAllBytes(path, game);
        using (var database = new SQLiteConnection(path))
            foreach (var step in how) database.Execute(step);
        var bytes = File.ReadAllBytes(path);
        File.Delete(path);
        return bytes;
    }

    static string Packed(byte[] game) => CloudText.Write(7, game);

    /// <summary>
    /// Each function gets a good text and makes a wrong one of it. "Cut off" keeps a multiple of
    /// four characters: of 1000 it leaves 500, "125|" and 496 more, a length that Base64 allows, so
    /// the failure has to be noticed later. The quest table is made anew without a key, as
    /// otherwise the same quest would not fit in twice. "Too large" adds 20 &lt;&lt; 20 =
    /// 20,971,520 bytes to a good game.
    /// </summary>
    public static TheoryData<string, Func<string, string>> WrongTexts => new()
    {
        { "nothing after the time", _ => "125|" },
        { "no text of ours", _ => "125|Hello!" },
        { "not packed", _ => "125|" + Convert.ToBase64String(Encoding.ASCII.GetBytes("Hello, this is no packed text.")) },
        { "no database", _ => Packed(Encoding.ASCII.GetBytes("Hello! ".PadRight(5000))) },
        { "empty", _ => Packed([]) },
        { "an empty database", _ => Packed(AnotherDatabase("pragma user_version = 3", "vacuum")) },
        { "of another game", _ => Packed(AnotherDatabase("create table PlayerData(PlayerWorldID)")) },
        { "with a quest twice", t => Packed(Changed(CloudText.GameOf(t), "drop table QuestData", "create table QuestData(QuestID)", "insert into QuestData values ('a'), ('a')")) },
        { "cut off", t => t[..(t.Length / 8 * 4)] },
        { "cut off and packed again", t => Packed(CloudText.GameOf(t)[..20000]) },
        { "too large", t => Packed([.. CloudText.GameOf(t), .. new byte[20 << 20]]) },
    };

    [Theory, MemberData(nameof(WrongTexts))]
    public void AWrongCloudSaveChangesNothing(string kind, Func<string, string> make)
    {
        Play("Frisel", () =>
        {
            GameData.AddGold(70, false, false);
            Frames(1);
            Cloud.androidCloudData = make(SaveToCloud());
            var before = File.ReadAllBytes(SavedFile);
            Database.LoadFromCloud();
            // A change of scene would have happened within these frames, and a queued write would
            // have reached the file.
            Frames(2);
            Assert.Equal(before, File.ReadAllBytes(SavedFile));
            Assert.Equal("Frisel", Scenes.Current);
            // One warning, and a short one: the cloud text itself must not be poured into it.
            Assert.True(Warnings.Count == 1 && Warnings[0].Length < 300, kind);
            GameData.AddGold(1, false, false);
        });
        Play("Frisel", () => Assert.Equal(71, GameData.Gold));
        Assert.Empty(Errors);
    }

    /// <summary>
    /// Only a whole number before the bar counts, and a fraction after a comma is dropped. Anything
    /// else gives 0 and no exception.
    /// </summary>
    [Theory]
    [InlineData("125|x", 125)]
    [InlineData("125,7|x", 125)]
    [InlineData("x", 0)]
    [InlineData("|x", 0)]
    [InlineData(",7|x", 0)]
    [InlineData("12 h|x", 0)]
    [InlineData("", 0)]
    public void ACloudSaveTellsHowLongItWasPlayed(string text, int seconds) => Assert.Equal(seconds, CloudText.SecondsOf(text));

    [Fact]
    public void ACloudSaveNeedsNoTime()
    {
        byte[] game = [1, 2, 3];
        // Cuts off "5|", so that only the packed game is left.
        Assert.Equal(game, CloudText.GameOf(CloudText.Write(5, game)[2..]));
    }
}
