/*
 * Runs the opening of a chest as a coroutine that EachFrame starts on the world once the hero is
 * near and taps. Open draws the contents, lets Claim record the opening and the debt, and sets off
 * Burst, before its first wait. Gems, potions and coins then fly out over time, and between two
 * equal pours of coins ShowReward settles the debt and brings up the page. Claim sets m_bOpened,
 * which keeps EachFrame from starting a second run.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

// The lid springs up and everything flies out. What flies is only a show: the reward page pays.
public sealed partial class TreasureChest
{
    const float BetweenGems = 0.1f, BetweenCoins = 0.028f;

    public IEnumerator<Wait> Open()
    {
        var (piece, gold, gems, potions) = DrawContents();
        var due = Claim(piece, gold, gems, potions);
        Burst();

        var (effects, mouth) = (EffectsManager.Instance, Owner.Position + new Vector3(0, 0.75f, 0));
        if (piece != Artifact.ArtifactTypes.None) effects.AddItemCoinCommon(mouth, 1, 0.5f);
        for (var i = 0; i < gems; i++)
        {
            effects.AddGemCoin(mouth, 1, 0.5f);
            yield return Wait.Seconds(BetweenGems);
        }
        if (potions > 0) GameAudioManager.Instance.PlaySound("Interface/potion_collect", 1f);
        for (var i = 0; i < potions; i++)
        {
            effects.AddPotionCoin(mouth, 1, 0.5f);
            yield return Wait.Seconds(BetweenGems);
        }

        // The count grows in steps, not with the sum: 50 gold gives 8 coins, 51 gives 16, 101
        // gives 25. Two gems without gold give 0 + 4, which Pour only waits through, unseen.
        var coins = gold switch { <= 0 => 0, <= 50 => 8, <= 100 => 16, _ => 25 };
        if (gems + potions > 0)
        {
            coins += 4;
            yield return Wait.Seconds(0.17f);
        }

        // As many coins fly behind the page as before it.
        yield return Wait.Until(WorldGame.Instance.Start(Pour(coins, gold > 0)));
        // A lone piece leaves coins at 0, so it is asked for separately; only an empty chest gets
        // no page.
        if (coins > 0 || piece != Artifact.ArtifactTypes.None) ShowReward(due, piece, gold, gems, potions);
        yield return Wait.Until(WorldGame.Instance.Start(Pour(coins, gold > 0)));
        Dim();
    }

    (Artifact.ArtifactTypes Piece, int Gold, int Gems, int Potions) DrawContents()
    {
        if (m_kRewardData is not { } holds) return (Artifact.ArtifactTypes.None, 0, 0, 0);

        // A type that is not listed counts as 0, since the indexer then reads a default Reward.
        var (piece, gems) = (Artifact.ArtifactTypes.None, holds[Item.ItemID.Gem]);
        if (holds.artifactChance > 0)
        {
            // The modifier is added only to a chance above 0, so it cannot give a piece to a chest
            // set to 0.
            var chance = holds.artifactChance + Setting.Number("Artifact_Drop_Chance_Chest_Modifier");
            piece = ArtifactsManager.Instance.DropArtifactChest(chance);
            // Joined here, the consolation is owed, flown and shown like other gems: 3 and 2 make
            // 5.
            if (piece == Artifact.ArtifactTypes.None) gems += holds.gemConsolation;
            Log.Info($"TREASURE ARTIFACT {piece}");
        }
        return (piece, holds[Item.ItemID.Gold], gems, holds[Item.ItemID.Potion]);
    }

    /// <summary>All that is to be remembered happens in the frame of the tap: wherever the game ends, the chest has paid once.</summary>
    Due Claim(Artifact.ArtifactTypes piece, int gold, int gems, int potions)
    {
        m_bOpened = true;
        // WhenStarted asks for this same name to show the chest open and empty.
        Owner.Remember(nameof(m_bOpened));
        AchievementsManager.Instance.AddStep("FindTreasures", 1);

        var key = Scenes.Current + "TreasuresCollected";
        DataManager.SetGenericData(key, DataManager.GetNumber(key) + 1);
        Deeds.ReportTouch(Owner, allQuests: true);
        return Due.Owe(gold: GameData.ApplyCoinsMultiplier(gold), gems: gems, potions: potions, piece: piece);
    }

    void Burst()
    {
        // The glow and inner aura stay until Dim, as EachFrame no longer updates them.
        outerAura.Release();
        LookEmpty();
        Lid.Play();
        GameAudioManager.Instance.PlaySound("World/open_chest");
        GameAudioManager.Instance.PlaySound("World/treasure_big");
        EffectsManager.Instance.AddLightPofEffect(Owner.Position + new Vector3(0, 0.4f, 0));
        EffectsManager.Instance.ShakeEffect(CameraManager.ShakeTypes.MoreUp, 0.011f, 0.13f, 0, 0.05f);
    }

    /// <summary>
    /// Unseen coins take their time too: 4 last about 0.11 seconds.
    /// </summary>
    IEnumerator<Wait> Pour(int coins, bool areSeen)
    {
        for (var i = 0; i < coins; i++)
        {
            if (areSeen) EffectsManager.Instance.AddCoin(Owner.Position + new Vector3(0, 0.5f, 0), Chance.Range(1, 3), 1.5f);
            yield return Wait.Seconds(BetweenCoins);
        }
    }

    static void ShowReward(Due due, Artifact.ArtifactTypes piece, int gold, int gems, int potions)
    {
        due.Settle();
        WorldGame.Instance.RewardPopup.PushRewardDatas(new()
        {
            rewardType = RewardTypes.Treasure, eArtifactWon = piece, dGoldWon = gold, dGemsWon = gems, dPotionsWon = potions,
        });
    }
}
