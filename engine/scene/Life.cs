namespace Engine;

/// <summary>
/// Brings objects to life, switches them on and off and ends them. The order is always the same: everything that comes
/// to life together is created first, then enabled; it starts before its first frame.
/// </summary>
static class Life
{
    static readonly List<Component> toStart = [];
    static readonly List<(object Thing, float At)> toDestroy = [];
    static readonly Stack<List<Component>> spare = new();
    static long lastSerial;
    static int lastId;

    /// <summary>Takes a loose tree into the running game.</summary>
    public static void Join(SceneObject root)
    {
        MarkLive(root);
        Refresh(root);
    }

    public static void Join(Component component)
    {
        component.Serial = ++lastSerial;
        Needs.Check(component);
        Refresh(component);
    }

    /// <summary>Makes objects live without running anything yet: a scene first exists as a whole.</summary>
    public static void MarkLive(SceneObject tree)
    {
        if (tree.IsLive) return;
        (tree.IsLive, tree.Id) = (true, ++lastId);
        tree.Shrink();
        foreach (var component in tree.Components)
        {
            component.Serial = ++lastSerial;
            Needs.Check(component);
        }
        foreach (var child in tree.Children) MarkLive(child);
    }

    public static void Refresh(SceneObject tree) => Refresh([tree]);

    /// <summary>Runs what is due after something was switched: disables first, then creates, then enables.</summary>
    public static void Refresh(ReadOnlySpan<SceneObject> trees)
    {
        var batch = spare.Count > 0 ? spare.Pop() : [];
        foreach (var tree in trees) Gather(tree, batch);
        SortByOrder(batch);
        foreach (var component in batch)
            if (component.IsOn && !ShouldBeOn(component)) SwitchOff(component);
        // An object that hides itself while it is created still gets all its own components created; those below it wait.
        foreach (var component in batch)
            if (!component.IsCreated && (component.Owner.IsAwake || component.Owner.IsActive)) Create(component);
        foreach (var component in batch) SwitchOnIfDue(component);
        batch.Clear();
        spare.Push(batch);
    }

    public static void Refresh(Component component)
    {
        if (component.IsOn && !ShouldBeOn(component)) SwitchOff(component);
        if (!component.IsCreated && component.Owner.IsActive) Create(component);
        SwitchOnIfDue(component);
    }

    static void Gather(SceneObject tree, List<Component> into)
    {
        var on = tree.IsActive;
        for (var i = 0; i < tree.Components.Count; i++)
        {
            var component = tree.Components[i];
            if (on ? !component.IsCreated || !component.IsOn : component.IsOn) into.Add(component);
            if (!on) Routines.StopAll(component);
        }
        for (var i = 0; i < tree.Children.Count; i++) Gather(tree.Children[i], into);
    }

    static void SortByOrder(List<Component> batch)
    {
        foreach (var component in batch)
        {
            if (component.Facts.Order == 0) continue;
            batch.Sort(Turn.ByOrder);
            return;
        }
    }

    static bool ShouldBeOn(Component component) =>
        component is { Enabled: true, IsEnding: false, IsCreated: true } && component.Owner.IsActive;

    static void Create(Component component)
    {
        if (component.IsEnding) return;
        component.IsCreated = true;
        component.Owner.IsAwake = true;
        try { component.WhenCreated(); }
        catch (Exception e) { Log.Error(component, e); }
    }

    static void SwitchOnIfDue(Component component)
    {
        if (component.IsOn || !ShouldBeOn(component)) return;
        component.IsOn = true;
        if (!component.IsStarted) toStart.Add(component);
        Frame.Join(component);
        try { component.WhenEnabled(); }
        catch (Exception e) { Log.Error(component, e); }
    }

    static void SwitchOff(Component component)
    {
        component.IsOn = false;
        Frame.Leave(component);
        try { component.WhenDisabled(); }
        catch (Exception e) { Log.Error(component, e); }
    }

    /// <summary>Starts what came to life since the last call, and what that brings to life in turn.</summary>
    public static void StartNew()
    {
        for (var i = 0; i < toStart.Count; i++)
        {
            var component = toStart[i];
            // Switched off before it could start: it is listed again when it is switched on.
            if (!component.IsOn || component.IsStarted) continue;
            component.IsStarted = true;
            try { component.WhenStarted(); }
            catch (Exception e) { Log.Error(component, e); }
        }
        toStart.Clear();
    }

    public static void DestroyLater(object thing, float after = 0) =>
        toDestroy.Add((thing, after <= 0 ? float.NegativeInfinity : Time.Now + after));

    /// <summary>What has ended before its time would be held until then, and through it all of a scene that is over.</summary>
    public static void ForgetEnded() =>
        toDestroy.RemoveAll(static due => due.Thing is SceneObject { IsDestroyed: true } or Component { IsDestroyed: true });

    /// <summary>Ends what is due. Called at the end of each frame.</summary>
    public static void DestroyDue()
    {
        for (var i = 0; i < toDestroy.Count; i++)
        {
            var (thing, at) = toDestroy[i];
            if (at > Time.Now) continue;
            toDestroy.RemoveAt(i--);
            if (thing is SceneObject sceneObject) DestroyNow(sceneObject);
            else DestroyNow((Component)thing);
        }
    }

    public static void DestroyNow(SceneObject tree)
    {
        if (tree.IsDestroyed || tree.IsEnding) return;
        tree.IsEnding = true;
        // Everything below is switched off while it still exists; handlers may look at each other, and take away what shall stay.
        Refresh(tree);
        MarkDestroyed(tree);
        End(tree);
        if (tree.Parent != null) tree.Parent.Forget(tree);
        else Scenes.Roots.Remove(tree);
    }

    public static void DestroyNow(Component component)
    {
        if (component.IsEnding) return;
        component.IsEnding = true;
        if (component.IsOn) SwitchOff(component);
        End(component);
        component.OwnerOrNone?.Forget(component);
    }

    // From here on nothing can leave the tree, so it can be walked.
    static void MarkDestroyed(SceneObject tree)
    {
        tree.IsDestroyed = true;
        foreach (var child in tree.Children) MarkDestroyed(child);
    }

    static void End(SceneObject tree)
    {
        for (var i = 0; i < tree.Components.Count; i++) End(tree.Components[i]);
        for (var i = 0; i < tree.Children.Count; i++) End(tree.Children[i]);
    }

    static void End(Component component)
    {
        component.IsEnding = true;
        Routines.StopAll(component);
        if (component.IsCreated)
        {
            component.IsCreated = false; // its object may end meanwhile, too
            try { component.WhenDestroyed(); }
            catch (Exception e) { Log.Error(component, e); }
        }
        component.IsDestroyed = true;
    }

    public static void Reset()
    {
        toStart.Clear();
        toDestroy.Clear();
        (lastSerial, lastId) = (0, 0);
    }
}
