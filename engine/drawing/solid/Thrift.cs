namespace Engine;

/// <summary>
/// Keeps a picture within the triangles that its quality allows. Where there is too much to see, ever larger things are left
/// out in the distance, whole, and the rest comes in coarser levels a little sooner.
/// </summary>
static class Thrift
{
    /// <summary>Up to this level it is hardly seen. More is needed only in a thick wood, and is the trees' to bear.</summary>
    public const float Unseen = 12;
    const float Most = 36, MostAtACut = 1000;
    // Something is kept for the frames in which still shadows are drawn, and for marks on the ground; less where that would be seen.
    const float Share = 0.85f, TightShare = 0.93f, Comfortable = 0.92f, Utmost = 0.99f;
    const int MostMarks = 600;

    static float level = 1;

    /// <summary>Collects what the main camera sees.</summary>
    public static void Collect(in View view, Hills? hills, Shot shot)
    {
        // Flames and clouds come last, and none of them is left out.
        var budget = Quality.Current.MostTriangles - (shot.IsCut ? FlatDrawing.Paint(view).Triangles : FlatDrawing.TrianglesInWorld);
        var (allowed, tight) = (budget * Share - shot.MovingShadows, budget * TightShare - shot.MovingShadows);
        // What the last picture left out must not come back one by one while somebody watches.
        if (shot.IsCut) level = 1;
        var planned = DrawList.Collect(Sight.Of(view, level, hills), view.Layers);
        level = Fit(view, hills, allowed, Unseen, ref planned);
        level = Fit(view, hills, tight, Most, ref planned);
        // Mostly it gives way before it has to, and so slowly that things grow and shrink instead of jumping.
        var full = planned / (level > Unseen ? tight : allowed * Comfortable);
        var change = full > 1 ? 1.015f : full < 0.8f ? 0.97f : full < 0.94f ? 0.993f : 1;

        // A frame with many still shadows makes do with what they have left. In the first one after a cut nobody sees how.
        Fit(view, hills, budget * Utmost - DrawList.Triangles, shot.IsCut ? MostAtACut : Most, ref planned);
        level = Math.Clamp(level * change, 1, MathF.Max(level, Unseen));
        // A picture with a cut is not like the next one.
        shot.Room = shot.IsCut ? 0 : (int)(budget * Utmost) - MostMarks - shot.MovingShadows - planned;
    }

    /// <summary>Collects again and again until it is no more than allowed, and tells at which level.</summary>
    static float Fit(in View view, Hills? hills, float allowed, float most, ref int planned)
    {
        var tried = level;
        while (planned > allowed && tried < most)
        {
            tried = MathF.Min(tried * (tried < Most ? 1.12f : 1.4f), most);
            DrawList.Forget();
            planned = DrawList.Collect(Sight.Of(view, tried, hills), view.Layers);
        }
        return tried;
    }

    public static void Forget() => level = 1;
}
