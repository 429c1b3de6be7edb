namespace Engine;

/// <summary>The game that runs in this process. There is one at a time.</summary>
public static class Game
{
    static bool quits;

    /// <summary>What the game runs on: a window, or nothing at all.</summary>
    public static Host? Host { get; private set; }

    /// <summary>Ends the game after this frame, as closing its window does.</summary>
    public static void Quit() => quits = true;

    public static bool IsQuitting => quits || Host is { WantsToClose: true };

    /// <summary>Plays from a scene until the player leaves.</summary>
    public static void Run(Host host, string scene)
    {
        Begin(host, scene);
        while (!IsQuitting) Frame.Run(host);
        End();
    }

    /// <summary>Sets everything up, for those who move the frames by hand.</summary>
    public static void Begin(Host host, string scene)
    {
        if (Host != null) throw new InvalidOperationException("The last game has not ended yet.");
        Host = host;
        host.Open();
        Time.Advance(host.Now);
        Scenes.Load(scene);
        Scenes.ChangeIfAsked();
    }

    public static void NextFrame() => Frame.Run(Host ?? throw new InvalidOperationException("The game has not begun."));

    /// <summary>Everyone hears of a pause and of the end, then all objects go and the host closes.</summary>
    public static void End()
    {
        if (Host == null) return;
        Frame.End();
        Scenes.Reset();
        Preferences.Save();
        Host.Close();
        Reset();
    }

    /// <summary>Ends the process when the desktop has taken the window away, as it does when the player logs out.</summary>
    internal static void EndWithoutWindow()
    {
        Frame.End();
        Preferences.Save();
        Environment.Exit(1);
    }

    /// <summary>Raised when all state of a past game has to go. Classes with state of their own in static fields register here.</summary>
    public static event Action? Forgotten;

    static void Reset()
    {
        Life.Reset();
        Frame.Reset();
        Routines.Reset();
        Time.Reset();
        Physics.Reset();
        Animation.Reset();
        Preferences.Reset();
        Forgotten?.Invoke();
        (Host, quits) = (null, false);
    }
}
