namespace Wyrmbinder;

/// <summary>What the player's helpers add to a reward. All of them go by what was won, not by one another.</summary>
static class Bonus
{
    public static int GoldOfHelper(int gold) => GameData.ApplyCoinsMultiplier(gold) - gold;

    // Amulets help in fights only.
    public static int GoldOfAmulets(int gold) => AmuletOfGold.CalculateIncrease(gold) + AmuletOfTheExplorer.CalculateGoldIncrease(gold);
    public static int ExperienceOfAmulets(int xp) => AmuletOfWisdom.CalculateIncrease(xp) + AmuletOfTheExplorer.CalculateXpIncrease(xp);
}
