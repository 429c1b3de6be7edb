using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Dances in the air around its place until an arrow finds it.</summary>
public abstract class HoveringPest : Component
{
    /// <summary>It has the state "stay".</summary>
    public Animator Anim = null!;
    public bool Wander;
    /// <summary>How fast it flies, after how many seconds it changes its mind, how far it strays, and how quickly it turns.</summary>
    public float WanderSpeed, WanderFrequency, WanderRadius, RotationSpeed;
    public SceneObject? KillEffect;

    Vector3 home, m_kWanderPos;
    float nextWanderTime;

    public bool Dead { get; private set; }

    protected override void WhenStarted()
    {
        (home, m_kWanderPos, nextWanderTime) = (Owner.Position, Owner.Position, TimeManager.time + 1);
        Anim.Play("stay", Chance.Range(0f, 1f));
    }

    protected override void EachFrame()
    {
        if (!Wander || Dead) return;
        if (TimeManager.time > nextWanderTime)
        {
            nextWanderTime = TimeManager.time + Chance.Range(WanderFrequency, 1.5f * WanderFrequency);
            m_kWanderPos = home + new Vector3(Stray(), Rise(), Stray());
        }
        Owner.FlyTo(m_kWanderPos, WanderSpeed * TimeManager.deltaTime, RotationSpeed * TimeManager.deltaTime);
    }

    public void OnHit()
    {
        if (Dead) return;
        Dead = true;
        GameAudioManager.Instance.PlaySoundWithPitch("mosquito_death", 1, Chance.Range(0.4f, 1.3f));
        Effects.AddCachedEffect(Owner.Position, KillEffect, 3, cache: false);
        Die();
        Owner.Destroy();
    }

    protected float Stray() => Chance.Range(-WanderRadius, WanderRadius);

    protected abstract float Rise();

    protected abstract void Die();
}
