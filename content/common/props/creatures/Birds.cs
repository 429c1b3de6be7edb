/*
 * Assembles birds from the figures in two ways: Perched sets one on a spot with a wide trigger
 * around it, and Circling hangs one off centre under a turning object. In both, the figure is a
 * child and is also handed to the component that drives it.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content;

/// <summary>Birds on the ground, which the hero puts to flight, and birds in the sky.</summary>
public static class Birds
{
    /// <summary>
    /// Linear, so that the speed stays even and the loop shows no seam at 360.
    /// </summary>
    static readonly ObjectClip circling = new("Circling", 22, Wrap.Loop) { Angles = { { 0, default }, { 22, new(0, 360, 0), Ease.Linear } } };

    /// <param name="at">The ground, or whatever it sits on.</param>
    public static SceneObject Crow(Vector3 at) => Perched("Crow", at, BirdFigure.Crow);

    public static SceneObject Seagull(Vector3 at) => Perched("Seagull", at, BirdFigure.Seagull);

    /// <summary>Circles around a point in the air.</summary>
    public static SceneObject Eagle(Vector3 around) =>
        Circling(around, radius: 14, BirdFigure.Eagle, CreatureSounds.Eagle, size: 2.6f);

    /// <inheritdoc cref="Eagle"/>
    public static SceneObject Gull(Vector3 around) =>
        Circling(around, radius: 10, BirdFigure.Seagull, CreatureSounds.Seagull, size: 1.6f);

    static SceneObject Perched(string name, Vector3 at, Sculpt coat)
    {
        var figure = BirdFigure.Create(coat);
        return new(name, at, AnyYaw(at), layer: Layers.Volumes) { new Crow { RespawnTime = 60, gfxMdl = figure }, Touchable(3), figure };
    }

    /// <summary>
    /// The clip turns "Way", and the bird, set off by the radius, is carried round, facing along
    /// its path and leaning towards the centre. A radius of 14 m in 22 s makes about 4 m/s. The yaw
    /// taken from the place keeps birds from circling in step.
    /// </summary>
    static SceneObject Circling(Vector3 around, float radius, Sculpt coat, SoundName call, float size)
    {
        var figure = BirdFigure.Soaring(coat);
        figure.Add(new AudioSource { Clip = call, MinDistance = 15, MaxDistance = 70 });
        return new($"Circling {coat.Name}", around, AnyYaw(around))
        {
            new SceneObject("Way")
            {
                new ClipPlayer(circling) { StartsByItself = true },
                new SceneObject("Bird", at: new(-radius, 0, 0), angles: new(0, 0, -16), scale: new(size))
                {
                    new Bird { BirdSoundFrequency = 15, gfxMdl = figure },
                    figure,
                },
            },
        };
    }
}
