using System.Numerics;
using Engine;
using static Wyrmbinder.UIFishingHUD;

namespace Wyrmbinder;

/// <summary>Drifts while the hero waits, and darts to the side that a fish pulls to. Its clips move its child "BobberTip".</summary>
public sealed class FishingBobber : Component
{
    const float Calm = 1, Darting = 35;

    Vector3 m_kStartPos, m_kGotoPos;
    float m_fTimer, m_fNextActionTime, FastSpeed = Calm;
    FishMarkerDirection m_eDir;

    ClipPlayer m_pAnim => Need<ClipPlayer>();

    /// <summary>Somewhere in this clip a fish bites.</summary>
    public void Splash() => m_pAnim.Play("BobberSplash@");

    /// <summary>Ends its clip, and lies on the water again.</summary>
    public void Settle()
    {
        m_pAnim.Stop();
        m_pAnim.Rewind();
        m_pAnim.Sample();
    }

    public void Retrieve()
    {
        m_eDir = FishMarkerDirection.RETRIEVED;
        m_pAnim.Play("BobberJump@");
    }

    public void Reset()
    {
        (m_eDir, Owner.Position, m_kGotoPos) = (FishMarkerDirection.NONE, m_kStartPos, m_kStartPos);
        Settle();
    }

    public void NextPos()
    {
        if (WorldGame.IfAny is not { CurrentFishingSpot: { } spot, FishingHUD: { } page }) return;
        m_eDir = page.GetFishDir();
        var (least, most) = m_eDir switch
        {
            FishMarkerDirection.RIGHT => (0, 1.6f),
            FishMarkerDirection.LEFT => (-1.6f, 0),
            _ => (-0.6f, 0.6f),
        };
        FastSpeed = m_eDir == FishMarkerDirection.NONE ? Calm : Darting;
        if (FastSpeed == Darting) WatSplash();
        // Right is what the player sees as right, wherever the spot looks.
        m_kGotoPos = m_kStartPos + spot.Owner.DirectionToWorld(new(Chance.Range(least, most), 0, Chance.Range(least, most)));
    }

    public void WatSplash()
    {
        if (Chance.Range(0, 4) != 0) return;
        var size = new Vector3(Chance.Range(0.2f, 1), Chance.Range(0.2f, 1), Chance.Range(0.2f, 1));
        GameAudioManager.Instance.PlaySoundRange("water_splash", 8, Chance.Range(0.45f, 0.9f));
        EffectsManager.Instance.AddWaterSplash(Owner.Position)?.LocalScale = size;
    }

    protected override void WhenEnabled()
    {
        m_kGotoPos = m_kStartPos = Owner.Position;
        NextPos();
    }

    // Or it would drift further with every visit.
    protected override void WhenDisabled() => (m_eDir, Owner.Position) = (FishMarkerDirection.NONE, m_kStartPos);

    protected override void EachFrame()
    {
        if (m_eDir == FishMarkerDirection.RETRIEVED) return;
        if (TimeManager.time - m_fTimer > m_fNextActionTime)
        {
            (m_fTimer, m_fNextActionTime) = (TimeManager.time, FastSpeed == Calm ? Chance.Range(0.4f, 0.8f) : Chance.Range(0.2f, 0.4f));
            NextPos();
        }
        Owner.Position = Vector3.Lerp(Owner.Position, m_kGotoPos, Math.Min(1, TimeManager.deltaTime * 0.06f * FastSpeed));
    }
}
