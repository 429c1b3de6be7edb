/*
 * Shapes a pair of stone doors and makes them one object that begins shut or open. Model builds
 * the bone names "stoneL" and "stoneR" from the side, and Apart turns the bones by the same names,
 * so these must agree. The clips move only the bones; the box that bars the way is set in Create
 * from isOpen.
 */
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>Two tall stones that stand shut across the way like a gate, until all three totems shine.</summary>
public static class MagicStones
{
    static readonly Colour rune = 0x54F0D8;

    public static readonly Sculpt Model = new("magic-stones", cell: 0.1f, triangles: 1700, s =>
    {
        s.Bone("root", null, default);
        s.BothSides((side, x) =>
        {
            var bone = "stone" + side;
            // The hinge is at the outer edge, so that the stone swings about its side and not its
            // middle. The box in Create is twice this 4.3 wide, 8.6.
            s.Bone(bone, "root", new(x * 4.3f, 0, 0));
            s.Box(bone, new(x * 2.2f, 2.6f, 0), new(1.95f, 3.4f, 0.62f), 0.5f, SeaRocks.Tones[0]).Turned(0, 0, x * 2).Soft(0.1f);
            s.Limb(bone, new(x * 2.5f, 5.6f, 0), new(x * 1.5f, 7.1f, 0), 1.25f, 0.6f, SeaRocks.Tones[2]).Squashed(1, 1, 0.55f).Soft(0.25f);
            s.Box(bone, new(x * 2.3f, 0.3f, 0), new(1.9f, 0.5f, 0.85f), 0.35f, SeaRocks.Tones[1]).Soft(0.1f);
            // Half of a wave on each, which only meet while they are shut.
            foreach (var z in (float[])[-1, 1])
            {
                // 0.62 is half the thickness of the stone, so the lines lie on its face, and the
                // loop repeats them on the back.
                s.Strand(bone, new(x * 0.5f, 2.2f, z * 0.62f), new(x * 2.2f, 1.8f, z * 0.62f), new(x * 3.3f, 3.4f, z * 0.62f), 0.11f, 0.08f, rune).Hard().Glowing(0.8f);
                s.Strand(bone, new(x * 0.5f, 3.7f, z * 0.62f), new(x * 2, 3.3f, z * 0.62f), new(x * 2.9f, 4.7f, z * 0.62f), 0.11f, 0.08f, rune).Hard().Glowing(0.8f);
                s.Ball(bone, new(x * 1.7f, 5.3f, z * 0.6f), 0.32f, rune).Squashed(1, 1, 0.5f).Hard().Glowing(0.8f);
            }
        });
    });

    /// <summary>
    /// Opening begins with a tug of 2 degrees the other way, swings to 84 and settles back at 80.
    /// </summary>
    static readonly AnimatorStates states = new()
    {
        ["MagicStoneClosed"] = new Clip("closed", length: 1) { new Key(0) },
        ["MagicStoneOpen"] = new Clip("open", length: 2.4f) { new Key(0), Apart(0.4f, -2), Apart(1.9f, 84), Apart(2.4f, 80) },
    };

    /// <param name="between">In the middle of the way, looking through.</param>
    public static SceneObject Create(Spot between, bool isOpen) => new("magicStonesDoor", between.OnGround(), between.Yaw, tag: "Rock", layer: WorldCamera.GroundLayer)
    {
        new ModelView(Model),
        new Animator { States = states, Begins = isOpen ? "MagicStoneOpen" : "MagicStoneClosed", Breathing = 0 },
        new BoxCollider { Size = new(8.6f, 8, 1.4f), Centre = Up(3), Enabled = !isOpen },
        new SceneObject("particles", active: false) { EffectKit.Motes(rune, rate: 50, width: 5, speed: 2.5f, size: 0.3f) },
    };

    /// <summary>
    /// The opposite signs mirror the turn, so that both stones swing to the same side of the way.
    /// </summary>
    static Key Apart(float at, float degrees) => new(at) { ["stoneL"] = new(0, degrees, 0), ["stoneR"] = new(0, -degrees, 0) };
}
