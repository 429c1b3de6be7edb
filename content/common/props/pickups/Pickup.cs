using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.EffectKit;
using static Content.PropKit;

namespace Content;

/// <summary>A kind of thing to pick up: what it is, how it looks, and how it sounds.</summary>
/// <param name="Crumbs">The colour of what flies off it.</param>
/// <param name="Middle">How far its middle is above the ground.</param>
public sealed record Pickup(Item.ItemID Id, ModelName Model, Colour Crumbs, float Middle = 0.3f, SoundName? Sound = null)
{
    static readonly Dictionary<ModelName, (SceneObject Touched, SceneObject Lying)> seen = [];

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
        (rule.Mask, rule.CollectSound) = (Tap.Felt, Sound?.Name ?? "");
        (rule.ParticleEffect, rule.particlesRotation) = (Sparkle, Upwards);
        (rule.distanceFxPrefab, rule.distanceEffectPosition) = (Glimmers.Reach, Up(0.05f - Middle));
        var thing = new SceneObject(name, at + Up(Middle), AnyYaw(at), layer: Layers.Tappable)
        {
            new Item { ID = Id },
            rule,
            Touchable(0.75f, above: 0.35f - Middle),
            new SceneObject("model", Up(-Middle)) { Body(Model, motion) },
        };
        if (rule.TapEffect != null) return thing;
        if (!seen.TryGetValue(Model, out var known)) known = seen[Model] = (Touched(), IntoHisHand.Template(Model, Middle));
        rule.TapEffect = known.Touched;
        thing.Add(new TakenByHand { Lying = known.Lying });
        return thing;
    }

    SceneObject Touched() => new($"Taken {Model.Name}")
    {
        new SceneObject("Ground", Up(-Middle)) { Splinters(Crumbs, 12, 3.4f, 0.08f, 0.7f) },
        Ring(Glimmers.Gold, 1.5f, 0.35f),
        Sparks(Glimmers.Gold, 14, 3.5f),
    };
}
