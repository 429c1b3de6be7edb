/*
 * Builds the store popup: three tabs over three sections that share one place, and the player's
 * purse below. Create makes the UIStorePopup and its tab buttons first, since the sections take
 * the store as their owner and fill its fields, and at the end wires showing, closing and changing
 * section to the store's methods. Every offer is a UIStoreButton: Card or the helper tile fills
 * its texts, Price makes the button for those that cost gems, and Offering ties it to its tile.
 * Amounts and prices are left empty here.
 */
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Boxes;
using static Wyrmbinder.UIStorePopup;

namespace Content;

/// <summary>The store. Nothing is sold for money, so its first tab tells where gems are found.</summary>
public static class StorePage
{
    static readonly Colour gold = 0xFFE08A, gems = 0x9EEBFF;

    public static SceneObject Create()
    {
        // The close button starts with no handler, because the window needs it before the popup
        // that will answer it exists.
        var (store, close) = (new UIStorePopup { ToggleButtons = [new(), new(), new()], SectionsToggle = new() }, new UIButton());
        // The first tab has to match the section that starts visible: Gold and Helpers return
        // theirs hidden, Gems doesn't.
        store.SectionsToggle.firstActive = store.ToggleButtons[0];
        var window = Window("AnimatedObj", out store.tfPopupTitle, close,
            Row("Tabs",
                Tab("Tab1", store.ToggleButtons[0], Icons.Gem, "store_gems"),
                Tab("Tab2", store.ToggleButtons[1], Icons.Coin, "item_gold"),
                Tab("Tab3", store.ToggleButtons[2], Wares.Helpers[2], "store_helpers")).Padded(0.1f, 0.06f).Having(store.SectionsToggle),
            Stack("Sections", Gems(store), Gold(store), Helpers(store)).High(3.7f),
            Purse(store)).Wide(8);
        store.BlackBg = new("BlackBg", at: new(0, 0, 0.45f), scale: Skin.WholeScreen) { new SpriteView(Sprite.White) { Colour = new(0, 0, 0, 0.6f) } };

        // From here on the order counts: the handlers below need the popup as target, and onShow
        // sits on the UIPopup that Overlay puts there.
        var popup = Overlay("StorePopup", store, window);
        popup.Add(store.BlackBg);
        popup.Get<UIPopup>()!.onShow.Add(popup, nameof(store.OnShow));
        close.onReleaseEvent.Add(popup, nameof(store.Signal_OnBtCloseRelease));
        store.SectionsToggle.onChange.Add(popup, nameof(store.Signal_ChangeSection));
        return popup;
    }

    /// <summary>The chosen one can't be pressed, and is red.</summary>
    static SceneObject Tab(string name, UIButton button, Portrait sign, string key)
    {
        var tab = Button(name, button, Picture("Sign", sign, 0.38f), Label("Text", key)).Silent().Grows();
        // The disabled look is there only once Button has built the view, so this can't move up.
        // It may be inactive at this time, hence inactiveToo; without it the search could come
        // back empty.
        var chosen = button.disabled!.GetBelow<UINineSlice>(inactiveToo: true)!;
        (chosen.sprite, chosen.color) = (Frames.LitRedPlate, Colour.White);
        return tab;
    }

    static SceneObject Purse(UIStorePopup store)
    {
        // The status bar belongs to this row and gets its own two number fields, but tfMissing is
        // handed to the store, which has to fill it.
        var purse = new UIStatusBar();
        return Row("Purse",
            Picture("Coin", Icons.Coin, 0.36f), Number("Gold", out purse.GoldText, 0.27f, gold), Row("Apart").Wide(0.3f),
            Picture("Gem", Icons.Gem, 0.36f), Number("Gems", out purse.GemsText, 0.27f, gems),
            Heading("tfMissing", out store.tfMissing, 22, 0xFFB0A0)).Centred().Having(purse);
    }

    static SceneObject Gems(UIStorePopup store)
    {
        // The video offer stands at index 4, as its name SectionButton5 says, and the four places
        // before it are null. Code that walks this section's SectionButtons has to allow for that.
        // currentSectionType keeps its default here, while the other two sections set it.
        var video = new UIStoreButton { btBuy = new() };
        return Row("GemsSection",
            Paper("Sources",
                Heading("Title", out _, 25, 0x7A2418).Saying("gems_are_found"),
                Source(QuestPictures.Book, "gems_from_quests"),
                Source(Cups.Gold, "gems_from_achievements"),
                Source(QuestPictures.OpenChest, "gems_from_chests"),
                Source(QuestPictures.Hourglass, "gems_from_daily_tasks")).Grows(),
            Card("SectionButton5", video, MenuIcons.Gems, gems, RedButton("btBuy", video.btBuy, Label("Text", "free_gems", 20))).Wide(1.9f))
            .Having(store.GemsSection = new() { storePopup = store, SectionButtons = [null, null, null, null, video] });

        static SceneObject Source(Portrait sign, string key) =>
            Row("Source", Picture("Sign", sign, 0.6f), Paragraph("Text", out _, 21, Skin.Ink).Saying(key).Left().Grows()).Gap(0.18f).Centred();
    }

