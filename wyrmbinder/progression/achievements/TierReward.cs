namespace Wyrmbinder;

/// <summary>The words of the achievement tables: <c>Gold(100).For(5, "00_3q")</c> pays 100 gold for a count of 5.</summary>
readonly record struct TierReward(Item.ItemID Type, int Amount)
{
    public static TierReward Gold(int amount) => new(Item.ItemID.Gold, amount);
    public static TierReward Gems(int amount) => new(Item.ItemID.Gem, amount);
    public static TierReward Potions(int amount) => new(Item.ItemID.Potion, amount);

    public AchievementData For(int target, string id) => new(id, id, "Count to $", Type, Amount, target);
}
