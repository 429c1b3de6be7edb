using Engine;

namespace Wyrmbinder;

/// <summary>A place where the companion shoots for a prize.</summary>
public sealed class BowSpot : Component;
