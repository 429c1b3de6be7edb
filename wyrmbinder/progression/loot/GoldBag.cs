using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A satchel that somebody has lost. Each tap shakes a prize out of it, until it is empty.</summary>
public sealed class GoldBag : Component
{
    /// <summary>Squares of the distances from which its model and its sparkle are seen.</summary>
    public const float ACTIVATE_DISTANCE = 4800, PARTICLE_DISTANCE = 1000;

    static readonly Vector3 particlesPosition = new(-0.025f, 0.16931f, 0), particlesRotation = new(-90, 0, 0);

    /// <summary>How many taps it holds.</summary>
    public int Value;
    /// <summary>Above 0 it comes back, after a time that the settings give.</summary>
    public int RespawnTime;
    public SceneObject GoldBagModel = null!;
    /// <summary>Templates: what sparkles from afar, and the glow within reach.</summary>
    public SceneObject ParticleEffect = null!, distanceFxPrefab = null!;
    public Vector3 distanceEffectRotation;
    public float distanceEffectStartSize = 3;

    Aura sparkle, glow;
    Vector3 m_kStartScale;
    int m_iNumTaps;
    float m_fUpdateTimer, reactivateBagTime = -1;
    bool m_bRespawning;

    /// <summary>All satchels share one model that shows the shaking, where there is one.</summary>
    SceneObject? Shaken => WorldGame.Instance.AnimatedMolds.GetValueOrDefault(Need<Item>().ID);

    protected override void WhenStarted()
    {
        m_kStartScale = GoldBagModel.LocalScale;
        Need<OnTapSignal>().OnTap.AddTarget(Owner, nameof(OnTapGoldBag));
    }

    protected override void EachFrame()
    {
        if (m_bRespawning)
        {
            m_bRespawning = !GoldBagModel.GrowTo(m_kStartScale, Collectable.RESPAWN_ANIMATION_SPEED);
            return;
        }
        var now = TimeManager.time;
        if (reactivateBagTime > 0 ? now > reactivateBagTime : now - m_fUpdateTimer > 0.2f) LookForPlayer(now);
    }

    protected override void WhenDisabled()
    {
        sparkle.Release();
        glow.Release();
        reactivateBagTime = -1;
    }

    public void OnTapGoldBag()
    {
        if (m_bRespawning) return;

        Shake();
        TapPrize.Draw(Owner.Position, 1, goldCountsFor: "GoldBag", lucky: 0);
        EffectsManager.Instance.AddPuff(Owner.Position);
        GameAudioManager.Instance.PlaySound("World/money_rocks");
        if (++m_iNumTaps < Value) return;

        Shaken?.SetActive(false);
        if (RespawnTime > 0) WorldGame.Instance.Start(ComeBack(TapPrize.SecondsToRefill()));
        Owner.SetActive(false);
    }

    void LookForPlayer(float now)
    {
        (m_fUpdateTimer, reactivateBagTime) = (now, -1);
        var square = Tap.SquareToPlayer(Owner);
        var isInReach = square <= Tap.COLLECT_DISTANCE * Tap.COLLECT_DISTANCE;
        GoldBagModel.SetActive(square <= ACTIVATE_DISTANCE);
        sparkle.Show(square <= PARTICLE_DISTANCE, ParticleEffect, Owner, particlesPosition, particlesRotation);
        glow.Show(isInReach, distanceFxPrefab, Owner, default, distanceEffectRotation, distanceEffectStartSize);
        Need<Collider>().Enabled = isInReach;
    }

    void Shake()
    {
        Lively.Poke(Owner);
        if (Shaken is not { } shaken) return;
        var model = GoldBagModel;
        shaken.SetActive(false);
        (shaken.Position, shaken.Rotation, shaken.LocalScale) = (model.Position, model.Rotation, model.LocalScale);
        shaken.SetActive(true);
        model.SetActive(false);
        reactivateBagTime = TimeManager.time + 0.15f;
    }

    IEnumerator<Wait> ComeBack(int seconds)
    {
        yield return Wait.Seconds(seconds);
        (m_bRespawning, m_iNumTaps) = (true, 0);
        Owner.Sprout(GoldBagModel);
    }
}
