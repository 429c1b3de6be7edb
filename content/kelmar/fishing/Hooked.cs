using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>A catch swims where it pulls to, just under the float. Out of the water it hangs by its mouth and shows its flank.</summary>
public sealed class Hooked : Component
{
    public required FishData.FishTypes Kind;

    bool wasHeld;

    protected override void EachFrameLast()
    {
        if (WorldGame.IfAny is not { FishingHUD: { } page, CurrentFishingSpot.Owner: var spot }) return;
        var heading = page.GetFishDir() == UIFishingHUD.FishMarkerDirection.LEFT ? -80 : 80;
        var goal = spot.Rotation * (page.IsRewarding ? Angles.Rotation(-90, 90) : Angles.Rotation(-10, heading));
        var isHeld = WorldGame.Instance.Player is { State: WorldPlayer.States.FISHING_REWARD };
        if (isHeld && !wasHeld) Creel.Keep(Kind);
        wasHeld = isHeld;
        Owner.Rotation = isHeld ? goal : Quaternion.Slerp(Owner.Rotation, goal, Math.Min(1, 9 * TimeManager.deltaTime));
        Owner.Position = Owner.Parent!.Position - PropKit.Up(isHeld ? 0 : 0.13f);
    }
}
