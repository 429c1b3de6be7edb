/*
 * Builds three popups: a question with a price, a notice and a warning before the save is cleared.
 * Each method first makes the texts, buttons and popup component, then places them in a tree, so
 * that the component and the screen share the same instances. Confirm and Notice lean on common
 * popup builders and pass them Priority, while Warning puts its window, blocker and opening clip
 * together itself.
 */
using Engine;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>The dialogs that every world has.</summary>
public static class Dialogs
{
    // They answer a touch, so they come before everything that waits.
    const int Priority = 6;

    /// <summary>A question with a price.</summary>
    public static SceneObject Confirm()
    {
        // The price is made twice, in cream and in black; the black one lies slightly aside and
        // behind as a shadow.
        var (info, cost, stroke) = (Skin.Text("", 3.9f, 26, Skin.Ink, 0.9f, wraps: true), Cost(Skin.Cream), Cost(Colour.Black));
        UIButton yes = new() { inputLayer = PopupParts.Buttons }, no = new() { inputLayer = PopupParts.Buttons };
        // Both icons have the same place, so they would cover each other if shown together. The
        // popup gets both.
        var (gold, gems) = (Coin("Gold", Icons.Coin), Coin("Gems", Icons.Gem));
        var confirm = Skin.WideButton("ConfirmButton", new(-0.9f, -0.75f, -0.05f), 2.2f, yes).AsMain();
        confirm.Add(new SceneObject("Price", at: new(-0.11f, 0, 3 * Skin.Above))
        {
            gold, gems,
            new SceneObject("Cost") { cost, new SceneObject("tfStroke", at: new(0.015f, -0.02f, 0.005f)) { stroke } },
        });
        // Panel, paper and text are each one step of Skin.Above further on, which keeps them from
        // fighting over the same depth.
        return PopupParts.Animated("ConfirmPopup", Priority,
            new UIConfirmPopup { InfoText = info, CostText = cost, GoldIcon = gold, GemsIcon = gems, ConfirmButton = yes, CancelButton = no },
            Skin.Panel("Panel", default, 4.8f, 2.6f),
            Skin.Panel("Paper", new(0, 0.35f, Skin.Above), 4.3f, 1.25f, isParchment: true),
            new("Info", at: new(0, 0.35f, 2 * Skin.Above)) { info },
            confirm,
            Skin.RoundButton("CancelButton", new(1.25f, -0.75f, -0.05f), Icons.Close, 0.7f, button: no).AsBack());

        // One recipe for both copies of the price, so their letters match in size and width.
        static UITextField Cost(Colour colour) => Skin.Text("", 1.5f, 26, colour);
        static SceneObject Coin(string name, SpriteName sprite) => new(name, at: new(-0.3f, 0, 0), scale: new(0.6f)) { new SpriteView(sprite) };
    }

    /// <summary>Two texts to read, and a button.</summary>
    public static SceneObject Notice()
    {
        // Made before the tree, because building the tree fills the notice's text fields through
        // out arguments. They are all set by the time Popup itself runs.
        var (notice, ok) = (new UINoticePopup(), new UIButton());
        var popup = Popup("NoticePopup", Priority, notice, Panel("Panel",
            Paper("Paper", Paragraph("Info", out notice.InfoText, 28, Skin.Ink), Paragraph("More", out notice.InfoText2, 24, Skin.Ink)).Gap(0.04f).AtLeast(4.4f, 1.1f),
            MainButton("OkButton", ok, Line("Text", out notice.ButtonText, 26)).AsBack().AtLeast(2, 0.56f)).Centred().Gap(0.16f).AtMost(width: 6.2f));
        // Can only be bound now, as the event calls a method on the finished popup.
        ok.onReleaseEvent.Add(popup, nameof(UINoticePopup.OnClose));
        return popup;
    }

    /// <summary>Asks once more before all that is saved is cleared.</summary>
    public static SceneObject Warning()
    {
        // Further down, no is marked as both the main and the back button, whereas in Confirm yes
        // is the main one.
        UIButton yes = new() { inputLayer = PopupParts.Buttons }, no = new() { inputLayer = PopupParts.Buttons };
        var warning = new UIWarningPopup
        {
            tfText = Skin.Text("", 4.3f, 27, Skin.Ink, 1, wraps: true), tfYes = Skin.PlaqueText(28), tfNo = Skin.PlaqueText(28), btYes = yes, btNo = no,
        };
        // Held in a variable because its onShow is bound once the popup exists.
        var window = new UIPopup();
        var popup = new SceneObject("WarningPopup", at: new(0, -0.3f, -1.6f))
        {
            window, warning, new UIAnimationsUpdater(), PopupParts.BlockButton(),
            new SceneObject("animation")
            {
                new ClipPlayer(PopupParts.Open) { StartsByItself = true },
                Skin.Panel("Panel", default, 5.3f, 2.8f),
                Skin.Panel("Paper", new(0, 0.45f, Skin.Above), 4.8f, 1.4f, isParchment: true),
                new SceneObject("Text", at: new(0, 0.45f, 2 * Skin.Above)) { warning.tfText },
                new SceneObject("Stuff", at: new(0, -0.8f, -0.05f))
                {
                    Skin.Plaque("btYes", new(-1.24f, 0, 0), MenuIcons.Bin, new("Text") { warning.tfYes }, yes, size: 0.82f),
                    Skin.Plaque("btNo", new(1.24f, 0, 0), Icons.Close, new("Text") { warning.tfNo }, no, isRed: true, size: 0.82f).AsMain().AsBack(),
                },
            },
        };
        // The method is named by a plain string, so the compiler won't notice if it is renamed.
        window.onShow.Add(popup, "OnShow");
        return popup;
    }
}
