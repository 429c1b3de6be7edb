using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Short notices over every page. Each is an object whose clip plays when it is switched on, and hides it again.</summary>
public sealed partial class UIGenericHUD : Component
{
    const float BelowPraise = 3.7f, BelowFlyer = 0.42f, AboveFaces = 1.25f, OutOfSight = 50,
        SecondsForAnAchievement = 3, SecondsToRead = 1.5f;

    /// <summary>Says how far a quest's step is.</summary>
    public SceneObject QuestStepObj = null!;
    public UITextField QuestStepText = null!;
    /// <summary>It has a field "tfName" below it.</summary>
    public SceneObject AchievNotice = null!;
    public UITextField tfAchiTitle = null!;
    /// <summary>Names a place with a view.</summary>
    public SceneObject PanoramaNotice = null!;
    public UITextField PanoramaNameText = null!;
    /// <summary>What became of an arrow.</summary>
    public SceneObject ArrowNoticeMiss = null!, ArrowNoticeNice = null!;
    /// <summary>A flash over the whole screen.</summary>
    public SceneObject BloomAnimObject = null!;
    /// <summary>Ends the flight behind the title at once.</summary>
    public SceneObject SkipCutsceneButton = null!;
    public TitleCutscene? titleCutscene;
    /// <summary>The template of the menu that shows a piece of an artifact.</summary>
    public SceneObject UIArtifactCollectedMenuPrefab = null!;

    Vector3 DefaultStepPos, noticesPlace, verdictPlace;
    (SceneObject Notice, Vector3 Place)[] atTheBottom = [];
    string? waitingStep;
    SceneObject notices = null!;

    static UIGenericHUD() => Scenes.Ended += static () => FlyerActive = false;

    /// <summary>The name of a place flies by.</summary>
    public static bool FlyerActive { get; set; }

    /// <summary>An achievement is on the screen, and the next one waits.</summary>
    public bool Showing { get; private set; }

    /// <summary>The banner says how far a quest is, or waits to.</summary>
    internal bool IsAnnouncing => waitingStep != null || QuestStepObj is { IsActive: true };

    static UIWorldHUD? WorldPage => WorldGame.IfAny?.HUD;

    static bool WasHereBefore => GameData.IsStarted(World.Current.Type);

    /// <summary>In a scene no page has its bars there, and the banner's usual place is that of a beast's head, or of who speaks.</summary>
    float StepPlace
    {
        get
        {
            if (Attention.IsOn(Sight.Praise)) return DefaultStepPos.Y - BelowPraise;
            var above = FlyerActive ? -BelowFlyer : Attention.IsOn(Sight.Scene | Sight.Talk) ? AboveFaces : 0;
            return Notices.RoomFor(QuestStepObj, DefaultStepPos.Y + above, -1, PanoramaNotice);
        }
    }

    public void ShowQuestStep(string strText)
    {
        waitingStep = strText;
        if (!Manners.QuestBanner.MustWait) ShowWaitingStep();
        if (WorldPage.IsShown()) QuestManager.Instance.UpdateHUDQuestInfo();
    }

    void ShowWaitingStep()
    {
        QuestStepObj.Restart();
        QuestStepText.Show(waitingStep!);
        waitingStep = null;
    }

    public void ShowAchievementNotice(AchievementData kData) => Lasting.Start(ShowInTurn(kData));

    public void ShowPanoramaNotice(string strPanoramaName)
    {
        PanoramaNotice.Restart();
        PanoramaNameText.Show(strPanoramaName);
    }

    public void ShowArrowNotice(bool bMiss)
    {
        (bMiss ? ArrowNoticeNice : ArrowNoticeMiss).SetActive(false);
        (bMiss ? ArrowNoticeMiss : ArrowNoticeNice).Restart();
    }

    public void ShowBloomAnim()
    {
        BloomAnimObject.Restart();
        GameUtils.DisableAfterAnim(BloomAnimObject);
    }

    /// <summary>Shows a piece that the player has found.</summary>
    /// <param name="before">For a piece that he has got already: how far the artifact was without it.</param>
    public void CollectedArtifact(Artifact.ArtifactTypes eType, Artifact.Progress? before = null)
    {
        if (ArtifactsManager.Instance.GetArtifact(eType) is not { } artifact) return;
        var menu = UIArtifactCollectedMenuPrefab.Copy();
        menu.SetLayerBelow(Owner.Layer);
        (menu.Name, menu.LocalPosition) = ("ArtifactCollectedMenu", default);
        UIRoot.Instance.Owner.Add(menu);
        menu.SetActive(true);
        if (before is { } progress) menu.Need<UIArtifactCollectedMenu>().Show(artifact, progress);
        else menu.Need<UIArtifactCollectedMenu>().Setup(artifact);
    }

