/*
 * Adds bonuses to a reward and lets them count up on the page. Each bonus is stored in the reward
 * as an increase with its delay and what is left to count. A coroutine for each one waits, floats
 * its text over the circle, then lowers the rest while the amount is rewritten. Because that rest
 * lives in the reward, a showing that was cut short goes on where it stopped. PushRewardDatas
 * calls AddBonuses before the reward is queued, and OnShow starts the counting.
 */
using Engine;
using static Wyrmbinder.Item;

namespace Wyrmbinder;

// Bonuses are not added in silence: a "+5" floats over the amount, and it counts up.
public sealed partial class UIRewardPage
{
    /// <summary>Seconds for each counted piece.</summary>
    public static float REWARD_INCREASE_SPEED = 0.02f;

    const float UntilGold = 0.3f, UntilOthers = 0.4f, UntilCounting = 0.6f;

    readonly List<SceneObject> m_kIncreaseObjects = [];

    public void AddGoldIncrease(int iAmount, float fAfterSeconds) => Add(ItemID.Gold, iAmount, UntilGold + fAfterSeconds);
    public void AddExpIncrease(int iAmount) => Add(ItemID.Xp, iAmount, UntilOthers);
    public void AddGemsIncrease(int iAmount) => Add(ItemID.Gem, iAmount, UntilOthers);

    /// <summary>Counts no longer: the player gets the whole amount at once.</summary>
    public void SkipRewardIncrease(ItemID eType)
    {
        if (eType is ItemID.Gold or ItemID.Xp or ItemID.Gem) Collect(eType);
    }

    static void AddBonuses(RewardDatas reward)
    {
        var (gold, xp, isFight) = (reward.dGoldWon, reward.dXpWon, reward.rewardType == RewardTypes.Fight);
        var fromAmulets = Bonus.GoldOfAmulets(gold);
        // In a fight with gold from amulets, their text is due after 0.3 seconds and the helper's
        // after 1, so the two do not start together. Both are worked out from the gold won, not
        // from each other.
        reward.Add(ItemID.Gold, Bonus.GoldOfHelper(gold), UntilGold + (fromAmulets > 0 ? 0.7f : 0));
        if (!isFight) return;
        reward.Add(ItemID.Gold, fromAmulets, UntilGold);
        reward.Add(ItemID.Xp, Bonus.ExperienceOfAmulets(xp), UntilOthers);
    }

    void Add(ItemID kind, int amount, float delay)
    {
        // While the page is hidden the increase is only stored, and OnShow starts its counting
        // later.
        if (currentRD?.Add(kind, amount, delay) is { } increase && Owner.IsActive) Start(Count(currentRD, increase));
    }

    /// <summary>Counts whatever is left to be counted: an earlier showing may have been cut short.</summary>
    void Count(RewardDatas reward)
    {
        foreach (var increase in reward.Increases)
            if (increase.Left > 0) Start(Count(reward, increase));
    }

    IEnumerator<Wait> Count(RewardDatas reward, RewardDatas.Increase increase)
    {
        yield return Wait.Seconds(increase.Delay);
        if (reward[increase.Kind] < 1) yield break;
        Float(increase);
        yield return Wait.Seconds(UntilCounting);
        // Whole pieces are counted and the fraction is carried on, so the pace does not hang on
        // the frame rate: a frame of 0.05 seconds adds 2.5 to what is due.
        for (var due = 1f; increase.Left > 0 && reward[increase.Kind] > 0; due += Time.Delta / REWARD_INCREASE_SPEED)
        {
            var pieces = Math.Min((int)due, increase.Left);
            due -= pieces;
            increase.Left -= pieces;
            WriteAmount(increase.Kind);
            yield return Wait.Frame;
        }
    }

    void Float(RewardDatas.Increase increase)
    {
        var text = IncreaseTextObject.Copy();
        text.Name = nameof(RewardIncrease);
        text.Add<RewardIncrease>().Init(increase.Kind);
        Circle(increase.Kind).Owner.Add(text);
        text.LocalPosition = IncreaseTextObject.LocalPosition;
        text.SetActive(true);
        text.GetBelow<UIBitmapTextField>().Needed().text = $"+{increase.Left}";
        m_kIncreaseObjects.Add(text);
    }

    void RemoveIncreaseObjects(ItemID? kind = null)
    {
        // Backwards, so that RemoveAt does not shift entries still to be visited.
        for (var i = m_kIncreaseObjects.Count - 1; i >= 0; i--)
        {
            if (kind != null && m_kIncreaseObjects[i].Need<RewardIncrease>().RewardType != kind) continue;
            m_kIncreaseObjects[i].Destroy();
            m_kIncreaseObjects.RemoveAt(i);
        }
    }
}
