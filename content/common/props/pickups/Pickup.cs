using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.EffectKit;
using static Content.PropKit;

namespace Content;

/// <summary>A kind of thing to pick up: what it is, how it looks, and how it sounds.</summary>
/// <param name="Crumbs">The colour of what flies off it.</param>
/// <param name="Middle">How far its middle is above the ground.</param>
public sealed record Pickup(Item.ItemID Id, ModelName Model, Colour Crumbs, float Middle = 0.3f, string Sound = "")
{
    static readonly Dictionary<ModelName, SceneObject> leaps = [];

    // It ducks, jumps out of the ground, whirls and is gone.
    static readonly ObjectClip leap = new("Taken", 0.6f)
    {
        Position = { { 0, default }, { 0.06f, default }, { 0.36f, Up(0.9f), Ease.Out }, { 0.6f, Up(1.2f), Ease.In } },
        Angles = { { 0.06f, default }, { 0.6f, new(0, 400, 0), Ease.In } },
        Scale =
        {
            { 0, 1 }, { 0.06f, new Vector3(1.25f, 0.65f, 1.25f) }, { 0.16f, new Vector3(0.85f, 1.3f, 0.85f) }, { 0.38f, 1 },
            { 0.6f, 0, Ease.In },
        },
    };

    /// <summary>What glitters around it from afar.</summary>
    public SceneObject Sparkle { get; init; } = Sparkles.Gold;

    /// <summary>It grows again, unless its name begins with "Persistent": such a one is taken once and for all.</summary>
    public SceneObject Growing(string name, Vector3 at, Collectable rule)
    {
        rule.RespawnTime = name.StartsWith("Persistent") ? 0 : 1;
        return Place(name, at, rule, new() { Sway = 4, Breath = 0.04f });
    }

    public SceneObject Lying(string name, Vector3 at, Collectable? rule = null) =>
        Place(name, at, rule ?? new(), new() { Sway = 1, Breath = 0.03f });

    /// <summary>It stays where it is, and each tap shakes something out of it.</summary>
    public SceneObject Paying(string name, Vector3 at, Collectable rule)
    {
        rule.TapEffect = Glimmers.Touch;
        return Lying(name, at, rule);
    }

    SceneObject Place(string name, Vector3 at, Collectable rule, Lively motion)
    {
        (rule.Mask, rule.CollectSound) = (Tap.Felt, Sound);
        (rule.ParticleEffect, rule.particlesRotation) = (Sparkle, Upwards);
        (rule.distanceFxPrefab, rule.distanceEffectPosition) = (Glimmers.Reach, Up(0.05f - Middle));
        rule.TapEffect ??= Leap();
        return new(name, at + Up(Middle), AnyYaw(at), layer: Layers.Tappable)
        {
            new Item { ID = Id },
            rule,
            Touchable(0.75f, above: 0.35f - Middle),
            new SceneObject("model", Up(-Middle)) { Body(Model, motion) },
        };
    }

    SceneObject Leap() => leaps.TryGetValue(Model, out var known) ? known : leaps[Model] = new($"Taken {Model.Name}")
    {
        new SceneObject("Ground", Up(-Middle))
        {
            new SceneObject("model")
            {
                new ModelView(Model) { Tint = Bright, IsLookedAt = true, CastsShadow = false }, new ClipPlayer(leap) { StartsByItself = true },
            },
            Splinters(Crumbs, 12, 3.4f, 0.08f, 0.7f),
        },
        Ring(Glimmers.Gold, 1.5f, 0.35f),
        Sparks(Glimmers.Gold, 14, 3.5f),
    };
}
