using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>Lets the limbs down once the clay has set: the way of each bone from where it was sculpted to where it rests.</summary>
sealed class Rest
{
    readonly Matrix4x4[] ways;
    readonly Bone[] bones;

    public Rest(Sculptor sculptor)
    {
        ways = new Matrix4x4[sculptor.Bones.Count];
        bones = [.. sculptor.Bones];
        for (var i = 0; i < ways.Length; i++)
        {
            var (_, parent, head) = bones[i];
            var onParent = parent < 0 ? Matrix4x4.Identity : ways[parent];
            var turn = Angles.Rotation(sculptor.Rests.GetValueOrDefault(i));
            ways[i] = Matrix4x4.CreateTranslation(-head) * Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(head) * onParent;
            bones[i] = bones[i] with { Head = Vector3.Transform(head, ways[i]) };
        }
    }

    public Skeleton Skeleton => new(bones);

    /// <summary>The way of a point that hangs on several bones.</summary>
    public Matrix4x4 Way(ReadOnlySpan<(int Bone, float Weight)> hangs)
    {
        var way = new Matrix4x4();
        foreach (var (bone, weight) in hangs) way += ways[bone] * weight;
        return way;
    }
}
