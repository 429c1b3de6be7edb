namespace Engine;

/// <summary>
/// The engine's time. Game time follows <see cref="Scale"/>: 0 stops it, and with it physics, routines' waits, animation
/// and particles; frames go on.
/// </summary>
public static class Time
{
    // A stamp of 0 often means "off", so no clock ever reads 0.
    const double FirstMoment = 0.01;
    const float ShortestStep = 1e-6f;

    static double now = FirstMoment, stepsDue, hostBefore = double.NaN, real = FirstMoment;

    /// <summary>Seconds of game time.</summary>
    public static float Now => (float)now;

    /// <summary>Game time since the last frame.</summary>
    public static float Delta { get; private set; }

    /// <summary>Seconds since the game began, never slowed, stopped or set by a clock of the device.</summary>
    public static double Real => Game.Host is { } host && !double.IsNaN(hostBefore) ? real + Math.Max(0, host.Now - hostBefore) : real;

    public static float RealDelta { get; private set; }

    public static float Scale { get; set; } = 1;

    /// <summary>The length of a physics step in game time. 0 means no steps.</summary>
    public static float Step { get; set; } = 0.02f;

    /// <summary>A longer frame counts as one of this length.</summary>
    public static float LongestFrame { get; set; } = 1 / 12f;

    public static DateTime UtcNow => Game.Host?.UtcNow ?? DateTime.UtcNow;

    internal static void Advance(double hostNow)
    {
        var passed = double.IsNaN(hostBefore) ? 0 : Math.Max(0, hostNow - hostBefore);
        hostBefore = hostNow;
        real += passed;
        RealDelta = (float)passed;
        Delta = (float)Math.Min(passed, LongestFrame) * Math.Max(0, Scale);
        now += Delta;
        // Counted in steps: slow motion shortens them, and the rest of a long one must not become many short ones.
        if (Step > ShortestStep) stepsDue += (double)Delta / Step;
    }

    /// <summary>True while a physics step is due.</summary>
    internal static bool TakeStep()
    {
        if (Scale <= 0 || Step <= ShortestStep) stepsDue = 0;
        if (stepsDue < 1) return false;
        stepsDue--;
        return true;
    }

    internal static void Reset()
    {
        (now, stepsDue, hostBefore, real) = (FirstMoment, 0, double.NaN, FirstMoment);
        (Delta, RealDelta, Scale, Step, LongestFrame) = (0, 0, 1, 0.02f, 1 / 12f);
    }
}
