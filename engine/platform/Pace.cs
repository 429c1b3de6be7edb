namespace Engine;

/// <summary>Draws a simpler picture where the machine can't keep the game's pace, and a finer one again when it can.</summary>
sealed class Pace
{
    const int Watched = 30;
    /// <summary>Times as long as it should take: such a frame asks for a simpler picture.</summary>
    public const double MuchTooLong = 1.35;
    /// <summary>Seconds without late frames before a finer picture is tried, and seconds that this has to last to count as a success.</summary>
    const double FirstPatience = 8, Trial = 10;

    // What was given up, the finest at the bottom. What the game chose for the machine is never exceeded.
    readonly Stack<Quality> givenUp = [];
    double before, calmSince, patience = FirstPatience, raisedAt = double.NegativeInfinity;
    int frames, late;

    /// <summary>Notes the end of a frame of which there should be so many a second.</summary>
    /// <param name="isStretched">It was drawn smaller than it is, so there is no room for a finer one.</param>
    public void Note(double now, int rate, bool isStretched = false)
    {
        // A single long frame is a load or a hiccup; only when nearly all are late the picture costs too much.
        if (now - before > MuchTooLong / rate) late++;
        before = now;
        if (++frames < Watched) return;
        if (late > Watched * 0.8f) Lower(now);
        if (isStretched || late > Watched * 0.1f) calmSince = now;
        else if (now - calmSince > patience) Raise(now);
        (frames, late) = (0, 0);
    }

    void Lower(double now)
    {
        var was = Quality.Current;
        if (!Quality.Lower()) return;
        givenUp.Push(was);
        // A frame that waits for the screen does not tell how much room there is: only trying does. Each failure makes that rarer.
        patience = now - raisedAt < Trial ? patience * 4 : FirstPatience;
        Log.Info($"Drawing is too slow here; it goes on with quality \"{Quality.Current.Name}\".");
    }

    void Raise(double now)
    {
        if (!givenUp.TryPop(out var finer)) return;
        (Quality.Current, calmSince, raisedAt) = (finer, now, now);
        Log.Info($"Drawing keeps its pace; it goes on with quality \"{finer.Name}\".");
    }
}
