using Engine;

namespace Wyrmbinder;

/// <summary>The page of the open world: how the hero is, what he has, and the way into everything else.</summary>
public sealed partial class UIWorldHUD : Component
{
    /// <summary>The hero runs as long as it is held.</summary>
    public UIButton RunButton = null!;
    public UIButton PauseButton = null!;
    /// <summary>All buttons but the one for running.</summary>
    public SceneObject ButtonsAnchor = null!;
    public UIStatusBar TopStatusBar = null!;
    public UIShieldStateButton shieldButton = null!;
    /// <summary>Says in a few letters that the number beside it is the level.</summary>
    public UIBitmapTextField LevelShortText = null!;
    /// <summary>A better piece of equipment can be paid.</summary>
    public SceneObject EquipmentReminder = null!;
    /// <summary>The reward of an achievement waits.</summary>
    public SceneObject CollectAchiFeedback = null!;

    bool firstTime = true;

    static UIWorldHUD() => Game.Forgotten += static () => Cheats = false;

    public void UpdateFeedback() =>
        CollectAchiFeedback.SetActive(WorldGame.IfAny is { } hub
            && AchievementsManager.IfAny?.HasSomethingToCollect(hub.CurrentWorld) == true);

    public void CheckForEquipmentReminder()
    {
        var rules = GameplaysManager.Instance;
        EquipmentReminder.SetActive(CanImprove(GameData.ArmorLevel) || CanImprove(GameData.SwordLevel) || CanImprove(GameData.ShieldLevel));

        bool CanImprove(int level) => level < rules.MaxEquipmentForLevel() && GameData.Gold >= rules.CostOfStatUpgrade(level);
    }

    protected override void WhenCreated()
    {
        Cheats = false;
        PrepareMap();
        LevelShortText.text = LocalizationsManager.Instance.GetCurrentLanguage() switch
        {
            "en" => "LV",
            "it" => "LIV",
            "es" or "fr" => "NIV",
            "de" => "ST",
            _ => LevelShortText.text,
        };
        foreach (var signal in (Signal[])[RunButton.onPressedEvent, RunButton.onReleaseEvent, RunButton.onReleaseOutsideEvent])
            signal.RemoveAllTargets();
        RunButton.onPressedEvent.Add(Owner, nameof(OnRunPress));
        RunButton.onReleaseEvent.Add(Owner, nameof(OnRunRelease));
        RunButton.onReleaseOutsideEvent.Add(Owner, nameof(OnRunRelease));
        // One thumb runs while another finger does something else.
        (RunButton.shouldDisablePressSignal, RunButton.shouldDisableReleaseSignal) = (false, false);
    }

    protected override void WhenEnabled()
    {
        // A fight may have begun over it.
        if (IsMapOpen) ShowMap(false);
        if (WorldGame.IsCompanionPlayed) SetAsYsoldeHUD(true);
        else CheckYsoldeIcon();
        // The world itself begins its music. After that, whatever comes back here has had its own.
        if (!firstTime && BowChallengesManager.IfAny is not { IsInChallenge: true }) GameAudioManager.Instance.PlayOpenWorldMusic();
        firstTime = false;
        ClosedQuestBook.SetActive(true);
        OpenedQuestBook.SetActive(false);
        shieldButton.UpdateShieldUI();
        UpdateFeedback();
        CheckForEquipmentReminder();
        if (UIManager.Instance.ActivePageName != Owner.Name) UIManager.Instance.GoToPage(Owner.Name);
    }

    protected override void EachFrame() => ApplyCheats();

    protected override void EachFrameLate()
    {
        var isFree = !IsMapOpen && !Manners.WorldButtons.MustGo;
        ButtonsAnchor.SetActive(isFree);
        RunButton.Owner.SetActive(isFree);
    }

    protected override void WhenPaused(bool paused) => ForceRunButtonReleaseIfPressed();
}
