namespace Wyrmbinder;

/// <summary>Room on the four sides of a rectangle, in pixels.</summary>
public readonly record struct RectOffset(int Left, int Right, int Top, int Bottom);
