namespace Engine;

/// <summary>Draws sprites and texts, sorted by layer, order and depth.</summary>
static class FlatDrawing
{
    public static void Open() { }
    public static void Draw(in View view) { }
    public static void Close() { }
}
