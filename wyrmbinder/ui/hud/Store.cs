namespace Wyrmbinder;

/// <summary>Where the player is led when he can't pay.</summary>
static class Store
{
    public static bool Exists => UIManager.Instance?.GetPopup("StorePopup") != null;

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
