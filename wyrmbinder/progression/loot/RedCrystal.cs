using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A crystal that some taps shatter. A prize or two fly out of it, and it grows again.</summary>
public sealed class RedCrystal : Component, IGoal
{
    /// <summary>The square of the distance from which it is seen.</summary>
    public const float ACTIVATE_DISTANCE = 4800;

    /// <summary>The taps that it takes.</summary>
    public int maxEnergy = 3;
    public string tapSound = "", brokeSound = "";
    /// <summary>Templates: what a tap shows, and the glow within reach.</summary>
    public SceneObject TapEffect = null!, distanceFxPrefab = null!;
    public Vector3 distanceEffectPosition, distanceEffectRotation;
    public float distanceEffectStartSize = 2.2f;

    Aura glow;
    int energy;
    float m_fUpdateTimer;

    /// <summary>The fragments that it has borrowed.</summary>
    internal RedCrystalBroken? redCrystalBroken;

    /// <summary>Until it has grown again.</summary>
    public bool IsBroken => energy <= 0;

    bool IGoal.IsOver => IsBroken;

    public void DestroyCrystal()
    {
        if (IsBroken) return;
        Effects.AddCachedEffect(Owner.Position, TapEffect, 1, cache: false);
        energy--;
        GameAudioManager.Instance.PlaySound(IsBroken ? brokeSound : tapSound);
        if (IsBroken) Shatter();
    }

    public void PrepareMoldReward(bool isAnimated) => TapPrize.DrawWithExperience(Owner.Position, 1, isAnimated);

    protected override void WhenCreated() => energy = maxEnergy;
    protected override void WhenStarted() => Need<OnTapEvent>().PlayerDistance = Collectable.COLLECT_DISTANCE;
    protected override void WhenDisabled() => glow.Release();

    protected override void EachFrame()
    {
        if (TimeManager.time - m_fUpdateTimer <= 0.2f) return;
        m_fUpdateTimer = TimeManager.time;
        // Broken it must not take the taps that are meant for what lies behind it, but the one that broke it goes no further.
        var isSeen = !IsBroken && Tap.SquareToPlayer(Owner) <= ACTIVATE_DISTANCE;
        Need<ModelView>().Enabled = Need<Collider>().Enabled = isSeen;
        var isInReach = isSeen && Tap.IsPlayerNear(Owner, Collectable.COLLECT_DISTANCE);
        glow.Show(isInReach, distanceFxPrefab, Owner, distanceEffectPosition, distanceEffectRotation, distanceEffectStartSize);
    }

    void Shatter()
    {
        glow.Release();
        AchievementsManager.Instance.AddStep("DestroyRedCrystals", 1);
        QuestManager.Instance.Notify(Messages.CollectItem, Item.ItemID.RedCrystal, false);
        Need<ModelView>().Enabled = false;
        RedCrystalsManager.Instance.SpawnFromPool().Broke(this);

        WorldGame.Instance.Start(GrowAgain(TapPrize.SecondsToRefill()));
        WorldGame.Instance.Start(PayAfter(0.1f));
        if (Chance.Range(0, 3) == 0) WorldGame.Instance.Start(PayAfter(0.26f));
    }

    IEnumerator<Wait> PayAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        PrepareMoldReward(isAnimated: true);
    }

    IEnumerator<Wait> GrowAgain(int seconds)
    {
        yield return Wait.Seconds(seconds);
        energy = maxEnergy;
        Need<ModelView>().Enabled = true;
        redCrystalBroken?.OnRedCrystalRespawn();
    }
}
