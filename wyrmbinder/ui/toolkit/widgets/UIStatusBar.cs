using Engine;

namespace Wyrmbinder;

/// <summary>
/// Shows how the hero is and what he owns, and makes something of every gain and loss. A bar without <see cref="HpBar"/> shows
/// only what he owns.
/// </summary>
public sealed class UIStatusBar : Component, IPurseDisplay
{
    public UIBitmapTextField GoldText = null!, GemsText = null!;

    // A shop's bar shows only what he can pay with, and has nothing of the rest.
    public UIBar? HpBar, ExpBar;
    public UIBitmapTextField? LevelText, XPText, HpValueText;
    /// <summary>What belongs to the level, and is hidden once there is no higher one.</summary>
    public SceneObject? BarOutline, LVL;
    /// <summary>Takes their place then, and says so.</summary>
    public SceneObject? Highest;

    // Each plays its clip whenever it is switched on.
    public SceneObject? GoldFeedback, GoldLoss, GoldLossNearCoins;
    public UIBitmapTextField? GoldFeedbackText;
    public UITextField? GoldLossText, GoldLossNearCoinsText;
    public Particles? FxAddGold, FxAddGems;
    public UIPotions? Potions;

    Character? m_pPlayer;
    int shownLevel;

    // A large prize may be worth more than the level that it leads to.
    static int Learnt => Math.Min(GameData.PlayerExp, GameData.PlayerExpNext);

    protected override void WhenEnabled()
    {
        GoldFeedback?.SetActive(false);
        GoldLoss?.SetActive(false);
        GoldLossNearCoins?.SetActive(false);
        m_pPlayer = WorldGame.Instance.PlayerChar;
        if (m_pPlayer != null) HpBar?.Init(m_pPlayer.Hp, m_pPlayer.HpMax);
        shownLevel = GameData.PlayerLevel;
        ExpBar?.Init(Learnt, GameData.PlayerExpNext);
        RefreshData();
    }

    /// <summary>Shows everything as it is now.</summary>
    public void RefreshData()
    {
        if (HpBar != null) ShowHero();
        GoldText.text = $"{GameData.Gold}";
        GemsText.text = $"{GameData.Gems}";
        Potions?.UpdatePotions();
    }

    void ShowHero()
    {
        var canRise = !GameData.HasHitLevelCap();
        foreach (var part in (ReadOnlySpan<SceneObject?>)[LevelText?.Owner, LVL, BarOutline, ExpBar?.Owner]) part?.SetActive(canRise);
        Highest?.SetActive(!canRise);
        LevelText?.text = canRise ? $"{GameData.PlayerLevel}" : "";
        XPText?.text = canRise ? $"{GameData.PlayerExp}/{GameData.PlayerExpNext}" : "";
        // A new level fills the bar anew.
        if (shownLevel != GameData.PlayerLevel) ExpBar?.Init(0, GameData.PlayerExpNext);
        shownLevel = GameData.PlayerLevel;
        if (canRise) ExpBar?.SetValue(Learnt, GameData.PlayerExpNext);
        if (m_pPlayer == null) return;
        HpValueText?.text = $"{m_pPlayer.Hp}/{m_pPlayer.HpMax}";
        HpBar!.SetValue(m_pPlayer.Hp, m_pPlayer.HpMax);
    }

    public void ShowGoldFeedback(int iValue)
    {
        GoldFeedbackText?.text = $"+{iValue}";
        GoldFeedback?.Restart();
    }

    /// <summary>Shows a loss beside the gold, and in the middle of the screen if it is a serious one.</summary>
    public void ShowGoldLoss(int iCoins, bool bShowInCenter)
    {
        GoldLossText?.text = $"{LocalizationsManager.GetLocaleString("lost_coins")} {iCoins}";
        GoldLossNearCoinsText?.text = $"- {iCoins}";
        if (bShowInCenter) GoldLoss?.Restart();
        else GoldLoss?.SetActive(false);
        GoldLossNearCoins?.Restart();
    }

    void IPurseDisplay.ShowGold(int won)
    {
        RefreshData();
        if (won < 0) ShowGoldLoss(-won, bShowInCenter: false);
        if (won <= 0) return;
        ShowGoldFeedback(won);
        FxAddGold?.Play();
    }

    void IPurseDisplay.ShowGems(int won)
    {
        RefreshData();
        if (won > 0) FxAddGems?.Play();
    }

    void IPurseDisplay.ShowPotions(int won)
    {
        RefreshData();
        if (won > 0) Potions?.PlayCollectFX();
    }

    void IPurseDisplay.ShowExp() => RefreshData();

    public void Signal_PlusGoldRelease(UIButton button) => Store.Open(UIStorePopup.StoreTypes.Coins);
    public void Signal_PlusGemsRelease(UIButton button) => Store.Open(UIStorePopup.StoreTypes.Gems);
}
