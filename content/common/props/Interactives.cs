using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content;

/// <summary>What a quest wants touched. The quest knows it by its name.</summary>
public static class Interactives
{
    /// <summary>Points down at it.</summary>
    public static readonly Sculpt Pointer = new("touch-pointer", cell: 0.016f, triangles: 60, s =>
    {
        s.Gem("root", default, 0.34f, 0xFF9A10).Squashed(0.7f, 1.2f, 0.7f).Hard().Shining().Glowing(0.35f);
        s.Box("root", Up(0.62f), new(0.5f), 0, 0xFFD860).Carving().Hard();
    });

    static readonly ObjectClip bobbing = new("Bobbing", 2.4f, Wrap.Loop)
    {
        Position = { { 0, default }, { 0.6f, Up(0.2f) }, { 1.2f, default }, { 1.8f, Up(0.2f) } },
        Angles = { { 0, default }, { 2.4f, new(0, 360, 0), Ease.Linear } },
    };

    /// <summary>A glimmer around something that is there anyway: a bell, the end of a bridge.</summary>
    /// <param name="at">The ground below it.</param>
    /// <param name="radius">It has to reach out of anything solid there.</param>
    public static SceneObject Glimmer(
        string name, Vector3 at, float radius = 1, int taps = 1, bool vanishes = true, SoundName? sound = null) =>
        new(name, at + Up(radius * 0.6f), layer: Layers.Tappable)
        {
            new InteractiveObject
            {
                InteractDistance = 2 * Tap.COLLECT_DISTANCE, Mask = Tap.Felt, InteractionsCount = taps, DisableAfterInteraction = vanishes,
                TapEffect = Glimmers.Touch, TapSound = sound?.Name ?? "",
            },
            Touchable(radius),
            new SceneObject("Glimmer", Up(-radius * 0.55f))
            {
                Glimmers.Halo("Halo", radius * 0.8f),
                EffectKit.Motes(Glimmers.Gold, 8, radius, 1.8f, 0.35f),
            },
            new SceneObject("Above", Up(radius * 0.7f))
            {
                new SceneObject("Pointer")
                {
                    new ModelView(Pointer) { CastsShadow = false }, new ClipPlayer(bobbing) { StartsByItself = true }, new NotInScenes(),
                },
            },
        };

    /// <summary>The same with a model of its own, which wobbles at each tap.</summary>
    public static SceneObject Thing(string name, Vector3 at, float yaw, ModelName model, float radius = 1, int taps = 1)
    {
        var thing = Glimmer(name, at, radius, taps, sound: ThingSounds.Wood);
        thing.Add(new SceneObject("model", at - thing.LocalPosition, yaw) { Body(model, Heavy(squash: 0.15f)) });
        return thing;
    }
}
