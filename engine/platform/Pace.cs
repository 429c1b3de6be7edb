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
    // Of so many frames, how many times in a row there has to be room, and how many make a picture worth remembering: 8 s and 30 s.
    const int LateTimes = 2, Patience = 24, Proof = 90;

    readonly double[] times = new double[Watched];
    readonly Sharpness[] steps;
    // For each step: how many times in a row there was room for it, and how many are enough.
    readonly int[] calm, patience;
    readonly int most;
    readonly double spare;
    int frames, late;

    /// <param name="steps">What it chooses from.</param>
    /// <param name="most">The sharpest of them that the game allows.</param>
    /// <param name="step">The one to begin with.</param>
    /// <param name="isProven">It was the right one when the game was last played.</param>
    /// <param name="spare">How many times as long a frame may take before pixels are left out for its sake.</param>
    public Pace(Sharpness[] steps, int most, int step, bool isProven = false, double spare = 1)
    {
        (this.steps, this.most, this.spare, Step) = (steps, most, spare, Math.Min(step, most));
        (calm, patience) = (new int[steps.Length], new int[steps.Length]);
        Array.Fill(patience, Patience);
        // As if a sharper one had failed just now. But the machine may have been busy, and missing pixels are seen everywhere.
        if (isProven) patience.AsSpan(Math.Max(Step, Sharpness.Simplest) + 1).Fill(2 * Patience);
        Go(Step);
    }

    /// <summary>The place of the picture that it has chosen.</summary>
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
        return mean > TooLate * Allowed(Step) && Step > 0 ? Lower(mean) : Raise(mean);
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
    bool HasRoom(int step, double took) => took * steps[step].Cost <= Room * Allowed(step) * steps[Step].Cost;

    /// <summary>How much of its time a frame may take.</summary>
    double Allowed(int step) => step > Sharpness.Simplest ? 1 : spare;

    bool Go(int step)
    {
        Step = step;
        BeginAnew();
        return true;
    }
}
