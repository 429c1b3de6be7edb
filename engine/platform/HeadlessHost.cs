namespace Engine;

/// <summary>Runs the game without a window or a speaker, on a clock that is moved by hand.</summary>
public sealed class HeadlessHost : Host
{
    double now;

    public override double Now => now;
    public override DateTime UtcNow => StartedAt.AddSeconds(now);
    public override DateTime LocalNow => UtcNow;
    public override int Width => Size.Width;
    public override int Height => Size.Height;
    public override bool HasFocus => Focus;
    public override bool IsMinimised => Minimised;
    public override string DataFolder => Folder ?? base.DataFolder;

    public DateTime StartedAt { get; set; } = new(2026, 1, 1, 12, 0, 0, DateTimeKind.Utc);
    public (int Width, int Height) Size { get; set; } = (1280, 720);
    public bool Focus { get; set; } = true;
    public bool Minimised { get; set; }
    public string? Folder { get; set; }

    public void Pass(double seconds) => now += seconds;
}
