/*
 * Checks when queued saves reach the file. Saves and calls given to DelayedCallsManager wait until
 * the end of the frame and then run in order. The tests look before and after a frame, let one
 * call fail, pause the game, and leave a world that saves on its way out.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class SaveQueueTests : SavedWorldTest
{
    /// <summary>
    /// -1 means that there is no such row yet.
    /// </summary>
    static int Saved(string step) => Database.Load<QuestStepData>(step)?.CurrentKills ?? -1;

    static void Save(string step, int kills) => new QuestStepData { StepID = step, CurrentKills = kills }.Save();

    [Fact]
    public void SavesAreWrittenInOrderAtTheEndOfTheFrame() => Play("Frisel", () =>
    {
        Save("a", 1);
        Save("a", 2);
        DelayedCallsManager.Call(() => Save("asked for meanwhile", 3));
        DelayedCallsManager.Call((key, value) => Save(key, int.Parse(value)), "with texts", "4");
        Assert.Equal(-1, Saved("a"));
        Frames(1);
        Expect.All((2, 3, 4), (Saved("a"), Saved("asked for meanwhile"), Saved("with texts")));
        Assert.Equal(2, InFile(f => f.Find<QuestStepData>("a").CurrentKills));
    });

    [Fact]
    public void OneThatFailsHoldsUpNoOther()
    {
        Play("Frisel", () =>
        {
            Save("before", 1);
            // The error is reported, but the saves before and after it are still written.
            DelayedCallsManager.Call(() => throw new InvalidOperationException("a broken row"));
            Save("after", 2);
        });
        Assert.Contains("a broken row", Assert.Single(Errors));
        Assert.Equal((1, 2), InFile(f => (f.Find<QuestStepData>("before").CurrentKills, f.Find<QuestStepData>("after").CurrentKills)));
    }

    [Fact]
    public void WhatIsBoughtWhileTheGameIsPausedIsSavedAtOnce() => Play("Frisel", () =>
    {
        GameData.AddGems(20, false);
        Frames(1);
        TimeManager.Instance.MasterSource!.Pause();
        GameData.RemoveGems(5, true);
        Frames(1);
        var left = GameData.Gems;
        Assert.Equal(-1, Saved("none")); // waits for the disk
        var killed = Directory.CreateDirectory(Path.Combine(Folder, "killed")).FullName;
        // A copy made in mid-game is what a killed game would leave behind. It needs the name
        // under which a game looks for its file.
        File.Copy(SavedFile, Path.Combine(killed, "WyrmbinderDB.bytes"));
        Game.End();
        Game.Begin(new HeadlessHost { Folder = killed }, "Frisel");
        Assert.Equal(left, GameData.Gems);
    });

    sealed class LastWill : Component
    {
        /// <summary>
        /// Runs while Kelmar is being left, so its level must go to Kelmar's hero and not to the
        /// one of the next world.
        /// </summary>
        protected internal override void WhenDisabled()
        {
            GameData.PlayerLevel = 4;
            DataManager.SavePlayerData();
        }
    }

    [Fact]
    public void AWorldThatIsLeftWritesItsOwnHeroAndNoOther()
    {
        Things.Add(() => new SceneObject("Thing") { new LastWill() });
        Enter("Kelmar");
        // Otherwise Skae would get a LastWill too, which would set its level to 4 at the end.
        Things.Clear();
        Enter("Skae");
        Assert.Equal((4, 1), (Database.GetPlayerDataOfWorld("Kelmar")!.PlayerLevel, GameData.PlayerLevel));
        GameData.PlayerLevel = 7;
        DataManager.SavePlayerData();
        Game.End();
        Assert.Equal((4, 7), InFile(f => (f.Find<PlayerData>("Kelmar").PlayerLevel, f.Find<PlayerData>("Skae").PlayerLevel)));
    }
}
