/*
 * Makes a door that stands by itself: a frame with a bright panel at its back, and a leaf on a
 * bone of its own. Create puts the model, an animator and a lamp into an object that is inactive
 * at first. The animator begins with Opens, whose keys from Ajar turn the leaf bone.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content;

/// <summary>One of Orvin's, with a mat. It opens as soon as it appears.</summary>
public static class DoorInTheAir
{
    static readonly Colour wood = 0x6A4AA8, darkWood = 0x46307C, gold = 0xF0B840, glow = 0xF8A848, light = 0xFFE9A8;

    /// <summary>Its sill is at the origin. The leaf opens outwards, along +z.</summary>
    public static readonly Sculpt Model = new("door-in-the-air", cell: 0.03f, triangles: 2600, s =>
    {
        s.Bone("root", null, default);
        // The hinge, close to the leaf's edge at x -0.64. Shapes on this bone are still placed in
        // the model's space, as the board with its middle at x 0 shows.
        s.Bone("leaf", "root", new(-0.62f, 0, 0.06f));
        s.BothSides((_, x) => s.Limb("root", new(x * 0.78f, 0, 0), new(x * 0.78f, 1.75f, 0), 0.13f, 0.12f, wood).Hard());
        s.Strand("root", new(-0.78f, 1.72f, 0), new(0, 2.9f, 0), new(0.78f, 1.72f, 0), 0.13f, 0.13f, wood).Hard();
        s.Box("root", Up(-0.08f), new(0.98f, 0.09f, 0.3f), 0.02f, darkWood).Hard();
        // What the other side looks like from here.
        s.Detail(0.03f, () => Arched(s, "root", new(0, 1.1f, -0.07f), new(0.7f, 1.12f, 0.02f), glow).Glowing(0.7f));
        // Its front is at -0.06 + 0.56 * 0.12 = 0.007, just behind the back of the closed leaf at
        // 0.01, so it doesn't poke through.
        s.Detail(0.03f, () => s.Ball("root", new(0, 1.05f, -0.06f), 0.56f, light).Squashed(1, 1.75f, 0.12f).Hard().Glowing(1));
        s.Box("root", new(0, 0.03f, 0.2f), new(0.46f, 0.03f, 0.2f), 0.01f, 0xC8503C).Hard();
        s.Gem("root", new(0, 2.42f, 0.14f), 0.2f, gold).Squashed(1, 1, 0.4f).Hard().Glowing(0.5f);
        s.Detail(0.025f, () => Arched(s, "leaf", new(0, 1.1f, 0.06f), new(0.64f, 1.06f, 0.05f), wood));
        foreach (var y in (float[])[0.45f, 1.35f]) s.Box("leaf", new(0, y, 0.1f), new(0.58f, 0.05f, 0.03f), 0, gold).Hard().Shining();
        s.Ball("leaf", new(0.46f, 0.95f, 0.15f), 0.07f, gold).Hard().Shining();
    });

    /// <summary>A board that fits below the arch of the frame.</summary>
    static Shape Arched(Sculptor s, string bone, Vector3 middle, Vector3 half, Colour colour)
    {
        var board = s.Box(bone, middle, half, 0, colour).Hard();
        s.Strand(bone, new(-1.08f, 1.6f, middle.Z), new(0, 3.4f, middle.Z), new(1.08f, 1.6f, middle.Z), 0.34f, 0.34f, colour).Carving().Hard();
        // The board and not the carving, so that a caller's Glowing goes to the part that is seen.
        return board;
    }

    /// <summary>
    /// The leaf stays shut for 0.7 s, swings out to -118 and settles at -104. Shuts starts from
    /// that same angle, so the two have to change together or the leaf jumps.
    /// </summary>
    static readonly AnimatorStates states = new()
    {
        ["Opens"] = new Clip("opens", length: 1.4f) { new Key(0), Ajar(0.7f, 0), Ajar(1.1f, -118), Ajar(1.4f, -104) },
        ["Shuts"] = new Clip("shuts", length: 0.16f) { Ajar(0, -104), Ajar(0.16f, 0) },
    };

    public static SceneObject Create(Mark sill) => new("Door in the air", sill.At, sill.Yaw, active: false)
    {
        new ModelView(Model), new Animator { States = states, Begins = "Opens", Breathing = 0 },
        new SceneObject("Light", at: new(0, 1.2f, 0.8f)) { new Lamp { Colour = light, Strength = 2.4f, Reach = 6 } },
    };

    static Key Ajar(float at, float degrees) => new(at) { ["leaf"] = new(0, degrees, 0) };
}
