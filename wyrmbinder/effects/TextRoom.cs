using System.Numerics;

namespace Wyrmbinder;

/// <summary>Keeps the texts of a fight from printing over each other: a new one goes to the nearest place that is free.</summary>
sealed class TextRoom
{
    // As much as a number of three digits needs, with its way up.
    const float Width = 1.1f, Height = 0.9f;

    static readonly Vector2[] steps =
        [new(0, 0), new(1, 0), new(0, 1), new(1, 1), new(-1, 0), new(0, -1), new(1, -1), new(-1, 1), new(2, 0), new(-2, 0)];

    readonly (Vector2 Place, float Until)[] shown = new (Vector2, float)[12];
    int next;

    /// <summary>A place between two corners, which is then taken for some seconds.</summary>
    public Vector2 Take(Vector2 wanted, Vector2 least, Vector2 most, float seconds)
    {
        var place = wanted = Vector2.Clamp(wanted, least, most);
        foreach (var step in steps)
            if (IsFree(place = Vector2.Clamp(wanted + step * new Vector2(Width, Height), least, most))) break;
        shown[next] = (place, TimeManager.time + seconds);
        next = (next + 1) % shown.Length;
        return place;
    }

    bool IsFree(Vector2 place)
    {
        foreach (var (other, until) in shown)
            if (until > TimeManager.time && MathF.Abs(other.X - place.X) < Width * 0.99f && MathF.Abs(other.Y - place.Y) < Height * 0.99f)
                return false;
        return true;
    }
}
