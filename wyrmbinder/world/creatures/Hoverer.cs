using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Dances in the air around its place.</summary>
public abstract class Hoverer : Component
{
    /// <summary>It has the state "stay".</summary>
    public Animator Anim = null!;
    public bool Wander;
    /// <summary>How fast it flies, after how many seconds it changes its mind, how far it strays, and how quickly it turns.</summary>
    public float WanderSpeed, WanderFrequency, WanderRadius, RotationSpeed;

    Vector3 home, m_kWanderPos;
    float nextWanderTime;

    public bool Dead { get; protected set; }

    protected void BeginToHover(Vector3 place)
    {
        (home, m_kWanderPos, nextWanderTime) = (place, place, TimeManager.time + 1);
        Anim.Play("stay", Chance.Range(0f, 1f));
    }

    protected void Hover()
    {
        if (TimeManager.time > nextWanderTime)
        {
            nextWanderTime = TimeManager.time + Chance.Range(WanderFrequency, 1.5f * WanderFrequency);
            m_kWanderPos = home + new Vector3(Stray(), Rise(), Stray());
        }
        Owner.FlyTo(m_kWanderPos, WanderSpeed * TimeManager.deltaTime, RotationSpeed * TimeManager.deltaTime);
    }

    /// <summary>How far up or down it strays.</summary>
    protected virtual float Rise() => Stray();

    float Stray() => Chance.Range(-WanderRadius, WanderRadius);
}
