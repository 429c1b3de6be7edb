using Engine;

namespace Wyrmbinder;

// The helpers that the player buys once and keeps.
public static partial class GameData
{
    static float doublerMultiplier;

    public static void ActivateCoinsDoubler()
    {
        HasCoinsDoubler = true;
        DataManager.SaveGlobalData();
    }

    public static void ActivateCoinsProtection()
    {
        HasCoinsProtection = true;
        DataManager.SaveGlobalData();
    }

    public static void ActivateCartographer()
    {
        HasCartographer = true;
        DataManager.SaveGlobalData();
        MasterCartographerIcon.RefreshMasterCartographerIcons();
    }

    public static void ActivateCollector()
    {
        HasCollector = true;
        DataManager.SaveGlobalData();
    }

    /// <summary>What coins are worth with the helper that multiplies them.</summary>
    public static int ApplyCoinsMultiplier(int coins)
    {
        if (!HasCoinsDoubler) return coins;
        if (doublerMultiplier <= 0) doublerMultiplier = 1 + Setting.Number("Coins_Doubler_Perc");
        // A factor such as 1.2 is never exact, and the hair's breadth above it must not make a coin.
        var multiplied = (int)Math.Ceiling(Math.Round((double)doublerMultiplier * coins, 2));
        Log.Info($"{coins} coins become {multiplied}.");
        return multiplied;
    }
}
