using System.Runtime.CompilerServices;

namespace Workshop;

/// <summary>The bones that a point of the skin follows: four at most, with weights that make one.</summary>
[InlineArray(4)]
struct Hold
{
    (int Bone, float Weight) first;

    /// <summary>How much two points have in common: 1 if they follow the same bones in the same way.</summary>
    public readonly float Shared(Hold other)
    {
        var sum = 0f;
        foreach (var (bone, weight) in this)
            foreach (var (otherBone, otherWeight) in other)
                if (bone == otherBone) sum += MathF.Min(weight, otherWeight);
        return sum;
    }
}
