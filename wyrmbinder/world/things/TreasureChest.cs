using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A chest that one tap opens for good. What it holds is written on its parent: see <see cref="RewardData"/>.</summary>
public sealed partial class TreasureChest : Component
{
    /// <summary>Squares of the distances from which its model and its outer aura are seen.</summary>
    public const float ACTIVATE_DISTANCE = 8000, PARTICLES_DISTANCE = 1600;

    /// <summary>The layers that a finger feels: where Ysolde has her bow, and elsewhere.</summary>
    public uint SkaeMask, Mask;
    public SceneObject MinimapIcon = null!;
    /// <summary>Its clip opens the lid.</summary>
    public SceneObject gfxMdl = null!;
    /// <summary>Templates: the glow and the aura within reach, and the aura that is seen from afar.</summary>
    public SceneObject? distanceFxPrefab, innerAuraPrefab, outherAuraPrefab;
    public Vector3 distanceEffectPosition, distanceEffectRotation, innerAuraPosition, innerAuraRotation,
        outherAuraPosition, outherAuraRotation;
    public float distanceEffectStartSize = 7;

    Aura glow, innerAura, outerAura;
    RewardData? m_kRewardData;
    uint m_kCurrentMask;
    float m_fUpdateTimer;
    bool m_bOpened, isTappable;
    FarTap farTap;

    public bool IsOpened => m_bOpened;

    ClipPlayer Lid => gfxMdl.Need<ClipPlayer>();

    protected override void WhenCreated()
    {
        m_kCurrentMask = World.Current.HasArchery ? SkaeMask : Mask;
        m_kRewardData = Owner.Parent?.Get<RewardData>();
        if (m_kRewardData == null) Log.Warn($"{Owner.Name} has invalid reward data ! please fix!");
        m_fUpdateTimer = TimeManager.time + 0.1f * Chance.Range(0, 5);
    }

    protected override void WhenStarted()
    {
        m_bOpened = Owner.Was(nameof(m_bOpened));
        if (!m_bOpened) return;
        Lid.SkipToEnd();
        LookEmpty();
    }

    protected override void EachFrame()
    {
        if (m_bOpened || !WorldGame.CanInteractWithWorld) return;
        if (TimeManager.time - m_fUpdateTimer > 0.2f) LookForPlayer();
        if (!isTappable) farTap.Answer(Owner);
        else if (Tap.IsOn(Owner, m_kCurrentMask)) WorldGame.Instance.Start(Open());
    }

    protected override void WhenDisabled()
    {
        isTappable = false;
        Dim();
        // Its clip stops with it, and the lid would stay half open.
        if (m_bOpened) Lid.SkipToEnd();
    }

    void LookForPlayer()
    {
        m_fUpdateTimer = TimeManager.time;
        var square = Tap.SquareToPlayer(Owner);
        isTappable = square <= Tap.COLLECT_DISTANCE * Tap.COLLECT_DISTANCE;
        gfxMdl.SetActive(square <= ACTIVATE_DISTANCE);
        outerAura.Show(square <= PARTICLES_DISTANCE, outherAuraPrefab, Owner, outherAuraPosition, outherAuraRotation);
        innerAura.Show(isTappable, innerAuraPrefab, Owner, innerAuraPosition, innerAuraRotation);
        glow.Show(isTappable, distanceFxPrefab, Owner, distanceEffectPosition, distanceEffectRotation, distanceEffectStartSize);
    }

    void LookEmpty()
    {
        MinimapIcon.Destroy();
        gfxMdl.GetBelow<Lively>(inactiveToo: true).Needed().Enabled = false;
    }

    void Dim()
    {
        glow.Release();
        innerAura.Release();
        outerAura.Release();
    }
}
