using static Wyrmbinder.Artifact;
using static Wyrmbinder.Item;

namespace Wyrmbinder;

/// <summary>
/// Pay that the player has earned and not yet got. It is owed in the frame of the deed, so the two are saved together, and it
/// shrinks in the frame in which it is paid. What is left of it when the game ends is paid the next time.
/// </summary>
public sealed partial class Due
{
    /// <summary>All that can be owed, in the order in which it is shown.</summary>
    public static readonly ItemID[] Kinds = [ItemID.Gem, ItemID.Gold, ItemID.Xp, ItemID.Potion, ItemID.Artifact];

    readonly int[] amounts = new int[Kinds.Length];
    ArtifactTypes piece;

    Due() { }

    public ArtifactTypes Piece
    {
        get => this[ItemID.Artifact] > 0 ? piece : ArtifactTypes.None;
        internal set => (piece, this[ItemID.Artifact]) = (value, value == ArtifactTypes.None ? 0 : 1);
    }

    /// <summary>How much of a kind is still owed.</summary>
    public int this[ItemID kind]
    {
        get => amounts[Array.IndexOf(Kinds, kind)];
        set
        {
            amounts[Array.IndexOf(Kinds, kind)] = Math.Max(0, value);
            Save();
        }
    }

    /// <summary>How much of a kind is owed in this world, all in all.</summary>
    internal static int Total(ItemID kind) => open.Sum(due => due[kind]);

    public static Due Owe(int gold = 0, int gems = 0, int potions = 0, int experience = 0, ArtifactTypes piece = ArtifactTypes.None)
    {
        var due = new Due
        {
            Piece = piece,
            [ItemID.Gold] = gold,
            [ItemID.Gem] = gems,
            [ItemID.Potion] = potions,
            [ItemID.Xp] = experience,
        };
        open.Add(due);
        return due;
    }

    /// <summary>Pays all that is left.</summary>
    public void Pay()
    {
        foreach (var kind in Kinds) Pay(kind);
    }

    /// <summary>Pays what is left of one kind, or a part of that.</summary>
    public void Pay(ItemID kind, int atMost = int.MaxValue)
    {
        var amount = Math.Min(this[kind], atMost);
        // One of a world that was left stands in that world's book, and is paid there.
        if (amount < 1 || !open.Contains(this)) return;
        this[kind] -= amount;
        switch (kind)
        {
            case ItemID.Gold: GameData.AddGold(amount, countForAchievement: true, countForQuest: true); break;
            case ItemID.Gem: GameData.AddGems(amount, countForAchievement: true); break;
            case ItemID.Potion: GameData.AddPotions(amount); break;
            case ItemID.Xp: GameData.AddExp(amount); break;
            default: ArtifactsManager.Instance.CollectPiece(piece); break;
        }
    }

    /// <summary>It is owed no more: in this same frame the caller pays it in his own way, or hands it to the reward page.</summary>
    public void Settle()
    {
        Array.Clear(amounts);
        Save();
    }
}
