/*
 * Builds two popups for the world map, the offer of a locked world and the notice of a new one. In
 * both, the component and its buttons are made first, the layout then fills the component's text
 * fields through out arguments, and the release events are hooked up last, because they need the
 * finished popup as their target. Neither pauses the game.
 */
using Engine;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>What is said on the world map: who waits behind a locked door and what it costs, and that a new door has come.</summary>
public static class BuyWorldPage
{
    public static SceneObject Create()
    {
        // Worlds without a picture are left out, so a position in this array need not be the
        // world's position in World.All.
        var offer = new UIBuyWorldPopup { worldsSprites = [.. World.All.Select(static world => world.Picture).OfType<SpriteName>()] };
        var (buy, close, beast) = (new UIButton(), new UIButton(), Picture("Beast", BeastPictures.Kelmar, 2.3f));
        // Kelmar is only the first picture; the popup holds its view and can show another beast in
        // the same place.
        offer.worldMainSprite = beast.GetBelow<SpriteView>()!;
        var popup = Overlay("BuyWorldPopup", offer, Window("AnimatedObj", out offer.tfTitle, close,
            Row("World",
                Stack("Picture", PopupParts.Rays(default, 3, Skin.Gold.WithAlpha(0.6f)), beast).Centred(),
                Paper("Teaser", Promise(out offer.tfText1), Promise(out offer.tfText2), Promise(out offer.tfText3)).Gap(0.16f).Grows()).Gap(0.2f),
            Row("Deal", MainButton("btBuy", buy, Label("Text", "unlock", 28), Picture("Icon", Icons.Gem, 0.4f),
                Number("tfCost", out offer.tfCost, 0.3f))
                .Silent().AtLeast(2.8f, 0.66f)),
            Line("tfRequireConnection", out offer.tfRequireConnection, 16, 0x9FB0D8)).Wide(7), pausesGame: false);
        // Methods are called by name on the popup's object, which carries the offer; nameof keeps
        // the names right when they are renamed.
        buy.onReleaseEvent.Add(popup, nameof(offer.Signal_OnBuyButtonRelease));
        close.onReleaseEvent.Add(popup, nameof(offer.Signal_OnCloseButtonRelease));
        return popup;
    }

    public static SceneObject UpdateNotice()
    {
        var (notice, confirm) = (new UIUpdateNoticePopup(), new UIButton());
        var popup = Overlay("UpdateNoticePopup", notice, Panel("AnimatedObj",
            Heading("TitleText", out notice.TitleText, 32),
            Paper("Paper", Paragraph("InfoText", out notice.InfoText, 24, Skin.Ink)),
            MainButton("ConfirmButton", confirm, Line("ConfirmText", out notice.ConfirmText)).AsBack().Silent()).Wide(5.4f), pausesGame: false);
        confirm.onReleaseEvent.Add(popup, nameof(notice.OnConfirmClick));
        return popup;
    }

    static SceneObject Promise(out UITextField text) =>
        Row("Promise", Picture("Star", Cups.Star, 0.3f), Paragraph("Text", out text, 23, Skin.Ink).Left().Grows()).Centred();
}
