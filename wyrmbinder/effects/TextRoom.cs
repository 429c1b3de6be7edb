using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Keeps floating texts from printing over each other: a new one goes to the nearest place that is free.</summary>
sealed class TextRoom
{
    // Of the plane of the texts, which is 6.4 high: from where they rise, so that they stay between a page's buttons and its banners.
    const float Lowest = 1.2f, Highest = 3.8f, Margin = 0.3f, Buttons = 1.5f, Gap = 0.1f;

    static readonly Vector2[] steps =
    [
        .. Enumerable.Range(0, 13 * 13).Select(static i => new Vector2(6 - i % 13, 6 - i / 13) * 0.4f)
            .OrderBy(static step => step.Length()),
    ];

    readonly List<TextView> shown = [];

    /// <summary>Where a text goes that begins now.</summary>
    /// <param name="halfWidth">Of the plane.</param>
    public Vector2 Take(TextView text, Vector2 wanted, float halfWidth)
    {
        shown.RemoveAll(static other => !other.Owner.IsActive);
        shown.Remove(text);
        var half = text.Area.Size / 2;
        var (least, most) = (new Vector2(Margin + half.X - halfWidth, Lowest), new Vector2(halfWidth - Buttons - half.X, Highest));
        var place = wanted = Vector2.Clamp(wanted, least, most);
        foreach (var step in steps)
            if (IsFree(place = Vector2.Clamp(wanted + step, least, most), half)) break;
        shown.Add(text);
        return place;
    }

    public void Clear()
    {
        foreach (var text in shown)
            if (text.Owner.IsAlive()) text.Owner.Parent?.SetActive(false);
        shown.Clear();
    }

    bool IsFree(Vector2 place, Vector2 half)
    {
        foreach (var other in shown)
        {
            // It has risen from its place by now, and the new one will too.
            var (reach, from, now) = (half + other.Area.Size / 2 + new Vector2(Gap), other.Owner.Parent!.Position, other.Owner.Position);
            if (MathF.Abs(place.X - now.X) < reach.X && place.Y < now.Y + reach.Y && place.Y > from.Y - reach.Y) return false;
        }
        return true;
    }
}
