using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>The hero's gear and his artifacts, under four tabs.</summary>
public static class EquipmentPage
{
    const float BodyHigh = 3 * ArtifactRow.High + 0.12f;

    // The offer lies over the lists, and nothing at all is pressed while an effect plays.
    const int OfferLayer = 20, BlockerLayer = 30;

    static readonly ObjectClip nods = new("Nods", length: 1, Wrap.Loop)
    {
        ["Sprite"] = { Position = { { 0, default }, { 0.5f, new(0, 0.05f, 0), Ease.InOut }, { 1, default, Ease.InOut } } },
    };

    public static SceneObject Create()
    {
        var (page, close) = (new UIEquipmentPopup { ArtifactItemPrefab = ArtifactRow.Create() }, new UIButton());
        var window = Window("Menu", out page.tfEquipmentPopupTitle, close).Wide(8.1f).Gap(0.07f).Padded(0.22f, 0.25f);
        window.Child("btClose")!.Add(new UIButtonKey { Key = Controls.Gear });
        var popup = Popup("EquipmentPopup", UIRoot.EQUIPMENT_POPUP_PRIORITY, page, window);
        window.Holding(
            Tabs(page),
            Stack("Body",
                GearCards.Create(page).As(out page.MenuEquip),
                Artifacts("Amulets", out page.AmuletsScroller).As(out page.MenuAmulets),
                Artifacts("Runes", out page.RunesScroller).As(out page.MenuRunes),
                Artifacts("Emblems", out page.EmblemsScroller).As(out page.MenuEmblems),
                Arrow("ArrowMoreUp", 1).As(out page.ArrowMoreUp),
                Arrow("ArrowMoreDown", -1).As(out page.ArrowMoreDown)).High(BodyHigh),
            Row("Footer",
                Heading("tfLevel", out page.tfLevel, 22), Line("tfTitle", out page.tfTitle, 20, ArtifactParts.Faint), Space(), ArtifactParts.Purse())
                .Gap(0.2f).Padded(0.12f, 0));
        popup.Add([
            Offer().As(out page.ArtifactUpgradeMenu),
            ArtifactParts.Burst("ArtifactUpgradeEffect", Skin.Gold).As(out page.ArtifactUpgradeEffect),
            ArtifactParts.Burst("ArtifactRevealEffect", ArtifactParts.Pieces).As(out page.ArtifactRevealEffect),
            page.BlockerButton = new("BlockerButton", active: false) { new FlatCollider { Size = Skin.WholeScreen.AsVector2() }, new UIButton { inputLayer = BlockerLayer } },
        ]);
        close.onReleaseEvent.Add(popup, nameof(page.Signal_OnCloseRelease));
        var shown = popup.Get<UIPopup>()!;
        shown.onShow.Add(popup, nameof(page.OnShow));
        shown.onRemoveFromStack.Add(popup, nameof(page.OnClosed));
        return popup;
    }

    /// <summary>The button of the world's page, with a badge for when something can be paid.</summary>
    public static SceneObject WorldButton(UIWorldHUD hud, Vector3 at, float size)
    {
        hud.EquipmentButton = Calls(hud.Owner, nameof(hud.OpenEquipmentMenu));
        hud.EquipmentReminder = new("EquipmentReminder", at: new(-0.36f * size, 0.34f * size, 5 * Skin.Above), active: false, scale: new(0.36f))
        {
            new SpriteView(Frames.LitRedButton), new ClipPlayer(nods) { StartsByItself = true },
            new SceneObject("Sprite") { new SceneObject("Arrow", at: new(0, 0, Skin.Above), scale: new(1.2f)) { new SpriteView(GearPictures.Up) } },
        };
        var button = Skin.RoundButton("EquipButton", at, GearPictures.Sign, size, button: hud.EquipmentButton, sound: null)
            .WithKey(Controls.Gear).Named("inventory");
        button.Add(hud.EquipmentReminder);
        return button;
    }

    static SceneObject Tabs(UIEquipmentPopup page)
    {
        return Row("Tabs",
            Tab("equipment", GearPictures.Armour, nameof(page.Signal_ShowEquipMenu), out page.EquipTabButton, out page.EquipTabButtonDisabled),
            Row("TabButtonsArtifacts",
                Tab("amulets", AmuletPictures.Life, nameof(page.Signal_ShowAmuletsMenu), out page.AmuletsTabButton, out page.AmuletsTabButtonDisabled),
                Tab("runes", RunePictures.Ice, nameof(page.Signal_ShowRunesMenu), out page.RunesTabButton, out page.RunesTabButtonDisabled),
                Tab("emblems", ArtifactPictures.Wolf, nameof(page.Signal_ShowEmblemsMenu), out page.EmblemsTabButton, out page.EmblemsTabButtonDisabled))
                .Gap(0.05f).Grows(2.8f).As(out page.TabButtonsArtifacts),
            Tile("TabButtonsArtifactsGhost",
                Picture("Sign", GearPictures.Padlock, 0.32f, ArtifactParts.Faint), Label("Text", "artifacts_locked", 20, ArtifactParts.Faint))
                .Gap(0.1f).Padded(0.16f, 0.04f).Grows(2.8f).As(out page.TabButtonsArtifactsGhost)).Gap(0.05f).Padded(0.1f, 0);

        SceneObject Tab(string key, Portrait sign, string handler, out SceneObject chosen, out SceneObject other) => Stack(key,
            RedButton("Chosen", new(), Picture("Sign", sign, 0.4f), Label("Text", key, 20)).Padded(0.12f, 0.04f).Silent().As(out chosen),
            Button("Other", Calls(page.Owner, handler), Picture("Sign", sign, 0.4f), Label("Text", key, 20)).Padded(0.12f, 0.04f).Silent().As(out other)).Grows();
    }

    static SceneObject Artifacts(string name, out UIScroller scroller)
    {
        var menu = List(name, out var list).Hidden();
        (list.Snaps, scroller) = (true, list.Get<UIScroller>()!);
        return menu;
    }

    static SceneObject Arrow(string name, float up)
    {
        var arrow = Picture(name, GearPictures.Up, 0.26f, Skin.Gold).Having(new ClipPlayer(nods) { StartsByItself = true });
        arrow.LocalAngles = new(0, 0, up > 0 ? 0 : 180);
        return arrow.Pinned(0, up, new(0, -0.04f * up)).Hidden();
    }

    static SceneObject Offer()
    {
        var menu = new UIArtifactUpgradeMenu();
        var offer = new SceneObject("ArtifactUpgradeMenu", at: new(0, 0, -0.9f), active: false) { menu };
        var veil = PopupParts.BlockButton().OnLayer(OfferLayer);
        veil.LocalPosition = new(0, 0, 0.05f);
        offer.Add(veil);
        offer.Add(Panel("Menu",
            Heading("Title", out menu.ArtifactTitleText, 30),
            ArtifactParts.Likeness(out menu.ArtifactIcons, 1.7f),
            Paper("Paper", Paragraph("Info", out menu.ArtifactInfoText, 24, Skin.Ink)),
            Row("Buttons",
                MainButton("btBuy", Calls(offer, nameof(menu.OnBuyClick)),
                    Picture("Gem", Icons.Gem, 0.4f), Number("Price", out menu.GemAmountText, 0.28f, ArtifactParts.Gems)).Grows(),
                Button("btCancel", Calls(offer, nameof(menu.OnCancelClick)), Label("Text", "not_now")).AsBack().Silent().Grows()))
            .Wide(4.6f).Gap(0.14f).Having(PopupParts.PopsIn()).OnLayer(OfferLayer + 1));
        return offer;
    }
}
