using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>The screens of a short trial version: two lessons, a hint, a question and an end. The whole game opens none of them.</summary>
public static class TrialPages
{
    const float Slide = 2.5f;

    static readonly ObjectClip comesIn = new("EndIn@", length: 1.6f)
    {
        ["TopCenterScale"] = { Scale = { { 0, 0 }, { 0.5f, 1, Ease.Overshoot } } },
        ["Promise"] = { Scale = { { 0, 0 }, { 0.5f, 0 }, { 0.9f, 1, Ease.Overshoot } } },
        ["BottomCenter"] = { Scale = { { 0, 0 }, { 1.2f, 0 }, { 1.6f, 1, Ease.Overshoot } } },
    };

    static readonly ObjectClip slides = new("Slides", length: 3 * Slide, Wrap.Loop)
    {
        ["Frisel"] = { Scale = { { 0, 1 }, { Slide - 0.2f, 1 }, { Slide, 0, Ease.In }, { 3 * Slide - 0.3f, 0 }, { 3 * Slide, 1, Ease.Out } } },
        ["Kelmar"] = { Scale = { { 0, 0 }, { Slide, 0 }, { Slide + 0.3f, 1, Ease.Out }, { 2 * Slide - 0.2f, 1 }, { 2 * Slide, 0, Ease.In } } },
        ["Skae"] = { Scale = { { 0, 0 }, { 2 * Slide, 0 }, { 2 * Slide + 0.3f, 1, Ease.Out }, { 3 * Slide - 0.5f, 1 }, { 3 * Slide - 0.3f, 0, Ease.In } } },
    };

    public static SceneObject[] All() => [Movement(), Combat(), Collect(), ConfirmQuit(), End()];

    static SceneObject Movement()
    {
        var (lesson, close) = (new UIMovementTutorialWeb(), new UIButton());
        var popup = Popup("Movement_TutorialWebPopup", priority: 0, lesson, Lesson(lesson, close, KeyTables.OnTheRoad(lesson)));
        close.onReleaseEvent.Add(popup, nameof(lesson.OnCloseClick));
        return popup;
    }

    static SceneObject Combat()
    {
        var (lesson, popup) = (new UICombatTutorialWebPopup(), new SceneObject("Combat_TutorialWebPopup"));
        return popup.Overlaying(lesson, Lesson(lesson, Calls(popup, nameof(lesson.OnCloseClick)), KeyTables.InAFight(lesson)));
    }

    static SceneObject Lesson(UIControlsPopup lesson, UIButton close, SceneObject table) =>
        Window("AnimatedObj", out lesson.tfTitle, close, Row("Tables", table)).Wide(5);

    static SceneObject Collect()
    {
        var hint = new UICollectTutorialWeb();
        var popup = Popup("Collect_TutorialWebPopup", priority: 0, hint, Panel("Hint", Row("Parts",
            Stack("Sign", PopupParts.Rays(default, 1.2f, Skin.Gold), Picture("Thing", MenuIcons.Coins, 0.7f), Picture("Hand", MenuIcons.Hand, 0.5f).Pinned(0.7f, -0.7f)),
            Column("Words", Heading("tfGlowing", out hint.tfGlowing), Line("tfClick", out hint.tfClick)).Gap(0.02f))
            .Gap(0.36f).Centred()).AtMost(width: 7.4f).Anchored(0, 1, margin: 1.35f));
        // The player should see what glows, and may click it.
        popup.Child("BlockButton")!.SetActive(false);
        return popup;
    }

    static SceneObject ConfirmQuit()
    {
        var (question, popup) = (new UIConfirmQuitWebPopup(), new SceneObject("ConfirmQuitWebPopup"));
        (question.btYes, question.btNo) = (Calls(popup, nameof(question.Signal_OnConfirm)), Calls(popup, nameof(question.Signal_OnCancel)));
        return popup.Overlaying(question, Panel("AnimatedObj",
            Paper("Paper", Paragraph("tfText", out question.tfText, 28, Skin.Ink)).AtLeast(height: 1.1f),
            Row("Stuff",
                Button("btYes", question.btYes, Picture("Sign", MenuIcons.Home, 0.38f), Line("tfYes", out question.tfYes, 26)).Silent().Grows(),
                MainButton("btNo", question.btNo, Line("tfNo", out question.tfNo, 26)).Silent().Grows()).Gap(0.16f)).Gap(0.16f).Wide(5));
    }

    static SceneObject End()
    {
        var (end, page) = (new UIFinalRewardWeb(), Column("FinalRewardWeb").Gap(0.14f).Centred().Wide(7.6f));
        end.btPlayAgain = Calls(page, nameof(end.Signal_OnPlayAgainRelease));
        page.Add(new SceneObject("Night", at: new(0, 0, 0.3f), scale: Skin.WholeScreen) { new SpriteView(Sprite.White) { Colour = 0x121E44 } });
        return page.Holding(
            Column("TopCenterScale",
                Heading("tfJurney", out end.tfJurney, 48),
                Stack("Images", PopupParts.Rays(new(0, 0, 0.1f), 3.6f, Skin.Gold.WithAlpha(0.5f)),
                    Beast("Frisel", BeastPictures.Frisel), Beast("Kelmar", BeastPictures.Kelmar), Beast("Skae", BeastPictures.Skae))
                    .Centred().Having(new ClipPlayer(slides))).Centred(),
            Paper("Promise",
                Heading("tfAreYouReady", out end.tfAreYouReady, 28, 0x8A2A2E),
                Line("tfPlayMobile", out end.tfPlayMobile, 23, Skin.Ink),
                Line("tfPrize", out end.tfPrize, 23, Skin.Ink)).Gap(0.02f).AtLeast(5.6f),
            Row("BottomCenter",
                RedButton("btPlayAgain", end.btPlayAgain, Picture("Sign", MenuIcons.Play, 0.4f), Label("Text", "play_again", 28)).Silent().AtLeast(2.8f, 0.66f),
                Row("Badges", Row("windowsPhone",
                    Tile("disabled", Picture("Sign", QuestPictures.Hourglass, 0.36f), Line("comingsoon", out _, 20, 0x9FB0D8)).Centred()))).Gap(0.24f))
            .Having(new ClipPlayer(comesIn)).Having(end).Having(new UIPage { onEnter = { { page, nameof(end.OnShow) } } });

        static SceneObject Beast(string name, Portrait picture) => Picture(name, picture, 2.4f);
    }
}
