using Engine;

namespace Wyrmbinder;

/// <summary>A place where the hero fishes.</summary>
public sealed class FishingSpot : Component
{
    /// <summary>What floats at the end of the line.</summary>
    public SceneObject? Bobber;
    /// <summary>The camera of the place, and from where it looks at a catch.</summary>
    public SceneObject? Cam, RewardCamPos;

    public SceneObject? GetFishingBobber() => Bobber;

    /// <summary>A quest has all the fish that it asked for.</summary>
    public void QuitFishingSession() => Enabled = false;

    public void SetRewardCam()
    {
        if (Cam != null && RewardCamPos != null) (Cam.Position, Cam.Rotation) = (RewardCamPos.Position, RewardCamPos.Rotation);
    }
}
