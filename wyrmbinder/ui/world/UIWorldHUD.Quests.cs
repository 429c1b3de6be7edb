using Engine;

namespace Wyrmbinder;

// The quest book, and what a quest pays.
public sealed partial class UIWorldHUD
{
    public SceneObject ClosedQuestBook = null!, OpenedQuestBook = null!;
    /// <summary>Played when the quest book opens or closes.</summary>
    public Particles FxBookClosed = null!;

    public void SetQuestIconOpened(bool opened)
    {
        ClosedQuestBook.SetActive(!opened);
        OpenedQuestBook.SetActive(opened);
        FxBookClosed.Play();
    }

    public void OpenQuestMenu(UIButton button)
    {
        var root = UIRoot.Instance;
        if (root.IsActive("LevelUpPopup") || root.IsOpen("LevelUpPopup")) return;
        if (root.IsActive("QuestMenu")) root.ClosePopup("QuestMenu");
        else root.OpenPopup("QuestMenu");
    }

    public void UpdateDailyQuestsTime(string strText)
    {
        if (WorldGame.Instance.QuestMenu is { Owner.IsActive: true } menu) menu.DailyQuestTimeText.Show(strText);
    }

    /// <summary>Hands over the reward of a step, if it is done.</summary>
    public void ShowQuestInfo(QuestStep? pStep, string strQuestsNum, bool bAnim)
    {
        if (pStep is not { IsCompleted: true } step) return;
        if (step.HasRewards)
        {
            // The reward page doubles the coins of whoever has that helper.
            WorldGame.Instance.RewardPopup.PushRewardDatas(new()
            {
                rewardType = RewardTypes.Quest, dGoldWon = step.GoldReward, dGemsWon = step.GemsReward, dPotionsWon = step.PotionsReward,
                dXpWon = step.ExpReward, subTitleText = step.StepName, QuestGoesOn = step.GetQuest().Steps.Count > 1,
            });
        }
        else Log.Info("quest has no rewards");
        QuestManager.Instance.CollectReward();
    }
}
