using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>The first morning over the Cinders in a year. It comes when Skae has gone out, and stays.</summary>
static class Morning
{
    /// <summary>Its air and its sun take the place of the old ones, whatever the zones do to those.</summary>
    public static SceneObject Create() => new("Morning", active: false)
    {
        new Air
        {
            SkyAbove = 0x4E6AB0, SkyBelow = 0xD8A48C, Glow = 0xFFDCA8, LightFromSky = 0x98A6D6, LightFromGround = 0xA87C68,
            Clouds = 0.4f, CloudLight = 0xFFD4B8, FogEnd = 1000,
        },
        new SceneObject("First sun", angles: new(17, 152, 0)) { new Sun { Colour = 0xFFDDB0, Strength = 2.6f } },
    };

    /// <summary>No ash falls from now on, whichever zone is entered.</summary>
    public static void StopTheAsh()
    {
        if (HabitatsManager.IfAny is not { } zones) return;
        foreach (var ash in (Particles?[])[zones.atmosfericFx1, zones.atmosfericFx2]) ash?.Enabled = false;
    }
}
