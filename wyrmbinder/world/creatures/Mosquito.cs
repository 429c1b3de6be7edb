using Engine;

namespace Wyrmbinder;

/// <summary>The common kind, which comes in swarms and may carry a coin.</summary>
public sealed class Mosquito : HoveringPest
{
    public bool GiveGoldReward = true;

    EnemySpawner? m_pCurrentEnemySpawner;

    public void SetSpawner(EnemySpawner spawner)
    {
        m_pCurrentEnemySpawner = spawner;
        if (spawner.UsedInBowChallenge) GiveGoldReward = false;
    }

    protected override void Die()
    {
        AchievementsManager.Instance.AddStep("KillMosquitos", 1);
        GameAudioManager.Instance.PlaySoundRange("mosquito_die", 2);
        if (Get<ArrowTarget>() is not { UsedInBowChallenge: true })
            QuestManager.Instance.Notify(Messages.KilledEnemy, Character.ID.Mosquito, false);
        if (GiveGoldReward && Chance.Range(0, 3) > 0)
        {
            GameAudioManager.Instance.PlaySound("World/money_rocks", 0.5f);
            TapPrize.SmallChange(Owner.Position);
        }
        m_pCurrentEnemySpawner.OrNone()?.EnemyDied(Owner);
    }
}
