using Engine;

namespace Wyrmbinder;

/// <summary>The page while the companion aims.</summary>
public sealed partial class UIBowHUD : Component
{
    /// <summary>The way back to the hero, and the way back to walking as her.</summary>
    public SceneObject YsoldeStuff = null!, YsoldeStuffWhenControlled = null!;
    public UIButton ShootButton = null!, CloseBowSessionButton = null!;
    public UIButton? RunButton;
    public SceneObject coinsAndDiamonds = null!;
    public UIStatusBar TopStatusBar = null!;
    public SceneObject ArrowsToggleGo = null!;

    /// <summary>The next time it opens outside a challenge, the new arrows are explained.</summary>
    public bool ShowTutorialExplosive { get; set; }

    public void ShootArrow(UIButton button) => WorldGame.Instance.YsoldeNPC.Needed().ShootArrow();
    public void OnJoryIconClick(UIButton button) => OnCloseBowSessionClick(button);
    public void OnYsoldeIconClick(UIButton button) => OnCloseBowSessionClick(button);

    public void OnCloseBowSessionClick(UIButton button)
    {
        if (BowChallengesManager.IsRunning)
        {
            if (Challenge is { GameplayActive: true } challenge) challenge.FailedChallenge(bQuitting: true);
            return;
        }
        GameAudioManager.Instance.PlaySound("ysolde_bow_unequip");
        // A spot has sent the hero away, and only it can bring him back.
        if (WorldGame.Instance.CurrentBowSpot is { } spot) spot.EndBowSession();
        else WorldGame.Instance.CloseBowSession();
    }

    public void SetAsWorldHUD(bool bValue)
    {
        Show(!bValue, ShootButton.Owner);
        Show(bValue, RunButton?.Owner);
    }

    /// <summary>A shot that the story asks for has no way out.</summary>
    public void SetupForQuest() => Show(false, YsoldeStuff, YsoldeStuffWhenControlled, CloseBowSessionButton.Owner, coinsAndDiamonds);

    public void OnBackButtonAction() => WorldGame.Instance.PushPausePopupIngame();

    protected override void WhenCreated() => ShootButton.shouldDisablePressSignal = false;

    protected override void WhenEnabled()
    {
        // A notice may hide the page for a moment. That must not begin a challenge anew.
        if (BowChallengesManager.IfAny is { IsDecided: true } || Challenge is { GameplayActive: true }) return;

        var isFree = !BowChallengesManager.IsRunning;
        var isAlone = WorldGame.IsCompanionPlayed || QuestManager.Instance.HasYsoldeOnlyQuests();
        introChallenge = !isFree;
        AskForTap(null);
        Show(false, ChallengeRewardFailObj, ChallengeInfoObj);
        Show(isFree, ShootButton.Owner, CloseBowSessionButton.Owner, ArrowsToggleGo, coinsAndDiamonds, TopStatusBar.Owner);
        Show(isFree && !isAlone, YsoldeStuff);
        Show(isFree && isAlone, YsoldeStuffWhenControlled);
        Show(introChallenge, ChallengeIntro);

        if (introChallenge) Introduce();
        else if (ShowTutorialExplosive) GameManager.Instance.Start(ExplainExplosives());
    }

    IEnumerator<Wait> ExplainExplosives()
    {
        ShowTutorialExplosive = false;
        while (!Owner.IsActive) yield return Wait.Frame;
        yield return Wait.Frame;
        TutorialsManager.Instance.ShowTutorial("BowExplosive_Tutorial");
    }

    static void Show(bool isShown, params ReadOnlySpan<SceneObject?> things)
    {
        foreach (var thing in things) thing?.SetActive(isShown);
    }
}
