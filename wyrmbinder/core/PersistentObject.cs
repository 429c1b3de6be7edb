using Engine;

namespace Wyrmbinder;

/// <summary>Switches its object off if it was off when the player was last here. The object's name decides whether that is kept.</summary>
public sealed class PersistentObject : Component
{
    /// <summary>An object that is off goes for good.</summary>
    public bool DestroyOnLoadPersistency { get; set; }

    protected override void WhenStarted()
    {
        GameUtils.LoadPersistentStatus(Owner);
        if (DestroyOnLoadPersistency && !Owner.IsActiveSelf) Owner.Destroy();
    }
}
