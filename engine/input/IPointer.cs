namespace Engine;

/// <summary>Hears the mouse, and fingers where it can. Each system has its own way to tell of them.</summary>
interface IPointer : IDisposable
{
    /// <summary>Passes on all that happened since the last time, in its order.</summary>
    void Read(int height);

    static IPointer For(InputState input) =>
        OperatingSystem.IsLinux() ? new XPointer(input) : OperatingSystem.IsWindows() ? new WindowsPointer(input)
            : new PolledPointer(input);
}
