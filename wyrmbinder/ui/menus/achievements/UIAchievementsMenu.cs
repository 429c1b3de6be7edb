/*
 * Keeps a row for each achievement of the current world, under a header with the percentage
 * completed. Initialize fills the list once; WhenEnabled redraws the rows and the header, then
 * starts a routine that scrolls when the opening clip has ended. A row whose reward is collected
 * calls back through StartCollectAnimation and UpdateUI.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>Lists all that can be achieved in this world, and opens on the first reward that waits.</summary>
public sealed class UIAchievementsMenu : Component
{
    public SceneObject UIAchiItemTemplate = null!;
    public UIListBox List = null!;
    public UITextField AchiMenuTitle = null!, AchiWorldPercentTextLabel = null!;
    public UIBar WorldBar = null!;

    /// <summary>
    /// In the same order as the rows on screen, since the index in here serves as the scroll
    /// position.
    /// </summary>
    readonly List<UIAchievementItem> m_kUIAchiItems = [];
    float collectedUntil;

    /// <summary>
    /// A static property outlives the scene, so it would otherwise still point to an achievement of
    /// the one that ended.
    /// </summary>
    static UIAchievementsMenu() => Scenes.Ended += static () => AchiToSnap = null;

    /// <summary>The first achievement whose reward waits.</summary>
    public static Achievement? AchiToSnap { get; set; }

    static WorldType Here => World.Current.Type;

    /// <summary>Makes the rows while the world is loaded, so that the menu opens at once.</summary>
    public void Initialize()
    {
        // A second call adds nothing. The index used below also relies on the list being empty at
        // the start.
        if (m_kUIAchiItems.Count > 0 || AchievementsManager.IfAny is not { } achievements) return;
        foreach (var (i, achievement) in achievements.GetWorldAchievements(Here).Values.Index())
        {
            var row = UIAchiItemTemplate.Copy();
            row.Name = $"AchievementItem_{i}";
            row.SetLayerBelow(Owner.Layer);
            row.SetParent(List.Rows.Owner, keepWorldPlace: false);
            m_kUIAchiItems.Add(row.Need<UIAchievementItem>());
            m_kUIAchiItems[i].Init(achievement);
        }
    }

    protected override void WhenEnabled()
    {
        AchiMenuTitle.Show(LocalizationsManager.GetLocaleString("achievements"));
        GameAudioManager.Instance.PlaySound("Interface/click_achievements", 0.5f);
        collectedUntil = 0;
        foreach (var row in m_kUIAchiItems) row.Refresh();
        UpdateUI(bUpdateScroller: false);
        Start(WaitForOpeningAnimation());
    }

    protected override void WhenDisabled() => WorldGame.IfAny?.HUD.OrNone()?.UpdateFeedback();

    public void UpdateUI(bool bUpdateScroller)
    {
        if (AchievementsManager.IfAny is not { } achievements) return;
        // There is no scrolling if no reward waits, or if AchiToSnap is null or belongs to none of
        // the rows.
        if (bUpdateScroller && achievements.HasSomethingToCollect(Here) && GetUIAchiItem(AchiToSnap) is { } row)
            List.Need<UIScroller>().easeToSnapY(m_kUIAchiItems.IndexOf(row));
        var percent = achievements.GetCompletedAchievementsPercent(Here);
        AchiWorldPercentTextLabel.Show($"{WorldGame.GetWorldName(Here)} {LocalizationsManager.Percent(percent)}");
        WorldBar.SetValue(percent, 100);
    }

    public UIAchievementItem? GetUIAchiItem(Achievement? kAchi) => m_kUIAchiItems.Find(row => row.GetAchievement() == kAchi);

    /// <summary>The menu stays until the cup has jumped.</summary>
    public void StartCollectAnimation(float length) => collectedUntil = TimeManager.time + length;

    public void OnClose(UIButton pButton)
    {
        // A reward collected at 10 s keeps the menu open until 10.32 s; a click before that is
        // dropped without a sound.
        if (TimeManager.time < collectedUntil) return;
        GameAudioManager.Instance.PlaySound("Interface/click");
        UIRoot.Instance.ClosePopup(Owner);
    }

    IEnumerator<Wait> WaitForOpeningAnimation()
    {
        // One frame passes before the clip is asked for the first time, and the list is scrolled
        // after the clip has stopped.
        do yield return Wait.Frame;
        while (Owner.Need<ClipPlayer>("AnimatedObj").IsPlaying);
        UpdateUI(bUpdateScroller: true);
    }
}
