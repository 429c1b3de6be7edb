using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>The Wyrm under the world. Only his head and the arches of his back are above the ground, and each arch has a ring.</summary>
public static class Wyrm
{
    /// <summary>Half the thickness of his back, and how high the middle of an arch is.</summary>
    const float Girth = 0.95f, High = 1.55f;

    static readonly Colour wine = 0x8C2834, darkWine = 0x561A26, belly = 0xD89A48, ivory = 0xF4E9CF, gold = 0xE8A624, rope = 0xE2C184, oldRope = 0x9A8460;

    /// <summary>Red rises from the cracks to the middle of a scale, and green is another for each.</summary>
    public static readonly Pattern Scales = new("wyrm-scales", size: 256, static p =>
    {
        var scale = p.Cells(11, seed: 2);
        return new(Relief.Rise(scale.Edge, 0.02f, 0.3f), scale.Chance, 0, 1);
    });

    /// <summary>Old leather, scale by scale. Horn and teeth have none.</summary>
    public static readonly Material Hide = new("Wyrm's hide", new("wyrm hide", """
        vec4 scale = pattern(vec2(own.x + own.z, own.y + own.z * 0.5));
        float hide = 1.0 - smoothstep(0.45, 0.6, m.colour.g);
        m.colour *= mix(1.0, 0.42 + 0.4 * scale.r + 0.2 * scale.g, hide);
        m.shine *= mix(1.0, 0.3 + 0.7 * scale.r, hide);
        """) { IsFine = true })
    { Texture = Scales, TextureScale = new(1 / 3.2f) };

    public static readonly Sculpt Arch = new("wyrm-arch", cell: 0.07f, triangles: 1500, s =>
    {
        const int pieces = 16;
        static Vector3 Along(float t) => new(-2.7f * MathF.Cos(t * MathF.PI), -2.3f + (High + 2.3f) * MathF.Sin(t * MathF.PI), 0);
        var outwards = new Vector3[pieces + 1];
        for (var i = 0; i < pieces; i++)
        {
            var (from, to) = (Along(i / (float)pieces), Along((i + 1f) / pieces));
            var up = outwards[i] = Vector3.Normalize(new(from.Y - to.Y, to.X - from.X, 0));
            s.Limb("root", from, to, Girth, Girth, wine).Soft(0.1f).Shining(0.2f);
            s.Ball("root", from + up * 0.95f, 0.5f, darkWine).Painting().Soft(0.15f);
            s.Ball("root", from - up * 0.8f, 0.8f, belly).Painting().Soft(0.05f);
        }
        s.Detail(0.06f, () =>
        {
            for (var i = 3; i < 14; i++)
                // There is room for a ring in the middle.
                if (i is < 7 or > 9) s.Limb("root", Along(i / (float)pieces) + outwards[i] * 0.85f, Along((i + 0.7f) / pieces) + outwards[i] * 1.6f, 0.2f, 0.055f, ivory).Hard().Shining(0.2f);
        });
    });

