using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>A destroyed object reads as absent: ask this, or write <c>OrNone()?.</c></summary>
public static class Living
{
    /// <summary>True for an object that exists and was not destroyed.</summary>
    public static bool IsAlive([NotNullWhen(true)] this SceneObject? sceneObject) => sceneObject is { IsDestroyed: false };

    /// <inheritdoc cref="IsAlive(SceneObject?)"/>
    public static bool IsAlive([NotNullWhen(true)] this Component? component) => component is { IsDestroyed: false };

    /// <summary>The object itself, or nothing once it was destroyed: for <c>?.</c> and <c>??</c>.</summary>
    public static SceneObject? OrNone(this SceneObject? sceneObject) => sceneObject.IsAlive() ? sceneObject : null;

    /// <inheritdoc cref="OrNone(SceneObject?)"/>
    public static T? OrNone<T>(this T? component) where T : Component => component.IsAlive() ? component : null;
}
