using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content.Frisel;

/// <summary>The door of Frisel's hall: two leaves of stone under a horned lintel, with a seal on either side.</summary>
public static class HallDoor
{
    const float Half = 3.3f, Height = 8;

    static readonly Colour stone = 0x6A6E86, darkStone = 0x4E546C, leaf = 0x3C5478, ice = 0x86D8F2, gold = 0xD9A02E,
        goblinGreen = 0x9CE83A, wolfViolet = 0xB888FF;

    /// <summary>Both face +z.</summary>
    public static readonly Sculpt Frame = new("hall-frame", cell: 0.18f, triangles: 1700, s =>
    {
        s.BothSides((_, x) =>
        {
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
        s.Detail(0.07f, () => s.BothSides((_, x) => Sign(s, Seal(x), x, 0x23283A, glow: 0)));
    });

    public static readonly Sculpt Leaves = new("hall-door", cell: 0.1f, triangles: 900, s =>
    {
        s.Bone("root", null, default);
        s.BothSides((side, x) =>
        {
            var bone = "leaf" + side;
            s.Bone(bone, "root", new(x * Half, 0, 0));
            s.Box(bone, new(x * Half / 2, Height / 2, 0), new(Half / 2 - 0.03f, Height / 2, 0.35f), 0.1f, leaf).Hard();
            foreach (var y in (float[])[1.2f, 6.6f])
                s.Box(bone, new(x * Half * 0.55f, y, 0), new(Half * 0.42f, 0.24f, 0.44f), 0.08f, gold).Hard().Shining(0.4f);
            s.Ring(bone, new(x * 0.8f, 3.6f, 0.46f), 0.5f, 0.1f, gold).Turned(90, 0, 0).Hard().Shining();
        });
    });

    /// <summary>The signs of the two who wear the seals, alight.</summary>
    public static readonly Sculpt GoblinSign = new("seal-goblin", cell: 0.06f, triangles: 220,
        s => Sign(s, default, 1, goblinGreen, glow: 1));
    public static readonly Sculpt WolfSign = new("seal-wolf", cell: 0.06f, triangles: 220, s => Sign(s, default, -1, wolfViolet, glow: 1));

    static readonly AnimatorStates states = new()
    {
        ["shut"] = new Clip("shut", length: 1) { new Key(0) },
        ["open"] = new Clip("open", length: 3.2f) { new Key(0), Ajar(0.5f, 4), Ajar(0.9f, 4), Ajar(3.2f, 98) },
    };

    /// <param name="door">In its middle, looking into the hall.</param>
    public static SceneObject Door(Spot door, bool isOpen) =>
        new("fri_door", door.OnGround(), door.Yaw + 180, tag: "Rock", layer: WorldCamera.GroundLayer)
    {
        new ModelView(Leaves),
        new Animator { States = states, Begins = isOpen ? "open" : "shut", Breathing = 0 },
        new BoxCollider { Size = new(2 * Half + 1, Height, 0.8f), Centre = new(0, Height / 2, 0), Enabled = !isOpen },
    };

    public static SceneObject GoblinLight(Spot door) => Light("goblin_light", door, 1, GoblinSign, goblinGreen);

    public static SceneObject WolfLight(Spot door) => Light("wolf_light", door, -1, WolfSign, wolfViolet);

    static SceneObject Light(string name, Spot door, float side, Sculpt sign, Colour colour) =>
        new(name, door.OnGround() + Vector3.Transform(Seal(side) + Vector3.UnitZ * 0.18f, Angles.Turn(door.Yaw + 180)), door.Yaw + 180,
            scale: new(1.05f))
        {
            new ModelView(sign) { CastsShadow = false, IsLookedAt = true },
            new SceneObject("Light", at: new(0, 0, 1.2f)) { new Lamp { Colour = colour, Strength = 2, Reach = 6 } },
        };

    static Vector3 Seal(float side) => new(side * (Half + 1.7f), 4.2f, 1.5f);

    static Key Ajar(float at, float degrees) => new(at) { ["leafL"] = new(0, degrees, 0), ["leafR"] = new(0, -degrees, 0) };

    // A head with its ears to the sides is the goblin, one with its ears up the wolf.
    static void Sign(Sculptor s, Vector3 at, float side, Colour colour, float glow)
    {
        var ear = side > 0 ? new Vector3(0.78f, 0.25f, 0) : new Vector3(0.4f, 0.7f, 0);
        s.Limb("root", at, at - Vector3.UnitY * (side > 0 ? 0.1f : 0.5f), 0.4f, side > 0 ? 0.36f : 0.14f, colour)
            .Squashed(1, 1, 0.4f).Hard().Glowing(glow);
        s.BothSides((_, x) => s.Limb("root", at + new Vector3(x * 0.22f, 0.1f, 0), at + ear with { X = x * ear.X }, 0.2f, 0.04f,
            colour).Squashed(1, 1, 0.6f).Hard().Glowing(glow));
    }
}
