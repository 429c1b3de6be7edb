/*
 * Steps iterator methods across frames, where each yielded Wait says when the next step may come.
 * Start runs the first step at once; later Run resumes those whose wait is over, and RunFrameEnds
 * those that wait for the frame's end. A routine is in the common list and in its host's chain,
 * which StopAll and Stop walk. Stopping only sets IsDone: the sweep in Run, or Reset, disposes the
 * steps and unlinks the routine.
 */
namespace Engine;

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
        // Linked before its first step, so that a step which stops all routines of its host
        // reaches this one too.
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
            // Since holds back what has already had a step in this frame, such as a routine
            // started before this call.
            if (routine.IsDone || routine.Runs || routine.Since == Frame.Number || routine.Waits.Kind == Wait.For.FrameEnd) continue;
            if (IsOver(routine)) Continue(routine);
        }
        // Who tidies up at his end may start others.
        var kept = 0;
        // Closes gaps in place and keeps the order. Count is read anew each round, as a "finally"
        // run by End may add routines.
        for (var i = 0; i < running.Count; i++)
            if (running[i].IsDone) End(running[i]);
            else running[kept++] = running[i];
        running.RemoveRange(kept, running.Count - kept);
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

    /// <summary>
    /// While Delta is 0 no wait for seconds ends, not even one of 0.
    /// </summary>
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
            // A condition that throws ends its routine, or it would be asked again every frame.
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
                // Read before Waits is overwritten. With Due 1.00, Now 1.03 and Delta 0.05, a
                // further wait of 0.05 is due at 1.05, not 1.08.
                var before = routine.Waits.Kind;
                routine.Waits = routine.Steps.Current;
                // Wait after wait counts from when the last one was due in this frame, so that many short ones don't add up to more.
                if (routine.Waits.Kind == Wait.For.Seconds)
                    routine.Due = (before == Wait.For.Seconds ? Math.Max(routine.Due, Time.Now - Time.Delta) : Time.Now)
                        + Math.Max(0, routine.Waits.Time);
            }
        }
        catch (Exception e)
        {
            routine.IsDone = true;
            Log.Error(routine.Host, e);
        }
        routine.Runs = false;
    }

    static void End(Routine routine)
    {
        // Runs what stands in its "finally" and ends its "using".
        try { routine.Steps.Dispose(); }
        catch (Exception e) { Log.Error(routine.Host, e); }

        var host = routine.Host;
        if (host.FirstRoutine == routine) host.FirstRoutine = routine.NextOfHost;
        else
            for (var at = host.FirstRoutine; at != null; at = at.NextOfHost)
                if (at.NextOfHost == routine) { at.NextOfHost = routine.NextOfHost; break; }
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

    public static void Reset()
    {
        // Unfinished ones are ended too, and so are those that a "finally" starts meanwhile.
        for (var i = 0; i < running.Count; i++) End(running[i]);
        running.Clear();
    }
}
