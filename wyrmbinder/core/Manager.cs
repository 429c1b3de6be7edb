using Engine;

namespace Wyrmbinder;

/// <summary>The one component of its kind in a scene, reached from everywhere through its class.</summary>
public abstract class Manager<T> : Component where T : Manager<T>
{
    static T? instance;
    static bool isDestroyed;

    static Manager() => Game.Forgotten += static () => (instance, isDestroyed) = (null, false);

    /// <summary>Registers. Whoever has more to do at creation calls this first.</summary>
    protected override void WhenCreated() => (instance, isDestroyed) = ((T)this, false);

    protected override void WhenDestroyed() => (instance, isDestroyed) = (null, true);

    /// <summary>The registered manager, or the first active one in the scene, even before its creation.</summary>
    public static T? Get() => instance = instance.OrNone() ?? Scenes.FindFirst<T>();

    /// <summary>Makes the manager if there is none. After one was destroyed it makes no other: the game is ending.</summary>
    public static T? GetOrCreate(bool dontDestroyOnLoad = false)
    {
        if (Get() is { } found) return found;
        if (isDestroyed) return null;
        var home = Scenes.Add(new SceneObject(typeof(T).Name));
        if (dontDestroyOnLoad) home.KeepAcrossScenes();
        return (T)home.Add(typeof(T));
    }
}
