/*
 * Shapes the wolf and gives it its animations. Figure runs Bones, Body, Legs and Head in that
 * order, since the shapes name bones and the eyes are placed on a skull that must already be
 * there. Create joins that figure to an Animator which finds its motions by name in one table,
 * shared by all wolves. All places are in the space of the whole model: y is up from the ground, z
 * runs ahead to the nose, and x is the side.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>The black wolf of the snow: lean, silent, mostly shoulders and teeth. Forelegs have the bones of arms.</summary>
public static class Wolf
{
    static readonly Colour coat = 0x5E6473, back = 0x30343F, chest = 0xC3C6CC, paw = 0x2A2D36, nose = 0x08090C, eye = 0xFFB52E, tooth = 0xEDE6D6, mouth = 0x5A1E28;

    public static readonly Sculpt Figure = new("wolf", cell: 0.014f, triangles: 3000, s =>
    {
        Bones(s);
        Body(s);
        Legs(s);
        Head(s);
    });

    /// <summary>
    /// The keys are what other code asks for, and "Wolf_idle" is also named within the table as
    /// what follows the bite, so renaming one means renaming its uses. The right sweeps are the
    /// left ones mirrored, each with a motion name of its own; a change to the left sweep changes
    /// both.
    /// </summary>
    static readonly AnimatorStates moves = new()
    {
        ["Wolf_idle"] = WolfMoves.Idle,
        ["Wolf_run"] = WolfMoves.Run,
        ["Wolf_walk"] = WolfMoves.Walk,
        ["Wolf_bite"] = new(WolfMoves.Bite) { Then = "Wolf_idle" },

        ["Wolf_idle_fight"] = WolfFight.Stance,
        ["Wolf_bite_charge"] = WolfFight.BiteCharge,
        ["Wolf_bite_attack"] = WolfFight.Bite,
        ["Wolf_bite_return"] = WolfFight.BiteReturn,
        // Sweeps are named after the side on which the one before it is safe.
        ["Wolf_sweepL_charge"] = WolfFight.SweepCharge,
        ["Wolf_sweepL_attack"] = WolfFight.Sweep,
        ["Wolf_sweepL_return"] = WolfFight.SweepReturn,
        ["Wolf_sweepR_charge"] = WolfFight.SweepCharge.Mirrored("SweepFromLeftCharge"),
        ["Wolf_sweepR_attack"] = WolfFight.Sweep.Mirrored("SweepFromLeft"),
        ["Wolf_sweepR_return"] = WolfFight.SweepReturn.Mirrored("SweepFromLeftReturn"),
        ["Wolf_slam_charge"] = WolfFight.SlamCharge,
        ["Wolf_slam_attack"] = WolfFight.Slam,
        ["Wolf_slam_return"] = WolfFight.SlamReturn,
        ["Wolf_being_blocked"] = WolfFight.Blocked,
        ["Wolf_block_start"] = WolfFight.GuardStart,
        ["Wolf_block_loop"] = WolfFight.GuardLoop,
        ["Wolf_block_end"] = WolfFight.GuardEnd,
        ["Wolf_stun"] = WolfFight.Stunned,
        ["Wolf_hit_left"] = WolfFight.HitLeft,
        ["Wolf_hit_left_return"] = WolfFight.HitLeftEnd,
        ["Wolf_hit_right"] = WolfFight.HitRight,
        ["Wolf_hit_right_return"] = WolfFight.HitRightEnd,
        ["Wolf_roar"] = WolfFight.Roar,
        ["Wolf_death"] = WolfFight.Death,
    };

    /// <summary>
    /// Each call makes a new view and a new Animator, while Figure and the table of moves are
    /// shared. begins names the state to start in and must then be a key of that table; it is
    /// passed on as it is, null included.
    /// </summary>
    public static SceneObject Create(string name, Vector3 at = default, float yaw = 0, string? begins = null) => new(name, at, yaw)
    {
        new ModelView(Figure),
        new Animator { States = moves, Begins = begins },
    };

    /// <summary>
    /// Each bone comes after the parent it names. The places are not relative to the parent, so
    /// they can be compared directly with the shapes below: moving a bone does not move its fur,
    /// only the point about which it turns.
    /// </summary>
    static void Bones(Sculptor s)
    {
        s.Bone("hips", null, new(0, 0.86f, -0.42f));
        s.Bone("spine", "hips", new(0, 0.88f, -0.15f));
        s.Bone("chest", "spine", new(0, 0.88f, 0.15f));
        s.Bone("neck", "chest", new(0, 0.95f, 0.42f));
        s.Bone("head", "neck", new(0, 1.1f, 0.66f));
        s.Bone("jaw", "head", new(0, 1.06f, 0.74f));
        s.Bone("tail", "hips", new(0, 0.88f, -0.56f));
        s.Bone("tailTip", "tail", new(0, 0.7f, -0.84f));
        s.BothSides((side, x) =>
        {
            s.Bone("arm" + side, "chest", new(x * 0.12f, 0.78f, 0.3f));
            s.Bone("fore" + side, "arm" + side, new(x * 0.12f, 0.46f, 0.24f));
            s.Bone("hand" + side, "fore" + side, new(x * 0.12f, 0.1f, 0.28f));
            // The hind leg is a zigzag: the knee lies ahead of the hip, at -0.32, and the heel
            // behind it, at -0.56. The foot bone therefore starts at the heel, 0.3 above the
            // ground, and carries everything below.
            s.Bone("leg" + side, "hips", new(x * 0.11f, 0.8f, -0.42f));
            s.Bone("shin" + side, "leg" + side, new(x * 0.12f, 0.52f, -0.32f));
            s.Bone("foot" + side, "shin" + side, new(x * 0.12f, 0.3f, -0.56f));
        });
    }

    static void Body(Sculptor s)
    {
        // Hips, spine and chest meet end to end at z = -0.2 and 0.05, with nearly equal thickness
        // there, and Soft melts them into one trunk. The waist of 0.13 against a chest of 0.21
        // makes him lean.
        s.Limb("hips", new(0, 0.82f, -0.44f), new(0, 0.83f, -0.2f), 0.155f, 0.135f, coat).Squashed(0.9f, 1, 1).Soft(0.06f);
        s.Limb("spine", new(0, 0.83f, -0.2f), new(0, 0.8f, 0.05f), 0.13f, 0.18f, coat).Squashed(0.88f, 1, 1).Soft(0.06f);
        s.Limb("chest", new(0, 0.78f, 0.05f), new(0, 0.8f, 0.3f), 0.2f, 0.21f, coat).Squashed(0.88f, 1.1f, 1).Soft(0.06f);
        s.Limb("neck", new(0, 0.88f, 0.34f), new(0, 1.07f, 0.6f), 0.19f, 0.13f, coat).Soft(0.06f);
        // Hackles along the back.
        for (var i = 0; i < 6; i++)
        {
            // Runs from 0 at the neck to 1 at the loins; the 5f matters, as whole numbers would
            // give 0 for all but the last tuft. The first two tufts hang on the neck, three on the
            // chest and the last on the spine, so that they move with the body beneath them. They
            // get thinner and flatter on the way, from 0.085 to 0.065.
            var t = i / 5f;
            var (at, bone) = (Vector3.Lerp(new(0, 1.13f, 0.5f), new(0, 0.91f, -0.32f), t), i < 2 ? "neck" : i < 5 ? "chest" : "spine");
            s.Strand(bone, at, at + new Vector3(0, 0.07f, -0.1f), at + new Vector3(0, 0.035f - 0.03f * t, -0.27f), 0.085f - 0.02f * t, 0.01f, back).Soft(0.03f);
        }
        // The collar: long fur from neck and breast, blown back.
        for (var row = 0; row < 2; row++)
            for (var i = 0; i < 8; i++)
            {
                // Eight tufts, 45 degrees apart, make a full ring. The second row is turned by
                // half a step, 22.5 degrees, so its tufts fill the gaps of the first.
                var angle = (i + row * 0.5f) * 45;
                var outward = Vector3.Transform(Vector3.UnitX, Angles.Rotation(-35, 0, angle));
                var at = row == 0 ? new Vector3(0, 1.0f, 0.52f) : new Vector3(0, 0.86f, 0.36f);
                var thickness = row == 0 ? 0.075f : 0.095f;
                var start = at + outward * (row == 0 ? 0.08f : 0.11f);
                // Each tuft first goes outward, then bends back by 0.22 and a little down. The
                // front row belongs to the neck and the darker one behind it to the chest, so the
                // collar opens and closes as the neck turns.
                s.Strand(row == 0 ? "neck" : "chest", start, start + outward * 0.1f + new Vector3(0, 0, -0.06f), start + outward * 0.12f + new Vector3(0, -0.05f, -0.22f), thickness, 0.01f, row == 0 ? coat : back).Soft(0.025f);
            }
        s.Strand("neck", new(0, 0.8f, 0.44f), new(0, 0.66f, 0.56f), new(0, 0.54f, 0.4f), 0.11f, 0.01f, chest).Soft(0.04f);
        // The tail swells from 0.055 to 0.1, and the tip starts with that same 0.1 just inside its
        // end, so no step shows where the two bones meet.
        s.Strand("tail", new(0, 0.86f, -0.56f), new(0, 0.92f, -0.74f), new(0, 0.74f, -0.88f), 0.055f, 0.1f, coat).Soft(0.03f);
        s.Strand("tailTip", new(0, 0.75f, -0.87f), new(0, 0.6f, -1.02f), new(0, 0.5f, -1.18f), 0.1f, 0.01f, back).Soft(0.03f);
    }

    /// <summary>
    /// The lambda runs once for each side, and x carries the sign: whatever is multiplied by it is
    /// mirrored, and height and depth stay the same.
    /// </summary>
    static void Legs(Sculptor s) => s.BothSides((side, x) =>
    {
        s.Limb("arm" + side, new(x * 0.12f, 0.76f, 0.28f), new(x * 0.13f, 0.46f, 0.24f), 0.125f, 0.066f, coat).Soft(0.05f);
        // The tuft at the elbow hangs on the upper bone, so it does not swing along when the
        // foreleg bends.
        s.Strand("arm" + side, new(x * 0.14f, 0.56f, 0.22f), new(x * 0.15f, 0.46f, 0.12f), new(x * 0.14f, 0.36f, 0.14f), 0.06f, 0.008f, back).Soft(0.02f);
        s.Limb("fore" + side, new(x * 0.13f, 0.44f, 0.24f), new(x * 0.13f, 0.12f, 0.27f), 0.06f, 0.042f, coat).Soft(0.02f);
        // The paws lie at a height about equal to their thickness, 0.055 to 0.056, which puts the
        // soles at y = 0. Change one and the wolf floats or sinks.
        s.Limb("hand" + side, new(x * 0.13f, 0.055f, 0.27f), new(x * 0.135f, 0.05f, 0.35f), 0.056f, 0.054f, paw).Soft(0.02f);
        s.Limb("leg" + side, new(x * 0.11f, 0.76f, -0.4f), new(x * 0.13f, 0.52f, -0.3f), 0.15f, 0.09f, coat).Soft(0.05f);
        s.Limb("shin" + side, new(x * 0.13f, 0.5f, -0.32f), new(x * 0.13f, 0.31f, -0.54f), 0.08f, 0.045f, coat).Soft(0.025f);
        s.Strand("shin" + side, new(x * 0.14f, 0.46f, -0.38f), new(x * 0.15f, 0.42f, -0.54f), new(x * 0.14f, 0.3f, -0.62f), 0.065f, 0.008f, back).Soft(0.02f);
        s.Limb("foot" + side, new(x * 0.13f, 0.3f, -0.54f), new(x * 0.13f, 0.08f, -0.47f), 0.043f, 0.04f, coat).Soft(0.015f);
        s.Limb("foot" + side, new(x * 0.13f, 0.052f, -0.47f), new(x * 0.135f, 0.048f, -0.38f), 0.054f, 0.05f, paw).Soft(0.02f);
    });

    static void Head(Sculptor s)
    {
        s.Ball("head", new(0, 1.12f, 0.7f), 0.135f, coat).Squashed(1, 0.95f, 1.1f).Soft(0.05f);
        s.Limb("head", new(0, 1.11f, 0.79f), new(0, 1.07f, 1.02f), 0.085f, 0.045f, coat).Soft(0.03f);
        s.Ball("head", new(0, 1.085f, 1.06f), 0.03f, nose).Hard().Shining();
        // A finer cell than the body's 0.014, for the jaw is thin. The inside of the mouth lies
        // 0.015 above the jaw and is narrower, so it shows only from above, when the jaw opens.
        s.Detail(0.01f, () =>
        {
            s.Limb("jaw", new(0, 1.035f, 0.78f), new(0, 1.01f, 0.98f), 0.055f, 0.03f, coat).Squashed(1, 0.7f, 1).Soft(0.01f);
            s.Limb("jaw", new(0, 1.05f, 0.8f), new(0, 1.025f, 0.97f), 0.042f, 0.022f, mouth).Squashed(1, 0.6f, 1).Hard();
        });
        s.BothSides((_, x) =>
        {
            s.Detail(0.01f, () => s.Strand("head", new(x * 0.08f, 1.2f, 0.66f), new(x * 0.12f, 1.3f, 0.66f), new(x * 0.11f, 1.39f, 0.6f), 0.066f, 0.006f, back).Squashed(1, 1, 0.6f).Soft(0.01f));
            s.Strand("head", new(x * 0.09f, 1.08f, 0.74f), new(x * 0.18f, 1.06f, 0.7f), new(x * 0.2f, 0.99f, 0.56f), 0.075f, 0.008f, coat).Soft(0.02f);
            // Looks from far ahead, z = 2, straight back to where the head's surface is. Eye and
            // brow are both measured from that point, so they stay on the face when the skull is
            // reshaped; the skull must be in place before this.
            var brow = s.Touch(new(x * 0.065f, 1.165f, 2), -Vector3.UnitZ);
            // Eyes and teeth are thinner than the body's cell of 0.014 and would be lost in it.
            s.Detail(0.006f, () =>
            {
                s.Ball("head", brow - new Vector3(0, 0.012f, 0.008f), 0.024f, eye).Squashed(1.3f, 0.6f, 0.8f).Turned(0, x * 30, x * 22).Hard().Glowing(0.9f);
                s.Limb("head", new(x * 0.034f, 1.045f, 1.0f), new(x * 0.036f, 0.985f, 1.005f), 0.012f, 0.003f, tooth).Hard();
                // The lower fang goes up on the jaw and the upper one down on the head, so they
                // part when the mouth opens. This one stands further in and further back, 0.965
                // against 1.0, and so passes behind the other.
                s.Limb("jaw", new(x * 0.026f, 1.02f, 0.965f), new(x * 0.03f, 1.065f, 0.975f), 0.01f, 0.003f, tooth).Hard();
            });
            // The brow rises by 0.022 from its inner end to its outer one, which gives him his
            // scowl, and its outer end goes back by 0.04 to follow the round of the skull.
            s.Limb("head", brow + new Vector3(-x * 0.03f, 0.004f, 0.01f), brow + new Vector3(x * 0.026f, 0.026f, -0.03f), 0.018f, 0.013f, back).Soft(0.015f);
        });
    }
}
