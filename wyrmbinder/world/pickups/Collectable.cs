using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Something that is picked up with a tap or a few. It is seen from afar, glitters from nearer, and glows within reach.</summary>
public partial class Collectable : Component
{
    /// <summary>Squares of the distances from which its model and its particles are seen.</summary>
    public const float ACTIVATE_DISTANCE = 4800, PARTICLE_DISTANCE = 1200;
    public const float COLLECT_DISTANCE = Tap.COLLECT_DISTANCE, RESPAWN_ANIMATION_SPEED = 1.5f;

    const float BetweenLooks = 0.2f, BetweenPickUps = 0.1f;

    protected static readonly Vector3 Upwards = new(-90, 0, 0);

    // One touch takes one thing.
    static float ms_GlobalUpdateTimer;

    public int NumTaps;
    /// <summary>Above 0 it grows again, after a time that the settings give.</summary>
    public int RespawnTime;
    /// <inheritdoc cref="OnTapEvent.Mask"/>
    public uint Mask;
    /// <summary>It can be taken during this quest only.</summary>
    public Quest? OnlyOnQuest;
    public string CollectSound = "";
    /// <summary>Without one it is the child "model".</summary>
    public SceneObject? gfxMdl;
    /// <summary>Seconds for which what bursts at a tap stays hidden.</summary>
    public float reactivateGfxMdlCollectDelay = -1;
    /// <summary>Templates: what a tap shows, what glitters from afar, and the glow within reach.</summary>
    public SceneObject? TapEffect, ParticleEffect, distanceFxPrefab;
    public Vector3 particlesPosition, particlesRotation, distanceEffectPosition, distanceEffectRotation;
    public float distanceEffectStartSize = 2.2f;

    Aura particles, glow;
    Vector3 startScale;
    float m_fUpdateTimer, reactivateGfxMdlCollectTimer = -1;
    bool m_bRespawning, glitters, isInReach;
    FarTap farTap;

    static Collectable() => Game.Forgotten += static () => ms_GlobalUpdateTimer = 0;

    SceneObject Model => gfxMdl ??= Owner.Child("model").Needed();

    bool IsWanted => OnlyOnQuest == null || QuestManager.Instance.IsActive(OnlyOnQuest);

    protected override void WhenCreated()
    {
        startScale = Model.LocalScale;
        m_fUpdateTimer = TimeManager.time + Chance.Range(0, 0.15f);
        GameUtils.LoadPersistentStatus(Owner);
    }

    protected override void EachFrame()
    {
        if (m_bRespawning) Regrow();
        else if (!WorldGame.CanInteractWithWorld) Dim();
        else if (reactivateGfxMdlCollectTimer > 0) reactivateGfxMdlCollectTimer -= Time.Delta;
        else
        {
            var now = TimeManager.time;
            if (now - m_fUpdateTimer > BetweenLooks) LookForPlayer(now);
            if (glitters && !isInReach) farTap.Answer(Owner);
            if (!isInReach || MathF.Abs(now - ms_GlobalUpdateTimer) <= BetweenPickUps || !Tap.IsOn(Owner, Mask) || !IsWanted) return;
            ms_GlobalUpdateTimer = now;
            Collect(now);
        }
    }

    protected override void WhenDisabled() => Dim();

    /// <summary>It looks for the player in its next frame.</summary>
    protected void LookAtOnce() => m_fUpdateTimer = -1;

    /// <summary>Says where the particles rise from and where the glow lies, as seen from the middle of the thing.</summary>
    protected void PlaceEffects(float particlesAt, Vector3 glowAt, float? glowSize = null)
    {
        (particlesPosition, particlesRotation) = (new(0, particlesAt, 0), Upwards);
        (distanceEffectPosition, distanceEffectRotation) = (glowAt, default);
        distanceEffectStartSize = glowSize ?? distanceEffectStartSize;
    }

    void LookForPlayer(float now)
    {
        m_fUpdateTimer = now;
        var square = Tap.SquareToPlayer(Owner);
        glitters = square <= PARTICLE_DISTANCE && IsWanted;
        isInReach = glitters && square <= COLLECT_DISTANCE * COLLECT_DISTANCE;
        Model.SetActive(square <= ACTIVATE_DISTANCE);
        particles.Show(glitters, ParticleEffect, Owner, particlesPosition, particlesRotation);
        glow.Show(isInReach, distanceFxPrefab, Owner, distanceEffectPosition, distanceEffectRotation, distanceEffectStartSize);
        Need<Collider>().Enabled = isInReach;
    }

    void Dim()
    {
        glitters = isInReach = false;
        particles.Release();
        glow.Release();
    }

    void Regrow() => m_bRespawning = !Model.GrowTo(startScale, RESPAWN_ANIMATION_SPEED);

    IEnumerator<Wait> ReactivateAfter(int seconds)
    {
        yield return Wait.Seconds(seconds);
        if (Owner.IsDestroyed)
        {
            Log.Warn($"Collectable reactivate empty go {Owner.Name}");
            yield break;
        }
        (m_bRespawning, m_iCurrentTaps) = (true, 0);
        Owner.Sprout(Model);
    }
}
