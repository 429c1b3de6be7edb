/*
 * Checks the store of named values behind DataManager: what goes in comes back as text, in a later
 * game and in another world too. A test plays one or more short games on the same saved file with
 * Play, and between them InFile reads the raw tables. Other tests put entries or amounts where
 * older saves kept them and watch them move into the new store. The last two cover calls made
 * before a world's managers exist and calls made outside the worlds.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class GenericDataTests : SavedWorldTest
{
    [Fact]
    public void EveryKindOfValueComesBackAsText()
    {
        Play("Frisel", () =>
        {
            DataManager.SetGenericData("truth", true);
            DataManager.SetGenericData("number", -12);
            DataManager.SetGenericData("fraction", 0.5f);
            DataManager.SetGenericData("nothing", "");
            DataManager.SetGenericData("eight ch", "eight ch");
            DataManager.SetGenericData("a \"key\" = '%'", "a \"value\"; --");
            // Asking for an unknown key also stores the default: the next game asks for "new" with
            // "else" and still gets "7".
            Assert.Equal("7", DataManager.GetGenericData("new", 7));
        });
        // Played in another world, so the entries must be shared. A lost key would show as "else",
        // and the empty text must not be taken for a missing one.
        Play("Kelmar", () => Assert.Equal(["True", "-12", "0.5", "", "eight ch", "a \"value\"; --", "7"],
            new[] { "truth", "number", "fraction", "nothing", "eight ch", "a \"key\" = '%'", "new" }.Select(key => DataManager.GetGenericData(key, "else"))));
    }

    [Fact]
    public void NobodyReadsItInTheFile()
    {
        Play("Frisel", () => { });
        // A new game has entries of its own, so they are counted before the test adds one.
        var count = InFile(f => f.Table<GenericData>().Count());
        Play("Frisel", () =>
        {
            DataManager.GetGenericData("SecretChest", "hidden");
            // The first call stored "hidden", so this one finds the key and adds no second row.
            DataManager.GetGenericData("SecretChest", "otherwise");
        });
        var entries = InFile(f => f.Table<GenericData>().ToList());
        Assert.Equal(count + 1, entries.Count);
        Assert.All(entries, e => Assert.Matches("^[0-9a-f]+$", e.GenericDataID + e.GenericDataValue));
        // Only the wrapped key has a name that all games share, and its value is each game's own.
        File.Delete(SavedFile);
        Play("Frisel", () => { });
        var others = InFile(f => f.Table<GenericData>().ToList());
        var shared = Assert.Single(entries, e => others.Exists(o => o.GenericDataID == e.GenericDataID));
        Assert.DoesNotContain(others, o => o.GenericDataValue == shared.GenericDataValue);
    }

    [Fact]
    public void OpenEntriesOfOldSavesMoveOver()
    {
        Play("Frisel", () =>
        {
            Database.SetGenericData("gate", "True");
            Database.SetGenericData("bridge", "old");
            DataManager.SetGenericData("bridge", "new");
            Assert.Equal(("True", "True"), (DataManager.GetGenericData("gate", false), DataManager.GetGenericData("gate", false)));
            // An open entry wins the first time and is removed by that reading, so the second call
            // finds the newer value.
            Assert.Equal(("old", "new"), (DataManager.GetGenericData("bridge", ""), DataManager.GetGenericData("bridge", "")));
            Assert.False(Database.HasGenericData("gate") || Database.HasGenericData("bridge"));
        });
        Assert.Empty(Errors);
    }

    [Fact]
    public void GoldOfOldSavesMovesOver()
    {
        Play("Frisel", () => { });
        using (var file = new SQLite.SQLiteConnection(SavedFile))
        {
            file.Execute("delete from GenericData");
            file.Execute("update GlobalData set Gold = 250, Gems = 100000");
        }
        Play("Frisel", () => Assert.Equal((250, 99_999), (GameData.Gold, GameData.Gems)));
        // The old columns are set to -1 once their amounts are taken over, and the next game still
        // has its 250. Gems are cut from 100000 to 99,999 on the way.
        Assert.Equal((-1, -1), InFile(f => f.Table<GlobalData>().Select(g => (g.Gold, g.Gems)).Single()));
        Play("Frisel", () => Assert.Equal(250, GameData.Gold));
    }

    [Fact]
    public void LettersThatWouldBeLostAreNamed()
    {
        Play("Frisel", () => DataManager.SetGenericData("Höhle", "open"));
        Assert.Contains("Höhle", Assert.Single(Errors));
    }

    sealed class EarlyBird : Component
    {
        protected internal override void WhenCreated() => DataManager.SetGenericData("early", "kept");
    }

    [Fact]
    public void WhoeverComesBeforeTheManagersIsRememberedToo()
    {
        Play("Frisel", () => DataManager.SetGenericData("early", "old"));
        File.Delete(SavedFile);
        // The bird stands before the managers in the list, so its WhenCreated stores the value
        // before they are created.
        Scenes.Register("Kelmar", () => [new SceneObject("Bird") { new EarlyBird() }, .. Content.WorldManagers.Create()]);
        Play("Kelmar", () => Assert.Equal("kept", DataManager.GetGenericData("early", "lost")));
    }

    [Fact]
    public void OutsideTheWorldsNothingIsKept()
    {
        Enter("loading");
        Assert.Equal("7", DataManager.GetGenericData("number", 7));
        DataManager.SetGenericData("number", 8);
        Assert.Equal("7", DataManager.GetGenericData("number", 7));
    }
}
