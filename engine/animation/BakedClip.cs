using System.Numerics;

namespace Engine;

/// <summary>
/// A clip made ready for one skeleton: a row of bone rotations for each sixtieth of a second, so that playing it is
/// nothing but a mix of two rows, however fancy its easing. Each row is worked out when it is first seen, so that no
/// frame has to wait for a whole clip.
/// </summary>
sealed class BakedClip
{
    const float RowsPerSecond = 60;

    readonly Clip clip;
    readonly Skeleton skeleton;
    readonly Track<Vector3>?[] tracks;
    readonly Track<Vector3>? shift;
    readonly float[] ahead;
    readonly Quaternion[] turns;
    readonly Vector3[] shifts;
    readonly bool[] isKnown, isFree;
    Steps? steps;

    public BakedClip(Clip clip, Skeleton skeleton)
    {
        (this.clip, this.skeleton) = (clip, skeleton);
        tracks = Array.ConvertAll(skeleton.Bones, bone => clip.TrackOf(bone.Name));
        shift = clip.TrackOfShift();
        ahead = Array.ConvertAll(skeleton.Ahead, share => share * clip.Lag);
        isKnown = new bool[(int)MathF.Ceiling(clip.Length * RowsPerSecond) + 1];
        isFree = new bool[isKnown.Length];
        shifts = new Vector3[isKnown.Length];
        turns = new Quaternion[isKnown.Length * tracks.Length];
    }

    /// <summary>Only what the workshop has never seen is planned while the game runs.</summary>
    public Steps? Steps => steps ??= skeleton.Legs.Length == 0 || clip.Floats ? null
        : skeleton.Steps.Find(clip) ?? StepPlanner.Plan(clip, skeleton, Draw);

    /// <summary>Writes the pose at a part of the clip, 0 to 1.</summary>
    public void Read(float part, Pose into)
    {
        var at = Math.Clamp(part, 0, 1) * (isKnown.Length - 1);
        var row = Math.Min((int)at, isKnown.Length - 2);
        var from = Row(row);
        var to = Row(row + 1);
        for (var i = 0; i < from.Length; i++) into.Turns[i] = Quaternion.Lerp(from[i], to[i], at - row);
        (into.Shift, into.IsFree) = (Vector3.Lerp(shifts[row], shifts[row + 1], at - row), isFree[row] || isFree[row + 1]);
    }

    ReadOnlySpan<Quaternion> Row(int row)
    {
        var values = turns.AsSpan(row * tracks.Length, tracks.Length);
        if (isKnown[row]) return values;
        isKnown[row] = true;
        var time = clip.Length * row / (isKnown.Length - 1);
        shifts[row] = Draw(time, values);
        Steps?.Take(skeleton, time, values, shifts[row]);
        isFree[row] = Steps?.Carry(time) != true;
        skeleton.FreeLimbs?.Lift(skeleton, values, shifts[row], clip.UnderAt(time));
        return values;
    }

    /// <summary>A posture as it was written, and how far the body is moved in it.</summary>
    Vector3 Draw(float time, Span<Quaternion> into)
    {
        for (var i = 0; i < tracks.Length; i++)
            into[i] = tracks[i] is { } track ? Angles.Rotation(track.Read(TimeOf(i, time), clip.Length, clip.Loops)) : Quaternion.Identity;
        var moved = shift?.Read(TimeOf(0, time), clip.Length, clip.Loops) ?? default;
        // However deep he ducks, his feet hold him up.
        if (skeleton.Soles is { } soles) moved.Y += MathF.Max(soles.Depth(skeleton, into, moved) - clip.UnderAt(time), 0);
        return moved;
    }

    /// <summary>All of him starts and ends together, so that the next clip goes on from there.</summary>
    float TimeOf(int bone, float time)
    {
        if (ahead[bone] == 0 || clip.Loops) return time + ahead[bone];
        return time + ahead[bone] * Math.Clamp(MathF.Min(time, clip.Length - time) / (2 * MathF.Abs(ahead[bone])), 0, 1);
    }
}
