/*
 * Models the bird for the Sculpt in SkaeBeast, which is handed Describe. Bones lays out a skeleton
 * of named joints, and the other methods hang strands, balls and limbs on those joints by name, so
 * that each shape moves with its bone. Places are measured from the figure's origin, with y up and
 * z ahead. Legs, wings and eyes are written for the right side and mirrored by the sign x.
 */
using System.Numerics;
using Workshop;
using Engine;

namespace Content.Skae;

/// <summary>Skae as she is sculpted: all wings and tail. Her wings have the bones of arms, and are spread so that they are seen from before her.</summary>
static class SkaeFigure
{
    /// <summary>
    /// Joints of the right wing. Bones puts the arm's joints here and Wing starts limbs and
    /// feathers from the same points, so a change moves both together.
    /// </summary>
    public static readonly Vector3 Shoulder = new(0.32f, 2.3f, -0.04f), Elbow = new(0.95f, 2.62f, -0.12f), Wrist = new(1.7f, 2.7f, -0.12f);

    /// <summary>
    /// Flame and blaze recur in ruff, crest, legs, wings and tail, so a change to either shows all
    /// over her.
    /// </summary>
    static readonly Colour night = 0x3A1428, wine = 0x5E1828, plumage = 0x8C2430, flame = 0xF0701C, blaze = 0xFFC040, breast = 0xA83A30,
        scales = 0xE0A030, claw = 0x1E1418, lid = 0x4A1430, eye = 0xFFE05A, mouth = 0x3A0E14;

    public static void Describe(Sculptor s)
    {
        // The skeleton comes first, since all that follows refers to its bones by name.
        Bones(s);
        Trunk(s);
        Head(s);
        s.BothSides((side, x) =>
        {
            Leg(s, side, x);
            Wing(s, side, x);
        });
        Tail(s);
    }

    static void Bones(Sculptor s)
    {
        // Each bone has a name, a parent named before it, and a place that isn't relative to that
        // parent. Other classes use these names too, such as "hips" for the target and "crest" in
        // the postures, so a bone can't be renamed here alone.
        s.Bone("hips", null, new(0, 1.6f, -0.12f));
        s.Bone("spine", "hips", new(0, 1.85f, -0.06f));
        s.Bone("chest", "spine", new(0, 2.1f, 0));
        s.Bone("neck", "chest", new(0, 2.5f, 0.08f));
        s.Bone("head", "neck", new(0, 2.95f, 0.2f));
        s.Bone("jaw", "head", new(0, 2.93f, 0.36f));
        s.Bone("crest", "head", new(0, 3.16f, 0.14f));
        s.Bone("tail", "hips", new(0, 1.4f, -0.36f));
        s.Bone("tailTip", "tail", new(0, 0.85f, -0.85f));
        s.BothSides((side, x) =>
        {
            // The side completes the name, as in "shinR", which the claws in SkaeBlows look for.
            s.Bone("arm" + side, "chest", Mirror(Shoulder, x));
            s.Bone("fore" + side, "arm" + side, Mirror(Elbow, x));
            s.Bone("hand" + side, "fore" + side, Mirror(Wrist, x));
            s.Bone("leg" + side, "hips", new(x * 0.2f, 1.5f, -0.08f));
            s.Bone("shin" + side, "leg" + side, new(x * 0.25f, 0.95f, 0.08f));
            s.Bone("foot" + side, "shin" + side, new(x * 0.25f, 0.22f, -0.04f));
        });
    }

    static void Trunk(Sculptor s)
    {
        s.Limb("hips", new(0, 1.45f, -0.28f), new(0, 1.72f, -0.08f), 0.24f, 0.38f, plumage).Soft(0.15f);
        s.Ball("spine", new(0, 1.92f, 0), 0.42f, plumage).Soft(0.2f);
        s.Ball("chest", new(0, 2.2f, 0.02f), 0.4f, plumage).Squashed(1.05f, 1, 0.95f).Soft(0.2f);
        s.Ball("spine", new(0, 1.95f, 0.45f), 0.5f, breast).Squashed(0.72f, 1.25f, 0.7f).Painting().Soft(0.18f);
        // Her breast is laid with feathers like tiles.
        s.Detail(0.026f, () =>
        {
            // Even rows have four feathers, at i = -3, -1, 1 and 3, odd ones three, at -2, 0 and
            // 2, so each row fills the gaps of the one above. Rows are 0.17 apart and feathers
            // hang down 0.26, so they overlap by 0.09.
            for (var row = 0; row < 4; row++)
                for (var i = -(3 - row % 2); i <= 3 - row % 2; i += 2)
                {
                    var (x, y) = (i * 0.095f, 2.34f - row * 0.17f);
                    // Estimates how far forward the breast lies here, fuller lower down and
                    // falling away to the sides: in the top row 0.39 near the middle, 0.33 at x =
                    // 0.285. Roots start 0.03 behind it, so that no feather floats. If the trunk's
                    // shape changes, this has to follow.
                    var skin = 0.36f + 0.06f * MathF.Sin((2.5f - y) * 3) - 0.7f * x * x;
                    s.Strand("chest", new(x, y, skin - 0.03f), new(x * 1.05f, y - 0.12f, skin + 0.11f), new(x * 1.05f, y - 0.26f, skin + 0.02f),
                        0.085f, 0.03f, row % 2 == 0 ? breast : flame).Hard().Glowing(0.05f);
                }
        });
    }

