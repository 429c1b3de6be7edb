/*
 * Shapes the hollow suit of plates that the knight, the hunter and the King are built on. Describe
 * lays down the bones of Build and hangs cuirass, skirt, arms and legs on them, measured from the
 * joints, so that a change in Build carries the plates along. It makes no head: each figure adds
 * its own afterwards and sets Face inside it. An armour is not altered once made; Sunk hands back
 * a lowered copy, and IsPlain leaves out part of the light and trim. For a statue the order is
 * Sunk, Describe, Freeze.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Skae;

/// <summary>Plates with nobody in them. Between them shows the cold light that holds them together, from habit.</summary>
sealed record Armour
{
    public static readonly Colour Light = 0x5FE3E0;
    static readonly Colour dark = 0x1A2430, rust = 0x7A4A34;

    public Colour Steel { get; init; } = 0x98A4B4;
    public Colour OldSteel { get; init; } = 0x66707F;
    public Colour Trim { get; init; } = 0xC8923F;
    public Colour Cloth { get; init; } = 0x5796A6;
    /// <summary>How broad the plates are beside those of a knight.</summary>
    public float Girth { get; init; } = 1;

    /// <summary>Without what one sees only from near.</summary>
    public bool IsPlain { get; init; }

    /// <summary>
    /// Heights count from the ground, but UpperArm and Forearm are lengths along the arm. Leg, Knee
    /// and Ankle are given for one side only and mirrored where the legs are made. The plates are
    /// shaped with the arms at ArmsSpread, and Freeze has to make up the difference from
    /// ArmsAtEase.
    /// </summary>
    public Build Build { get; init; } = new()
    {
        Hips = 0.9f, Waist = 1, Chest = 1.16f, Neck = new(0, 1.5f, 0), Head = new(0, 1.58f, 0.01f),
        Shoulder = new(0.335f, 1.41f, 0), UpperArm = 0.25f, Forearm = 0.26f, ArmsSpread = 50, ArmsAtEase = 16,
        Leg = new(0.14f, 0.86f, 0), Knee = new(0.17f, 0.5f, 0.015f), Ankle = new(0.185f, 0.13f, -0.01f),
    };

    /// <summary>So much lower, since clay that is frozen in a posture stays at its height.</summary>
    public Armour Sunk(float by)
    {
        // Only heights go down; the arm lengths stay, since the arms hang from the lowered
        // shoulder. With by = 0.47 the hips go from 0.9 to 0.43 and the head from 1.58 to 1.11,
        // while the armour this is called on keeps its own Build.
        var down = new Vector3(0, by, 0);
        return this with
        {
            Build = Build with
            {
                Hips = Build.Hips - by, Waist = Build.Waist - by, Chest = Build.Chest - by, Neck = Build.Neck - down, Head = Build.Head - down,
                Shoulder = Build.Shoulder - down, Leg = Build.Leg - down, Knee = Build.Knee - down, Ankle = Build.Ankle - down,
            },
        };
    }

    /// <summary>A statue of him.</summary>
    public void Freeze(Sculptor s, Posture posture)
    {
        foreach (var (bone, bend) in posture.Joints)
        {
            // A posture counts the arms from where they hang at ease, but the clay has them
            // spread. With 16 and 50 degrees the difference is -34, which gives +34 about Z for
            // armL and -34 for armR.
            var hangs = bone is "armL" or "armR" ? Angles.Rotation(0, 0, (bone == "armL" ? -1 : 1) * (Build.ArmsAtEase - Build.ArmsSpread)) : Quaternion.Identity;
            // The right-hand factor of a quaternion product acts first, so the arm is brought to
            // rest and then bent. Swapped, the bend itself would be swung round by those 34
            // degrees.
            var turn = Angles.Of(Angles.Rotation(bend) * hangs);
            s.AtEase(bone, turn.X, turn.Y, turn.Z);
        }
    }

    /// <summary>All but the head.</summary>
    public void Describe(Sculptor s)
    {
        Build.Bones(s);
        // No plate hangs on this bone. The cloaks of the hunter and the King do, and the King's
        // hem is a child of it, so they can be shaped only after Describe.
        s.Bone("cloth", "chest", Build.Neck + new Vector3(0, -0.06f, -0.17f));
        Cuirass(s);
        Skirt(s);
        s.BothSides((side, x) =>
        {
            Arm(s, side, x);
            Leg(s, side, x);
        });
    }

    /// <summary>What burns where a face should be.</summary>
    public static void Face(Sculptor s, Vector3 at, float size = 1) => s.Detail(0.012f, () =>
    {
        // The flame grows with size from the point at: at 1.25 the ball has a radius of 0.08 and
        // the tip stands 0.175 above it. Only the thickness of the tip stays the same.
        s.Ball("head", at, 0.064f * size, Light).Squashed(1, 1.15f, 0.8f).Soft(0.02f).Glowing(1);
        s.Strand("head", at, at + new Vector3(0.02f, 0.09f, 0) * size, at + new Vector3(-0.012f, 0.14f, 0) * size, 0.05f * size, 0.006f, Light).Soft(0.02f).Glowing(1);
    });

    void Cuirass(Sculptor s)
    {
        var (middle, wide) = (Build.Chest + 0.14f, 0.33f * Girth);
        s.Detail(0.016f, () =>
        {
            // Dividing by the radius makes wide the true half width: 0.33 / 0.25 stretches the
            // ball 1.32 times, to 0.33 at a Girth of 1.
            s.Ball("chest", new(0, middle, 0), 0.25f, Steel).Squashed(wide / 0.25f, 1.02f, 0.98f * Girth).Hard(0.012f).Shining(0.5f);
            s.Limb("chest", new(0, middle - 0.16f, 0.19f * Girth), new(0, middle + 0.12f, 0.2f * Girth), 0.035f, 0.02f, Steel).Hard(0.012f).Shining(0.5f);
            // Cuts the ball off flat below. The box reaches 0.2 up from its middle, so the edge
            // lies at middle - 0.18, and the trim ring at middle - 0.178 covers it. Move one and
            // the other must follow.
            s.Box("chest", new(0, middle - 0.38f, 0), new(0.5f, 0.2f, 0.5f), 0, OldSteel).Carving().Hard();
            s.Ball("chest", new(0, middle - 0.2f, 0), 0.34f * Girth, rust).Squashed(1, 0.24f, 1).Painting().Soft(0.05f);
            // Whatever went through him went through here.
            s.Ball("chest", new(-0.1f * Girth, middle + 0.02f, 0.26f * Girth), 0.05f, dark).Squashed(1, 0.7f, 2).Turned(0, 0, 30).Carving().Hard();
        });
        s.Detail(0.012f, () => s.Ring("chest", new(0, middle - 0.178f, 0), wide * 0.74f, 0.02f, Trim).Squashed(1, 1.2f, 0.8f).Hard().Shining());
        // The waist and the neck are nothing but light.
        s.Detail(0.02f, () => s.Limb("spine", new(0, Build.Hips + 0.04f, 0), new(0, middle - 0.15f, 0), 0.06f, 0.1f, Light).Hard().Glowing(0.9f));
        if (IsPlain) return;
        s.Detail(0.012f, () => s.Ring("chest", Build.Neck + new Vector3(0, -0.02f, 0), 0.12f, 0.035f, OldSteel).Turned(8, 0, 0).Hard().Shining(0.5f));
        // Sits in the hole carved above, but further back, at 0.185 against 0.26, so that the
        // light shines from inside the plate.
        s.Detail(0.012f, () => s.Ball("chest", new(-0.1f * Girth, middle + 0.02f, 0.185f * Girth), 0.042f, Light).Squashed(1, 0.7f, 0.5f).Turned(0, 0, 30).Hard().Glowing(1));
        s.Detail(0.02f, () => s.Limb("neck", Build.Neck - new Vector3(0, 0.04f, 0), Build.Head + new Vector3(0, 0.06f, 0), 0.07f, 0.05f, Light).Hard().Glowing(0.9f));
    }

    void Skirt(Sculptor s)
    {
        var top = Build.Hips + 0.05f;
        s.Detail(0.014f, () =>
        {
            s.Limb("hips", new(0, top, 0), new(0, top - 0.15f, 0), 0.17f * Girth, 0.25f * Girth, OldSteel).Squashed(1, 1, 0.86f).Hard().Shining(0.4f);
            s.Box("hips", new(0, top + 0.2f, 0), new(0.4f, 0.16f, 0.4f), 0, OldSteel).Carving().Hard();
            s.Box("hips", new(0, top - 0.38f, 0), new(0.4f, 0.2f, 0.4f), 0, dark).Carving().Hard();
        });
        s.Detail(0.01f, () => s.Ring("hips", new(0, top + 0.02f, 0), 0.175f * Girth, 0.024f, Trim).Squashed(1, 1.2f, 0.86f).Hard().Shining());
        // What is left of a tabard.
        s.Detail(0.012f, () =>
        {
            foreach (var z in (float[])[1, -1])
                s.Box("hips", new(0, top - 0.2f, z * 0.215f * Girth), new(0.105f * Girth, 0.21f, 0.012f), 0.01f, Cloth).Turned(z * -7, 0, z * 2).Hard();
            // Notches the lower edge of both cloths at once, as each gem is stretched sixfold in
            // depth. In C# -1 & 1 is 1, so both outer notches lie 0.02 lower than the middle one.
            for (var i = -1; i <= 1; i++) s.Gem("hips", new(0.07f * i * Girth, top - 0.42f - 0.02f * (i & 1), 0), 0.1f, Cloth).Squashed(0.3f, 0.9f, 6).Carving().Hard();
        });
    }

    void Arm(Sculptor s, string side, float x)
    {
        s.Detail(0.014f, () =>
        {
            s.Ball("arm" + side, Build.Arm(x, 0.02f), 0.165f * Girth, Steel).Squashed(1.08f, 1, 1.1f).Hard().Shining(0.5f);
            // Hollows the ball out from below, so that a shoulder plate is left. It is turned by
            // ArmsSpread to lie along the arm.
            s.Ball("arm" + side, Build.Arm(x, 0.2f), 0.165f * Girth, dark).Squashed(1.3f, 0.8f, 1.3f).Turned(0, 0, x * Build.ArmsSpread).Carving().Hard();
        });
        // Ends 0.045 before the elbow, and the forearm plate starts 0.05 beyond it. The ball of
        // light at the elbow, 0.05 in radius, fills that gap.
        s.Detail(0.012f, () => s.Limb("arm" + side, Build.Arm(x, 0.1f), Build.Arm(x, Build.UpperArm - 0.045f), 0.066f, 0.064f, OldSteel).Hard().Shining(0.4f));
        s.Detail(0.012f, () => s.Limb("fore" + side, Build.Arm(x, Build.UpperArm + 0.05f), Build.Arm(x, Build.UpperArm + Build.Forearm - 0.04f), 0.062f, 0.088f, Steel).Hard().Shining(0.5f));
        if (IsPlain)
        {
            // One ball stands for the hand, 0.06 beyond the wrist. The return skips fingers, elbow
            // light and trim.
            s.Detail(0.02f, () => s.Ball("hand" + side, Build.Arm(x, Build.UpperArm + Build.Forearm + 0.06f), 0.085f, OldSteel).Hard());
            return;
        }
        Build.Hand(s, side, x, 0.37f, OldSteel);
        // Elbows are light, too.
        s.Detail(0.014f, () => s.Ball("fore" + side, Build.Arm(x, Build.UpperArm), 0.05f, Light).Hard().Glowing(0.9f));
        s.Detail(0.011f, () =>
        {
            s.Ring("arm" + side, Build.Arm(x, 0.072f), 0.153f * Girth, 0.02f, Trim).Turned(0, 0, x * Build.ArmsSpread).Hard().Shining();
            s.Ring("fore" + side, Build.Arm(x, Build.UpperArm + Build.Forearm - 0.01f), 0.086f, 0.016f, Trim).Turned(0, 0, x * Build.ArmsSpread).Hard().Shining();
        });
    }

    void Leg(Sculptor s, string side, float x)
    {
        // x is the sign of the side, so one set of joints serves both legs.
        var (hip, knee, ankle) = (Build.Leg with { X = Build.Leg.X * x }, Build.Knee with { X = Build.Knee.X * x }, Build.Ankle with { X = Build.Ankle.X * x });
        s.Detail(0.014f, () => s.Limb("leg" + side, hip - Vector3.UnitY * 0.04f, Vector3.Lerp(hip, knee, 0.78f), 0.11f, 0.088f, OldSteel).Hard().Shining(0.4f));
        s.Detail(0.012f, () => s.Ball("shin" + side, knee + new Vector3(0, 0, 0.015f), 0.093f, Steel).Squashed(1, 0.9f, 1.05f).Hard().Shining(0.5f));
        s.Detail(0.014f, () => s.Limb("shin" + side, Vector3.Lerp(knee, ankle, 0.26f), Vector3.Lerp(knee, ankle, 0.9f), 0.088f, 0.115f, Steel).Hard().Shining(0.5f));
        s.Detail(0.014f, () =>
        {
            s.Strand("foot" + side, ankle + new Vector3(0, -0.03f, -0.04f), ankle + new Vector3(0, 0, 0.1f), ankle + new Vector3(x * 0.03f, -0.07f, 0.2f), 0.115f, 0.066f, OldSteel)
                .Hard().Shining(0.4f);
            // Flattens the sole at the ground: with the ankle at 0.13 the top of the box is at
            // 0.13 - 0.23 + 0.1 = 0. Another ankle height moves the sole with it.
            s.Box("foot" + side, ankle - Vector3.UnitY * 0.23f, new(0.3f, 0.1f, 0.4f), 0, dark).Carving().Hard();
        });
        if (IsPlain) return;
        s.Detail(0.014f, () => s.Ball("leg" + side, Vector3.Lerp(hip, knee, 0.9f), 0.062f, Light).Hard().Glowing(0.9f));
        s.Detail(0.012f, () => s.Gem("shin" + side, knee + new Vector3(0, 0, 0.1f), 0.055f, Trim).Hard().Shining());
    }
}
