/*
 * Keeps a list of models that join when they are enabled and leave when they are disabled. Once a
 * frame it works out the camera's six planes and eight corners, then switches each model by two
 * tests, both of which its box must pass. The two arrays are made on the first use and refilled
 * afterwards.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>On a camera: tests the boxes of all <see cref="CullingFix"/> models exactly, after everything has moved.</summary>
[Order(2000)]
public sealed class CullingFixCamera : Manager<CullingFixCamera>
{
    readonly IntrusiveList<CullingFix> list = [];
    Vector4[]? frustumPlanes;
    Vector3[]? frustumCorners;

    public void AddRenderer(CullingFix item)
    {
        // Shown at once, as its first test only comes with the next pass.
        item.SetVisibility(true);
        list.Add(item);
    }

    public void RemoveRenderer(CullingFix item) => list.Remove(item);

    /// <summary>The planes are left, right, bottom, top, near and far, and face inwards.</summary>
    public static void FillFrustumPlanesAndCorners(Camera currCam, ref Vector4[]? planes, ref Vector3[]? corners)
    {
        if (planes is null or []) planes = new Vector4[6];
        if (corners is null or []) corners = new Vector3[8];
        var toClip = currCam.WorldToClip;
        var rows = Matrix4x4.Transpose(toClip);
        // Vectors are rows here, so transposing brings the clip terms into rows. W + X gives left,
        // W - X right. Near is W + Z, which takes clip depth to run from -w to w.
        for (var i = 0; i < 6; i++) planes[i] = Vector4.Normalize(rows.W + rows[i / 2] * (i % 2 == 0 ? 1 : -1));
        Matrix4x4.Invert(toClip, out var toWorld);
        for (var i = 0; i < 8; i++)
        {
            // The bits of i pick the corner: 5 gives (1, 0, 1), hence (1, -1, 1). Dividing by W
            // undoes the perspective.
            var corner = Vector4.Transform(new Vector3(i & 1, i >> 1 & 1, i >> 2) * 2 - Vector3.One, toWorld);
            corners[i] = corner.AsVector3() / corner.W;
        }
    }

    public static bool BoxInsideFrustum((Vector3 Centre, Vector3 Half) box, Vector4[] frustumPlanes)
    {
        // With normal (1, 0, 0) through the origin, a box centred at x = -3 with half size 2 gives
        // -1 and is out; half size 3 gives 0 and stays.
        foreach (var plane in frustumPlanes)
            if (Vector4.Dot(plane, new(box.Centre, 1)) + Vector3.Dot(Vector3.Abs(plane.AsVector3()), box.Half) < 0) return false;
        return true;
    }

    /// <summary>Finds the large boxes beside an edge of the view, which no single plane rejects.</summary>
    public static bool FrustumInsideBox(Vector3[] frustumCorners, (Vector3 Centre, Vector3 Half) box)
    {
        var (min, max) = (frustumCorners[0], frustumCorners[0]);
        foreach (var corner in frustumCorners) (min, max) = (Vector3.Min(min, corner), Vector3.Max(max, corner));
        return !Vector3.LessThanAny(max, box.Centre - box.Half) && !Vector3.GreaterThanAny(min, box.Centre + box.Half);
    }

    protected override void EachFrameLast()
    {
        var camera = Need<Camera>();
        if (!camera.IsOn) return;
        FillFrustumPlanesAndCorners(camera, ref frustumPlanes, ref frustumCorners);
        foreach (var item in list)
        {
            var box = item.GetMeshBounds();
            item.SetVisibility(BoxInsideFrustum(box, frustumPlanes!) && FrustumInsideBox(frustumCorners!, box));
        }
    }
}
