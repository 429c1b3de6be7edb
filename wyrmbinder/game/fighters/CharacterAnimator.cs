using Engine;

namespace Wyrmbinder;

/// <summary>Moves a fighter's body as his moves ask, and reports how far they are.</summary>
public sealed partial class CharacterAnimator : Component
{
}
