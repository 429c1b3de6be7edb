/*
 * Builds the popups for alerts, video rewards, cloud saves and sharing. Each builder makes a logic
 * component first, lets the layout calls fill its text and button fields through out arguments,
 * and wires the buttons to its methods by name, with the popup as target. All hands out the popups
 * that fit the present services, while Share has to be asked for by itself. Apart from the collect
 * label, the texts are left to the components.
 */
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>The popups through which the player deals with services. A world has only those whose service is there.</summary>
public static class ServicePages
{
    /// <summary>
    /// This is an iterator: a popup is built only when the caller reaches it, and going through the
    /// sequence twice builds new ones.
    /// </summary>
    public static IEnumerable<SceneObject> All()
    {
        yield return Alert();
        // The other way round from the rest: the deeds page is made only when there is no
        // GameService.
        if (Outside.Current.GameService == null) yield return DeedsPage.Create();
        if (!Wyrmbinder_CloudManager.SKIP_CLOUD_FUNCTIONALITY) yield return Cloud();
        // This ends the sequence, so a popup added below it also appears only where videos are.
        if (!Outside.Current.Videos.IsThere) yield break;
        yield return VideoReward();
        yield return AnotherVideo();
    }

    /// <summary>It lies on the notice layer, and leaves the world bright.</summary>
    public static SceneObject Share()
    {
        // It starts inactive and isn't part of All, so the caller has to place it and show it.
        var (offer, popup) = (new UIShareOnFacebookMenu(), new SceneObject("ShareOnFacebookMenu", at: new(0, 0, -1), active: false));
        var panel = Panel("AnimatedObj",
            Paper("Paper", Row("Deed",
                Picture("Medal", ServiceSigns.Medal, 1),
                Column("Words",
                    Line("InfoText", out offer.InfoText, 21, Skin.Ink),
                    Heading("InfoText2", out offer.InfoText2, 30, 0x8A2A2E),
                    Line("InfoText3", out offer.InfoText3, 21, Skin.Ink)).Gap(0.02f).Grows()).Centred()),
            Row("Stuff", RedButton("btShare", Calls(popup, nameof(offer.OnShareClick)), Line("shareText", out offer.shareText, 26)).Silent().AtLeast(2.2f, 0.58f)),
            Round("btClose", Calls(popup, nameof(offer.OnCloseClick)), Icons.Close, 0.62f, isRed: true, sound: null).AsWayOut().Pinned(1, 1, new(-0.14f, -0.12f)));
        popup.Add(panel.Gap(0.14f).Wide(6).Having(new ClipPlayer(PopupParts.Open) { StartsByItself = true }));
        return popup.Having(offer);
    }

    static SceneObject Alert()
    {
        var (alert, popup) = (new UIAlertPopup(), new SceneObject("AlertPopup"));
        // The three buttons must be there before the panel, since Answer takes them by place. They
        // all lead to the one OnAnswer.
        alert.Buttons = [.. Enumerable.Range(0, 3).Select(_ => Calls(popup, nameof(alert.OnAnswer)))];
        popup.Overlaying(alert, Panel("AnimatedObj",
            Heading("tfTitle", out alert.tfTitle, 32),
            Paper("Paper", Paragraph("tfMessage", out alert.tfMessage, 24, Skin.Ink)).AtLeast(height: 1),
            // A key that was meant for something else gives the harmless answer.
            Row("Answers", Answer("First", 0).AsMain().AsBack(), Answer("Second", 1), Answer("Third", 2)).Gap(0.14f)).Gap(0.14f).Wide(6));
        // Asked for only after Overlaying, as the bare SceneObject made above has no UIPopup yet.
        var window = popup.Get<UIPopup>()!;
        window.onRemoveFromStack.Add(popup, nameof(alert.OnRemoved));
        // No pause comes while the player is asked.
        window.OnBackKey = UIPopup.BackKeys.AlwaysPressesItsButton;
        return popup;

        // The text field isn't kept, so whoever sets the label has to reach it through the
        // button's own tree.
        SceneObject Answer(string name, int place) => Button(name, alert.Buttons[place], Line("Text", out _)).Grows();
    }

