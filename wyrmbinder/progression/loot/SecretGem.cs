using Engine;

namespace Wyrmbinder;

/// <summary>A gem for the first arrow through the switch beside it. The name of its object begins with "Persistent".</summary>
public sealed class SecretGem : Component
{
    public void GiveSecretGem()
    {
        GameAudioManager.Instance.PlaySound("get_diamond", 0.75f);
        EffectsManager.Instance.AddGemCoin(Owner.Position, 1, 0.3f);
        GameData.AddGems(1, countForAchievement: true);
        AchievementsManager.Instance.AddStep("CollectSecretGems", 1);
        Owner.SetActive(false);
        GameUtils.SavePersistentStatus(Owner);
        Owner.Destroy();
    }

    protected override void WhenCreated() => Need<ArrowSwitch>().SwitchEvent.AddTarget(Owner, nameof(GiveSecretGem));

    protected override void WhenStarted()
    {
        GameUtils.LoadPersistentStatus(Owner);
        if (!Owner.IsActiveSelf) Owner.Destroy();
    }
}
