using System.Numerics;
using Engine;

namespace Content.Frisel;

/// <summary>The sky of one hour in the story. It takes the place of the valley's own until it clears up.</summary>
sealed class PassingSky(Air air, Sun sun) : Component
{
    /// <summary>Seconds until the sky is the valley's own, once it clears up.</summary>
    float left;

    /// <summary>It comes when its object is shown.</summary>
    /// <param name="sunAngles">Where the sun of the valley stands, unless this says otherwise.</param>
    public static SceneObject Create(string name, Air air, Sun sun, Vector3? sunAngles = null) => new(name, active: false)
    {
        air,
        new PassingSky(air, sun),
        new SceneObject("Its sun", angles: sunAngles ?? FriselWorld.SunAngles) { sun },
    };

    public void ClearUp(float seconds) => left = seconds;

    protected override void EachFrame()
    {
        if (left <= 0 || Scenes.FindFirst<Air>() is not { } ownAir || Scenes.FindFirst<Sun>() is not { } ownSun) return;
        var share = Math.Min(1, Time.Delta / left);
        air.SkyAbove = Colour.Mix(air.SkyAbove, ownAir.SkyAbove, share);
        air.SkyBelow = Colour.Mix(air.SkyBelow, ownAir.SkyBelow, share);
        air.Glow = Colour.Mix(air.Glow, ownAir.Glow, share);
        air.CloudLight = Colour.Mix(air.CloudLight, ownAir.CloudLight, share);
        air.LightFromSky = Colour.Mix(air.LightFromSky, ownAir.LightFromSky, share);
        air.LightFromGround = Colour.Mix(air.LightFromGround, ownAir.LightFromGround, share);
        air.Clouds = float.Lerp(air.Clouds, ownAir.Clouds, share);
        air.FogStart = float.Lerp(air.FogStart, ownAir.FogStart, share);
        air.FogEnd = float.Lerp(air.FogEnd, ownAir.FogEnd, share);
        sun.Colour = Colour.Mix(sun.Colour, ownSun.Colour, share);
        sun.Strength = float.Lerp(sun.Strength, ownSun.Strength, share);
        left -= Time.Delta;
        if (left <= 0) Owner.SetActive(false);
    }
}
