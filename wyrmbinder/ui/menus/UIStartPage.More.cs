using Engine;

namespace Wyrmbinder;

// The panel with everything around the game: news, achievements, help and two pages of the publisher.
public sealed partial class UIStartPage
{
    const string NewsVisibility = "m_defaultNewsVisibility";

    public SceneObject MoarPanel = null!, alertIcon = null!;
    public SceneObject? MoarButtonOpened, MoarButtonClosed;
    public UIButton? AchievementsButton, HelpButton, NewsButton;

    bool m_bMoarPanelOpened;

    static int UnreadNews => PlovistaNewsManager.IfAny?.UnreadNews ?? 0;

    /// <summary>Shows how much news there is. The news board calls this whenever that changes.</summary>
    public void UpdateNewsfeedButton(bool isFromAwake)
    {
        var total = PlovistaNewsManager.IfAny?.TotalNews ?? 0;
        foreach (var badge in (SceneObject?[])[MoarPanel.Child("MoarNews/numBadge"), alertIcon])
            if (badge?.Child("numTextfield")?.Get<UIBitmapTextField>() is { } number) number.text = $"{UnreadNews}";
        MoarPanel.Child("MoarNews/numBadge")?.SetActive(total > 0 && UnreadNews > 0);
        alertIcon.SetActive(UnreadNews > 0 && !m_bMoarPanelOpened);

        // Until the board has answered, what was true the last time holds.
        var isVisible = isFromAwake ? Preferences.Get(NewsVisibility, 0) == 1 : total > 0;
        MoarPanel.Child("MoarNews")?.Get<UIButton>()?.State = isVisible ? UIButton.StateType.Normal : UIButton.StateType.Disabled;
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

    void OnBackButtonAction()
    {
        if (m_bMoarPanelOpened) FoldOrUnfold();
        else Wyrmbinder_BackButtonManager.QuitGame();
    }

    void FoldOrUnfold()
    {
        Click();
        ToggleMoarPanel();
        RefreshMoarButton(isFromAwake: false);
    }

    void ToggleMoarPanel()
    {
        MoarPanel.SetActive(true);
        // No button leads nowhere.
        MoarPanel.Child("MoarNews")?.SetActive(Outside.Current.News.IsThere);
        MoarPanel.Child("MoarPlovista")?.SetActive(Outside.Current.Settings.PublisherPage != "");
        MoarPanel.Child("MoarCredits")?.SetActive(Outside.Current.Settings.PrivacyPage != "");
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
        foreach (var thing in (SceneObject?[])[AchievementsButton?.Owner, HelpButton?.Owner, NewsButton?.Owner, Owner.Child("MoarStuff/MoarMoar"), Owner.Child("Badges")])
            thing?.SetActive(false);
    }

    static void Open(string address)
    {
        Click();
        if (address != "") Web.Open(address);
    }
}
