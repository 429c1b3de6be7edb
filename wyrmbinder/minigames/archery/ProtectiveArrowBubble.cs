using Engine;

namespace Wyrmbinder;

/// <summary>The colliders on its object and below it swallow all arrows, except those of a challenge.</summary>
public sealed class ProtectiveArrowBubble : Component;
