using Engine;
using static Wyrmbinder.Artifact;
using static Wyrmbinder.Item;

namespace Wyrmbinder;

// Bonuses are not added in silence: a "+5" floats over the amount, and it counts up.
public sealed partial class UIRewardPage
{
    /// <summary>Seconds for each counted piece.</summary>
    public static float REWARD_INCREASE_SPEED = 0.02f;

    const float UntilCounting = 0.6f;

    readonly List<SceneObject> m_kIncreaseObjects = [];

    public void AddGoldIncrease(int iAmount, float fAfterSeconds) => Add(ItemID.Gold, iAmount, 0.3f + fAfterSeconds);
    public void AddExpIncrease(int iAmount) => Add(ItemID.Xp, iAmount, 0.4f);
    public void AddGemsIncrease(int iAmount) => Add(ItemID.Gem, iAmount, 0.4f);

    /// <summary>Counts no longer: the player gets the whole amount at once.</summary>
    public void SkipRewardIncrease(ItemID eType)
    {
        if (currentRD is not { } reward || eType is not (ItemID.Gold or ItemID.Xp or ItemID.Gem)) return;
        foreach (var increase in reward.Increases)
            if (increase.Kind == eType) Grow(reward, increase, increase.Left);
        if (eType == ItemID.Gold) CollectGold();
        else if (eType == ItemID.Xp) CollectXP();
        else CollectGems();
    }

    /// <summary>All bonuses go by what was won, not by one another. Amulets help in fights only.</summary>
    void AddBonuses(RewardDatas reward)
    {
        if (reward.increaseGiven) return;
        reward.increaseGiven = true;
        var (gold, xp, isFight) = (reward.dGoldWon, reward.dXpWon, reward.rewardType == RewardTypes.Fight);
        var fromAmulets = isFight ? Bonus(ArtifactTypes.AmuletOfGold, gold) + Bonus(ArtifactTypes.AmuletOfTheExplorer, gold) : 0;
        AddTo(reward, ItemID.Gold, GameData.ApplyCoinsMultiplier(gold) - gold, fromAmulets > 0 ? 1 : 0.3f);
        AddTo(reward, ItemID.Gold, fromAmulets, 0.3f);
        if (isFight) AddTo(reward, ItemID.Xp, Bonus(ArtifactTypes.AmuletOfWisdom, xp) + Bonus(ArtifactTypes.AmuletOfTheExplorer, xp), 0.4f);
    }

    static int Bonus(ArtifactTypes amulet, int amount) => (int)MathF.Ceiling((Carried.Values(amulet)?.Value1 ?? 0) * amount / 100);

    void Add(ItemID kind, int amount, float delay)
    {
        if (currentRD != null && AddTo(currentRD, kind, amount, delay) is { } increase && Owner.IsActive) Start(Count(currentRD, increase));
    }

    static RewardDatas.Increase? AddTo(RewardDatas reward, ItemID kind, int amount, float delay)
    {
        if (amount <= 0) return null;
        var increase = new RewardDatas.Increase(kind, amount, delay);
        reward.Increases.Add(increase);
        return increase;
    }

    /// <summary>Counts whatever is left to be counted: an earlier showing may have been cut short.</summary>
    void Count()
    {
        if (currentRD is not { } reward) return;
        foreach (var increase in reward.Increases)
            if (increase.Left > 0) Start(Count(reward, increase));
    }

    IEnumerator<Wait> Count(RewardDatas reward, RewardDatas.Increase increase)
    {
        yield return Wait.Seconds(increase.Delay);
        if (increase.Left == 0) yield break;
        Float(increase);
        yield return Wait.Seconds(UntilCounting);
        for (var due = 1f; increase.Left > 0; due += Time.Delta / REWARD_INCREASE_SPEED)
        {
            var pieces = Math.Min((int)due, increase.Left);
            due -= pieces;
            Grow(reward, increase, pieces);
            WriteAmounts();
            yield return Wait.Frame;
        }
    }

    static void Grow(RewardDatas reward, RewardDatas.Increase increase, int pieces)
    {
        increase.Left -= pieces;
        if (increase.Kind == ItemID.Gold) reward.dGoldWon += pieces;
        else if (increase.Kind == ItemID.Xp) reward.dXpWon += pieces;
        else reward.dGemsWon += pieces;
    }

    void Float(RewardDatas.Increase increase)
    {
        var circle = increase.Kind switch { ItemID.Gold => goldElement, ItemID.Xp => xpElement, _ => gemsElement };
        if (IncreaseTextObject == null || circle == null) return;
        var text = IncreaseTextObject.Copy();
        text.Name = nameof(RewardIncrease);
        text.Add<RewardIncrease>().Init(increase.Kind);
        circle.Owner.Add(text);
        text.LocalPosition = IncreaseTextObject.LocalPosition;
        text.SetActive(true);
        if (text.GetBelow<UIBitmapTextField>() is { } field) field.text = $"+{increase.Left}";
        m_kIncreaseObjects.Add(text);
    }

    void RemoveIncreaseObjects(ItemID? kind = null)
    {
        for (var i = m_kIncreaseObjects.Count - 1; i >= 0; i--)
        {
            if (kind != null && m_kIncreaseObjects[i].Get<RewardIncrease>()?.RewardType != kind) continue;
            m_kIncreaseObjects[i].Destroy();
            m_kIncreaseObjects.RemoveAt(i);
        }
    }
}
