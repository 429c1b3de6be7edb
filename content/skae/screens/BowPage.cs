/*
 * Builds the page shown while aiming and wires it to a UIBowHUD, which does the work while the
 * page is open. Create makes the hud first and puts it on the page, since the buttons find their
 * handlers by object and method name. The helpers below then build one panel apiece and write its
 * labels and objects straight into the hud's fields through out arguments. The crosshair alone
 * goes back to the caller instead.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.Boxes;

namespace Content.Skae;

/// <summary>What one sees while Ysolde aims. One hand drags the view; the other shoots with Space, and has Q and B beside it.</summary>
public static class BowPage
{
    /// <summary>
    /// Coming in, a panel grows from 0.01 past its full size to 1.08 at 0.28 seconds and settles at
    /// 1; going out, it swells briefly and shrinks to 0.001.
    /// </summary>
    static readonly ObjectClip
        comes = new("BowChallengeInfoText@", 0.4f) { Scale = { { 0, 0.01f }, { 0.28f, 1.08f, Ease.Out }, { 0.4f, 1 } } },
        goes = new("BowChallengeInfoTextExit@", 0.4f) { Scale = { { 0, 1 }, { 0.12f, 1.08f }, { 0.4f, 0.001f, Ease.In } } };

    public static SceneObject Create(out SceneObject crosshair)
    {
        var hud = new UIBowHUD();
        var page = new SceneObject("BowHUD") { hud };
        var purse = ArtifactParts.Purse();
        hud.TopStatusBar = purse.Get<UIStatusBar>()!;
        hud.ShootButton = new() { onPressedEvent = { { page, nameof(hud.ShootArrow) } }, shouldDisableReleaseSignal = false };
        hud.CloseBowSessionButton = Calls(page, nameof(hud.OnCloseBowSessionClick));

        // The two Back buttons share a corner, a margin and a key, and differ in sign and handler.
        // The hud holds them in separate fields, so it can show one without the other.
        page.Add([
            new SceneObject("Crosshair") { new SpriteView(BowPictures.Crosshair) }.As(out crosshair),
            Row("coinsAndDiamonds", purse).On(Frames.Panel).Padded(0.2f, 0.1f).Anchored(-1, 1).As(out hud.coinsAndDiamonds),
            Round("CloseButton", hud.CloseBowSessionButton, Icons.Close, 0.7f, sound: null).Anchored(1, 1, margin: 0.2f)
                .Having(new UIButtonKey { Key = Controls.Bow }),
            Keyed.Button("ShootButton", hud.ShootButton, WorldPageQuests.Bow, 1.35f, Controls.Shoot, isRed: true).Anchored(1, -1, margin: 0.32f),
            Back("YsoldeStuff", FightSigns.Jory, nameof(hud.OnJoryIconClick)).As(out hud.YsoldeStuff),
            Back("YsoldeStuffWhenControlled", MenuIcons.Boot, nameof(hud.OnYsoldeIconClick)).As(out hud.YsoldeStuffWhenControlled),
            Toggle().As(out hud.ArrowsToggleGo),
            Task(hud), Score(hud), Failure(hud), Prompt(hud),
        ]);
        // The collider is as large as the screen, so a click anywhere counts as going on. The
        // words and the key cap are a separate object, built by Prompt and kept in hud.TapTo.
        page.Add(new SceneObject("TapToBtn", at: new(0, 0, -0.2f))
        {
            new FlatCollider { Size = Skin.WholeScreen.AsVector2() }, (hud.TapToBtn = Calls(page, nameof(hud.OnContinueAfterChallengeClick))),
        }.AsMain());
        return page.OnLayer(0).Having(new UIPage());

        SceneObject Back(string name, SpriteName sign, string handler) =>
            Keyed.Button(name, Calls(page, handler), sign, 0.95f, Controls.Bow).Anchored(-1, -1, margin: 0.35f);
    }

    // It lies where the lesson about it points.
    static SceneObject Toggle()
    {
        var toggle = new ArrowsToggle { Normal = Face(BowPictures.PlainArrow), Explosive = Face(BowPictures.ExplosiveArrow) };
        // The toggle has to sit on this object, because the button made next looks for ToggleClick
        // here.
        var corner = Stack("ArrowsToggle").Anchored(1, -1, margin: 0).Having(toggle);
        var button = Calls(corner, nameof(toggle.ToggleClick));
        // Measured from the lower right corner without a margin: 0.85 to the left and 2.3 up,
        // which puts it above the shoot button.
        toggle.Container = Skin.RoundButton("ArrowsButton", new(-0.85f, 2.3f, 0), null, 0.9f, button: button, sound: null)
            .With(Controls.SwapArrows, 0.9f);
        // Both faces lie on the same spot; the toggle knows them as Normal and Explosive and can
        // switch between them.
        toggle.Container.Add([toggle.Normal, toggle.Explosive]);
        return corner.Holding(toggle.Container);

        static SceneObject Face(SpriteName sign) => new("Face", at: new(0, 0, 3 * Skin.Above), scale: new(0.9f)) { new SpriteView(sign) };
    }

    /// <summary>
    /// Its player has both clips but is not told to start by itself, unlike those from PopsUp. The
    /// title and the task are filled in by the hud, while the line about the keys has a fixed text
    /// and needs no field.
    /// </summary>
    static SceneObject Task(UIBowHUD hud) => Panel("ChallengeIntro",
            Heading("Title", out hud.ChallengeInfoTitle, 34),
            Paper("Paper", Paragraph("Task", out hud.ChallengeInfoDesc, 24, Skin.Ink)),
            Paragraph("Keys", out _, 20).Saying("bowchallenge_keys"))
        .Wide(5.4f).Anchored(0, 1, margin: 0.25f).Having(new ClipPlayer(comes, goes)).As(out hud.ChallengeIntro);

    /// <summary>
    /// The three pictures stand side by side in one row, each with a field of its own, so that the
    /// hud can pick the one that fits what is being counted.
    /// </summary>
    static SceneObject Score(UIBowHUD hud) => Row("ChallengeInfo",
            Number("Time", out hud.challengeTimeTxt, 0.36f).Wide(1.4f),
            Picture("Jars", BowPictures.Jar, 0.5f).As(out hud.ChallengeCounterIco1),
            Picture("Bats", BowPictures.Bat, 0.6f).As(out hud.ChallengeCounterIco2),
            Picture("Barrels", BowPictures.Barrel, 0.5f).As(out hud.ChallengeCounterIco3),
            Number("Count", out hud.counterTxt, 0.36f, Skin.Gold).Wide(1.3f))
        .On(Frames.Panel).Padded(0.24f, 0.12f).Centred().Anchored(0, 1).Having(PopsUp()).As(out hud.ChallengeInfoObj);

    static SceneObject Failure(UIBowHUD hud) =>
        Column("ChallengeRewardFail", Panel("Title", Heading("tfTitle", out _, 40))).Having(PopsUp()).As(out hud.ChallengeRewardFailObj);

    static SceneObject Prompt(UIBowHUD hud) =>
        Row("TapTo", Line("Text", out hud.TapToText, 28), Stack("Key", FightButtons.KeyCap(Keyboard.Space, radius: 0)).Sized(0.62f, 0.26f))
            .On(Frames.Panel).Gap(0.2f).Padded(0.3f, 0.14f).Centred().Anchored(0, -1, margin: 0.45f).As(out hud.TapTo);

    /// <summary>
    /// Makes a new player for each panel that asks; the clip itself is shared.
    /// </summary>
    static ClipPlayer PopsUp() => new(comes) { StartsByItself = true };
}
