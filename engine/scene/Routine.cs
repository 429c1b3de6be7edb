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

/// <summary>Something that takes time, written as a method with <c>yield return</c>.</summary>
public sealed class Routine
{
    internal readonly Component Host;
    internal readonly IEnumerator<Wait> Steps;
    internal readonly string Name;
    internal Routine? NextOfHost;
    internal Wait Waits;
    internal float Due;
    internal long Since;
    internal bool Runs;

    internal Routine(Component host, IEnumerator<Wait> steps)
    {
        (Host, Steps) = (host, steps);
        // The compiler names the class of an iterator "<Method>d__7".
        var name = steps.GetType().Name;
        var end = name.IndexOf('>');
        Name = name.StartsWith('<') && end > 1 ? name[1..end] : name;
    }

    public bool IsDone { get; internal set; }

    public void Stop() => IsDone = true;
}

/// <summary>All running routines.</summary>
static class Routines
{
    static readonly List<Routine> running = [];

    public static Routine Start(Component host, IEnumerator<Wait> steps)
    {
        var routine = new Routine(host, steps) { Due = Time.Now };
        if (!host.Owner.IsActive || host.IsDestroyed)
        {
            Log.Warn($"{host} can't run {routine.Name}: its object is not active.");
            routine.IsDone = true;
            return routine;
        }
        routine.NextOfHost = host.FirstRoutine;
        host.FirstRoutine = routine;
        running.Add(routine);
        Continue(routine);
        return routine;
    }

    public static void Run()
    {
        var count = running.Count; // those started now have already run to their first wait
        for (var i = 0; i < count; i++)
        {
            var routine = running[i];
            if (routine.IsDone || routine.Runs || routine.Since == Frame.Number || routine.Waits.Kind == Wait.For.FrameEnd) continue;
            if (IsOver(routine)) Continue(routine);
        }
        running.RemoveAll(static r => r.IsDone && Unlink(r));
    }

    public static void RunFrameEnds()
    {
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            var routine = running[i];
            if (routine is { IsDone: false, Runs: false, Waits.Kind: Wait.For.FrameEnd }) Continue(routine);
        }
    }

    static bool IsOver(Routine routine) => routine.Waits.Kind switch
    {
        Wait.For.Seconds => Time.Now >= routine.Due && Time.Delta > 0,
        Wait.For.Condition => Holds(routine),
        Wait.For.Routine => ((Routine)routine.Waits.What!).IsDone,
        _ => true,
    };

    static bool Holds(Routine routine)
    {
        try { return ((Func<bool>)routine.Waits.What!)(); }
        catch (Exception e)
        {
            Log.Error(routine.Host, e);
            routine.IsDone = true;
            return false;
        }
    }

    static void Continue(Routine routine)
    {
        routine.Runs = true;
        routine.Since = Frame.Number;
        try
        {
            if (!routine.Steps.MoveNext()) routine.IsDone = true;
            else
            {
                var before = routine.Waits.Kind;
                routine.Waits = routine.Steps.Current;
                // Wait after wait counts from when the last one was due, so that many short ones don't add up to more.
                if (routine.Waits.Kind == Wait.For.Seconds)
                    routine.Due = (before == Wait.For.Seconds ? routine.Due : Time.Now) + Math.Max(0, routine.Waits.Time);
            }
        }
        catch (Exception e)
        {
            routine.IsDone = true;
            Log.Error(routine.Host, e);
        }
        routine.Runs = false;
    }

    static bool Unlink(Routine routine)
    {
        var host = routine.Host;
        if (host.FirstRoutine == routine) host.FirstRoutine = routine.NextOfHost;
        else
            for (var at = host.FirstRoutine; at != null; at = at.NextOfHost)
                if (at.NextOfHost == routine) { at.NextOfHost = routine.NextOfHost; break; }
        return true;
    }

    public static void StopAll(Component host)
    {
        for (var at = host.FirstRoutine; at != null; at = at.NextOfHost) at.IsDone = true;
    }

    public static void Stop(Component host, string name)
    {
        for (var at = host.FirstRoutine; at != null; at = at.NextOfHost)
            if (at.Name == name) at.IsDone = true;
    }

    public static void Reset() => running.Clear();
}
