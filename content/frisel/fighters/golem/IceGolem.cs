using System.Numerics;
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>Blocks of old ice around a cold light, put together by nobody. It has the great beast's bones, and so its movements.</summary>
public static class IceGolem
{
    static readonly Colour ice = 0x7DB4DA, oldIce = 0x4C84B4, deepIce = 0x2E5A88, rock = 0x3E485C, snow = 0xF1F6FC, glow = 0x7DF3FF;

    static readonly Build build = new()
    {
        Hips = 1.45f, Waist = 1.75f, Chest = 2.15f, Neck = new(0, 2.7f, 0.2f), Head = new(0, 2.75f, 0.35f),
        Shoulder = new(1.02f, 2.62f, 0), UpperArm = 0.9f, Forearm = 0.9f, ArmsSpread = 50, ArmsAtEase = 22,
        Leg = new(0.42f, 1.32f, -0.05f), Knee = new(0.5f, 0.8f, 0.05f), Ankle = new(0.52f, 0.25f, -0.05f),
    };

    public static readonly Sculpt Figure = new("ice-golem", cell: 0.045f, triangles: 4500, s =>
    {
        build.Bones(s);
        s.Bone("jaw", "head", new(0, 2.62f, 0.6f));
        Body(s);
        Arms(s);
        Legs(s);
        Head(s);
        // Snow lies wherever it can.
        s.Ball("chest", new(0, 2.4f, 0), 6, snow).Painting().Soft(0.02f).OnTop(0.8f);
    });

    static readonly AnimatorStates moves = new()
    {
        ["Golem_idle"] = new(FriselMoves.Idle) { Speed = 0.7f },
        ["Golem_walk"] = new(FriselMoves.Walk) { Speed = 0.85f },
        ["Golem_asleep"] = FriselMoves.Cowering,
        ["Golem_wake"] = FriselMoves.Rising,
        ["Golem_stand"] = FriselFight.Settle,
        ["Golem_idle_fight"] = new(FriselFight.Stance) { Speed = 0.8f },
        ["Golem_hookL_charge"] = new(FriselFight.HookCharge) { Speed = 0.85f },
        ["Golem_hookL_attack"] = FriselFight.Hook,
        ["Golem_hookL_return"] = new(FriselFight.HookReturn) { Speed = 0.8f },
        ["Golem_hookR_charge"] = new(FriselFight.HookCharge.Mirrored("GolemHookCharge")) { Speed = 0.85f },
        ["Golem_hookR_attack"] = FriselFight.Hook.Mirrored("GolemHook"),
        ["Golem_hookR_return"] = new(FriselFight.HookReturn.Mirrored("GolemHookReturn")) { Speed = 0.8f },
        ["Golem_hammer_charge"] = new(FriselFight.HammerCharge) { Speed = 0.85f },
        ["Golem_hammer_attack"] = FriselFight.Hammer,
        ["Golem_hammer_return"] = new(FriselFight.HammerReturn) { Speed = 0.8f },
        ["Golem_uppercut_charge"] = FriselFight.UppercutCharge,
        ["Golem_uppercut_attack"] = FriselFight.Uppercut,
        ["Golem_uppercut_return"] = FriselFight.UppercutReturn,
        ["Golem_being_blocked"] = FriselFight.Blocked,
        ["Golem_block_start"] = FriselFight.GuardStart,
        ["Golem_block_loop"] = FriselFight.GuardLoop,
        ["Golem_block_end"] = FriselFight.GuardEnd,
        ["Golem_stun"] = FriselFight.Stunned,
        ["Golem_hit_left"] = FriselFight.HitLeft,
        ["Golem_hit_left_return"] = FriselFight.HitLeftEnd,
        ["Golem_hit_right"] = FriselFight.HitRight,
        ["Golem_hit_right_return"] = FriselFight.HitRightEnd,
        ["Golem_death"] = FriselFight.Death,
    };

    public static SceneObject Create(string name, Vector3 at = default, float yaw = 0, string? begins = null) => new(name, at, yaw)
    {
        new ModelView(Figure),
        // Ice does not breathe.
        new Animator { States = moves, Begins = begins, Breathing = 0 },
    };

