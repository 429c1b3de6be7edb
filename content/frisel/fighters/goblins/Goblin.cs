/*
 * Models the body that goblins share and holds their measures, manner and portrait settings.
 * Describe is given a Sculptor and works in a fixed order: first the bones, then body, limbs and
 * head, whose parts are each tied to a bone by name. The head comes before teeth and eyes, because
 * these ask the sculptor where its surface is. Paired parts are written once and mirrored by a
 * factor x.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>A small thief of the snow woods: all ears, hands and grin.</summary>
public static class Goblin
{
    static readonly Colour skin = 0x6F9A5B, darkSkin = 0x4E7444, inner = 0xC08A74, hide = 0x6E4B30,
    fur = 0xC9BCA4, cloth = 0x7A4A36, leather = 0x3E2618,
        tooth = 0xF3EBD2, mouth = 0x3A1420, eye = 0xFFD23A, black = 0x17131A;

    /// <summary>
    /// Bones, arms and hands take their places from here, but Limbs repeats the places of the legs
    /// as plain numbers. Whoever moves a hip, knee or ankle has to move those too.
    /// </summary>
    static readonly Build build = new()
    {
        Hips = 0.42f, Waist = 0.5f, Chest = 0.58f, Neck = new(0, 0.7f, 0.02f), Head = new(0, 0.74f, 0.06f),
        Shoulder = new(0.13f, 0.68f, 0), UpperArm = 0.17f, Forearm = 0.18f, ArmsAtEase = 20,
        Leg = new(0.07f, 0.4f, 0), Knee = new(0.1f, 0.24f, 0.03f), Ankle = new(0.1f, 0.07f, -0.01f),
    };

    public static readonly Measures Measures = new()
    {
        Target = ("chest", new(0, 0.04f, 0.1f)),
        Fist = GoblinArms.ClubsHead, LeftFist = new(0, -0.1f, 0), Snout = new(0, 0.1f, 0.2f), Crown = new(0, 0.48f, 0), Thickness = 0.125f,
    };

    /// <summary>
    /// Has to stand above Manner. Static fields are set in the order of the text, and Manner would
    /// otherwise copy a guard that is not there yet.
    /// </summary>
    static readonly Guard guard = SmallFolk.Manner.Guard with { Counter = SmallFolk.Retort };

    /// <summary>They strike back at once.</summary>
    public static readonly Manner Manner = SmallFolk.Manner with { Guard = guard };

    public static Portrait Icon(string name, Sculpt figure) =>
        new(name, figure) { Middle = new(0, 1, 0.05f), Height = 0.9f, ShownAt = 80, IsInRing = true };

    /// <summary>What all of them have. Hats and bellies are their own.</summary>
    public static void Describe(Sculptor s)
    {
        build.Bones(s);
        Body(s);
        Limbs(s);
        Head(s);
    }

    static void Body(Sculptor s)
    {
        s.Ball("spine", new(0, 0.49f, 0.02f), 0.12f, skin).Squashed(1, 1, 0.95f).Soft(0.05f);
        s.Limb("chest", new(-0.05f, 0.62f, -0.01f), new(0.05f, 0.62f, -0.01f), 0.095f, 0.095f, skin).Soft(0.05f);
        s.Detail(0.01f, () =>
        {
            // An open vest of hide with a fur edge.
            s.Limb("chest", new(0, 0.66f, -0.02f), new(0, 0.53f, -0.015f), 0.135f, 0.158f, hide).Squashed(1.08f, 1, 1).Soft(0.02f);
            // Cuts the vest open in front, 0.055 to each side of the middle.
            s.Box("chest", new(0, 0.55f, 0.2f), new(0.055f, 0.3f, 0.2f), 0.02f, hide).Carving().Hard();
            // Cuts the round lower end of the vest off straight, at 0.35 + 0.11 = 0.46.
            s.Box("chest", new(0, 0.35f, 0), new(0.3f, 0.11f, 0.3f), 0, hide).Carving().Hard();
            s.Ring("chest", new(0, 0.7f, 0), 0.095f, 0.035f, fur).Turned(12, 0, 0).Soft(0.02f);
        });
        s.Detail(0.01f, () =>
        {
            s.Ring("hips", new(0, 0.415f, 0.005f), 0.122f, 0.02f, leather).Hard();
            // A ragged apron before and behind.
            s.Box("hips", new(0, 0.34f, 0.125f), new(0.105f, 0.075f, 0.012f), 0.01f, cloth).Turned(-8, 0, 3).Soft(0.01f);
            s.Box("hips", new(0, 0.34f, -0.125f), new(0.115f, 0.08f, 0.012f), 0.01f, cloth).Turned(8, 0, -2).Soft(0.01f);
        });
    }

    /// <summary>
    /// The side completes the bone's name, and x is the sign that mirrors a place to that side.
    /// </summary>
    static void Limbs(Sculptor s) => s.BothSides((side, x) =>
    {
        s.Limb("arm" + side, build.Arm(x, 0), build.Arm(x, 0.16f), 0.045f, 0.034f, skin).Soft(0.03f);
        // Starts at 0.17, the length of the upper arm in the build, and ends just short of the
        // whole arm's 0.35.
        s.Limb("fore" + side, build.Arm(x, 0.17f), build.Arm(x, 0.34f), 0.034f, 0.04f, skin).Soft(0.02f);
        s.Detail(0.009f, () => s.Limb("fore" + side, build.Arm(x, 0.26f), build.Arm(x, 0.33f), 0.045f, 0.047f, leather).Soft(0.01f));
        build.Hand(s, side, x, 0.27f, skin);
        s.Limb("leg" + side, new(x * 0.065f, 0.39f, 0.01f), new(x * 0.1f, 0.24f, 0.03f), 0.062f, 0.042f, darkSkin).Soft(0.03f);
        s.Limb("shin" + side, new(x * 0.1f, 0.23f, 0.03f), new(x * 0.1f, 0.08f, -0.01f), 0.042f, 0.036f, skin).Soft(0.03f);
        s.Limb("foot" + side, new(x * 0.1f, 0.045f, -0.02f), new(x * 0.125f, 0.042f, 0.12f), 0.045f, 0.056f, skin).Soft(0.02f);
        // The toes are set off from the middle of the foot without x, since three in a row look
        // the same on both sides. They stand 0.036 apart at the root and 0.044 at the tip, and so
        // spread a little.
        for (var toe = -1; toe <= 1; toe++)
            s.Limb("foot" + side, new(x * 0.125f + toe * 0.036f, 0.035f, 0.13f), new(x * 0.13f + toe * 0.044f, 0.032f, 0.175f), 0.026f, 0.022f, skin).Soft(0.008f);
    });

    static void Head(Sculptor s)
    {
        s.Limb("neck", new(0, 0.68f, 0), new(0, 0.76f, 0.04f), 0.045f, 0.045f, skin).Soft(0.02f);
        s.Ball("head", new(0, 0.9f, 0.07f), 0.15f, skin).Squashed(1.12f, 0.9f, 1).Soft(0.02f);
        s.Limb("head", new(-0.05f, 0.82f, 0.1f), new(0.05f, 0.82f, 0.1f), 0.105f, 0.105f, skin).Soft(0.05f);
        s.BothSides((_, x) =>
        {
            s.Strand("head", new(x * 0.13f, 0.9f, 0.06f), new(x * 0.26f, 0.98f, 0.05f), new(x * 0.42f, 0.99f, -0.04f), 0.056f, 0.011f, skin)
                .Squashed(1, 1.2f, 0.55f).Soft(0.02f);
            s.Strand("head", new(x * 0.2f, 0.94f, 0.09f), new(x * 0.28f, 0.985f, 0.07f), new(x * 0.37f, 0.985f, 0.02f), 0.035f, 0.01f, inner)
                .Painting().Soft(0.015f);
            s.Ball("head", new(x * 0.1f, 0.85f, 0.17f), 0.045f, skin).Soft(0.03f);
        });
        // Goes straight forward and then droops from 0.9 to 0.835, growing thicker towards the
        // tip.
        s.Strand("head", new(0, 0.9f, 0.2f), new(0, 0.9f, 0.29f), new(0, 0.835f, 0.31f), 0.026f, 0.034f, skin).Soft(0.02f);
        // The grin: from ear to ear, with teeth that never met.
        Face.Mouth(s, height: 0.7975f, halfWidth: 0.115f, smile: 0.0425f, thickness: 0.016f, mouth);
        // Seven teeth, from -0.093 to 0.093, which keeps them inside the mouth's half width of
        // 0.115.
        for (var i = -3; i <= 3; i++)
        {
            var x = i * 0.031f;
            // The height follows the curve of the grin: 0.768 in the middle, about 0.823 at the
            // outermost tooth. Touch looks from far in front back towards the face and finds the
            // skin there, so the teeth stay on it when the head changes shape. The head must be
            // there already.
            var gum = s.Touch(new(x, 0.768f + 6.4f * x * x, 2), -Vector3.UnitZ);
            // Even teeth are 0.024 long, odd ones 0.018. This holds for negative numbers too, as
            // -3 % 2 is -1 and not 0.
            s.Detail(0.006f, () => s.Limb("head", gum, gum - new Vector3(0, i % 2 == 0 ? 0.024f : 0.018f, 0), 0.011f, 0.004f, tooth).Hard());
        }
        Eyes(s);
    }

    static void Eyes(Sculptor s) => s.BothSides((_, x) =>
    {
        var at = s.Touch(new(x * 0.068f, 0.91f, 2), -Vector3.UnitZ);
        s.Detail(0.005f, () =>
        {
            // The middle lies 0.012 behind the skin, so that the eye is sunk in and only its front
            // bulges out by 0.04 * 0.7 - 0.012 = 0.016.
            s.Ball("head", at - new Vector3(0, 0, 0.012f), 0.04f, eye).Squashed(1, 0.85f, 0.7f).Hard().Glowing(0.35f).Shining();
            // Reaches about 0.018 out from the skin, a little further than the eyeball's 0.016, or
            // it would vanish inside it. It is moved slightly towards the nose.
            s.Ball("head", at + new Vector3(-x * 0.004f, 0, 0.01f), 0.014f, black).Squashed(0.8f, 1.4f, 0.6f).Hard(0.001f).Shining();
        });
        // The brow's inner end sits lower than the rest, 0.012 against 0.045 above the eye's
        // middle, which gives the scowl.
        s.Detail(0.008f, () => s.Strand("head", at + new Vector3(-x * 0.045f, 0.012f, 0.018f), at + new Vector3(0, 0.045f, 0.025f), at + new Vector3(x * 0.05f, 0.045f, -0.01f), 0.017f, 0.012f, darkSkin).Soft(0.01f));
    });
}
