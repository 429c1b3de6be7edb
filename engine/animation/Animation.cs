namespace Engine;

/// <summary>Moves everything that is animated, once a frame after the frame steps and the routines.</summary>
static class Animation
{
    public static void Advance(float seconds) { }

    public static void Reset() { }
}
