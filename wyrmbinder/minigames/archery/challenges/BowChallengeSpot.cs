using Engine;

namespace Wyrmbinder;

/// <summary>What the player taps to be offered a challenge.</summary>
public sealed class BowChallengeSpot : Component
{
    const float Reach = 10;

    /// <inheritdoc cref="OnTapEvent.Mask"/>
    public uint Mask;
    /// <summary>Whoever hears it shows the offer.</summary>
    public Signal OnChallenge = Signal.CreateVoid();
    public string ChallengeName = "";
    /// <summary>Gold or gems, if it costs anything.</summary>
    public Item.ItemID ChallengeCostType;
    public int ChallengeSpotCost;

    FarTap farTap;

    public void Challenge()
    {
        if (Ysolde.HasBow && WorldGame.Instance.Cam.InputEnabled && !Bargain.IsOpen) OnChallenge.Invoke();
    }

    public void OnCloseConfirmPopup() { }

    protected override void EachFrame()
    {
        if (!WorldGame.CanInteractWithWorld || !Ysolde.HasBow) return;
        farTap.Answer(Owner, Mask, Reach);
        if (Tap.IsOn(Owner, Mask, Reach)) Challenge();
    }
}
