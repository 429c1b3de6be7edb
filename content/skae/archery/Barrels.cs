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

    static readonly Colour oak = 0xB0703A, iron = 0x3A3A44;

    /// <summary>Around its middle.</summary>
    public static readonly Sculpt Model = new("barrel", cell: 0.02f, triangles: 520, s =>
    {
        s.Ball("root", default, 0.54f, oak).Squashed(1, 2, 1).Hard();
        for (var i = 0; i < 5; i++) s.Box("root", default, new(0.012f, 1, 1), 0, 0x5A3418).Turned(0, i * 36, 0).Painting().Hard();
        foreach (var y in (float[])[-1, 1])
        {
            s.Box("root", Up(y * (Height / 2 + 0.5f)), new(1, 0.5f, 1), 0, 0x8A5428).Carving().Hard();
            s.Ring("root", Up(y * 0.56f), 0.45f, 0.035f, iron).Squashed(1, 1.6f, 1).Hard().Shining(0.5f);
            s.Ring("root", Up(y * 0.22f), 0.515f, 0.035f, 0xD8402A).Squashed(1, 1.6f, 1).Hard().Shining(0.5f);
        }
    });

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
}
