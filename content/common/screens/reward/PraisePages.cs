using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>What is shown when a story ends: the ring that was won, the beast that sleeps, and at last all three rings.</summary>
public static class PraisePages
{
    public static SceneObject[] All() => [FinalReward(), Congratulations(), GameCompleted()];

    static SceneObject FinalReward()
    {
        var (final, page) = (new UIFinalRewardPage { tfRestart = Menus.Bold("", 5, 32) }, new SceneObject("FinalRewardPage"));
        var banner = Titles.Banner(new(0, 2.3f, 0), out var title).Having(PopupParts.PopsIn(0.5f));
        title.Owner.Saying("ring_is_back");
        page.Add(final);
        page.Add(
        [
            new SceneObject("Anywhere", at: new(0, 0, 0.5f), scale: Skin.WholeScreen)
            {
                new FlatCollider(), Calls(page, nameof(final.OnTap)), new UIMainButton(),
                new SpriteView(Sprite.White) { Colour = ((Colour)0x0A1440).WithAlpha(0.7f) },
            },
            PopupParts.Rays(new(0, 0, 0.2f), 5.6f, 0xFFE08A),
            new("Ring") { PopupParts.PopsIn(), new SceneObject("Picture", scale: new(1.7f)) { new SpriteView(BeastPictures.Ring) } },
            banner,
            PopupParts.Confetti(new(0, 1, -0.2f)),
            Menus.Label("TfRestart", new(0, -2.4f, 0), "tap_to_continue", final.tfRestart),
        ]);
        return page.Having(new UIPage { IsMenu = true });
    }

    static SceneObject Congratulations()
    {
        var icons = World.All.Select(static world => world.Picture).OfType<Portrait>().Distinct().ToDictionary(static beast => beast.Name, static beast => Picture(beast.Name, beast, 2.1f));
        var confirm = new UIButton();
        var praise = new UICongratulationsPopup
        {
            FriselIcon = icons.GetValueOrDefault(BeastPictures.Frisel.Name), KelmarIcon = icons.GetValueOrDefault(BeastPictures.Kelmar.Name),
            SkaeIcon = icons.GetValueOrDefault(BeastPictures.Skae.Name),
        };
        praise.LaterIcons = [.. icons.Values.Except([praise.FriselIcon, praise.KelmarIcon, praise.SkaeIcon]).OfType<SceneObject>()];
        var popup = Popup("CongratulationsPopup", UIRoot.CONGRATULATIONS_POPUP_PRIORITY, praise, Window("Menu", out praise.titleTextField, close: null,
            Stack("Beast", [PopupParts.Rays(default, 3.4f, Skin.Gold.WithAlpha(0.6f)), .. icons.Values]).High(2.2f),
            Paper("Paper", Paragraph("Text", out praise.textTextField, 23, Skin.Ink)),
            MainButton("ConfirmButton", confirm, Line("Text", out praise.buttonTextField, 26)).AsBack().Silent()).Wide(6));
        popup.Add(PopupParts.Confetti(new(0, 2, -0.5f)));
        confirm.onReleaseEvent.Add(popup, nameof(praise.OnClose));
        return popup;
    }

    static SceneObject GameCompleted()
    {
        var (end, ok) = (new UIGameCompletedPopup(), new UIButton());
        var popup = Popup("GameCompletedPopup", UIRoot.CONGRATULATIONS_POPUP_PRIORITY, end, Window("Menu", out var title, close: null,
            Row("Rings", Ring(1.2f), Ring(1.6f), Ring(1.2f)).Centred(),
            Paper("Paper", Paragraph("Text", out _, 23, Skin.Ink).Saying("game_completed_text")),
            MainButton("btOk", ok, Label("Text", "ok", 26)).AsBack().Silent()).Wide(6));
        title.Owner.Saying("wyrm_binder");
        popup.Add(PopupParts.Confetti(new(0, 2, -0.5f)));
        ok.onReleaseEvent.Add(popup, nameof(end.Signal_OnBtOkRelease));
        return popup;

        static SceneObject Ring(float size) => Picture("Ring", BeastPictures.Ring, size);
    }
}
