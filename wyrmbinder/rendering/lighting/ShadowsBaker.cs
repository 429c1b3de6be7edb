/*
 * Gives the models under a root temporary colliders on one layer, lets MeshBaker call SeeSky for
 * the points it bakes, then removes the colliders and restores the layers. SeeSky casts rays at
 * the sky and adds up the open ones through ProjectOntoHBasis. Their averages fill two colours of
 * three numbers each, so texCount and SeeSky must agree.
 */
using System.Numerics;
using Engine;

namespace RNX.IBL;

using Math = System.Math;

/// <summary>Bakes which parts of the sky each point of some meshes sees, as six numbers in two textures.</summary>
public static class ShadowsBaker
{
    public const int kColliderLayer = 9;
    const float K0 = 0.3989423f, K1 = 0.6909883f, K2 = 1.5450968f, Above = 0.05f, Farthest = 1_000_000;

    readonly record struct ColliderData(MeshCollider collider, int prevGOLayer);

    static readonly Vector3[] directions = Array.ConvertAll(ImportanceSample.HammersleySample.First(1024), s => s.hemisphereSample);

    /// <summary>The root has to be in the running scene. All its models cast shadows, also those that get none.</summary>
    /// <param name="keep">Is handed the two atlases.</param>
    public static void Bake(SceneObject root, float pixelsPerMeter, int padding, int maxAtlasSize, Action<int, Texture>? keep = null)
    {
        // Unwound last in, first out: if an object has two views, the second records
        // kColliderLayer, and the first, restored last, brings the real layer back.
        var added = new Stack<ColliderData>();
        foreach (var view in root.GetAllBelow<ModelView>(inactiveToo: true))
        {
            if (view.Model == null) continue;
            added.Push(new(new(view.Model), view.Owner.Layer));
            view.Owner.Add(added.Peek().collider);
            view.Owner.Layer = kColliderLayer;
        }
        // The first question brings all colliders to their places; after it, rays only read.
        Physics.Ray(root.Position, Vector3.UnitY, Above, 0);
        try { MeshBaker.Bake(root, pixelsPerMeter, padding, maxAtlasSize, texCount: 2, useAlpha: false, SeeSky, keep); }
        finally
        {
            foreach (var (collider, layer) in added.Where(data => !data.collider.IsDestroyed))
            {
                (collider.Owner.Layer, collider.Enabled) = (layer, false);
                collider.Destroy();
            }
        }
        Log.Info("Shadow bake complete");
    }

    /// <summary>
    /// Adds to the six sums, which must start at zero. Y is up: n = (0, 1, 0) adds about 0.399 to
    /// the first, 0.691 to the third and nothing to the others.
    /// </summary>
    public static void ProjectOntoHBasis(Vector3 n, float shadow, Span<float> hBasis)
    {
        hBasis[0] += shadow * K0;
        hBasis[1] += shadow * K1 * n.Z;
        hBasis[2] += shadow * K1 * (2 * n.Y - 1);
        hBasis[3] -= shadow * K1 * n.X;
        hBasis[4] -= shadow * K2 * n.X * n.Z;
        hBasis[5] += shadow * 0.5f * K2 * (n.X * n.X - n.Z * n.Z);
    }

    static void SeeSky(SceneObject transform, Vector3 vertex, Vector3 normal, Colour[] colors)
    {
        var from = transform.PointToWorld(vertex) + transform.DirectionToWorld(normal) * Above;
        Span<float> sky = stackalloc float[6];
        var valid = 0;
        foreach (var direction in directions)
        {
            // Directions behind the surface are mirrored to its front; those still below the
            // model's own horizon don't count.
            var way = Vector3.Dot(direction, normal) < 0 ? Vector3.Reflect(direction, normal) : direction;
            if (way.Y < 0) continue;
            valid++;
            var hit = Physics.Ray(from, transform.DirectionToWorld(way), Farthest, 1 << kColliderLayer);
            // A hit on the object itself counts as open sky.
            if (hit == null || hit.Value.Collider.Owner == transform) ProjectOntoHBasis(way, 1, sky);
        }
        // Averages from -0.8 to 0.8 become bytes 0 to 255: 0.399 gives 191, and 0 gives 127, also
        // where no ray counted.
        foreach (ref var part in sky) part = (int)(Math.Clamp(part / Math.Max(valid, 1) + 0.8f, 0, 1.6f) * 159.375f) / 255f;
        (colors[0], colors[1]) = (new(sky[0], sky[1], sky[2]), new(sky[3], sky[4], sky[5]));
    }
}
