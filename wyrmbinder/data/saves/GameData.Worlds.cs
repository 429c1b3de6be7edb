/*
 * Keeps two sets in memory, the worlds whose door is open and those that were started, and moves
 * them to and from the saved game. The named properties are views of these sets, so GameData.Take
 * can fill them from the columns of the global row. LoadWorldEntries and SaveWorldEntries handle
 * the rest as flags under keys made from scene names.
 */
using static Wyrmbinder.WorldType;

namespace Wyrmbinder;

// Which worlds are the player's, and where he has been. The first three have columns in the saved game, and those that came later
// have entries.
public static partial class GameData
{
    internal static readonly WorldType[] WorldsWithColumns = [FRISEL, KELMAR, SKAE];

    static readonly HashSet<WorldType> unlocked = [], started = [];

    public static bool UnlockedStageFrisel { get => IsUnlocked(FRISEL); set => Keep(unlocked, FRISEL, value); }
    public static bool UnlockedStageKelmar { get => IsUnlocked(KELMAR); set => Keep(unlocked, KELMAR, value); }
    public static bool UnlockedStageSkae { get => IsUnlocked(SKAE); set => Keep(unlocked, SKAE, value); }
    public static bool FriselStarted { get => IsStarted(FRISEL); set => Keep(started, FRISEL, value); }
    public static bool KelmarStarted { get => IsStarted(KELMAR); set => Keep(started, KELMAR, value); }
    public static bool SkaeStarted { get => IsStarted(SKAE); set => Keep(started, SKAE, value); }

    /// <summary>Its door is open.</summary>
    public static bool IsUnlocked(WorldType world) => unlocked.Contains(world);
    /// <summary>
    /// Changes only the set. It reaches the saved game when SaveGlobalDataInternal next runs, so a
    /// save must be asked for as well.
    /// </summary>
    public static void Unlock(WorldType world) => unlocked.Add(world);

    /// <summary>The player has been in some world.</summary>
    public static bool HasBegun => started.Count > 0;

    /// <summary>The player has seen its prologue.</summary>
    public static bool IsStarted(WorldType world) => started.Contains(world);
    public static void SetStarted(WorldType world, bool isStarted) => Keep(started, world, isStarted);

    static IEnumerable<WorldType> WorldsWithEntries => World.All.Select(static world => world.Type).Except(WorldsWithColumns);

    static void LoadWorldEntries()
    {
        // Skae is split: whether it was started comes from a column through Take, but its door is
        // an entry, so it is read here by name although WorldsWithEntries leaves Skae out.
        UnlockedStageSkae = DataManager.GetFlag(nameof(UnlockedStageSkae));
        foreach (var world in WorldsWithEntries)
        {
            // A missing flag reads as no, and Keep then removes the world, so nothing stays from
            // an earlier load.
            Keep(unlocked, world, DataManager.GetFlag(UnlockedKey(world)));
            Keep(started, world, DataManager.GetFlag(StartedKey(world)));
        }
    }

    static void SaveWorldEntries()
    {
        DataManager.SetGenericData(nameof(UnlockedStageSkae), UnlockedStageSkae);
        foreach (var world in WorldsWithEntries)
        {
            DataManager.SetGenericData(UnlockedKey(world), IsUnlocked(world));
            DataManager.SetGenericData(StartedKey(world), IsStarted(world));
        }
    }

    /// <summary>
    /// These keys are in players' saved games. With another scene name the old flag is no longer
    /// found, and the world reads as locked.
    /// </summary>
    static string UnlockedKey(WorldType world) => $"UnlockedStage{world.SceneName()}";
    static string StartedKey(WorldType world) => $"{world.SceneName()}Started";

    static void Keep(HashSet<WorldType> worlds, WorldType world, bool isIn)
    {
        if (isIn) worlds.Add(world);
        else worlds.Remove(world);
    }
}
