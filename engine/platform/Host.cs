using System.Diagnostics;
using System.Net.NetworkInformation;

namespace Engine;

/// <summary>
/// Everything the game takes from outside: time, input, focus, files, the network. <see cref="WindowHost"/> draws and
/// listens; <see cref="HeadlessHost"/> does neither and stands still until it is told to go on.
/// </summary>
public abstract class Host
{
    /// <summary>Seconds on a clock that only goes forward.</summary>
    public abstract double Now { get; }
    public virtual DateTime UtcNow => DateTime.UtcNow;
    public virtual DateTime LocalNow => DateTime.Now;

    public abstract int Width { get; }
    public abstract int Height { get; }
    /// <summary>Dots per inch of the screen, or 0 if nobody knows.</summary>
    public virtual float Dpi => 0;

    /// <summary>The most that are shown. The game moves many things by the frame, so only measuring takes the cap off, with 0.</summary>
    public int FramesPerSecond { get; set; } = 60;

    /// <summary>The screen does not go to sleep while the game has the focus.</summary>
    public bool KeepsScreenOn { get; set; }

    /// <summary>Nobody will ever look, so what only decorates need not move.</summary>
    public virtual bool IsBlind => false;

    public virtual bool HasFocus => true;
    public virtual bool IsMinimised => false;
    public virtual bool WantsToClose => false;

    /// <summary>What the player's hands do, filled by <see cref="BeginFrame"/>.</summary>
    internal InputState Input { get; } = new();

    public Device Device { get => field ??= new(); init; }

    /// <summary>The folder for saves and preferences.</summary>
    public virtual string DataFolder => Folders.Data;

    public virtual bool IsOnline => NetworkInterface.GetIsNetworkAvailable();
    public virtual Download Get(string address, float timeLimit) => Download.Start(address, timeLimit);

    /// <summary>Hands an address to the desktop.</summary>
    public virtual void OpenAddress(string address)
    {
        // The address goes as one argument and past any command line, so nothing in it is ever run.
        var start = OperatingSystem.IsWindows() ? new ProcessStartInfo(address) { UseShellExecute = true }
            : new ProcessStartInfo(OperatingSystem.IsMacOS() ? "open" : "xdg-open", [address]);
        try { Process.Start(start)?.Dispose(); }
        catch (Exception e) { Log.Warn($"{address} could not be opened ({e.Message})."); }
    }

    public virtual void Open() { }
    public virtual void BeginFrame() { }
    public virtual void Draw() { }
    /// <summary>Sees to it that the last picture is on the screen, because the next one may take long.</summary>
    public virtual void Show() { }
    public virtual void Close() { }
}
