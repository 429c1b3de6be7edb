using System.Numerics;
using Engine;
using static Wyrmbinder.PlayerFightLogic;

namespace Wyrmbinder;

/// <summary>On each beast and minion: sparks where it is hit, traces of its claws, and a flash of its whole body.</summary>
public sealed class BeastEffects : Component
{
    const float flashHitEffectDuration = 0.07f;
    // Above 1, so that dark fur lights up; warm, so that white fur shows against the snow.
    static readonly Colour struck = new(2.2f, 1.5f, 1.2f);

    /// <summary>Where the hero's blows land, about the height of its chest.</summary>
    public SceneObject beastTr = null!;
    public Vector3 hitOffset;
    /// <summary>Of its own, if it has others than the rest of the world: sparks, and what flies up where it strikes the ground.</summary>
    public SceneObject? FX_Hit02, FX_CriticalHit, attackEffect1;
    /// <summary>No two hits are at the same place.</summary>
    public float hitEffectHeightOffsetMin = -0.2f, hitEffectHeightOffsetMax = 0.3f,
        hitEffectLateralOffset = 0.25f, hitEffectForwardOffset = 0.2f;
    /// <summary>On its hands, with particles that are born only during a blow.</summary>
    public SceneObject? BeastTrailEffectRH, BeastTrailEffectLH;

    List<ModelView> body = [];
    Colour[] colours = [];
    float flashHitEffectStartTime = -1;

    protected override void WhenStarted()
    {
        body = Owner.GetAllBelow<ModelView>(inactiveToo: true);
        colours = [.. body.Select(static b => b.Tint)];
    }

    protected override void EachFrame()
    {
        if (flashHitEffectStartTime > 0 && TimeManager.time - flashHitEffectStartTime > flashHitEffectDuration) OnStopBeastFlashEffect();
    }

    void EnableHandTrail(Character character)
    {
        if (character.CurrentMove is not AttackMoveData move) return;
        var (direction, isBoth) = (move.hitDirection, move.hitDirection == HitDirections.CenterCenter);
        Emit(BeastTrailEffectRH, isBoth || direction == HitDirections.CenterRight != move.isReverse);
        Emit(BeastTrailEffectLH, isBoth || direction == HitDirections.CenterLeft != move.isReverse);
    }

    void DisableHandTrail()
    {
        Emit(BeastTrailEffectRH, false);
        Emit(BeastTrailEffectLH, false);
    }

    static void Emit(SceneObject? trail, bool emits)
    {
        if (trail == null) return;
        trail.SetActive(true);
        foreach (var particles in trail.GetAllBelow<Particles>()) particles.Emits = emits;
    }

    void OnBeastHit(BeastFightLogic.MsgInfo hit)
    {
        var effects = EffectsManager.Instance;
        var isCharged = hit.PowerChargeLevel > 0;
        if (isCharged || hit.IsCritical) effects.OnCriticalFlash();
        if (isCharged) Effects.AddCachedEffect(beastTr.Position, effects.FX_ChargedHit, 1.2f, cache: true);
        else Effects.AddCachedEffect(beastTr.Position + beastTr.DirectionToWorld(hitOffset)
            + Vector3.TransformNormal(Jitter(), Owner.ToWorld),
            hit.IsCritical ? FX_CriticalHit ?? effects.FX_CriticalHit : FX_Hit02 ?? effects.FX_Hit02, 1.2f, cache: true);
    }

    Vector3 Jitter() => new(
        Chance.Range(-hitEffectLateralOffset, hitEffectLateralOffset),
        Chance.Range(hitEffectHeightOffsetMin, hitEffectHeightOffsetMax),
        hitEffectForwardOffset);

    void OnBeastAttackEffect(AttackMoveData move) => Burst(move.effectLocalOffset, 2.25f);

    void OnBeastAttackbeingBlockedEffect(AttackMoveData move) => Burst(move.beingBlockedEffectOffset, 2.5f);

    void Burst(Vector3 offset, float seconds) =>
        Effects.AddCachedEffect(Owner.PointToWorld(offset), attackEffect1 ?? EffectsManager.Instance.Fx_Ground_Smash, seconds, cache: true);

    void OnStartBeastFlashEffect()
    {
        flashHitEffectStartTime = TimeManager.time;
        foreach (var part in body) part.Tint = struck;
    }

    void OnStopBeastFlashEffect()
    {
        flashHitEffectStartTime = -1;
        for (var i = 0; i < body.Count; i++) body[i].Tint = colours[i];
    }
}
