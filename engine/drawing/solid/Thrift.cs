namespace Engine;

/// <summary>
/// Keeps a picture within the triangles that its quality allows. Where there is too much to see, ever larger things are left
/// out in the distance, whole, and the rest comes in coarser levels a little sooner.
/// </summary>
static class Thrift
{
    const float Most = 12;
    // Something is kept for the frames in which still shadows are drawn, and for marks on the ground.
    const float Share = 0.85f, Comfortable = 0.92f;

    static float level = 1;

    /// <summary>Collects what the main camera sees.</summary>
    public static void Collect(in View view, Hills? hills)
    {
        var allowed = Quality.Current.MostTriangles * Share - Shadows.MovingTriangles;
        DrawList.Collect(Sight.Of(view, level, hills), view.Layers);
        while (DrawList.Planned > allowed && level < Most)
        {
            level = MathF.Min(level * 1.12f, Most);
            DrawList.Forget();
            DrawList.Collect(Sight.Of(view, level, hills), view.Layers);
        }
        // Mostly it gives way before it has to, and so slowly that things grow and shrink instead of jumping.
        var full = DrawList.Planned / (allowed * Comfortable);
        level = Math.Clamp(level * (full > 1 ? 1.015f : full < 0.8f ? 0.97f : full < 0.94f ? 0.993f : 1), 1, Most);
    }

    public static void Forget() => level = 1;
}
