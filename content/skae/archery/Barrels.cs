/*
 * Shapes barrels, whole, half built, burst and in parts, and makes the whole one a target for
 * arrows. Each sculpt is a recipe run from top to bottom, and a carving takes away only what came
 * before it, so the order of steps matters. Staves, Cut and Hoop are the steps that the recipes
 * share. Target hands Broken to BarrelTarget as its DestroyedPrefab, and lifts both by half of
 * Height, because the model is centred on its middle.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.EffectKit;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>Barrels that the siege has left behind.</summary>
public static class Barrels
{
    public const float Height = 1.3f;

    /// <summary>
    /// Staves sets them 30 degrees apart, so twelve close the circle: 12 * 30 = 360.
    /// </summary>
    const int All = 12;

    static readonly Colour oak = 0xB0703A, dark = 0x7A4A26, iron = 0x3A3A44, red = 0xD8402A;

    /// <summary>Around its middle.</summary>
    public static readonly Sculpt Model = new("barrel", cell: 0.02f, triangles: 760, s =>
    {
        s.Ball("root", default, 0.47f, dark).Squashed(1, 2, 1).Hard();
        Staves(s, from: 0, count: All);
        Cut(s);
        // The lid lies below the rim. Level with the staves, they would show through it.
        s.Ball("root", Up(Height / 2 + 0.03f), 0.43f, oak).Squashed(1, 0.25f, 1).Carving().Hard();
        // The carved hollow is deepest at 0.68 - 0.43 * 0.25 = 0.57. These stripes reach from 0.77
        // down to 0.53, so they still meet the sunken lid.
        foreach (var x in (float[])[-0.17f, 0.17f]) s.Box("root", new(x, Height / 2, 0), new(0.012f, 0.12f, 0.36f), 0, dark).Painting().Hard();
        Hoop(s, 0.56f, 0.5f, iron);
        Hoop(s, -0.56f, 0.5f, iron);
        Hoop(s, 0.22f, 0.55f, red);
        Hoop(s, -0.22f, 0.55f, red);
    });

    /// <summary>Half of one that is being built: the hollow side of its staves looks along z.</summary>
    public static readonly Sculpt Half = new("barrel-half", cell: 0.02f, triangles: 420, s =>
    {
        Staves(s, from: 4, count: 7);
        // The hollow reaches 0.44 * 2 = 0.88 up and down, past both ends. The floor is added two
        // steps later, since this carving would take it away.
        s.Ball("root", default, 0.44f, dark).Squashed(1, 2, 1).Carving().Hard();
        Cut(s);
        s.Box("root", Up(-0.6f), new(0.34f, 0.04f, 0.2f), 0.02f, dark).Hard();
    });

    /// <summary>What holds it together: a red one and an iron one, above its middle.</summary>
    public static readonly Sculpt Hoops = new("barrel-hoops", cell: 0.02f, triangles: 260, s =>
    {
        Hoop(s, 0.22f, 0.55f, red);
        Hoop(s, 0.56f, 0.5f, iron);
    });

    /// <summary>Forty years old.</summary>
    public static readonly Sculpt Pickles = new("barrel-pickles", cell: 0.018f, triangles: 300, s =>
    {
        s.Ball("root", Up(0.42f), 0.43f, 0xB8D040).Squashed(1, 0.12f, 1).Hard().Shining(0.9f).Glowing(0.35f);
        for (var i = 0; i < 5; i++)
            s.Limb("root", Around(i * 72, 0.16f, 0.44f), Around(i * 72 + 50, 0.3f, 0.52f), 0.055f, 0.045f, i % 2 == 0 ? 0x5E8A2Au : 0x7AA032).Hard().Shining(0.5f);
    });

    public static readonly Sculpt Lid = new("barrel-lid", cell: 0.018f, triangles: 120, s =>
    {
        // Placed as it lies on the barrel, so it fits Model without being moved.
        s.Ball("root", Up(Height / 2 - 0.03f), 0.44f, oak).Squashed(1, 0.12f, 1).Hard();
        foreach (var x in (float[])[-0.17f, 0.17f]) s.Box("root", new(x, Height / 2 + 0.03f, 0), new(0.012f, 0.03f, 0.5f), 0, dark).Painting().Hard();
    });

    /// <summary>
    /// These are half sizes. The collider in Broken takes whole ones, 0.26 by 1 by 0.06, and has to
    /// follow a change here.
    /// </summary>
    public static readonly Sculpt Stave = new("barrel-stave", cell: 0.018f, triangles: 40, s =>
        s.Box("root", default, new(0.13f, 0.5f, 0.03f), 0.015f, oak).Hard());

    /// <summary>The template of one that bursts, around its middle.</summary>
    public static SceneObject Broken(float above = 0) => new("Broken barrel")
    {
        new BrokenBarrel(),
        Enumerable.Range(0, 7).Select(i => new SceneObject("Stave", Around(i * 51, 0.42f, above), i * 51)
        {
            new ModelView(Stave) { CastsShadow = false },
            new BoxCollider { Size = new(0.26f, 1, 0.06f) },
            new RigidBody { Velocity = Around(i * 51, 3, 4 + i % 3) },
        }),
        new SceneObject("Dust", Up(above)) { Shards(Arrows.Splinter, 18, 7, 0.3f) },
    };

    /// <summary>Only an explosive arrow breaks it. It has gold in it, and comes back.</summary>
    public static SceneObject Target(Vector3 at) => new("Barrel", at, AnyYaw(at), tag: "Wood", layer: Layers.ArrowHit)
    {
        new BarrelTarget { DestroyedPrefab = Broken(above: Height / 2) },
        new ArrowTarget { OnlyExplosiveArrow = true },
        new CapsuleCollider { Radius = 0.5f, Height = 1.9f, Centre = Up(0.4f) },
        Touchable(0.66f, above: 0.7f),
        new SceneObject("battlefield_barrel", Up(Height / 2), tag: "Wood") { Shown(Model) },
    };

    static void Staves(Sculptor s, int from, int count)
    {
        for (var i = from; i < from + count; i++)
        {
            var (top, bottom) = (Around(i * 30, 0.35f, Height / 2 + 0.1f), Around(i * 30, 0.35f, -Height / 2 - 0.1f));
            // The factor runs 0, 0.8, 0.4 and again from 0, so neighbours differ in shade. Twelve
            // is a multiple of three, so the last and the first differ too.
            s.Strand("root", bottom, Around(i * 30, 0.53f), top, 0.13f, 0.13f, Colour.Mix(oak, 0xC4864A, i * 5 % 3 * 0.4f)).Hard();
        }
    }

    static void Cut(Sculptor s)
    {
        // Staves end at 0.75, and this box covers 0.65 to 1.65, which leaves a flat rim at exactly
        // half of Height. It must come after what it trims and before the hoops.
        foreach (var y in (float[])[-1, 1]) s.Box("root", Up(y * (Height / 2 + 0.5f)), new(1, 0.5f, 1), 0, dark).Carving().Hard();
    }

    static void Hoop(Sculptor s, float height, float radius, Colour colour) =>
        s.Ring("root", Up(height), radius, 0.035f, colour).Squashed(1, 1.6f, 1).Hard().Shining(0.5f);
}