    /// <summary>
    /// Collecting is the only action built here; there is no button that just closes.
    /// </summary>
    static SceneObject VideoReward()
    {
        var (reward, popup) = (new UIVideoRewardMenu(), new SceneObject("VideoRewardMenu"));
        return popup.Overlaying(reward, Panel("AnimatedObj",
            Heading("InfoText", out reward.InfoText, 32),
            Line("InfoText2", out reward.InfoText2),
            Row("Prize",
                Stack("Gems", PopupParts.Rays(default, 2, Skin.Gold.WithAlpha(0.7f)), Picture("Sign", MenuIcons.Gems, 1.2f)),
                Number("AmountText", out reward.AmountText, 0.6f)).Centred().Padded(0, 0.2f),
            MainButton("btCollect", Calls(popup, nameof(reward.OnCollectVideoReward)), Label("Text", "collect_reward", 28)).Silent().High(0.64f)).Wide(5));
    }

    static SceneObject AnotherVideo()
    {
        var (offer, popup) = (new UIAnotherVideoPopup(), new SceneObject("AnotherVideoMenu"));
        // A function and not a variable, because btNo and btOk each need a UIButton of their own.
        UIButton Closes() => Calls(popup, nameof(offer.OnClosePopup));
        // Both rows are built and neither is hidden here. They are kept as groups so that the
        // component can show either the yes and no pair or the lone OK.
        return popup.Overlaying(offer, Panel("AnimatedObj",
            Paper("Paper", Paragraph("InfoText", out offer.InfoText, 28, Skin.Ink)).AtLeast(height: 1.1f),
            Row("Another",
                MainButton("btYes", Calls(popup, nameof(offer.OnGoToNextVideo)), Line("Text", out offer.ButtonNextText, 26)).Grows(),
                Button("btNo", Closes(), Line("Text", out offer.ButtonCancelText, 26)).Grows()).Gap(0.16f).As(out offer.anotherVideosGroup),
            Row("NoMore", MainButton("btOk", Closes(), Line("Text", out offer.ButtonOkText, 26)).AtLeast(2, 0.54f)).As(out offer.noMoreVideosGroup))
            .Gap(0.16f).Wide(5));
    }

    static SceneObject Cloud()
    {
        // Both buttons exist before the window, because the component and the tiles must share the
        // same two. The window gets null for close, so the two choices are the only buttons built.
        var choice = new UICloudPopup { btUseMine = new(), btUseCloud = new() };
        var popup = Popup("CloudPopup", priority: 0, choice, Window("Menu", out choice.tfTitle, close: null,
            Paragraph("tfText", out choice.tfText, 26),
            Row("Games",
                Game("Mine", MenuIcons.Home, out choice.tfLocalPlaytime, Button("btUseMine", choice.btUseMine, Line("tfLocal", out choice.tfLocal))),
                Game("Cloud", ServiceSigns.Cloud, out choice.tfCloudPlaytime, Button("btUseCloud", choice.btUseCloud, Line("tfCloud", out choice.tfCloud))))
                .Gap(0.16f)).Gap(0.16f).Wide(7));
        // The handlers come last, for they need the finished popup as their target.
        choice.btUseMine.onReleaseEvent.Add(popup, nameof(choice.Signal_OnUseMine));
        choice.btUseCloud.onReleaseEvent.Add(popup, nameof(choice.Signal_OnUseCloud));
        return popup;

        // Being static it captures nothing, so the playtime field and the button have to come in
        // as arguments.
        static SceneObject Game(string name, Portrait sign, out UITextField played, SceneObject button) => Column(name,
            Row("Sign", Picture("Picture", sign, 1.1f)),
            Line("Played", out played, 23, Skin.Gold),
            button.Silent()).On(Frames.Tile).Padded(0.18f).Grows();
    }
}
