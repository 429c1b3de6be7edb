/*
 * Models what stands in a hunters' camp, from tents and walls to crates and lanterns. Each Sculpt
 * lays down its shapes in order inside a lambda: solids first, then carvings that trim them, then
 * what must not be trimmed. Box takes half sizes from its centre. Painting changes colour without
 * adding bulk, and a large painted ball with OnTop puts snow on whatever faces up. Posts start
 * below y = 0, so that uneven ground does not bare their ends.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>What people have brought into the snow to live there.</summary>
public static class CampThings
{
    /// <summary>
    /// These stand above the sculpts because the two tents pass colours to SmallTent while the
    /// class is initialised. Further down, they would still be unset at that moment.
    /// </summary>
    static readonly Colour canvas = 0xB5844C, linen = 0xC9BCA0, redCanvas = 0xA8402F, blueCanvas = 0x2E5C96, shadow = 0x3A2A26,
        gold = 0xD9A02E,
        wood = 0x7A5638, darkWood = 0x553A28, cutWood = 0xB98A58, iron = 0x3A3F4A, snow = 0xEDF3FA,
            lamplight = 0xFFD27A;

    public static readonly Sculpt Tent = SmallTent("camp-tent", canvas, redCanvas);
    public static readonly Sculpt BlueTent = SmallTent("camp-tent-blue", 0xB9B4A6, blueCanvas);

    /// <summary>
    /// Both tents share this shape and differ only in name, cloth and hem.
    /// </summary>
    static Sculpt SmallTent(string name, Colour cloth, Colour hem) => new(name, cell: 0.045f, triangles: 900, s =>
    {
        const float side = 1.5f, length = 1.7f;
        // A square bar turned by 45 degrees makes the roof. Its half diagonal is 1.5 * 1.41, about
        // 2.12, so the ridge is at that height and the walls meet the ground about as far out. The
        // lower half is cut off below.
        s.Box("root", Vector3.Zero, new(side, side, length), 0.06f, cloth).Turned(0, 0, 45).Soft(0.02f);
        s.Box("root", new(0, 0.3f, 0), new(0.16f, 4, length + 0.1f), 0, hem).Painting().Soft(0.02f);
        s.Box("root", new(0, 0.12f, 0), new(4, 0.28f, length + 0.1f), 0, hem).Painting().Soft(0.02f);
        // The hollow is 0.1 narrower than the cloth on each side and is shifted 0.35 forward. So
        // it breaks through the front at z = 1.7 and leaves a back wall standing.
        s.Box("root", new(0, -0.08f, 0.35f), new(side - 0.1f, side - 0.1f, length), 0.04f, shadow).Turned(0, 0, 45).Carving().Soft(0.01f);
        // Its top is at -2.35 + 2.2 = -0.15, so the tent keeps a thin rim below ground level.
        s.Box("root", new(0, -2.35f, 0), new(4, 2.2f, 4), 0, shadow).Carving().Hard();
        s.Ball("root", new(0, 2.5f, -0.2f), 1.5f, snow).Squashed(1.2f, 0.75f, 1.6f).Painting().Soft(0.2f).OnTop(0.4f);
        s.Limb("root", new(0, 2.07f, -length - 0.1f), new(0, 2.03f, length * 0.8f), 0.09f, 0.08f, snow).Soft(0.08f);
        // Dark filling for the back of the hollow, up to z = 0.2. It has to follow the carving,
        // which would otherwise remove it.
        s.Box("root", new(0, 0, -0.5f), new(side - 0.14f, side - 0.14f, 0.7f), 0.02f, shadow).Turned(0, 0, 45).Hard();
        // The poles cross over both ends.
        foreach (var z in (float[])[-length, length])
            s.BothSides((_, x) => s.Limb("root", new(x * 2.02f, -0.1f, z), new(x * -0.3f, 2.44f, z), 0.05f, 0.045f, darkWood).Hard());
        // One flap is folded back.
        s.Limb("root", new(-0.55f, 1.2f, length), new(-1.35f, 0.1f, length + 0.12f), 0.09f, 0.13f, cloth).Soft(0.03f);
    });

    /// <summary>Where the old hunter keeps the maps.</summary>
    public static readonly Sculpt Pavilion = new("camp-pavilion", cell: 0.06f, triangles: 1300, s =>
    {
        s.Limb("root", new(0, 2, 0), new(0, 4.3f, 0), 2.6f, 0.1f, blueCanvas).Hard();
        // Cuts the round lower end of the cone flat at 0.1 + 2 = 2.1, so that the roof ends in a
        // level eave.
        s.Box("root", new(0, 0.1f, 0), new(4, 2, 4), 0, blueCanvas).Carving().Hard();
        s.Detail(0.06f, () =>
        {
            s.Limb("root", new(0, 3.05f, 0), new(0, 4.3f, 0), 1.62f, 0.2f, snow).Soft(0.05f);
            // The slight tilt makes the lower edge of the snow run unevenly instead of level.
            s.Box("root", new(0, 1.3f, 0), new(4, 2, 4), 0, snow).Turned(5, 0, 6).Carving().Soft(0.1f);
            for (var i = 0; i < 10; i++)
            {
                // Ten panels of 36 degrees close the circle. At 2.1 from the middle each needs a
                // half width of about 0.68, and they have 0.7, so the edges just overlap. Change
                // the count or the distance, and the width must follow.
                var outward = Vector3.Transform(Vector3.UnitZ, Angles.Turn(i * 36));
                // The first panel is the open door, with a lamp behind it.
                var panel = s.Box("root", outward * 2.1f + Vector3.UnitY, new(0.7f, 1.2f, 0.07f), 0.02f,
                    i == 0 ? 0xA8501E : i % 2 == 0 ? blueCanvas : linen).Turned(0, i * 36, 0).Hard();
                if (i == 0) panel.Glowing(0.5f);
            }
            s.BothSides((_, x) => s.Strand("root", new(x * 0.2f, 2.05f, 2.22f), new(x * 0.85f, 1.2f, 2.25f), new(x * 0.7f, 0, 2.22f),
                0.24f, 0.12f, redCanvas).Squashed(1, 1, 0.5f).Hard());
            // Covers the seam where the walls meet the cut edge of the roof at 2.1.
            s.Ring("root", new(0, 2.12f, 0), 2.55f, 0.09f, gold).Hard();
            s.Limb("root", new(0, 4, 0), new(0, 5.4f, 0), 0.05f, 0.035f, darkWood).Hard();
            s.Strand("root", new(0.02f, 5.15f, 0), new(0.5f, 5.4f, 0.1f), new(1.15f, 5, 0.15f), 0.22f, 0.05f, redCanvas)
                .Squashed(1, 1, 0.2f).Hard();
        });
    });

    /// <summary>Four metres of wall.</summary>
    public static readonly Sculpt Palisade = new("camp-palisade", cell: 0.045f, triangles: 480, s =>
    {
        // A fixed seed, so the wall comes out the same each time. Every post draws height, lean
        // and colour in that order, and one more draw would change all the posts after it.
        var random = new Random(7);
        for (var i = 0; i < 10; i++)
        {
            // The posts stand 0.41 apart with a radius of 0.2, so they nearly touch, and ten of
            // them reach from -2.05 to about 2.04.
            var (x, height, lean) = (-1.85f + i * 0.41f, 2.35f + 0.35f * random.NextSingle(), 0.08f * random.NextSingle() - 0.04f);
            var top = new Vector3(x + lean, height, 0);
            var colour = Colour.Mix(wood, darkWood, random.NextSingle());
            s.Limb("root", new(x, -0.6f, 0), top, 0.2f, 0.185f, colour).Hard();
            s.Limb("root", top, top + new Vector3(0, 0.42f, 0), 0.185f, 0.03f, cutWood).Hard();
        }
        s.Limb("root", new(-2.05f, 1.55f, -0.22f), new(2.05f, 1.6f, -0.22f), 0.09f, 0.09f, darkWood).Hard();
        s.Limb("root", new(-2.05f, 0.6f, -0.22f), new(2.05f, 0.55f, -0.22f), 0.09f, 0.09f, darkWood).Hard();
        s.Limb("root", new(-2, -0.06f, 0.2f), new(2, -0.1f, 0.24f), 0.34f, 0.3f, snow).Soft(0.12f);
        s.Ball("root", Vector3.Zero, 5, snow).Painting().Soft(0.02f).OnTop(0.55f);
    });

    /// <summary>The way into the camp, with the hunters' sign over it.</summary>
    public static readonly Sculpt Gate = new("camp-gate", cell: 0.05f, triangles: 1500, s =>
    {
        s.BothSides((_, x) =>
        {
            // The posts lean inwards by 0.1, and the iron rings further down sit at 2.56 and 2.54
            // to stay around them.
            s.Limb("root", new(x * 2.6f, -0.6f, 0), new(x * 2.5f, 4.5f, 0), 0.3f, 0.25f, darkWood).Hard();
            s.Limb("root", new(x * 2.5f, 4.5f, 0), new(x * 2.5f, 5.1f, 0), 0.25f, 0.04f, cutWood).Hard();
            s.Limb("root", new(x * 2.55f, 2.4f, 0), new(x * 1.4f, 3.75f, 0), 0.11f, 0.1f, wood).Hard();
            s.Ring("root", new(x * 2.56f, 1.5f, 0), 0.3f, 0.045f, iron).Hard().Shining(0.4f);
            s.Ring("root", new(x * 2.54f, 3.2f, 0), 0.29f, 0.045f, iron).Hard().Shining(0.4f);
            // A lantern on each side.
            s.Limb("root", new(x * 1.9f, 3.75f, 0.25f), new(x * 1.9f, 3.2f, 0.3f), 0.02f, 0.02f, iron).Hard();
            // The lamp's lower edge, at 3.02 - 0.17 = 2.85, is about the lowest thing hanging in
            // the way, so mind the headroom when moving it.
            s.Box("root", new(x * 1.9f, 3.02f, 0.3f), new(0.12f, 0.17f, 0.12f), 0.03f, lamplight).Hard().Glowing(1);
            s.Gem("root", new(x * 1.9f, 3.24f, 0.3f), 0.2f, iron).Squashed(1, 0.6f, 1).Hard();
        });
        s.Limb("root", new(-3.3f, 3.95f, 0), new(3.3f, 3.85f, 0), 0.24f, 0.22f, wood).Hard();
        // A round shield with a wolf's tooth, for those who come and those who go.
        foreach (var side in (float[])[1, -1])
        {
            s.Ball("root", new(0, 4.05f, side * 0.24f), 0.74f, blueCanvas).Squashed(1, 1, 0.18f).Hard();
            s.Ring("root", new(0, 4.05f, side * 0.26f), 0.72f, 0.07f, gold).Turned(90, 0, 0).Hard().Shining();
            s.Gem("root", new(0, 4.02f, side * 0.38f), 0.42f, 0xF4EBD8).Squashed(0.5f, 1.05f, 0.25f).Hard();
        }
        s.Ball("root", Vector3.Zero, 8, snow).Painting().Soft(0.02f).OnTop(0.6f);
    });

    /// <summary>Seen from everywhere in the valley.</summary>
    public static readonly Sculpt Watchtower = new("camp-watchtower", cell: 0.06f, triangles: 1600, s =>
    {
        s.Limb("root", new(0, 7.15f, 0), new(0, 8.7f, 0), 2.3f, 0.12f, redCanvas).Squashed(1, 0.62f, 1).Soft(0.02f);
        // Flattens the underside of the roof at 5.95 + 1.15 = 7.1. It spans heights from 4.8 up,
        // so it must come before the posts and the floor, or it would take them away as well.
        s.Box("root", new(0, 5.95f, 0), new(3, 1.15f, 3), 0, shadow).Carving().Soft(0.01f);
        // The corners go round in order, and (-z, x) is always the next one: (-1, -1) leads to (1,
        // -1). So four passes close the ring of braces and rails.
        foreach (var (x, z) in ((float, float)[])[(-1, -1), (1, -1), (1, 1), (-1, 1)])
        {
            s.Limb("root", new(x * 1.75f, -0.6f, z * 1.75f), new(x * 1.2f, 5, z * 1.2f), 0.18f, 0.15f, darkWood).Hard();
            s.Limb("root", new(x * 1.2f, 5, z * 1.2f), new(x * 1.2f, 7.2f, z * 1.2f), 0.13f, 0.12f, darkWood).Hard();
            // Each side is braced crosswise.
            var next = (X: -z, Z: x);
            // 1.66 and 1.3 are where the slanting legs are at heights 0.4 and 4, so the brace ends
            // on the wood. A new slant needs new numbers.
            s.Limb("root", new(x * 1.66f, 0.4f, z * 1.66f), new(next.X * 1.3f, 4, next.Z * 1.3f), 0.07f, 0.07f, wood).Hard();
            s.Limb("root", new(x * 1.2f, 6, z * 1.2f), new(next.X * 1.2f, 6, next.Z * 1.2f), 0.07f, 0.07f, wood).Hard();
        }
        // The boards are 0.46 wide and 0.5 apart, which leaves narrow gaps between them.
        for (var i = 0; i < 7; i++)
            s.Box("root", new(-1.5f + i * 0.5f, 5, 0), new(0.23f, 0.08f, 1.75f), 0.02f, i % 2 == 0 ? wood : cutWood).Hard();
        s.BothSides((_, x) => s.Limb("root", new(x * 0.32f, -0.3f, 2.3f), new(x * 0.3f, 5.6f, 1.72f), 0.06f, 0.055f, wood).Hard());
        // The ladder leans in by about 0.1 for each metre of height, so a rung that is 0.46 higher
        // moves 0.046 inwards. Both steps have to change together.
        for (var i = 0; i < 11; i++)
            s.Limb("root", new(-0.34f, 0.3f + i * 0.46f, 2.24f - i * 0.046f), new(0.34f, 0.3f + i * 0.46f, 2.24f - i * 0.046f), 0.04f,
                0.04f, cutWood).Hard();
        s.Ball("root", Vector3.Zero, 12, snow).Painting().Soft(0.02f).OnTop(0.62f);
        s.Limb("root", new(0, 8, 0), new(0, 9.9f, 0), 0.05f, 0.04f, darkWood).Hard();
        s.Strand("root", new(0.03f, 9.6f, 0), new(0.7f, 9.9f, 0.15f), new(1.7f, 9.3f, 0.2f), 0.3f, 0.06f, blueCanvas)
            .Squashed(1, 1, 0.12f).Hard();
    });

    public static readonly Sculpt Crate = new("camp-crate", cell: 0.03f, triangles: 260, s =>
    {
        // Centre and half height are both 0.42, so the crate rests on y = 0.
        s.Box("root", new(0, 0.42f, 0), new(0.42f), 0.02f, wood).Hard();
        foreach (var (x, z) in ((float, float)[])[(-1, -1), (1, -1), (1, 1), (-1, 1)])
        {
            s.Box("root", new(x * 0.41f, 0.42f, z * 0.41f), new(0.07f, 0.45f, 0.07f), 0.01f, cutWood).Hard();
            // Each corner also makes one bar at the bottom and one at the top. Where x equals z
            // the bar runs along x, otherwise along z: (1, -1) gives the one at x = 0.41. So the
            // four corners cover all four sides.
            s.Box("root", new(x == z ? 0 : x * 0.41f, 0.07f, x == z ? z * 0.41f : 0),
                x == z ? new(0.45f, 0.07f, 0.06f) : new(0.06f, 0.07f, 0.45f), 0.01f, cutWood).Hard();
            s.Box("root", new(x == z ? 0 : x * 0.41f, 0.79f, x == z ? z * 0.41f : 0),
                x == z ? new(0.45f, 0.07f, 0.06f) : new(0.06f, 0.07f, 0.45f), 0.01f, cutWood).Hard();
        }
        s.Ball("root", new(0.05f, 0.88f, 0), 0.36f, snow).Squashed(1, 0.3f, 0.9f).Soft(0.05f);
    });

    public static readonly Sculpt Barrel = new("camp-barrel", cell: 0.03f, triangles: 300, s =>
    {
        // Stretched to a half height of 0.76, the ball would reach from -0.26 to 1.26. The next
        // two cuts trim it to between 0 and 1, and the bulge of the staves is left.
        s.Ball("root", new(0, 0.5f, 0), 0.4f, wood).Squashed(1, 1.9f, 1).Hard();
        s.Box("root", new(0, 1.55f, 0), new(1, 0.55f, 1), 0, cutWood).Carving().Hard();
        s.Box("root", new(0, -0.98f, 0), new(1, 0.98f, 1), 0, cutWood).Carving().Hard();
        s.Ring("root", new(0, 0.75f, 0), 0.37f, 0.028f, iron).Hard().Shining(0.4f);
        s.Ring("root", new(0, 0.28f, 0), 0.375f, 0.028f, iron).Hard().Shining(0.4f);
        // Placed after the cut at y = 1, which would otherwise take the snow off the lid.
        s.Ball("root", new(0, 0.99f, 0), 0.27f, snow).Squashed(1, 0.35f, 1).Soft(0.04f);
    });

    /// <summary>Lights a way at dusk.</summary>
    public static readonly Sculpt Lantern = new("lantern-post", cell: 0.025f, triangles: 420, s =>
    {
        // The post bends over towards +x, and the lamp hangs from its tip at x = 0.6. ValleyPlaces
        // sets it at -2.6 beside the road without turning it, so that the lamp leans over the
        // road.
        s.Strand("root", new(0, -0.4f, 0), new(0.02f, 2.9f, 0), new(0.62f, 2.5f, 0), 0.085f, 0.05f, darkWood).Hard();
        s.Limb("root", new(0.6f, 2.48f, 0), new(0.6f, 2.2f, 0), 0.015f, 0.015f, iron).Hard();
        // The glass fills 1.87 to 2.17, between the foot plate at 1.85 and the cap at 2.22, so the
        // three have to be moved as one.
        s.Box("root", new(0.6f, 2.02f, 0), new(0.1f, 0.15f, 0.1f), 0.02f, lamplight).Hard().Glowing(1);
        s.Gem("root", new(0.6f, 2.22f, 0), 0.19f, iron).Squashed(1, 0.55f, 1).Hard();
        s.Box("root", new(0.6f, 1.85f, 0), new(0.13f, 0.025f, 0.13f), 0.01f, iron).Hard();
        s.Ball("root", new(0, -0.02f, 0), 0.24f, snow).Squashed(1.2f, 0.6f, 1.2f).Soft(0.05f);
        s.Ball("root", Vector3.Zero, 4, snow).Painting().Soft(0.02f).OnTop(0.62f);
    });
}
