namespace Wyrmbinder;

// Of several popups that wait, the one with the highest priority comes first. Each says itself which it has.
public sealed partial class UIRoot
{
    public const int QUEST_POPUP_PRIORITY = 0, REWARD_POPUP_PRIORITY = 1, EQUIPMENT_POPUP_PRIORITY = 2,
        LEVEL_UP_POPUP_PRIORITY = 3, CONGRATULATIONS_POPUP_PRIORITY = 4, SHARE_ON_FACEBOOK_POPUP_PRIORITY = 5;

    /// <summary>All that the rules open by name. A small scene may be without some of them.</summary>
    static readonly string[] known =
    [
        "QuestMenu", "RewardPage", "EquipmentPopup", "LevelUpPopup", "CongratulationsPopup", "ShareOnFacebookMenu", "GameCompletedPopup",
        "NewEquipmentPopup", "ConfirmPopup", "NoticePopup", "CloudPopup", "AchievementsMenu", "ArtifactCollectedMenu",
        "Collect_TutorialWebPopup", "Movement_TutorialWebPopup",
    ];
}
