/*
 * Works only over the world map, whose last clicked door says what is for sale. Enabling the popup
 * takes the name of the door's object as that of the beast, finds the world behind it and fills in
 * picture, texts and price. The beast's name and the world's data are kept from then on, and the
 * buy button goes by them: it leads to the store, or has the map unlock the door, takes the gems
 * and closes the popup.
 */
using Engine;
using static Wyrmbinder.LocalizationsManager;

namespace Wyrmbinder;

/// <summary>Shows what lies behind a locked door of the world map, and opens it for gems.</summary>
public sealed class UIBuyWorldPopup : Component
{
    public UITextField tfTitle = null!, tfText1 = null!, tfText2 = null!, tfText3 = null!, tfRequireConnection = null!;
    public UIBitmapTextField tfCost = null!;
    public SpriteView worldMainSprite = null!;
    /// <summary>Each has the name of its beast in its own.</summary>
    public SpriteName[] worldsSprites = [];

    string currentBeastName = "";
    WorldData worldData;

    static UIWorldMapPage Map => UIManager.Instance.ActivePage.Needed().Need<UIWorldMapPage>();

    protected override void WhenEnabled()
    {
        tfRequireConnection.Show(GetLocaleString("requires_connection"));
        var door = Map.GetLastClickedDoor().Needed().Owner.Name;
        // A door that leads to no known world is shown as the first one.
        SetWorldToBuy(door, (World.Of(door) ?? World.First).Id);
    }

    public void SetWorldToBuy(string beastName, string worldId)
    {
        currentBeastName = beastName.ToLowerInvariant();
        worldData = WyrmbinderDataLoader.Instance.WorldsDataDictionary.GetValueOrDefault("world_" + worldId);
        // The search heeds case, hence the lower-case name. If no picture fits, the one before
        // stays.
        if (Array.Find(worldsSprites, sprite => sprite.Name.Contains(currentBeastName)) is { } picture) worldMainSprite.Sprite = picture;
        tfTitle.Show(GetLocaleString("worldname_" + worldId));
        tfText1.Show(GetLocaleString(currentBeastName + "_unlockworld1"));
        tfText2.Show(GetLocaleString(currentBeastName + "_unlockworld2"));
        tfText3.Show(GetLocaleString(currentBeastName + "_unlockworld3"));
        (tfCost.text, tfCost.color) = ($"x{worldData.price}", Store.PriceColour(GameData.Gems >= worldData.price));
        tfCost.ApplyParameters();
    }

    public void Signal_OnBuyButtonRelease(UIButton button)
    {
        if (!Store.Sells()) return;
        GameAudioManager.Instance.PlaySound("Interface/click");
        if (GameData.Gems < worldData.price)
        {
            // The store opens on top and this popup stays beneath it. With 30 gems and a price of
            // 50 the store is told that 20 are missing.
            Store.Open(UIStorePopup.StoreTypes.Gems, missing: worldData.price - GameData.Gems);
            return;
        }
        Map.Owner.Send(Messages.UnlockWorld, currentBeastName);
        // A door belongs to no world, so its price is not counted as spent in this one.
        GameData.RemoveGems(Math.Max(0, worldData.price), updateGemsSpentCounter: false);
        UIManager.Instance.PopPopup();
    }

    public void Signal_OnCloseButtonRelease(UIButton button)
    {
        GameAudioManager.Instance.PlaySound("Interface/click");
        UIManager.Instance.PopPopup();
    }
}
