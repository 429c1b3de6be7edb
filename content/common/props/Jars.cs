/*
 * Makes clay jars that break into seven shards. Target builds the whole jar, with a wide trigger
 * around a narrower solid collider, and gives its Jar component the Broken object. Clay starts
 * from a Target and makes it answer to taps as well.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content;

/// <summary>Clay jars with a coin or two in them.</summary>
public static class Jars
{
    static readonly Colour clay = 0xC8683A, glaze = 0x2A8C9C;

    public static readonly Sculpt Model = new("jar", cell: 0.016f, triangles: 300, s =>
    {
        s.Limb("root", Up(0.12f), Up(0.46f), 0.2f, 0.33f, clay).Soft(0.03f);
        s.Limb("root", Up(0.7f), Up(0.84f), 0.14f, 0.14f, clay).Soft(0.05f);
        s.Ring("root", Up(0.92f), 0.16f, 0.045f, clay).Soft(0.02f);
        s.Limb("root", Up(0.92f), Up(1.1f), 0.12f, 0.14f, clay).Carving().Hard();
        // Darkens the inside of the neck. Its radius of 0.125 stays within the clay's 0.14, so the
        // outside keeps its colour.
        s.Ball("root", Up(0.86f), 0.125f, 0x30180E).Painting().Hard();
        s.Box("root", Up(0.5f), new(0.5f, 0.08f, 0.5f), 0, glaze).Painting().Hard().Shining(0.5f);
    });

    public static readonly Sculpt Shard = new("jar-shard", cell: 0.012f, triangles: 30, s =>
    {
        s.Gem("root", default, 0.19f, clay).Squashed(1, 0.9f, 0.3f).Hard();
        s.Box("root", Up(0.14f), new(0.3f, 0.08f, 0.3f), 0, glaze).Painting().Hard();
    });

    /// <summary>
    /// Built when the first jar asks for it, then kept, so each jar refers to the same object.
    /// </summary>
    static SceneObject Broken => field ??= new("Broken jar")
    {
        new DestroyedJar(),
        new SceneObject("jar_broke") { Enumerable.Range(0, 7).Select(Piece) },
        new SceneObject("Dust", Up(0.45f)) { EffectKit.Puff(0xD8A888, 0.7f, 10), EffectKit.Shards(clay, 16, 4.5f, 0.18f) },
    };

    /// <summary>It breaks at a tap: for worlds without a bow.</summary>
    public static SceneObject Clay(string name, Vector3 at)
    {
        var jar = Target(name, at).Tapped(nameof(Jar.DestroyJar));
        // Replaces the ArrowHit layer that Target set. The ArrowTarget component stays on the jar.
        jar.Layer = Layers.Tappable;
        return jar;
    }

    /// <summary>Only an arrow breaks it.</summary>
    public static SceneObject Target(string name, Vector3 at) => new(name, at, AnyYaw(at), layer: Layers.ArrowHit)
    {
        new Jar { DestroyedJarPrefab = Broken },
        new ArrowTarget { DestroyArrow = true },
        new CapsuleCollider { Radius = 0.55f, Height = 1.3f, Centre = Up(0.5f), IsTrigger = true },
        new SceneObject("jar")
        {
            new CapsuleCollider { Radius = 0.3f, Height = 1.4f, Centre = Up(0.3f) }, Body(Model, new() { Sway = 1.5f, Breath = 0.015f }),
        },
    };

    /// <summary>
    /// Steps of 103 degrees spread seven shards almost evenly: number 4 comes to 412 - 360 = 52,
    /// between number 0 at 0 and number 1 at 103. Each starts 0.09 higher than the last, from 0.25
    /// up to 0.79.
    /// </summary>
    static SceneObject Piece(int number) => new("Shard", Around(number * 103, 0.26f, 0.25f + number * 0.09f), number * 103)
    {
        new ModelView(Shard) { CastsShadow = false },
        new BoxCollider { Size = new(0.26f, 0.24f, 0.07f) },
        new RigidBody { Mass = 0.8f },
    };
}
