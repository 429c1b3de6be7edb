namespace Engine;

/// <summary>
/// Draws the world as sharply as its pace allows, and remembers how sharply that is on this machine and in a window of this size.
/// </summary>
sealed class WindowPace
{
    /// <summary>
    /// Where the processor draws, so many frames a second play well, and leave it time for a picture that looks well. Pixels are left
    /// out only where it would draw fewer than the fewest.
    /// </summary>
    const double Enough = 40, Fewest = 30;

    // What the game has chosen for the machine is never exceeded.
    readonly Quality most = Quality.Current;
    Pace? pace;
    (int Width, int Height) size;
    string memory = "";

    /// <summary>The name of what draws, and whether that is the processor.</summary>
    public required (string Name, bool IsSoftware) Card { get; init; }
    /// <summary>How many frames a second the screen shows, or 0 if nobody knows.</summary>
    public int ScreenRate { get; init; }

    /// <summary>Notes a frame that took so many seconds, and for how many of them it was worked on.</summary>
    public void Note(Host host, double took, double worked)
    {
        if (pace == null || size != (host.Width, host.Height)) Begin(host);
        else if (Scenes.IsLoading) pace.BeginAnew();
        else
        {
            double rate = ScreenRate > 0 ? Math.Min(ScreenRate, host.FramesPerSecond) : host.FramesPerSecond;
            if (Card.IsSoftware) rate = Math.Min(rate, Enough);
            // To wait for the screen is no work, as long as nothing is late for it.
            if (!pace.Note((took * rate > Pace.TooLate ? took : worked) * rate)) return;
            if (pace.IsProven) Preferences.Set(memory, pace.Step);
            Show(Steps[pace.Step]);
        }
    }

    Sharpness[] Steps => Card.IsSoftware ? Sharpness.DrawnByTheProcessor : Sharpness.Steps;

    void Begin(Host host)
    {
        size = (host.Width, host.Height);
        memory = $"Sharpness of {size.Width} x {size.Height} with {host.Device.Cores} cores of {host.Device.Processor} and {Card.Name}";
        var known = Preferences.Get(memory, -1);
        // Each quality makes the very first start longer where the processor draws, which hardly ever manages the highest.
        var (sharpest, isKnown) = (Array.FindLastIndex(Steps, step => step.Quality == most), known >= 0);
        var first = isKnown ? known : pace?.Step ?? (Card.IsSoftware ? Sharpness.Simplest : sharpest);
        pace = new(Steps, sharpest, first, isKnown, spare: Card.IsSoftware ? Enough / Fewest : 1);
        Show(Steps[pace.Step]);
    }

    static void Show(Sharpness sharpness)
    {
        if (sharpness == Sharpness.Now) return;
        Sharpness.Now = sharpness;
        Log.Info($"The world is drawn with {sharpness}.");
    }
}
