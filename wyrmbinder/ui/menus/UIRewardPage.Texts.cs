/*
 * Chooses title, subtitle and sound by the type of a reward and writes them on the page. OnShow
 * calls WriteTitles once it has picked the current reward, so it runs again when a covered page
 * comes back; the reward's WasShown flag keeps the sound to the first showing.
 */
namespace Wyrmbinder;

// What the page says of a reward, and how that sounds.
public sealed partial class UIRewardPage
{
    void WriteTitles(RewardDatas reward)
    {
        // The first arm that fits wins, so the arms with a condition stand before the plain ones
        // of their type. The last arm takes the texts given to SetText.
        var (title, subtitle, sound) = reward.rewardType switch
        {
            RewardTypes.Fight => (Text("victory"), "", "victory_popup"),
            RewardTypes.Treasure => (Text("treasure"), "", ""),
            RewardTypes.Quest when reward.QuestGoesOn => (Text("quest_step_completed"), reward.subTitleText, "quest_completed"),
            RewardTypes.Quest or RewardTypes.DailyReward => (Text("quest_completed"), reward.subTitleText, "quest_completed"),
            RewardTypes.MagicChest => (reward.subTitleText, reward.Prize == "" ? "" : Text(reward.Prize), ""),
            RewardTypes.Fishing when reward.isJunk => (Text("fishing_junk_excl"), reward.subTitleText, "player_fall1"),
            RewardTypes.Fishing => (Text("nice_catch"), reward.subTitleText, "victory_popup"),
            RewardTypes.BowChallenge => (Text("bowchallenge_reward"), "", ""),
            _ => (m_strCustomTitle, m_strCustomSubTitle, ""),
        };
        // Who sleeps at last was not beaten, and is not to be woken.
        var isAsleep = reward.rewardType == RewardTypes.Fight && GameplaysManager.IfAny?.CurrentBattleData is { EndsInSleep: true };
        // An empty sound skips the playback below, so such a fight ends without the victory sound.
        if (isAsleep) (title, sound) = (Text("asleep_at_last"), "");
        Fireworks.SetActive(!isAsleep);
        tfTitle.Show(title);
        QuestTitleObj.SetActive(reward.rewardType is RewardTypes.Quest or RewardTypes.MagicChest or RewardTypes.Fishing);
        tfQuestTitle.Show(subtitle);
        if (sound != "" && !reward.WasShown) GameAudioManager.Instance.PlaySound("Interface/" + sound);
        reward.WasShown = true;
    }

    static string Text(string key) => LocalizationsManager.GetLocaleString(key);
}
