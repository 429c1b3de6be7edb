/*
 * Builds the hall's door from a fixed Frame and a pair of hinged Leaves, and the two signs that
 * light up on the seals beside it. Door makes the scene object with the leaves, an animator that
 * begins shut or open, and a collider that is enabled only if the door is built shut. GoblinLight
 * and WolfLight go through Light, which puts a glowing sign and a lamp just in front of the dark
 * one in the frame. Seal gives the place of both, so frame and lights agree as long as the frame
 * is turned as the door is, by the yaw plus 180 degrees.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content.Frisel;

/// <summary>The door of Frisel's hall: two leaves of stone under a horned lintel, with a seal on either side.</summary>
public static class HallDoor
{
    /// <summary>
    /// Half is the width of one leaf and half that of the doorway, so the opening is 6.6 wide and 8
    /// high. Frame, leaves, hinges, collider and seals are all measured from these two.
    /// </summary>
    const float Half = 3.3f, Height = 8;

    static readonly Colour stone = 0x6A6E86, darkStone = 0x4E546C, leaf = 0x3C5478, ice = 0x86D8F2, gold = 0xD9A02E,
        goblinGreen = 0x9CE83A, wolfViolet = 0xB888FF;

    /// <summary>Both face +z.</summary>
    public static readonly Sculpt Frame = new("hall-frame", cell: 0.18f, triangles: 1700, s =>
    {
        s.BothSides((_, x) =>
        {
            // Each pillar starts at x 3.3, right at the doorway's edge. Blocks are 2.7 high but
            // only 2.5 apart, so they overlap by 0.2, and the odd ones are slightly smaller, which
            // shows the courses.
            for (var i = 0; i < 4; i++)
                s.Box("root", new(x * (Half + 3), i * 2.5f + 0.4f, 0), new(3 - i % 2 * 0.08f, 1.35f, 1.5f - i % 2 * 0.15f), 0.35f,
                    i % 2 == 0 ? darkStone : stone).Hard();
            s.Strand("root", new(x * 3.5f, 12, 0.6f), new(x * 9.5f, 12.5f, 1), new(x * 8, 19, 1.4f), 1.3f, 0.12f, ice)
                .Hard().Shining().Glowing(0.5f);
            s.Ring("root", Seal(x), 1.05f, 0.2f, gold).Turned(90, 0, 0).Hard().Shining();
        });
        s.Box("root", new(0, Height + 1.5f, 0), new(9.6f, 1.5f, 1.8f), 0.5f, darkStone).Hard();
        s.Box("root", new(0, Height + 4.4f, -0.2f), new(6.6f, 1.9f, 1.6f), 1.2f, stone).Hard();
        s.Gem("root", new(0, Height + 3.6f, 1.5f), 1.5f, ice).Squashed(0.6f, 1, 0.4f).Hard().Glowing(0.9f);
        s.Snowed(0.7f);
        // The unlit signs lie exactly where Light later hangs the glowing ones. The sign of x
        // picks the figure: goblin at +x, wolf at -x.
        s.Detail(0.07f, () => s.BothSides((_, x) => Sign(s, Seal(x), x, 0x23283A, glow: 0)));
    });

    public static readonly Sculpt Leaves = new("hall-door", cell: 0.1f, triangles: 4000, s =>
    {
        s.Bone("root", null, default);
        s.BothSides((side, x) =>
        {
            var bone = "leaf" + side;
            // The bone sits on the hinge at the outer edge, so the leaf swings about it. Shapes on
            // the bone are still given in the model's coordinates, where x 0 is the crack between
            // the leaves and Half the hinge.
            s.Bone(bone, "root", new(x * Half, 0, 0));
            s.Box(bone, new(x * Half / 2, Height / 2, 0), new(Half / 2 - 0.03f, Height / 2, 0.35f), 0.1f, leaf).Hard();
            s.Detail(0.07f, () => Boards(s, bone, x));
            s.Detail(0.06f, () =>
            {
                // The disc and the shapes on it straddle the crack, so each leaf draws the whole
                // disc and then cuts away the other leaf's half.
                s.Ball(bone, new(0, 4.95f, 0.36f), 1.75f, 0x6484AC).Squashed(1, 1, 0.15f).Hard();
                s.Limb(bone, new(x * 0.7f, 5.9f, 0.4f), new(x * 1.4f, 4.3f, 0.4f), 0.6f, 0.45f, 0x6484AC).Squashed(1, 1, 0.5f).Soft(0.1f);
                // The box reaches from the far side to 0.03 inside this leaf, the same margin as
                // the leaf's own edge. Without it a piece of disc would stick out over the other
                // leaf and swing along with this one.
                s.Box(bone, new(x * -1.97f, 5, 0.4f), new(2, 3, 2), 0, leaf).Carving().Hard();
            });
            s.Detail(0.05f, () => HisFace(s, bone, x));
            s.Detail(0.05f, () => s.Ring(bone, new(x * 0.85f, 1.95f, 0.62f), 0.42f, 0.09f, gold).Turned(90, 0, 0).Hard().Shining());
        });
    });

    // A frame around stone boards, and hinges that end in a point.
    static void Boards(Sculptor s, string bone, float x)
    {
        foreach (var across in (float[])[0.24f, Half - 0.24f]) s.Box(bone, new(x * across, Height / 2, 0), new(0.2f, Height / 2 - 0.04f, 0.47f), 0.06f, darkStone).Hard();
        foreach (var y in (float[])[0.3f, 2.9f, Height - 0.3f]) s.Box(bone, new(x * Half / 2, y, 0), new(Half / 2 - 0.06f, 0.26f, 0.45f), 0.06f, darkStone).Hard();
        for (var i = 1; i < 4; i++) s.Box(bone, new(x * (0.44f + i * 0.6f), 1.6f, 0), new(0.22f, 1.1f, 0.4f), 0.06f, stone).Hard();
        // One pair of hinge straps sits near the bottom and one near the top. They start at the
        // outer edge and taper to a point at x 1.5, with three studs half a metre apart.
        foreach (var y in (float[])[1, 7])
        {
            s.Limb(bone, new(x * (Half - 0.1f), y, 0.44f), new(x * 1.5f, y, 0.44f), 0.26f, 0.08f, gold).Squashed(1, 1, 0.5f).Hard().Shining(0.4f);
            for (var i = 0; i < 3; i++) s.Ball(bone, new(x * (Half - 0.35f - i * 0.5f), y, 0.58f), 0.09f, gold).Hard().Shining();
        }
    }

    // Who lives here looks at whoever knocks. When it opens, half of him goes to each side.
    static void HisFace(Sculptor s, string bone, float x)
    {
        // Half a face is drawn per leaf, with x as the sign that mirrors it. These strands begin a
        // little away from x 0, so nothing here needs cutting at the crack.
        s.Strand(bone, new(x * 0.12f, 5.3f, 0.66f), new(x * 1.2f, 5.5f, 0.85f), new(x * 2, 6.3f, 0.45f), 0.25f, 0.16f, gold).Squashed(1, 1, 0.8f).Hard(0.012f).Shining(0.5f);
        s.Strand(bone, new(x * 1.2f, 6.05f, 0.45f), new(x * 2.9f, 5.7f, 0.6f), new(x * 2.5f, 7.5f, 0.5f), 0.26f, 0.05f, ice).Hard().Shining().Glowing(0.55f);
        s.Gem(bone, new(x * 0.9f, 5, 0.62f), 0.42f, 0xFFC928).Squashed(1.2f, 0.5f, 0.5f).Turned(0, 0, x * 14).Hard().Glowing(1);
        s.Strand(bone, new(x * 0.13f, 5.1f, 0.6f), new(x * 0.16f, 4.6f, 0.95f), new(x * 0.36f, 4.3f, 0.66f), 0.12f, 0.16f, gold).Hard(0.012f).Shining(0.5f);
        s.Strand(bone, new(x * 0.1f, 3.85f, 0.6f), new(x * 1, 3.8f, 0.75f), new(x * 1.7f, 4.7f, 0.42f), 0.16f, 0.1f, gold).Hard(0.012f).Shining(0.5f);
        s.Strand(bone, new(x * 0.72f, 3.8f, 0.6f), new(x * 0.95f, 4.1f, 0.8f), new(x * 0.78f, 4.6f, 0.62f), 0.13f, 0.03f, 0xEFE6CF).Hard().Shining();
        // The i * i terms bend the row upwards at its outer end: the roots begin at 3.7, 3.77,
        // 3.98 and 4.33, following the mouth line above them.
        for (var i = 0; i < 4; i++)
            s.Strand(bone, new(x * (0.15f + i * 0.42f), 3.7f + i * i * 0.07f, 0.4f), new(x * (0.2f + i * 0.5f), 3.4f + i * i * 0.08f, 0.55f), new(x * (0.12f + i * 0.5f), 3.15f + i * i * 0.09f, 0.42f), 0.13f, 0.03f, stone).Hard();
    }

    /// <summary>The signs of the two who wear the seals, alight.</summary>
    public static readonly Sculpt GoblinSign = new("seal-goblin", cell: 0.06f, triangles: 220,
        s => Sign(s, default, 1, goblinGreen, glow: 1));
    public static readonly Sculpt WolfSign = new("seal-wolf", cell: 0.06f, triangles: 220, s => Sign(s, default, -1, wolfViolet, glow: 1));

    /// <summary>
    /// To open, the leaves give 4 degrees in half a second, hold until 0.9 and then swing to 98 at
    /// 3.2, the end of the clip. The clip moves bones alone; the collider that Door sets up keeps
    /// its state.
    /// </summary>
    static readonly AnimatorStates states = new()
    {
        ["shut"] = new Clip("shut", length: 1) { new Key(0) },
        ["open"] = new Clip("open", length: 3.2f) { new Key(0), Ajar(0.5f, 4), Ajar(0.9f, 4), Ajar(3.2f, 98) },
    };

    /// <param name="door">In its middle, looking into the hall.</param>
    public static SceneObject Door(Spot door, bool isOpen) =>
        new("fri_door", door.OnGround(), door.Yaw + 180, tag: "Rock", layer: WorldCamera.GroundLayer)
    {
        new ModelView(Leaves) { IsLookedAt = true },
        new Animator { States = states, Begins = isOpen ? "open" : "shut", Breathing = 0 },
        new BoxCollider { Size = new(2 * Half + 1, Height, 0.8f), Centre = new(0, Height / 2, 0), Enabled = !isOpen },
    };

    public static SceneObject GoblinLight(Spot door) => Light("goblin_light", door, 1, GoblinSign, goblinGreen);

    public static SceneObject WolfLight(Spot door) => Light("wolf_light", door, -1, WolfSign, wolfViolet);

    /// <summary>
    /// Seal is in the frame's coordinates, so it is turned by the door's yaw plus 180 before it is
    /// added to the position. The 0.18 along z and the scale of 1.05 bring the lit sign in front of
    /// the dark one and let it cover that one's edges.
    /// </summary>
    static SceneObject Light(string name, Spot door, float side, Sculpt sign, Colour colour) =>
        new(name, door.OnGround() + Vector3.Transform(Seal(side) + Vector3.UnitZ * 0.18f, Angles.Turn(door.Yaw + 180)), door.Yaw + 180,
            scale: new(1.05f))
        {
            new ModelView(sign) { CastsShadow = false, IsLookedAt = true },
            new SceneObject("Light", at: new(0, 0, 1.2f)) { new Lamp { Colour = colour, Strength = 2, Reach = 6 } },
        };

    /// <summary>
    /// With side 1 this is x 5, height 4.2 and z 1.5, the front face of the larger pillar blocks.
    /// </summary>
    static Vector3 Seal(float side) => new(side * (Half + 1.7f), 4.2f, 1.5f);

    /// <summary>
    /// The names have to match the bones that Leaves makes from "leaf" and the side. Opposite
    /// angles make the two leaves open to the same side of the wall.
    /// </summary>
    static Key Ajar(float at, float degrees) => new(at) { ["leafL"] = new(0, degrees, 0), ["leafR"] = new(0, -degrees, 0) };

    // A head with its ears to the sides is the goblin, one with its ears up the wolf.
    static void Sign(Sculptor s, Vector3 at, float side, Colour colour, float glow)
    {
        // The goblin's ears go 0.78 out and 0.25 up, the wolf's 0.4 out and 0.7 up.
        var ear = side > 0 ? new Vector3(0.78f, 0.25f, 0) : new Vector3(0.4f, 0.7f, 0);
        // The goblin's head is short and stays broad, 0.4 to 0.36; the wolf's runs half a metre
        // down and narrows to 0.14 for a snout.
        s.Limb("root", at, at - Vector3.UnitY * (side > 0 ? 0.1f : 0.5f), 0.4f, side > 0 ? 0.36f : 0.14f, colour)
            .Squashed(1, 1, 0.4f).Hard().Glowing(glow);
        s.BothSides((_, x) => s.Limb("root", at + new Vector3(x * 0.22f, 0.1f, 0), at + ear with { X = x * ear.X }, 0.2f, 0.04f,
            colour).Squashed(1, 1, 0.6f).Hard().Glowing(glow));
    }
}
