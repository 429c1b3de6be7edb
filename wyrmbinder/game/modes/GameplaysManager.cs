using Engine;

namespace Wyrmbinder;

/// <summary>
/// Owns the gameplay mode and the rules that a fight has for the hero: what he can take and deal out, what a combo pays,
/// what a victory and a defeat mean.
/// </summary>
public sealed partial class GameplaysManager : Manager<GameplaysManager>
{
    /// <summary>How much a blocked and an evaded blow wear a beast out.</summary>
    public float blockStunDamage = 20, evadeStunDamage = 35;

    Character playerChar = null!;
    BattleData? currentBattleData;
    SceneObject? beastGO;
    float battleStartTime = -1;
    bool showDelayedHud, ysoldeWasActive;

    /// <summary>What the player does right now.</summary>
    public GameplayTypes CurrentGameplayType { get; private set; }

    /// <summary>A scripted part of a fight, during which its page stays.</summary>
    public bool IsFakeCutscene { get; set; }

    /// <summary>The last battle was won; whoever takes over from it clears this.</summary>
    public bool completedBattle { get; set; }

    public BattleData? CurrentBattleData => currentBattleData.OrNone();
    public float BattleStartTime => battleStartTime;

    static float Now => TimeManager.time;
    static SceneObject HeroObject => GameManager.Instance.playerGO;
    static Ysolde? Companion => WorldGame.Instance.YsoldeNPC.OrNone();
    static UIPage? BattlePage => UIManager.Instance.ActivePage is { Owner.Name: "IngamePage" } page ? page : null;
    static bool IsInTutorial => Attention.IsOn(Sight.Teaching);

    /// <summary>A fight is on, or about to begin.</summary>
    public bool IsFightGameplay() =>
        CurrentGameplayType is GameplayTypes.Fight or GameplayTypes.Throw or GameplayTypes.Resist or GameplayTypes.KillQTE
        || UIManager.Instance.ActivePageName is "FightBoostPopup" or "IngamePage";

    /// <summary>Shows the pages of the new mode, and tells all who have something that runs in one mode only.</summary>
    public void OnChangeGameplay(GameplayTypes newGameplayType)
    {
        Log.Info($"changing gameplay to {newGameplayType}");
        showDelayedHud = false;
        StopComboCounter();
        if (nextPlayerStatusUpdateTime >= 0) nextPlayerStatusUpdateTime += 1.5f;
        ChangePages(newGameplayType);
        CurrentGameplayType = newGameplayType;

        if (beastGO.OrNone() is { IsActive: true } beast) beast.Broadcast(Messages.OnGameplayChanged, newGameplayType);
        CurrentBattleData?.Owner.Send(Messages.OnGameplayChanged, newGameplayType);
        CameraManager.Instance.Owner.Send(Messages.OnGameplayChanged, newGameplayType);
        HeroObject.Send(Messages.OnGameplayChanged, newGameplayType);
    }

    void ChangePages(GameplayTypes mode)
    {
        switch (mode)
        {
            case GameplayTypes.Throw:
                ShowHud(visible: !IsFakeCutscene ? true : null, buttons: false);
                break;
            case GameplayTypes.Cutscene:
                ShowHud(visible: false);
                ShowWorldPage(false);
                break;
            case GameplayTypes.Resist or GameplayTypes.Pump or GameplayTypes.KillQTE or GameplayTypes.SpamBubbles:
                ShowHud(visible: true, buttons: false);
                // From close up, words over his head would lie on his gauges.
                EffectsManager.IfAny?.ClearTexts();
                break;
            case GameplayTypes.OpenWorld:
                OnRemoveAllBoosters();
                if (completedBattle && AmuletOfRestoration.EnabledRestoration)
                    HeroObject.Send(Messages.OnHeal, Chance.Range(AmuletOfRestoration.value1, AmuletOfRestoration.value2 + 1));
                DialogsManager.IfAny?.EndAllDialog();
                Log.Info("cutscene open setting HUD true");
                ShowWorldPage(true);
                break;
            default:
                // After a finished minion the page has to come up first.
                if (CurrentGameplayType == GameplayTypes.KillQTE) showDelayedHud = true;
                else
                {
                    ShowHud(visible: true);
                    if (battleStartTime < 0) battleStartTime = Now;
                }
                break;
        }
    }

    static void ShowWorldPage(bool visible)
    {
        var pages = UIManager.Instance;
        var page = pages.GetPage("WorldHUD").Needed();
        if (visible && pages.ActivePage != page) pages.GoToPage(page);
        else page.Owner.SetActive(visible);
    }

    /// <summary>The battle page as a whole, and its buttons. What is not given stays as it is.</summary>
    static void ShowHud(bool? visible = null, bool? buttons = null)
    {
        if (visible is { } shown) BattlePage?.Owner.Send(Messages.SetHUDVisibility, shown);
        if (buttons is { } shownToo) BattlePage?.Owner.Send(Messages.SetFightButtonsVisibility, shownToo);
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        playerChar = HeroObject.Need<Character>();
    }

    protected override void WhenStarted()
    {
        InitPlayer();
        BattleCheck.Scene();
    }

    protected override void EachFrame()
    {
        if (IsInTutorial) return;
        if (showDelayedHud)
        {
            showDelayedHud = false;
            ShowHud(visible: true);
        }
        if (showSaveMePopupTime.IsDue()) UIManager.Instance.PushPopup("SaveMePopup");
        if (comboExpireTime > 0) UpdateComboTimer();
        var canBeHurt = CurrentGameplayType == GameplayTypes.Fight && !playerChar.IsDead;
        if (canBeHurt && nextPlayerStatusUpdateTime >= 0 && Now >= nextPlayerStatusUpdateTime) HurtByStatus();
    }

    void OnInitBattle(BattleData battle)
    {
        (currentBattleData, beastGO) = (battle, battle.mainBeastGO);
        battleStartTime = nextPlayerStatusUpdateTime = -1;
        CurrentPlayerStatus = PlayerStatusChanges.normal;
        PotionsUsedInBattle = 0;
        ForgetLosses();
        ForgetCombo();
        SendCompanionAway();
    }

    void SendCompanionAway()
    {
        ysoldeWasActive = Companion is { Owner.IsActive: true };
        Companion?.Owner.SetActive(false);
    }

    void BringCompanionBack() => Companion?.Owner.SetActive(ysoldeWasActive);
}
