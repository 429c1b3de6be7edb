using static Wyrmbinder.Item;

namespace Wyrmbinder;

/// <summary>Where a reward comes from. Of several that wait, the lowest is shown first.</summary>
public enum RewardTypes { Fight, Treasure, Quest, MagicChest, Fishing, Custom, DailyReward, BowChallenge }

/// <summary>One reward that the player has not taken yet, or not all of it.</summary>
public sealed class RewardDatas
{
    public RewardTypes rewardType { get; init; }
    public int dGoldWon { get; set; }
    public int dGemsWon { get; set; }
    public int dPotionsWon { get; set; }
    public int dXpWon { get; set; }
    public Artifact.ArtifactTypes eArtifactWon { get; set; }
    /// <summary>A fish that is none.</summary>
    public bool isJunk { get; init; }
    public string subTitleText { get; init; } = "";

    /// <summary>Its bonuses were added. What was counted of them stays, also when the page was covered meanwhile.</summary>
    internal bool increaseGiven { get; set; }
    internal List<Increase> Increases { get; } = [];

    /// <summary>A bonus that is still being counted onto an amount.</summary>
    internal sealed class Increase(ItemID kind, int left, float delay)
    {
        public ItemID Kind { get; } = kind;
        public int Left { get; set; } = left;
        public float Delay { get; } = delay;
    }
}
