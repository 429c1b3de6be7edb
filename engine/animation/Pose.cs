using System.Numerics;

namespace Engine;

/// <summary>How far each bone is turned from standing at ease, in its parent's axes.</summary>
sealed class Pose(int bones)
{
    public readonly Quaternion[] Turns = [.. Enumerable.Repeat(Quaternion.Identity, bones)];
    public Vector3 Shift;
    /// <summary>His feet are where they are drawn: he walks on the spot, lies, or floats.</summary>
    public bool IsFree;

    public void CopyFrom(Pose other)
    {
        other.Turns.CopyTo(Turns, 0);
        (Shift, IsFree) = (other.Shift, other.IsFree);
    }

    /// <summary>Goes a part of the way to another pose.</summary>
    public void Mix(Pose other, float share)
    {
        for (var i = 0; i < Turns.Length; i++) Turns[i] = Quaternion.Lerp(Turns[i], other.Turns[i], share);
        Shift = Vector3.Lerp(Shift, other.Shift, share);
        IsFree &= other.IsFree;
    }

    /// <summary>Exaggerates small turns, or makes them smaller.</summary>
    public void Deepen(float factor)
    {
        for (var i = 0; i < Turns.Length; i++)
            Turns[i] = Quaternion.Normalize(new(Turns[i].X * factor, Turns[i].Y * factor, Turns[i].Z * factor, Turns[i].W));
    }
}
