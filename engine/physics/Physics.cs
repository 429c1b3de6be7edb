namespace Engine;

/// <summary>Questions about what is where, and the steps in which things touch.</summary>
public static partial class Physics
{
    internal static void Step(float seconds) { }

    internal static void Reset() { }
}
