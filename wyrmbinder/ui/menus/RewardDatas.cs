using static Wyrmbinder.Artifact;
using static Wyrmbinder.Item;

namespace Wyrmbinder;

/// <summary>Where a reward comes from. Of several that wait, the lowest is shown first.</summary>
public enum RewardTypes { Fight, Treasure, Quest, MagicChest, Fishing, Custom, DailyReward, BowChallenge }

/// <summary>One reward that the player has not taken yet, or not all of it. Its amounts include their bonuses.</summary>
public sealed class RewardDatas
{
    /// <summary>All that can be won, in the order in which it is shown.</summary>
    internal static readonly ItemID[] Kinds = [ItemID.Gem, ItemID.Gold, ItemID.Xp, ItemID.Potion, ItemID.Artifact];

    public RewardTypes rewardType { get; init; }
    public int dGoldWon { get; set; }
    public int dGemsWon { get; set; }
    public int dPotionsWon { get; set; }
    public int dXpWon { get; set; }
    public ArtifactTypes eArtifactWon { get; set; }
    /// <summary>A fish that is none.</summary>
    public bool isJunk { get; init; }
    public string subTitleText { get; init; } = "";

    /// <summary>It has had its fanfare.</summary>
    internal bool WasShown { get; set; }
    internal List<Increase> Increases { get; } = [];

    /// <summary>How much of a kind is left to be taken.</summary>
    internal int this[ItemID kind] => kind switch
    {
        ItemID.Gold => dGoldWon,
        ItemID.Gem => dGemsWon,
        ItemID.Potion => dPotionsWon,
        ItemID.Xp => dXpWon,
        _ => eArtifactWon == ArtifactTypes.None ? 0 : 1,
    };

    /// <summary>The amount as far as it was counted in front of the player.</summary>
    internal int Counted(ItemID kind) => this[kind] - Increases.Sum(increase => increase.Kind == kind ? increase.Left : 0);

    /// <summary>The bonus is the player's at once, though he sees it counted later. What was not won has none.</summary>
    internal Increase? Add(ItemID kind, int bonus, float delay)
    {
        if (bonus < 1 || this[kind] < 1) return null;
        if (kind == ItemID.Gold) dGoldWon += bonus;
        else if (kind == ItemID.Xp) dXpWon += bonus;
        else dGemsWon += bonus;
        Increases.Add(new(kind, bonus, delay));
        return Increases[^1];
    }

    /// <summary>What is handed out leaves the reward in the same moment, so that it is paid once.</summary>
    internal void Pay(ItemID kind)
    {
        if (this[kind] is not (> 0 and var amount)) return;
        switch (kind)
        {
            case ItemID.Gold:
                dGoldWon = 0;
                GameData.AddGold(amount, countForAchievement: true, countForQuest: true);
                break;
            case ItemID.Gem:
                dGemsWon = 0;
                GameData.AddGems(amount, countForAchievement: true);
                break;
            case ItemID.Potion:
                dPotionsWon = 0;
                GameData.AddPotions(amount);
                break;
            case ItemID.Xp:
                dXpWon = 0;
                GameData.AddExp(amount);
                break;
            default:
                ArtifactsManager.Instance?.CollectPiece(eArtifactWon);
                eArtifactWon = ArtifactTypes.None;
                break;
        }
    }

    /// <summary>A bonus, and how much of it is still to be counted onto the number in its circle.</summary>
    internal sealed class Increase(ItemID kind, int left, float delay)
    {
        public ItemID Kind { get; } = kind;
        public int Left { get; set; } = left;
        public float Delay { get; } = delay;
    }
}