    static void Head(Sculptor s)
    {
        s.Strand("neck", new(0, 2.38f, 0.02f), new(0, 2.72f, 0.02f), new(0, 2.96f, 0.2f), 0.29f, 0.19f, plumage).Soft(0.12f);
        s.Ball("head", new(0, 3.02f, 0.27f), 0.235f, plumage).Squashed(0.95f, 0.95f, 1.08f).Soft(0.06f);
        // A ruff of flames about the neck.
        s.Detail(0.026f, () =>
        {
            for (var i = 0; i < 9; i++)
            {
                // Nine flames from -120 to 120 degrees, 30 apart, which leaves a third of the
                // circle open.
                var way = PropKit.Around(-120 + i * 30, 1);
                s.Strand("neck", new Vector3(0, 2.68f, 0.06f) + 0.17f * way, new Vector3(0, 2.62f, 0.06f) + 0.4f * way,
                    new Vector3(0, 2.36f - 0.06f * (i % 2), 0.06f) + 0.42f * way, 0.1f, 0.025f, i % 2 == 0 ? flame : blaze)
                    .Hard().Glowing(0.2f);
            }
        });
        s.Detail(0.018f, () =>
        {
            // The beak: a hook over a lower half that opens.
            s.Strand("head", new(0, 3.05f, 0.42f), new(0, 3.07f, 0.82f), new(0, 2.8f, 0.78f), 0.115f, 0.016f, scales)
                .Squashed(0.82f, 1, 1).Hard().Shining(0.5f);
            // The lower half and the mouth hang on the jaw bone, and so drop together when a
            // posture opens the beak.
            s.Strand("jaw", new(0, 2.94f, 0.38f), new(0, 2.9f, 0.56f), new(0, 2.86f, 0.64f), 0.08f, 0.02f, scales).Hard().Shining(0.5f);
            s.Ball("jaw", new(0, 2.955f, 0.45f), 0.07f, mouth).Squashed(0.8f, 0.4f, 1.4f).Hard();
        });
        // She has not slept for a year, and it shows below her eyes.
        var look = new BeastEye(eye, Iris: 0xF0801C, Lid: night, Bag: lid) { Outward = 42, Open = 0.42f };
        s.BothSides((_, x) =>
        {
            look.Show(s, at: new(x * 0.137f, 3.055f, 0.385f), size: 0.1f, x);
            s.Detail(0.01f, () => s.Strand("head", new(x * 0.05f, 3.1f, 0.54f), new(x * 0.2f, 3.19f, 0.54f), new(x * 0.225f, 3.18f, 0.27f), 0.036f, 0.014f, night).Hard());
        });
        s.Detail(0.022f, () =>
        {
            // The middle plume is the highest, with its tip at 3.72, and reaches furthest back;
            // the outermost end at 3.48. Comparing the remainder with 0 also works for negative i,
            // where an odd number gives -1.
            for (var i = -2; i <= 2; i++)
                s.Strand("crest", new(i * 0.045f, 3.16f, 0.2f), new(i * 0.1f, 3.52f, 0.14f),
                    new(i * 0.22f, 3.72f - 0.06f * i * i, -0.2f - 0.05f * (2 - MathF.Abs(i))), 0.075f, 0.02f, i % 2 == 0 ? blaze : flame)
                    .Hard().Glowing(0.45f);
        });
    }

