/*
 * Supplies what appears on the heights: the rays, stars and signs of the stone circle, the wolf's
 * head in the air, the two seals, and the thorn bush with fur on it. Sculpts hold the shapes, and
 * the methods wrap them in scene objects with lamps, motes and clips. RaysTo, WolfInTheAir and
 * Seal return inactive objects, which have to be activated before they show; the others return
 * active ones. Beam serves both the rays between points and the light above the stars, and Tip
 * ties the fur to the twigs of the bush.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>What the story shows on the heights: the circle's lights, and what leads to the black wolf. Most is hidden until its scene.</summary>
public static class HeightsThings
{
    /// <summary>
    /// RayLength is the modelled length of Beam, and Ray divides by it to stretch the model, so the
    /// two must change together. SignHeight is the height above ground at which the rays leave
    /// their stones.
    /// </summary>
    const float RayLength = 4, SignHeight = 3.45f;
    /// <summary>
    /// Shared by the bush and the fur, so that no lock hangs where there is no twig.
    /// </summary>
    const int Twigs = 5;

    static readonly Colour starlight = 0x7FE4FF, violet = 0xB888FF, fur = 0x1E1C28;

    /// <summary>
    /// Lies along +z from the origin, so that turning z towards a target aims it and scaling z
    /// lengthens it.
    /// </summary>
    public static readonly Sculpt Beam = new("circle-ray", cell: 0.04f, triangles: 60, s =>
        s.Limb("root", default, new(0, 0, RayLength), 0.09f, 0.09f, starlight).Hard().Glowing(1));

    /// <summary>A wolf's head as the stones draw it. It looks along z.</summary>
    public static readonly Sculpt WolfsHead = new("circle-wolf", cell: 0.07f, triangles: 500, s =>
    {
        Colour night = 0x4A2A9C;
        s.Ball("root", default, 1.1f, night).Squashed(1.15f, 0.95f, 0.8f).Soft(0.2f).Glowing(0.3f);
        s.Limb("root", new(0, -0.3f, 0.4f), new(0, -1.35f, 1.1f), 0.62f, 0.28f, night).Soft(0.25f).Glowing(0.3f);
        s.BothSides((_, x) =>
        {
            s.Limb("root", new(x * 0.65f, 0.6f, 0), new(x * 1.05f, 1.9f, 0), 0.48f, 0.06f, night).Squashed(1, 1, 0.6f).Soft(0.15f).Glowing(0.3f);
            s.Limb("root", new(x * 0.9f, -0.2f, 0), new(x * 1.75f, -0.75f, 0), 0.45f, 0.06f, night).Soft(0.15f).Glowing(0.3f);
            s.Gem("root", new(x * 0.5f, 0.05f, 0.86f), 0.38f, starlight).Squashed(1, 0.45f, 0.5f).Turned(0, 0, x * 22).Hard().Glowing(1);
        });
    });

    /// <summary>As it hung at his throat.</summary>
    public static readonly Sculpt Medal = new("wolf-seal", cell: 0.01f, triangles: 220, s =>
    {
        // A ring lies flat by default, like a belt; the turn of 90 degrees about x stands it up to
        // face z around the ice.
        s.Ring("root", default, 0.13f, 0.03f, 0xD9A02E).Turned(90, 0, 0).Hard().Shining();
        s.Ball("root", default, 0.13f, 0x8FE0F6).Squashed(1, 1, 0.35f).Hard().Glowing(0.8f);
    });

    /// <summary>The other seal, as Ulgrot had it on his belt: with Frisel's horns, and a crack from his last fight.</summary>
    public static readonly Sculpt Buckle = new("goblin-seal", cell: 0.008f, triangles: 520, s =>
    {
        const float Radius = 0.13f, Thin = 0.35f;
        s.Ring("root", default, Radius, 0.03f, 0xD9A02E).Turned(90, 0, 0).Hard().Shining();
        s.Ball("root", default, Radius, 0x8FE0F6).Squashed(1, 1, Thin).Hard().Glowing(0.8f);
        s.BothSides((_, x) =>
            s.Strand("root", new(x * 0.08f, 0.11f, 0), new(x * 0.23f, 0.13f, 0), new(x * 0.21f, 0.27f, 0), 0.036f, 0.01f, 0xD9A02E).Hard().Shining());
        Vector2[] crack = [new(0.03f, 0.115f), new(-0.02f, 0.05f), new(0.035f, 0.01f), new(-0.03f, -0.05f), new(0.01f, -0.115f)];
        // Pairing the list with itself shifted by one turns five points into four pieces of crack.
        // They are drawn on the front and again on the back.
        foreach (var side in (float[])[1, -1])
            foreach (var (from, to) in crack.Zip(crack.Skip(1))) s.Limb("root", OnFace(from, side), OnFace(to, side), 0.011f, 0.011f, 0x16304A).Hard();

        // Lifts a point of the drawing onto the flattened ball: z = 0.35 * sqrt(0.13² -
        // distance²). The point (0.01, -0.115) lands at about z 0.021. Points have to stay within
        // the radius of 0.13, because beyond it the root is NaN.
        static Vector3 OnFace(Vector2 at, float side) => new(at, side * Thin * MathF.Sqrt(Radius * Radius - at.LengthSquared()));
    });

    /// <summary>A bush that something tall has brushed against.</summary>
    public static readonly Sculpt Thorns = new("thorn-bush", cell: 0.022f, triangles: 420, s =>
    {
        for (var i = 0; i < Twigs; i++)
        {
            var tip = Tip(i);
            // A bend point with 0.6 of the height but 0.35 of the reach makes the twig rise first
            // and then lean outwards.
            var half = tip * new Vector3(0.35f, 0.6f, 0.35f);
            s.Strand("root", new(0, -0.2f, 0), half, tip, 0.05f, 0.018f, 0x5A3C2A).Hard();
            for (var thorn = 1; thorn < 5; thorn++)
            {
                // The four thorns sit at 0.22, 0.44, 0.66 and 0.88 of the way from bend to tip, so
                // the lower half stays bare.
                var at = Vector3.Lerp(half, tip, thorn * 0.22f);
                s.Limb("root", at, at + Snow.Outwards(i * 95 + thorn * 130) * 0.1f + new Vector3(0, 0.05f, 0), 0.02f, 0.004f, 0x8A5A3A).Hard();
            }
        }
    });

    /// <summary>What has stayed on it: on each second twig a thick lock that hangs, with a few long hairs.</summary>
    public static readonly Sculpt Fur = new("black-fur", cell: 0.013f, triangles: 1500, s =>
    {
        // The fixed seed gives the same fur each time. Every hair draws its length first and its
        // height second, so swapping the two would change them all.
        var random = new Random(7);
        for (var i = 0; i < Twigs; i += 2)
        {
            // The lock hangs at 88 percent of the line from the origin to the tip of twigs 0, 2
            // and 4. It fits only if bush and fur are placed at the same spot with the same turn.
            var flock = Vector3.Lerp(default, Tip(i), 0.88f);
            s.Strand("root", flock + new Vector3(0, 0.06f, 0), flock + Snow.Outwards(i * 95) * 0.09f - new Vector3(0, 0.1f, 0), flock - new Vector3(0, 0.36f, 0), 0.13f, 0.045f, fur).Soft(0.03f);
            for (var hair = 0; hair < 18; hair++)
            {
                var way = Snow.Outwards(hair * 137.5f);
                var (length, from) = (random.Between(0.2f, 0.4f), flock + way * 0.09f + new Vector3(0, random.Between(-0.14f, 0.06f), 0));
                s.Strand("root", from, from + way * 0.05f - new Vector3(0, 0.4f * length, 0), from + way * 0.02f - new Vector3(0, length, 0), 0.036f, 0.008f,
                    hair % 3 == 0 ? 0x4C4860 : fur).Soft(0.01f);
            }
        }
    });

    /// <summary>
    /// A full turn ends where it began, and linear easing keeps the speed even, so the loop has no
    /// visible seam.
    /// </summary>
    static readonly ObjectClip rolling = new("Rolling", length: 0.9f, Wrap.Loop)
    {
        Angles = { { 0, default }, { 0.9f, new(360, 0, 0), Ease.Linear } },
    };

    /// <summary>
    /// Overshoots to 1.15 and settles at 1. It begins at 0.05, not at zero size.
    /// </summary>
    static readonly ObjectClip swelling = new("Swelling", length: 0.7f)
    {
        Scale = { { 0, 0.05f }, { 0.45f, 1.15f, Ease.Out }, { 0.7f, 1 } },
    };

    public static SceneObject RollingBoulder() => new("Rolling boulder")
    {
        new SceneObject("Middle", at: new(0, 1, 0))
        {
            // Spin turns about a point one metre up, and the rock hangs 0.6 below it. Without that
            // offset the boulder would swing around its own origin instead of tumbling about a
            // point higher up in it.
            new SceneObject("Spin")
            {
                new ClipPlayer(rolling) { StartsByItself = true },
                new SceneObject("Rock", at: new(0, -0.6f, 0), scale: new(0.9f)) { new ModelView(Rocks.Boulder) },
            },
        },
    };

    /// <summary>The sign of a stone that has no star yet, as it glows for somebody who has one.</summary>
    public static readonly Sculpt EmptySign = new("empty-sign", cell: 0.03f, triangles: 420, s =>
    {
        Colour gold = 0xFFD860;
        // The parts meet end to end: the ring's top is at 2 + 0.46 = 2.46, where the stem begins,
        // and the stem ends at 2.95, where the gem takes over.
        s.Ring("root", new(0, 2, 0), 0.46f, 0.06f, gold).Turned(90, 0, 0).Hard().Glowing(0.35f);
        s.Limb("root", new(0, 2.46f, 0), new(0, 2.95f, 0), 0.055f, 0.055f, gold).Hard().Glowing(0.35f);
        s.Gem("root", new(0, 3.28f, 0), 0.35f, gold).Squashed(0.7f, 1, 0.3f).Hard().Glowing(0.35f);
    });

    public static SceneObject[] EmptySigns() =>
        [.. from stone in StoneCircle.SignStones select new SceneObject("Empty sign", stone.Moved(0, 0.62f).OnGround(), stone.Yaw) { new ModelView(EmptySign) { CastsShadow = false } }];

    /// <summary>Each sits in the ring of its stone, and its light goes up to where it came from.</summary>
    public static SceneObject[] StarsInTheirStones() =>
    [
        .. from stone in StoneCircle.SignStones
           select new SceneObject("The circle's star", stone.Moved(0, 0.62f).OnGround(1.45f), stone.Yaw)
           {
               // These children are placed from the star, which is itself 1.45 above ground. The
               // beam therefore begins at 1.45 + 2.15 = 3.6, and stretching it by 2.6 makes it 4 *
               // 2.6 = 10.4 long.
               new SceneObject("Stone", scale: new(1.45f)) { new ModelView(SnowFinds.ZodiacStone) { CastsShadow = false } },
               new SceneObject("Light", at: new(0, 1, 1)) { new Lamp { Colour = starlight, Strength = 2.2f, Reach = 6 } },
               new SceneObject("Beam", at: new(0, SignHeight - 1.3f, 0), angles: new(-90, 0, 0), scale: new(0.9f, 0.9f, 2.6f)) { new ModelView(Beam) { CastsShadow = false, IsLookedAt = true } },
               EffectKit.Motes(starlight, rate: 9, width: 1.2f, speed: 1.6f, size: 0.35f),
           },
    ];

    public static SceneObject RaysTo(Vector3 middle) => new("The circle's rays", active: false)
    {
        from stone in StoneCircle.SignStones select Ray(stone.Moved(0, 0.6f).OnGround(SignHeight), middle),
    };

    /// <summary>
    /// Stretches Beam so that it ends at the target: over a distance of 10 the z scale is 10 / 4 =
    /// 2.5. The width scales only its thickness.
    /// </summary>
    public static SceneObject Ray(Vector3 from, Vector3 to, float width = 1)
    {
        var ray = new SceneObject("Ray", from, scale: new(width, width, Vector3.Distance(from, to) / RayLength))
        {
            new ModelView(Beam) { CastsShadow = false, IsLookedAt = true },
        };
        ray.LocalRotation = Angles.Look(to - from);
        return ray;
    }

    /// <summary>Swells up out of nothing when it is shown.</summary>
    public static SceneObject WolfInTheAir(Vector3 at, float yaw) => new("The wolf's sign", at, yaw, active: false)
    {
        new SceneObject("Swell")
        {
            // The clip scales this child alone, so the lamp and the motes beside it keep their
            // reach and width while the head grows.
            new ClipPlayer(swelling) { StartsByItself = true },
            new SceneObject("Sign", angles: new(15, 0, 0)) { new ModelView(WolfsHead) { CastsShadow = false, IsLookedAt = true } },
        },
        new SceneObject("Light", at: new(0, -2, 2)) { new Lamp { Colour = violet, Strength = 3, Reach = 16 } },
        EffectKit.Motes(violet, rate: 30, width: 4, speed: 1.2f, size: 0.5f),
    };

    /// <summary>
    /// Twigs stand 95 degrees apart, so the fifth comes round to 380, which is 20 degrees past the
    /// first. Heights rise from 0.95 to 1.47.
    /// </summary>
    static Vector3 Tip(int twig) => Snow.Outwards(twig * 95) * 0.55f + Vector3.UnitY * (0.95f + 0.13f * twig);

    public static SceneObject Seal(Spot spot) => new("Murkjaw's seal", spot.OnGround(0.2f), spot.Yaw, active: false)
    {
        new ModelView(Medal) { IsLookedAt = true },
    };
}
