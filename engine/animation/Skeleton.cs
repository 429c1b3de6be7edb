using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>A bone as it was sculpted: its parent's index (or -1) and where it begins, in the model's space.</summary>
public readonly record struct Bone(string Name, int Parent, Vector3 Head);

/// <summary>The bones of a figure, parents before children. Figures whose bones have the same names share clips.</summary>
public sealed class Skeleton(Bone[] bones)
{
    readonly Dictionary<Clip, BakedClip> baked = [];

    public Bone[] Bones { get; } = bones;

    public int IndexOf(string name) => Array.FindIndex(Bones, b => b.Name == name);

    // Room to work in, for all who have this skeleton: poses are worked out one after another.
    internal Pose Spare { get; } = new(bones.Length);
    internal Pose SpareNext { get; } = new(bones.Length);
    internal Quaternion[] PosedTurns { get; } = new Quaternion[bones.Length];
    internal Vector3[] PosedHeads { get; } = new Vector3[bones.Length];

    internal Soles? Soles { get; init; }
    internal FreeLimbs? FreeLimbs { get; init; }
    internal StepBook Steps { get; } = new();
    internal int Spine { get; } = Array.FindIndex(bones, static bone => bone.Name == "spine");
    internal Leg[] Legs => field ??= Leg.Of(Bones, Soles);

    /// <summary>
    /// How much of a clip's <see cref="Clip.Lag"/> each bone is ahead: all that carries him on the ground by the whole,
    /// a trunk less and less.
    /// </summary>
    internal float[] Ahead => field ??= FromTheGroundUp();

    /// <summary>Turns a bone about its head, and with it all that will hang on it: parents come before children.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal void Turn(int bone, Quaternion turn, Vector3 shift)
    {
        var (parent, head) = (Bones[bone].Parent, Bones[bone].Head);
        if (parent < 0) (PosedTurns[bone], PosedHeads[bone]) = (turn, bone == 0 ? head + shift : head);
        else (PosedTurns[bone], PosedHeads[bone]) =
            (PosedTurns[parent] * turn, PosedHeads[parent] + Vector3.Transform(head - Bones[parent].Head, PosedTurns[parent]));
    }

    internal void Turn(ReadOnlySpan<Quaternion> turns, Vector3 shift)
    {
        for (var i = 0; i < turns.Length; i++) Turn(i, turns[i], shift);
    }

    /// <summary>Where a point of a bone is now.</summary>
    internal Vector3 PlaceOf(int bone, Vector3 atEase) => PosedHeads[bone] + Vector3.Transform(atEase - Bones[bone].Head, PosedTurns[bone]);

    /// <summary>The clip as this skeleton moves in it, worked out on first use.</summary>
    internal BakedClip Bake(Clip clip)
    {
        if (!baked.TryGetValue(clip, out var known)) baked[clip] = known = new(clip, this);
        return known;
    }

    float[] FromTheGroundUp()
    {
        var (ahead, spine) = (new float[Bones.Length], Spine);
        // What has a shell moves as one.
        if (Soles == null || spine < 0) return ahead;
        for (var i = Bones.Length - 1; i >= 0; i--)
            if (Soles.Stand(i) || ahead[i] > 0)
            {
                ahead[i] = 1;
                if (Bones[i].Parent >= 0) ahead[Bones[i].Parent] = 1;
            }
        if (ahead[spine] == 0) ahead[spine] = 0.5f;
        if (IndexOf("cloth") is >= 0 and var cloth) ahead[cloth] = -1;
        return ahead;
    }
}
