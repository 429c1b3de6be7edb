using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>The measures of somebody on two legs, in metres. Bones and hands follow from them.</summary>
public sealed record Build
{
    public float Hips { get; init; } = 0.84f;
    public float Waist { get; init; } = 0.95f;
    public float Chest { get; init; } = 1.08f;
    public Vector3 Neck { get; init; } = new(0, 1.26f, -0.01f);
    public Vector3 Head { get; init; } = new(0, 1.35f, 0);
    public Vector3 Shoulder { get; init; } = new(0.18f, 1.21f, -0.005f);
    public float UpperArm { get; init; } = 0.22f;
    public float Forearm { get; init; } = 0.22f;
    public Vector3 Leg { get; init; } = new(0.095f, 0.81f, 0);
    public Vector3 Knee { get; init; } = new(0.11f, 0.46f, 0.01f);
    public Vector3 Ankle { get; init; } = new(0.12f, 0.1f, -0.01f);
    /// <summary>Arms are sculpted half raised, so that nothing grows together, and let down afterwards: two angles from the body.</summary>
    public float ArmsSpread { get; init; } = 45;
    public float ArmsAtEase { get; init; } = 14;

    public void Bones(Sculptor s)
    {
        s.Bone("hips", null, new(0, Hips, 0));
        s.Bone("spine", "hips", new(0, Waist, 0));
        s.Bone("chest", "spine", new(0, Chest, 0));
        s.Bone("neck", "chest", Neck);
        s.Bone("head", "neck", Head);
        s.BothSides((side, x) =>
        {
            s.Bone("arm" + side, "chest", Arm(x, 0));
            s.Bone("fore" + side, "arm" + side, Arm(x, UpperArm));
            s.Bone("hand" + side, "fore" + side, Arm(x, UpperArm + Forearm));
            s.Bone("leg" + side, "hips", Mirror(Leg, x));
            s.Bone("shin" + side, "leg" + side, Mirror(Knee, x));
            s.Bone("foot" + side, "shin" + side, Mirror(Ankle, x));
            s.AtEase("arm" + side, 0, 0, x * (ArmsAtEase - ArmsSpread));
        });
    }

    /// <summary>A point beside the line of a sculpted arm: some way down from the shoulder, towards the palm, and ahead.</summary>
    public Vector3 Arm(float side, float down, float inward = 0, float ahead = 0)
    {
        var spread = Angles.Rotation(0, 0, side * ArmsSpread);
        return Mirror(Shoulder, side) + Vector3.Transform(new(-side * inward, -down, ahead), spread);
    }

    /// <summary>A hand half closed around whatever it may hold, which runs from back to front through its bone.</summary>
    public void Hand(Sculptor s, string side, float x, float size, Colour colour) => s.Detail(0.04f * size, () =>
    {
        var hand = "hand" + side;
        s.Limb(hand, At(0, 0, 0), At(0.22f, -0.02f, 0), 0.18f * size, 0.21f * size, colour).Squashed(1, 1, 1.15f).Soft(0.1f * size);
        for (var finger = 0; finger < 4; finger++)
        {
            var z = 0.2f - finger * 0.135f;
            var length = finger == 3 ? 0.18f : 0.21f;
            s.Limb(hand, At(0.3f, -0.04f, z), At(0.3f + length, 0.03f, z), 0.088f * size, 0.08f * size, colour).Soft(0.04f * size);
            s.Limb(hand, At(0.3f + length, 0.03f, z), At(0.27f + length * 0.9f, 0.21f, z), 0.08f * size, 0.07f * size, colour).Soft(0.04f * size);
        }
        s.Limb(hand, At(0.06f, 0.08f, 0.18f), At(0.25f, 0.2f, 0.28f), 0.1f * size, 0.08f * size, colour).Soft(0.07f * size);
        s.Limb(hand, At(0.25f, 0.2f, 0.28f), At(0.38f, 0.26f, 0.2f), 0.08f * size, 0.07f * size, colour).Soft(0.04f * size);

        Vector3 At(float down, float inward, float ahead) => Arm(x, UpperArm + Forearm + down * size, inward * size, ahead * size);
    });

    static Vector3 Mirror(Vector3 right, float side) => right with { X = right.X * side };
}
