using Engine;

namespace Wyrmbinder;

/// <summary>The parts of one offer in the store. It has those that it needs.</summary>
public sealed class UIStoreButton : Component
{
    public UITextField tfTitle = null!;
    public UITextField? tfDescription;
    public UIBitmapTextField? tfPrice, tfQuantity, tfIconText;
    public UIButton btBuy = null!;
    public SceneObject? activeCheck, bestValueBadge;
    /// <summary>Pales when there is nothing to be had here.</summary>
    public UINineSlice BG = null!;

    public void ShowPrice(int gems)
    {
        if (tfPrice == null) return;
        (tfPrice.text, tfPrice.color) = ($"x{gems}", Store.PriceColour(GameData.Gems >= gems));
        tfPrice.ApplyParameters();
    }
}
