using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>On a minion that throws: sends its one projectile off, and puts the next weapon into its hand.</summary>
public sealed class MinionProjectilesManager : Component
{
    /// <summary>Only the first counts. Left empty, it is the dagger that the world keeps for this side.</summary>
    public MinionProjectile?[] projectiles = [null];
    /// <summary>Where it leaves the hand, and where it flies to: at the hero's chest, if nothing else is said.</summary>
    public SceneObject startTr = null!;
    /// <inheritdoc cref="startTr"/>
    public SceneObject? targetTr;
    /// <summary>What it throws when it is to be finished, if that must fly in another way.</summary>
    public MinionProjectile? qteProjectile;

    /// <summary>The last one.</summary>
    public MinionProjectile? Thrown { get; private set; }

    void OnProjectileThrowRequest()
    {
        projectiles[0] ??= (Need<Character>().IsLeftMinion ? FriselEffects.Instance.leftDagger : FriselEffects.Instance.rightDagger)
            .Needed().Need<MinionProjectile>();
        var target = targetTr ?? GameManager.Instance.playerGO.Need<PlayerFightLogic>().projectile_target_anchor;
        var isInQte = GameplaysManager.Instance.CurrentGameplayType == GameplayTypes.KillQTE;
        var projectile = Thrown = (isInQte ? qteProjectile : null) ?? projectiles[0].Needed();
        Owner.Broadcast(Messages.OnHideMinionWeapon, required: true);
        projectile.Owner.SetActive(true);
        projectile.Throw(startTr, target.Position, isInQte);
    }

    void OnProjectileReloadRequest() => Owner.Broadcast(Messages.OnShowMinionWeapon, required: true);

    protected override void WhenDisabled()
    {
        if (projectiles.Length > 0) projectiles[0].OrNone()?.Owner.SetActive(false);
        qteProjectile.OrNone()?.Owner.SetActive(false);
    }
}
