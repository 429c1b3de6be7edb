using Engine;

namespace Wyrmbinder;

/// <summary>What the chest below it holds.</summary>
public sealed class RewardData : Component, IGoal
{
    public readonly record struct Reward(Item.ItemID RewardType, int RewardAmount);

    /// <summary>Gold, gems and potions.</summary>
    public List<Reward> Rewards = [];
    /// <summary>In percent.</summary>
    public float artifactChance;
    /// <summary>Gems for who had a chance of a piece, and got none.</summary>
    public int gemConsolation;

    bool IGoal.IsOver => Owner.GetBelow<TreasureChest>() is { IsOpened: true };

    public int this[Item.ItemID type] => Rewards.Find(reward => reward.RewardType == type).RewardAmount;
}
