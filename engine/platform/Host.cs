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

    public virtual bool HasFocus => true;
    public virtual bool IsMinimised => false;
    public virtual bool WantsToClose => false;

    /// <summary>What the player's hands do, filled by <see cref="BeginFrame"/>.</summary>
    internal InputState Input { get; } = new();

    /// <summary>The folder for saves and preferences.</summary>
    public virtual string DataFolder => Folders.Data;

    public virtual void Open() { }
    public virtual void BeginFrame() { }
    public virtual void Draw() { }
    /// <summary>Lets sounds go on by so many seconds.</summary>
    public virtual void Hear(float seconds) { }
    public virtual void Close() { }
}
