/*
 * Pairs the corners of two meshes once, in WhenCreated, by comparing the texture coordinates of
 * their triangles. SetMorph then blends positions and normals into a mesh of its own, so the one
 * that was shown before stays unchanged. It starts from the untouched shape each time, so repeated
 * calls don't add up.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Blends the mesh that its object shows towards another, whose triangles lie on the same places of the texture.</summary>
public sealed class MeshMorpher : Component
{
    const float SamePlace = 0.001f;

    LiveMesh shared = new(), own = new();
    (Vector3 Position, Vector3 Normal)[] partners = [];

    /// <summary>
    /// Has to be set before WhenCreated, which copies what it needs; later changes to it have no
    /// effect.
    /// </summary>
    public LiveMesh morphMesh = null!;

    protected override void WhenCreated()
    {
        var view = Need<ModelView>();
        if (view.Model is not LiveMesh mesh) throw new InvalidOperationException("A morpher needs a live mesh.");
        shared = mesh;
        view.Model = own = new()
        {
            Vertices = [.. mesh.Vertices], Normals = [.. mesh.Normals], Uvs = mesh.Uvs, Colours = mesh.Colours, Triangles = mesh.Triangles,
        };
        own.Changed();

        // A corner without a partner stays where it is.
        partners = [.. mesh.Vertices.Zip(mesh.Normals)];
        // Each triangle is listed from each of its three corners, as the meshes may begin it
        // differently. The winding is kept, so a mirrored triangle finds no twin.
        var others = morphMesh.Triangles.Chunk(3).SelectMany(static t => (int[][])[t, [t[1], t[2], t[0]], [t[2], t[0], t[1]]]).ToArray();
        foreach (var triangle in mesh.Triangles.Chunk(3))
        {
            var twin = Array.Find(others, other =>
                IsSame(triangle[0], other[0]) && IsSame(triangle[1], other[1]) && IsSame(triangle[2], other[2]));
            if (twin == null) continue;
            // If triangles share a corner, the last one with a twin decides.
            foreach (var (corner, partner) in triangle.Zip(twin))
                partners[corner] = (morphMesh.Vertices[partner], morphMesh.Normals[partner]);
        }

        bool IsSame(int corner, int other) => Vector2.Distance(mesh.Uvs[corner], morphMesh.Uvs[other]) < SamePlace;
    }

    /// <summary>From 0, its own shape, to 1, the other.</summary>
    public void SetMorph(float t)
    {
        var share = Math.Clamp(t, 0, 1);
        for (var i = 0; i < partners.Length; i++)
        {
            var normal = Vector3.Lerp(shared.Normals[i], partners[i].Normal, share);
            own.Vertices[i] = Vector3.Lerp(shared.Vertices[i], partners[i].Position, share);
            // Opposite normals cancel out halfway, and a zero vector can't be normalized.
            own.Normals[i] = normal == default ? shared.Normals[i] : Vector3.Normalize(normal);
        }
        own.Changed();
    }
}
