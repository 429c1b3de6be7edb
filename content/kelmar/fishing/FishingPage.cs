using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Boxes;

namespace Content.Kelmar;

/// <summary>What one sees while fishing: one button to hook with, and then a bar and two arrows.</summary>
public static class FishingPage
{
    // From the middle to either limit at the hardest spot. A fish needs about a second for it.
    const float Leeway = 1.92f, Trough = 6.6f;

    static readonly Sheet sheet = new("fishing");

    public static readonly Portrait FloatSign = new("float-sign", Tackle.FloatModel) { ShownAt = 66, Sheet = sheet };
    public static readonly Portrait FishSign = new("fish-sign", FishFigures.RiverTuna) { Yaw = 90, Pitch = 0, ShownAt = 84, Sheet = sheet };

    // A bite is cried out only as long as it lasts.
    static readonly ObjectClip cries = Remark("Cries", seconds: 1), lingers = Remark("Lingers", seconds: 1.5f);

    public static SceneObject Create()
    {
        var hud = new UIFishingHUD { BobButton = new() };
        var page = new SceneObject("FishingHUD") { hud };
        hud.CloseButton = Calls(page, nameof(hud.OnExitFishingSpot));
        hud.ArrowLeftButton = Held(page, nameof(hud.OnArrowLeft), nameof(hud.OnArrowReleaseLeft));
        hud.ArrowRightButton = Held(page, nameof(hud.OnArrowRight), nameof(hud.OnArrowReleaseRight));
        page.Add(
        [
            Corner("TopRightAnchor", 1, 1, Skin.RoundButton("CloseButton", new(-0.55f, -0.55f, 0), Icons.Close, 0.7f, button: hud.CloseButton)),
            Corner("BottomLeftAnchor", -1, -1, Arrow("ArrowLeft", 1, Icons.Left, hud.ArrowLeftButton, Controls.TurnLeft, Controls.AlsoTurnLeft)),
            Corner("BottomRightAnchor", 1, -1,
                Arrow("ArrowRight", -1, Icons.Right, hud.ArrowRightButton, Controls.TurnRight, Controls.AlsoTurnRight), Hook(hud.BobButton)),
            Hint("BobStuff", Paragraph("Text", out _, 24).Saying("fishing_wait")).As(out hud.BobStuff),
            Hint("InstructionsText", Paragraph("Text", out hud.tfInstructions, 24)).As(out hud.InstructionsText),
            Cry("PullNowText", out hud.tfPullNow, Skin.Gold, cries).As(out hud.PullNowText),
            Cry("WrongTiming", out hud.tfWrongTime, Skin.Cream, lingers).As(out hud.WrongTiming),
            Cry("LostFishText", out hud.tfFishLost, 0xFF9A8A, lingers).As(out hud.LostFishText),
            Gauge(hud).As(out hud.FishInfo),
        ]);
        return page.Having(new UIPage());
    }

    static SceneObject Gauge(UIFishingHUD hud) => new("FishInfo", at: new(0, 2.55f, 0))
    {
        Skin.Plate(Frames.RedPlate, Trough, Colour.White, 0.56f),
        new SceneObject("GreenBar", at: new(0, 0, Skin.Above))
        {
            new UINineSlice
            {
                sprite = Frames.Fill, coreRect = Frames.FillCore, color = 0x4FD06F, width = 2 * Leeway, height = 0.38f, pivot = new(Leeway, 0.19f),
            },
            new SceneObject("Limit_L", at: new(-Leeway, 0, 0)).As(out hud.Limit_L),
            new SceneObject("Limit_R", at: new(Leeway, 0, 0)).As(out hud.Limit_R),
        }.As(out hud.GreenBar),
        new SceneObject("FishMarker", at: new(0, 0, 4 * Skin.Above)) { new SpriteView(FishSign) }.As(out hud.FishMarker),
        Skin.Bar("FishTimeBar", new(0, -0.52f, 0), 3, Skin.Gold, hud.FishTimeBar = new()),
    };

    static SceneObject Hook(UIButton button) => Skin.RoundButton("BobButton", new(-1.15f, 1.15f, 0), FloatSign, 1.5f, button: button, sound: null)
        .AsMain().Holding(FightButtons.KeyCap(Keyboard.Space, radius: 0.75f));

    static SceneObject Arrow(string name, int inward, SpriteName sign, UIButton button, Keyboard key, Keyboard also) =>
        Skin.RoundButton(name, new(inward * 1.05f, 1.1f, 0), sign, 1.4f, button: button, sound: null)
            .Having(new UIButtonKey { Key = key }).Having(new UIButtonKey { Key = also }).Holding(FightButtons.KeyCap(key, radius: 0.7f));

    static UIButton Held(SceneObject page, string pressed, string released) => new()
    {
        onPressedEvent = { { page, pressed } }, onReleaseEvent = { { page, released } }, onReleaseOutsideEvent = { { page, released } },
    };

    static SceneObject Corner(string name, int side, int height, params SceneObject[] things) =>
        new(name, at: new(4.8f * side, 3.2f * height, 0)) { new UILayoutAndScaling { xLayout = UILayoutAndScaling.LayoutType.Outer }, things };

    static SceneObject Hint(string name, SceneObject text) => Column(name, text).On(Frames.Panel).Padded(0.24f, 0.14f).Wide(4.4f).Anchored(0, -1).Hidden();

    static SceneObject Cry(string name, out UITextField text, Colour colour, ObjectClip clip) => new(name, at: new(0, 2.1f, 0), active: false)
    {
        new ClipPlayer(clip) { StartsByItself = true },
        Row("Panel", Heading("Text", out text, 44, colour)).On(Frames.Panel).Padded(0.34f, 0.16f),
    };

    static ObjectClip Remark(string name, float seconds) =>
        new(name, seconds) { Scale = { { 0, 0.6f }, { 0.14f, 1, Ease.Overshoot }, { seconds - 0.1f, 1, Ease.Hold }, { seconds, 0, Ease.In } } };
}
