using System.Numerics;
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>Carved posts of the first fishermen. When somebody comes by who means well, they shine, and turn to the magic stones.</summary>
public static class Totems
{
    public const float SecondsToTurn = 2.4f;
    const float SecondsToWake = 1.6f, Strength = 1.2f;

    static readonly Colour wood = 0x8A6242, paleWood = 0xA87C54, darkWood = 0x5E4230, paint = 0xD8603C, light = 0x54F0D8;

    public static readonly Sculpt Dark = new("sea-totem", cell: 0.05f, triangles: 1100, s => Carve(s, glow: 0)), Lit = new("sea-totem-lit", cell: 0.05f, triangles: 1100, s => Carve(s, glow: 1));

    /// <param name="name">"Totem_..."</param>
    public static SceneObject Create(string name, Spot spot, bool isLit) => new(name, spot.OnGround(), spot.Yaw)
    {
        new CapsuleCollider { Radius = 0.9f, Height = 6, Centre = Up(2) },
        new SceneObject("Totem_OFF", active: !isLit) { new ModelView(Dark) },
        new SceneObject("Totem_ON", active: isLit)
        {
            new ModelView(Lit), new LooksAtTheStones(),
            new SceneObject("Light", at: new(0, 3, 1.4f)) { new Lamp { Colour = light, Strength = Strength, Reach = 9 }, new Wakes() },
        },
    };

    /// <summary>Its light comes up slowly, and flares before it steadies.</summary>
    sealed class Wakes : Component
    {
        float since;

        protected override void WhenEnabled() => since = Time.Now;

        protected override void EachFrame()
        {
            var share = Math.Min(1, (Time.Now - since) / SecondsToWake);
            Get<Lamp>()!.Strength = Strength * (share + 3 * MathF.Sin(share * MathF.PI));
            if (share == 1) Enabled = false;
        }
    }

    sealed class LooksAtTheStones : Component
    {
        float since;

        protected override void WhenEnabled() => since = Time.Now;

        protected override void EachFrame()
        {
            var share = Math.Min(1, (Time.Now - since) / SecondsToTurn);
            var stones = Angles.Look((CrabFlats.Stones.OnGround() - Owner.Position) with { Y = 0 });
            Owner.Rotation = Quaternion.Slerp(Owner.Parent!.Rotation, stones, share * share * (3 - 2 * share));
            if (share == 1) Enabled = false;
        }
    }

    static void Carve(Sculptor s, float glow)
    {
        Colour shine = glow > 0 ? light : 0x2C2420;
        for (var i = 0; i < 3; i++)
        {
            var (y, half) = (0.85f + i * 1.7f, 0.84f - i * 0.1f);
            s.Box("root", Up(y), new(half, 0.9f, half * 0.9f), 0.28f, i == 1 ? paleWood : wood).Soft(0.05f);
            s.Limb("root", new(-half * 0.72f, y + 0.42f, half * 0.86f), new(half * 0.72f, y + 0.42f, half * 0.86f), 0.13f, 0.13f, darkWood).Soft(0.04f);
            s.Limb("root", new(0, y + 0.36f, half * 0.9f), new(0, y - 0.1f, half * 1.08f), 0.1f, 0.17f, darkWood).Soft(0.04f);
            s.Box("root", Up(y + 0.84f), new(half * 0.98f, 0.12f, half * 0.92f), 0.1f, paint).Hard();
        }
        s.BothSides((_, x) =>
        {
            s.Limb("root", new(x * 0.6f, 2.6f, 0), new(x * 1.75f, 3.3f, 0), 0.34f, 0.12f, paint).Squashed(1, 1, 0.4f).Hard();
            // A fish that stands on its head.
            s.Limb("root", new(x * 0.1f, 5.1f, 0), new(x * 0.75f, 6.5f, 0), 0.34f, 0.1f, paint).Squashed(1, 1, 0.4f).Hard();
        });
        s.Detail(0.03f, () =>
        {
            for (var i = 0; i < 3; i++)
            {
                var (y, half, bend) = (0.85f + i * 1.7f, 0.84f - i * 0.1f, i * 0.16f - 0.2f);
                var front = half * 0.92f;
                s.BothSides((_, x) => s.Ball("root", new(x * half * 0.46f, y + 0.12f, front), 0.17f, shine).Squashed(1.2f, 1, 0.4f).Hard().Glowing(glow));
                s.Strand("root", new(-half * 0.5f, y - 0.42f, front), new(0, y - 0.42f + bend, front + 0.02f), new(half * 0.5f, y - 0.42f, front), 0.08f, 0.08f, shine)
                    .Hard().Glowing(glow);
            }
        });
    }
}
