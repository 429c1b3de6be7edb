using System.Numerics;
using Engine;
using static Wyrmbinder.Artifact;

namespace Wyrmbinder;

/// <summary>What one opening of a chest brings, and the key of what is said about it.</summary>
public readonly record struct ChestPrize(string Text, int Coins = 0, int Gems = 0, int Potions = 0, int Xp = 0,
    ArtifactTypes Piece = ArtifactTypes.None)
{
    /// <summary>The key of what so good a prize is called.</summary>
    string Rank => Text switch
    {
        "nice" => "bronze_prize",
        "lucky" => "silver_prize",
        "congratulations" => "gold_prize",
        "incredible" => "platinum_prize",
        _ => "consolation_prize",
    };

    /// <summary>It is drawn and owed in the frame of the payment, so that no end of the game can come between the two.</summary>
    internal Due Owe() => Due.Owe(GameData.ApplyCoinsMultiplier(Coins), Gems, Potions, Xp, Piece);

    /// <summary>Lets it fly out of the chest, which pays nothing, and then hands it to the reward page.</summary>
    internal IEnumerator<Wait> Pour(Vector3 chestPos, Due due, Action whenDone)
    {
        const float Sideways = 1.5f, Pause = 0.028f, CoinsPause = 0.027f, Shortest = 0.45f;
        var (from, effects) = (chestPos + new Vector3(0, 0.5f, 0), EffectsManager.Instance);
        var coins = Coins == 0 ? 0 : GameData.ApplyCoinsMultiplier(Coins) <= 200 ? 30 : 40;
        for (var i = 0; i < Gems + Potions; i++)
        {
            if (i < Gems) effects.AddGemCoin(from, Chance.Range(1, 3), Sideways);
            else effects.AddPotionCoin(from, Chance.Range(1, 3), Sideways);
            yield return Wait.Seconds(Pause);
        }
        for (var i = 0; i < coins; i++)
        {
            effects.AddCoin(from, Chance.Range(1, 3), Sideways);
            yield return Wait.Seconds(CoinsPause);
        }
        yield return Wait.Seconds(MathF.Max(0, Shortest - (Gems + Potions) * Pause - coins * CoinsPause));

        due.Settle();
        var said = LocalizationsManager.GetLocaleString(Text);
        WorldGame.Instance.RewardPopup.PushRewardDatas(new()
        {
            rewardType = RewardTypes.MagicChest, dGoldWon = Coins, dGemsWon = Gems, dPotionsWon = Potions, dXpWon = Xp,
            subTitleText = said, Prize = Rank,
        });
        whenDone();
    }
}
