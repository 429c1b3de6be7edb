namespace Engine;

/// <summary>
/// Finds the sharpest picture that a machine can draw as often as the game asks for. One that is too much gives way to one that
/// should fit; a sharper one comes when there has been room for it for a while.
/// </summary>
sealed class Pace
{
    /// <summary>Parts of the time that a frame has: more is too late, and a sharper picture has to seem to fit into less.</summary>
    public const double TooLate = 1.05, Room = 0.95;

    // While one frame is filled in the next begins, so only many together tell something. The longest of them don't count: they
    // load something. After a change the driver needs a few to get used to it.
    const int Watched = 20, Counted = 17, Settling = 10;
    // Of so many frames, how many times in a row there has to be room, how many make a picture worth remembering, and for how
    // many nobody doubts what was remembered: 8 s, 30 s and 2 minutes.
    const int LateTimes = 2, Patience = 24, Proof = 90, Trust = 360;

    readonly double[] times = new double[Watched];
    // For each step: how many times in a row there was room for it, and how many are enough.
    readonly int[] calm = new int[Sharpness.Steps.Length], patience = new int[Sharpness.Steps.Length];
    readonly int most;
    int frames, late;

    /// <param name="most">The sharpest that the game allows, a place in <see cref="Sharpness.Steps"/>.</param>
    /// <param name="step">The one to begin with.</param>
    /// <param name="isProven">It was the right one when the game was last played.</param>
    public Pace(int most, int step, bool isProven = false)
    {
        (this.most, Step) = (most, Math.Min(step, most));
        Array.Fill(patience, Patience);
        if (isProven) patience.AsSpan(Step + 1).Fill(Trust);
        Go(Step);
    }

    public int Step { get; private set; }
    /// <summary>Nothing better was found for so long that it is worth remembering.</summary>
    public bool IsProven => calm[Step] >= Proof;

    /// <summary>Notes how much of its time a frame took. True when that has led to another picture, or has proven this one.</summary>
    public bool Note(double took)
    {
        if (frames >= 0) times[frames] = took;
        if (++frames < Watched) return false;
        frames = 0;
        Array.Sort(times);
        var mean = 0.0;
        foreach (var time in times.AsSpan(0, Counted)) mean += time / Counted;
        return mean > TooLate && Step > 0 ? Lower(mean) : Raise(mean);
    }

    /// <summary>What was noted lately counts no more: something else is being drawn.</summary>
    public void BeginAnew()
    {
        (frames, late) = (-Settling, 0);
        Array.Clear(calm);
    }

    bool Lower(double took)
    {
        calm.AsSpan(Step + 1).Clear();
        if (++late < LateTimes) return false;
        // What fails again and again is tried ever more rarely.
        patience[Step] *= 2;
        var step = Step - 1;
        while (step > 0 && !HasRoom(step, took)) step--;
        return Go(step);
    }

    bool Raise(double took)
    {
        late = 0;
        for (var step = most; step > Step; step--)
        {
            calm[step] = HasRoom(step, took) ? calm[step] + 1 : 0;
            if (calm[step] >= patience[step]) return Go(step);
        }
        return ++calm[Step] == Proof;
    }

    /// <summary>Whether another picture should keep the pace, where this one takes so much of a frame's time.</summary>
    bool HasRoom(int step, double took) => took * Sharpness.Steps[step].Cost <= Room * Sharpness.Steps[Step].Cost;

    bool Go(int step)
    {
        Step = step;
        BeginAnew();
        return true;
    }
}
