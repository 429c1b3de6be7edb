/*
 * Builds the cave in which the tale ends: floor, roof, lights, growths and sounds, with the Wyrm
 * from TheKnot in the middle. Away measures how far a point is from the middle of an oval, and
 * Height, the roof and the colour of the floor are all worked out from it, so they agree on where
 * the walls are. On sets things upon that floor, here and in the cutscenes. Build puts everything
 * into one Stage, and nothing is left to chance: places, turns and sizes come from fixed numbers
 * and loop counters.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Relief;

namespace Content;

/// <summary>Under the world, where the roots of everything hang down, lies the Wyrm. People come from the south, which is where the stairs are.</summary>
public static class WyrmsBed
{
    /// <summary>
    /// The floor, the roof and the habitat's trigger volume share FloorSize. LampHeight is counted
    /// from the floor below each lamp.
    /// </summary>
    const float FloorSize = 72, LampHeight = 3.4f;

    /// <summary>
    /// Static fields are set in the order of the text, so these stand above the lands and sculpts
    /// whose functions read them.
    /// </summary>
    static readonly Colour earth = 0x4A3A4C, moss = 0x3E5A5C, stone = 0x5A4E6A, cold = 0x7FC8FF, warm = 0xFFB870, bark = 0x6A4A3C;

    /// <summary>
    /// Stone has taken over at 1.1, while Height goes on rising until 1.5, so the upper walls are
    /// bare of earth and moss.
    /// </summary>
    public static readonly Land Floor = new("wyrm-floor", FloorSize, tile: 36, step: 1, Height,
        static (x, z) => Colour.Mix(Colour.Mix(earth, moss, 0.5f + 0.6f * Wave(x * 0.21f, z * 0.26f)), stone, Rise(Away(x, z), 0.85f, 1.1f)));

    /// <summary>
    /// Leaving the waves aside, the roof is 16 high in the middle, 8 where Away is 1, and -2 at
    /// 1.5, where the floor has climbed to 15. They cross a little beyond 1.1, which closes the
    /// cave without a seam, and the roof can end at 1.5 out of sight inside the wall.
    /// </summary>
    public static readonly Land Roof = new("wyrm-roof", FloorSize, tile: 36, step: 2,
        static (x, z) => 16 - 8 * Away(x, z) * Away(x, z) + 1.1f * Wave(x * 0.3f, z * 0.34f), static (x, z) => Colour.Mix(0x2A2238, 0x4A3E5C, 0.5f + 0.5f * Wave(x * 0.25f, z * 0.3f)))
    { IsCeiling = true, Reaches = static (x, z) => Away(x, z) < 1.5f };

    /// <summary>Soft on the level, and in layers where it is steep.</summary>
    static readonly Material soil = new("Under the world", new("under the world", """
        vec4 wide = noise(place.xz * 0.05), fine = noise(place.xz * 0.33 + place.y * 0.21);
        float steep = smoothstep(0.25, 0.6, 1.0 - abs(m.normal.y)), layer = fract(place.y * 0.42 + wide.x * 0.9);
        m.colour *= 0.62 + 0.4 * wide.x + 0.3 * fine.x;
        m.colour *= 1.0 - 0.42 * steep * smoothstep(0.35, 0.5, layer) * smoothstep(1.0, 0.85, layer);
        """) { IsFine = true });

    /// <summary>Of all the trees up there. They hang from the origin.</summary>
    public static readonly Sculpt Roots = new("wyrm-roots", cell: 0.06f, triangles: 480, static s =>
    {
        for (var i = 0; i < 5; i++)
        {
            // Each root is 77 degrees further round and 0.14 further out. The remainder mixes the
            // lengths: 3.4, 5.8, 5, 4.2 and 3.4.
            var (way, length) = (PropKit.Around(i * 77, 0.45f + 0.14f * i), 3.4f + i * 7 % 4 * 0.8f);
            // It starts 1.5 above the origin, so the upper end is buried when the origin lies on
            // the uneven roof.
            s.Strand("root", way * 0.5f + PropKit.Up(1.5f), way * 2.2f - PropKit.Up(length * 0.5f), way * 0.9f - PropKit.Up(length), 0.27f, 0.1f, bark).Soft(0.08f);
        }
    });

    /// <summary>They stand in rows, as if there were a play.</summary>
    public static readonly Sculpt Mushrooms = new("wyrm-mushrooms", cell: 0.025f, triangles: 320, static s =>
    {
        for (var i = 0; i < 4; i++)
        {
            // The first and largest is in the middle, the other three around it at 100, 200 and
            // 300 degrees, with sizes falling from 1 to 0.49.
            var (at, size) = (PropKit.Around(i * 100, i == 0 ? 0 : 0.34f), 1 - 0.17f * i);
            s.Limb("root", at, at + PropKit.Up(0.5f * size), 0.06f * size, 0.05f * size, 0xD8D0E0).Hard();
            s.Ball("root", at + PropKit.Up(0.5f * size), 0.24f * size, 0x58B8E8).Squashed(1, 0.55f, 1).Hard().Glowing(0.7f);
        }
    });

    /// <summary>Where the third ring goes, and the man who ties it stands before it.</summary>
    public static readonly Vector3 BareBack = On(1.2f, 7.4f);
    /// <summary>His head, with his nose to those who come.</summary>
    public static readonly Vector3 Pillow = On(-5.4f, 7);

    /// <summary>
    /// A negative above sinks a thing into the ground, which hides its lower edge on a slope.
    /// </summary>
    public static Vector3 On(float x, float z, float above = 0) => new(x, Height(x, z) + above, z);

    public static IEnumerable<SceneObject> Build()
    {
        // Used twice below, as the story and for what it stands in the scene. Two separate ones
        // would leave the cutscene moving objects that nobody sees.
        var knot = new TheKnot();
        return new Stage(On(0.8f, 1.5f))
        {
            // No iron comes through Orvin's doors, and none is needed here.
            Outfit = static hero =>
            {
                // Views that are inactive now are switched off as well, so none appears if its
                // object is activated later. Both paths must exist on the hero.
                foreach (var iron in (string[])["jory/handR/Sword", "jory/foreL/Shield"])
                    foreach (var view in hero.Child(iron)!.GetAllBelow<ModelView>(inactiveToo: true)) view.Enabled = false;
            },
            Story = new(knot),
            Senses = Senses.With([.. CommonSounds.Of(typeof(WyrmSounds), typeof(BeastCries)), .. TheKnot.ThreeTitles], effects: null, WorldEffects.Snow),
        }.Around(
        [
            new("Air") { new Air { SkyAbove = 0x120E20, SkyBelow = 0x221C38, Glow = 0x2C2444, LightFromSky = 0x7C80B8, LightFromGround = 0x6C5464, FogStart = 14, FogEnd = 75 } },
            // Nobody knows where it comes from.
            new("Sun", angles: new(52, 28, 0)) { new Sun { Colour = 0xB4C0FF, Strength = 1.5f } },
            new("Floor", tag: "Dirt", layer: WorldCamera.GroundLayer) { new ModelView(Floor) { SharedMaterial = soil }, new MeshCollider(Floor) },
            new("Roof") { new ModelView(Roof) { SharedMaterial = soil, CastsShadow = false } },
            new("Teleporter") { new Teleporter(), new SceneObject("TP_BaseCamp", On(0.8f, 1.5f)) },
            new("Habitats", tag: "Habitats") { new HabitatsManager(), Cave() },
            new("NPCs") { Orvin.Create() },
            .. knot.Stand(),
        ]);
    }

    static SceneObject Cave()
    {
        // The same object goes into the Habitat and into the scene. TheKnot.Lull later changes its
        // Music.
        var sounds = new HabitatAudio
        {
            Ambient = WyrmSounds.Air.Name, Music = WyrmSounds.HalfAsleep.Name, AmbientSounds = [BeastCries.Breathing.Name], Delay = 4.2f, RandomAdd = 0.5f,
        };
        return new("Under the world")
        {
            new Habitat { Audio = sounds, fogColor = 0x221C38, viewDistance = 90 },
            sounds,
            new SceneObject("Volume", layer: Layers.Volumes) { new HabitatTrigger(), new BoxCollider { Size = new(FloorSize), IsTrigger = true } },
            Things(),
        };
    }

    /// <summary>
    /// Roots wind outwards in a spiral, but those with z from -7 to 6 are left out, which keeps the
    /// space above the talkers clear. Rocks stand in an oval where Away is about 1 and are sunk by
    /// 1.4 to cover the foot of the walls. Mushrooms keep to z below 3, away from the Wyrm, at
    /// distances from 9 to 12.
    /// </summary>
    static IEnumerable<SceneObject> Things() =>
    [
        Lamp(-3.5f, 3.5f, warm, 13), Lamp(3.6f, 4.2f, warm, 13), Lamp(11, 4.5f, warm, 12),
        Crystal(-12, 9, 1.5f), Crystal(15, 11, 1.7f), Crystal(-9, -6, 1.2f), Crystal(10, -7, 1.4f), Crystal(2, 15, 1.8f),
        .. from i in Enumerable.Range(0, 13)
           let at = PropKit.Around(i * 137.5f, 4 + 1.1f * i) + new Vector3(2, 0, 4)
           where at.Z is < -7 or > 6
           select new SceneObject("Roots", at with { Y = Roof.Height(at.X, at.Z) }, i * 50, scale: new(1 + i % 3 * 0.3f)) { new ModelView(Roots) { CastsShadow = false } },
        .. from i in Enumerable.Range(0, 16)
           let at = PropKit.Around(i * 22.5f, 1) * new Vector3(20.5f + i % 3, 0, 16.5f + i % 3) + new Vector3(2, 0, 3)
           select new SceneObject("Rock", On(at.X, at.Z, -1.4f), i * 70, scale: new(1.3f + i % 4 * 0.3f)) { new ModelView(i % 3 == 1 ? Basalt.Crag : Basalt.Columns) },
        .. from i in Enumerable.Range(0, 12)
           let at = PropKit.Around(i * 30 + 8, 9 + i * 5 % 4)
           where at.Z < 3
           select new SceneObject("Mushrooms", On(at.X, at.Z, -0.03f), i * 77, scale: new(0.9f + i % 3 * 0.35f)) { new ModelView(Mushrooms) },
    ];

    static SceneObject Lamp(float x, float z, Colour colour, float reach) => new("Glow", On(x, z, LampHeight)) { new Lamp { Colour = colour, Strength = 1.8f, Reach = reach } };

    /// <summary>
    /// The turn is taken from x, so crystals differ without another argument. The light is a child
    /// and rises with the size: at 1.5 it hangs 2.4 above the foot.
    /// </summary>
    static SceneObject Crystal(float x, float z, float size) => new("Crystal", On(x, z, -0.1f), x * 40, scale: new(size))
    {
        new ModelView(CaveThings.ColdCrystal), new SceneObject("Light", PropKit.Up(1.6f)) { new Lamp { Colour = cold, Strength = 2.2f, Reach = 11 } },
    };

    // From 0 in the middle to 1 where the walls begin.
    static float Away(float x, float z) => new Vector2((x - 2) / 21, (z - 3) / 17).Length();

    /// <summary>
    /// Up to 0.85 there is only the slight wave, so BareBack (about 0.26) and Pillow (about 0.42)
    /// lie on level ground. From there the wall climbs to about 15 at 1.5. On reads this, so a
    /// change here moves whatever stands on the floor.
    /// </summary>
    static float Height(float x, float z) => 0.13f * Wave(x * 0.4f, z * 0.36f) + Rise(Away(x, z), 0.85f, 1.5f) * (15 + 2.5f * Wave(x * 0.3f, z * 0.33f));
}
