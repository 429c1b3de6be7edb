using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Beside a <see cref="Habitat"/>: while the player is in that zone, sun and shade take its colours.</summary>
public sealed class ZoneLight : Component
{
    const float Quickness = 1.2f;

    Habitat? zone;
    Air? air;
    Sun? sun;

    public Colour Sunlight { get; init; }
    public Colour Shade { get; init; }

    protected override void WhenCreated() => (zone, air, sun) = (Get<Habitat>(), Scenes.FindFirst<Air>(), Scenes.FindFirst<Sun>());

    protected override void EachFrame()
    {
        if (air == null || sun == null || HabitatsManager.Instance?.CurrentHabitat != zone) return;
        sun.Colour = Colour.Mix(sun.Colour, Sunlight, Time.Delta * Quickness);
        air.LightFromSky = Colour.Mix(air.LightFromSky, Shade, Time.Delta * Quickness);
    }
}
