/*
 * Runs one frame from clock and input through physics steps, the frame phases and drawing to the
 * removal of what is due and a change of scene. Join and Leave enter a component in the turns its
 * class needs and take it out again, and Run calls those turns in a fixed order. News of pause,
 * focus and closing does not use the turns: it goes to the components that Everyone gathers.
 */
namespace Engine;

/// <summary>One frame of the game, and everyone who takes part in it.</summary>
public static class Frame
{
    static readonly Turn steps = new(), early = new(), frames = new(), late = new(), last = new();

    /// <summary>The number of frames since the game began.</summary>
    public static long Number { get; private set; }

    /// <summary>The order of everything. There is no other loop in the game.</summary>
    internal static void Run(Host host)
    {
        Number++;
        host.BeginFrame();
        Time.Advance(host.Now);
        TellOfApplication(host);
        host.Input.NextFrame(host.HasFocus);
        Life.StartNew();

        // A frame may hold no step or several, so EachStep must reckon with Time.Step and not with
        // the frame's Delta.
        while (Time.TakeStep())
        {
            steps.Run(static c => c.EachStep());
            Physics.Step(Time.Step);
        }

        early.Run(static c => c.EachFrameEarly());
        Life.StartNew();
        frames.Run(static c => c.EachFrame());
        Routines.Run();
        Animation.Advance(Time.Delta);
        Life.StartNew();
        late.Run(static c => c.EachFrameLate());
        last.Run(static c => c.EachFrameLast());

        Speaker.Advance(Time.RealDelta);
        host.Draw();

        // Destruction waits until drawing and the frame-end routines are done, and the scene
        // changes last, so no phase of this frame runs after the change.
        Routines.RunFrameEnds();
        Life.DestroyDue();
        if (Scenes.IsLoading) host.Show();
        Scenes.ChangeIfAsked();
    }

    /// <summary>
    /// The static lambdas below can't capture locals and read these fields instead, so each must
    /// hold its new value before anyone is told.
    /// </summary>
    static bool wasPaused, hadFocus = true;

    static void TellOfApplication(Host host)
    {
        if (host.IsMinimised != wasPaused) TellPaused(!wasPaused);
        if (host.HasFocus == hadFocus) return;
        hadFocus = !hadFocus;
        foreach (var component in Everyone()) Tell(component, static c => c.WhenFocused(hadFocus));
    }

    static void TellPaused(bool paused)
    {
        wasPaused = paused;
        foreach (var component in Everyone()) Tell(component, static c => c.WhenPaused(wasPaused));
    }

    /// <summary>Closing the game is a pause and then the end, so that all who save on pause have saved.</summary>
    internal static void End()
    {
        // A game closed while minimised has had its pause already and is not told twice.
        if (!wasPaused) TellPaused(true);
        foreach (var component in Everyone()) Tell(component, static c => c.WhenQuit());
    }

    /// <summary>All created components of active objects, in scene order.</summary>
    internal static List<Component> Everyone() => [.. Scenes.FindAll<Component>().Where(c => c.IsCreated)];

    internal static void Tell(Component component, Action<Component> news)
    {
        // An earlier listener may have destroyed this one after the list was made. An exception is
        // logged here, so the rest still get the news.
        if (component.IsDestroyed) return;
        try { news(component); }
        catch (Exception e) { Log.Error(component, e); }
    }

    internal static void Join(Component component)
    {
        var facts = component.Facts;
        if (facts.HasStep) steps.Add(component);
        if (facts.HasEarly) early.Add(component);
        if (facts.HasFrame) frames.Add(component);
        if (facts.HasLate) late.Add(component);
        if (facts.HasLast) last.Add(component);
    }

    /// <summary>
    /// The tests must mirror those in Join, or a component would stay in a turn after it left.
    /// </summary>
    internal static void Leave(Component component)
    {
        var facts = component.Facts;
        if (facts.HasStep) steps.Remove(component);
        if (facts.HasEarly) early.Remove(component);
        if (facts.HasFrame) frames.Remove(component);
        if (facts.HasLate) late.Remove(component);
        if (facts.HasLast) last.Remove(component);
    }

    internal static void Reset()
    {
        foreach (var turn in (Turn[])[steps, early, frames, late, last]) turn.Clear();
        (Number, wasPaused, hadFocus) = (0, false, true);
    }
}
