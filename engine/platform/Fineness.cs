namespace Engine;

/// <summary>
/// Where the processor draws, and is a little too slow for the game's pace, the world is drawn smaller and stretched to fit.
/// It goes by small steps, and back only where there is ample room, so that nobody sees it change.
/// </summary>
sealed class Fineness
{
    const int Watched = 30;
    // To stretch a picture costs something too: leaving out less than this saves nothing.
    const float First = 0.7f, Least = 0.5f, Step = 0.05f;
    /// <summary>The part of a frame's time that has to be left over before more is drawn.</summary>
    const double AmpleRoom = 0.25;
    /// <summary>How many times in a row it has to be so, of <see cref="Watched"/> frames each.</summary>
    const int SlowTimes = 3, MostPatience = 240;

    int frames, late, ample, slowTimes, calmTimes, patience = 10;

    /// <summary>How many of the pixels are drawn.</summary>
    public float Share { get; private set; } = 1;

    /// <summary>Notes a frame: whether it began too late, and which part of its time was left in the end.</summary>
    public void Note(bool isLate, double room)
    {
        if (isLate) late++;
        if (room > AmpleRoom) ample++;
        if (++frames < Watched) return;
        slowTimes = late > Watched / 2 ? slowTimes + 1 : 0;
        calmTimes = ample > Watched * 0.9f ? calmTimes + 1 : 0;
        (frames, late, ample) = (0, 0, 0);
        if (slowTimes >= SlowTimes && Share > Least) Lower();
        else if (calmTimes >= patience && Share < 1) Raise();
    }

    /// <summary>What was noted so far counts no more: another quality has other costs.</summary>
    public void BeginAnew() => (frames, late, ample, slowTimes, calmTimes) = (0, 0, 0, 0, 0);

    void Lower()
    {
        Share = Share > First ? First : Math.Max(Least, Share - Step);
        // Who needs it again and again keeps it.
        (slowTimes, patience) = (0, Math.Min(patience * 2, MostPatience));
    }

    void Raise()
    {
        Share = Share + Step > First + 0.01f ? 1 : Share + Step;
        calmTimes = 0;
    }
}
