namespace Engine;

/// <summary>Draws a simpler picture where the machine can't keep the game's pace.</summary>
sealed class Pace
{
    const int Watched = 30;

    double before;
    int frames, late;

    /// <summary>Notes the end of a frame of which there should be so many a second.</summary>
    public void Note(double now, int rate)
    {
        // A single long frame is a load or a hiccup; only when nearly all are late the picture costs too much.
        if (now - before > 1.35 / rate) late++;
        before = now;
        if (++frames < Watched) return;
        if (late > Watched * 0.8f && Quality.Lower()) Log.Info($"Drawing is too slow here; it goes on with quality \"{Quality.Current.Name}\".");
        (frames, late) = (0, 0);
    }
}
