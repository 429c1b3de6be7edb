namespace Engine;

/// <summary>Draws particles, lines and trails over the solid things.</summary>
static class EffectDrawing
{
    public static void Open() { }
    public static void Draw(in View view) { }
    public static void Close() { }
}
