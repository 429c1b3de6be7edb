using static Wyrmbinder.Artifact;
using static Wyrmbinder.Item;

namespace Wyrmbinder;

/// <summary>Where a reward comes from. Of several that wait, the lowest is shown first.</summary>
public enum RewardTypes { Fight, Treasure, Quest, MagicChest, Fishing, Custom, DailyReward, BowChallenge }

/// <summary>
/// One reward that the player has not taken yet, or not all of it. Its source fills in the plain amounts, and from that frame on
/// they are saved as owed. Later they include their bonuses.
/// </summary>
public sealed class RewardDatas
{
    readonly Due due = Due.Owe();

    public RewardTypes rewardType { get; init; }
    public int dGoldWon { get => due[ItemID.Gold]; init => due[ItemID.Gold] = value; }
    public int dGemsWon { get => due[ItemID.Gem]; init => due[ItemID.Gem] = value; }
    public int dPotionsWon { get => due[ItemID.Potion]; init => due[ItemID.Potion] = value; }
    public int dXpWon { get => due[ItemID.Xp]; init => due[ItemID.Xp] = GameData.CalculateExp(value); }
    public ArtifactTypes eArtifactWon { get => due.Piece; init => due.Piece = value; }
    /// <summary>A fish that is none.</summary>
    public bool isJunk { get; init; }
    public string subTitleText { get; init; } = "";
    /// <summary>It is for a part of a quest, and there is more to do in it.</summary>
    public bool QuestGoesOn { get; init; }
    /// <summary>The key of what the prize of a chest is called.</summary>
    public string Prize { get; init; } = "";

    /// <summary>It has had its fanfare.</summary>
    internal bool WasShown { get; set; }
    internal List<Increase> Increases { get; } = [];

    /// <summary>How much of a kind is left to be taken.</summary>
    internal int this[ItemID kind]
    {
        get => due[kind];
        set => due[kind] = value;
    }

    /// <summary>The amount as far as it was counted in front of the player.</summary>
    internal int Counted(ItemID kind) => this[kind] - Increases.Sum(increase => increase.Kind == kind ? increase.Left : 0);

    /// <summary>The bonus is the player's at once, though he sees it counted later. What was not won has none.</summary>
    internal Increase? Add(ItemID kind, int bonus, float delay)
    {
        if (bonus < 1 || this[kind] < 1) return null;
        due[kind] += bonus;
        Increases.Add(new(kind, bonus, delay));
        return Increases[^1];
    }

    /// <summary>What is handed out leaves the reward in the same moment, so that it is paid once.</summary>
    internal void Pay(ItemID kind) => due.Pay(kind);

    /// <summary>A bonus, and how much of it is still to be counted onto the number in its circle.</summary>
    internal sealed class Increase(ItemID kind, int left, float delay)
    {
        public ItemID Kind { get; } = kind;
        public int Left { get; set; } = left;
        public float Delay { get; } = delay;
    }
}
