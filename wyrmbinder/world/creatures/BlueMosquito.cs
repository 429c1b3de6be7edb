using Engine;

namespace Wyrmbinder;

/// <summary>The rare kind, which carries a gem. One with a lasting name stays dead.</summary>
public sealed class BlueMosquito : HoveringPest
{
    public const float CULL_DISTANCE = 120;

    public SceneObject? GFXModel;

    float cullTimer;

    protected override void WhenStarted()
    {
        base.WhenStarted();
        GameUtils.LoadPersistentStatus(Owner);
        if (!Owner.IsActiveSelf) Owner.Destroy();
    }

    protected override void EachFrame()
    {
        if (GFXModel != null) WorldGame.HandleCulling(Owner, GFXModel, CULL_DISTANCE, ref cullTimer, 1.5f);
        base.EachFrame();
    }

    protected override float Rise() => Chance.Range(-1, 1);

    protected override void Die()
    {
        AchievementsManager.Instance.AddStep("KillBlueMosquitos", 1);
        QuestManager.Instance.Notify(Messages.KilledEnemy, Character.ID.BlueMosquito, false);
        GameAudioManager.Instance.PlaySound("get_diamond", 0.75f);
        EffectsManager.Instance.AddGemCoin(Owner.Position, 1, 0.3f);
        GameData.AddGems(1, countForAchievement: true);
        Owner.SetActive(false);
        GameUtils.SavePersistentStatus(Owner);
    }
}
