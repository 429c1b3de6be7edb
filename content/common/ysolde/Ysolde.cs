/*
 * Sculpts the companion from simple shapes and puts her together as a scene object. Bust lays down
 * the bones and then the upper body, and Figure adds the legs to it, while a portrait can call
 * Bust alone with a mood. Create wraps Figure with animation, speech and two hidden bows, and
 * Companion puts that body inside an outer object that follows the hero. The shapes name their
 * bones by string and sit at fixed places in one shared space, so the build, the face and the
 * shapes must be changed together. The order of shapes matters too, since some carve or paint what
 * came before.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.Dialog;

namespace Content;

/// <summary>Jory's companion: a post rider with a green cloak, a copper braid, and one letter left in her bag.</summary>
public static class Ysolde
{
    /// <summary>
    /// These stay above the other fields: static fields are set from top to bottom, and Features
    /// reads skin and darkHair while it is being made.
    /// </summary>
    static readonly Colour skin = 0xEBB28E, blush = 0xDC7F6C, hair = 0xA0451C, darkHair = 0x7A3214, cloak = 0x2C5E46, lining = 0x1D3F33, fur = 0xD9CDB8,
        shirt = 0xD8CBB2, bodice = 0x5D3A28, trousers = 0x4A4540, leather = 0x4A2A1C, gold = 0xD9A02E, paper = 0xF2EAD6;

    /// <summary>
    /// The joints that the bones and arms are made from. Legs does not read them but repeats them
    /// as numbers, for example the knee at 0.09, 0.46, 0.01, so a joint moved here must be moved
    /// there as well.
    /// </summary>
    static readonly Build build = new()
    {
        Hips = 0.84f, Waist = 0.94f, Chest = 1.06f, Neck = new(0, 1.22f, -0.01f), Head = new(0, 1.3f, 0),
        Shoulder = new(0.145f, 1.17f, -0.005f), UpperArm = 0.21f, Forearm = 0.21f, Leg = new(0.08f, 0.81f, 0), Knee = new(0.09f, 0.46f, 0.01f), Ankle = new(0.095f, 0.1f, -0.01f),
    };

    /// <summary>
    /// Heights are in the same space as the shapes in Head: the tip of the nose at 1.453 lies
    /// between the eyes at 1.495 and the mouth at 1.398. Move the head and these must follow.
    /// </summary>
    public static readonly Features Features = new(skin, Iris: 0x3C7A4A, Brows: darkHair)
    {
        EyesApart = 0.058f, EyeHeight = 1.495f, EyeSize = 0.04f, BrowThickness = 0.0085f, MouthHeight = 1.398f, MouthWidth = 0.033f, Lips = 0xB04A44,
    };

    public static readonly Sculpt Figure = new("ysolde", cell: 0.012f, triangles: 6000, s =>
    {
        // Bust goes first because it makes the bones that Legs refers to, and because the carving
        // in Body would otherwise cut through the thighs.
        Bust(s, mood: null);
        Legs(s);
    });

    public static readonly Portrait OnMap = new("map-ysolde", s =>
    {
        // The pale disc lies further back: it reaches from z -0.07 to 0.47, the green one from
        // -0.34 to 0.34. Seen from negative z, the green covers its middle and leaves a rim 0.22
        // wide.
        s.Ball("root", new(0, 0, 0.2f), 0.9f, fur).Squashed(1, 1, 0.3f).Hard();
        s.Ball("root", default, 0.68f, 0x3FA86A).Squashed(1, 1, 0.5f).Hard().Shining();
    })
    { IsFlat = true, Height = 2, Pixels = (48, 48), ShownAt = 11 };

    /// <summary>She runs along with the hero, a little ahead and to one side, where the player sees her.</summary>
    public static SceneObject Companion(SceneObject hero)
    {
        var body = Create("ysolde");
        // Added here and not in Create, so a figure made by Create alone has neither.
        body.Add(new LookPlayer());
        body.Add(new Footwork());
        // The place is in the hero's own space, so she starts beside him whichever way he faces.
        // On the ground that is about 1.88 away, within the follower's MIN_DISTANCE of 2.9.
        return new("Ysolde", hero.PointToWorld(new(-1.7f, 0.3f, 0.8f)), hero.Angle.Y)
        {
            // Wyrmbinder.Ysolde is written in full because plain Ysolde means this class. It finds
            // its two bows by the paths that Create lays out; rename "handL", "chest" or "Bow" and
            // the lookup no longer matches, while the exclamation marks keep the compiler quiet.
            // The Mover's centre is half its height, 0.825 of 1.65, which puts its bottom at her
            // feet.
            new Follower { Target = hero, SPEED = 5, MIN_DISTANCE = 2.9f, TELEPORT_DISTANCE = 18, Aside = 1.7f, Ahead = 1.3f },
            new Wyrmbinder.Ysolde { HandBow = body.Child("handL/Bow")!, BackBow = body.Child("chest/Bow")! },
            new Mover { Radius = 0.28f, Height = 1.65f, Centre = new(0, 0.825f, 0), StepHeight = 0.45f, Steepest = 55, MakesWay = true },
            new MapIcon { Sprite = OnMap },
            body,
        };
    }

    /// <summary>Her figure alone. She has no bow until she borrows one.</summary>
    public static SceneObject Create(string name, Vector3 at = default, float yaw = 0, string? begins = null) => new(name, at, yaw)
    {
        new ModelView(Figure),
        new Animator { States = YsoldeMoves.All, Begins = begins, OverlayBones = ["spine"] },
        new Talker { Who = DialogPortraitTypes.YSOLDE },
        new SceneObject("handL") { new OnBone("handL"), Bow(new(0.03f, -0.09f, 0.01f), default) },
        new SceneObject("chest") { new OnBone("chest"), Bow(new(0, -0.08f, -0.3f), new(60, 90, 0)) },
        ToolInHand.Create(),
    };

    /// <summary>All of her that a portrait shows.</summary>
    public static void Bust(Sculptor s, DialogMoodTypes? mood)
    {
        build.Bones(s);
        // An extra bone for the cloak, hung from the chest, so that poses can swing the cloth by
        // itself. The collar and clasp are on the chest and stay put.
        s.Bone("cloth", "chest", new(0, 1.2f, -0.08f));
        Body(s);
        Arms(s);
        Head(s);
        Features.Show(s, mood);
        Hair(s);
        Braid(s);
        Cloak(s);
    }

    /// <summary>
    /// Both bows start inactive, and the name is part of the paths that Companion looks up.
    /// </summary>
    static SceneObject Bow(Vector3 at, Vector3 angles) => new("Bow", at, angles: angles, active: false) { new ModelView(Weapons.Bow) };

    static void Body(Sculptor s)
    {
        s.Limb("spine", new(0, 0.93f, 0), new(0, 1.02f, 0), 0.092f, 0.1f, bodice).Soft(0.05f).Squashed(1, 1, 0.85f);
        s.Limb("chest", new(-0.06f, 1.12f, 0), new(0.06f, 1.12f, 0), 0.105f, 0.105f, bodice).Soft(0.06f).Squashed(1, 1, 0.88f);
        s.Limb("chest", new(-0.045f, 1.09f, 0.055f), new(0.045f, 1.09f, 0.055f), 0.06f, 0.06f, bodice).Soft(0.04f);
        s.Limb("hips", new(0, 0.88f, 0), new(0, 0.8f, 0), 0.105f, 0.135f, bodice).Soft(0.03f).Squashed(1, 1, 0.9f);
        s.BothSides((side, x) => s.Limb("leg" + side, new(x * 0.055f, 0.82f, 0), new(x * 0.075f, 0.72f, 0), 0.1f, 0.115f, bodice).Soft(0.05f));
        // Cuts the round ends of the skirt to a level hem at 0.55 + 0.2 = 0.75. The thighs run
        // through this same space, so they have to be added later.
        s.Box("hips", new(0, 0.55f, 0), new(0.4f, 0.2f, 0.4f), 0, bodice).Carving().Hard();
        s.Box("chest", new(0, 1.2f, 0), new(0.12f, 0.06f, 0.2f), 0.03f, shirt).Painting().Hard();

        s.Detail(0.008f, () =>
        {
            s.Ring("spine", new(0, 0.915f, 0), 0.1f, 0.016f, leather).Squashed(1, 1.3f, 0.87f).Hard();
            s.Ball("spine", new(0, 0.915f, 0.1f), 0.026f, gold).Squashed(1, 1, 0.5f).Hard().Shining();
        });
        PostBag(s);
    }

    /// <summary>
    /// The bag and its flap share a tilt of 12, as does the letter, so they lean as one. The clasp
    /// is a ball placed by hand on the tilted front and must be moved with them.
    /// </summary>
    static void PostBag(Sculptor s) => s.Detail(0.008f, () =>
    {
        s.Box("hips", new(0.19f, 0.8f, 0.02f), new(0.036f, 0.085f, 0.11f), 0.03f, 0x9A6234).Turned(0, 0, 12).Hard();
        s.Box("hips", new(0.195f, 0.85f, 0.02f), new(0.036f, 0.042f, 0.115f), 0.02f, leather).Turned(0, 0, 12).Hard();
        s.Ball("hips", new(0.238f, 0.825f, 0.02f), 0.018f, gold).Hard().Shining();
        s.Box("hips", new(0.175f, 0.9f, 0.075f), new(0.008f, 0.045f, 0.05f), 0.004f, paper).Turned(24, 0, 12).Hard();
    });

    static void Legs(Sculptor s) => s.BothSides((side, x) =>
    {
        s.Limb("leg" + side, new(x * 0.075f, 0.78f, 0), new(x * 0.09f, 0.48f, 0.01f), 0.08f, 0.058f, trousers).Hard(0.01f);
        s.Limb("shin" + side, new(x * 0.09f, 0.46f, 0.01f), new(x * 0.095f, 0.14f, 0), 0.058f, 0.045f, trousers).Soft(0.03f);
        s.Limb("shin" + side, new(x * 0.09f, 0.42f, 0.005f), new(x * 0.095f, 0.13f, 0), 0.066f, 0.05f, leather).Soft(0.01f);
        s.Limb("foot" + side, new(x * 0.095f, 0.06f, -0.015f), new(x * 0.1f, 0.052f, 0.1f), 0.057f, 0.052f, leather).Soft(0.03f);
        // Shaves the boot flat at y = 0, so that she stands on a sole and not on a rounded limb.
        s.Box("foot" + side, new(x * 0.1f, -0.08f, 0.05f), new(0.2f, 0.08f, 0.3f), 0, leather).Carving().Hard();
        s.Detail(0.01f, () => s.Ring("shin" + side, new(x * 0.09f, 0.43f, 0.007f), 0.058f, 0.018f, fur).Squashed(1, 1.4f, 1).Soft(0.01f));
    });

    static void Arms(Sculptor s) => s.BothSides((side, x) =>
    {
        // The second argument is the distance down the arm from the shoulder. The forearm begins
        // at 0.21, which is UpperArm in the build, so a longer upper arm needs new distances here.
        s.Limb("arm" + side, build.Arm(x, 0), build.Arm(x, 0.2f), 0.06f, 0.05f, shirt).Soft(0.05f);
        s.Limb("fore" + side, build.Arm(x, 0.21f), build.Arm(x, 0.4f), 0.05f, 0.038f, shirt).Soft(0.02f);
        s.Detail(0.009f, () => s.Limb("fore" + side, build.Arm(x, 0.26f), build.Arm(x, 0.39f), 0.055f, 0.044f, leather).Soft(0.01f));
        build.Hand(s, side, x, 0.22f, skin);
    });

    static void Head(Sculptor s)
    {
        s.Limb("neck", new(0, 1.2f, -0.02f), new(0, 1.37f, -0.015f), 0.044f, 0.04f, skin).Soft(0.03f);
        s.Ball("head", new(0, 1.52f, -0.005f), 0.155f, skin).Squashed(0.96f, 1, 1).Soft(0.015f);
        s.Limb("head", new(0, 1.45f, 0.035f), new(0, 1.4f, 0.065f), 0.112f, 0.066f, skin).Soft(0.04f);
        s.Ball("head", new(0, 1.365f, 0.095f), 0.028f, skin).Soft(0.05f);
        s.BothSides((_, x) =>
        {
            s.Ball("head", new(x * 0.064f, 1.435f, 0.088f), 0.046f, skin).Soft(0.05f);
            s.Ball("head", new(x * 0.085f, 1.42f, 0.125f), 0.03f, blush).Painting().Soft(0.05f);
        });
        s.Ball("head", new(0, 1.453f, 0.157f), 0.016f, skin).Soft(0.03f);
    }

    static void Hair(Sculptor s) => s.Detail(0.01f, () =>
    {
        s.Ball("head", new(0, 1.54f, -0.03f), 0.163f, hair).Squashed(1, 1, 1).Soft(0.03f);
        s.Ball("head", new(0, 1.44f, -0.06f), 0.12f, hair).Soft(0.05f);
        // Opens the hair for the face. It reaches only the hair in this Detail; among the shapes
        // of the head it would hollow out the face. The strands come after it and so are not cut.
        s.Ball("head", new(0, 1.455f, 0.165f), 0.145f, hair).Squashed(1, 1.1f, 0.9f).Carving().Soft(0.03f);
        // Parted in the middle, drawn back over the ears.
        s.BothSides((_, x) =>
        {
            s.Strand("head", new(x * 0.02f, 1.655f, 0.06f), new(x * 0.15f, 1.69f, 0.13f), new(x * 0.14f, 1.45f, 0.02f), 0.05f, 0.035f, hair).Soft(0.025f);
            s.Strand("head", new(x * 0.03f, 1.66f, -0.03f), new(x * 0.2f, 1.66f, 0.0f), new(x * 0.09f, 1.39f, -0.1f), 0.06f, 0.05f, hair).Soft(0.025f);
            s.Strand("head", new(x * 0.125f, 1.53f, 0.1f), new(x * 0.17f, 1.44f, 0.14f), new(x * 0.125f, 1.32f, 0.11f), 0.022f, 0.009f, hair).Soft(0.01f);
        });
        // Gathers the hair to where the braid begins, near 0.11, 1.3, -0.11. This strand turns
        // with the head and the braid with the chest, so the two ends must overlap.
        s.Strand("head", new(0, 1.42f, -0.14f), new(0.05f, 1.33f, -0.17f), new(0.12f, 1.3f, -0.1f), 0.06f, 0.05f, hair).Soft(0.02f);
    });

    // The braid comes forward over the right shoulder.
    static void Braid(Sculptor s) => s.Detail(0.01f, () =>
    {
        const int knots = 11;
        for (var i = 0; i < knots; i++)
        {
            var t = i / (knots - 1f);
            var (from, towards, to) = (new Vector3(0.11f, 1.3f, -0.11f), new Vector3(0.2f, 1.3f, 0.1f), new Vector3(0.095f, 0.98f, 0.165f));
            // A point on a quadratic curve, found by blending twice. At t = 0 it is the nape and
            // at t = 1 the end on her chest; halfway it is about 0.151, 1.22, 0.064, pulled
            // towards the middle point without touching it. The tie and tuft below are placed by
            // hand under the last knot.
            var at = Vector3.Lerp(Vector3.Lerp(from, towards, t), Vector3.Lerp(towards, to, t), t);
            s.Ball("chest", at, 0.05f - 0.017f * t, hair).Squashed(1.15f, 0.8f, 1).Turned(0, 0, i % 2 == 0 ? 28 : -28).Soft(0.006f);
        }
        s.Ball("chest", new(0.095f, 0.955f, 0.165f), 0.026f, gold).Hard().Shining();
        s.Limb("chest", new(0.095f, 0.94f, 0.165f), new(0.095f, 0.87f, 0.16f), 0.028f, 0.009f, hair).Soft(0.006f);
    });

    static void Cloak(Sculptor s)
    {
        s.Detail(0.012f, () =>
        {
            s.Limb("cloth", new(0, 1.08f, -0.04f), new(0, 0.36f, -0.13f), 0.15f, 0.27f, cloak).Squashed(1.15f, 1, 0.8f).Soft(0.02f);
            // Five folds, fanned out from the middle one. The squared term bends the hem round
            // her: the middle fold ends at z -0.34, the outer two at -0.24.
            for (var fold = -2; fold <= 2; fold++)
                s.Limb("cloth", new(fold * 0.045f, 1.05f, -0.15f + MathF.Abs(fold) * 0.012f), new(fold * 0.125f, 0.4f, -0.34f + fold * fold * 0.025f), 0.012f, 0.045f, cloak).Soft(0.03f);
            // Only its back half is left, as thick as cloth.
            s.Limb("cloth", new(0, 1.06f, 0.06f), new(0, 0.32f, -0.01f), 0.16f, 0.31f, lining).Squashed(1.15f, 1, 0.8f).Carving().Soft(0.01f);
            s.Box("cloth", new(0, 0.2f, 0), new(1, 0.24f, 1), 0, lining).Carving().Hard();
        });
        // A Detail of its own, because the carving above would bite into the collar and clasp.
        s.Detail(0.011f, () =>
        {
            s.Strand("chest", new(-0.12f, 1.21f, -0.05f), new(0, 1.02f, -0.3f), new(0.12f, 1.21f, -0.05f), 0.055f, 0.055f, cloak).Soft(0.02f);
            s.Ring("chest", new(0, 1.215f, -0.01f), 0.1f, 0.036f, fur).Turned(14, 0, 0).Squashed(1.15f, 1, 1).Soft(0.01f);
            s.Ball("chest", new(0.0f, 1.185f, 0.105f), 0.024f, gold).Squashed(1, 1, 0.6f).Hard().Shining();
        });
    }
}