    static void Leg(Sculptor s, string side, float x)
    {
        var (leg, shin, foot) = ("leg" + side, "shin" + side, "foot" + side);
        s.Strand(leg, new(x * 0.17f, 1.52f, -0.1f), new(x * 0.25f, 1.22f, 0.08f), new(x * 0.25f, 0.92f, 0.07f), 0.23f, 0.1f, plumage).Soft(0.1f);
        s.Detail(0.02f, () =>
        {
            // Six flames, 60 degrees apart, close a full ring over the joint where the scaly shin
            // comes out of the plumage.
            for (var i = 0; i < 6; i++)
            {
                var way = PropKit.Around(i * 60 + 30, 1);
                s.Strand(leg, new Vector3(x * 0.25f, 1.04f, 0.07f) + 0.06f * way, new Vector3(x * 0.25f, 0.92f, 0.07f) + 0.17f * way,
                    new Vector3(x * 0.25f, 0.74f, 0.05f) + 0.11f * way, 0.075f, 0.02f, i % 2 == 0 ? flame : blaze).Hard().Glowing(0.15f);
            }
            s.Limb(shin, new(x * 0.25f, 0.95f, 0.08f), new(x * 0.25f, 0.24f, -0.04f), 0.075f, 0.06f, scales).Hard(0.01f).Shining(0.3f);
            s.Ball(foot, new(x * 0.25f, 0.17f, -0.03f), 0.09f, scales).Squashed(1.1f, 0.9f, 1.1f).Hard(0.01f).Shining(0.3f);
            // Three toes spread on one side and a shorter one opposite, as on a bird of prey.
            foreach (var turn in (float[])[-38, 0, 38, 180])
            {
                var toe = PropKit.Around(turn, 1);
                var length = turn == 180 ? 0.17f : 0.27f;
                var root = new Vector3(x * 0.25f, 0.15f, -0.03f);
                var knuckle = root + toe * length;
                s.Strand(foot, root, root + toe * length * 0.6f + PropKit.Up(0.07f), knuckle - PropKit.Up(0.05f), 0.065f, 0.052f, scales)
                    .Hard(0.01f).Shining(0.3f);
                // The claw starts exactly where the toe ended, and its tip comes down to y = 0.01,
                // just above the ground. Longer claws or a lower root would sink into it.
                s.Strand(foot, knuckle - PropKit.Up(0.05f), knuckle + toe * 0.14f + PropKit.Up(0.03f), knuckle + toe * 0.17f - PropKit.Up(0.14f),
                    0.05f, 0.01f, claw).Hard().Shining(0.6f);
            }
        });
    }

