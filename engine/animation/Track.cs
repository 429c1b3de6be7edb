using System.Numerics;

namespace Engine;

/// <summary>The values that one thing takes in a clip, with the ways between them.</summary>
sealed class Track
{
    readonly List<(float At, Vector3 Value, Ease Ease)> points = [];

    /// <summary>The angles of a bone, or nothing if the clip leaves it at ease.</summary>
    public static Track? Of(Clip clip, string bone) => Gather(clip, key => key.Turns.TryGetValue(bone, out var angles) ? angles : null);

    public static Track? OfShift(Clip clip) => Gather(clip, key => key.Shift);

    static Track? Gather(Clip clip, Func<Key, Vector3?> value)
    {
        var track = new Track();
        var isMoved = false;
        foreach (var key in clip.Keys.OrderBy(k => k.At))
        {
            var found = value(key);
            isMoved |= found != null;
            if (found != null || key.IsAtEase) track.points.Add((key.At, found ?? default, key.Ease));
        }
        if (!isMoved) return null;

        var (first, last) = (track.points[0], track.points[^1]);
        if (clip.Loops)
        {
            // The way from the last key back to the first goes across the seam.
            track.points.Insert(0, last with { At = last.At - clip.Length });
            track.points.Add(first with { At = first.At + clip.Length });
        }
        else if (first.At > 0) track.points.Insert(0, default);
        return track;
    }

    public Vector3 At(float time)
    {
        var next = 0;
        while (next < points.Count && points[next].At <= time) next++;
        if (next == 0) return points[0].Value;
        if (next == points.Count) return points[^1].Value;
        var (from, to) = (points[next - 1], points[next]);
        // Angles are taken as written, so that 0 to 360 is a whole turn.
        return from.Value + (to.Value - from.Value) * to.Ease.Apply((time - from.At) / (to.At - from.At));
    }
}
