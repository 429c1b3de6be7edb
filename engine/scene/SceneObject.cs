using System.Collections;
using System.Numerics;

namespace Engine;

/// <summary>
/// A thing in a scene: a name, a place, children and components. It is written as nested initialisers:
/// <code>
/// new SceneObject("Chest", at: new(8, 0, 11))
/// {
///     new ModelView(Props.Chest),
///     new SceneObject("Lid") { new ClipPlayer(Props.LidOpens) },
/// }
/// </code>
/// An object made so is loose: a template, or part of a scene under construction. It comes to life when its scene
/// loads, when <see cref="Scenes.Add"/> takes it in, or when it is parented to a living object.
/// </summary>
public sealed partial class SceneObject : IEnumerable
{
    readonly List<Component> components = [];
    readonly List<SceneObject> children = [];
    SceneObject? parent;
    bool active;

    public SceneObject(string name, Vector3 at = default, float yaw = 0, bool active = true, string tag = "", int layer = 0,
        Vector3? angles = null, Vector3? scale = null)
    {
        Name = name;
        Tag = tag;
        Layer = layer;
        this.active = active;
        localPosition = at;
        if (yaw != 0) localRotation = Angles.Turn(yaw);
        if (angles is { } turned) localRotation = Angles.Rotation(turned);
        if (scale is { } size) localScale = size;
    }

    /// <summary>Names are data: they are looked up, compared and saved, and copies keep them.</summary>
    public string Name { get; set; }
    public string Tag { get; set; }
    public int Layer { get; set; }

    /// <summary>Counts those that came to life in this game. So the same game has the same numbers, whatever ran before it.</summary>
    public int Id { get; internal set; }

    /// <summary>Whether its layer is one of those that a mask has a bit for.</summary>
    public bool IsIn(uint layers) => (layers >> Layer & 1) != 0;

    public IReadOnlyList<Component> Components => components;
    public IReadOnlyList<SceneObject> Children => children;
    public SceneObject? Parent => parent;

    /// <summary>Most of those in a scene have all that they will ever have when it begins.</summary>
    internal void Shrink()
    {
        components.TrimExcess();
        children.TrimExcess();
    }

    public SceneObject Root => parent?.Root ?? this;

    public bool IsDestroyed { get; internal set; }

    /// <summary>Part of the running game, not a template or a scene under construction.</summary>
    public bool IsLive { get; internal set; }

    /// <summary>The object's own switch. It is on in play only when its parents are active too.</summary>
    public bool IsActiveSelf => active;

    public bool IsActive => IsLive && !IsDestroyed && IsSwitchedOn;

    internal bool IsSwitchedOn => active && !IsEnding && (parent == null || parent.IsSwitchedOn);

    /// <summary>It is being destroyed: nothing below it can be switched on again.</summary>
    internal bool IsEnding;

    /// <summary>Switches the object on or off, with everything below it. All their callbacks have run when this returns.</summary>
    public void SetActive(bool value)
    {
        if (active == value || IsDestroyed) return;
        active = value;
        if (IsLive) Life.Refresh(this);
    }

    /// <summary>Survives scene changes, with its children.</summary>
    public void KeepAcrossScenes() => Root.IsKept = true;

    internal bool IsKept;
    internal bool IsAwake;
    internal Archetype Archetype = Archetype.Empty;

    /// <summary>Adds a component. On an active object it has been created and enabled when this returns.</summary>
    public void Add(Component component)
    {
        component.PutOn(this);
        components.Add(component);
        Archetype = Archetype.With(component.GetType());
        if (IsLive) Life.Join(component);
    }

    public T Add<T>() where T : Component, new()
    {
        var component = new T();
        Add(component);
        return component;
    }

    public Component Add(Type type)
    {
        var component = (Component)Activator.CreateInstance(type)!;
        Add(component);
        return component;
    }

    /// <summary>Adds a child that keeps its local place: the way scenes are written.</summary>
    public void Add(SceneObject child) => child.SetParent(this, keepWorldPlace: false);

    /// <summary>Adds several children or components made by a helper.</summary>
    public void Add(IEnumerable<SceneObject> several)
    {
        foreach (var child in several) Add(child);
    }

    public void SetParent(SceneObject? newParent, bool keepWorldPlace = true)
    {
        if (newParent == parent || IsDestroyed) return;
        for (var above = newParent; above != null; above = above.parent)
            if (above == this) throw new InvalidOperationException($"{Name} can't be put below itself.");

        var (position, rotation, scale) = keepWorldPlace ? (Position, Rotation, Scale) : default;
        if (parent != null) parent.children.Remove(this);
        else if (IsLive) Scenes.Roots.Remove(this);

        parent = newParent;
        if (newParent != null) newParent.children.Add(this);
        else if (IsLive) Scenes.Roots.Add(this);
        MarkMoved();
        if (keepWorldPlace)
        {
            // Below what is shrunk to nothing no size can be kept.
            var around = newParent?.Scale ?? Vector3.One;
            (Position, Rotation) = (position, rotation);
            LocalScale = scale / Vector3.ConditionalSelect(Vector3.Equals(around, default), Vector3.One, around);
        }

        if (newParent is { IsLive: true } && !IsLive) Life.Join(this);
        else if (IsLive) Life.Refresh(this);
    }

    /// <summary>A copy with its children, components and authored fields. References inside the copied tree point into the copy.</summary>
    public SceneObject Copy() => Copying.Copy(this);

    /// <summary>A copy that lives in the current scene from now on.</summary>
    public SceneObject Copy(Vector3 at, Quaternion rotation, SceneObject? under = null)
    {
        var copy = Copying.Copy(this);
        (copy.LocalPosition, copy.LocalRotation) = under == null ? (at, rotation)
            : (under.PointToLocal(at), Quaternion.Normalize(Quaternion.Inverse(under.Rotation) * rotation));
        if (under == null) return Scenes.Add(copy);
        under.Add(copy);
        return copy;
    }

    /// <summary>Destroys the object at the end of the frame, or after some seconds of game time.</summary>
    public void Destroy(float after = 0) => Life.DestroyLater(this, after);

    public void DestroyNow() => Life.DestroyNow(this);

    internal void Forget(Component component)
    {
        components.Remove(component);
        Archetype = Archetype.Empty;
        foreach (var left in components) Archetype = Archetype.With(left.GetType());
    }

    internal void Forget(SceneObject child) => children.Remove(child);

    public override string ToString() => Name;

    IEnumerator IEnumerable.GetEnumerator() => children.GetEnumerator();
}
