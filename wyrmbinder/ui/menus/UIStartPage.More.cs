/*
 * Folds and unfolds the side panel of the title page and keeps its news button, badge and alert
 * icon up to date. A click or the back action goes through FoldOrUnfold, which plays the clip,
 * flips m_bMoarPanelOpened and then refreshes the icons from it. WhenCreated refreshes with the
 * saved visibility, WhenEnabled with the count of the news board.
 */
using Engine;

namespace Wyrmbinder;

// The panel with everything around the game: news, achievements, help and two pages of the publisher.
public sealed partial class UIStartPage
{
    const string NewsVisibility = "m_defaultNewsVisibility";

    public SceneObject MoarPanel = null!, alertIcon = null!;
    // What a phone may have on its title, and a desktop has not.
    public SceneObject? MoarButtonOpened, MoarButtonClosed;
    public UIButton? AchievementsButton, HelpButton, NewsButton;

    bool m_bMoarPanelOpened;

    static int UnreadNews => PlovistaNewsManager.IfAny?.UnreadNews ?? 0;

    /// <summary>Shows how much news there is. The news board calls this whenever that changes.</summary>
    public void UpdateNewsfeedButton(bool isFromAwake)
    {
        var total = PlovistaNewsManager.IfAny?.TotalNews ?? 0;
        var badge = MoarPanel.Need("MoarNews/numBadge");
        foreach (var one in (ReadOnlySpan<SceneObject>)[badge, alertIcon])
            one.Need<UIBitmapTextField>("numTextfield").text = $"{UnreadNews}";
        // The badge sits in the panel, and the alert icon stands in for it while the panel is
        // folded. With 3 news and none unread both are hidden, yet the news button can be used.
        badge.SetActive(total > 0 && UnreadNews > 0);
        alertIcon.SetActive(UnreadNews > 0 && !m_bMoarPanelOpened);

        // Until the board has answered, what was true the last time holds.
        var isVisible = isFromAwake ? Preferences.Get(NewsVisibility, 0) == 1 : total > 0;
        MoarPanel.Need<UIButton>("MoarNews").State = isVisible ? UIButton.StateType.Normal : UIButton.StateType.Disabled;
        Preferences.Set(NewsVisibility, isVisible ? 1 : 0);
        Preferences.Save();
    }

    public void OnMoarClick(UIButton button) => FoldOrUnfold();

    public void OnMoarPlovista(UIButton button) => Open(Outside.Current.Settings.PublisherPage);
    public void OnMoarCredits(UIButton button) => Open(Outside.Current.Settings.PrivacyPage);

    public void OnMoarAchi(UIButton button)
    {
        Click();
        Wyrmbinder_Social.IfAny?.ShowAchievements();
    }

    public void OnMoarNews(UIButton button)
    {
        Click();
        PlovistaNewsManager.IfAny?.ShowNews();
        UpdateNewsfeedButton(isFromAwake: false);
    }

    public void OnMoarHelp(UIButton button)
    {
        Click();
        UIManager.Instance.PushPopup("HelpWebPopup");
    }

    /// <summary>
    /// Going back folds an open panel first; only with the panel folded does it quit the game.
    /// </summary>
    void OnBackButtonAction()
    {
        if (m_bMoarPanelOpened) FoldOrUnfold();
        else Wyrmbinder_BackButtonManager.QuitGame();
    }

    void FoldOrUnfold()
    {
        Click();
        ToggleMoarPanel();
        // After the toggle, since the alert icon depends on the new state of the panel.
        RefreshMoarButton(isFromAwake: false);
    }

    void ToggleMoarPanel()
    {
        // WhenCreated switched the panel off, and it has to be active before its clip can play.
        // Folding leaves it active.
        MoarPanel.SetActive(true);
        // No button leads nowhere.
        MoarPanel.Need("MoarNews").SetActive(Outside.Current.News.IsThere);
        MoarPanel.Need("MoarPlovista").SetActive(Outside.Current.Settings.PublisherPage != "");
        MoarPanel.Need("MoarCredits").SetActive(Outside.Current.Settings.PrivacyPage != "");
        // The clip is chosen by the old state, so the flag flips only afterwards.
        MoarPanel.Need<ClipPlayer>().Play(m_bMoarPanelOpened ? "MoarPanelClose@" : "MoarPanelOpen@");
        m_bMoarPanelOpened = !m_bMoarPanelOpened;
    }

    void RefreshMoarButton(bool isFromAwake)
    {
        UpdateNewsfeedButton(isFromAwake);
        MoarButtonOpened?.SetActive(false);
        MoarButtonClosed?.SetActive(false);
    }

    void HideWhatPhonesHave()
    {
        // Entries may be null and are then passed over.
        foreach (var thing in (SceneObject?[])[AchievementsButton?.Owner, HelpButton?.Owner, NewsButton?.Owner,
            Owner.Child("MoarStuff/MoarMoar"), Owner.Child("Badges")])
            thing?.SetActive(false);
    }

    /// <summary>
    /// An empty address still gives the click but opens nothing.
    /// </summary>
    static void Open(string address)
    {
        Click();
        if (address != "") Web.Open(address);
    }
}
