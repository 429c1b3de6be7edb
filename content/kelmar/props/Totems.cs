using Engine;
using Workshop;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>Carved posts of the first fishermen. They all look at the magic stones, and shine when somebody comes by who means well.</summary>
public static class Totems
{
    static readonly Colour wood = 0x8A6242, paint = 0xD8603C, light = 0x54F0D8;

    public static readonly Sculpt Dark = new("sea-totem", cell: 0.05f, triangles: 900, s => Carve(s, glow: 0)), Lit = new("sea-totem-lit", cell: 0.05f, triangles: 900, s => Carve(s, glow: 1));

    /// <param name="name">"Totem_..."</param>
    public static SceneObject Create(string name, Spot spot, bool isLit) => new(name, spot.OnGround(), spot.Yaw)
    {
        new CapsuleCollider { Radius = 0.9f, Height = 6, Centre = Up(2) },
        new SceneObject("Totem_OFF", active: !isLit) { new ModelView(Dark) },
        new SceneObject("Totem_ON", active: isLit)
        {
            new ModelView(Lit), new SceneObject("Light", at: new(0, 3, 1.4f)) { new Lamp { Colour = light, Strength = 2.2f, Reach = 9 } },
        },
    };

    static void Carve(Sculptor s, float glow)
    {
        Colour eye = glow > 0 ? light : 0x2C2420;
        for (var i = 0; i < 3; i++)
        {
            var y = 0.9f + i * 1.7f;
            s.Limb("root", Up(y - 0.8f), Up(y + 0.6f), 0.78f - i * 0.1f, 0.86f - i * 0.1f, wood).Soft(0.05f);
            s.Ring("root", Up(y + 0.82f), 0.72f - i * 0.1f, 0.14f, paint).Hard();
            s.BothSides((_, x) =>
            {
                s.Ball("root", new(x * 0.34f, y + 0.2f, 0.68f - i * 0.09f), 0.2f, eye).Hard().Glowing(glow);
                if (i == 1) s.Limb("root", new(x * 0.6f, y + 0.1f, 0), new(x * 1.7f, y + 0.7f, 0), 0.3f, 0.12f, paint).Squashed(1, 1, 0.4f).Hard();
            });
            s.Limb("root", new(-0.35f, y - 0.35f, 0.7f - i * 0.09f), new(0.35f, y - 0.35f, 0.7f - i * 0.09f), 0.1f, 0.1f, eye).Hard().Glowing(glow);
        }
        s.Limb("root", Up(5), new(0, 6.3f, -0.3f), 0.5f, 0.08f, paint).Hard();
    }
}
