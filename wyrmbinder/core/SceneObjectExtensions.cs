using Engine;

namespace Wyrmbinder;

public static class SceneObjectExtensions
{
    /// <summary>The object's own component, or the nearest one above it.</summary>
    public static T? GetComponentInParents<T>(this SceneObject self) where T : class => self.GetAbove<T>();

    /// <summary>Switches it off and on, and so plays its effect from the beginning.</summary>
    public static void Restart(this SceneObject self)
    {
        self.SetActive(false);
        self.SetActive(true);
    }

    /// <summary>A page or a widget is there, and its object is on.</summary>
    public static bool IsShown(this Component? widget) => widget is { IsDestroyed: false, Owner.IsActive: true };
}
