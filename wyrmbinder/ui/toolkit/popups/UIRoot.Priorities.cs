namespace Wyrmbinder;

// All popups that the game opens by name. Of several that wait, the one with the highest priority comes first.
public sealed partial class UIRoot
{
    public const int QUEST_POPUP_PRIORITY = 0, REWARD_POPUP_PRIORITY = 1, EQUIPMENT_POPUP_PRIORITY = 2,
        LEVEL_UP_POPUP_PRIORITY = 3, CONGRATULATIONS_POPUP_PRIORITY = 4, SHARE_ON_FACEBOOK_POPUP_PRIORITY = 5;

    /// <summary>Where there is no number, the popup itself has it.</summary>
    static readonly Dictionary<string, int?> priorities = new()
    {
        ["QuestMenu"] = QUEST_POPUP_PRIORITY,
        ["RewardPage"] = REWARD_POPUP_PRIORITY,
        ["EquipmentPopup"] = EQUIPMENT_POPUP_PRIORITY,
        ["LevelUpPopup"] = LEVEL_UP_POPUP_PRIORITY,
        ["CongratulationsPopup"] = CONGRATULATIONS_POPUP_PRIORITY,
        ["ShareOnFacebookMenu"] = SHARE_ON_FACEBOOK_POPUP_PRIORITY,
        ["GameCompletedPopup"] = null,
        ["NewEquipmentPopup"] = null,
        ["ConfirmPopup"] = null,
        ["NoticePopup"] = null,
        ["CloudPopup"] = null,
        ["AchievementsMenu"] = null,
        ["ArtifactCollectedMenu"] = null,
        ["Collect_TutorialWebPopup"] = null,
        ["Movement_TutorialWebPopup"] = null,
    };
}
