using System.Runtime.CompilerServices;
using Engine;

namespace Wyrmbinder;

/// <summary>The one component of its kind in a scene, reached from everywhere through its class.</summary>
public abstract class Manager<T> : Component where T : Manager<T>
{
    static T? instance, standIn;
    static bool isDestroyed, wasMade;

    protected Manager() => wasMade = true;

    static Manager() => Game.Forgotten += static () => (instance, standIn, isDestroyed) = (null, null, false);

    /// <summary>The one without which the code that asks can't run. If the scene lacks it, that is said.</summary>
    public static T Instance => Get() ?? (standIn ??= default(T).Needed($"The {typeof(T).Name} of the scene \"{Scenes.Current}\""));

    /// <summary>
    /// For code that also runs where there may be none: in a gallery, on the way between two worlds, or while a scene ends.
    /// </summary>
    public static T? IfAny => Get();

    /// <summary>For a part that the scene should have had for this manager: whoever asks for it hears its name.</summary>
    protected static TPart Missing<TPart>([CallerMemberName] string name = "") where TPart : class =>
        default(TPart).Needed($"The {name} of the scene \"{Scenes.Current}\"");

    /// <summary>Registers. Whoever has more to do at creation calls this first.</summary>
    protected override void WhenCreated() => (instance, isDestroyed) = ((T)this, false);

    protected override void WhenDestroyed() => (instance, isDestroyed) = (null, true);

    /// <summary>The registered manager, or the first active one in the scene, even before its creation.</summary>
    // Many ask in each frame for one that a scene may lack. Where none was ever made, none need be looked for.
    public static T? Get() => wasMade ? instance = instance.OrNone() ?? Scenes.FindFirst<T>() : null;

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
