using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A wall that gives way to some taps and hides its child "reward". A little bell betrays it to who comes near.</summary>
public sealed class SecretWall : Component
{
    /// <summary>Squares of the distances from which it glitters and is heard.</summary>
    const float Glitters = 5000, Rings = 300;

    public int RequiredTaps;
    /// <summary>Templates: the chips of a tap, and the wall as it comes down.</summary>
    public SceneObject? TapEffect, FallEffect;
    /// <summary>Seconds that the chips are seen.</summary>
    public float EffectDestroyTime;
    public SceneObject Particles = null!;

    SceneObject m_pReward = null!;
    int m_iCurrentTaps;
    float m_fUpdateTimer = -1, nextDingTime = -1;

    protected override void WhenStarted()
    {
        m_pReward = Owner.Child("reward").Needed();
        m_pReward.SetActive(false);
        GameUtils.LoadPersistentStatus(Owner);
        if (Owner.IsActiveSelf) return;

        // Who broke it and went away finds what he left. That remembers by itself whether it was taken.
        PlaceReward();
        Owner.Destroy();
    }

    protected override void EachFrame()
    {
        var now = TimeManager.time;
        if (now - m_fUpdateTimer <= 0.15f) return;
        m_fUpdateTimer = now;

        var square = Tap.SquareToPlayer(Owner);
        Particles.SetActive(square < Glitters);
        if (square >= Rings || now <= nextDingTime || !Attention.IsOn(Sight.Road)) return;
        Ring(volume: 0.3f - 0.001f * square);
        nextDingTime = now + 0.25f + Chance.Range(0, 2.6f);
    }

    public void OnTapSecretWall()
    {
        var aside = new Vector3(Chance.Range(0.01f, 0.05f), Chance.Range(0.01f, 0.05f), Chance.Range(0.01f, 0.05f));
        Effects.AddCachedEffect(Owner.Position + aside, TapEffect, EffectDestroyTime, cache: true, Owner.Rotation);
        Lively.Poke(Owner);
        if (++m_iCurrentTaps >= RequiredTaps) Break();
        GameAudioManager.Instance.PlaySound($"snowball_impact0{Chance.Range(1, 4)}");
    }

    public void PlaceReward()
    {
        m_pReward.SetParent(Owner.Parent);
        m_pReward.SetActive(true);
    }

    void Break()
    {
        PlaceReward();
        AchievementsManager.Instance.AddStep("SecretWall", 1);
        Effects.AddCachedEffect(Owner.Position, FallEffect, 3, cache: false, Owner.Rotation);
        GameAudioManager.Instance.PlaySound("rock_collect");
        Owner.SetActive(false);
        GameUtils.SavePersistentStatus(Owner);
        Owner.Destroy();
    }

    void Ring(float volume)
    {
        var ear = WorldGame.Instance.Cam.Owner;
        var way = Owner.Position - ear.Position;
        GameAudioManager.Instance.PlaySoundRange("little_bell0", 3, volume,
            pan: Vector3.Dot(ear.Right, way) / Math.Max(way.Length(), 0.01f));
    }
}
