/*
 * Adds and takes the player's gold, gems and potions. The methods change the amount first, then
 * tell the displays by how much, and last queue a save that DelayedCallsManager runs later. Clamp
 * keeps gold and gems between 0 and MAX_VAL. The wait between two rare prizes is kept here too,
 * only in memory.
 */
using Engine;

namespace Wyrmbinder;

// Gold, gems and potions.
public static partial class GameData
{
    static float lastBigMoldWinTime = -1;

    public static void AddGold(int value, bool countForAchievement, bool countForQuest)
    {
        // Gold over the cap is lost, yet the achievement, the displays and the quest get the whole
        // value: 99,990 and 20 more make 99,999, and 20 are counted.
        gold = Clamp(gold + value);
        if (value > 0 && countForAchievement)
        {
            AchievementsManager.Instance.AddStep("CollectGold", value);
            if (WorldGame.IsCompanionPlayed) AchievementsManager.Instance.AddStep("CollectGoldWithYsolde", value);
        }
        foreach (var display in Displays) display.ShowGold(Math.Max(value, 0));
        RemindOfEquipment();
        if (countForQuest) QuestManager.IfAny?.Notify(Messages.CollectGold, value, allQuests: false);
        DataManager.SaveGlobalData();
    }

    public static void RemoveGold(int value)
    {
        var hadGold = gold > 0;
        gold = Clamp(gold - value);
        // The displays get the price, not what was really taken: 50 from a purse of 30 leaves 0
        // and shows -50.
        foreach (var display in Displays) display.ShowGold(hadGold ? -Math.Max(value, 0) : 0);
        RemindOfEquipment();
        SaveSpending();
    }

    public static void AddGems(int value, bool countForAchievement)
    {
        gems = Clamp(gems + value);
        if (value > 0 && countForAchievement)
        {
            CurrentWorldGemsFounded += value;
            AchievementsManager.Instance.AddStep("CollectGems", value);
        }
        foreach (var display in Displays) display.ShowGems(Math.Max(value, 0));
        DataManager.SaveGlobalData();
    }

    public static void RemoveGems(int value, bool updateGemsSpentCounter)
    {
        if (value > 0 && updateGemsSpentCounter) CurrentWorldGemsSpent += value;
        gems = Clamp(gems - value);
        foreach (var display in Displays) display.ShowGems(-Math.Max(value, 0));
        SaveSpending();
    }

    public static void AddPotions(int value)
    {
        Potions += value;
        foreach (var display in Displays) display.ShowPotions(value);
        GameAudioManager.Instance.PlaySound("Interface/potion_collect");
        DataManager.SaveGlobalData();
    }

    /// <summary>Whoever takes potions has looked whether there are any.</summary>
    public static void RemovePotions(int value)
    {
        Potions -= value;
        foreach (var display in Displays) display.ShowPotions(-value);
        SaveSpending();
    }

    // What it was spent on, be it health, a mended shield or a better sword, is in the hero's row.
    static void SaveSpending()
    {
        DataManager.SaveGlobalData();
        DataManager.SavePlayerData();
    }

    /// <summary>Whether a rare prize may be won again. One to three minutes pass between two.</summary>
    public static bool CheckCanWinBigMold()
    {
        var now = TimeManager.time;
        // The wait is drawn anew at each call: after 90 seconds a draw of 80 says yes and one of
        // 100 says no. A negative time means no win yet.
        if (lastBigMoldWinTime >= 0 && now - lastBigMoldWinTime <= Chance.Range(60f, 180f)) return false;
        // A yes counts as a win at once, so asking twice for one prize fails the second time.
        lastBigMoldWinTime = now;
        return true;
    }
}
