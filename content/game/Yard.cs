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
        // Only the snow world knows the sound of steps in snow.
        On(new(Vector3.Zero) { Story = story ?? new(), Weather = Weather.Snowfall(), Senses = senses ?? SnowSenses.WithGoblins() },
            things, battles, ground: senses == null ? "Snow" : "Dirt");

    /// <summary>With all that the fire world has, and Ysolde's bow.</summary>
    public static IEnumerable<SceneObject> OfFire(IEnumerable<SceneObject> things, IEnumerable<SceneObject>? battles = null, Story? story = null) =>
        On(SkaeWorld.Stage(Vector3.Zero, story: story), things, battles, ground: "Dirt");

    static IEnumerable<SceneObject> On(Stage stage, IEnumerable<SceneObject> things, IEnumerable<SceneObject>? battles, string ground) => stage.Around(battles: battles, land:
    [
        new("Air") { new Air { SkyAbove = 0x5F88D0, Glow = 0xFFC8A6, LightFromSky = 0xA3B0DE, LightFromGround = 0xA596AC } },
        new("Sun", angles: new(24, 62, 0)) { new Sun { Colour = 0xFFC795, Strength = 2.9f } },
        new("Land", tag: ground, layer: WorldCamera.GroundLayer) { new ModelView(Ground) { SharedMaterial = Material.Snow }, new MeshCollider(Ground) },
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
