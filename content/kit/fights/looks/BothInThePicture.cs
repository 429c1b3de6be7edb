using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>On the hero: draws the fight's camera back as far as it takes to show him and his enemy whole.</summary>
[Order(110)]
public sealed class BothInThePicture : Component
{
    /// <summary>Metres of air around the ends of a silhouette, which also give the camera time to move.</summary>
    const float Air = 0.3f;
    /// <summary>What the page leaves free, in shares of the way from the picture's middle to its edge.</summary>
    const float BelowTheBars = 0.8f, ButtonsBegin = 0.45f, BetweenTheButtons = 0.6f;
    const float Retreats = 14, Returns = 1.5f;

    float back;

    protected override void EachFrameLate()
    {
        if (Camera.Main is not { } camera || camera.Get<FightCamera>() is not { Enabled: true }
            || GameplaysManager.IfAny?.CurrentBattleData?.mainBeastGO.OrNone() is not { } beast)
        {
            back = 0;
            return;
        }
        var needed = MathF.Max(0, MathF.Max(WayBackFor(Owner, camera), WayBackFor(beast, camera)));
        back = float.Lerp(needed, back, MathF.Exp(-TimeManager.deltaTime * (needed > back ? Retreats : Returns)));
        camera.Owner.Position -= camera.Owner.Forward * back;
    }

    static float WayBackFor(SceneObject fighter, Camera camera)
    {
        var slope = MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2));
        var most = 0f;
        foreach (var end in fighter.Get<Silhouette>()?.Ends ?? [])
        {
            var seen = camera.Owner.PointToLocal(end.Position);
            var reach = Vector3.Abs(seen) + new Vector3(Air);
            if (seen.Y > 0) reach.Y /= BelowTheBars;
            else if (seen.Y < -ButtonsBegin * slope * seen.Z) reach.X /= BetweenTheButtons;
            most = MathF.Max(most, MathF.Max(reach.Y, reach.X / camera.Aspect) / slope - seen.Z);
        }
        return most;
    }
}
