using Engine;

namespace Wyrmbinder;

/// <summary>The map of all worlds.</summary>
public sealed class UIWorldMapPage : Component;
