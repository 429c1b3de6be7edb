using Engine;

namespace Wyrmbinder;

/// <summary>The "+5" that floats over an amount while it grows. Who taps it wants the whole amount now.</summary>
public sealed class RewardIncrease : Component
{
    public Item.ItemID RewardType { get; private set; }

    public void Init(Item.ItemID eType) => RewardType = eType;

    public void OnBlockButton_SkipPrizes(UIButton button) => WorldGame.Instance.RewardPopup.SkipRewardIncrease(RewardType);
}
