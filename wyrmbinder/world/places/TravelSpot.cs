using Engine;

namespace Wyrmbinder;

/// <summary>A place from where one can travel. A tap on it asks first.</summary>
public sealed class TravelSpot : Component
{
    const float Reach = 15;

    FarTap farTap;

    public string TP_Destination = "";
    /// <summary>Gold or gems, and how many.</summary>
    public Item.ItemID TravelCostType = Item.ItemID.Gold;
    /// <inheritdoc cref="TravelCostType"/>
    public int TravelSpotCost;
    /// <inheritdoc cref="OnTapEvent.Mask"/>
    public uint Mask;
    public Signal OnTravel = Signal.CreateVoid();
    /// <summary>Shows the journey when it is made for the first time, and ends where it goes.</summary>
    public Cutscene? Voyage;

    public string DestinationName { get; private set; } = "";

    bool CanAsk => WorldGame.CanInteractWithWorld && WorldGame.Instance.Cam.InputEnabled && !WorldGame.IsFading && !Bargain.IsOpen;

    /// <summary>Whether he would like to travel. Somebody who steps on board is asked, too.</summary>
    public void Ask()
    {
        if (!CanAsk) return;
        DestinationName = LocalizationsManager.GetLocaleString("destination_" + TP_Destination);
        var (before, after) = (LocalizationsManager.GetLocaleString("popup_travel_spot_prefix"),
            LocalizationsManager.GetLocaleString("popup_travel_spot_postfix"));
        var text = $"{before} {DestinationName}{after}";
        // No coin stands beside what costs none.
        var currency = TravelSpotCost > 0 ? TravelCostType : Item.ItemID.None;
        Bargain.Ask(Owner, text, currency, TravelSpotCost, yes: nameof(Travel), no: nameof(OnCloseConfirmPopup));
    }

    protected override void EachFrame()
    {
        if (!CanAsk) return;
        farTap.Answer(Owner, Mask, Reach);
        if (Tap.IsOn(Owner, Mask, Reach)) Ask();
    }

    void Travel()
    {
        if (!Store.Pay(TravelCostType, TravelSpotCost)) return;
        Bargain.Close();
        if (Voyage == null) Arrive();
        else CutscenesManager.Instance.PlayCutscene(Voyage);
        Voyage = null;
        OnTravel.Invoke();
    }

    /// <summary>He is there at once.</summary>
    public void Arrive() => Teleporter.Instance.Teleport(TP_Destination, 0.5f, 0.6f, 1);

    void OnCloseConfirmPopup() { }
}
