using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>Two tall stones that lean on each other across the way, until all three totems shine.</summary>
public static class MagicStones
{
    static readonly Colour rune = 0x54F0D8;

    public static readonly Sculpt Model = new("magic-stones", cell: 0.1f, triangles: 1500, s =>
    {
        s.Bone("root", null, default);
        s.BothSides((side, x) =>
        {
            var bone = "stone" + side;
            s.Bone(bone, "root", new(x * 3.4f, 0, 0));
            s.Limb(bone, new(x * 2, -0.6f, 0), new(x * 1.15f, 3.6f, 0), 1.7f, 1.25f, SeaRocks.Tones[0]).Squashed(1, 1, 0.7f).Soft(0.1f);
            s.Limb(bone, new(x * 1.15f, 3.6f, 0), new(x * 1.05f, 5.4f, 0), 1.2f, 0.75f, SeaRocks.Tones[2]).Squashed(1, 1, 0.7f).Soft(0.3f);
            foreach (var y in (float[])[1.4f, 3, 4.6f])
                s.Ring(bone, new(x * (1.9f - y * 0.18f), y, 0), 0.45f, 0.09f, rune).Turned(90, 0, 0).Squashed(1, 1, 2.6f).Hard().Glowing(0.8f);
        });
    });

    static readonly AnimatorStates states = new()
    {
        ["MagicStoneClosed"] = new Clip("closed", length: 1) { new Key(0) },
        ["MagicStoneOpen"] = new Clip("open", length: 2.4f) { new Key(0), Apart(0.4f, -2), Apart(1.9f, 66), Apart(2.4f, 62) },
    };

    /// <param name="between">In the middle of the way, looking through.</param>
    public static SceneObject Create(Spot between, bool isOpen) => new("magicStonesDoor", between.OnGround(), between.Yaw, tag: "Rock", layer: WorldCamera.GroundLayer)
    {
        new ModelView(Model),
        new Animator { States = states, Begins = isOpen ? "MagicStoneOpen" : "MagicStoneClosed", Breathing = 0 },
        new BoxCollider { Size = new(8, 8, 1.4f), Centre = Up(3), Enabled = !isOpen },
        new SceneObject("particles", active: false) { EffectKit.Motes(rune, rate: 50, width: 5, speed: 2.5f, size: 0.3f) },
    };

    static Key Apart(float at, float degrees) => new(at) { ["stoneL"] = new(0, 0, degrees), ["stoneR"] = new(0, 0, -degrees) };
}
