/*
 * Moves an object along Path, one step at a time. NextStep picks the step and EachFrame approaches
 * its point, calling NextStep again once it is near. MovingType decides what happens when the
 * index leaves the path. With an empty Path no step is ever chosen, and the object stays where it
 * is.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Takes its object from point to point.</summary>
public sealed class MovingTarget : Component
{
    public enum MovingTargetTypes { Once, PingPong, Loop }
    public enum MoveStepTypes { Lerp, Slerp, MoveTowards }

    /// <param name="MoveSpeed">Metres per second when it moves towards the point, else the share of the way that is left.</param>
    public readonly record struct MoveStep(MoveStepTypes MoveStepType, SceneObject MoveStepPos, float MoveSpeed);

    /// <summary>
    /// Lerp covers a share of what is left and slows down near the point, so arrival has to be a
    /// distance and not equality.
    /// </summary>
    const float NearEnough = 0.5f;

    public MovingTargetTypes MovingType;
    public MoveStep[] Path = [];
    /// <summary>With both, the camera keeps looking at the object.</summary>
    public SceneObject? LookTarget;
    /// <inheritdoc cref="LookTarget"/>
    public Camera? LookCamera;

    MoveStep? m_pNextStep;
    int m_iCurrentIndex = -1;
    bool m_bReverse;

    bool IsOnPath => m_iCurrentIndex >= 0 && m_iCurrentIndex < Path.Length;

    public void NextStep()
    {
        m_iCurrentIndex += m_bReverse ? -1 : 1;
        if (!IsOnPath)
        {
            // With three points PingPong goes 0, 1, 2, then to 3, which is off the path: the
            // direction turns and the old step stays. The next call gives 2 again, then 1 and 0,
            // and at -1 it turns back.
            m_bReverse = MovingType == MovingTargetTypes.PingPong && !m_bReverse;
            if (MovingType == MovingTargetTypes.Loop) m_iCurrentIndex = 0;
            if (MovingType == MovingTargetTypes.Once) Enabled = false;
        }
        if (IsOnPath) m_pNextStep = Path[m_iCurrentIndex];
    }

    protected override void WhenStarted() => NextStep();

    protected override void EachFrame()
    {
        if (m_pNextStep is not { } step) return;
        // At speed 2 and a frame of 0.02 seconds the amount is 0.04: 4 percent of the remaining
        // way, or 4 centimetres for MoveTowards.
        var (from, to, amount) = (Owner.Position, step.MoveStepPos.Position, step.MoveSpeed * TimeManager.deltaTime);
        if (Vector3.Distance(from, to) < NearEnough)
        {
            NextStep();
            return;
        }
        Owner.Position = step.MoveStepType switch
        {
            MoveStepTypes.Lerp => Vector3.Lerp(from, to, Math.Min(amount, 1)),
            MoveStepTypes.Slerp => AroundOrigin(from, to, Math.Min(amount, 1)),
            _ => from.Towards(to, amount),
        };
        if (LookTarget != null && LookCamera != null) LookCamera.Owner.LookAt(LookTarget.Position);
    }

    static Vector3 AroundOrigin(Vector3 from, Vector3 to, float share)
    {
        // A zero vector has no direction to turn from or to, so the way is straight. Otherwise
        // direction and length change apart: halfway from (10, 0, 0) to (0, 0, 20) it is turned by
        // 45 degrees, 15 from the world's origin.
        if (from == default || to == default) return Vector3.Lerp(from, to, share);
        var turn = Quaternion.Slerp(Quaternion.Identity, Angles.Between(from, to), share);
        return Vector3.Transform(Vector3.Normalize(from), turn) * float.Lerp(from.Length(), to.Length(), share);
    }
}
