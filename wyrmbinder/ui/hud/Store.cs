namespace Wyrmbinder;

/// <summary>Where the player is led when he can't pay.</summary>
static class Store
{
    public static void Open(UIStorePopup.StoreTypes side)
    {
        if (UIManager.Instance is not { } manager) return;
        manager.PushPopup("StorePopup");
        manager.FrontPopup?.Get<UIStorePopup>()?.SetStoreType(side);
    }
}
