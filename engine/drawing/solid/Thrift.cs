namespace Engine;

/// <summary>
/// Keeps a picture within the triangles that its quality allows. Where there is too much to see, ever larger things are left
/// out in the distance, whole, and the rest comes in coarser levels a little sooner.
/// </summary>
static class Thrift
{
    const float Most = 12;
    // Something is kept for the frames in which still shadows are drawn, and for marks on the ground.
    const float Share = 0.85f, Comfortable = 0.92f, Utmost = 0.98f;

    static float level = 1;

    /// <summary>Collects what the main camera sees.</summary>
    public static void Collect(in View view, Hills? hills)
    {
        var allowed = Quality.Current.MostTriangles * Share - Shadows.MovingTriangles;
        DrawList.Collect(Sight.Of(view, level, hills), view.Layers);
        level = Fit(view, hills, allowed);
        // Mostly it gives way before it has to, and so slowly that things grow and shrink instead of jumping.
        var full = DrawList.Planned / (allowed * Comfortable);
        // After a cut all still shadows are drawn at once. That one frame makes do with what they have left.
        Fit(view, hills, Quality.Current.MostTriangles * Utmost - DrawList.Triangles);
        level = Math.Clamp(level * (full > 1 ? 1.015f : full < 0.8f ? 0.97f : full < 0.94f ? 0.993f : 1), 1, Most);
    }

    /// <summary>Collects again and again until it is no more than allowed, and tells at which level.</summary>
    static float Fit(in View view, Hills? hills, float allowed)
    {
        var tried = level;
        while (DrawList.Planned > allowed && tried < Most)
        {
            tried = MathF.Min(tried * 1.12f, Most);
            DrawList.Forget();
            DrawList.Collect(Sight.Of(view, tried, hills), view.Layers);
        }
        return tried;
    }

    public static void Forget() => level = 1;
}
