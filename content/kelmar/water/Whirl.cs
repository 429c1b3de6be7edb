using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>Kelmar swims in circles, and the sea goes round with him. It lies still while he sleeps.</summary>
[Order(110)]
public sealed class Whirl : Component
{
    const float Radius = 64, DegreesASecond = 11, SecondsToRest = 6;
    /// <summary>What is left of the waves then.</summary>
    const float Ripples = 0.04f;

    float strength = 1;
    (float Height, float Crests)? swell;

    /// <param name="middle">Boats keep away from it by two thirds of its radius.</param>
    public static SceneObject Create(Spot middle) => new("Whirl", middle.OnGround())
    {
        new Whirl(),
        new SceneObject("Mist", angles: Upwards)
        {
            new Particles
            {
                Speck = Speck.Cloud, Rate = 9, Life = (3, 5), From = Source.Ring(5), Cone = 24, Speed = (1.4f, 3), Size = (2.4f, 4.6f), Growth = 1.9f,
                Colour = new(0.94f, 0.98f, 1, 0.3f), FadeIn = 0.3f, FadeOut = 0.6f,
            },
        },
        // It has wrecked every boat.
        from i in Enumerable.Range(0, 9)
        select new SceneObject("Flotsam", at: Around(i * 77, 13 + i * 3.6f), angles: new(i * 40 % 70 - 35, i * 50, i * 31 % 50 - 25), scale: new(1.5f))
        {
            new Afloat(),
            new SceneObject("model", Up(-0.45f)) { new ModelView(i % 3 == 0 ? WreckThings.Crate : WreckThings.Barrel) { CastsShadow = false, SeenWithin = 120 } },
        },
    };

    protected override void EachFrame()
    {
        var step = TimeManager.deltaTime / SecondsToRest;
        strength = Math.Clamp(strength + (Calming.IsCalm ? -step : step), 0, 1);
        Owner.Children[0].SetActive(!Calming.IsCalm);
        Owner.Rotation = Angles.Turn(Owner.Angle.Y + DegreesASecond * strength * TimeManager.deltaTime);
        if (Ocean.Instance is not { } sea) return;
        sea.material.Set("whirl", new Vector4(Owner.Position.X, Owner.Position.Z, Radius, strength));
        var (height, crests) = swell ??= (sea.scale, sea.choppy_scale);
        var left = float.Lerp(Ripples, 1, strength);
        (sea.scale, sea.choppy_scale) = (height * left, crests * left);
    }
}
