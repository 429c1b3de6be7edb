namespace Engine;

/// <summary>Questions about what is where, and the steps in which things touch.</summary>
public static partial class Physics
{
    internal static void Step(float seconds) { }

    /// <summary>Called by an object that has moved and was asked to tell it (see <c>SceneObject.TellsPhysics</c>).</summary>
    internal static void NoteMoved(SceneObject _) { }

    internal static void Reset() { }
}
