using Engine;

namespace Wyrmbinder;

/// <summary>The store: on one side it sells gems, on the other coins.</summary>
public sealed class UIStorePopup : Component
{
    public enum StoreTypes { Gems, Coins }

    public StoreTypes StoreType { get; private set; }

    public void SetStoreType(StoreTypes type) => StoreType = type;
}
