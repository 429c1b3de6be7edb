using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A crow or a seagull, as its object's name says. It flies off when the hero steps into its trigger.</summary>
public sealed class Crow : Component, IGoal
{
    /// <summary>The square of the distance from which it is seen.</summary>
    public const float DISAPPEAR_DISTANCE = 4900;

    /// <summary>It is back after so many seconds at least; at 0, never.</summary>
    public float RespawnTime;
    public float FlySpeedAdd;
    /// <summary>Its figure has the states "stay" and "flyStart".</summary>
    public SceneObject gfxMdl = null!;

    Vector3 perch;
    float m_fFlySpeed, m_fNextRandomFly;
    bool m_bFlying;

    bool IGoal.IsOver => m_bFlying;

    Animator Figure => Owner.GetBelow<Animator>(inactiveToo: true).Needed();

    protected override void WhenCreated() =>
        (perch, m_fFlySpeed, m_fNextRandomFly) = (Owner.Position, FlySpeedAdd + Chance.Range(4f, 10f), Chance.Range(0.3f, 0.5f));

    protected override void WhenStarted() => Perch();

    protected override void EachFrame() => gfxMdl.SetActive(Tap.SquareToPlayer(Owner) <= DISAPPEAR_DISTANCE);

    protected override void WhenEntered(Collider other)
    {
        if (m_bFlying || !other.Owner.IsHero) return;
        m_bFlying = true;
        Complain();
        WorldGame.Instance.Start(FlyAway());
    }

    void Complain()
    {
        if (Owner.Name.Contains("Crow"))
        {
            GameAudioManager.Instance.PlaySound("World/crow_voice", 0.8f);
            GameAudioManager.Instance.PlaySoundRange("World/crow_flight", 2);
            Deeds.Report(QuestStep.GenericTaskTypes.ScareCrow);
        }
        if (Owner.Name.Contains("Seagull"))
        {
            GameAudioManager.Instance.PlaySound("seagull_single", 0.8f);
            Deeds.Report(QuestStep.GenericTaskTypes.ScareCrabs);
        }
    }

    IEnumerator<Wait> FlyAway()
    {
        var (goal, end) = (Owner.Position + Owner.Forward * 6 + new Vector3(0, 12, 0), TimeManager.time + 6);
        Figure.CrossFadeFor("flyStart", 0.1f);
        yield return Wait.Seconds(m_fNextRandomFly);
        while (TimeManager.time < end)
        {
            Owner.Position = Owner.Position.Towards(goal, m_fFlySpeed * TimeManager.deltaTime);
            yield return Wait.Frame;
        }
        Owner.SetActive(false);
        if (RespawnTime <= 0) yield break;

        yield return Wait.Seconds(Chance.Range(RespawnTime, 2 * RespawnTime));
        Perch();
        Owner.SetActive(true);
    }

    void Perch()
    {
        (Owner.Position, m_bFlying) = (perch, false);
        Figure.Play("stay", Chance.Range(0f, 1f));
    }
}
