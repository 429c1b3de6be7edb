using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content;

/// <summary>Level snow at height 0 on which the makers try things out, with all that a world has. The hero looks along z.</summary>
public static class Yard
{
    public static readonly Land Ground = new("yard", size: 160, tile: 40, step: 4, static (_, _) => 0, static (_, _) => 0xE9F0F8);

    /// <param name="things">They are the inhabitants of its one zone.</param>
    /// <param name="senses">Those of another world than that of the snow.</param>
    public static IEnumerable<SceneObject> With(
        IEnumerable<SceneObject> things, IEnumerable<SceneObject>? battles = null, Story? story = null, IEnumerable<SceneObject>? senses = null) =>
        new Stage(Vector3.Zero) { Story = story ?? new(), Weather = Weather.Snowfall(), Senses = senses ?? SnowSenses.WithGoblins() }.Around(battles: battles, land:
        [
            new("Air") { new Air { SkyAbove = 0x5F88D0, Glow = 0xFFC8A6, LightFromSky = 0xA3B0DE, LightFromGround = 0xA596AC } },
            new("Sun", angles: new(24, 62, 0)) { new Sun { Colour = 0xFFC795, Strength = 2.9f } },
            // Only the snow world knows the sound of steps in snow.
            new("Land", tag: senses == null ? "Snow" : "Dirt", layer: WorldCamera.GroundLayer) { new ModelView(Ground) { SharedMaterial = Material.Snow }, new MeshCollider(Ground) },
            new("Teleporter") { new Teleporter(), new SceneObject("TP_BaseCamp") },
            new("Habitats", tag: "Habitats") { new HabitatsManager(), Zone(things) },
        ]);

    static SceneObject Zone(IEnumerable<SceneObject> things)
    {
        var silence = new HabitatAudio();
        return new("Yard")
        {
            new Habitat { Audio = silence, fogColor = 0xC6CAE8, viewDistance = 80 },
            silence,
            new SceneObject("Volume", layer: Layers.Volumes) { new HabitatTrigger(), new BoxCollider { Size = new(Ground.Size), IsTrigger = true } },
            things,
        };
    }
}
