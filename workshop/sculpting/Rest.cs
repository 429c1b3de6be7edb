using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>Lets the limbs down once the clay has set: the way of each bone from where it was sculpted to where it rests.</summary>
sealed class Rest
{
    readonly Matrix4x4[] ways;

    public Rest(Sculptor sculptor)
    {
        ways = new Matrix4x4[sculptor.Bones.Count];
        Bones = [.. sculptor.Bones];
        for (var i = 0; i < ways.Length; i++)
        {
            var (_, parent, head) = Bones[i];
            var turn = Matrix4x4.CreateFromQuaternion(Angles.Rotation(sculptor.Rests.GetValueOrDefault(i)));
            ways[i] = Matrix4x4.CreateTranslation(-head) * turn * Matrix4x4.CreateTranslation(head) * (parent < 0 ? Matrix4x4.Identity : ways[parent]);
            Bones[i] = Bones[i] with { Head = Vector3.Transform(head, ways[i]) };
        }
    }

    /// <summary>The bones as they are at rest.</summary>
    public Bone[] Bones { get; }

    /// <summary>Lets the clay itself down, for those who look at it instead of a mesh.</summary>
    public void Settle(Sculptor sculptor)
    {
        foreach (var shape in sculptor.Parts.SelectMany(p => p.Shapes)) shape.Move(ways[shape.Bone]);
    }

    public Matrix4x4 Way(Hold hold)
    {
        var way = new Matrix4x4();
        foreach (var (bone, weight) in hold) way += ways[bone] * weight;
        return way;
    }
}