    static SceneObject Gold(UIStorePopup store)
    {
        // The section and the cards share these same objects: the array goes to the section first,
        // and Offer then fills the fields of each. Wares.Gold is read by the same index, so it
        // needs at least as many pictures as there are offers.
        UIStoreButton[] offers = [new(), new(), new(), new()];
        store.CoinsSection = new() { storePopup = store, currentSectionType = StoreTypes.Coins, SectionButtons = offers };
        return Row("CoinsSection", [.. offers.Select(Offer)]).Padded(0, 0.2f).Having(store.CoinsSection).Hidden();

        static SceneObject Offer(UIStoreButton offer, int i)
        {
            var card = Card($"SectionButton{i + 1}", offer, Wares.Gold[i], gold, Price(offer)).Grows();
            // Every card gets a badge, and none is hidden here; which offer may keep it is left to
            // the holder of bestValueBadge.
            card.Add(Row("bestValueBadge", Heading("tfBest", out _, 17, 0x7A2418).Saying("purchase_best_value"))
                .On(Frames.Parchment).Padded(0.16f, 0.08f).Pinned(0, 1).As(out offer.bestValueBadge));
            return card;
        }
    }

    static SceneObject Helpers(UIStorePopup store)
    {
        UIStoreButton[] offers = [new(), new(), new(), new()];
        store.BoostsSection = new() { storePopup = store, currentSectionType = StoreTypes.Helper, SectionButtons = offers };
        // The order on screen differs from the order in the array: the third row is offers[3],
        // named SectionButton4 and showing the lens, and offers[2] with the compass comes last.
        // Moving rows here is harmless, but moving array entries changes which ware an index
        // means.
        return Column("BoostsSection", Offer(0), Offer(1), Offer(3), Offer(2)).Gap(0.06f).Having(store.BoostsSection).Hidden();

        // The price and the tick lie in one Stack and so share a place. Both are built, and the
        // choice between them is left to the offer's state.
        SceneObject Offer(int i) => Tile($"SectionButton{i + 1}",
            Stack("Icon", Picture("Ware", Wares.Helpers[i], 0.76f), Number("tfIconText", out offers[i].tfIconText, 0.18f).Pinned(0.3f, -0.7f)),
            Column("Words",
                Heading("tfTitle", out offers[i].tfTitle, 23).Left(),
                Paragraph("tfDescription", out offers[i].tfDescription, 18).Left()).Gap(0).Grows(),
            Stack("Deal", Price(offers[i]).Wide(1.4f), Picture("activeCheck", QuestPictures.Tick, 0.56f).As(out offers[i].activeCheck))
                .Centred().Wide(1.4f))
            .Gap(0.16f).Padded(0.16f, 0.04f).Centred().High(0.88f).Offering(offers[i]);
    }

    /// <summary>
    /// Used for the gold offers and for the video. The amount colour serves both the number and, at
    /// 0.45 strength, the glow behind the ware.
    /// </summary>
    static SceneObject Card(string name, UIStoreButton offer, Portrait ware, Colour amount, SceneObject button) => Column(name,
        Heading("tfTitle", out offer.tfTitle, 24, Skin.Cream),
        Stack("Icons", Picture("Glow", Ornaments.Glow, 1.5f, amount.WithAlpha(0.45f)), Picture("Ware", ware, 1.4f)),
        Number("tfQuantity", out offer.tfQuantity, 0.36f, amount),
        button.Silent()).On(Frames.Tile).Padded(0.12f).Gap(0.06f).Offering(offer);

    /// <summary>
    /// Each call puts a new button into btBuy, so call it once for an offer; after a second call
    /// the first button on screen would no longer be the one the offer knows.
    /// </summary>
    static SceneObject Price(UIStoreButton offer) =>
        Button("btBuy", offer.btBuy = new(), Picture("Icon", Icons.Gem, 0.34f), Number("tfPrice", out offer.tfPrice)).Silent();

    static SceneObject Offering(this SceneObject tile, UIStoreButton offer)
    {
        // Takes the first back of the tile's box, so the tile must have been given its frame
        // before this is called, as Card does with On.
        offer.BG = tile.Get<UIBox>()!.Backs[0];
        return tile.Having(offer);
    }
}
