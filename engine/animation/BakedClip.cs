using System.Numerics;

namespace Engine;

/// <summary>
/// A clip made ready for one skeleton: a row of bone rotations for each sixtieth of a second, so that playing it is
/// nothing but a mix of two rows, however fancy its easing.
/// </summary>
sealed class BakedClip
{
    const float RowsPerSecond = 60;

    readonly Quaternion[] turns;
    readonly Vector3[]? shifts;
    readonly int bones, rows;

    public BakedClip(Clip clip, Skeleton skeleton)
    {
        bones = skeleton.Bones.Length;
        rows = Math.Max(1, (int)MathF.Ceiling(clip.Length * RowsPerSecond));
        turns = new Quaternion[(rows + 1) * bones];
        Array.Fill(turns, Quaternion.Identity);
        for (var bone = 0; bone < bones; bone++)
        {
            if (clip.TrackOf(skeleton.Bones[bone].Name) is not { } track) continue;
            for (var row = 0; row <= rows; row++)
            {
                var turn = Angles.Rotation(ValueAt(track, row));
                // The same rotation has two signs; neighbours must agree to be mixed.
                if (row > 0 && Quaternion.Dot(turn, turns[(row - 1) * bones + bone]) < 0) turn = -turn;
                turns[row * bones + bone] = turn;
            }
        }
        if (clip.TrackOfShift() is not { } shift) return;
        shifts = new Vector3[rows + 1];
        for (var row = 0; row <= rows; row++) shifts[row] = ValueAt(shift, row);

        Vector3 ValueAt(Track track, int row) => track.Read(clip.Length * row / rows, clip.Length, clip.Loops).AsVector3();
    }

    /// <summary>Writes the pose at a part of the clip, 0 to 1.</summary>
    public void Read(float part, Pose into)
    {
        var at = Math.Clamp(part, 0, 1) * rows;
        var row = Math.Min((int)at, rows - 1);
        var share = at - row;
        var from = turns.AsSpan(row * bones, bones);
        var to = turns.AsSpan((row + 1) * bones, bones);
        var target = into.Turns.AsSpan(0, bones);
        for (var i = 0; i < target.Length; i++) target[i] = Quaternion.Normalize(from[i] * (1 - share) + to[i] * share);
        into.Shift = shifts == null ? default : Vector3.Lerp(shifts[row], shifts[row + 1], share);
    }
}
