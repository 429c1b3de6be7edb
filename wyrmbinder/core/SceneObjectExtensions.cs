using Engine;

namespace Wyrmbinder;

public static class SceneObjectExtensions
{
    /// <summary>The object's own component, or the nearest one above it.</summary>
    public static T? GetComponentInParents<T>(this SceneObject self) where T : class => self.GetAbove<T>();
}
