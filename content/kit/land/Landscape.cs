using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Relief;

namespace Content;

/// <summary>
/// A terrain as it is seen and walked on. It names what the workshop has to make of it (a world keeps it in a public field), and builds it
/// with all that stands on it.
/// </summary>
/// <param name="area">A square that holds all that can be walked on.</param>
public sealed partial class Landscape(string name, Terrain terrain, Area area, Cliffs cliffs) : IHasParts
{
    const float Tile = 48, Around = 2 * Tile;

    /// <summary>Made anew for each visit, so that they go with the world.</summary>
    Task<(Triangles OfRock, Triangles OnShores)>? walls;

    public Terrain Terrain => terrain;
    public Area Area => area;
    /// <summary>The ground where it dips.</summary>
    public required Colour Hollows { get; init; }
    /// <summary>The open ground, if it is not what lies on the rock. Then <see cref="Hollows"/> darkens it.</summary>
    public Colour? Soil { get; init; }
    /// <summary>How steep it can be until nothing lies on the rock: metres up for one along.</summary>
    public float Slips { get; init; } = 1;
    /// <summary>Of the ways.</summary>
    public required Colour Trodden { get; init; }
    /// <summary>For an island: blue is the net of light that the waves cast on sand.</summary>
    public Pattern? Ripples { get; init; }
    /// <summary>Each keeps away from those before it.</summary>
    public Scatter[] Scatters { get; init; } = [];

    public Land Ground => field ??= new(name, MathF.Ceiling((area.Width + 2 * Around) / Tile) * Tile, Tile, step: 1, terrain.Ground,
        ColourAt)
    {
        Middle = new(area.X + area.Width / 2, area.Y + area.Height / 2),
        Steep = cliffs.Stone,
        Slips = Slips,
        Importance = (x, z) => terrain.FromRim(x, z) switch { > -1 => 1, > -6 => 0.3f, _ => 0.2f },
    };

    public LandRocks Rocks => field ??= new(name + "-rocks", () => cliffs.Along(new(terrain, area), terrain).Concat(Lintels), terrain.Ground) { Before = terrain.FromRim };

    /// <summary>Where ways and bare patches are.</summary>
    public Pattern Soils => field ??= new SoilMap(terrain, area, Trodden).Pattern(name + "-soils");

    /// <summary>Where its lava shines, for a land that has some.</summary>
    public Pattern LavaLight => field ??= new LavaLight(terrain, area).Pattern(name + "-lava-light");

    /// <summary>Of its cliffs, and of all stone that stands in it.</summary>
    public Material Stone => field ??= Lit(cliffs.Material);

    public IEnumerable<object> Parts
    {
        get
        {
            yield return Rocks;
            yield return Soils;
            if (IsLit) yield return LavaLight;
            yield return Ground;
            foreach (var water in terrain.Of.Waters) yield return Sheet(water);
            foreach (var vault in Vaults)
            {
                yield return vault.Ceiling();
                yield return vault.Top(cliffs.Cover);
            }
        }
    }

    IEnumerable<Vault> Vaults => terrain.Of.Places.Select(place => place.Vault).OfType<Vault>();
    IEnumerable<LandRocks.Lump[]> Lintels => Vaults.Where(static vault => vault.HasLintels).SelectMany(vault => cliffs.Over(vault, terrain));

    /// <summary>Has other cores do what takes long, while a world thinks of all that stands on it.</summary>
    public void Prepare()
    {
        // What places say of themselves may ask for each other, so that is not for several threads.
        _ = terrain.Of;
        walls = Task.Run(MakeWalls);
        MeshCollider.Prepare(Ground);
        MeshCollider.Prepare(Rocks);
    }