    // Feathers fan out from the bones of an arm, those of the hand like fingers of fire.
    static void Wing(Sculptor s, string side, float x)
    {
        var (arm, fore, hand) = ("arm" + side, "fore" + side, "hand" + side);
        s.Limb(arm, Mirror(Shoulder, x), Mirror(Elbow, x), 0.2f, 0.13f, plumage).Soft(0.1f);
        s.Limb(fore, Mirror(Elbow, x), Mirror(Wrist, x), 0.13f, 0.11f, plumage).Soft(0.06f);
        s.Limb(hand, Mirror(Wrist, x), Mirror(Wrist, x) + new Vector3(x * 0.35f, -0.03f, 0), 0.115f, 0.06f, plumage).Soft(0.06f);
        s.Detail(0.028f, () =>
        {
            // Each bone carries its own feathers, so the fan opens and folds with the joints. The
            // angles run on from bone to bone, from -4 degrees at the shoulder to 110 at the hand,
            // where the last feathers point slightly upwards.
            Fan(arm, Shoulder, Elbow, feathers: 3, length: (1.05f, 1.25f), spread: (-4, 5), wine, burns: 0.22f);
            Fan(fore, Elbow, Wrist, feathers: 5, length: (1.35f, 1.45f), spread: (6, 24), wine, burns: 0.3f);
            Fan(hand, Wrist, Wrist + new Vector3(0.32f, -0.03f, 0), feathers: 7, length: (1.5f, 1.5f), spread: (28, 110), wine, burns: 0.4f);
        });
        s.Detail(0.028f, () =>
        {
            // A second, shorter layer covers the roots of the long one. Without burns it gets no
            // fire and lies further ahead.
            Fan(arm, Shoulder, Elbow, feathers: 3, length: (0.62f, 0.66f), spread: (-4, 5), plumage);
            Fan(fore, Elbow, Wrist, feathers: 5, length: (0.72f, 0.76f), spread: (6, 26), plumage);
            Fan(hand, Wrist, Wrist + new Vector3(0.25f, -0.03f, 0), feathers: 5, length: (0.76f, 0.8f), spread: (32, 100), plumage);
        });

        // The spread says how far they point outwards, in degrees from straight down. Long ones lie behind, and their ends burn.
        void Fan(string bone, Vector3 from, Vector3 to, int feathers, (float First, float Last) length, (float First, float Last) spread,
            Colour colour, float burns = 0)
        {
            for (var i = 0; i < feathers; i++)
            {
                // Takes the middle of each feather's share: five sit at 0.1, 0.3, 0.5, 0.7 and
                // 0.9. None lands on a joint, where it would meet the next bone's fan.
                var share = (i + 0.5f) / feathers;
                var (root, turn) = (Vector3.Lerp(from, to, share), float.DegreesToRadians(float.Lerp(spread.First, spread.Last, share)));
                var way = new Vector3(MathF.Sin(turn), -MathF.Cos(turn), 0);
                var tip = root + way * float.Lerp(length.First, length.Last, share);
                // The middle is pushed 0.1 square to the feather's direction, outwards for one
                // that hangs down, so that it bows.
                var bent = root + way * 0.6f + new Vector3(-way.Y, way.X, 0) * 0.1f;
                // Neighbours lie 0.04 apart in depth, and so stay separate blades. The short
                // layer's 0.07 keeps even its rear feathers 0.03 ahead of the foremost long ones.
                var z = root.Z + (burns > 0 ? 0 : 0.07f) + (i % 2 == 0 ? 0.02f : -0.02f);
                s.Strand(bone, At(root), At(bent, 0.06f), At(tip), 0.17f, 0.12f, i % 2 == 0 ? colour : Colour.Mix(colour, night, 0.4f))
                    .Squashed(1, 1, 0.3f).Hard();
                if (burns == 0) continue;
                // Paint runs over to the neighbours, so that a seam of fire goes around the whole wing.
                s.Ball(bone, At(tip), burns, flame).Painting().Soft(0.14f).Glowing(0.35f);
                s.Ball(bone, At(tip + way * 0.04f), burns * 0.5f, blaze).Painting().Soft(0.1f).Glowing(0.6f);

                // All reckoning above is for the right wing; only here is x mirrored. The depth of
                // the place passed in is ignored in favour of the feather's own z.
                Vector3 At(Vector3 place, float ahead = 0) => new(x * place.X, place.Y, z + ahead);
            }
        }
    }

    // Seven long plumes, which end in flames.
    static void Tail(Sculptor s) => s.Detail(0.028f, () =>
    {
        for (var i = -3; i <= 3; i++)
        {
            // The further aside a plume is, the higher and less far back it ends: the middle tip
            // is at y = 0.3, the outer ones at 0.63.
            var (x, aside) = (i * 0.3f, MathF.Abs(i));
            Vector3 root = new(i * 0.05f, 1.46f, -0.38f), middle = new(x, 0.86f + 0.03f * aside, -0.85f),
                tip = new(x * 2.1f, 0.3f + 0.11f * aside, -1.45f + 0.06f * aside);
            s.Strand("tail", root, (root + middle) / 2 - new Vector3(0, -0.05f, 0.15f), middle, 0.12f, 0.15f, i % 2 == 0 ? plumage : wine)
                .Squashed(1, 1, 0.6f).Soft(0.02f);
            // Takes over at the same point and width as the strand before, and sets out in its
            // direction, so no step shows where the tail bends between its two bones.
            s.Strand("tailTip", middle, middle + (middle - root) * 0.6f, tip, 0.15f, 0.19f, i % 2 == 0 ? plumage : wine).Squashed(1, 1, 0.7f).Soft(0.02f);
            s.Strand("tailTip", tip, tip + new Vector3(x * 0.45f, -0.16f, -0.2f),
                tip + new Vector3(x * 0.85f + 0.05f * i, 0.02f + 0.05f * aside, -0.42f), 0.19f, 0.025f, flame).Squashed(1, 1, 0.8f).Soft(0.03f).Glowing(0.3f);
            s.Ball("tailTip", tip, 0.3f, flame).Painting().Soft(0.16f).Glowing(0.3f);
            s.Ball("tailTip", tip + new Vector3(x * 0.4f, -0.06f, -0.2f), 0.19f, blaze).Painting().Soft(0.12f).Glowing(0.6f);
        }
    });

    /// <summary>
    /// A side of 1 leaves the point as it is, -1 puts it on the left; height and depth stay.
    /// </summary>
    static Vector3 Mirror(Vector3 right, float side) => right with { X = right.X * side };
}
