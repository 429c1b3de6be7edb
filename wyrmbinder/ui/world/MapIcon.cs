using Engine;

namespace Wyrmbinder;

/// <summary>Shows its object on the maps while it is enabled.</summary>
public sealed class MapIcon : Component;
