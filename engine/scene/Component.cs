namespace Engine;

/// <summary>
/// What gives a scene object its behaviour. Override only the moments you need:
/// a moment that no class overrides costs nothing.
/// </summary>
/// <remarks>
/// Public fields and public auto-properties are what a scene sets, so copies of an object take them over;
/// everything private starts afresh in a copy.
/// </remarks>
public abstract class Component
{
    SceneObject? owner;
    bool enabled = true;

    /// <summary>The object this component is on.</summary>
    public SceneObject Owner => owner ?? throw new InvalidOperationException($"{GetType().Name} is not on an object yet.");

    /// <summary>A disabled component misses its frames and steps, but still hears messages and contacts.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            if (owner is { IsLive: true }) Life.Refresh(this);
        }
    }

    /// <summary>Enabled, on an active object, and therefore taking part in the frames.</summary>
    public bool IsOn { get; internal set; }

    public bool IsDestroyed { get; internal set; }

    // Once, when the object is first active. All fields of the scene are set by then.
    protected internal virtual void WhenCreated() { }
    protected internal virtual void WhenEnabled() { }
    // Once, before the first frame, after everything that came to life with it was created.
    protected internal virtual void WhenStarted() { }
    protected internal virtual void EachStep() { }
    protected internal virtual void EachFrameEarly() { }
    protected internal virtual void EachFrame() { }
    protected internal virtual void EachFrameLate() { }
    protected internal virtual void EachFrameLast() { }
    protected internal virtual void WhenDisabled() { }
    protected internal virtual void WhenDestroyed() { }

    // Contacts, found in physics steps only. They reach disabled components too.
    protected internal virtual void WhenEntered(Collider other) { }
    protected internal virtual void WhenLeft(Collider other) { }
    protected internal virtual void WhenTouched(in Contact contact) { }

    // The application: minimised and restored, focus, closing. And a new scene, before its objects are created.
    protected internal virtual void WhenSceneLoaded() { }
    protected internal virtual void WhenPaused(bool paused) { }
    protected internal virtual void WhenFocused(bool focused) { }
    protected internal virtual void WhenQuit() { }

    /// <summary>Starts a routine here: it runs at once to its first wait, and ends with this component's object.</summary>
    public Routine Start(IEnumerator<Wait> steps) => Routines.Start(this, steps);

    /// <summary>Starts the routine method of that name, as data and messages do.</summary>
    public Routine? Start(string routine) => Delivery.StartRoutine(this, routine);

    public void StopRoutines() => Routines.StopAll(this);

    public void StopRoutine(string name) => Routines.Stop(this, name);

    /// <summary>Removes this component at the end of the frame; its object stays.</summary>
    public void Destroy() => Life.DestroyLater(this);

    public T? Get<T>() where T : class => Owner.Get<T>();

    /// <inheritdoc cref="SceneObject.Need{T}()"/>
    public T Need<T>() where T : class => Owner.Need<T>();

    public override string ToString() => owner == null ? GetType().Name : $"{owner.Name}.{GetType().Name}";

    // The rest belongs to the engine.
    internal bool IsCreated, IsStarted;
    /// <summary>It is being destroyed: whatever its own handlers do, it is not switched on again.</summary>
    internal bool IsEnding;
    internal long Serial;
    internal readonly TypeFacts Facts;
    internal Routine? FirstRoutine;
    internal SceneObject? OwnerOrNone => owner;

    protected Component() => Facts = TypeFacts.Of(GetType());

    internal void PutOn(SceneObject newOwner)
    {
        if (owner != null) throw new InvalidOperationException($"{this} is already on an object.");
        owner = newOwner;
    }
}