    public static readonly Sculpt Head = new("wyrm-head", cell: 0.06f, triangles: 3600, s =>
    {
        s.Limb("root", new(0, 1, -1), new(0, 1.25f, -2.6f), 0.98f, 1, wine).Soft(0.25f).Shining(0.2f);
        s.Limb("root", new(0, 1.25f, -2.6f), new(0, -1.6f, -5), 1, 0.95f, wine).Soft(0.25f).Shining(0.2f);
        s.Ball("root", new(0, 1.02f, -0.5f), 1.05f, wine).Squashed(1.05f, 0.85f, 1.1f).Soft(0.25f).Shining(0.2f);
        s.Limb("root", new(0, 0.92f, 0.2f), new(0, 0.72f, 1.9f), 0.72f, 0.5f, wine).Squashed(1.1f, 0.85f, 1).Soft(0.25f).Shining(0.2f);
        s.Limb("root", new(0, 0.34f, -0.3f), new(0, 0.24f, 1.7f), 0.62f, 0.42f, belly).Squashed(1.1f, 0.75f, 1).Soft(0.05f);
        s.BothSides((_, x) =>
        {
            s.Ball("root", new(x * 0.26f, 1, 2.12f), 0.19f, wine).Soft(0.1f).Shining(0.2f);
            s.Ball("root", new(x * 0.3f, 1.02f, 2.27f), 0.085f, darkWine).Hard();
            // Eyelids, and brows that have seen a lot.
            s.Ball("root", new(x * 0.72f, 1.2f, 0.18f), 0.3f, 0x9C3440).Squashed(0.8f, 0.9f, 1.15f).Hard().Shining(0.3f);
            s.Strand("root", new(x * 0.93f, 1.12f, -0.14f), new(x * 1.02f, 0.98f, 0.22f), new(x * 0.86f, 1.1f, 0.52f), 0.035f, 0.03f, 0x2A0E16).Hard();
            s.Strand("root", new(x * 0.95f, 1.42f, -0.4f), new(x * 0.9f, 1.68f, 0.1f), new(x * 0.6f, 1.36f, 0.72f), 0.15f, 0.07f, darkWine).Soft(0.04f);
            s.Strand("root", new(x * 0.5f, 1.65f, -0.9f), new(x * 1.05f, 2.3f, -1.6f), new(x * 1, 2.75f, -2.9f), 0.25f, 0.055f, ivory).Hard().Shining(0.3f);
            s.Strand("root", new(x * 0.95f, 0.95f, -1), new(x * 1.7f, 1, -1.4f), new(x * 1.85f, 1.25f, -2.2f), 0.2f, 0.055f, ivory).Hard().Shining(0.3f);
            s.Detail(0.03f, () =>
            {
                foreach (var z in (float[])[0.5f, 0.95f, 1.4f, 1.8f])
                    s.Limb("root", new(x * (0.74f - z * 0.13f), 0.55f, z), new(x * (0.78f - z * 0.13f), 0.28f, z + 0.03f), 0.085f, 0.02f, ivory).Hard();
            });
        });
        for (var i = 0; i < 4; i++)
            s.Limb("root", new(0, 1.85f + 0.08f * i, -0.9f - 0.55f * i), new(0, 2.45f + 0.1f * i, -1.45f - 0.6f * i), 0.18f, 0.055f, ivory).Hard().Shining(0.2f);
    });

    /// <summary>Of an eye that is not quite shut. It lies over the lid.</summary>
    public static readonly Sculpt Glance = new("wyrm-glance", cell: 0.025f, triangles: 260, s =>
    {
        s.Ball("root", default, 0.3f, 0xFFC83A).Squashed(0.84f, 0.5f, 1.15f).Hard().Shining().Glowing(0.8f);
        s.Ball("root", new(-0.2f, 0, 0.03f), 0.1f, 0x1A0C10).Squashed(0.6f, 1.25f, 0.45f).Hard();
    });

    /// <summary>As wide as his back, once it lies there. A ring fits whoever wears it.</summary>
    public static readonly Sculpt GreatRing = new("wyrm-great-ring", cell: 0.035f, triangles: 900, s =>
    {
        s.Ring("root", default, Girth + 0.16f, 0.15f, gold).Turned(0, 0, 90).Hard().Shining().Glowing(0.25f);
        s.Gem("root", new(0, Girth + 0.32f, 0), 0.27f, 0x3C8CF0).Hard().Shining().Glowing(0.6f);
    });

    /// <summary>How Orvin has tied them for ninety years. Lately it has held by good luck.</summary>
    public static readonly Sculpt OldKnot = new("wyrm-old-knot", cell: 0.02f, triangles: 700, s =>
    {
        Turns(s, oldRope, slant: 14);
        s.Strand("root", new(0.02f, 0, -0.2f), new(-0.5f, 0.14f, -0.25f), new(-0.16f, -0.26f, -0.2f), 0.04f, 0.04f, oldRope).Hard();
        s.Strand("root", new(-0.16f, -0.26f, -0.2f), new(0.26f, -0.3f, -0.3f), new(0.06f, 0.1f, -0.24f), 0.04f, 0.04f, oldRope).Hard();
        s.Strand("root", new(0.05f, 0, -0.24f), new(0.36f, 0, -0.24f), new(0.3f, -0.5f, -0.16f), 0.04f, 0.02f, oldRope).Hard();
        s.Ball("root", new(0, 0, -0.2f), 0.1f, oldRope).Squashed(1.2f, 0.8f, 0.8f).Turned(0, 0, 30).Hard();
    });

