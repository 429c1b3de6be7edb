using Engine;

namespace RNX.Neverending2;

/// <summary>The mark of <see cref="Neverending.NeverendingBlockObject"/>, for a second kind of endless track.</summary>
public sealed class NeverendingBlockObject2 : Component
{
    public int blockLayer, wantedFlags, invalidFlags;
}
