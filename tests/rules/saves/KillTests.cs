/*
 * Starts a hundred victim processes that save without pause, kills each at a random moment and
 * then opens what they left behind. SaveUntilKilled is the victim's loop: it writes one round
 * number in many places, commits and prints it. Kill returns the last number printed, and the test
 * compares it with the numbers in the file.
 */
using System.Diagnostics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class KillTests : SavedWorldTest
{
    const int Rows = 40;

    /// <summary>Each victim saves the same number in many places, frame after frame, and says so afterwards.</summary>
    [Fact]
    public void WhoeverKillsTheGameFindsItsLastFrameWhole()
    {
        // Only the killing runs in parallel; the games are opened one after another, as Game is
        // static.
        var kills = Enumerable.Range(0, 100).AsParallel().Select(Kill).ToArray();
        Assert.All(kills, kill =>
        {
            Game.Begin(new HeadlessHost { Folder = kill.Folder }, "Frisel");
            // Whatever was never saved reads as 0, so a victim killed before its first commit is
            // whole as well.
            int[] found = [GameData.Gold, GameData.PlayerExp, int.Parse(DataManager.GetGenericData("round", 0)),
                .. Enumerable.Range(0, Rows).Select(i => Database.Load<QuestStepData>($"step {i}")?.ItemsCollected ?? 0)];
            Game.End();
            Assert.Equal(found[0], Assert.Single(found.Distinct()));
            // A round is printed after its commit, so the file may be one ahead: 12 said allows 12
            // or 13.
            Assert.InRange(found[0], kill.Said, kill.Said + 1);
        });
        Assert.True(kills.Count(k => k.Said > 0) > 50, "Most were killed before they had saved anything.");
        Assert.Empty(Warnings);
        Assert.Empty(Errors);
    }

    (string Folder, int Said) Kill(int number)
    {
        var folder = Directory.CreateDirectory(Path.Combine(Folder, $"{number}")).FullName;
        var start = new ProcessStartInfo(Environment.ProcessPath!, [typeof(KillTests).Assembly.Location])
        {
            RedirectStandardOutput = true,
            Environment = { ["DOTNET_STARTUP_HOOKS"] = typeof(KillTests).Assembly.Location, ["WYRMBINDER_DATA"] = folder },
        };
        using var victim = Process.Start(start)!;
        // Victim 37 is heard up to round 7 first; those ending in 0 may be killed while still
        // starting.
        var (said, last) = (0, number % 10);
        while (said < last && victim.StandardOutput.ReadLine() is { } line)
            if (int.TryParse(line, out var round)) said = round;
        Thread.Sleep(TimeSpan.FromMilliseconds(Random.Shared.NextDouble() * (said == 0 ? 200 : 8)));
        victim.Kill();
        // Lines still in the pipe were printed before the kill, and without them Said would be too
        // low.
        foreach (var line in victim.StandardOutput.ReadToEnd().Split('\n'))
            if (int.TryParse(line, out var round)) said = round;
        return (folder, said);
    }

    internal static void SaveUntilKilled()
    {
        Needs.StandIn = Extras.For;
        Scenes.Register("Frisel", WorldManagers.Create);
        var host = new HeadlessHost { Folder = Folders.Data };
        Game.Begin(host, "Frisel");
        for (var round = 1; round < 5000; round++)
        {
            GameData.AddGold(1, false, false);
            GameData.PlayerExp = round;
            DataManager.SavePlayerData();
            DataManager.SetGenericData("round", round);
            for (var i = 0; i < Rows; i++) new QuestStepData { StepID = $"step {i}", ItemsCollected = round }.Save();
            host.Pass(1 / 60.0);
            Game.NextFrame();
            Database.Commit(); // waits for the disk
            Console.WriteLine(round);
        }
        Environment.Exit(0);
    }
}
