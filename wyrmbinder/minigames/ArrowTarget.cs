using Engine;

namespace Wyrmbinder;

/// <summary>Tells its object "OnHit" when the first arrow flies into its trigger.</summary>
public sealed class ArrowTarget : Component
{
    public bool UsedInBowChallenge;
    /// <summary>The arrow does not stay in it.</summary>
    public bool DestroyArrow;

    public bool Hit { get; set; }

    protected override void WhenEnabled() => Hit = false;

    protected override void WhenEntered(Collider other)
    {
        if (Hit || other.Get<Arrow>() is not { Used: false } arrow) return;
        arrow.OnImpact(Owner);
        if (DestroyArrow) arrow.Owner.Destroy();
        Hit = true;
        Owner.Send("OnHit");
    }
}
