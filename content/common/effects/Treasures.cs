/*
 * Models four small prizes once, as static sculpts, and wraps them for throwing. Thrown makes a
 * new scene object at each call: a view of the given model, a Coin component that is told whether
 * it counts as a gem, and a trail of glitter.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content;

/// <summary>Small things that pop out of others, as large as a hand so that one sees what they are.</summary>
public static class Treasures
{
    static readonly Colour gold = 0xE8A828, paleGold = 0xFFD45E, glass = 0xBFD8E0;

    public static readonly Sculpt Coin = new("coin", cell: 0.012f, triangles: 160, s =>
    {
        s.Ball("root", default, 0.13f, gold).Squashed(1, 1, 0.2f).Hard().Shining();
        // Narrower than the disc around it but thicker, 0.1 × 0.32 = 0.032 against 0.13 × 0.2 =
        // 0.026, so the pale face stands out on both sides and leaves a rim.
        s.Ball("root", default, 0.1f, paleGold).Squashed(1, 1, 0.32f).Hard().Shining(0.5f).Glowing(0.15f);
    });

    public static readonly Sculpt Gem = new("gem", cell: 0.012f, triangles: 120, s =>
        s.Gem("root", default, 0.15f, 0x2FB4E0).Squashed(0.8f, 1.1f, 0.8f).Hard().Shining(0.9f).Glowing(0.4f));

    public static readonly Sculpt Potion = new("potion", cell: 0.01f, triangles: 240, s =>
    {
        s.Ball("root", new(0, -0.04f, 0), 0.1f, 0xD8263A).Soft(0.01f).Shining(0.9f).Glowing(0.25f);
        // Starts at 0.03, inside the ball that reaches up to -0.04 + 0.1 = 0.06, so no gap opens
        // below the neck.
        s.Limb("root", new(0, 0.03f, 0), new(0, 0.1f, 0), 0.036f, 0.033f, glass).Soft(0.015f).Shining();
        s.Limb("root", new(0, 0.11f, 0), new(0, 0.14f, 0), 0.026f, 0.03f, 0x8A5A34).Hard();
    });

    /// <summary>A piece of an old amulet.</summary>
    public static readonly Sculpt Relic = new("relic", cell: 0.012f, triangles: 200, s =>
    {
        // An unturned ring lies flat; this turn stands it upright around the gem.
        s.Ring("root", default, 0.1f, 0.028f, gold).Turned(90, 0, 0).Hard().Shining();
        s.Gem("root", default, 0.06f, 0x9A5CE8).Hard().Shining(0.9f).Glowing(0.4f);
    });

    /// <summary>Something that flies up, glittering.</summary>
    public static SceneObject Thrown(string name, ModelName model, Colour glitter, bool isGem = true) => new(name)
    {
        new ModelView(model),
        new Coin { isGem = isGem },
        EffectKit.Motes(glitter, rate: 14, width: 0.2f, speed: 0.3f, size: 0.16f, follows: false),
    };
}
