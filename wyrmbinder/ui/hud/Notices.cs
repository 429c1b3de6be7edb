using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Where a notice finds room over the picture. When it may come says <see cref="Manners"/>.</summary>
static class Notices
{
    const float Gap = 0.06f, Highest = 3;

    static readonly List<(Vector2 Min, Vector2 Max)> taken = [];

    /// <summary>
    /// How high a notice finds room: in its place, or as far below (-1) or above it (1) as others and the panels of the page make it go.
    /// </summary>
    public static float RoomFor(SceneObject notice, float place, int way, params ReadOnlySpan<SceneObject> others)
    {
        if (notice.GetBelow<UIBox>() is not { Size: var size }) return place;
        taken.Clear();
        foreach (var other in others)
            if (other.IsActive && BoxOf(other) is { } box) taken.Add(box);
        for (var i = 0; UIManager.IfAny?.ActivePage is { Owner.Children: var parts } && i < parts.Count; i++)
            if (parts[i] is { IsActive: true } part && part.GetBelow<UIBox>() != null && BoxOf(part) is { } panel) taken.Add(panel);

        var zero = notice.Position.Y - notice.LocalPosition.Y;
        var (reach, middle) = (size / 2 + new Vector2(Gap), new Vector2(notice.Position.X, zero + place));
        for (var i = 0; i < taken.Count; i++)
        {
            var (low, high) = (taken[i].Min - reach, taken[i].Max + reach);
            if (middle.X <= low.X || middle.X >= high.X || middle.Y <= low.Y || middle.Y >= high.Y) continue;
            (middle.Y, i) = (way < 0 ? low.Y : high.Y, -1);
        }
        return MathF.Abs(middle.Y) < Highest ? middle.Y - zero : place;
    }

    /// <summary>Its panel, or else its picture.</summary>
    static (Vector2 Min, Vector2 Max)? BoxOf(SceneObject thing)
    {
        if (thing.GetBelow<UIBox>() is { Size: var size, Owner.Position: var at })
            return (at.AsVector2() - size / 2, at.AsVector2() + size / 2);
        return thing.GetBelow<SpriteView>()?.Bounds is var (min, max) ? (min.AsVector2(), max.AsVector2()) : null;
    }
}
