using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// The maps of the world page. The small one follows whom the player steers; the big one opens on him, and a finger moves it.
/// </summary>
public sealed class Minimap : Component
{
    const float MetresPerSecond = 60;

    public MapView Big = null!;
    public MapView Small = null!;

    /// <summary>The big map is open.</summary>
    public bool IsFullScreen
    {
        get;
        set
        {
            if (value && Target is { } target) Big.Middle = Where(target);
            field = value;
        }
    }

    static SceneObject? Target => WorldGame.Instance.PlayerTransform;

    protected override void EachFrameLate()
    {
        if (Target is not { } target || (IsFullScreen ? Big : Small) is not { IsOn: true } map) return;
        if (IsFullScreen) Pan(map);
        else map.Middle = Where(target);
        map.Show(target);
    }

    static void Pan(MapView map)
    {
        if (Touches.First is { Phase: TouchPhase.Moved } finger && UIManager.IfAny is { FrontPopup: null } pages)
        {
            var way = pages.ScreenToWorld(new(finger.Moved, 0)) - pages.ScreenToWorld(default);
            map.Middle -= new Vector2(way.X, way.Y) / map.UnitsPerMetre;
        }
        map.Middle += Arrows * (MetresPerSecond * Time.RealDelta);
        map.KeepOnLand();
    }

    static Vector2 Arrows => new(
        (Keyboard.Right.IsDown ? 1 : 0) - (Keyboard.Left.IsDown ? 1 : 0),
        (Keyboard.Up.IsDown ? 1 : 0) - (Keyboard.Down.IsDown ? 1 : 0));

    static Vector2 Where(SceneObject thing) => new(thing.Position.X, thing.Position.Z);
}
