using Engine;

namespace Wyrmbinder;

/// <summary>The quest book: what the player is at, or after the story today's three tasks and their prize.</summary>
public sealed class UIQuestMenu : Component, IPatientPopup
{
    const string Lesson = "QuestMenu_Tutorial";

    public UIQuestItem[] QuestItems = [];
    public UIDailyQuestItem[] DailyQuestItems = [];
    /// <summary>One of the two is shown. Each has a button "btClose" below it.</summary>
    public SceneObject NormalMenu = null!;
    public SceneObject DailyMenu = null!;
    /// <summary>The daily chest: not earned yet, earned, and emptied.</summary>
    public SceneObject RewardGhost = null!, RewardClosed = null!, RewardAcquired = null!;
    /// <summary>Plays when the chest is opened.</summary>
    public SceneObject CollectEffect = null!;
    public UIBitmapTextField RewardGhostRewardValueText = null!, GemsCollectAnimationText = null!;
    /// <summary>How long the daily quests still run.</summary>
    public UITextField DailyQuestTimeText = null!;

    /// <summary>It opens by itself, with news.</summary>
    public bool NewQuests { get; set; }

    // It waits with the quest manager: in its turn among the popups it would hold up what has to come before it.
    bool IPatientPopup.MustWait => false;

    bool IPatientPopup.IsCalledOff()
    {
        if (Manners.QuestBook.MustWait)
        {
            QuestManager.IfAny?.AnnounceQuests(isAskedFor: !NewQuests);
            return true;
        }
        var isCalledOff = QuestManager.DontOpenQuestMenu;
        QuestManager.DontOpenQuestMenu = false;
        return isCalledOff;
    }

    static GameAudioManager Audio => GameAudioManager.Instance;

    public void LoadQuestItems()
    {
        if (QuestManager.IfAny is not { } quests) return;
        if (quests.HasActiveDailyQuests())
            foreach (var (row, quest) in DailyQuestItems.Zip(quests.CurrentDailyQuests)) row.Setup(quest.GetBackupStep());
        else
            foreach (var (place, row) in QuestItems.Index()) row.Setup(quests.ActiveQuests.ElementAtOrDefault(place)?.GetCurrentStep());
    }

    public void OnCollectDailyQuestsReward(UIButton pButton) => CollectDailyQuestsReward();

    public void CollectDailyQuestsReward()
    {
        CollectEffect.Restart();
        ShowChest(isEarned: true, isCollected: true);
        QuestManager.Instance.CompletedDailyQuests();
    }

    public void OnCloseClick(UIButton pButton)
    {
        if (Need<UIAnimatedPopup>().IsClosing) return;
        UIRoot.Instance.ClosePopup(Owner.Name);
        Audio.PlaySound("Interface/close_quest_popup");
        QuestManager.Instance.DisableNewStatus();
        QuestManager.Instance.CheckIfCompleted();
        TutorialsManager.IfAny?.NotifyTutorial(Lesson, Messages.TutorialQuestMenuClosed);
    }

    /// <summary>The book is opened, or a popup that lay over it has gone.</summary>
    public void OnShow(UIPopup popup)
    {
        if (QuestManager.IfAny is not { } quests || Need<UIAnimatedPopup>().IsClosing) return;
        var isDaily = quests.HasActiveDailyQuests();
        NormalMenu.SetActive(!isDaily);
        DailyMenu.SetActive(isDaily);
        if (isDaily) ShowPrize(quests);
        LoadQuestItems();
        // The book says the same, and would be covered by it.
        if (WorldGame.IfAny is not { } hub) return;
        hub.GenericHUD.QuestStepObj?.SetActive(false);

        hub.HUD.SetQuestIconOpened(true);
        if (NewQuests) Audio.PlaySound("World/new_quest", 0.5f);
        NewQuests = false;
        Audio.PlaySound("Interface/open_quest_popup");
        TutorialsManager.IfAny?.ShowTutorial(Lesson);
    }

    protected override void WhenDisabled() => WorldGame.IfAny?.HUD.OrNone()?.SetQuestIconOpened(false);

    void ShowPrize(QuestManager quests)
    {
        CollectEffect.SetActive(false);
        var (isEarned, isCollected) = (quests.HasCompletedAllDailyQuests(), quests.HasCollectedDailyReward());
        ShowChest(isEarned, isCollected);
        if (isEarned && !isCollected) Audio.PlaySound("quest_completed", 1);
        RewardGhostRewardValueText.text = $"{QuestManager.DailyPrize}";
        GemsCollectAnimationText.text = $"+{QuestManager.DailyPrize}";
        DailyQuestTimeText.Show(quests.TimeLeftText);
    }

    void ShowChest(bool isEarned, bool isCollected)
    {
        RewardGhost.SetActive(!isEarned && !isCollected);
        RewardClosed.SetActive(isEarned && !isCollected);
        RewardAcquired.SetActive(isCollected);
    }
}
