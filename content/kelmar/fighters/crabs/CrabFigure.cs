/*
 * Sculpts a crab out of simple shapes, each tied to a bone by its name. Describe, which Crab and
 * CrabBand pass to their Sculpt, lays the bones through CrabLimbs, then adds body, extras and
 * face, and last the limbs of either side. Joints are read from CrabLimbs, so that shapes and
 * bones agree; whoever moves a joint there moves the shape with it. On the right side x is 1 and
 * on the left -1, and multiplying by (x, 1, 1) mirrors a point. Being a record, a figure can be
 * copied with other colours.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.Kelmar.CrabLimbs;

namespace Content.Kelmar;

/// <summary>What all crabs have that are large enough to bite. Their bones are the same; colours and claws are their own.</summary>
public sealed record CrabFigure
{
    static readonly Colour white = 0xF6F2E6, black = 0x14101A, mouth = 0x6A3040;

    /// <summary>
    /// Also the colour of brow, knees and eyelids.
    /// </summary>
    public required Colour Shell { get; init; }
    public required Colour Legs { get; init; }
    /// <summary>
    /// The two jaw plates have it too.
    /// </summary>
    public required Colour Belly { get; init; }
    public required Colour Claws { get; init; }
    /// <summary>Of the claws' fingers and of the feet.</summary>
    public required Colour Tips { get; init; }
    public required Colour Spots { get; init; }
    public required Colour Eyes { get; init; }
    /// <summary>1 is as long as a forearm.</summary>
    public float RightClaw { get; init; } = 1;
    public float LeftClaw { get; init; } = 1;
    public float Stalks { get; init; } = 1;
    /// <summary>How thick the legs are.</summary>
    public float Girth { get; init; } = 1;
    /// <summary>What grows on its shell, and what covers the upper side of all its limbs.</summary>
    public Action<Sculptor>? Wears { get; init; }
    /// <summary>
    /// Null leaves the limbs bare, since Overgrow then does nothing.
    /// </summary>
    public Colour? Moss { get; init; }

    public void Describe(Sculptor s)
    {
        // The bones need the claw sizes as well, because the hinge of a finger lies further from
        // the wrist on a larger claw: at 1.3 it is 0.143 up and 0.442 ahead.
        Bones(s, RightClaw, LeftClaw);
        Body(s);
        Wears?.Invoke(s);
        Face(s);
        s.BothSides((side, x) =>
        {
            // CrabLimbs.Bones chooses by the same test. If the two differed, a finger would turn
            // about a point beside its knuckle.
            var size = x > 0 ? RightClaw : LeftClaw;
            Leg(s, side, new(x, 1, 1));
            Arm(s, side, new(x, 1, 1), size);
            Claw(s, side, x, size);
        });
    }

    void Body(Sculptor s)
    {
        s.Ball("hips", new(0, 0.7f, -0.04f), 0.48f, Shell).Squashed(1.18f, 0.66f, 0.9f).Hard(0.012f).Shining(0.35f);
        s.Ball("hips", new(0, 0.55f, 0), 0.43f, Belly).Squashed(1.1f, 0.5f, 0.88f).Hard(0.012f);
        // Three humps, with furrows between them.
        s.Ball("hips", new(0, 0.92f, 0.02f), 0.22f, Shell).Squashed(1, 0.55f, 1.1f).Soft(0.04f).Shining(0.35f);
        s.BothSides((_, x) =>
        {
            s.Ball("hips", new(x * 0.3f, 0.88f, -0.08f), 0.17f, Shell).Squashed(1, 0.55f, 1.35f).Turned(0, x * 20, 0).Soft(0.03f).Shining(0.35f);
            for (var i = 0; i < 4; i++)
            {
                // Four spikes a side, at 44, 68, 92 and 116 degrees from straight ahead, on an
                // ellipse around the shell's own centre. The front stays free for the face.
                var rim = Vector3.Transform(Vector3.UnitZ, Angles.Turn(x * (44 + 24 * i))) * new Vector3(0.52f, 1, 0.4f) + new Vector3(0, 0.7f, -0.04f);
                // The spike's direction is taken from the rim point itself, so it leans away from
                // the middle: from (0.36, 0.25) it goes 0.094 aside, 0.064 ahead and 0.042 up.
                s.Limb("hips", rim, rim + new Vector3(rim.X, 0.16f, rim.Z) * 0.26f, 0.062f, 0.008f, Tips).Hard();
            }
        });
        // A sunflower's spiral: 2.4 radians from spot to spot, and a distance that grows with the
        // root of i, spread them evenly without rows. The first is in the middle, the last 3.46
        // steps out. They are stretched ninefold in height to meet the back where it curves down.
        for (var i = 0; i < 13; i++)
            s.Ball("hips", new(MathF.Sin(i * 2.4f) * 0.125f * MathF.Sqrt(i), 1, MathF.Cos(i * 2.4f) * 0.095f * MathF.Sqrt(i) - 0.07f), 0.042f + 0.012f * (i % 3), Spots)
                .Squashed(1, 9, 1).Painting().Soft(0.012f);
    }

    void Face(Sculptor s)
    {
        s.Detail(0.012f, () =>
        {
            s.Box("head", new(0, 0.7f, 0.37f), new(0.23f, 0.08f, 0.07f), 0.055f, Shell).Turned(-12, 0, 0).Hard().Shining(0.35f);
            // Two plates that never stop chewing.
            s.Box("head", new(0, 0.585f, 0.38f), new(0.16f, 0.07f, 0.03f), 0.02f, mouth).Hard();
            // Tied to the jaw and not to the head, so that they can move before the mouth.
            s.BothSides((_, x) => s.Limb("jaw", new(x * 0.058f, 0.64f, 0.42f), new(x * 0.05f, 0.51f, 0.43f), 0.052f, 0.036f, Belly).Hard());
        });
        s.BothSides((side, x) =>
        {
            // Stalks lifts only the top, to 1.125 at 1.15. The bone stays at Eye, so a long stalk
            // still turns about its root.
            var top = new Vector3(x * 0.17f, 0.78f + 0.3f * Stalks, 0.41f);
            s.Detail(0.01f, () => s.Limb("eye" + side, Eye * new Vector3(x, 1, 1) - new Vector3(0, 0.05f, 0), top, 0.048f, 0.036f, Legs).Hard());
            s.Detail(0.004f, () =>
            {
                s.Ball("eye" + side, top, 0.105f, white).Hard().Shining();
                // Iris and pupil are moved by -x, towards the middle, so that both eyes look at
                // something before him.
                s.Ball("eye" + side, top + new Vector3(-x * 0.014f, -0.014f, 0.066f), 0.056f, Eyes).Squashed(1, 1.1f, 0.8f).Hard().Glowing(0.3f);
                s.Ball("eye" + side, top + new Vector3(-x * 0.017f, -0.014f, 0.1f), 0.025f, black).Squashed(0.7f, 1.6f, 0.8f).Hard().Shining();
            });
            // A lid that hangs a little towards the other eye: he has seen enough of you.
            s.Detail(0.009f, () =>
            {
                s.Ball("eye" + side, top, 0.118f, Shell).Hard().Shining(0.3f);
                // The lid is a ball a little larger than the eye, 0.118 against 0.105. This box is
                // cut out of it low in front, and what is left is a cap.
                s.Box("eye" + side, top + new Vector3(0, -0.095f, 0.04f), new(0.24f, 0.14f, 0.24f), 0, Shell).Turned(-18, 0, x * 14).Carving().Hard();
            });
        });
    }

    void Leg(Sculptor s, string side, Vector3 mirror)
    {
        foreach (var leg in CrabLimbs.Legs)
        {
            var (hip, knee, foot) = (leg.Hip * mirror, leg.Knee * mirror, leg.Foot * mirror);
            // Neither point is a joint. They are where thigh and shin are thickest, so each bone
            // carries two limbs, one that swells and one that tapers.
            var (thigh, ankle) = (Vector3.Lerp(hip, knee, 0.55f), Vector3.Lerp(knee, foot, 0.45f));
            s.Detail(0.016f, () =>
            {
                s.Limb(leg.Name + side, hip, thigh, 0.075f * Girth, 0.112f * Girth, Legs).Hard(0.012f).Shining(0.3f);
                s.Limb(leg.Name + side, thigh, knee, 0.112f * Girth, 0.07f * Girth, Legs).Hard(0.012f).Shining(0.3f);
                // Sits on the joint itself, and so covers the seam when the shin bends.
                s.Ball(leg.Name + side, knee, 0.088f * Girth, Shell).Hard().Shining(0.3f);
                Overgrow(s, leg.Name + side, thigh, 0.5f);
                s.Limb(leg.Name + "Shin" + side, knee, ankle, 0.068f * Girth, 0.07f * Girth, Legs).Hard().Shining(0.3f);
                s.Limb(leg.Name + "Shin" + side, ankle, foot, 0.058f * Girth, 0.008f, Tips).Hard();
            });
        }
    }

    void Arm(Sculptor s, string side, Vector3 mirror, float size) => s.Detail(0.016f, () =>
    {
        // Grows with the claw, but not in proportion: 0.114 for a claw of 1.3 and still 0.080 for
        // one of 0.55, so that the small one does not hang on a thread.
        var thick = 0.055f + 0.045f * size;
        s.Limb("arm" + side, Shoulder * mirror, Elbow * mirror, thick, thick * 1.1f, Legs).Hard().Shining(0.3f);
        s.Limb("fore" + side, Elbow * mirror, Wrist * mirror, thick * 1.05f, thick * 1.25f, Legs).Hard().Shining(0.3f);
        s.Limb("fore" + side, Elbow * mirror + new Vector3(0, thick, 0), Elbow * mirror + new Vector3(0, thick * 2.2f, 0.02f), thick * 0.5f, 0.01f, Tips).Hard();
    });

    void Overgrow(Sculptor s, string bone, Vector3 at, float size)
    {
        if (Moss is { } moss) s.Ball(bone, at, size, moss).Painting().Soft(0.05f).OnTop(0.35f);
    }

    /// <summary>A palm like a shield, a finger that is part of it, and one that snaps.</summary>
    void Claw(Sculptor s, string side, float x, float size)
    {
        // The hand carries the palm and the fixed finger; the pincer carries the other finger
        // alone, and opens by its own bone.
        var (hand, finger) = ("hand" + side, "pincer" + side);
        s.Detail(0.012f + 0.006f * size, () =>
        {
            s.Limb(hand, At(0, 0, 0.06f), At(0, 0.02f, 0.34f), 0.1f * size, 0.19f * size, Claws).Squashed(0.78f, 1, 1).Hard(0.012f).Shining(0.4f);
            s.Strand(hand, At(0, -0.09f, 0.36f), At(0, -0.15f, 0.7f), At(0, 0.02f, 0.86f), 0.11f * size, 0.018f * size, Claws).Squashed(0.8f, 1, 1).Hard(0.012f).Shining(0.4f);
            s.Ball(hand, At(0, 0.0f, 0.9f), 0.17f * size, Tips).Painting().Soft(0.05f * size);
            Overgrow(s, hand, At(0, 0.2f, 0.25f), 0.3f * size);
            for (var i = 0; i < 3; i++)
                s.Ball(hand, At(0, -0.02f + 0.005f * i, 0.5f + 0.1f * i), (0.035f - 0.006f * i) * size, Tips).Hard();
            for (var i = 0; i < 3; i++)
                s.Limb(hand, At(0, 0.16f, 0.1f + 0.11f * i), At(0, 0.22f + 0.01f * i, 0.08f + 0.11f * i), 0.035f * size, 0.008f * size, Tips).Hard();
        });
        s.Detail(0.012f + 0.006f * size, () =>
        {
            // The knuckle lies exactly where CrabLimbs.Hinge puts the bone. Move one and the other
            // has to follow.
            s.Ball(finger, At(0, 0.11f, 0.34f), 0.085f * size, Claws).Hard().Shining(0.4f);
            s.Strand(finger, At(0, 0.11f, 0.34f), At(0, 0.28f, 0.66f), At(0, 0.05f, 0.87f), 0.085f * size, 0.016f * size, Claws).Squashed(0.8f, 1, 1).Hard(0.012f).Shining(0.4f);
            s.Ball(finger, At(0, 0.08f, 0.9f), 0.17f * size, Tips).Painting().Soft(0.05f * size);
            // These two teeth, at 0.56 and 0.66, fall between the three of the fixed finger at
            // 0.5, 0.6 and 0.7.
            for (var i = 0; i < 2; i++)
                s.Ball(finger, At(0, 0.105f + 0.02f * i, 0.56f + 0.1f * i), 0.034f * size, Tips).Hard();
        });

        // Measures from the wrist in claw lengths: the offset is mirrored and scaled, the wrist
        // only mirrored. For the right claw at 1.3, At(0, 0.05f, 0.87f) is (0.8, 0.765, 1.911).
        Vector3 At(float right, float up, float ahead) => Wrist * new Vector3(x, 1, 1) + new Vector3(right * x, up, ahead) * size;
    }
}
