namespace Engine;

/// <summary>
/// Where the processor draws, and is a little too slow for the game's pace, the world is drawn smaller and stretched to fit: at
/// once so much smaller that the pace is kept. It comes back by small steps, and only where there is ample room, so that nobody
/// sees it change.
/// </summary>
sealed class Fineness
{
    /// <summary>Frames that are judged together: while one is filled in, the next begins, so a single one says little.</summary>
    const int Watched = 10;
    // To stretch a picture costs something too: leaving out less than this saves nothing.
    const float First = 0.7f, Least = 0.4f, Step = 0.05f;
    /// <summary>Parts of the time that a frame has: more is too late, and less leaves room for more pixels. A load or a hiccup counts as the longest.</summary>
    const double TooLate = 1.02, Ample = 0.75, Longest = 2;
    /// <summary>How many times in a row it has to be so.</summary>
    const int LateTimes = 2, MostPatience = 720;

    double taken;
    int frames, lateTimes, calmTimes, patience = 30;

    /// <summary>How many of the pixels are drawn.</summary>
    public float Share { get; private set; } = 1;

    /// <summary>Notes how long a frame took, as a part of the time that it has.</summary>
    public void Note(double took)
    {
        taken += Math.Min(took, Longest);
        if (++frames < Watched) return;
        var mean = taken / Watched;
        lateTimes = mean > TooLate ? lateTimes + 1 : 0;
        calmTimes = mean < Ample ? calmTimes + 1 : 0;
        (frames, taken) = (0, 0);
        if (lateTimes >= LateTimes && Share > Least) Lower(mean);
        else if (calmTimes >= patience && Share < 1) Raise();
    }

    /// <summary>What was noted so far counts no more: another quality has other costs.</summary>
    public void BeginAnew() => (frames, taken, lateTimes, calmTimes) = (0, 0, 0, 0);

    void Lower(double mean)
    {
        // About half of a frame's work is for its pixels.
        var enough = MathF.Floor((float)((1 + Share) / mean - 1) / Step) * Step;
        Share = Math.Max(Least, Math.Min(enough, Share > First ? First : Share - Step));
        // Who needs it again and again keeps it.
        (lateTimes, patience) = (0, Math.Min(patience * 2, MostPatience));
    }

    void Raise()
    {
        Share = Share + Step > First + 0.01f ? 1 : Share + Step;
        calmTimes = 0;
    }
}
