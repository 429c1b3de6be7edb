using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>
/// Hangs the skin on the bones: a hard point follows the bone of its shape alone, a soft one that bone, the bone's parent and
/// its children, each the more the nearer its own soft shapes are.
/// </summary>
sealed class Hanging
{
    readonly List<Bone> bones;
    readonly Shape[] soft;
    readonly float falloff;

    public Hanging(Sculptor sculptor, Clay clay)
    {
        bones = sculptor.Bones;
        soft = [.. sculptor.Parts.SelectMany(p => p.Shapes).Where(s => !s.IsCarved && !s.IsPaint && !s.IsHard)];
        // The larger the figure, the wider its joints: 26 a metre suits a man.
        falloff = 60 / clay.Extent.Size.Length();
    }

    public Hold Of(Lump lump, Vector3 point)
    {
        var hold = new Hold();
        hold[0] = (0, 1);
        if (bones.Count == 1) return hold;
        var shape = lump.At(point).Nearest(point);
        var nearest = hold[0].Bone = shape.Bone;
        if (shape.IsHard) return hold;

        Span<float> weights = stackalloc float[bones.Count];
        foreach (var other in soft)
        {
            var bone = other.Bone;
            if (bone != nearest && bone != bones[nearest].Parent && bones[bone].Parent != nearest) continue;
            if (Weight(other.Extent.Distance(point)) > weights[bone]) weights[bone] = MathF.Max(weights[bone], Weight(other.Distance(point)));
        }
        var total = 0f;
        foreach (ref var part in hold)
        {
            var heaviest = 0;
            for (var bone = 1; bone < weights.Length; bone++) if (weights[bone] > weights[heaviest]) heaviest = bone;
            part = (heaviest, weights[heaviest]);
            total += weights[heaviest];
            weights[heaviest] = 0;
        }
        foreach (ref var part in hold) part.Weight /= total;
        return hold;
    }

    float Weight(float distance) => MathF.Exp(-falloff * MathF.Max(0, distance));
}
