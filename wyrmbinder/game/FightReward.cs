/*
 * Pay books coins, gems and potions only above zero, but experience in every case, after
 * CalculateExp has worked out the amount from it.
 */
namespace Wyrmbinder;

/// <summary>What a won battle brings.</summary>
public readonly record struct FightReward(Artifact.ArtifactTypes Artifact, int Coins, int Gems, int Potions, int Experience)
{
    public void Pay()
    {
        if (Coins > 0) GameData.AddGold(Coins, countForAchievement: true, countForQuest: true);
        if (Gems > 0) GameData.AddGems(Gems, countForAchievement: true);
        if (Potions > 0) GameData.AddPotions(Potions);
        GameData.AddExp(GameData.CalculateExp(Experience));
    }
}
