using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>How Skae is seen before anybody knows her: across the sky, far away. She comes whenever she is switched on.</summary>
public static class SkaePasses
{
    const float Across = 3.6f;

    /// <param name="at">The middle of her way, high up. She crosses it from left to right.</param>
    public static SceneObject Create(Vector3 at = default, float yaw = 0) => new("Skae passes", at, yaw, active: false)
    {
        new ClipPlayer(new ObjectClip("Across", Across)
        {
            ["Bird"] =
            {
                Position = { { 0, new(-26, -2, 9) }, { Across, new(28, 3, -6), Ease.Linear } },
                Angles = { { 0, new(-4, 104, 6) }, { Across, new(-6, 108, -16) } },
            },
        }) { StartsByItself = true },
        SkaeBeast.Fighter.Body("Bird", begins: SkaeFlights.Soars),
    };
}
