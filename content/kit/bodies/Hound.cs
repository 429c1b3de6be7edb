/*
 * Builds a four-legged beast from bones, solid shapes and tufts of fur, in metres, with y up and z
 * towards the snout. Describe is the way in: it sets up the skeleton, then hangs trunk, fur, legs
 * and head on the bones by name, so a name changed in Bones must change in the shapes too. Bones
 * and Legs share the joints held in static fields, while trunk and head have positions of their
 * own. The init properties give colours and proportions, and Brawn softens Girth: a girth of 0.8
 * becomes 0.89.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>A wolf or one of its kin, a metre high at the shoulder. All have the same bones; forelegs have those of arms.</summary>
public sealed record Hound
{
    /// <summary>
    /// Only the skeleton reads these three. Trunk writes its own numbers, so whoever moves one must
    /// move the flesh around it by hand.
    /// </summary>
    public static readonly Vector3 Hips = new(0, 0.86f, -0.42f), Spine = new(0, 0.88f, -0.15f), Chest = new(0, 0.88f, 0.15f);
    /// <summary>
    /// Given for the side where x is positive; Bones and Legs multiply by (-1, 1, 1) for the other.
    /// Legs measures from the same joints, so flesh and paws follow when one is moved.
    /// </summary>
    public static readonly Vector3 Shoulder = new(0.15f, 0.79f, 0.33f), Elbow = new(0.16f, 0.5f, 0.2f), Wrist = new(0.16f, 0.13f, 0.28f);
    public static readonly Vector3 Hip = new(0.14f, 0.8f, -0.42f), Knee = new(0.16f, 0.53f, -0.27f), Hock = new(0.16f, 0.29f, -0.53f);

    public static readonly Measures Measures = new()
    {
        Target = ("chest", new(0, 0.02f, 0.4f)),
        Fist = new(0, -0.08f, 0.1f), Snout = new(0, -0.04f, 0.3f), Crown = new(0, 0.3f, 0), Thickness = 0.14f,
    };

    /// <summary>They hang on a long bone, and this draws them back under the skin.</summary>
    public static readonly (string, Bend) EyesShut = ("eyes", 0.8f);

    /// <summary>
    /// The nose's colour also serves for claws, pupils and the line of a shut eye.
    /// </summary>
    static readonly Colour nose = 0x08090C, tooth = 0xF4EEDF, mouth = 0x6A1E2A;

    public required Colour Coat { get; init; }
    public required Colour Back { get; init; }
    /// <summary>Of breast, muzzle and paws.</summary>
    public required Colour Pale { get; init; }
    public required Colour Eyes { get; init; }

    /// <summary>How thick trunk and legs are, how long the mane, the ears and the fangs; 1 is a plain wolf's.</summary>
    public float Girth { get; init; } = 1;
    /// <summary>
    /// Hackles rise with its square, the collar grows in proportion, and the tail thickens by half
    /// as much: at 1.5 that is 2.25 times the rise, 1.5 times the collar, and a tail of 0.125
    /// instead of 0.1 where its two parts meet.
    /// </summary>
    public float Mane { get; init; } = 1;
    /// <summary>
    /// Stretches the ear away from its root; root and thickness stay as they are.
    /// </summary>
    public float Ears { get; init; } = 1;
    public float Fangs { get; init; } = 1;

    // Legs don't starve as much as bellies do.
    float Brawn => 0.45f + 0.55f * Girth;

    /// <summary>Its face, for the page of a fight.</summary>
    public static Portrait Icon(string name, Sculpt figure) =>
        new(name, figure) { Middle = new(0, 1.17f, 0.68f), Height = 0.8f, Yaw = 24, ShownAt = 80, IsInRing = true };

    /// <summary>
    /// Bones come first, as all the rest hangs on them. Within Head the skull comes before the
    /// face, which feels for its place on it.
    /// </summary>
    public void Describe(Sculptor s)
    {
        Bones(s);
        Trunk(s);
        Fur(s);
        s.BothSides((side, x) => Legs(s, side, new(x, 1, 1)));
        Head(s);
    }

    /// <summary>For those who move as hounds do, and look like something else.</summary>
    public static void Bones(Sculptor s)
    {
        // A parent is set up before its children, from the hips outwards.
        s.Bone("hips", null, Hips);
        s.Bone("spine", "hips", Spine);
        s.Bone("chest", "spine", Chest);
        s.Bone("neck", "chest", new(0, 0.95f, 0.42f));
        s.Bone("head", "neck", new(0, 1.1f, 0.66f));
        s.Bone("jaw", "head", new(0, 1.05f, 0.74f));
        // The eyeballs sit at a height of about 1.17, some 3.8 metres below this joint. At that
        // distance the 0.8 degrees of EyesShut shift them by about 5 centimetres, nearly in a
        // straight line; a joint close by would roll them on the spot.
        s.Bone("eyes", "head", new(0, 5, 0.8f));
        s.Bone("tail", "hips", new(0, 0.88f, -0.56f));
        s.Bone("tailTip", "tail", new(0, 0.7f, -0.84f));
        s.BothSides((side, x) =>
        {
            var mirror = new Vector3(x, 1, 1);
            // Named as in Posture.Joints, so the arms of a posture move the forelegs.
            s.Bone("arm" + side, "chest", Shoulder * mirror);
            s.Bone("fore" + side, "arm" + side, Elbow * mirror);
            s.Bone("hand" + side, "fore" + side, Wrist * mirror);
            s.Bone("leg" + side, "hips", Hip * mirror);
            s.Bone("shin" + side, "leg" + side, Knee * mirror);
            s.Bone("foot" + side, "shin" + side, Hock * mirror);
        });
    }

    void Trunk(Sculptor s)
    {
        // Squared, so that a belly shrinks faster than the ribs: a girth of 0.8 leaves 0.08 of
        // 0.125. The hips end and the spine begins with this same radius, which keeps a step out
        // of the waist.
        var waist = 0.125f * Girth * Girth;
        s.Limb("hips", new(0, 0.83f, -0.44f), new(0, 0.85f, -0.22f), 0.15f * Girth, waist, Coat).Soft(0.06f);
        s.Limb("spine", new(0, 0.85f, -0.2f), new(0, 0.8f, 0.05f), waist, 0.18f * Girth, Coat).Soft(0.06f);
        s.Limb("chest", new(0, 0.78f, 0.07f), new(0, 0.8f, 0.3f), 0.2f * Brawn, 0.22f * Girth, Coat).Squashed(0.92f, 1.1f, 1).Soft(0.06f);
        s.Limb("neck", new(0, 0.88f, 0.34f), new(0, 1.07f, 0.6f), 0.19f * Girth, 0.135f * Brawn, Coat).Soft(0.06f);
        s.Limb("spine", new(0, 1.06f, -0.5f), new(0, 1.16f, 0.3f), 0.19f, 0.24f, Back).Painting().Soft(0.08f);
        s.Limb("spine", new(0, 0.6f, -0.2f), new(0, 0.52f, 0.3f), 0.1f, 0.1f, Pale).Painting().Soft(0.08f);
    }

    void Fur(Sculptor s)
    {
        // Hackles along the back.
        for (var i = 0; i < 6; i++)
        {
            var t = i / 5f;
            var at = Vector3.Lerp(new(0, 1.13f, 0.5f), new(0, 0.8f + 0.11f * Girth, -0.3f), t);
            // Falls from the full height at the neck to 0.3 of it at the last tuft. Only the
            // height follows the mane; how far the tufts lie back does not.
            var rise = Mane * Mane * (1 - 0.7f * t);
            // The bones follow the tufts' way back: two on the neck, three on the chest, one on
            // the spine. Each moves with the part it grows from.
            s.Strand(i < 2 ? "neck" : i < 5 ? "chest" : "spine", at, at + new Vector3(0, 0.09f * rise, -0.08f), at + new Vector3(0, 0.11f * rise, -0.25f),
                0.085f - 0.025f * t, 0.01f, Back).Soft(0.03f);
        }
        // The collar: long fur from neck and breast, blown back.
        for (var i = 0; i < 16; i++)
        {
            // Sixteen steps of 22.5 degrees close the circle. Even ones root on the neck and odd
            // ones on the chest, so each row fills the gaps of the other, and the five that point
            // most steeply down are pale like the breast.
            var (isUpper, outward) = (i % 2 == 0, Vector3.Transform(Vector3.UnitX, Angles.Rotation(-35, 0, i * 22.5f)));
            var root = isUpper ? new Vector3(0, 1.01f, 0.54f) + outward * 0.08f * Brawn : new Vector3(0, 0.9f, 0.4f) + outward * 0.12f * Girth;
            s.Strand(isUpper ? "neck" : "chest", root, root + (outward * 0.1f + new Vector3(0, 0, -0.05f)) * Mane,
                root + (outward * 0.13f + new Vector3(0, -0.04f, -0.2f)) * Mane, isUpper ? 0.075f : 0.085f, 0.01f, outward.Y < -0.5f ? Pale : Coat).Soft(0.025f);
        }
        s.Strand("neck", new(0, 0.84f, 0.48f), new(0, 0.7f, 0.6f), new(0, 0.58f, 0.48f), 0.1f * Brawn, 0.01f, Pale).Soft(0.04f);
        // Ends as thick as the next strand begins, so a change to one radius needs the same in the
        // other.
        s.Strand("tail", new(0, 0.86f, -0.56f), new(0, 0.92f, -0.74f), new(0, 0.74f, -0.88f), 0.055f, 0.05f + 0.05f * Mane, Coat).Soft(0.03f);
        s.Strand("tailTip", new(0, 0.75f, -0.87f), new(0, 0.6f, -1.02f), new(0, 0.5f, -1.18f), 0.05f + 0.05f * Mane, 0.01f, Back).Soft(0.03f);
    }

    void Legs(Sculptor s, string side, Vector3 mirror)
    {
        // The offset is added before mirroring, so the same numbers serve both sides.
        Vector3 At(Vector3 joint, float up = 0, float ahead = 0) => (joint + new Vector3(0, up, ahead)) * mirror;

        s.Limb("arm" + side, At(Shoulder, 0.03f, -0.02f), At(Elbow), 0.135f * Brawn, 0.085f * Brawn, Coat).Squashed(0.8f, 1, 1).Soft(0.04f);
        s.Limb("fore" + side, At(Elbow, -0.03f, 0.015f), At(Wrist, 0.03f), 0.08f * Brawn, 0.054f * Brawn, Coat).Soft(0.025f);
        s.Strand("fore" + side, At(Elbow), At(Elbow, -0.04f, -0.1f), At(Elbow, -0.15f, -0.11f), 0.055f, 0.008f, Back).Soft(0.02f);
        s.Limb("hand" + side, At(Wrist), At(Wrist, -0.06f, 0.03f), 0.058f * Brawn, 0.06f * Brawn, Pale).Soft(0.025f);
        // The wrist's place dropped to the ground, which is y = 0; the paw is built up from there.
        Paw(s, "hand" + side, At(Wrist with { Y = 0 }, 0, 0.05f));

        s.Limb("leg" + side, At(Hip, -0.02f), At(Knee, 0.02f), 0.16f * Brawn, 0.1f * Brawn, Coat).Squashed(0.72f, 1, 1).Soft(0.04f);
        s.Limb("shin" + side, At(Knee, -0.01f, -0.02f), At(Hock), 0.088f * Brawn, 0.05f * Brawn, Coat).Squashed(0.85f, 1, 1).Soft(0.025f);
        s.Limb("foot" + side, At(Hock, 0.02f, -0.015f), At(Hock, -0.21f, 0.05f), 0.05f * Brawn, 0.05f * Brawn, Coat).Soft(0.02f);
        Paw(s, "foot" + side, At(Hock with { Y = 0 }, 0, 0.08f));
    }

    // A pad, and four toes with a claw each.
    void Paw(Sculptor s, string bone, Vector3 sole)
    {
        // Squashed to 0.7 of its radius, the pad reaches 0.05 down from its middle at 0.05, and so
        // just meets the ground at a brawn of 1.
        s.Ball(bone, sole + new Vector3(0, 0.05f, 0), 0.072f * Brawn, Pale).Squashed(1, 0.7f, 1.1f).Soft(0.02f);
        foreach (var toe in (float[])[-1.5f, -0.5f, 0.5f, 1.5f])
        {
            // The square sets the outer toes back: 0.065 ahead of the sole against 0.105 for the
            // inner two. The row is symmetrical, so a paw needs no mirroring.
            var tip = sole + new Vector3(toe * 0.047f * Brawn, 0.03f, 0.11f - 0.02f * toe * toe);
            s.Detail(0.009f, () =>
            {
                s.Limb(bone, sole + new Vector3(toe * 0.025f, 0.052f, 0.01f), tip, 0.028f * Brawn, 0.029f * Brawn, Pale).Hard();
                s.Limb(bone, tip + new Vector3(0, 0.005f, 0.02f), tip + new Vector3(toe * 0.004f, -0.022f, 0.06f), 0.013f, 0.004f, nose).Hard();
            });
        }
    }

    void Head(Sculptor s)
    {
        s.Ball("head", new(0, 1.13f, 0.71f), 0.145f, Coat).Squashed(Brawn, 0.95f, 1.05f).Soft(0.05f);
        s.Limb("head", new(0, 1.11f, 0.8f), new(0, 1.08f, 1), 0.082f * Brawn, 0.052f * Brawn, Coat).Soft(0.03f);
        s.Limb("head", new(0, 1.02f, 0.76f), new(0, 1.04f, 1.03f), 0.11f, 0.07f, Pale).Squashed(1.5f, 0.8f, 1).Painting().Soft(0.03f);
        s.Ball("head", new(0, 1.1f, 1.045f), 0.033f, nose).Squashed(1.2f, 0.9f, 1).Hard().Shining();
        s.Detail(0.01f, () =>
        {
            // Chin and mouth hang on the jaw, and the red lies a little higher, where it shows
            // when the jaw drops.
            s.Limb("jaw", new(0, 1.025f, 0.78f), new(0, 1.005f, 0.98f), 0.064f * Brawn, 0.036f * Brawn, Pale).Squashed(1, 0.7f, 1).Soft(0.01f);
            s.Limb("jaw", new(0, 1.048f, 0.8f), new(0, 1.022f, 0.965f), 0.048f, 0.026f, mouth).Squashed(1, 0.6f, 1).Hard();
        });
        // The side's name is not needed, since all of the face hangs on bones in the middle.
        s.BothSides((_, x) => HalfOfFace(s, x));
    }

    void HalfOfFace(Sculptor s, float x)
    {
        var ear = new Vector3(x * 0.09f, 1.22f, 0.67f);
        s.Detail(0.01f, () =>
        {
            s.Limb("head", ear, ear + new Vector3(x * 0.05f, 0.19f, -0.03f) * Ears, 0.068f, 0.008f, Back).Squashed(1, 1, 0.55f).Soft(0.01f);
            s.Limb("head", ear + new Vector3(0, 0.03f, 0.04f), ear + new Vector3(x * 0.04f, 0.14f, 0) * Ears, 0.035f, 0.01f, Pale)
                .Painting().Soft(0.01f);
        });
        s.Strand("head", new(x * 0.09f, 1.08f, 0.74f), new(x * 0.19f * Brawn, 1.06f, 0.72f), new(x * 0.24f * Brawn, 1, 0.58f), 0.075f, 0.008f, Pale).Soft(0.02f);
        // Feels for the skin from two metres ahead, looking back. The skull's width follows Brawn,
        // so a fixed depth would sink the eyes of one beast and float those of another.
        var brow = s.Touch(new(x * 0.075f, 1.185f, 2), -Vector3.UnitZ);
        s.Detail(0.005f, () =>
        {
            // A dark line is all that is left of an eye that is shut.
            s.Strand("head", brow + new Vector3(-x * 0.03f, -0.022f, 0.006f), brow + new Vector3(0, -0.026f, 0.002f), brow + new Vector3(x * 0.03f, -0.008f, -0.014f), 0.006f, 0.004f, nose).Hard(0.001f);
            // Eyeball and pupil share a bone and vanish together. While open, the ball covers the
            // middle of the dark line, which stays on the head.
            s.Ball("eyes", brow - new Vector3(0, 0.012f, 0.002f), 0.03f, Eyes)
                .Squashed(1.3f, 0.7f, 0.8f).Turned(0, x * 30, x * 22).Hard().Glowing(0.9f);
            s.Ball("eyes", brow + new Vector3(x * 0.004f, -0.012f, 0.019f), 0.009f, nose).Squashed(0.9f, 1.6f, 1).Hard(0.001f);
            // The tip drops with Fangs and the root thickens: 1 ends at 0.98, 2 at 0.915. The
            // smaller teeth keep their size.
            s.Limb("head", new(x * 0.042f, 1.05f, 0.99f), new(x * 0.046f, 1.045f - 0.065f * Fangs, 0.995f), 0.008f + 0.006f * Fangs, 0.003f, tooth).Hard();
            s.Limb("head", new(x * 0.052f, 1.05f, 0.92f), new(x * 0.055f, 1.01f, 0.92f), 0.011f, 0.003f, tooth).Hard();
            // Points up from the jaw and moves with it, further in than the fang, so that they
            // pass each other.
            s.Limb("jaw", new(x * 0.028f, 1.015f, 0.96f), new(x * 0.032f, 1.06f, 0.97f), 0.011f, 0.003f, tooth).Hard();
        });
        // Higher at its outer end than at the nose, which gives the scowl.
        s.Limb("head", brow + new Vector3(-x * 0.036f, 0.002f, 0.02f), brow + new Vector3(x * 0.034f, 0.032f, -0.025f), 0.018f, 0.014f, Back)
            .Soft(0.015f);
    }
}
