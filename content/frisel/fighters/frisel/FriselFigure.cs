/*
 * Sculpts the beast by sending shapes to a Sculptor, each hung on a named bone that carries it
 * when he moves. Describe lays down the bones first and then goes through trunk, legs, arms, head
 * and ice. BothSides mirrors the paired parts, handing over a side suffix for bone names and a
 * factor x for sideways offsets. The parts share the palette and the measurements in build, but
 * only arms and shoulder ice ask build for their points; the rest are written out, with y up and z
 * forward. EyesShut is for postures, and relies on where Describe puts the eye bone.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>Frisel as he is sculpted: four metres of shoulders, with ice for horns.</summary>
static class FriselFigure
{
    static readonly Colour fur = 0xE4E8EE, mantle = 0x879CB8, skin = 0x4C6482, belly = 0x93AAC6, ice = 0x8FE0F6,
        claw = 0x232C3A, tusk = 0xEFE6CF, mouth = 0x2A1A26, eye = 0xFFC928;

    /// <summary>
    /// Legs repeats some of these joints as plain numbers, and Arms counts on the elbow at 0.95 and
    /// the wrist at 0.95 + 0.9 = 1.85. Whoever changes a length here must move those shapes too.
    /// </summary>
    static readonly Build build = new()
    {
        Hips = 1.5f, Waist = 1.85f, Chest = 2.25f, Neck = new(0, 2.75f, 0.3f), Head = new(0, 2.78f, 0.5f),
        Shoulder = new(0.92f, 2.72f, 0.05f), UpperArm = 0.95f, Forearm = 0.9f, ArmsSpread = 50, ArmsAtEase = 20,
        Leg = new(0.4f, 1.35f, -0.1f), Knee = new(0.5f, 0.8f, 0.05f), Ankle = new(0.52f, 0.25f, -0.08f),
    };

    /// <summary>They hang on a long bone, and this draws them back under the skin.</summary>
    public static readonly (string, Bend) EyesShut = ("eyes", 1.7f);

    public static void Describe(Sculptor s)
    {
        // These come first because the jaw and the eyes below hang from the head bone.
        build.Bones(s);
        s.Bone("jaw", "head", new(0, 2.6f, 0.75f));
        // The pivot is about 4.13 above the eyeballs, so a small bend shifts them almost straight
        // back: 1.7 degrees gives 4.13 * sin 1.7 = 0.12, with hardly any rise. A pivot close to
        // the eyes would merely roll them in place.
        s.Bone("eyes", "head", new(0, 7, 1.175f));
        Body(s);
        Legs(s);
        Arms(s);
        Head(s);
        Ice(s);
    }

    static void Body(Sculptor s)
    {
        s.Limb("hips", new(0, 1.42f, -0.15f), new(0, 1.75f, -0.05f), 0.48f, 0.56f, fur).Soft(0.25f);
        s.Ball("spine", new(0, 1.88f, 0.1f), 0.6f, fur).Soft(0.25f);
        s.Limb("chest", new(-0.45f, 2.5f, 0), new(0.45f, 2.5f, 0), 0.7f, 0.7f, fur).Squashed(1, 1, 0.92f).Soft(0.3f);
        s.Ball("chest", new(0, 2.95f, -0.18f), 0.62f, fur).Soft(0.3f);
        s.BothSides((_, x) => s.Ball("chest", new(x * 0.3f, 2.36f, 0.48f), 0.34f, fur).Squashed(1.1f, 0.85f, 0.7f).Soft(0.1f));
        // Painting colours the fur that is already there, so a ball this large adds no bulk.
        s.Ball("spine", new(0, 1.72f, 0.62f), 0.55f, belly).Squashed(0.85f, 1.1f, 0.7f).Painting().Soft(0.15f);
        // A darker mantle over back and shoulders: snow lies lighter behind him.
        s.Ball("chest", new(0, 2.7f, -0.75f), 1.15f, mantle).Squashed(1.3f, 1, 0.8f).Painting().Soft(0.5f);
    }

    /// <summary>
    /// The thigh ends exactly on the knee of build, at (0.5, 0.8, 0.05), and the shin begins just
    /// below it, so that the soft shapes overlap when the leg bends.
    /// </summary>
    static void Legs(Sculptor s) => s.BothSides((side, x) =>
    {
        s.Limb("leg" + side, new(x * 0.4f, 1.3f, -0.1f), new(x * 0.5f, 0.8f, 0.05f), 0.4f, 0.33f, fur).Soft(0.15f);
        s.Limb("shin" + side, new(x * 0.5f, 0.75f, 0.03f), new(x * 0.52f, 0.4f, -0.05f), 0.32f, 0.28f, fur).Soft(0.12f);
        s.Limb("foot" + side, new(x * 0.53f, 0.2f, -0.1f), new(x * 0.56f, 0.17f, 0.25f), 0.24f, 0.24f, skin).Soft(0.05f);
        // Here down is measured from a height of 0.5. Long tufts end at 0.5 - 0.34 = 0.16 and
        // short ones at 0.245, over the top of the foot.
        Ruff(s, "shin" + side, 8, 0.25f, 0.34f, 0.13f, (down, round) => new(x * 0.52f + round.X, 0.5f - down, round.Y - 0.04f));
        s.Detail(0.03f, () =>
        {
            // The toe offset isn't multiplied by x, but as it runs from -1 to 1 both feet still
            // mirror each other. It grows from 0.16 at the root to 0.19 at the tip, which fans the
            // claws.
            for (var toe = -1; toe <= 1; toe++)
                s.Strand("foot" + side, new(x * 0.56f + toe * 0.16f, 0.16f, 0.38f), new(x * 0.56f + toe * 0.18f, 0.2f, 0.58f), new(x * 0.56f + toe * 0.19f, 0.02f, 0.66f), 0.085f, 0.02f, claw).Hard().Shining(0.4f);
        });
    });

    /// <summary>
    /// Points are given as a distance from the shoulder along the arm, then two offsets across it,
    /// so the shapes follow the arm however build spreads it.
    /// </summary>
    static void Arms(Sculptor s) => s.BothSides((side, x) =>
    {
        var (arm, fore, hand) = ("arm" + side, "fore" + side, "hand" + side);
        s.Ball(arm, build.Arm(x, 0.05f), 0.58f, fur).Soft(0.3f);
        s.Limb(arm, build.Arm(x, 0.1f), build.Arm(x, 0.9f), 0.46f, 0.32f, fur).Soft(0.2f);
        s.Limb(fore, build.Arm(x, 0.98f), build.Arm(x, 1.65f), 0.33f, 0.43f, fur).Soft(0.15f);
        s.Ball(arm, build.Arm(x, 0.1f, -0.75f, -0.2f), 0.95f, mantle).Squashed(1, 1, 1.2f).Painting().Soft(0.5f);
        Ruff(s, arm, 9, 0.42f, 0.5f, 0.19f, (down, round) => build.Arm(x, 0.35f + down, round.X, round.Y));
        // This ruff reaches 1.62 + 0.46 = 2.08, past the wrist and over the hand, yet it stays
        // with the forearm when the hand turns.
        Ruff(s, fore, 9, 0.36f, 0.46f, 0.17f, (down, round) => build.Arm(x, 1.62f + down, round.X, round.Y));
        s.Limb(hand, build.Arm(x, 1.9f), build.Arm(x, 2.05f), 0.33f, 0.33f, skin).Squashed(1, 1, 1.1f).Soft(0.05f);
        s.Detail(0.03f, () =>
        {
            for (var finger = 0; finger < 4; finger++)
            {
                // Gives 0.33, 0.11, -0.11 and -0.33, four fingers evenly about the middle of the
                // hand.
                var z = 0.33f - finger * 0.22f;
                // Both finger joints meet at 2.38, and the claw starts inside the end of the
                // second. All hang on the hand bone, so the curl is fixed and no finger moves
                // alone.
                s.Limb(hand, build.Arm(x, 2.15f, -0.08f, z * 0.9f), build.Arm(x, 2.38f, 0, z), 0.13f, 0.12f, skin).Soft(0.04f);
                s.Limb(hand, build.Arm(x, 2.38f, 0, z), build.Arm(x, 2.5f, 0.16f, z), 0.12f, 0.1f, skin).Soft(0.04f);
                s.Strand(hand, build.Arm(x, 2.5f, 0.17f, z), build.Arm(x, 2.62f, 0.24f, z), build.Arm(x, 2.6f, 0.48f, z), 0.085f, 0.02f, claw)
                    .Hard().Shining(0.4f);
            }
            s.Limb(hand, build.Arm(x, 1.95f, 0.2f, 0.28f), build.Arm(x, 2.2f, 0.4f, 0.4f), 0.14f, 0.11f, skin).Soft(0.05f);
            s.Strand(hand, build.Arm(x, 2.2f, 0.41f, 0.41f), build.Arm(x, 2.3f, 0.46f, 0.46f), build.Arm(x, 2.42f, 0.6f, 0.4f), 0.075f, 0.02f, claw).Hard().Shining(0.4f);
        });
    });

    static void Head(Sculptor s)
    {
        s.Limb("neck", new(0, 2.75f, 0.2f), new(0, 2.8f, 0.55f), 0.45f, 0.42f, fur).Soft(0.2f);
        s.Ball("head", new(0, 2.9f, 0.75f), 0.42f, fur).Squashed(1, 0.95f, 1).Soft(0.12f);
        // The mane hangs from cheek to cheek below the jaw.
        for (var i = -4; i <= 4; i++)
        {
            // The distance from the middle lifts the outer strands and draws them back. At i = 4
            // the root is at height 2.62 + 0.28 = 2.9, against 2.62 under the chin.
            var (x, aside) = (i * 0.13f, MathF.Abs(i));
            s.Strand("neck", new(x * 1.1f, 2.62f + aside * 0.07f, 0.72f - aside * 0.04f), new(x * 1.7f, 2.45f, 1.12f - aside * 0.07f),
                new(x * 1.9f, 2.02f + aside * 0.035f, 0.91f - aside * 0.05f), 0.17f, 0.035f, fur).Soft(0.04f);
        }
        Face(s);
    }

    // Bare skin around a dark mouth, below a heavy brow. The jaw has a bone of its own.
    static void Face(Sculptor s)
    {
        s.Detail(0.011f, () =>
        {
            s.Ball("head", new(0, 2.9f, 0.93f), 0.33f, skin).Squashed(1.02f, 1, 0.9f).Soft(0.05f);
            s.Limb("head", new(-0.13f, 2.73f, 1.1f), new(0.13f, 2.73f, 1.1f), 0.15f, 0.15f, skin).Soft(0.07f);
            s.Limb("head", new(0, 2.92f, 1.18f), new(0, 2.83f, 1.28f), 0.05f, 0.075f, skin).Squashed(1.3f, 1, 1).Soft(0.05f);
            s.Ball("head", new(0, 2.55f, 1.0f), 0.2f, mouth).Squashed(1.1f, 0.6f, 1).Carving().Soft(0.02f);
            s.BothSides((_, x) =>
            {
                // The socket is wider than what goes into it: 0.095, against 0.072 for the eyeball
                // and 0.082 for the lid.
                s.Ball("head", new(x * 0.19f, 2.87f, 1.25f), 0.095f, skin).Carving().Soft(0.04f);
                // The brow runs back into the fur at his temples.
                s.Strand("head", new(x * 0.03f, 2.935f, 1.19f), new(x * 0.27f, 3.1f, 1.3f), new(x * 0.31f, 2.92f, 0.92f), 0.072f, 0.05f, skin).Soft(0.08f);
                // Cheeks, and the bags of somebody who is woken every year.
                s.Ball("head", new(x * 0.25f, 2.76f, 1.1f), 0.1f, skin).Squashed(1, 0.8f, 1).Soft(0.05f);
                s.Strand("head", new(x * 0.09f, 2.81f, 1.21f), new(x * 0.19f, 2.76f, 1.27f), new(x * 0.3f, 2.84f, 1.12f), 0.022f, 0.018f, skin).Soft(0.015f);
            });
            s.Ball("head", new(0, 2.7f, 1.2f), 0.19f, Colour.Mix(skin, belly, 0.7f)).Squashed(1.2f, 0.75f, 1.2f).Painting().Soft(0.1f);
            for (var fold = 0; fold < 2; fold++)
                s.Strand("head", new(-0.2f, 3.07f + fold * 0.06f, 1.09f - fold * 0.05f), new(0, 3.12f + fold * 0.07f, 1.27f - fold * 0.08f), new(0.2f, 3.07f + fold * 0.06f, 1.09f - fold * 0.05f), 0.028f, 0.028f, skin).Soft(0.02f);
        });
        s.Detail(0.011f, () =>
        {
            // Both halves of the lip start at x = 0 and so join in the middle. They are on the jaw
            // bone and drop with it when the mouth opens.
            s.BothSides((_, x) => s.Strand("jaw", new(0, 2.53f, 1.25f), new(x * 0.26f, 2.53f, 1.23f), new(x * 0.3f, 2.66f, 0.8f), 0.11f, 0.06f, skin).Hard(0.012f));
            s.Ball("jaw", new(0, 2.52f, 0.98f), 0.22f, skin).Squashed(1.15f, 0.5f, 1.1f).Hard(0.012f);
        });
        s.Detail(0.011f, () =>
        {
            // The mouth lining is split between jaw and head, so that an open mouth is dark above
            // and below. This piece tops out at 2.585 + 0.077 = 2.662, just over the jaw's flesh
            // at 2.63, and would vanish in it if set much lower.
            s.Ball("jaw", new(0, 2.585f, 1.03f), 0.22f, mouth).Squashed(1.1f, 0.35f, 1.1f).Hard();
            s.Ball("head", new(0, 2.6f, 1.02f), 0.24f, mouth).Squashed(1.05f, 0.42f, 0.95f).Hard();
            s.Ball("head", new(0, 2.53f, 0.92f), 0.2f, mouth).Squashed(1.1f, 0.8f, 0.9f).Hard();
        });
        s.BothSides((_, x) =>
        {
            // White brows, which no wind has ever combed.
            s.Detail(0.009f, () =>
            {
                for (var tuft = 0; tuft < 4; tuft++)
                {
                    // The squared terms make an arch: the roots are at heights 2.95, 2.985, 3.0
                    // and 2.995, while z falls back from 1.265 to 1.13 around the brow.
                    var root = new Vector3(x * (0.05f + 0.07f * tuft), 2.95f + 0.045f * tuft - 0.01f * tuft * tuft, 1.265f - 0.015f * tuft * tuft);
                    s.Strand("head", root, root + new Vector3(x * 0.06f, 0.035f, 0.05f), root + new Vector3(x * 0.13f, 0.05f - 0.02f * tuft, -0.02f), 0.044f, 0.008f, fur).Soft(0.015f);
                }
            });
            s.Detail(0.004f, () => s.Ball("head", new(x * 0.042f, 2.805f, 1.345f), 0.022f, mouth).Squashed(1.1f, 0.8f, 1).Hard());
            s.Detail(0.004f, () =>
            {
                s.Ball("eyes", new(x * 0.17f, 2.868f, 1.175f), 0.072f, eye).Squashed(1.1f, 0.8f, 0.8f).Hard().Shining().Glowing(0.3f);
                // The pupil is a slit of two strands, from the middle up and from the middle down,
                // each thinning to a point. It shares the eye's bone and goes back with it.
                foreach (var end in (float[])[-1, 1])
                    s.Strand("eyes", new(x * 0.18f, 2.868f, 1.222f), new(x * 0.18f, 2.868f + end * 0.03f, 1.228f), new(x * 0.18f, 2.868f + end * 0.052f, 1.196f), 0.017f, 0.004f, mouth).Hard();
                // The 0.026 is not mirrored, so the glint is on the same side in both eyes, as
                // from one light.
                s.Ball("eyes", new(x * 0.18f + 0.026f, 2.862f, 1.219f), 0.011f, Colour.White).Hard().Glowing(0.9f);
            });
            s.Detail(0.006f, () =>
            {
                s.Ball("head", new(x * 0.17f, 2.868f, 1.172f), 0.082f, skin).Squashed(1.1f, 0.82f, 0.84f).Hard();
                // Cuts the lid open below and in front, where the eye looks out. The tilt changes
                // sign with x to keep both slits symmetrical.
                s.Box("head", new(x * 0.17f, 2.785f, 1.25f), new(0.2f, 0.1f, 0.2f), 0, skin).Turned(0, 0, x * 12).Carving().Hard();
            });
            s.Detail(0.012f, () =>
            {
                s.Strand("jaw", new(x * 0.19f, 2.58f, 1.14f), new(x * 0.3f, 2.6f, 1.3f), new(x * 0.315f, 2.82f, 1.2f), 0.058f, 0.01f, tusk)
                    .Hard().Shining();
                // The outer tooth of each pair is the longer, 0.15 against 0.09, and sits a little
                // further back along the curve of the mouth.
                foreach (var (along, length) in new[] { (0.05f, 0.09f), (0.125f, 0.15f) })
                    s.Limb("head", new(x * along, 2.6f, 1.215f - along * 0.25f), new(x * along, 2.6f - length, 1.22f - along * 0.25f), 0.034f, 0.012f, tusk).Hard().Shining();
            });
        });
    }

    static void Ice(Sculptor s) => s.BothSides((_, x) => s.Detail(0.03f, () =>
    {
        s.Strand("head", new(x * 0.28f, 3.08f, 0.78f), new(x * 1.05f, 3.12f, 0.55f), new(x * 0.88f, 3.95f, 1), 0.16f, 0.028f, ice)
            .Hard().Shining().Glowing(0.35f);
        // Four shards run down each side of the back, smaller and leaning further each time:
        // length goes from 0.68 to 0.44 and pitch from -25 to -67.
        for (var i = 0; i < 4; i++) Shard(new(x * (0.2f + 0.04f * i), 3.55f - i * 0.3f, -0.4f - i * 0.17f), 0.68f - i * 0.08f, -25 - i * 14, x * -20);
        // The shoulder shards get their place from the arm, but Shard fixes them to the chest, so
        // they stay put when he lifts it.
        Shard(build.Arm(x, -0.1f, -0.5f, -0.15f), 0.6f, -12, x * -32);
        Shard(build.Arm(x, 0.1f, -0.52f, -0.2f), 0.42f, -20, x * -55);

        void Shard(Vector3 at, float length, float pitch, float roll) =>
            s.Gem("chest", at, length, ice).Squashed(0.26f, 1, 0.26f).Turned(pitch, 0, roll).Hard().Shining().Glowing(0.35f);
    }));

    /// <summary>Tufts of fur around a limb, each as long as the next but one.</summary>
    static void Ruff(Sculptor s, string bone, int tufts, float radius, float length, float thickness, Func<float, Vector2, Vector3> place)
    {
        // The caller's place turns a distance down the limb and an offset around it into a point,
        // so one loop serves both upright shins and slanting arms.
        for (var i = 0; i < tufts; i++)
        {
            var angle = i * MathF.Tau / tufts;
            var around = new Vector2(MathF.Cos(angle), MathF.Sin(angle));
            // With an even count long and short alternate all the way round. With nine, the first
            // and the last are both long and lie side by side.
            var tip = i % 2 == 0 ? length : length * 0.75f;
            // The root is sunk below the radius and the middle bulges beyond it. On the shin that
            // is 0.172, then 0.315, then 0.25 at the tip, so no root shows outside the limb.
            s.Strand(bone, place(-0.05f, around * (radius - thickness * 0.6f)), place(length * 0.4f, around * (radius + thickness * 0.5f)), place(tip, around * radius), thickness, 0.035f, fur).Soft(0.05f);
        }
    }
}
