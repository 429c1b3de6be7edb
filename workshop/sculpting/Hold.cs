using System.Numerics;

namespace Workshop;

/// <summary>The bones that a point of the skin follows: four at most, with weights that make one.</summary>
[System.Runtime.CompilerServices.InlineArray(4)]
struct Hold
{
    (int Bone, float Weight) first;
}

/// <summary>
/// Hangs the skin on the bones: a hard point follows the bone of its shape alone, a soft one that bone, the bone's parent and
/// its children, each the more the nearer its own soft shapes are.
/// </summary>
sealed class Hanging
{
    readonly Sculptor sculptor;
    readonly Shape[] soft;
    readonly float falloff;

    public Hanging(Sculptor sculptor, Clay clay)
    {
        this.sculptor = sculptor;
        soft = [.. sculptor.Parts.SelectMany(p => p.Shapes).Where(s => !s.IsCarved && !s.IsPaint && !s.IsHard)];
        // The larger the figure, the wider its joints: 26 a metre suits a man.
        falloff = 60 / clay.Extent.Size.Length();
    }

    public Hold Of(Lump lump, Vector3 point)
    {
        var hold = new Hold();
        var nearest = lump.Nearest(point).Bone;
        hold[0] = (nearest, 1);
        if (lump.IsHard) return hold;

        var bones = sculptor.Bones;
        Span<float> weights = stackalloc float[bones.Count];
        foreach (var shape in soft)
        {
            var bone = shape.Bone;
            if (bone == nearest || bone == bones[nearest].Parent || bones[bone].Parent == nearest)
                weights[bone] = MathF.Max(weights[bone], MathF.Exp(-falloff * MathF.Max(0, shape.Distance(point))));
        }
        var total = 0f;
        for (var i = 0; i < 4; i++)
        {
            var heaviest = 0;
            for (var bone = 1; bone < weights.Length; bone++) if (weights[bone] > weights[heaviest]) heaviest = bone;
            hold[i] = (heaviest, weights[heaviest]);
            total += weights[heaviest];
            weights[heaviest] = 0;
        }
        foreach (ref var part in hold) part.Weight /= total;
        return hold;
    }
}
