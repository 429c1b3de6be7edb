using Engine;

namespace Wyrmbinder;

/// <summary>Where the player is led when he can't pay.</summary>
static class Store
{
    public static bool Exists => UIManager.Instance?.GetPopup("StorePopup") != null;

    public static Colour PriceColour(bool canPay) => canPay ? (Colour)0xFFF3D0 : (Colour)0xFF7A6A;

    /// <summary>A button for what he can't pay leads to the store, if there is one.</summary>
    public static UIButton.StateType ButtonState(bool canPay) => canPay || Exists ? UIButton.StateType.Normal : UIButton.StateType.Disabled;

    /// <summary>Without a store he only hears that it can't be had.</summary>
    public static void Open(UIStorePopup.StoreTypes side)
    {
        if (UIManager.Instance is not { } manager) return;
        if (!Exists)
        {
            GameAudioManager.Instance?.PlaySound("Interface/refused", playInPause: true);
            return;
        }
        manager.PushPopup("StorePopup");
        manager.FrontPopup?.Get<UIStorePopup>()?.SetStoreType(side);
    }
}