    /// <summary>The flight behind the title begins. Who has seen it before may skip it.</summary>
    public void OfferSkip(TitleCutscene flight)
    {
        titleCutscene = flight;
        SkipCutsceneButton.SetActive(WasHereBefore);
    }

    public void SkipTitleCutscene(UIButton button)
    {
        titleCutscene.OrNone()?.Skip();
        SkipCutsceneButton.SetActive(false);
    }

    public void OnSkipDialogClick(UIButton button)
    {
        GameAudioManager.Instance.PlaySound("Interface/click", 0.6f);
        DialogsManager.Instance.SkipDialog();
    }

    protected override void WhenCreated()
    {
        DefaultStepPos = QuestStepObj.LocalPosition;
        notices = QuestStepObj.Parent.Needed();
        verdictPlace = ArrowNoticeNice.LocalPosition;
        atTheBottom = [(AchievNotice, AchievNotice.LocalPosition), (DeedNotice, DeedNotice.LocalPosition)];
        noticesPlace = notices.LocalPosition;
        ShareOnFBObj?.SetActive(false);
        MeasureDialogBox();
    }

    protected override void WhenEnabled()
    {
        tfAchiTitle.Show(LocalizationsManager.GetLocaleString("achievement_completed"));
        foreach (var notice in (ReadOnlySpan<SceneObject>)[BloomAnimObject, QuestStepObj, PanoramaNotice, AchievNotice, SkipCutsceneButton])
            notice.SetActive(false);
    }

    protected override void EachFrame()
    {
        FitDialogBox();
        if (waitingStep != null && !Manners.QuestBanner.MustWait) ShowWaitingStep();
        // There a page may say what to do.
        foreach (var (notice, place) in atTheBottom)
            if (notice.IsActive) notice.LocalPosition = place with { Y = Notices.RoomFor(notice, place.Y, 1) };
        foreach (var verdict in (ReadOnlySpan<SceneObject>)[ArrowNoticeMiss, ArrowNoticeNice])
        {
            if (!verdict.IsActive) continue;
            if (Manners.ArrowVerdict.MustGo) verdict.SetActive(false);
            else verdict.LocalPosition = verdictPlace with { Y = Notices.RoomFor(verdict, verdictPlace.Y, 1, AchievNotice, DeedNotice) };
        }
        if (!QuestStepObj.IsActive) return;
        var (isPraise, goal) = (Attention.IsOn(Sight.Praise), DefaultStepPos with { Y = StepPlace });
        // What is praised is said there once more, and an achievement has the room below.
        if (isPraise && Showing) QuestStepObj.SetActive(false);
        QuestStepObj.LocalPosition = isPraise
            ? goal : Vector3.Lerp(QuestStepObj.LocalPosition, goal, MathF.Min(1, 6 * TimeManager.deltaTime));
    }

    protected override void EachFrameLast() =>
        notices.LocalPosition = noticesPlace + Vector3.UnitY * (Manners.AllNotices.MustGo ? OutOfSight : 0);

    static Component Lasting => GameManager.Instance;

    IEnumerator<Wait> ShowInTurn(AchievementData achievement)
    {
        while (Manners.Achievement.MustWait) yield return Wait.Frame;
        Showing = true;
        GameAudioManager.Instance.PlaySoundDelayed("Interface/achievement_popup", 0.3f);
        RestartWithName(AchievNotice, LocalizationsManager.GetLocaleString("achievement_name_" + achievement.ID));
        WorldPage?.UpdateFeedback();
        var seen = 0f;
        for (; seen < SecondsForAnAchievement && !Manners.Achievement.MustGo; seen += Time.Delta) yield return Wait.Frame;
        Showing = false;
        if (IsLost(AchievNotice, Manners.Achievement, seen)) ShowAchievementNotice(achievement);
    }

    /// <summary>
    /// Clears the screen for a talk or a popup that has come. True if nobody can have read the notice, which then comes again.
    /// </summary>
    static bool IsLost(SceneObject notice, Manners.Row itsManners, float seen)
    {
        if (!itsManners.MustGo) return false;
        notice.SetActive(false);
        return seen < SecondsToRead;
    }

    static void RestartWithName(SceneObject notice, string name)
    {
        notice.Restart();
        GameUtils.FindChildRecursive(notice, "tfName").Needed().Need<UITextField>().Show(name);
    }
}
