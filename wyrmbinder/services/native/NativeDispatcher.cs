using Engine;

namespace Wyrmbinder;

/// <summary>Hears what the platform has to say, as "event|parameter", and passes it to the one who waits for that event.</summary>
public sealed class NativeDispatcher : Component
{
    static NativeDispatcher? instance;

    readonly Dictionary<string, Action<string?>> events = [];

    public static NativeDispatcher Instance => instance.OrNone() ?? Scenes.Add(new SceneObject("__dispatcher")).Add<NativeDispatcher>();

    /// <summary>The platform's end of the line. Where nobody has ever listened, nothing is heard.</summary>
    public static void Tell(string message) => instance.OrNone()?.dispatch(message);

    public void RegisterEvent(string name, Action<string?> callback) => events[name] = callback;
    public void RemoveEvent(string name) => events.Remove(name);

    public void dispatch(string message)
    {
        var parts = message.Split('|', 2);
        events.GetValueOrDefault(parts[0])?.Invoke(parts.ElementAtOrDefault(1));
    }

    protected override void WhenCreated()
    {
        instance = this;
        Owner.KeepAcrossScenes();
    }

    protected override void WhenDestroyed() => instance = null;
}