    static void Body(Sculptor s)
    {
        Block(s, "hips", new(0, 1.42f, 0), new(0.5f, 0.3f, 0.38f), 8, 20, 0, oldIce);
        Block(s, "spine", new(0, 1.85f, 0.02f), new(0.42f, 0.3f, 0.34f), -6, 35, 5, deepIce);
        Block(s, "chest", new(0.28f, 2.42f, 0), new(0.62f, 0.48f, 0.5f), 6, 18, -10, ice);
        Block(s, "chest", new(-0.32f, 2.4f, -0.02f), new(0.6f, 0.5f, 0.48f), -4, -14, 12, ice);
        Block(s, "chest", new(0, 2.6f, -0.4f), new(0.6f, 0.42f, 0.36f), -20, 8, 3, oldIce);
        // The light is seen through a crack.
        s.Gem("chest", new(0, 2.26f, 0.52f), 0.46f, glow).Squashed(0.55f, 1, 0.5f).Hard().Shining().Glowing(1);
        s.BothSides((_, x) =>
        {
            Spike(s, "chest", new(x * 0.35f, 3.0f, -0.4f), 0.7f, -28, x * -18);
            Spike(s, "chest", new(x * 0.75f, 2.95f, -0.3f), 0.5f, -20, x * -40);
        });
    }

    static void Arms(Sculptor s) => s.BothSides((side, x) =>
    {
        var (arm, fore, hand) = ("arm" + side, "fore" + side, "hand" + side);
        Block(s, arm, build.Arm(x, 0.05f), new(0.46f, 0.44f, 0.44f), 12, x * 30, x * 40, ice);
        Block(s, arm, build.Arm(x, 0.62f), new(0.26f, 0.3f, 0.28f), 0, x * 20, x * 50, deepIce);
        Block(s, fore, build.Arm(x, 1.2f), new(0.38f, 0.44f, 0.4f), 5, x * 12, x * 44, oldIce);
        Block(s, fore, build.Arm(x, 1.55f, -0.05f), new(0.46f, 0.34f, 0.48f), -8, x * 30, x * 55, ice);
        Block(s, hand, build.Arm(x, 2.05f), new(0.44f, 0.36f, 0.44f), 10, x * 8, x * 48, rock);
        Spike(s, arm, build.Arm(x, -0.2f, -0.3f, -0.1f), 0.55f, -10, x * -45);
        for (var finger = -1; finger <= 1; finger++)
            Block(s, hand, build.Arm(x, 2.42f, 0.05f, finger * 0.28f), new(0.13f, 0.22f, 0.12f), 0, 0, x * 42, deepIce);
    });

    static void Legs(Sculptor s) => s.BothSides((side, x) =>
    {
        Block(s, "leg" + side, new(x * 0.46f, 1.08f, 0), new(0.32f, 0.34f, 0.34f), 5, x * 24, x * 6, ice);
        Block(s, "shin" + side, new(x * 0.52f, 0.56f, 0), new(0.32f, 0.32f, 0.34f), -6, x * 10, 0, oldIce);
        Block(s, "foot" + side, new(x * 0.54f, 0.17f, 0.1f), new(0.36f, 0.17f, 0.46f), 0, x * 8, 0, rock);
    });

    static void Head(Sculptor s)
    {
        Block(s, "head", new(0, 2.92f, 0.62f), new(0.3f, 0.25f, 0.3f), 6, 45, 0, oldIce);
        Block(s, "jaw", new(0, 2.66f, 0.72f), new(0.24f, 0.11f, 0.22f), 4, 45, 0, rock);
        Spike(s, "head", new(0, 3.12f, 0.55f), 0.4f, -14, 0);
        s.BothSides((_, x) => s.Detail(0.016f, () =>
            s.Ball("head", new(x * 0.14f, 2.94f, 0.88f), 0.1f, glow).Squashed(1.4f, 0.6f, 0.7f).Turned(0, x * 35, x * 18).Hard().Glowing(1)));
    }

    static void Block(Sculptor s, string bone, Vector3 at, Vector3 half, float pitch, float yaw, float roll, Colour colour) =>
        s.Box(bone, at, half, 0.05f, colour).Turned(pitch, yaw, roll).Soft(0.02f).Shining(0.5f);

    static void Spike(Sculptor s, string bone, Vector3 at, float length, float pitch, float roll) =>
        s.Gem(bone, at, length, ice).Squashed(0.3f, 1, 0.3f).Turned(pitch, 0, roll).Hard().Shining().Glowing(0.3f);
}
