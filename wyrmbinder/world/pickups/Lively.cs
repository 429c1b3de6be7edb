using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>What can be touched moves a little: it sways and breathes when the player is near, and wobbles when he taps it.</summary>
public sealed class Lively : Component
{
    const float SeenFrom = 16, WobbleSeconds = 0.5f;

    /// <summary>Degrees that it leans to each side.</summary>
    public float Sway = 3;
    /// <summary>How much of its height it gains with each breath, and how much it loses at a tap.</summary>
    public float Breath = 0.03f, Squash = 0.25f;

    float pokedAt = -WobbleSeconds;

    public static void Poke(SceneObject thing) => thing.GetBelow<Lively>(inactiveToo: true)?.pokedAt = Time.Now;

    protected override void EachFrame()
    {
        if (!Tap.IsPlayerNear(Owner, SeenFrom)) return;

        var (beat, since) = (Time.Now * 2.2f + Owner.Id, Time.Now - pokedAt);
        var wobble = since < WobbleSeconds ? MathF.Cos(since * 26) * (1 - since / WobbleSeconds) : 0;
        var stretch = Breath * MathF.Sin(beat * 1.3f) - Squash * wobble;
        Owner.LocalScale = new Vector3(1 - stretch / 2, 1 + stretch, 1 - stretch / 2);
        Owner.LocalRotation = Angles.Rotation(Sway * MathF.Sin(beat * 0.7f), 0, Sway * MathF.Sin(beat));
    }
}
