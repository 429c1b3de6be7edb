namespace Engine;

/// <summary>What a routine waits for: <c>yield return Wait.Seconds(0.5f)</c>.</summary>
public readonly struct Wait
{
    internal enum For : byte { Frame, FrameEnd, Seconds, Condition, Routine }

    internal readonly For Kind;
    internal readonly float Time;
    internal readonly object? What;

    Wait(For kind, float time = 0, object? what = null) => (Kind, Time, What) = (kind, time, what);

    /// <summary>Until the next frame.</summary>
    public static Wait Frame => default;

    /// <summary>Until everything was drawn. Goes on while the game is paused.</summary>
    public static Wait FrameEnd => new(For.FrameEnd);

    /// <summary>Seconds of game time: stands still while the game is paused, stretches in slow motion.</summary>
    public static Wait Seconds(float seconds) => new(For.Seconds, seconds);

    public static Wait Until(Func<bool> condition) => new(For.Condition, what: condition);

    /// <summary>Until another routine has ended.</summary>
    public static Wait Until(Routine? other) => other == null ? Frame : new(For.Routine, what: other);
}
