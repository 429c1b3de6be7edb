using Engine;

namespace Wyrmbinder;

/// <summary>Draws the prizes of the wizard's chest. The best never follow a good one, and bad luck never lasts.</summary>
sealed class MagicChestLuck
{
    static readonly ChestPrize gem = new("lucky", Gems: 1), potion = new("lucky", Potions: 1);

    static readonly ChestPrize[]
        super =
        [
            new("incredible", Coins: 250, Gems: 3), new("incredible", Coins: 250, Gems: 1, Potions: 2),
            new("incredible", Gems: 5), new("incredible", Coins: 1200),
        ],
        gold = [new("congratulations", Gems: 1, Xp: 200), new("congratulations", Coins: 150, Potions: 1), new("congratulations", Gems: 2)],
        silver = [gem, gem, potion, new("lucky", Coins: 250)],
        bronze = [new("nice", Xp: 45), new("nice", Xp: 50), new("nice", Xp: 65), new("nice", Xp: 80)],
        pity = [gem, gem, gem, potion];

    static readonly string[] regrets = ["no_luck", "try_again", "next_time"];

    int consecutiveLosses;

    public ChestPrize Draw()
    {
        var prize = DrawTier();
        var patience = Chance.Range(Setting.Whole("Magic_Chest_Guaranteed_Prize_Losses_Min"),
            Setting.Whole("Magic_Chest_Guaranteed_Prize_Losses_Max") + 1);
        if (GameData.OrvinNoWins >= patience) prize = Win(pity, losses: 0);
        else if (GameData.OrvinAttempts <= 0) prize = Win([gem], losses: 0);
        GameData.OrvinAttempts++;
        DataManager.SaveGlobalData();
        // Whoever has nothing left to learn is given gold for it. With much more, and a helper who doubles all gold, the chest's gems
        // would cost less than the shop gives for them.
        return GameData.CanLearn ? prize : prize with { Coins = prize.Coins + (prize.Xp + 9) / 10, Xp = 0 };
    }

    ChestPrize DrawTier()
    {
        var hasWaited = GameData.OrvinNoWins >= 1;
        if (Hits("Magic_Chest_SuperTier_Chance") && hasWaited) return Win(super, losses: -1);
        if (Hits("Magic_Chest_GoldTier_Chance") && hasWaited) return Win(gold, losses: -1);
        if (Hits("Magic_Chest_SilverTier_Chance")) return Win(silver, losses: 0);
        GameData.OrvinNoWins++;
        var isBronze = Hits("Magic_Chest_BronzeTier_Chance") || consecutiveLosses >= Chance.Range(2, 4);
        consecutiveLosses = isBronze ? 0 : consecutiveLosses + 1;
        return isBronze ? OneOf(bronze) : new(OneOf(regrets), Xp: Chance.Range(1, 6));
    }

    ChestPrize Win(ChestPrize[] tier, int losses)
    {
        (consecutiveLosses, GameData.OrvinNoWins) = (losses, 0);
        return OneOf(tier);
    }

    static bool Hits(string oneIn) => Chance.Range(0, Setting.Whole(oneIn)) == 0;
    static T OneOf<T>(T[] all) => all[Chance.Range(0, all.Length)];
}
