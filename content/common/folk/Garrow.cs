/*
 * Models one character and puts him into a scene, as a bust that a portrait can use alone with a
 * mood, and legs that only the full figure gets. Create stands him on the given place. Perched
 * takes the height of the seat instead and sets the figure 0.74 lower, because its origin is at
 * the feet. Both go through InState, which ties the game's own Garrow component to the animator on
 * the body. Later shapes paint over earlier ones, so their order counts.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Wyrmbinder.Dialog;
using static Wyrmbinder.Garrow;

namespace Content;

/// <summary>A siege engineer: goggles, a bow tie, an exact moustache, and what the last experiment has left of his hair.</summary>
public static class Garrow
{
    static readonly Build build = new();
    /// <summary>
    /// Features reads skin and singed while it is being set, so these have to be declared before
    /// it.
    /// </summary>
    static readonly Colour skin = 0xA86E4C, nose = 0x96543E, soot = 0x54403A, hair = 0xB8B4B0, singed = 0x2A2428, shirt = 0xD8D2C4, apron = 0x4E3626,
        brass = 0xD49A34, glass = 0x7FD8C8, tie = 0xB8322D, trousers = 0x3A3F4C, boots = 0x2E2624, gloves = 0x6A5A3E;

    public static readonly Features Features = new(skin, Iris: 0x4A3020, Brows: singed) { Lids = 0.3f, MouthHeight = 1.422f, MouthWidth = 0.036f, Lips = 0x4A1C1A };

    /// <summary>
    /// One sculpt for all copies of him; InState only makes new views of it.
    /// </summary>
    public static readonly Sculpt Figure = new("garrow", cell: 0.013f, triangles: 4800, s =>
    {
        // Goes first, since it makes the bones: both the cloth bone, which hangs on the head, and
        // the legs need them.
        Bust(s, mood: null);
        // Others have a cape or a cap that swings.
        s.Bone("cloth", "head", new(0, 1.66f, -0.18f));
        Legs(s);
    });

    /// <summary>He sits on something that is far too high up, and beats about him with one arm.</summary>
    public static SceneObject Perched(Vector3 at, float yaw, string name) => InState(at - new Vector3(0, 0.74f, 0), yaw, name, States.SCARED);

    public static SceneObject Create(Vector3 at = default, float yaw = 0, string name = "Garrow") => InState(at, yaw, name, States.IDLE);

    /// <summary>All of him that a portrait shows.</summary>
    public static void Bust(Sculptor s, DialogMoodTypes? mood)
    {
        build.Bones(s);
        Folk.Chest(s, shirt, belly: 0.115f);
        Folk.Sleeves(s, build, shirt, shoulder: 0.062f, wrist: 0.048f);
        // The bib is no shape of its own but paint on the shirt, so it has to follow the chest and
        // the sleeves. The straps after it reach 0.3 in depth and so mark his back too.
        s.Box("chest", new(0, 1.02f, 0.15f), new(0.12f, 0.16f, 0.15f), 0.02f, apron).Painting().Hard();
        s.BothSides((_, x) => s.Box("chest", new(x * 0.105f, 1.2f, 0), new(0.018f, 0.12f, 0.3f), 0, apron).Painting().Hard());
        Folk.Head(s, skin, jowls: 0.88f);
        // On one side only, and before the face, so that it darkens skin and leaves the eyes, nose
        // and moustache alone.
        s.Ball("head", new(0.1f, 1.47f, 0.11f), 0.032f, soot).Painting().Soft(0.04f);
        Features.Show(s, mood);
        Folk.Nose(s, length: 0.04f, tip: 0.018f, skin, nose);
        s.Detail(0.005f, () => s.BothSides((_, x) =>
        {
            // Tapers from 0.015 to 0.004, finer than the figure's cell of 0.013, hence the detail
            // of 0.005 around it.
            s.Strand("head", new(x * 0.012f, 1.468f, 0.156f), new(x * 0.1f, 1.44f, 0.165f), new(x * 0.125f, 1.5f, 0.15f), 0.015f, 0.004f, hair).Hard();
            // Widens from 0.014 in the middle to 0.034 outside; with its mirror image that makes a
            // bow.
            s.Limb("chest", new(0, 1.265f, 0.1f), new(x * 0.06f, 1.265f, 0.1f), 0.014f, 0.034f, tie).Squashed(1, 1, 0.6f).Hard();
        }));
        Hair(s);
        Goggles(s);
    }

    /// <summary>
    /// Decides nothing by itself: the state goes unchanged to the Garrow component.
    /// </summary>
    static SceneObject InState(Vector3 at, float yaw, string name, States state)
    {
        // The same animator is handed to the Garrow component and put beside the model. With two
        // of them the component would move nothing that can be seen.
        var figure = new Animator { States = GarrowMoves.All, OverlayBones = ["chest"] };
        return new(name, at, yaw)
        {
            new Wyrmbinder.Garrow { Anim = figure, State = state },
            new SceneObject("garrow") { new ModelView(Figure), figure, new Talker { Who = DialogPortraitTypes.GARROW, Idle = "Garrow_Idle" }, ToolInHand.Create() },
        };
    }

    // An apron down to the knees, with a burn hole, and boots that have been near things.
    static void Legs(Sculptor s)
    {
        s.Limb("hips", new(0, 0.9f, 0), new(0, 0.84f, 0), 0.12f, 0.125f, trousers).Soft(0.03f).Squashed(1, 1, 0.9f);
        s.BothSides((side, x) =>
        {
            // Thigh and shin meet near 0.47 but hang on different bones, so that the knee can bend
            // there.
            s.Limb("leg" + side, new(x * 0.08f, 0.8f, 0), new(x * 0.11f, 0.48f, 0.01f), 0.088f, 0.064f, trousers).Soft(0.03f);
            s.Limb("shin" + side, new(x * 0.11f, 0.46f, 0.01f), new(x * 0.12f, 0.14f, 0), 0.064f, 0.058f, trousers).Soft(0.03f);
            s.Limb("shin" + side, new(x * 0.115f, 0.26f, 0), new(x * 0.12f, 0.12f, 0), 0.074f, 0.068f, boots).Hard(0.01f);
            s.Limb("foot" + side, new(x * 0.12f, 0.07f, -0.02f), new(x * 0.135f, 0.062f, 0.14f), 0.07f, 0.064f, boots).Soft(0.012f);
            s.Limb("hand" + side, build.Arm(x, 0.45f), build.Arm(x, 0.52f, 0.01f), 0.042f, 0.046f, gloves).Hard();
            s.Limb("hand" + side, build.Arm(x, 0.46f, 0.01f, 0.03f), build.Arm(x, 0.5f, 0.03f, 0.06f), 0.02f, 0.018f, gloves).Hard();
        });
        s.Detail(0.009f, () =>
        {
            // Hangs on the hips alone, as one flat piece, and does not follow the legs. Squashing
            // leaves it about 0.115 × 0.32 = 0.037 deep to either side at the top.
            s.Strand("hips", new(0, 0.98f, 0.088f), new(0, 0.84f, 0.1f), new(0, 0.66f, 0.088f), 0.115f, 0.13f, apron).Squashed(1, 1, 0.32f).Hard();
            s.Ring("spine", new(0, 0.95f, 0), 0.125f, 0.016f, brass).Squashed(1, 1.2f, 0.92f).Hard().Shining(0.5f);
            s.Limb("spine", new(-0.1f, 0.95f, 0.09f), new(-0.15f, 0.74f, 0.1f), 0.014f, 0.02f, brass).Hard().Shining();
        });
    }

    static void Hair(Sculptor s) => s.Detail(0.009f, () => s.BothSides((_, x) =>
    {
        // Four tufts on each side, eight in all. They share one root at 1.6 and fan out to the
        // points listed here, so a new pair of numbers is a new tuft on both sides.
        foreach (var (outward, height) in ((float, float)[])[(0.25f, 1.53f), (0.29f, 1.63f), (0.26f, 1.73f), (0.18f, 1.79f)])
        {
            s.Limb("head", new(x * 0.13f, 1.6f, -0.05f), new(x * outward, height, -0.06f), 0.055f, 0.012f, hair).Soft(0.015f);
            // Scorches the tip that was just made: the ball of 0.036 covers the end, which is only
            // 0.012 thick, and the root stays grey.
            s.Ball("head", new(x * outward, height, -0.06f), 0.036f, singed).Painting().Soft(0.03f);
        }
    }));

    static void Goggles(Sculptor s) => s.Detail(0.006f, () =>
    {
        // The strap leans back by 18, with its front high on the forehead, where the glasses sit
        // at 1.705.
        s.Ring("head", new(0, 1.655f, -0.03f), 0.142f, 0.012f, apron).Squashed(1, 1.6f, 1).Turned(-18, 0, 0).Hard();
        s.BothSides((_, x) =>
        {
            // Rim and lens share centre and turn, and must be changed together. The 14 is mirrored
            // by x, so the two glasses face slightly apart.
            s.Ring("head", new(x * 0.056f, 1.705f, 0.115f), 0.042f, 0.013f, brass).Turned(55, x * 14, 0).Hard().Shining();
            // At 0.04 the lens reaches into the rim, whose middle line is at 0.042, so no slit
            // shows between them.
            s.Ball("head", new(x * 0.056f, 1.705f, 0.115f), 0.04f, glass).Squashed(1, 0.35f, 1).Turned(55, x * 14, 0).Hard().Shining(1).Glowing(0.2f);
        });
    });
}
