using System.Numerics;

namespace Engine;

/// <summary>
/// The arms on which a figure does not stand, and its neck. However hard it strikes or falls, none of them goes into the ground: it is
/// lifted where it begins.
/// </summary>
sealed class FreeLimbs
{
    /// <summary>So deep a fist digs itself in, as a part of the limb.</summary>
    const float Digs = 0.03f;
    /// <summary>When one end is lifted, another may be the lowest: it looks so often.</summary>
    const int Tries = 5;

    readonly record struct Limb(int Root, float Digs, (int Bone, Vector3 At)[] Ends);

    readonly Limb[] limbs;

    FreeLimbs(Limb[] limbs) => this.limbs = limbs;

    public static FreeLimbs? Of(Bone[] bones, Vertex[] vertices, Soles? soles)
    {
        var limbs = new List<Limb>();
        for (var root = 0; root < bones.Length; root++)
        {
            if (bones[root].Name is not ("armL" or "armR" or "neck")) continue;
            var hanging = Enumerable.Range(root + 1, bones.Length - root - 1).Where(bone => HangsOn(bones, bone, root)).ToArray();
            if (soles == null || hanging.Any(soles.Stand)) continue;
            var ends = hanging.SelectMany(bone => Soles.EndsOf(vertices, bone)).ToArray();
            if (ends.Length > 0) limbs.Add(new(root, Digs * ends.Max(end => Vector3.Distance(end.At, bones[root].Head)), ends));
        }
        return limbs.Count == 0 ? null : new([.. limbs]);
    }

    /// <param name="under">How deep in the ground, or in the water, he is meant to be.</param>
    public void Lift(Skeleton skeleton, Span<Quaternion> turns, Vector3 shift, float under)
    {
        skeleton.Turn(turns, shift);
        foreach (var limb in limbs)
            for (var tries = 0; tries < Tries; tries++)
            {
                var root = skeleton.PosedHeads[limb.Root];
                var lowest = new Vector3(0, float.MaxValue, 0);
                foreach (var (bone, at) in limb.Ends)
                    if (skeleton.PlaceOf(bone, at) is var place && place.Y < lowest.Y) lowest = place;
                var (way, least) = (lowest - root, -under - limb.Digs - root.Y);
                // Somebody who lies there, or comes out of it.
                if (lowest.Y >= -under - limb.Digs - 0.001f || least >= 0) break;
                var (far, along) = (way.Length(), new Vector2(way.X, way.Z).Length());
                if (along < 0.01f * far) break;
                var rises = MathF.Asin(Math.Max(least / far, -1)) - MathF.Asin(way.Y / far);
                var lift = Quaternion.CreateFromAxisAngle(new(-way.Z / along, 0, way.X / along), rises);
                var above = skeleton.PosedTurns[skeleton.Bones[limb.Root].Parent];
                turns[limb.Root] = Quaternion.Normalize(Quaternion.Inverse(above) * lift * above * turns[limb.Root]);
                for (var i = limb.Root; i < turns.Length; i++) skeleton.Turn(i, turns[i], shift);
            }
    }

    static bool HangsOn(Bone[] bones, int bone, int on)
    {
        while (bone > on) bone = bones[bone].Parent;
        return bone == on;
    }
}
