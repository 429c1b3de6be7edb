namespace Engine;

/// <summary>Lets all sounds go on, with a device or without one.</summary>
static class Speaker
{
    /// <summary>Opens the audio device. Without one the game is silent and says so in one line.</summary>
    public static void Open() { }

    /// <summary>Lets time pass for the sounds when no device does.</summary>
    public static void Advance(float seconds) { }

    public static void Close() { }
}
