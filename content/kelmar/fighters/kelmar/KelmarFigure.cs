/*
 * Sculpts Kelmar's body and hangs it on the bones that his postures bend. Describe is what
 * KelmarBeast gives to the Sculpt: it lays out the bones first, then has Neck, Head and Tail put
 * shapes on them by name. The neck follows a smooth line that Along draws through the table of
 * joints, so moving a joint there reshapes skin, belly and fins together. Head, frill and tail
 * have their places written out as numbers in the same space, and have to be moved by hand if the
 * joints they sit on are moved.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Kelmar;

/// <summary>Kelmar as he is sculpted: a neck like a mast, a frill that opens, and jaws as long as a man. The water stands at height 0.</summary>
static class KelmarFigure
{
    /// <summary>
    /// In Skull, pupil colours the nostrils, while the eye is given eye, back and tired, and an
    /// iris of its own.
    /// </summary>
    internal static readonly Colour scales = 0x1E8A84, back = 0x14605E, belly = 0xD4D69A, folds = 0x9CA868, frill = 0xE0604C, deepFrill = 0x8E2440, spine = 0xF0B060,
        mouth = 0x7A2434, tooth = 0xF4EEDC, tired = 0x58485E, eye = 0xFFC928, pupil = 0x14101C;

    // Each joint of the neck, and how thick it is there. The first lies deep below the water.
    static readonly (string Bone, Vector3 At, float Radius)[] neck =
    [
        ("hips", new(0, -2, -0.75f), 0.6f), ("hips", new(0, -0.25f, -0.12f), 0.54f), ("spine", new(0, 0.45f, 0.06f), 0.49f), ("chest", new(0, 1.2f, 0.02f), 0.44f),
        ("neck", new(0, 1.9f, -0.18f), 0.39f), ("nape", new(0, 2.55f, -0.27f), 0.37f), ("head", new(0, 3.1f, -0.05f), 0.4f),
    ];

    /// <summary>His lids are half way down as it is.</summary>
    public static readonly (string, Bend) EyesShut = ("lids", 66);

    /// <summary>
    /// The names of the bones are a contract: KelmarPoses bends "nape", "lids", "frillR" and
    /// "frillL" by name, and KelmarMoves strikes with "tail" and "tailTip".
    /// </summary>
    public static void Describe(Sculptor s)
    {
        // Begins at 1 because the first two joints are both "hips": joint 0 only says how the neck
        // goes on below. Joint 1 becomes the root, and each later one hangs on the one before it,
        // up to the head.
        for (var i = 1; i < neck.Length; i++) s.Bone(neck[i].Bone, i == 1 ? null : neck[i - 1].Bone, neck[i].At);
        s.Bone("jaw", "head", new(0, 3.05f, 0.2f));
        // At the same height and depth as the eyes in Skull, so that the lids turn about the
        // middle of the eyeballs. Move one and the other has to follow.
        s.Bone("lids", "head", new(0, 3.47f, 0.7f));
        s.BothSides((side, x) => s.Bone("frill" + side, "head", new(x * 0.34f, 3.15f, -0.1f)));
        s.Bone("tail", "hips", new(0, -2.3f, -1));
        s.Bone("tailTip", "tail", new(0, -2.5f, -3.6f));
        Neck(s);
        Head(s);
        Tail(s);
    }

    /// <param name="asleep">Then his eyes are shut from all sides, and stay so.</param>
    internal static void Head(Sculptor s, bool asleep = false)
    {
        // Makes no bones, only shapes: it counts on "head", "jaw", "lids" and both frills being
        // there under those names.
        Skull(s, asleep);
        Jaw(s);
        s.BothSides((side, x) => Frill(s, "frill" + side, x));
    }

    static void Neck(Sculptor s)
    {
        // Three short limbs for each stretch between joints, 18 in all. Each begins where the last
        // one ended and with the same thickness, and belongs to the lower joint of its stretch.
        for (var joint = 0; joint < neck.Length - 1; joint++)
            for (var i = 0; i < 3; i++)
            {
                var ((from, thick), (to, thin)) = (Along(joint + i / 3f), Along(joint + (i + 1) / 3f));
                s.Limb(neck[joint].Bone, from, to, thick, thin, scales).Soft(0.1f).Shining(0.45f);
            }
        // A pale belly with a fold every hand's breadth, and dark saddles on his back.
        for (var at = 0.7f; at < neck.Length - 1; at += 0.25f)
        {
            var (bone, (place, radius)) = (neck[(int)at].Bone, Along(at));
            s.Ball(bone, place + new Vector3(0, 0, radius), 0.55f * radius, belly).Squashed(1.15f, 1, 1).Painting().Soft(0.02f);
            // The saddles alternate between 0.35 and 0.65 in height. A step of 0.25 makes at * 4
            // grow by one each time, so its parity flips: 0.7 gives 2, 0.95 gives 3. Another step
            // would spoil the pattern.
            s.Ball(bone, place - new Vector3(0, 0, radius), 0.8f * radius, back).Squashed(1, 0.35f + 0.3f * ((int)(at * 4) % 2), 1).Painting().Soft(0.15f);
        }
        // The same step as the belly, but begun 0.2 later, so that the folds keep their distance
        // from the middles of the pale patches.
        for (var at = 0.9f; at < neck.Length - 1; at += 0.25f)
        {
            var (bone, (place, radius)) = (neck[(int)at].Bone, Along(at));
            s.Ball(bone, place + new Vector3(0, 0, radius), 0.56f * radius, folds).Squashed(1.1f, 0.09f, 1).Painting().Soft(0.02f);
        }
        // A ridge of fins, each behind the next.
        s.Detail(0.035f, () =>
        {
            for (var at = 1.2f; at < 5.4f; at += 0.42f)
            {
                var (place, radius) = Along(at);
                // The root lies 0.08 under the skin, so that no gap shows where the fin leaves the
                // neck.
                var root = place - new Vector3(0, 0, radius - 0.08f);
                s.Strand(neck[(int)at].Bone, root - new Vector3(0, 0.14f, 0), root + new Vector3(0, 0.02f, -0.34f), root + new Vector3(0, 0.34f, -0.44f), 0.17f, 0.03f, frill)
                    .Squashed(0.45f, 1, 1).Hard();
            }
        });
    }

    /// <summary>A place on the line through the joints, which has no corners.</summary>
    static (Vector3 At, float Radius) Along(float joint)
    {
        // Takes 0 to 6, the whole part naming the joint and the rest the way to the next. The cap
        // at the last stretch lets the end itself be asked for: 6 becomes stretch 5 with t = 1,
        // not a joint beyond the table.
        var (i, t) = ((int)MathF.Min(joint, neck.Length - 2), joint - MathF.Min((int)joint, neck.Length - 2));
        // Beyond either end the last joint is simply repeated, since the curve needs a neighbour
        // on both sides.
        Vector3 Joint(int number) => neck[Math.Clamp(number, 0, neck.Length - 1)].At;
        var (before, from, to, after) = (Joint(i - 1), Joint(i), Joint(i + 1), Joint(i + 2));
        // A Catmull-Rom curve: it passes through from at t = 0 and to at t = 1, and neighbouring
        // stretches share their direction at the joint. For 2.5 it gives height 0.825 and depth
        // 0.064, where a straight line would give 0.04 for the depth; the radius, mixed evenly, is
        // 0.465.
        var at = 0.5f * (2 * from + (to - before) * t + (2 * before - 5 * from + 4 * to - after) * t * t + (3 * from - before - 3 * to + after) * t * t * t);
        return (at, float.Lerp(neck[i].Radius, neck[i + 1].Radius, t));
    }

    static void Skull(Sculptor s, bool asleep)
    {
        s.Ball("head", new(0, 3.28f, 0.12f), 0.5f, scales).Squashed(1.05f, 0.9f, 1.1f).Soft(0.12f).Shining(0.1f);
        s.Limb("head", new(0, 3.26f, 0.35f), new(0, 3.14f, 1.62f), 0.4f, 0.27f, scales).Squashed(1.12f, 0.78f, 1).Soft(0.12f).Shining(0.1f);
        s.Ball("head", new(0, 3.24f, 1.7f), 0.26f, scales).Squashed(1.25f, 0.75f, 0.9f).Soft(0.08f).Shining(0.1f);
        s.Limb("head", new(0, 3.62f, 0.1f), new(0, 3.42f, 1.7f), 0.2f, 0.16f, back).Painting().Soft(0.14f);
        s.BothSides((_, x) =>
        {
            s.Strand("head", new(x * 0.12f, 3.5f, 0.85f), new(x * 0.42f, 3.78f, 0.72f), new(x * 0.47f, 3.5f, 0.12f), 0.1f, 0.13f, back).Soft(0.12f).Shining(0.1f);
            // The lip ends at x = 0, so that the two sides meet at the tip of the snout.
            s.Strand("head", new(x * 0.36f, 3.12f, 0.2f), new(x * 0.5f, 3.1f, 1.75f), new(0, 3.09f, 1.86f), 0.08f, 0.08f, scales).Soft(0.06f).Shining(0.1f);
            s.Ball("head", new(x * 0.16f, 3.34f, 1.78f), 0.1f, scales).Soft(0.08f).Shining(0.1f);
            s.Detail(0.006f, () => s.Ball("head", new(x * 0.175f, 3.375f, 1.845f), 0.05f, pupil).Squashed(0.8f, 0.7f, 1.1f).Hard());
        });
        s.Detail(0.03f, () => s.BothSides((_, x) =>
            s.Strand("head", new(x * 0.2f, 3.62f, 0.1f), new(x * 0.42f, 4.05f, 0.05f), new(x * 0.5f, 4.2f, -0.42f), 0.11f, 0.03f, spine).Hard().Shining(0.5f)));
        // The roof of his mouth, and the teeth in it.
        s.Box("head", new(0, 2.72f, 1.25f), new(0.6f, 0.28f, 1.05f), 0, mouth).Carving().Hard();
        s.Detail(0.03f, () =>
        {
            s.Limb("head", new(0, 3.04f, 0.4f), new(0, 3.03f, 1.62f), 0.26f, 0.2f, mouth).Squashed(1.1f, 0.3f, 1).Hard();
            // Wider than the lower row (0.39 against 0.3) and set 0.06 further forward, so that
            // the upper teeth close outside the lower ones.
            Teeth(s, "head", new(0, 3.07f, 0), width: 0.39f, down: -1, first: 0.62f, count: 5);
        });
        // Asleep, the eye is sculpted shut and needs no posture. Awake, it is left partly open,
        // and EyesShut closes it by turning the "lids" bone.
        var look = new BeastEye(eye, Iris: 0xC85E0C, Lid: back, Bag: tired) { HasSlit = true, Open = asleep ? -0.62f : 0.26f };
        s.BothSides((_, x) => look.Show(s, at: new(x * 0.385f, 3.47f, 0.7f), size: 0.16f, x, "lids"));
    }

    // All of it is hard, or it would cling to the other jaw.
    static void Jaw(Sculptor s)
    {
        s.Detail(0.04f, () =>
        {
            s.Limb("jaw", new(0, 2.86f, 0.2f), new(0, 2.82f, 1.56f), 0.3f, 0.2f, belly).Squashed(1.15f, 0.62f, 1).Hard(0.012f).Shining(0.3f);
            s.BothSides((_, x) => s.Strand("jaw", new(x * 0.34f, 2.95f, 0.1f), new(x * 0.46f, 2.86f, 1.5f), new(0, 2.87f, 1.72f), 0.1f, 0.09f, scales).Hard(0.012f).Shining(0.4f));
            s.Limb("jaw", new(0, 3.03f, 0.4f), new(0, 3, 1.5f), 0.2f, 0.14f, mouth).Squashed(1.2f, 0.5f, 1).Painting().Soft(0.03f);
        });
        s.Detail(0.03f, () =>
        {
            s.Strand("jaw", new(0, 2.94f, 0.35f), new(0, 3.08f, 0.9f), new(0, 2.96f, 1.35f), 0.13f, 0.08f, 0xC85A68).Squashed(1.2f, 0.6f, 1).Hard();
            Teeth(s, "jaw", new(0, 2.92f, 0.06f), width: 0.3f, down: 1, first: 0.5f, count: 5);
        });
    }

    /// <summary>
    /// The sign of down is the sign of the height: -1 lets the teeth hang from the upper jaw, 1
    /// makes them stand up in the lower. There have to be at least two a side, or along divides
    /// zero by zero.
    /// </summary>
    static void Teeth(Sculptor s, string bone, Vector3 gum, float width, float down, float first, int count) => s.BothSides((_, x) =>
    {
        for (var i = 0; i < count; i++)
        {
            var along = i / (count - 1f);
            // Runs from the back of the mouth to the front, drawing inwards ever faster: at a
            // width of 0.39 the last tooth stands only 0.18 from the middle.
            var root = gum + new Vector3(x * width * (1 - 0.55f * along * along), 0, first + 1.08f * along);
            s.Limb(bone, root, root + new Vector3(x * 0.03f, down * (i % 2 == 0 ? 0.24f : 0.18f), 0.03f), 0.055f, 0.008f, tooth).Hard().Shining();
        }
    });

    /// <summary>A fan of five spines with skin between them.</summary>
    static void Frill(Sculptor s, string bone, float x) => s.Detail(0.035f, () =>
    {
        var root = new Vector3(x * 0.3f, 3.2f, -0.12f);
        // Angles from straight up: 20, 49, 78, 107 and 136 degrees, so the last two point below
        // the level of the root.
        var ways = Enumerable.Range(0, 5).Select(i => float.DegreesToRadians(20 + i * 29)).Select(angle => new Vector3(x * MathF.Sin(angle), MathF.Cos(angle), -0.12f)).ToArray();
        // The skin is five flat limbs that overlap: at their ends the middles are about 0.44
        // apart, and each is 0.27 to either side. Fewer spines or a wider step would tear it into
        // fingers.
        foreach (var way in ways) s.Limb(bone, root, root + way * 0.88f, 0.1f, 0.27f, frill).Squashed(1, 1, 0.3f).Soft(0.03f);
        s.Ball(bone, root, 0.62f, deepFrill).Painting().Soft(0.25f);
        // The second spine is the longest, 1.42, and the fifth the shortest, 1.15. They lie
        // slightly in front of the skin so as not to sink into it.
        for (var i = 0; i < ways.Length; i++)
            s.Limb(bone, root + new Vector3(0, 0, 0.06f), root + new Vector3(0, 0, 0.07f) + ways[i] * (1.42f - 0.09f * Math.Abs(i - 1)), 0.115f, 0.03f, spine).Hard().Shining(0.4f);
    });

    static void Tail(Sculptor s)
    {
        s.Limb("tail", new(0, -2.2f, -0.8f), new(0, -2.5f, -3.6f), 0.52f, 0.36f, scales).Soft(0.1f).Shining(0.45f);
        // Takes over at the place and thickness where the limb before ends, which is also where
        // the "tailTip" bone sits, so the tail can bend there without a step.
        s.Limb("tailTip", new(0, -2.5f, -3.6f), new(0, -2.5f, -5.9f), 0.36f, 0.14f, scales).Soft(0.1f).Shining(0.45f);
        s.Limb("tail", new(0, -2.8f, -0.8f), new(0, -2.72f, -5.6f), 0.2f, 0.06f, belly).Painting().Soft(0.08f);
        s.Detail(0.035f, () => s.BothSides((_, x) =>
        {
            // Two pairs of flukes: the rear one reaches 0.95 to the side, the one before it 0.65.
            for (var i = 0; i < 2; i++)
                s.Strand("tailTip", new(0, -2.5f, -5.5f + i * 0.5f), new(x * 0.5f, -2.5f, -5.9f + i * 0.4f), new(x * (0.95f - 0.3f * i), -2.5f, -6.6f + i * 0.6f), 0.2f, 0.04f, frill)
                    .Squashed(1, 0.4f, 1).Hard();
        }));
    }
}
