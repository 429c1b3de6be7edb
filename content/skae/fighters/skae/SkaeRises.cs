using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>How Skae shows herself for the first time: out of the lava far away, and then over everybody's head. It begins when it is switched on.</summary>
public static class SkaeRises
{
    const float Over = 8;

    /// <param name="at">Where the lava is. She comes the way that the yaw says, and after 75 metres is over those who look.</param>
    /// <param name="above">How much higher than the lava they stand.</param>
    public static SceneObject Create(Vector3 at = default, float yaw = 0, float above = 0)
    {
        var bird = SkaeBeast.Fighter.Body("Bird", begins: SkaeFlights.OutOfTheLava);
        var flight = new ObjectClip("Overhead", Over)
        {
            ["Bird"] =
            {
                Position =
                {
                    { 0, default }, { 2, new(0, 4, 14), Ease.In }, { 5, new(3, 9 + above, 75), Ease.Linear },
                    { Over, new(-8, 34 + above, 160), Ease.Linear },
                },
                Angles = { { 0, default }, { 2, new(0, 0, 10) }, { 5, new(-6, 0, -14) }, { Over, new(-16, -8, -20) } },
            },
        };
        var player = new ClipPlayer(flight);
        return new("Skae rises", at, yaw, active: false)
        {
            new SkaeCutscene { SkaeAnim = bird.Get<Animator>()!, CutsceneAnim = player },
            player, bird,
            EffectKit.Splinters(0xFFB048, 160, 16, 0.26f, 2.4f), EffectKit.Sparks(Arrows.Fire, 80, 26, 0.2f, 1.4f),
            EffectKit.Flash(Arrows.Fire, reach: 40),
        };
    }
}