    /// <param name="inhabitants">Each comes below the zone that it stands in, and nothing is scattered over it.</param>
    /// <param name="zones">It may have weather for some of them.</param>
    public SceneObject[] Build(IEnumerable<SceneObject> inhabitants, HabitatsManager? zones = null)
    {
        var (ofRock, onShores) = walls?.Result ?? MakeWalls();
        walls = null;
        var places = new Zones(terrain).Build(inhabitants, zones ?? new());
        var land = Surface("Land", Ground, Lit(Grounds.OfLand(Soils, area, Soil ?? cliffs.Cover, cliffs, Hollows, Ripples)), Footing);
        land.Get<ModelView>()!.HidesWhatIsBehind = true;
        land.Add(new Underfoot { At = Feel });
        return
        [
            land,
            new("Cliffs", tag: "Rock", layer: WorldCamera.GroundLayer)
            {
                new ModelView(Rocks) { SharedMaterial = Stone }, new MeshCollider(ofRock), new MeshCollider(Rocks),
            },
            // Nobody sees what stops him there, and no arrow may meet it.
            new("Shores", layer: Layers.Water) { new MeshCollider(onShores) },
            .. terrain.Of.Waters.Select(water => Surface(water.Name, Sheet(water), water.Material, water.IsFrozen ? "Rock" : null)),
            .. Vaults.Select(vault => Surface(vault.Name, vault.Ceiling(), vault.Material, "Cavern")),
            .. Vaults.Select(vault => Surface(vault.Name + " top", vault.Top(cliffs.Cover), Stone, null)),
            .. places,
            .. Scattered(Scatters, around: places),
        ];
    }

    /// <summary>What lies about by rule, and keeps away from some things and from each other.</summary>
    internal SceneObject[] Scattered(Scatter[] scatters, IEnumerable<SceneObject> around)
    {
        List<SceneObject> standing = [.. around];
        foreach (var scatter in scatters) standing.Add(new(scatter.Name) { scatter.Over(terrain, area, Scatter.Taken(standing)) });
        return [.. standing.TakeLast(scatters.Length)];
    }

    (Triangles OfRock, Triangles OnShores) MakeWalls()
    {
        var rim = new Rim(terrain, area);
        return (rim.Wall(onShores: false), rim.Wall(onShores: true));
    }

    bool IsLit => Array.Exists(terrain.Of.Waters, static water => water.Glows);

    Material Lit(Material ground) => IsLit ? Grounds.ByLava(ground, LavaLight, area) : ground;

    /// <param name="footing">Without one it is only seen.</param>
    static SceneObject Surface(string name, Land land, Material material, string? footing)
    {
        var surface = new SceneObject(name, tag: footing ?? "",
            layer: WorldCamera.GroundLayer) { new ModelView(land) { SharedMaterial = material } };
        if (footing != null) surface.Add(new MeshCollider(land));
        return surface;
    }

    Land Sheet(Water water)
    {
        var size = MathF.Ceiling(2 * water.Within.Radius / Tile) * Tile;
        // What is near is drawn first, and a large tile would be near long before one sees it.
        return new(water.Name, size, Tile / 2, step: 2, (_, _) => water.Level, Depth)
        {
            Middle = water.Within.Middle.Point, Reaches = water.Covers,
            // Through clear water one would see it as a seam.
            Hem = water.Material.Finish.IsSheer ? 0 : 0.1f,
        };

        Colour Depth(float x, float z) => Colour.Mix(water.Shallow, water.Deep, Rise(-water.Away(x, z), 0, water.Shelf));
    }

    Colour ColourAt(float x, float z)
    {
        var colour = Colour.Mix(Soil ?? cliffs.Cover, Soil * Hollows ?? Hollows, Rise(Wave(x * 0.09f + 1.2f, z * 0.1f), 0.3f, -0.9f) * 0.6f);
        foreach (var place in terrain.Of.Places)
            if (place.Tint != Colour.White) colour = Colour.Mix(colour * place.Tint, colour, Rise(place.Away(x, z, 18), 0, 18));
        return colour;
    }
}
