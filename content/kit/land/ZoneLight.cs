using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Beside a <see cref="Habitat"/>: while the player is in that zone, sun, shade, clouds and mist become those of its climate.</summary>
public sealed class ZoneLight : Component
{
    const float Quickness = 1.2f, ClearUpTo = 14;

    Habitat? zone;
    Air? air;
    Sun? sun;

    public Climate? Climate { get; init; }

    protected override void WhenCreated() => (zone, air, sun) = (Get<Habitat>(), Scenes.FindFirst<Air>(), Scenes.FindFirst<Sun>());

    protected override void EachFrame()
    {
        if (air == null || sun == null || Climate == null || HabitatsManager.IfAny?.CurrentHabitat != zone) return;
        var share = Math.Min(1, Time.Delta * Quickness);
        sun.Colour = Colour.Mix(sun.Colour, Climate.Sunlight, share);
        air.LightFromSky = Colour.Mix(air.LightFromSky, Climate.Shade, share);
        air.Clouds = float.Lerp(air.Clouds, Climate.Clouds, share);
        air.FogStart = float.Lerp(air.FogStart, ClearUpTo - Climate.Mist * air.FogEnd, share);
    }
}
