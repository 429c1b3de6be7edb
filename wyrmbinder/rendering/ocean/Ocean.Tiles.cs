/*
 * Builds the meshes of the sea and lays them out around the ocean's object. GenerateHeightmap
 * needs the arrays that WhenCreated allocates, and LayTiles needs the meshes it makes. The levels
 * of detail are given the same vertices, which Displace moves, and differ only in their triangles.
 * Thin swaps the meshes of the laid tiles when the quality changes, while the far water is built
 * once and stays still.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

// One patch of waves is shown many times, ever coarser; beyond the last tile level water reaches to the horizon.
public sealed partial class Ocean
{
    const float Horizon = 1024, BelowAllWaves = -1.5f;

    LiveMesh[] tiles_LOD = [];
    readonly List<(ModelView View, int Lod)> tiles = [];
    bool isThin;

    void GenerateHeightmap()
    {
        for (var v = 0; v < vertices.Length; v++) (vertices[v], normals[v]) = (AtRest(v), Vector3.UnitY);
        tiles_LOD = new LiveMesh[max_LOD];
        for (var lod = 0; lod < max_LOD; lod++)
        {
            tiles_LOD[lod] = new($"waves {lod}") { Vertices = vertices, Normals = normals, Uvs = crests, Triangles = Triangles(1 << lod) };
            tiles_LOD[lod].Changed();
        }
    }

    /// <summary>
    /// Width and height have to be multiples of the step, or the last squares would reach past the
    /// grid.
    /// </summary>
    int[] Triangles(int step)
    {
        var corners = new List<int>();
        for (var y = 0; y < height; y += step)
            for (var x = 0; x < width; x += step)
            {
                var (near, far) = (y * g_width + x, (y + step) * g_width + x);
                // Step 1 has no corner in the middle of a square to fan around, and needs none.
                if (step == 1 || (x > 0 && y > 0 && x + step < width && y + step < height))
                {
                    // The diagonal runs from near + step to far. GetWaterHeightAtLocation counts
                    // on this, so change both together.
                    corners.AddRange(near, far, near + step, far, far + step, near + step);
                    continue;
                }
                // At its border a coarse tile keeps every corner, so that no crack opens towards a finer one.
                var middle = near + step / 2 * (g_width + 1);
                // The four fans go round the square in one direction, which keeps the winding of
                // the plain squares. With step 2, a corner square gets two triangles on each of
                // its two border sides and one on each other side, six in all.
                Fan(middle, near, g_width, isBorder: x == 0);
                Fan(middle, far, 1, isBorder: y + step == height);
                Fan(middle, far + step, -g_width, isBorder: x + step == width);
                Fan(middle, near + step, -1, isBorder: y == 0);
            }
        return [.. corners];

        void Fan(int middle, int from, int way, bool isBorder)
        {
            var stride = isBorder ? 1 : step;
            for (var i = 0; i < step; i += stride) corners.AddRange(middle, from + i * way, from + (i + stride) * way);
        }
    }

    void LayTiles()
    {
        for (var ty = 0; ty < tiles_y; ty++)
            for (var tx = 0; tx < tiles_x; tx++)
            {
                // Counts rings outwards from the centre: four tiles in a row give 1, 0, 0, 1.
                var ring = (int)MathF.Max(MathF.Abs(tiles_y / 2f - ty - 0.5f), MathF.Abs(tiles_x / 2f - tx - 0.5f));
                var lod = Math.Min(ring, max_LOD - 1);
                var view = Shown(tiles_LOD[lod]);
                tiles.Add((view, lod));
                Owner.Add(new SceneObject($"WaterTile{lod}", layer: Layers.Water) { view });
                Owner.Children[^1].Position = new(size.X * (tx - tiles_x / 2), 0, size.Z * (ty - tiles_y / 2));
            }
        Owner.Add(new SceneObject("Horizon", layer: Layers.Water) { Shown(FarWater()) });
    }

    /// <summary>At the lowest quality each tile is a level coarser.</summary>
    void Thin()
    {
        if (isThin == (Quality.Current == Quality.Steps[0])) return;
        isThin = !isThin;
        // Reckoned from the level noted in LayTiles, not from the mesh now shown, so switching
        // back and forth doesn't drift. The coarsest tiles stay as they are.
        foreach (var (view, lod) in tiles) view.Model = tiles_LOD[Math.Min(isThin ? lod + 1 : lod, max_LOD - 1)];
    }

    /// <summary>
    /// Takes the material as it is now, so Reflect has to come before LayTiles.
    /// </summary>
    ModelView Shown(LiveMesh mesh) => new(mesh) { SharedMaterial = material, CastsShadow = false };

    /// <summary>Rings that begin a little under the tiles: fog may be reckoned at their corners only.</summary>
    LiveMesh FarWater()
    {
        const int sides = 24, rings = 6;
        // Whole division gives the reach on the shorter side, as an odd tile lies on the positive
        // one. Two tiles of 150 give 135.
        var inner = 0.9f * MathF.Min(tiles_x / 2 * size.X, tiles_y / 2 * size.Z);
        var mesh = new LiveMesh("far water") { Vertices = new Vector3[sides * (rings + 1)] };
        var corners = new List<int>();
        for (var v = 0; v < mesh.Vertices.Length; v++)
        {
            // Squaring crowds the rings near the tiles: from 135, the third of six lies at about
            // 357, not halfway.
            var away = float.Lerp(inner, Horizon, MathF.Pow(v / sides / (float)rings, 2));
            mesh.Vertices[v] = Vector3.Transform(new(0, BelowAllWaves, away), Angles.Turn(360f * v / sides));
            // The last corner of a ring joins its first: 47 is followed by 24.
            var next = v - v % sides + (v + 1) % sides;
            if (v < sides * rings) corners.AddRange(v, v + sides, next, v + sides, next + sides, next);
        }
        mesh.Triangles = [.. corners];
        mesh.Changed();
        return mesh;
    }
}
