using Engine;

namespace RNX.ImageEffects;

/// <summary>What all image effects need.</summary>
public static class Helper
{
    /// <summary>Whether effects can be drawn here. If so, the camera keeps its depth from now on where that is needed.</summary>
    public static bool CheckSupport(Camera camera, bool needDepth) => needDepth ? CheckSupport(camera, true, false) : Filter.CanRun;

    // Every graphics card that runs the game can keep depth, and light beyond white.
    public static bool CheckSupport(Camera camera, bool needDepth, bool needNormals, bool needHdr = false)
    {
        if (Filter.CanRun) camera.Keeps = needNormals ? Kept.DepthAndNormals : needDepth ? Kept.Depth : Kept.Nothing;
        return Filter.CanRun;
    }

    /// <summary>The given material if it has that shader already; none if there is no shader that runs.</summary>
    public static Material? CreateMaterial(Finish? shader, Material? material) =>
        shader is not { IsSupported: true } ? null : material?.Finish == shader ? material : new(shader.Name, shader);

    /// <summary>
    /// Covers the picture with the chosen pass, and tells each pixel where it meets the far plane, as seen from the camera.
    /// </summary>
    public static void DrawFsQuadRecPos(Camera camera)
    {
        if (camera.FlatHalfHeight > 0) return;
        var top = MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2)) * camera.Far;
        var right = top * camera.Aspect;
        Passes.Cover(new(0, 0, 1, 1), new(-right, -top, 2 * right, 2 * top), -camera.Far);
    }

    /// <summary>Covers the picture with the chosen pass, and tells each pixel where it is, from 0 to 1.</summary>
    public static void DrawFsQuad(Camera camera)
    {
        if (camera.FlatHalfHeight <= 0) Passes.Cover(new(0, 0, 1, 1), new(0, 0, 1, 1));
    }
}
