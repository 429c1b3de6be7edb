namespace Engine;

/// <summary>Runs the game without a window or a speaker, on a clock that is moved by hand.</summary>
public sealed class HeadlessHost : Host
{
    double now;
    string? ownFolder;

    public override double Now => now;
    public override DateTime UtcNow => StartedAt.AddSeconds(now);
    public override DateTime LocalNow => UtcNow;
    public override int Width => Size.Width;
    public override int Height => Size.Height;
    public override bool IsBlind => Blind;
    public override bool HasFocus => Focus;
    public override bool IsMinimised => Minimised;
    public override string DataFolder => Folder ?? (ownFolder ??= Directory.CreateTempSubdirectory("wyrmbinder-").FullName);
    public override bool IsOnline => Answer != null;

    public DateTime StartedAt { get; set; } = new(2026, 1, 1, 12, 0, 0, DateTimeKind.Utc);
    public (int Width, int Height) Size { get; set; } = (1280, 720);
    public bool Blind { get; set; }
    public bool Focus { get; set; } = true;
    public bool Minimised { get; set; }

    /// <summary>Where saves go. If nobody names one they go to a folder of their own, never to the player's.</summary>
    public string? Folder { get; set; }

    /// <summary>The web: what an address answers. Without one the game is offline.</summary>
    public Func<string, Download>? Answer { get; set; }
    public List<string> OpenedAddresses { get; } = [];

    public void Pass(double seconds) => now += seconds;

    public override Download Get(string address, float timeLimit) => Answer?.Invoke(address) ?? Download.Failed("There is no network.");
    public override void OpenAddress(string address) => OpenedAddresses.Add(address);

    public override void Close()
    {
        Speaker.Close();
        if (ownFolder != null) Directory.Delete(ownFolder, recursive: true);
    }
}
