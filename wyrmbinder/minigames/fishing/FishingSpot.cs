/*
 * Counts down a spot's catches and, once it is dry, opens it again after enough ticks of waiting.
 * WhenStarted restores both counters; from then on EachFrame either refills a dry spot or passes a
 * tap to Offer, which enables the spot at once or first asks for gold. During a visit UIFishingHUD
 * hangs the fish from the bobber with AddFish, takes it away with RemoveFish and uses up a catch
 * with RemoveChance. RemoveChance and Refill save both counters.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A place where the hero fishes. It has so many catches, and then needs time to fill again. Its name is saved.</summary>
public sealed partial class FishingSpot : Component
{
    public enum FishingSpotDifficulties { EASY, HARD, IMPOSSIBLE }

    const float SECONDS_PER_TICK = 5, Reach = 10;

    public int FishingSpotChances, FishingSpotRespawnTicks;
    /// <summary>Gold for one visit.</summary>
    public int FishingSpotCost;
    public FishingSpotDifficulties FishingSpotDifficulty;
    /// <summary>Seconds after a bite in which the fish can be hooked.</summary>
    public float FishHookTimeWindow;
    public uint Mask;
    /// <summary>They flow more slowly while he fishes.</summary>
    public Material? foamMaterial, riverMaterial;

    SceneObject m_pFishIcon = null!, m_pBobberTip = null!;
    FishingBobber m_pBobber = null!;
    BoxCollider m_pCollider = null!;
    int m_iFishingSpotChances, m_iRespawnTicks;
    float m_fRespawnTimer;
    bool m_bRespawning;

    /// <summary>On the line, or in the hero's hand.</summary>
    public SceneObject? CurrentFishObject { get; private set; }

    /// <summary>A tap on it would be heard now.</summary>
    public bool IsInviting => IsOn && !Enabled && !m_bRespawning && !Tap.IsPaused
        && WorldGame.CanInteractWithWorld && WorldGame.Instance is { Cam.InputEnabled: true } hub && !hub.FishingHUD.IsShown();

    public FishingBobber GetFishingBobber() => m_pBobber;
    public void RetrieveBobber() => m_pBobber.Retrieve();

    /// <summary>What a tap on it does.</summary>
    public void Offer()
    {
        if (!IsInviting) return;
        if (IsPaid) EnableSpot();
        else Bargain.Ask(Owner, LocalizationsManager.GetLocaleString("popup_fishing_spot"), Item.ItemID.Gold, FishingSpotCost,
            yes: nameof(EnableSpot), no: nameof(OnCloseConfirmPopup));
    }

    public void OnCloseConfirmPopup() { }

    public void AddFish(FishData pFish)
    {
        CurrentFishObject = pFish.Owner.Copy(m_pBobberTip.Position, m_pBobberTip.Rotation, under: m_pBobberTip);
        CurrentFishObject.SetLayerBelow(WorldGame.Instance.Owner.Layer);
        (CurrentFishObject.LocalPosition, CurrentFishObject.LocalScale) = (Vector3.Zero, pFish.GetFishSize());
    }

    public void RemoveFish()
    {
        // The fish may hang from the hero's hand by now, so it is reached through this reference
        // and not through the bobber.
        CurrentFishObject.OrNone()?.Destroy();
        CurrentFishObject = null;
    }

    public void RemoveChance()
    {
        m_iFishingSpotChances--;
        // Saved before RunDry starts: when the last catch goes, 0 is stored, and a later
        // WhenStarted finds the spot dry instead of full.
        SaveChances();
        if (m_iFishingSpotChances <= 0) WorldGame.Instance.Start(RunDry());
    }

    protected override void WhenStarted()
    {
        (m_pFishIcon, m_pCollider) = (Owner.Child("FishIcon").Needed(), Need<BoxCollider>());
        (m_pBobber, m_pCamera) = (Owner.GetBelow<FishingBobber>(inactiveToo: true).Needed(),
            Owner.GetBelow<Camera>(inactiveToo: true).Needed());
        m_pBobberTip = m_pBobber.Owner.Child("BobberTip").Needed();
        m_pBobber.Owner.SetActive(false);
        m_pCamera.Owner.SetActive(false);

        LoadLuck();
        m_iRespawnTicks = Load(nameof(m_iRespawnTicks));
        // Without a saved count the spot starts full. A saved 0 is kept, and keeps it closed
        // below.
        m_iFishingSpotChances = Load(nameof(m_iFishingSpotChances), FishingSpotChances);
        SetOpen(m_iFishingSpotChances > 0);
    }

    protected override void EachFrame()
    {
        // Nobody wants a fish in the sky while somebody speaks.
        m_pFishIcon.SetActive(!m_bRespawning && !Enabled && !Attention.IsOn(Sight.Talk | Sight.Scene));
        if (m_bRespawning) Refill();
        else if (IsInviting && Tap.IsOn(Owner, Mask, Reach)) Offer();
    }

    void Refill()
    {
        // The timer starts again from now, so time beyond the 5 seconds is dropped: a gap of 12
        // seconds brings one tick, not two.
        if (TimeManager.time - m_fRespawnTimer < SECONDS_PER_TICK) return;
        m_fRespawnTimer = TimeManager.time;
        // With FishingSpotRespawnTicks at 12, a dry spot needs about 60 seconds. Ticks return to 0
        // here, or the next drought would be too short.
        if (++m_iRespawnTicks >= FishingSpotRespawnTicks)
        {
            (m_iRespawnTicks, m_iFishingSpotChances, lastRareTime) = (0, FishingSpotChances, -1);
            SetOpen(true);
        }
        SaveChances();
    }

    void SetOpen(bool isOpen) => (m_bRespawning, m_pCollider.Enabled) = (!isOpen, isOpen);

    void SaveChances()
    {
        Save(nameof(m_iFishingSpotChances), m_iFishingSpotChances);
        Save(nameof(m_iRespawnTicks), m_iRespawnTicks);
    }

    /// <summary>
    /// The key is the object's name followed by the field's name. Renaming either loses the saved
    /// count, and two spots of one name would share it.
    /// </summary>
    void Save(string key, int value) => DataManager.SetGenericData(Owner.Name + key, value);

    int Load(string key, int otherwise = 0) => DataManager.GetNumber(Owner.Name + key, otherwise);
}
