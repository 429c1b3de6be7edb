using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A way of the camera to some place in the world.</summary>
/// <param name="persists">It stays there until somebody ends that.</param>
sealed class CameraMove(SceneObject to, float duration, float speed, bool persists)
{
    float passed;
    Vector3 shakenBy;

    /// <summary>What is seen from there. All that stands before it fades.</summary>
    public Vector3? Watched { get; init; }

    /// <summary>Leads the eye on for a frame. False if it has arrived.</summary>
    public bool GoOn(SceneObject eye, Vector3 noise)
    {
        if (to.OrNone() == null) return false;
        if (speed <= 0) return true;
        passed += TimeManager.deltaTime;
        var share = Math.Min(1, speed * TimeManager.deltaTime);
        eye.Rotation = Quaternion.Lerp(eye.Rotation, to.Rotation, share);
        eye.Position = Vector3.Lerp(eye.Position - shakenBy, to.Position, share) + noise;
        shakenBy = noise;
        return persists || passed < duration;
    }
}