    /// <summary>How a ropemaker's apprentice ties it.</summary>
    public static readonly Sculpt NewKnot = new("wyrm-new-knot", cell: 0.012f, triangles: 3600, s =>
    {
        Turns(s, rope, slant: 0);
        s.BothSides((_, x) =>
        {
            s.Strand("root", new(0, 0.02f, -0.24f), new(x * 0.32f, 0.36f, -0.24f), new(x * 0.4f, 0.04f, -0.24f), 0.036f, 0.036f, rope).Hard();
            s.Strand("root", new(x * 0.4f, 0.04f, -0.24f), new(x * 0.36f, -0.2f, -0.24f), new(0, -0.02f, -0.24f), 0.036f, 0.036f, rope).Hard();
            s.Strand("root", new(x * 0.03f, -0.02f, -0.24f), new(x * 0.1f, -0.24f, -0.28f), new(x * 0.2f, -0.46f, -0.2f), 0.036f, 0.034f, rope).Hard();
            s.Ball("root", new(x * 0.2f, -0.46f, -0.2f), 0.05f, 0xB23A3A).Hard();
        });
        s.Ball("root", new(0, 0, -0.24f), 0.085f, rope).Squashed(1, 1.15f, 0.8f).Hard();
    });

    /// <summary>The rope before anybody has made a knot of it: two long ends hang down.</summary>
    public static readonly Sculpt LooseEnds = new("wyrm-loose-ends", cell: 0.012f, triangles: 1800, s =>
    {
        Turns(s, rope, slant: 5);
        s.BothSides((_, x) =>
        {
            s.Strand("root", new(x * 0.1f, 0.03f, -0.2f), new(x * -0.12f, 0.02f, -0.42f), new(x * -0.13f, -0.3f, -0.27f), 0.036f, 0.036f, rope).Hard();
            s.Strand("root", new(x * -0.13f, -0.3f, -0.27f), new(x * -0.14f, -0.6f, -0.14f), new(x * -0.2f, -0.86f, -0.2f), 0.036f, 0.034f, rope).Hard();
            s.Ball("root", new(x * -0.2f, -0.86f, -0.2f), 0.05f, 0xB23A3A).Hard();
        });
    });

    /// <summary>Seen from the ring's own middle: on its near side, where a man can reach.</summary>
    public static readonly Vector3 KnotsPlace = new(0, -0.28f, -Girth - 0.12f);

    /// <summary>An arch that breathes, with its middle where a ring goes.</summary>
    public static SceneObject Back(string name, Vector3 at, float size, float late, params SceneObject[] worn) => new(name, at, scale: new(size))
    {
        new ModelView(Arch) { IsLookedAt = true, SharedMaterial = Hide }, new Breath { Late = late },
        new SceneObject("Ring", at: new(0, High, 0)) { worn },
    };

    // Four turns around the gold, which is upright here.
    static void Turns(Sculptor s, Colour colour, float slant)
    {
        for (var i = 0; i < 4; i++) s.Ring("root", new(0, 0.105f - 0.07f * i, 0), 0.185f, 0.04f, colour).Turned(slant * (i % 2 * 2 - 1), 0, slant * 0.6f).Hard();
    }

    /// <summary>It goes through the whole beast, from the head to the last arch.</summary>
    public sealed class Breath : Component
    {
        const float Pace = 1.5f;

        /// <summary>In seconds, behind the head.</summary>
        public float Late;

        Vector3 size;

        protected override void WhenStarted() => size = Owner.LocalScale;

        protected override void EachFrame()
        {
            var air = MathF.Sin((Time.Now - Late) * Pace);
            Owner.LocalScale = size * new Vector3(1 + 0.006f * air, 1 + 0.026f * air, 1 + 0.02f * air);
        }
    }
}
