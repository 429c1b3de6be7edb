/*
 * Shows and hides her bow and arrow, and plays a shot that throws a fake arrow at a given target;
 * neither BowEnabled nor the shot timer is touched.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Her part in the flame bird's end. The player taps, and she only looks as if she aimed.
public sealed partial class Ysolde
{
    public void EnableBowGfx() => ShowBow(inHand: true);
    public void DisableBowGfx() => ShowBow(inHand: false);

    public void BowShootQte(SceneObject startTr, Vector3 targetPos, float animSpeed)
    {
        State = States.BOW_SHOOT;
        GameAudioManager.Instance.PlaySound("launch_arrow");
        // Drops a fade that is still waiting, or EachFrame would start it later on top of the
        // shot.
        StopCrossFade();
        m_pAnimator.Play("Ysolde_BowShoot", at: 0);
        m_pAnimator.Speed = animSpeed;
        m_pAnimator.Evaluate();
        var arrow = SkaeEffects.Instance.GetFakeArrow().Need<SkaeFakeArrow>();
        arrow.Owner.SetActive(true);
        arrow.Throw(startTr, targetPos);
    }

    /// <summary>
    /// Undoes the animSpeed that BowShootQte leaves on the animator.
    /// </summary>
    public void BowShootQteFinish() => m_pAnimator.Speed = 1;

    public void BowToIdleQte()
    {
        State = States.IDLE;
        StopCrossFade();
        m_pAnimator.Play("Ysolde_BowToIdle");
    }

    void ShowBow(bool inHand)
    {
        TakeBow(inHand);
        SetArrowActive(inHand);
    }
}
