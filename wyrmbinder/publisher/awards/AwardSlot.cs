using System.Numerics;

namespace Wyrmbinder.Publisher;

/// <summary>A place for one toast, in shares of the screen.</summary>
public sealed class AwardSlot(Vector3 position)
{
    public Vector3 Position { get; } = position;
    public AwardNotification? UsedBy { get; set; }
    public bool IsAvailable => UsedBy == null;
}
