using System.Numerics;
using Engine;
using static Wyrmbinder.PlayerFightLogic;

namespace Wyrmbinder;

/// <summary>A ball of snow or ice: it lies in the beast's hand, flies at the hero ever faster, and bursts or is cut in two.</summary>
public sealed class BeastProjectile : Component
{
    const float LongestFlight = 5, FallsApart = 1.75f;

    public float speed = 6, acc = 2.5f, maxSpeed = 12;
    public SceneObject gfxMdl = null!;
    public SceneObject handAnchor = null!, beastGO = null!;
    /// <summary>Where it leaves the hand: a direct child of the beast.</summary>
    public SceneObject startAnchor = null!;
    /// <summary>Only ice has halves.</summary>
    public SceneObject? leftHalf, rightHalf;

    SceneObject battleGO = null!;
    Vector3 throwDir, leftOriginalPos, rightOriginalPos;
    float currentSpeed, throwStartTime = -1, divideStartTime = -1;

    /// <summary>It is not on its way.</summary>
    public bool IsFree => throwStartTime < 0 && divideStartTime < 0;

    static float Now => TimeManager.time;

    protected override void WhenCreated() =>
        (battleGO, leftOriginalPos, rightOriginalPos) =
            (Owner.Parent.Needed(), leftHalf?.LocalPosition ?? default, rightHalf?.LocalPosition ?? default);

    void OnAttachToBeast()
    {
        throwStartTime = divideStartTime = -1;
        Owner.SetParent(handAnchor);
        Owner.LocalPosition = default;
        leftHalf?.LocalPosition = leftOriginalPos;
        rightHalf?.LocalPosition = rightOriginalPos;
        Need<Collider>().Enabled = true;
        gfxMdl.SetActive(true);
    }

    /// <param name="targetOffset">From the hero's chest, in the world.</param>
    /// <param name="startLocalOffset">From where it usually starts, as the beast sees it.</param>
    public void OnStartThrow(Vector3 targetOffset, Vector3 startLocalOffset)
    {
        var chest = GameManager.Instance.playerGO.Need<PlayerFightLogic>().projectile_target_anchor;
        gfxMdl.SetActive(true);
        Owner.SetParent(battleGO);
        Owner.Position = beastGO.PointToWorld(startAnchor.LocalPosition + startLocalOffset);
        (throwDir, currentSpeed, throwStartTime) = (Vector3.Normalize(chest.Position + targetOffset - Owner.Position), speed, Now);
    }

    public void PutAway()
    {
        throwStartTime = divideStartTime = -1;
        Owner.SetActive(false);
    }

    void OnDoubleSpeed() => currentSpeed *= 2;
    void OnDisableCollider() => Need<Collider>().Enabled = false;

    protected override void EachFrame()
    {
        if (throwStartTime >= 0) Fly(TimeManager.deltaTime);
        else if (divideStartTime >= 0) Divide(Now - divideStartTime, TimeManager.deltaTime);
    }

    void Fly(float seconds)
    {
        currentSpeed = Math.Min(currentSpeed + acc * seconds, GameplaysManager.Instance.IsFakeCutscene ? 2 * maxSpeed : maxSpeed);
        Owner.Position += throwDir * currentSpeed * seconds;
        Owner.Rotation = Angles.Look(throwDir);
        if (Now - throwStartTime > LongestFlight) PutAway();
    }

    protected override void WhenEntered(Collider other)
    {
        if (throwStartTime < 0 || !other.Owner.Name.Contains("player_projectiles_collider")) return;
        battleGO.Send(Messages.OnProjectileHit, leftHalf != null);
        Puff(Owner.Position);
        PutAway();
    }

    void OnBeingCut()
    {
        Puff(Owner.Position + Vector3.UnitY * 0.25f);
        (throwStartTime, divideStartTime) = (-1, Now);
        // About its way, which is the same to the hero wherever in the world they fight.
        Owner.TurnAround(Owner.Position, throwDir, battleGO.Need<BattleData>().CurrentQteRequest switch
        {
            PlayerAttackTypes.leftToRight or PlayerAttackTypes.rightToLeft => 90,
            PlayerAttackTypes.leftToUp or PlayerAttackTypes.rightToUp or PlayerAttackTypes.rightToDown => 45,
            PlayerAttackTypes.leftToDown => -45,
            _ => 0,
        });
    }

    void Divide(float since, float seconds)
    {
        var (apart, up) = (seconds * Math.Max(0, 1.4f - since * since), Vector3.UnitY * seconds * (2.75f - 6 * since * since));
        leftHalf?.Position += up - leftHalf.Right * apart;
        rightHalf?.Position += up + rightHalf.Right * apart;
        if (since > FallsApart) PutAway();
    }

    static void Puff(Vector3 at) => Effects.AddCachedEffect(at, EffectsManager.Instance.Fx_Snow_puff, 2.6f, true);
}
