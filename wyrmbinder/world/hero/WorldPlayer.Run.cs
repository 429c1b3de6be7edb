using System.Numerics;
using Engine;

namespace Wyrmbinder;

// How he runs, and what he remembers of his way.
public sealed partial class WorldPlayer
{
    float nextWalkCheckTime = -1, m_fSafePosDist;
    Vector3 walkStartPos;
    Vector3? m_kLastSafePos;

    /// <summary>A place where he surely could stand, a little while ago. Zero until there was one.</summary>
    public Vector3 LastSafePos { get; private set; }

    void BeginRun(float time)
    {
        TakeArms();
        m_pAnimator.Set("Running", true);
        m_pAnimator.Speed = RunAnimationSpeed;
        (nextWalkCheckTime, walkStartPos) = (time + 1, Owner.Position);
        FadeTo(runAnim);
    }

    void KeepRunning(float time)
    {
        FadeWhenPossible(runAnim);
        if (time > nextWalkCheckTime) CheckWalk(time);
        if (Camera.Main is not { Owner: var camera }) return;
        m_pController.Press(camera.Forward * (RunSpeed * TimeManager.deltaTime) + WorldGame.Fall);
        var share = Math.Min(1, (RotationSpeed + 1) * TimeManager.deltaTime);
        Owner.Rotation = Quaternion.Lerp(Owner.Rotation, WorldCamera.Upright(Owner.Rotation, camera.Rotation), share);
    }

    void CheckWalk(float time)
    {
        nextWalkCheckTime = time + 1;
        var walked = Vector3.DistanceSquared(walkStartPos, Owner.Position);
        m_fSafePosDist += walked;
        // A place counts as safe when he still runs a second later.
        if (m_fSafePosDist > 2)
        {
            if (m_kLastSafePos is { } safe) (LastSafePos, m_kLastSafePos) = (safe, null);
            else m_kLastSafePos = Owner.Position;
        }
        if (walked <= 6) return;
        walkStartPos = Owner.Position;
        AchievementsManager.Instance.AddStep("Walk", (int)(walked * 0.1f));
    }
}
