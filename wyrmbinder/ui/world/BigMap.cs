using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>The land from above, over the whole screen. A finger moves it, and a sign shows where the player is.</summary>
public sealed class BigMap : Component
{
    const float Above = 40;

    /// <summary>A flat camera that looks straight down.</summary>
    public Camera? Eye;
    /// <summary>Lies on the interface, and points to the top of the screen.</summary>
    public SceneObject? Player;
    /// <summary>How far it can be moved, in the world's x and z.</summary>
    public Area Land;

    protected override void WhenEnabled()
    {
        Eye?.Owner.SetActive(true);
        if (WorldGame.Instance?.PlayerTransform is { } player) LookAt(player.Position);
    }

    protected override void WhenDisabled() => Eye?.Owner.SetActive(false);

    protected override void EachFrame()
    {
        if (Eye is not { } eye) return;
        if (Touches.First is { Phase: TouchPhase.Moved } finger)
        {
            var way = finger.Moved * (2 * eye.FlatHalfHeight / Screen.Height);
            LookAt(eye.Owner.Position - new Vector3(way.X, Above, way.Y));
        }
        if (WorldGame.Instance?.PlayerTransform is not { } player || Player == null || UIManager.Instance is not { } pages) return;
        var place = eye.ToScreen(player.Position);
        Player.Position = pages.ScreenToWorld(new(place.X, place.Y, 0)) with { Z = Player.Position.Z };
        Player.LocalAngles = new(0, 0, -MathF.Atan2(player.Forward.X, player.Forward.Z) * 180 / MathF.PI);
    }

    void LookAt(Vector3 place) =>
        Eye!.Owner.Position = new(Math.Clamp(place.X, Land.X, Land.Right), place.Y + Above, Math.Clamp(place.Z, Land.Y, Land.Top));
}
