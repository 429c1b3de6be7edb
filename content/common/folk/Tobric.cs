/*
 * Models one character and his fishing rod, and puts him into a scene standing or fishing. Bust
 * serves portraits and takes a mood; Figure calls it without one, then adds the cloth bone and
 * Legs. Create and Fishing differ only in the state given to InState, which builds the body, hangs
 * the rod on it if he fishes, and hands the body's animator to the game's own Tobric component.
 * Bones come before shapes, and paint after what it colours.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Wyrmbinder.Dialog;
using static Wyrmbinder.Tobric;

namespace Content;

/// <summary>A fisherman without a boat: round, striped, in a yellow rain hat from which a herring looks out.</summary>
public static class Tobric
{
    /// <summary>
    /// Hands are placed by the same build as the sleeves, so a change to the arms carries both
    /// along.
    /// </summary>
    static readonly Build build = new() { ArmsAtEase = 22 };
    static readonly Colour skin = 0xC98558, nose = 0xC05A44, beard = 0xC8642A, wool = 0xE8E2D0, stripes = 0x1F5C86, oilskin = 0xE8B422, herring = 0x7FB6C8, trousers = 0x4A5668, braces = 0x7A3A24;

    /// <summary>
    /// Reads skin at once, so the colours must stay above it. The mouth at 1.432 has to clear the
    /// beard, whose lowest tuft is centred at 1.325.
    /// </summary>
    public static readonly Features Features = new(skin, Iris: 0x2A7A80, Brows: 0x9A4218) { BrowThickness = 0.015f, EyeSize = 0.035f, MouthHeight = 1.432f, MouthWidth = 0.046f };

    public static readonly Sculpt Figure = new("tobric", cell: 0.013f, triangles: 4100, s =>
    {
        Bust(s, mood: null);
        // Others have a cape or a cap that swings.
        s.Bone("cloth", "head", new(0, 1.66f, -0.18f));
        Legs(s);
    });

    /// <summary>
    /// A sculpt of its own, so that he can be shown without it. Its origin lies within the handle,
    /// where the hand closes around it.
    /// </summary>
    public static readonly Sculpt Rod = new("tobric-rod", cell: 0.012f, triangles: 120, s =>
    {
        s.Limb("root", new(0, -0.25f, 0), new(0, 0.4f, 0), 0.022f, 0.018f, 0x8A5A30).Hard();
        // Goes on where the handle ends, at 0.4, and bends 0.28 to the front at the tip.
        s.Strand("root", new(0, 0.4f, 0), new(0, 1.5f, 0), new(0, 2.1f, 0.28f), 0.015f, 0.006f, 0xC89858).Hard();
    });

    /// <summary>He stands about, and now and then looks at the sea.</summary>
    public static SceneObject Create(Vector3 at = default, float yaw = 0, string name = "Tobric") => InState(at, yaw, name, States.IDLE);

    /// <summary>He sits on something that is 0.45 m high, with a rod. The place is the ground below it.</summary>
    public static SceneObject Fishing(Vector3 at, float yaw = 0, string name = "Tobric") => InState(at, yaw, name, States.FISHING);

    /// <summary>All of him that a portrait shows.</summary>
    public static void Bust(Sculptor s, DialogMoodTypes? mood)
    {
        build.Bones(s);
        Folk.Chest(s, wool, belly: 0.19f);
        Folk.Sleeves(s, build, wool, shoulder: 0.08f, wrist: 0.06f);
        // Wider and deeper than the chest, so that the stripes run all the way round; as paint
        // they need the wool first.
        foreach (var height in (float[])[1.05f, 1.14f, 1.23f]) s.Box("chest", new(0, height, 0), new(0.5f, 0.022f, 0.4f), 0, stripes).Painting().Hard();
        Folk.Head(s, skin, jowls: 1.2f);
        Features.Show(s, mood);
        Folk.Nose(s, length: 0.025f, tip: 0.034f, skin, nose);
        // From ear to ear, below the chin.
        s.Detail(0.01f, () =>
        {
            // Eleven tufts, evenly spaced over an arc from -1.45 to 1.45 radians.
            for (var tuft = -5; tuft <= 5; tuft++)
            {
                // SinCos gives the sine first: across runs from side to side, and down is 1 below
                // the chin and nearly 0 at the ears.
                var (across, down) = MathF.SinCos(tuft * 0.29f);
                // The middle tuft, with down = 1, sits at 1.5 - 0.175 = 1.325 with radius 0.052.
                // The outermost has down = 0.12 and sits at about 1.48 with radius 0.038, so the
                // beard thins out towards the ears.
                s.Ball("head", new(0.158f * across, 1.5f - 0.175f * down, 0.02f + 0.06f * down), 0.036f + 0.016f * down, beard).Soft(0.015f);
            }
        });
        Hat(s);
    }

    /// <summary>
    /// The body is kept in a variable because the rod needs one of its bones before the whole is
    /// put together.
    /// </summary>
    static SceneObject InState(Vector3 at, float yaw, string name, States state)
    {
        var figure = new Animator { States = TobricMoves.All, OverlayBones = ["chest"] };
        var body = new SceneObject("tobric") { new ModelView(Figure), figure, new Talker { Who = DialogPortraitTypes.TOBRIC, Idle = "Tobric_Idle" }, ToolInHand.Create() };
        // Hung on the right hand, so that it follows the arm in every clip. This is settled once,
        // by the state he is created with.
        if (state == States.FISHING) body.Place("handR", new(0, -0.06f, 0.03f)).Add(new SceneObject("Rod", angles: new(122, 0, 0)) { new ModelView(Rod) });
        return new(name, at, yaw) { new Wyrmbinder.Tobric { TobricAnimator = figure, State = state }, body };
    }

    static void Legs(Sculptor s)
    {
        s.Limb("hips", new(0, 0.92f, 0), new(0, 0.84f, 0), 0.18f, 0.165f, trousers).Soft(0.03f).Squashed(1, 1, 0.9f);
        s.BothSides((side, x) =>
        {
            s.Limb("leg" + side, new(x * 0.09f, 0.8f, 0), new(x * 0.11f, 0.5f, 0.01f), 0.108f, 0.084f, trousers).Soft(0.04f);
            // Wider than the trouser leg that ends above it, 0.092 against 0.084, and hard, so
            // that the top of the boot shows as an edge.
            s.Limb("shin" + side, new(x * 0.11f, 0.42f, 0.01f), new(x * 0.12f, 0.12f, 0), 0.092f, 0.08f, oilskin).Hard().Shining(0.4f);
            s.Limb("foot" + side, new(x * 0.12f, 0.075f, -0.02f), new(x * 0.135f, 0.068f, 0.13f), 0.076f, 0.074f, oilskin).Soft(0.012f).Shining(0.4f);
            s.Limb("hand" + side, build.Arm(x, 0.45f), build.Arm(x, 0.52f, 0.01f), 0.044f, 0.05f, skin).Hard();
            s.Limb("hand" + side, build.Arm(x, 0.46f, 0.01f, 0.03f), build.Arm(x, 0.5f, 0.03f, 0.065f), 0.021f, 0.019f, skin).Hard();
        });
        // Braces, and a knife that has only ever met fish.
        s.Detail(0.009f, () =>
        {
            // Painted over the stripes, which works only because Figure calls Legs after Bust. A
            // portrait made from Bust alone has no braces.
            s.BothSides((_, x) => s.Box("chest", new(x * 0.1f, 1.06f, 0.1f), new(0.016f, 0.2f, 0.16f), 0, braces).Painting().Hard());
            s.Limb("hips", new(0.17f, 0.92f, 0.06f), new(0.2f, 0.72f, 0.07f), 0.024f, 0.016f, braces).Hard();
        });
    }

    static void Hat(Sculptor s)
    {
        s.Detail(0.01f, () =>
        {
            s.Ball("head", new(0, 1.69f, -0.03f), 0.155f, oilskin).Squashed(1, 0.8f, 1).Soft(0.02f).Shining(0.4f);
            // A ball pressed to a tenth makes the brim, 0.25 × 0.1 = 0.025 thick to either side,
            // and the turn of -24 tilts it.
            s.Ball("head", new(0, 1.645f, -0.06f), 0.25f, oilskin).Squashed(0.95f, 0.1f, 1.05f).Turned(-24, 0, 0).Soft(0.02f).Shining(0.4f);
        });
        s.Detail(0.006f, () =>
        {
            // Starts just inside the crown, so the fish seems to come out of it. Its two parts
            // meet at 1.82 with the same radius of 0.034, and nothing shows of the seam.
            s.Limb("head", new(0.13f, 1.72f, 0.03f), new(0.19f, 1.82f, 0.03f), 0.022f, 0.034f, herring).Soft(0.01f).Shining();
            s.Limb("head", new(0.19f, 1.82f, 0.03f), new(0.22f, 1.87f, 0.03f), 0.034f, 0.01f, herring).Soft(0.01f).Shining();
            // One eye only, 0.025 in front of the middle of the fish, so that it comes through the
            // skin on the side that faces forward.
            s.Ball("head", new(0.198f, 1.838f, 0.055f), 0.009f, 0x17131A).Hard();
        });
    }
}
