using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Shows its object on the maps while it is enabled.</summary>
public sealed class MapIcon : Component
{
    static readonly List<MapIcon> shown = [];

    static MapIcon() => Game.Forgotten += shown.Clear;

    public Sprite? Sprite;
    /// <summary>The story leads there: it lies over all other signs, and keeps to the rim of a map that does not reach so far.</summary>
    public bool IsGoal;

    internal static IReadOnlyList<MapIcon> Shown => shown;

    /// <summary>A task is to be done within an arm's length of this place.</summary>
    public static bool IsGoalAt(Vector3 place)
    {
        foreach (var icon in shown)
            if (icon.IsGoal && Vector3.Distance(icon.Owner.Position, place) < 1.5f) return true;
        return false;
    }

    protected override void WhenEnabled() => shown.Add(this);
    protected override void WhenDisabled() => shown.Remove(this);
}
