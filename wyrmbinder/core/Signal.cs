using System.Collections;
using Engine;

namespace Wyrmbinder;

/// <summary>Who hears a signal: an object, and the name of the message it gets.</summary>
public sealed class SignalTarget(SceneObject? sceneObject, string method) : IOwnedData
{
    public SceneObject? sceneObject = sceneObject;
    public string method = method;

    SignalTarget() : this(null, "") { }
}

/// <summary>
/// An event of a component. A scene lists its listeners as objects and handler names:
/// <c>OnOpened = { { gate, nameof(RespawnGate.Light) } }</c>; code adds and removes more.
/// </summary>
public sealed class Signal : IOwnedData, IEnumerable
{
    public List<SignalTarget> targets = [];
    /// <summary>The type of the value that comes with the signal: a note for whoever reads a scene.</summary>
    public string? argType;

    readonly List<SignalTarget> removed = [];
    int invoking;

    public static Signal CreateVoid() => new();
    public static Signal Create<T>() => new() { argType = typeof(T).FullName };

    public void Add(SceneObject sceneObject, string method) => AddTarget(sceneObject, method);

    public void AddTarget(SceneObject? sceneObject, string method)
    {
        ApplyRemovals();
        targets.Add(new(sceneObject, method));
    }

    /// <summary>Without a method, all that the object listens with.</summary>
    public void RemoveTarget(SceneObject? sceneObject, string? method = null)
    {
        foreach (var target in targets)
            if (Same(target.sceneObject, sceneObject) && (method == null || target.method == method)) removed.Add(target);
        ApplyRemovals();
    }

    public void RemoveAllTargets()
    {
        removed.AddRange(targets);
        ApplyRemovals();
    }

    public void Invoke()
    {
        var count = Begin();
        try
        {
            for (var i = 0; i < count; i++)
                if (targets[i] is { sceneObject: { IsDestroyed: false } target, method: var method }) target.SendNamed(method);
        }
        finally { invoking--; }
    }

    public void Invoke<T>(T value)
    {
        var count = Begin();
        try
        {
            for (var i = 0; i < count; i++)
                if (targets[i] is { sceneObject: { IsDestroyed: false } target, method: var method }) target.SendNamed(method, value);
        }
        finally { invoking--; }
    }

    // A handler may invoke the signal again or change its listeners. Every run visits those who were there when it began:
    // removals wait until no run is left, and additions go to the end.
    int Begin()
    {
        ApplyRemovals();
        invoking++;
        return targets.Count;
    }

    void ApplyRemovals()
    {
        if (invoking > 0 || removed.Count == 0) return;
        foreach (var target in removed) targets.Remove(target);
        removed.Clear();
    }

    // A destroyed object counts as none.
    static bool Same(SceneObject? a, SceneObject? b) => a.OrNone() == b.OrNone();

    IEnumerator IEnumerable.GetEnumerator() => targets.GetEnumerator();
}
