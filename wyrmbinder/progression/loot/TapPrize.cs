using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>What pops out of things that are tapped or broken: mostly gold, and now and then something rare. It is paid at once.</summary>
static class TapPrize
{
    static readonly Vector3 above = new(0, 0.32f, 0);

    /// <summary>A piece of an artifact, a potion, a gem or gold, the rarest first.</summary>
    /// <param name="value">What the flying prize stands for.</param>
    /// <param name="goldCountsFor">An achievement.</param>
    /// <param name="lucky">The number that has to be drawn for a potion or a gem.</param>
    public static void Draw(Vector3 at, int value, string goldCountsFor, int lucky = 1)
    {
        var rules = GameplaysManager.Instance;
        if (Wins(GameData.HasCollector ? rules.itemFindingProbMC : rules.itemFindingProb, 1)) Piece(at, value);
        else if (Wins(Setting.Whole("Potion_Finding_Probability_Tapping"), lucky)) Potion(at + above, value);
        else if (WinsGem(lucky)) Gem(at + above, value, shake: 0.01f);
        else Gold(at, value, goldCountsFor);
    }

    /// <summary>The same out of the ground or a crystal, where a little experience comes with it.</summary>
    public static void DrawWithExperience(Vector3 at, int value, bool isAnimated)
    {
        GameAudioManager.Instance.PlaySound("World/money_rocks");
        Draw(at, value, goldCountsFor: "TapTap");
        WorldGame.Instance.HUD.TopStatusBar.RefreshData();
        GameData.AddExp(isAnimated ? Chance.Range(2, 4) : Chance.Range(1, 3));
    }

    public static bool WinsGem(int lucky = 1) => Wins(Setting.Whole("Gem_Finding_Probability_Tapping"), lucky);

    public static void Gem(Vector3 at, int value, float shake)
    {
        EffectsManager.Instance.AddGemCoin(at, value, 0.5f);
        Cheer(shake, "Interface/get_diamond");
        AchievementsManager.Instance.AddStep("TapTapGem", 1);
        GameData.AddGems(1, countForAchievement: true);
    }

    /// <summary>One or two coins, and one time in four twice as many.</summary>
    public static void SmallChange(Vector3 at)
    {
        EffectsManager.Instance.AddCoin(at, 1, 0.3f);
        var coins = Chance.Range(1, 3);
        if (Chance.Range(0, 4) == 0)
        {
            EffectsManager.Instance.AddCoin(at + new Vector3(0, 0.25f, 0), 1, 0.6f);
            coins *= 2;
        }
        Pay(coins);
    }

    /// <summary>Adds coins to the purse, and tells what they were worth there.</summary>
    public static int Pay(int coins)
    {
        var gold = GameData.ApplyCoinsMultiplier(coins);
        GameData.AddGold(gold, countForAchievement: true, countForQuest: true);
        return gold;
    }

    /// <summary>Until something that was emptied is full again.</summary>
    public static int SecondsToRefill()
    {
        var rules = GameplaysManager.Instance;
        return Chance.Range(rules.RespawnTime_Min_Tapping_Items, rules.RespawnTime_Max_Tapping_Items);
    }

    // The wait between two rare prizes is asked last, so that a lost draw does not use it up.
    static bool Wins(int oneIn, int lucky) => oneIn > 0 && Chance.Range(0, oneIn) == lucky && GameData.CheckCanWinBigMold();

    static void Piece(Vector3 at, int value)
    {
        at.Y += 0.33f;
        var piece = ArtifactsManager.Instance.DropArtifactTapping();
        if (piece == Artifact.ArtifactTypes.None)
        {
            Gem(at, value, shake: 0.01f);
            return;
        }
        EffectsManager.Instance.AddItemCoinCommon(at, value, 0.5f);
        Cheer(0.012f, "Interface/get_diamond");
        GameManager.Instance.Start(HandOver(Due.Owe(piece: piece)));
    }

    static IEnumerator<Wait> HandOver(Due due)
    {
        yield return Wait.Seconds(1);
        while (Manners.FoundPiece.MustWait) yield return Wait.Frame;
        var piece = due.Piece;
        due.Settle();
        WorldGame.Instance.GenericHUD.CollectedArtifact(piece);
    }

    static void Potion(Vector3 at, int value)
    {
        EffectsManager.Instance.AddPotionCoin(at, value, 0.5f);
        Cheer(0.01f, "Interface/potion_collect");
        GameData.AddPotions(1);
        AchievementsManager.Instance.AddStep("TapTapPotion", 1);
    }

    static void Gold(Vector3 at, int value, string achievement)
    {
        EffectsManager.Instance.AddCoin(at, value, 0.3f);
        EffectsManager.Instance.ShakeEffect(CameraManager.ShakeTypes.MoreDown, 0.001f, 0.1f, 0, 0);
        var gold = Pay(Chance.Range(1, 3));
        AchievementsManager.Instance.AddStep(achievement, gold);
        Deeds.Report(QuestStep.GenericTaskTypes.GoldByTappingEnv);
    }

    static void Cheer(float shake, string sound)
    {
        EffectsManager.Instance.ShakeEffect(CameraManager.ShakeTypes.MoreDown, shake, 0.11f, 0, 0);
        GameAudioManager.Instance.PlaySound(sound, 0.75f);
    }
}
