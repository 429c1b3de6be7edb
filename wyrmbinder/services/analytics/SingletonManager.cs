/*
 * Creates the shared container at the first request and hands out the same one until it is
 * destroyed.
 */
using Engine;

namespace Analytics.Utils;

/// <summary>Has the one object on which all singletons lie.</summary>
public static class SingletonManager
{
    const string Name = "SingletonContainer";

    static SceneObject? container;

    public static SceneObject GetSingletonContainer()
    {
        if (container is { IsDestroyed: false }) return container;
        // An object of this name that isn't the known container would make a second one, so it is
        // refused with an exception.
        if (Scenes.Find(Name) != null)
            throw new InvalidOperationException("There's an old SingletonManager in the scene. Delete and save scene!");
        container = Scenes.Add(new SceneObject(Name));
        container.KeepAcrossScenes();
        return container;
    }
}
