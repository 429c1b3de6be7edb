namespace Wyrmbinder;

/// <summary>The fire world's other herb.</summary>
public sealed class Serpentvine : CrystalWeed;
