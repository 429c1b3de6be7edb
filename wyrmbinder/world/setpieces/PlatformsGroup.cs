/*
 * Turns its owner from one child stop of Positions to the next. CyclePos only sets the target, the
 * index and the degrees left; EachFrame then turns until none are left. The end of a turn, and a
 * call that cannot turn, both send EnableButtons to the page, whose buttons are locked until then.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A platform that turns from stop to stop, always the same way round.</summary>
public sealed class PlatformsGroup : Component
{
    const string Grinding = "stone_slide";

    /// <summary>Degrees per second.</summary>
    public float MoveSpeed = 1.5f;
    public int StartPos;
    /// <summary>Its children "pos0", "pos1" and so on are the stops.</summary>
    public SceneObject Positions = null!;

    /// <summary>
    /// Null while nothing turns.
    /// </summary>
    SceneObject? m_kNextPos;
    int m_iCurrentIndex;
    /// <summary>
    /// With the owner at 350 degrees and the stop at 80, this starts at (80 - 350 + 360) % 360 =
    /// 90.
    /// </summary>
    float degreesLeft;
    bool m_bCompleted;

    public int GetCurrentIndex() => m_iCurrentIndex;

    public void CyclePos(SceneObject? pCamTarget)
    {
        // Wraps round: with 3 stops, index 2 gives 3 % 3 = 0. Max keeps the divisor from being 0,
        // which would throw.
        var next = (m_iCurrentIndex + 1) % Math.Max(1, Positions.Children.Count);
        if (m_bCompleted || Stop(next) is not { } stop)
        {
            // Without this answer the page would stay locked, though nothing turns.
            TellPage();
            return;
        }
        (m_iCurrentIndex, m_kNextPos, degreesLeft) = (next, stop, (stop.Angle.Y - Owner.Angle.Y + 360) % 360);
        GameAudioManager.Instance.PlaySound(Grinding, 1, loop: true);
    }

    public void GotoFinalPos()
    {
        (Owner.LocalPosition, Owner.LocalRotation) = (default, Quaternion.Identity);
        (m_iCurrentIndex, m_bCompleted) = (0, true);
    }

    protected override void WhenStarted()
    {
        // If GotoFinalPos came first, the flag keeps StartPos from overwriting the final pose.
        if (m_bCompleted || Stop(StartPos) is not { } stop) return;
        (m_iCurrentIndex, Owner.Position, Owner.Rotation) = (StartPos, stop.Position, stop.Rotation);
    }

    protected override void EachFrame()
    {
        if (m_kNextPos is not { } stop) return;
        degreesLeft = Math.Max(0, degreesLeft - MoveSpeed * TimeManager.deltaTime);
        // Counted back from the stop, so that at 0 the owner has exactly its rotation and no error
        // adds up over the frames.
        Owner.Rotation = Angles.Turn(-degreesLeft) * stop.Rotation;
        if (degreesLeft > 0) return;

        m_kNextPos = null;
        CameraManager.Instance.EndShakeImmediately();
        CameraManager.Instance.StartShake(CameraManager.ShakeTypes.Horizontal, 0.1f, 0.5f, 0, 0.1f);
        TellPage();
        GameAudioManager.Instance.StopSound(Grinding);
        GameAudioManager.Instance.PlaySound("stone_final");
    }

    SceneObject? Stop(int number) => Positions.Child($"pos{number}");

    // It may have been left while they turn.
    static void TellPage() => Scenes.Find(UISkaeMinigamePlatformsHUD.Name)?.Send(Messages.EnableButtons);
}
