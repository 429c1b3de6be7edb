using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>The open sea. It hides itself when it is created, and rolls while somebody has its object switched on.</summary>
// Before all that floats on it.
[Order(-100)]
public sealed partial class Ocean : Component
{
    /// <summary>How many waves fit into a tile each way: powers of two.</summary>
    public int width = 32, height = 32;
    /// <summary>The height of the waves grows in step with it.</summary>
    public float scale = 0.1f;
    /// <summary>Of one tile.</summary>
    public Vector3 size = new(150, 1, 150);
    public int tiles_x = 2, tiles_y = 2, max_LOD = 2;
    public float windx = 10;
    /// <summary>Below zero the crests are pointed, above it the troughs.</summary>
    public float choppy_scale = 2;
    public bool followMainCamera = true;
    /// <summary>Without one it follows the player's eye.</summary>
    public Camera? mainCamera;
    /// <summary>The look of the sea, and the plainer one for a machine that can't show it.</summary>
    public Material? reflectingMaterial;
    public Material material = Material.Plain;
    public bool forceOriginalShader;
    public Vector3 sunLightDir;
    public Colour surfaceColor = new(0.3f, 0.5f, 0.3f), waterColor = new(0.3f, 0.4f, 0.3f);
    public bool useCameraRenderTexture;
    public Canvas? cameraRenderTexture;

    static Ocean? instance;
    WaveSpectrum spectrum = null!;
    Vector3[] vertices = [], normals = [];
    // A surface knows its corners' coordinates: the first says how much foam there is, the second how high the water stands.
    Vector2[] crests = [];

    public static Ocean? Instance => instance.OrNone();

    int g_width => width + 1;
    Vector2 Cell => new(size.X / width, size.Z / height);

    /// <summary>The height of the very triangle that is drawn at x and z = y, without that of the ocean's own object.</summary>
    public float GetWaterHeightAtLocation(float x, float y)
    {
        if (vertices.Length == 0) return 0;
        var along = Wrap(y / size.Z) * height;
        var row = Math.Min((int)along, height - 1);
        var (across, share) = (Wrap(x / size.X) * size.X, along - row);

        // Corners are pushed along x only, so a cut along x meets the edges between two rows one after the other.
        var edge = 2 * (int)(across / Cell.X);
        while (Cut(edge).X > across) edge--;
        while (Cut(edge + 1).X <= across) edge++;
        var (left, right) = (Cut(edge), Cut(edge + 1));
        return float.Lerp(left.Y, right.Y, (across - left.X) / (right.X - left.X));

        // Every other edge is the diagonal of a square.
        Vector3 Cut(int number) => Vector3.Lerp(Corner((number + 1) >> 1, row), Corner(number >> 1, row + 1), share);
        static float Wrap(float tiles) => tiles - MathF.Floor(tiles);
    }

    protected override void WhenCreated()
    {
        instance = this;
        if (!forceOriginalShader && reflectingMaterial is { Finish.IsSupported: true }) Reflect(reflectingMaterial.Copy());
        spectrum = new(width, height, new(size.X, size.Z), windx);
        (vertices, normals) = (new Vector3[g_width * (height + 1)], new Vector3[g_width * (height + 1)]);
        crests = new Vector2[vertices.Length];
        GenerateHeightmap();
        LayTiles();
        Owner.SetActive(false);
    }

    protected override void EachFrame()
    {
        Camera.Main?.Canvas = useCameraRenderTexture ? cameraRenderTexture : null;
        // By whole tiles, so that the waves stay where they are.
        if (followMainCamera && (mainCamera ?? Camera.Main) is { Owner.Position: var eye })
            Owner.Position = new(size.X * MathF.Round(eye.X / size.X), Owner.Position.Y, size.Z * MathF.Round(eye.Z / size.Z));
        Thin();
        spectrum.Evaluate(TimeManager.time);
        Displace();
        foreach (var mesh in tiles_LOD) mesh.Changed();
    }

    protected override void WhenDestroyed()
    {
        if (instance == this) instance = null;
    }

    void Reflect(Material look)
    {
        material = look;
        look.Set("_SurfaceColor", surfaceColor);
        look.Set("_WaterColor", waterColor);
        look.Set("_SunDir", new Vector4(Vector3.Transform(Vector3.UnitZ, Angles.Rotation(sunLightDir)), 0));
    }

    void Displace()
    {
        for (var v = 0; v < vertices.Length; v++)
        {
            var cell = v / g_width % height * width + v % g_width % width;
            var (wave, slope) = (spectrum.data[cell], spectrum.t_x[cell] * scale);
            vertices[v] = AtRest(v) + new Vector3(choppy_scale * (float)wave.Imaginary, scale * (float)wave.Real, 0);
            normals[v] = Vector3.Normalize(new((float)-slope.Real, 1, (float)-slope.Imaginary));
        }
        for (var v = 0; v < vertices.Length; v++)
        {
            var ahead = Corner(v % g_width + 1, v / g_width) - vertices[v];
            crests[v] = new(4 * MathF.Max(0, Vector3.Normalize(ahead).Y), vertices[v].Y);
        }
    }

    Vector3 AtRest(int vertex) => new(vertex % g_width * Cell.X, 0, vertex / g_width * Cell.Y);

    /// <summary>A column may lie in the tile before or behind.</summary>
    Vector3 Corner(int column, int row)
    {
        var tile = (int)MathF.Floor((float)column / width);
        return vertices[row * g_width + column - tile * width] + new Vector3(tile * size.X, 0, 0);
    }
}
