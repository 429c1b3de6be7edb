/*
 * Makes the lava fall and the smoking vent, each as one SceneObject that carries its own light and
 * particles. Falling shows the shared Fall model with a lava material and sets a rock behind it;
 * Smoking takes a vent from Placing and hangs Fires.Smoke on it.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Skae;

/// <summary>Lava that comes down a cliff, and smoke where it is near.</summary>
public static class LavaThings
{
    /// <summary>Six metres wide and eleven high. It falls before the origin, at +z.</summary>
    public static readonly Sculpt Fall = new("lava-fall", cell: 0.2f, triangles: 700, s =>
    {
        for (var i = 0; i < 9; i++)
        {
            // Strands 1, 4 and 7 end at 1.5, above the ground; the others run down to -1, so the
            // lower edge is uneven.
            var (x, foot) = (-2.6f + i * 0.65f, i % 3 == 1 ? 1.5f : -1);
            s.Strand("root", new(x * 0.8f, 11 - MathF.Abs(x) * 0.3f, -2.5f), new(x, 11.4f, 1.2f + i % 2 * 0.3f),
                new(x * 1.12f, foot, 1 + i % 3 * 0.35f), 0.55f, 0.75f, Colour.White).Soft(0.25f);
        }
    });

    /// <param name="spot">At the foot of a cliff, looking away from it.</param>
    public static SceneObject Falling(Spot spot, float size, float above = 0) => new("Lava fall", spot.OnGround(above), spot.Yaw, scale: new(size))
    {
        new ModelView(Fall) { SharedMaterial = Lava.Falling, CastsShadow = false },
        new SceneObject("Rock", at: new(0, -0.5f, -4), scale: new(3.5f)) { new ModelView(Basalt.Crag) { SharedMaterial = Cinders.Landscape.Stone } },
        new SceneObject("Light", at: new(0, 3, 4)) { new Lamp { Colour = 0xFF7028, Strength = 4, Reach = 14 * size } },
        new SceneObject("Splashes", at: new(0, 0.4f, 1.4f), angles: PropKit.Upwards)
        {
            new Particles
            {
                // The strip that throws the drops widens with size, as the lamp's reach does.
                Rate = 16, From = Source.Box(5 * size, 0, 1), Cone = 40, Speed = (2, 5), Gravity = 1, Life = (0.5f, 1), Size = (0.08f, 0.2f), Glow = 0.9f,
                Colour = 0xFFC050, LastColour = 0xE0481C,
            },
        },
    };

    public static SceneObject Smoking(Spot spot)
    {
        // Smoke and light are added to the vent, so their heights count from its foot.
        var vent = Placing.Trunk(CinderThings.Vent, spot, 1.1f, 1.1f);
        vent.Add(Fires.Smoke(PropKit.Up(1.4f)));
        vent.Add(new SceneObject("Light", PropKit.Up(2)) { new Lamp { Colour = 0xFF7830, Strength = 2.4f, Reach = 9 } });
        return vent;
    }
}
