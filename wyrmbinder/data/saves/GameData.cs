/*
 * Holds the player's progress in static state while a world runs. Load fills it from the player's
 * row, the global row and the entries under keys, in that order, and then lets Due read what is
 * still owed. The other parts of the class change the values and ask DataManager for a save.
 * SavePlayerDataInternal and SaveGlobalDataInternal copy the values back into the rows and
 * entries. When Game.Forgotten fires, all returns to the state of a new game.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>
/// What the player has and how far he is, as long as a world runs. It comes from the saved game when the world starts, and
/// every change asks to be saved.
/// </summary>
public static partial class GameData
{
    public const int MAX_VAL = 99_999;
    /// <summary>
    /// The world's name follows these, as in "gems_found_SKAE". They are keys in the saved game, so
    /// changing them loses the counts.
    /// </summary>
    public const string gemsFoundedId = "gems_found_", gemsSpentId = "gems_spent_";

    /// <summary>
    /// Readable from outside but not settable, so that changes pass through Clamp in the add and
    /// remove methods.
    /// </summary>
    static int gold, gems;
    /// <summary>
    /// Set by Load and used as the key for the gem counts when saving, so they go to the world they
    /// were loaded for.
    /// </summary>
    static WorldType world;

    static GameData() => Game.Forgotten += static () =>
    {
        Take(new PlayerData(), new GlobalData());
        (Loaded, gold, gems, CurrentWorldGemsFounded, CurrentWorldGemsSpent) = (false, 0, 0, 0, 0);
        // Take sets only the worlds that have columns. Clearing both sets afterwards removes the
        // later worlds and Skae's door too.
        unlocked.Clear();
        started.Clear();
        (levelCap, doublerMultiplier, lastBigMoldWinTime) = (0, 0, -1);
    };

    /// <summary>
    /// Turns true only at the end of Load, when the purse, the worlds and the dues are in place.
    /// </summary>
    public static bool Loaded { get; private set; }

    // Of this world.
    public static int PlayerLevel { get; set; }
    /// <summary>
    /// Setting these properties saves nothing by itself. Whoever does it calls
    /// DataManager.SavePlayerData, as AddExp does.
    /// </summary>
    public static int PlayerExp { get; set; }
    public static int PlayerExpNext { get; set; }
    public static int ArmorLevel { get; set; }
    public static int SwordLevel { get; set; }
    public static int ShieldLevel { get; set; }
    public static int CurrentHP { get; set; }
    public static int CurrentShieldEnergy { get; set; }
    public static int TempCollectedTreasures { get; set; }
    /// <summary>Where the hero comes back.</summary>
    public static string LastGateName { get; set; } = "";
    public static int CurrentWorldGemsFounded { get; set; }
    public static int CurrentWorldGemsSpent { get; set; }

    // Of all worlds.
    public static int Gold => gold;
    public static int Gems => gems;
    /// <summary>
    /// Not clamped like gold and gems. A change here or in the properties below needs
    /// DataManager.SaveGlobalData to last.
    /// </summary>
    public static int Potions { get; set; }
    public static int OrvinAttempts { get; set; }
    public static int OrvinNoWins { get; set; }
    public static bool HasCoinsDoubler { get; set; }
    public static bool HasCoinsProtection { get; set; }
    public static bool HasCartographer { get; set; }
    public static bool HasCollector { get; set; }

    /// <summary>Takes everything from the saved game. The world hub does this when its world starts.</summary>
    public static void Load()
    {
        // Without a database or one of the two rows, Load leaves all values as they were.
        if (DataManager.Database is not { } database || database.GetPlayerData() is not { } player
            || database.GetGlobalData() is not { } global)
        {
            Log.Error($"The scene \"{Scenes.Current}\" has a {nameof(WorldGame)} without {nameof(WorldGame.WyrmbinderDB)}, so nothing of the player is known and nothing will be saved.");
            return;
        }
        Take(player, global);
        LoadWorldEntries();
        // The entry wins, and the column is only the value for a game that has no entry yet: a
        // column of 120,000 then gives 99,999. The columns are set to -1 below, so the amounts
        // live in the entries alone.
        gold = Clamp(DataManager.GetNumber(SaveKeys.KEY_01, Clamp(global.Gold)));
        gems = Clamp(DataManager.GetNumber(SaveKeys.KEY_02, Clamp(global.Gems)));
        (global.Gold, global.Gems) = (-1, -1);

        // Must come before the counts below, whose keys contain it.
        world = WorldGame.Instance.CurrentWorld;
        CurrentWorldGemsFounded = Math.Max(0, DataManager.GetNumber(gemsFoundedId + world, 1));
        CurrentWorldGemsSpent = Math.Max(0, DataManager.GetNumber(gemsSpentId + world, 0));
        // Only reads the debts now. They are paid a frame later at the earliest, through AddGold
        // and its like, onto the amounts loaded above.
        Due.Load(WorldGame.Instance);
        Loaded = true;
    }

    /// <summary>
    /// Leaves out what is not taken from the columns here: gold, gems, the gem counts, Skae's door
    /// and the later worlds. Load reads those itself.
    /// </summary>
    static void Take(PlayerData player, GlobalData global)
    {
        (PlayerLevel, PlayerExp, PlayerExpNext) = (player.PlayerLevel, player.PlayerExp, player.PlayerExpNext);
        (ArmorLevel, SwordLevel, ShieldLevel) = (player.ArmorLevel, player.SwordLevel, player.ShieldLevel);
        (CurrentHP, CurrentShieldEnergy) = (player.CurrentHP, player.CurrentShieldEnergy);
        (TempCollectedTreasures, LastGateName) = (player.TempCollectedTreasures, player.LastGateName ?? "");

        (UnlockedStageFrisel, UnlockedStageKelmar) = (global.UnlockedStageFrisel, global.UnlockedStageKelmar);
        (FriselStarted, KelmarStarted, SkaeStarted) = (global.FriselStarted, global.KelmarStarted, global.SkaeStarted);
        (Potions, OrvinAttempts, OrvinNoWins) = (global.Potions, global.OrvinAttempts, global.OrvinNoWins);
        (HasCoinsDoubler, HasCoinsProtection) = (global.HasCoinsDoubler, global.HasCoinsProtection);
        (HasCartographer, HasCollector) = (global.HasCartographer, global.HasCollector);
    }

    internal static void SavePlayerDataInternal(PlayerData player)
    {
        // The fallback is written to the property too, so the running game and the row name the
        // same gate.
        if (LastGateName.Length == 0) LastGateName = "TP_BaseCamp";
        (player.PlayerLevel, player.PlayerExp, player.PlayerExpNext) = (PlayerLevel, PlayerExp, PlayerExpNext);
        (player.ArmorLevel, player.SwordLevel, player.ShieldLevel) = (ArmorLevel, SwordLevel, ShieldLevel);
        (player.CurrentHP, player.CurrentShieldEnergy) = (CurrentHP, CurrentShieldEnergy);
        (player.TempCollectedTreasures, player.LastGateName) = (TempCollectedTreasures, LastGateName);
    }

    /// <summary>
    /// Gold and gems go to entries and not to the row's columns, which Load has emptied.
    /// </summary>
    internal static void SaveGlobalDataInternal(GlobalData global)
    {
        (global.UnlockedStageFrisel, global.UnlockedStageKelmar) = (UnlockedStageFrisel, UnlockedStageKelmar);
        SaveWorldEntries();
        (global.FriselStarted, global.KelmarStarted, global.SkaeStarted) = (FriselStarted, KelmarStarted, SkaeStarted);
        (global.Potions, global.OrvinAttempts, global.OrvinNoWins) = (Potions, OrvinAttempts, OrvinNoWins);
        (global.HasCoinsDoubler, global.HasCoinsProtection) = (HasCoinsDoubler, HasCoinsProtection);
        (global.HasCartographer, global.HasCollector) = (HasCartographer, HasCollector);
        DataManager.SetGenericData(SaveKeys.KEY_01, gold);
        DataManager.SetGenericData(SaveKeys.KEY_02, gems);
        DataManager.SetGenericData(gemsFoundedId + world, CurrentWorldGemsFounded);
        DataManager.SetGenericData(gemsSpentId + world, CurrentWorldGemsSpent);
    }

    /// <summary>
    /// Gives the saved count as text, so for the running world it can lag behind
    /// CurrentWorldGemsFounded until the queued save has run.
    /// </summary>
    public static string GetGemsFoundedByWorld(WorldType world) => DataManager.GetGenericData(gemsFoundedId + world, 0);
    public static string GetGemsSpentByWorld(WorldType world) => DataManager.GetGenericData(gemsSpentId + world, 0);

    /// <summary>
    /// Both ends are silent: -5 becomes 0 and 120,000 becomes 99,999.
    /// </summary>
    static int Clamp(int amount) => Math.Clamp(amount, 0, MAX_VAL);
}
