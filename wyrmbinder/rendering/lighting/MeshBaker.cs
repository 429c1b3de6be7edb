using System.Numerics;
using Engine;

namespace RNX.IBL;

using Math = System.Math;

/// <summary>
/// Writes a colour for each output at a point of a mesh, given in the mesh's own space. It is called on many threads at once.
/// </summary>
public delegate void BakeFunction(SceneObject transform, Vector3 vertex, Vector3 normal, Colour[] colors);

/// <summary>Paints something that is dear to find out onto meshes once, by their lightmap coordinates.</summary>
public static class MeshBaker
{
    sealed record BakeMeshData(ModelView renderer, LiveMesh mesh, Texture[] bake, float totalArea, Vector2 uvSize, int size);

    /// <summary>Bakes all meshes below an object that have lightmap coordinates, and tells each where it lies in the atlases.</summary>
    /// <param name="keep">Is handed each atlas with its number. Nobody else keeps them.</param>
    public static void Bake(SceneObject root, float pixelsPerMeter, int padding, int maxAtlasSize,
        int texCount, bool useAlpha, BakeFunction func,
        Action<int, Texture>? keep = null)
    {
        var baked = new List<BakeMeshData>();
        foreach (var view in root.GetAllBelow<ModelView>(inactiveToo: true))
        {
            if (view.Model is not LiveMesh { LightmapUvs.Length: > 0 } mesh) continue;
            PreBakeMesh(mesh, view.Owner.Scale, out var area, out var uvSize);
            if (area * uvSize.X * uvSize.Y <= 0) continue;
            var textures = BakeMesh(view.Owner, mesh, area, uvSize, pixelsPerMeter, texCount, func, out var size);
            baked.Add(new(view, mesh, textures, area, uvSize, size));
        }

        var pad = Math.Max(2, padding);
        for (var output = 0; output < texCount && baked.Count > 0; output++)
        {
            var (atlas, places) = Atlas.Pack([.. baked.Select(data => data.bake[output])], pad, maxAtlasSize);
            foreach (var (data, place) in baked.Zip(places))
            {
                (data.renderer.IsStatic, data.renderer.LightmapIndex) = (true, 0);
                data.renderer.LightmapPlace = new(place.Width / data.uvSize.X, place.Height / data.uvSize.Y, place.X, place.Y);
            }
            // Only alpha tells what is covered, so it goes after the edges have grown.
            for (var i = 0; i < pad; i++) Relax(atlas);
            var done = new Texture(atlas.Width, atlas.Height, useAlpha) { Repeats = false };
            done.Write(atlas.Read());
            keep?.Invoke(output, done);
        }
    }

    public static void PreBakeMesh(LiveMesh mesh, Vector3 meshScale, out float totalArea, out Vector2 uvSize)
    {
        (totalArea, uvSize) = (0, Vector2.Zero);
        foreach (var corners in mesh.Triangles.Chunk(3))
        {
            foreach (var corner in corners) uvSize = Vector2.Max(uvSize, mesh.LightmapUvs[corner]);
            var first = mesh.Vertices[corners[0]];
            totalArea += Vector3.Cross((mesh.Vertices[corners[1]] - first) * meshScale, (mesh.Vertices[corners[2]] - first) * meshScale)
                .Length() / 2;
        }
    }

    /// <summary>What no triangle covers stays clear.</summary>
    /// <param name="size">How many pixels a lightmap coordinate of 1 is.</param>
    public static Texture[] BakeMesh(SceneObject transform, LiveMesh mesh, float totalArea, Vector2 uvSize,
        float pixelsPerMeter, int texCount,
        BakeFunction func, out int size)
    {
        size = (int)MathF.Ceiling(MathF.Sqrt(totalArea * pixelsPerMeter * pixelsPerMeter / (uvSize.X * uvSize.Y))
            / MathF.Min(uvSize.X, uvSize.Y));
        var (width, height) = ((int)MathF.Ceiling(uvSize.X * size), (int)MathF.Ceiling(uvSize.Y * size));
        var points = new (Vector3 Place, Vector3 Normal)?[width * height];
        foreach (var corners in mesh.Triangles.Chunk(3)) Cover(mesh, corners, size, width, points);

        // An object finds its place in the world when it is first asked, which many threads must not do at once.
        _ = transform.ToWorld;
        var colours = new Colour[points.Length][];
        Parallel.For(0, points.Length, i =>
        {
            colours[i] = new Colour[texCount];
            if (points[i] is var (place, normal)) func(transform, place, normal, colours[i]);
        });
        var textures = new Texture[texCount];
        for (var output = 0; output < texCount; output++)
        {
            textures[output] = new(width, height) { Repeats = false };
            textures[output].Write(Array.ConvertAll(colours, pixel => pixel[output]));
            textures[output].MakeLevels();
        }
        return textures;
    }

    /// <summary>Grows what is covered by one pixel, so that no dark seam is mixed into its edges.</summary>
    public static void Relax(Texture lightmap)
    {
        var (before, after, width) = (lightmap.Read(), lightmap.Read(), lightmap.Width);
        for (var i = 0; i < after.Length; i++)
            foreach (var neighbour in (ReadOnlySpan<int>)[i - width, i + width, i % width > 0 ? i - 1 : -1,
                i % width < width - 1 ? i + 1 : -1])
                if (after[i].A == 0 && neighbour >= 0 && neighbour < before.Length && before[neighbour].A != 0)
                    after[i] = before[neighbour];
        lightmap.Write(after);
    }

    /// <summary>A pixel belongs to the last triangle that its lower corner lies in.</summary>
    static void Cover(LiveMesh mesh, int[] corners, int size, int width, (Vector3, Vector3)?[] points)
    {
        var (t0, t1, t2) = (mesh.LightmapUvs[corners[0]], mesh.LightmapUvs[corners[1]], mesh.LightmapUvs[corners[2]]);
        var first = mesh.Vertices[corners[0]];
        var (along, across) = (mesh.Vertices[corners[1]] - first, mesh.Vertices[corners[2]] - first);
        var area = Vector2.Cross(t1 - t0, t2 - t0);
        if (area == 0) return;
        var normal = Vector3.Normalize(Vector3.Cross(along, across));
        var (min, max) = (Vector2.Min(t0, Vector2.Min(t1, t2)) * size, Vector2.Max(t0, Vector2.Max(t1, t2)) * size);
        for (var y = Math.Max(0, (int)min.Y); y <= MathF.Ceiling(max.Y) && y < points.Length / width; y++)
            for (var x = Math.Max(0, (int)min.X); x <= MathF.Ceiling(max.X) && x < width; x++)
            {
                var from = new Vector2(x, y) / size - t0;
                var (s, t) = (Vector2.Cross(from, t2 - t0) / area, Vector2.Cross(t1 - t0, from) / area);
                if (s >= 0 && t >= 0 && s + t <= 1) points[y * width + x] = (first + along * s + across * t, normal);
            }
    }
}
