using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Frisel;

/// <summary>The weather once Frisel has stopped pacing.</summary>
static class ClearSky
{
    /// <summary>No snow falls or drifts from now on, whichever zone is entered.</summary>
    public static void Keep()
    {
        if (HabitatsManager.IfAny is not { } zones) return;
        foreach (var snow in (Particles?[])[zones.atmosfericFx1, zones.atmosfericFx2]) snow?.Enabled = false;
    }

    /// <summary>Snow for one shot: thick, and soon gone when it is stopped.</summary>
    public static SceneObject LastFlakes(Vector3 at) => new("The last flakes", at, active: false)
    {
        new Particles
        {
            Rate = 700, Life = (1.5f, 3.6f), From = Source.Box(14, 7, 16), StartsFull = true, Wind = new(0.5f, -1.1f, -0.2f), Sway = 0.5f,
            Size = (0.03f, 0.09f), FadeIn = 0.2f, FadeOut = 0.3f,
        },
    };
}
