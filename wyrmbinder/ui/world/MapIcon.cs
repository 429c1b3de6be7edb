using Engine;

namespace Wyrmbinder;

/// <summary>Shows its object on the maps while it is enabled.</summary>
public sealed class MapIcon : Component
{
    static readonly List<MapIcon> shown = [];

    static MapIcon() => Game.Forgotten += shown.Clear;

    public Sprite? Sprite;

    internal static IReadOnlyList<MapIcon> Shown => shown;

    protected override void WhenEnabled() => shown.Add(this);
    protected override void WhenDisabled() => shown.Remove(this);
}
