using Engine;

namespace Wyrmbinder;

/// <summary>Tells its object "OnHit" when an arrow that counts flies into its trigger, or a blast reaches it.</summary>
public sealed class ArrowTarget : Component, IGoal
{
    public bool DestroyOnHit;
    /// <summary>A plain arrow does not stay in it.</summary>
    public bool DestroyArrow;
    public bool OnlyExplosiveArrow;
    /// <summary>A plain arrow that does not count strikes its first child, instead of flying through.</summary>
    public bool IfNotExplosiveDestroy;
    public bool UsedInBowChallenge;

    public bool Hit { get; set; }

    bool IGoal.IsOver => Get<Collider>() is not { Enabled: true };

    public void DestroyTarget(bool explosiveArrow)
    {
        Hit = true;
        if (explosiveArrow) Owner.Send(Messages.OnHitWithExplosiveArrow);
        Owner.Send(Messages.OnArrowHit);
        BowChallengesManager.IfAny?.NotifyTargetHit(Owner.Name);
        if (DestroyOnHit) Owner.Destroy();
        WorldGame.Instance.YsoldeNPC.Needed().ShowDistanceShot(Owner.Position);
        Judge(isMiss: false);
    }

    protected override void WhenEnabled() => Hit = false;

    protected override void WhenStarted()
    {
        IfNotExplosiveDestroy |= Owner.Name.Contains("Barrel");
        if (Owner.GetBelow<Camera>()?.Owner is { } eye && eye != Owner) (eye.Parent == Owner ? eye : eye.Parent)!.SetActive(false);
    }

    protected override void WhenEntered(Collider other)
    {
        if (Hit) return;
        if (other.Owner.Name.Contains("Explosion")) DestroyTarget(explosiveArrow: true);
        else if (other.Get<Arrow>() is { Used: false } arrow) Meet(arrow);
    }

    void Meet(Arrow arrow)
    {
        var explodes = arrow.ArrowType == Arrow.ArrowTypes.Explosive;
        if (OnlyExplosiveArrow && !explodes)
        {
            if (!IfNotExplosiveDestroy || UsedInBowChallenge) return;
            arrow.OnImpact(Owner.Children is [var first, ..] ? first : Owner);
            Judge(isMiss: true);
            return;
        }
        arrow.OnImpact(Owner);
        if (DestroyArrow && !explodes) arrow.Owner.Destroy();
        DestroyTarget(explodes);
    }

    // A challenge counts, and needs the view free.
    static void Judge(bool isMiss)
    {
        if (!BowChallengesManager.IsRunning) WorldGame.Instance.GenericHUD.ShowArrowNotice(isMiss);
    }
}
