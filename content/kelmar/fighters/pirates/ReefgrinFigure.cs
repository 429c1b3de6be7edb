/*
 * Builds the captain's model from solids, each tied to a named bone; Reefgrin hands Describe to
 * the Sculpt that shows him. Describe lays down the bones first, because the shapes here and the
 * postures in ReefgrinMoves refer to them by name, and then goes through him part by part. Within
 * a part the order counts: a shape marked Carving or Painting works on solids laid before it, so
 * it has to follow what it cuts or dyes. Places are given in the space of the whole figure, not
 * from the parent bone.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Kelmar;

/// <summary>An angler in a captain's coat. Nearly all of him is mouth, and the rest is hat.</summary>
static class ReefgrinFigure
{
    /// <summary>
    /// The lamp that Reefgrin puts on lureTip takes this colour too, so the lantern's glow and the
    /// light it throws stay alike.
    /// </summary>
    public static readonly Colour Light = 0x86FFC6;

    static readonly Colour skin = 0x3E5E62, dark = 0x243C44, belly = 0x9AAE96, lips = 0x5E7A74, mouth = 0x4A0E24, tooth = 0xFFF4CC, fin = 0x7A3A5E;
    static readonly Colour coat = 0x5E2040, gold = 0xE6B23A, waistcoat = 0xD8CDB4, hat = 0x1E1A2A, feather = 0xE8502E, bone = 0xF0E8D0;
    static readonly Colour breeches = 0x2C2A3C, boots = 0x3A2218, leather = 0x2A1A12, iron = 0xB0BCC8;

    /// <summary>
    /// Each place serves more than once, so change it here and not where it is used. The eye goes
    /// to both Bones and Eyes; lanternHangs is the pivot of lureTip, the end of the stalk and the
    /// top of the lantern's cord.
    /// </summary>
    static readonly Vector3 eye = new(0.115f, 1.085f, 0.185f), lanternHangs = new(0.34f, 1.36f, 0.44f);

    public static void Describe(Sculptor s)
    {
        FishBody.Bones(s, jaw: new(0, 0.86f, 0), eye);
        s.Bone("lure", "head", new(0.02f, 1.1f, 0.18f));
        // As a child of lure it is carried along when the stalk turns, and its own turn comes on
        // top of that. The postures in ReefgrinMoves count on this when they turn both.
        s.Bone("lureTip", "lure", lanternHangs);
        s.Bone("hat", "head", new(0, 1.16f, -0.14f));
        s.Bone("cloth", "hips", new(0, 0.5f, -0.12f));
        Body(s);
        FishBody.Limbs(s, coat, skin, breeches, boots);
        FishBody.Belt(s, 0.205f, leather);
        Head(s);
        Jaw(s);
        Hat(s);
        Lantern(s);
        Hook(s);
        FishBody.Eyes(s, eye, size: 0.056f, iris: 0xF0E050, lid: dark);
    }

    static void Body(Sculptor s)
    {
        s.Ball("hips", new(0, 0.47f, 0), 0.18f, breeches).Squashed(1.05f, 0.8f, 1).Soft(0.03f);
        s.Ball("spine", new(0, 0.57f, 0.03f), 0.205f, waistcoat).Squashed(1, 0.9f, 1).Soft(0.03f);
        s.Limb("chest", new(-0.07f, 0.66f, 0), new(0.07f, 0.66f, 0), 0.15f, 0.15f, waistcoat).Soft(0.05f);
        // A captain's coat, open, with more gold on it than he has paid for.
        s.Detail(0.011f, () =>
        {
            s.Limb("chest", new(0, 0.67f, -0.03f), new(0, 0.5f, -0.015f), 0.17f, 0.235f, coat).Squashed(1.22f, 1, 1).Soft(0.02f);
            s.Box("chest", new(0, 0.55f, 0.3f), new(0.115f, 0.4f, 0.3f), 0.02f, coat).Carving().Hard();
            // This box spans y 0.14 to 0.46 (middle 0.3, half height 0.16), so it takes off the
            // round lower end of the coat and leaves a flat hem at 0.46. The box before it opens
            // the front by 0.115 to each side of the middle, to show the waistcoat.
            s.Box("chest", new(0, 0.3f, 0), new(0.4f, 0.16f, 0.4f), 0, coat).Carving().Hard();
        });
        // Here x is -1 or 1 and mirrors the places, while side is the letter that completes a
        // bone's name, as in "foreL".
        s.BothSides((side, x) =>
        {
            s.Detail(0.011f, () => s.Limb("cloth", new(x * 0.11f, 0.5f, -0.15f), new(x * 0.15f, 0.2f, -0.24f), 0.1f, 0.11f, coat).Squashed(1.1f, 1, 0.32f).Hard());
            s.Detail(0.009f, () => s.Limb("chest", new(x * 0.125f, 0.71f, 0.13f), new(x * 0.125f, 0.47f, 0.2f), 0.017f, 0.017f, gold).Hard().Shining());
            s.Detail(0.01f, () => s.Limb("fore" + side, FishBody.Build.Arm(x, 0.2f), FishBody.Build.Arm(x, 0.3f), 0.056f, 0.072f, coat).Soft(0.01f));
            s.Detail(0.009f, () => s.Limb("fore" + side, FishBody.Build.Arm(x, 0.288f), FishBody.Build.Arm(x, 0.31f), 0.084f, 0.084f, gold).Hard().Shining());
        });
        FishBody.Epaulettes(s, 0.105f);
    }

    static void Head(Sculptor s)
    {
        s.Ball("head", new(0, 0.98f, 0.02f), 0.26f, skin).Squashed(1, 0.86f, 1).Soft(0.04f);
        s.Limb("head", new(-0.1f, 0.97f, 0.16f), new(0.1f, 0.97f, 0.16f), 0.115f, 0.115f, skin).Soft(0.06f);
        s.BothSides((_, x) =>
        {
            s.Ball("head", new(x * 0.115f, 1.09f, 0.13f), 0.075f, skin).Soft(0.03f);
            s.Ball("head", new(x * 0.2f, 1.02f, 0.06f), 0.028f, dark).Painting().Soft(0.01f);
            s.Ball("head", new(x * 0.22f, 0.96f, -0.02f), 0.036f, dark).Painting().Soft(0.01f);
            FishBody.Fin(s, "head", fin, new(1, 1, 0.4f),
                (new(x * 0.23f, 1, -0.03f), new(x * 0.46f, 1.1f, -0.12f)), (new(x * 0.23f, 0.97f, -0.03f), new(x * 0.48f, 1, -0.13f)),
                (new(x * 0.23f, 0.93f, -0.03f), new(x * 0.43f, 0.9f, -0.12f)));
        });
        // The cave that he calls a mouth.
        s.Ball("head", new(0, 0.85f, 0.2f), 0.2f, mouth).Squashed(1.1f, 0.48f, 1).Carving().Soft(0.01f);
        // The paint goes deeper and wider than the hollow cut just before, so that no skin colour
        // is left on its walls: it begins at z -0.045 where the hollow begins at 0, and reaches
        // 0.237 to each side against 0.22.
        s.Ball("head", new(0, 0.85f, 0.17f), 0.215f, mouth).Squashed(1.1f, 0.5f, 1).Painting().Hard();
        s.Detail(0.008f, () => s.Strand("head", new(-0.235f, 0.865f, 0.09f), new(0, 0.99f, 0.56f), new(0.235f, 0.865f, 0.09f), 0.03f, 0.03f, lips).Soft(0.01f));
        for (var i = -2; i <= 2; i++)
        {
            // The square bends the row round the jaw: the middle tooth stands at z 0.265, the
            // outermost, with i at 2 or -2, at 0.177.
            var (x, z) = (i * 0.075f, 0.265f - 0.022f * i * i);
            // Roots drop towards the corners, from 0.935 to 0.911, but the tips all end at 0.86,
            // so the outer teeth are shorter. The lambda reads i, which the loop shares between
            // its turns, so the heights hold only while Detail runs it at once; x and z are new in
            // each turn.
            s.Detail(0.006f, () => s.Limb("head", new(x, 0.935f - 0.006f * i * i, z), new(x, 0.86f, z + 0.015f), 0.016f, 0.004f, tooth).Hard());
        }
    }

    // It reaches far beyond the rest of him, and its teeth beyond that.
    static void Jaw(Sculptor s)
    {
        s.Detail(0.011f, () =>
        {
            s.Ball("jaw", new(0, 0.82f, 0.11f), 0.25f, skin).Squashed(1, 0.5f, 1).Soft(0.02f);
            // The underside of this box lies at y 0.825 (1 less 0.175), just above the middle of
            // the ball, so the upper half goes and a shallow bowl is left. The tilt of -6 has to
            // match that of the painted floor below.
            s.Box("jaw", new(0, 1, 0.1f), new(0.4f, 0.175f, 0.4f), 0, mouth).Turned(-6, 0, 0).Carving().Hard();
            s.Ball("jaw", new(0, 0.72f, 0.14f), 0.17f, belly).Squashed(1.1f, 0.45f, 1.1f).Painting().Soft(0.04f);
            s.Box("jaw", new(0, 0.84f, 0.09f), new(0.19f, 0.03f, 0.19f), 0.03f, mouth).Turned(-6, 0, 0).Painting().Hard();
        });
        s.Detail(0.008f, () => s.Strand("jaw", new(-0.235f, 0.815f, 0.05f), new(0, 0.85f, 0.72f), new(0.235f, 0.815f, 0.05f), 0.032f, 0.032f, lips).Soft(0.01f));
        for (var i = -3; i <= 3; i++)
        {
            var (x, z) = (i * 0.062f, 0.384f - 0.021f * i * i);
            // Long and short teeth alternate: 0, 2 and -2 get 0.105, the odd ones 0.08. The test
            // against 0 also holds left of the middle, where -1 % 2 gives -1 and not 1.
            var high = i % 2 == 0 ? 0.105f : 0.08f;
            s.Detail(0.006f, () => s.Limb("jaw", new(x, 0.835f, z), new(x * 1.04f, 0.835f + high, z - 0.005f), 0.02f, 0.004f, tooth).Hard());
        }
    }

    // As wide as he thinks he is, with gold along the edge, a fish bone, and somebody's best feather.
    static void Hat(Sculptor s)
    {
        s.Detail(0.011f, () =>
        {
            s.Ball("hat", new(0, 1.2f, -0.05f), 0.2f, hat).Squashed(1.05f, 0.9f, 0.95f).Hard();
            s.Ball("hat", new(0, 1.16f, 0.02f), 0.36f, hat).Squashed(1.32f, 1, 0.2f).Turned(6, 0, 0).Hard();
            // A cylinder along z whose top is at y 1.18 (0.72 + 0.46). It cuts away the lower part
            // of the upright disc, and what stays is a brim with an arched lower edge.
            s.Limb("hat", new(0, 0.72f, -0.6f), new(0, 0.72f, 0.6f), 0.46f, 0.46f, hat).Squashed(1.2f, 1, 1).Carving().Hard();
        });
        s.Detail(0.01f, () =>
        {
            // The ring starts out lying flat and the brim standing, so -84 is the brim's 6 less
            // 90. Middle, radius and the widening by 1.32 follow the brim as well; change them
            // together.
            s.Ring("hat", new(0, 1.16f, 0.02f), 0.357f, 0.022f, gold).Squashed(1.32f, 1, 1).Turned(-84, 0, 0).Hard().Shining();
            // The same cut as for the brim, number for number, so that the gold ends where the hat
            // does.
            s.Limb("hat", new(0, 0.72f, -0.6f), new(0, 0.72f, 0.6f), 0.46f, 0.46f, gold).Squashed(1.2f, 1, 1).Carving().Hard();
        });
        s.Detail(0.008f, () =>
        {
            s.Limb("hat", new(-0.08f, 1.35f, 0.105f), new(0.07f, 1.35f, 0.105f), 0.013f, 0.013f, bone).Hard();
            s.Ball("hat", new(0.1f, 1.35f, 0.1f), 0.042f, bone).Squashed(1, 0.85f, 0.6f).Hard();
            for (var i = -1; i <= 1; i++) s.Limb("hat", new(i * 0.045f - 0.01f, 1.31f, 0.105f), new(i * 0.045f - 0.01f, 1.39f, 0.105f), 0.01f, 0.01f, bone).Hard();
            // The two sides are up and down here, not left and right: y is -1 or 1 and spreads the
            // fishbone's tail by 0.04 each way.
            s.BothSides((_, y) => s.Limb("hat", new(-0.08f, 1.35f, 0.105f), new(-0.13f, 1.35f + y * 0.04f, 0.1f), 0.012f, 0.012f, bone).Hard());
        });
        s.Detail(0.01f, () => s.Strand("hat", new(-0.2f, 1.38f, -0.06f), new(-0.34f, 1.62f, -0.08f), new(-0.56f, 1.44f, -0.24f), 0.045f, 0.022f, feather)
            .Squashed(1, 1, 0.6f).Soft(0.01f));
    }

    // It grows from his brow, and hangs before his right eye.
    static void Lantern(Sculptor s)
    {
        s.Detail(0.009f, () => s.Strand("lure", new(0.02f, 1.1f, 0.2f), new(0.14f, 1.62f, 0.28f), lanternHangs, 0.026f, 0.015f, dark).Soft(0.01f));
        s.Detail(0.009f, () =>
        {
            // The lantern's middle hangs 0.12 below the pivot of lureTip, so a turn of that bone
            // swings it like a pendulum.
            var at = lanternHangs - Vector3.UnitY * 0.12f;
            s.Limb("lureTip", lanternHangs, at, 0.013f, 0.013f, dark).Hard();
            s.Ball("lureTip", at, 0.075f, Light).Squashed(1, 1.15f, 1).Hard().Glowing(0.55f);
            s.Ball("lureTip", at + Vector3.UnitY * 0.08f, 0.05f, gold).Squashed(1, 0.5f, 1).Hard().Shining();
            s.Ball("lureTip", at - Vector3.UnitY * 0.085f, 0.04f, gold).Squashed(1, 0.5f, 1).Hard().Shining();
        });
    }

    // Where other captains have a left hand.
    static void Hook(Sculptor s) => s.Detail(0.008f, () =>
    {
        var build = FishBody.Build;
        s.Limb("handL", build.Arm(-1, 0.335f), build.Arm(-1, 0.385f), 0.075f, 0.07f, gold).Hard().Shining();
        s.Strand("handL", build.Arm(-1, 0.36f), build.Arm(-1, 0.56f, 0, 0.02f), build.Arm(-1, 0.53f, 0, 0.13f), 0.026f, 0.022f, iron).Hard().Shining(0.9f);
        // Starts at the very point and thickness (0.022) at which the strand before it ends, so
        // the two read as one bent iron; it then thins to 0.005 for the point.
        s.Strand("handL", build.Arm(-1, 0.53f, 0, 0.13f), build.Arm(-1, 0.5f, 0, 0.19f), build.Arm(-1, 0.43f, 0, 0.16f), 0.022f, 0.005f, iron).Hard().Shining(0.9f);
    });
}
