using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Touches the things of the world for those who have no mouse: the nearest one that the player looks at.</summary>
public sealed class TouchKey : Component
{
    const float Reach = 9, Farthest = 20, Sideways = 6;

    readonly List<Collider> near = [];

    protected override void WhenEnabled() => Controls.Touch.TouchesWorld(Place);
    protected override void WhenDestroyed() => Controls.Touch.LetsGoOfButton(Place);

    Vector2? Place()
    {
        if (!IsOn || !WorldGame.CanInteractWithWorld || Camera.Main is not { } camera) return null;
        var player = WorldGame.Instance.PlayerTransform;
        Physics.Near(player.Position, Reach, Layers.Mask(Layers.Tappable), near);
        var (place, least) = ((Vector2?)null, float.MaxValue);
        foreach (var thing in near)
        {
            var at = camera.ToScreen(thing.Owner.PointToWorld(thing.Centre)).AsVector2();
            var cost = Vector3.Distance(thing.Owner.Position, player.Position) + Sideways * MathF.Abs(2 * at.X / Screen.Width - 1);
            if (cost < least && !IsSpent(thing.Owner) && IsSeen(thing, at, camera)) (place, least) = (at, cost);
        }
        return place;
    }

    /// <summary>An opened chest still stands in the way, and would be touched again and again.</summary>
    static bool IsSpent(SceneObject thing) => thing.GetAbove<IGoal>() is { IsOver: true };

    static bool IsSeen(Collider thing, Vector2 at, Camera camera)
    {
        if (at.X < 0 || at.Y < 0 || at.X > Screen.Width || at.Y > Screen.Height || UIManager.IfAny?.IsButtonUnder(at) == true) return false;
        return Tap.At(at, camera, Tap.Felt, Farthest) == thing.Owner;
    }
}
