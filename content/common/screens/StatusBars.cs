using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>The bars at the top of a page, in its left corner: how the hero is, and what he owns.</summary>
public static class StatusBars
{
    const float Wide = 3;

    static readonly Colour gold = 0xFFE08A, gems = 0x9EEBFF, loss = 0xFF8A7A;
    const float OnBars = 0.19f;

    static readonly ObjectClip
        gain = new("Gain", length: 1.1f) { Position = { { 0, new(0, -0.2f, 0) }, { 1.1f, default, Ease.Out } }, Alpha = { { 0, 1 }, { 0.7f, 1 }, { 1.1f, 0 } } },
        lost = new("Loss", length: 2.2f) { Scale = { { 0, 0.6f }, { 0.2f, 1.1f, Ease.Out }, { 0.3f, 1 } }, Alpha = { { 0, 1 }, { 1.7f, 1 }, { 2.2f, 0 } } };

    /// <summary>For chests and the bow, where only gold, gems and potions count.</summary>
    public static SceneObject Purse() => Build(new UIStatusBar(), counters: 2.85f);

    /// <summary>For the open world.</summary>
    public static SceneObject Hero()
    {
        var bar = new UIStatusBar
        {
            HpBar = new() { UpdateType = UIBar.UpdateTypes.LERP }, ExpBar = new() { UpdateType = UIBar.UpdateTypes.LERP },
            HpValueText = Skin.Number("", OnBars, width: Wide), XPText = Skin.Number("", OnBars, width: Wide), LevelText = Skin.Number("", Skin.Title, width: 0.5f),
        };
        bar.BarOutline = Skin.Bar("ExpBar", new(Wide / 2 + 0.95f, 2.6f, 0), Wide, 0xE3B75A, bar.ExpBar);
        bar.LVL = new("LVL", at: new(0.5f, 2.72f, 0), scale: new(0.82f)) { new SpriteView(Frames.Button) };
        var words = Menus.Bold("", Wide, 20, Skin.Gold);
        words.alignment = TextAnchor.MiddleLeft;
        bar.Highest = new("Highest", at: new(0.5f, 2.72f, 0), active: false)
        {
            new SceneObject("Wreath", scale: new(0.42f)) { new SpriteView(Ornaments.Laurel) },
            new SceneObject("Star", at: new(0, 0, Skin.Above), scale: new(1.5f)) { new SpriteView(Cups.Star) },
            Menus.Shaded("Words", new(Wide / 2 + 0.5f, -0.12f, 0), words).Having(new Translated { Key = "highest_level" }),
        };
        return Build(bar, counters: 2.2f, bar.Highest,
            Skin.Bar("HpBar", new(Wide / 2 + 0.95f, 2.9f, 0), Wide, 0x4FC46F, bar.HpBar), bar.BarOutline, bar.LVL,
            On(new(Wide / 2 + 0.95f, 2.9f, 0), bar.HpValueText), On(new(Wide / 2 + 0.95f, 2.6f, 0), bar.XPText), On(new(0.5f, 2.72f, 0), bar.LevelText));
    }

    static SceneObject Build(UIStatusBar bar, float counters, params ReadOnlySpan<SceneObject> hero)
    {
        (bar.GoldText, bar.GemsText) = (Counted(gold), Counted(gems));
        (bar.GoldFeedbackText, bar.GoldLossNearCoinsText, bar.GoldLossText) = (Skin.Number("", colour: gold), Lost(1, 22), Lost(5, 44));
        bar.Potions = new() { tfPotionsNum = Counted(Colour.White) };
        (bar.FxAddGold, bar.FxAddGems) = (Sparks(gold), Sparks(gems));
        bar.GoldFeedback = Played("GoldFeedback", new(2.9f, counters - 0.36f, 0), gain, bar.GoldFeedbackText);
        bar.GoldLossNearCoins = Played("GoldLossNearCoins", new(2.9f, counters - 0.64f, 0), gain, bar.GoldLossNearCoinsText, Shade(bar.GoldLossNearCoinsText, 1, 22));
        bar.GoldLoss = Played("GoldLoss", new(0, 1.45f, -0.2f), lost, bar.GoldLossText, Shade(bar.GoldLossText, 5, 44));

        // The corner is that of the reference screen, and moves with the screen's.
        var corner = new SceneObject("Corner", at: new(-4.8f, 0, 0))
        {
            new UILayoutAndScaling { xLayout = UILayoutAndScaling.LayoutType.Outer },
            Skin.Counter("Potions", new(1.52f, counters, 0), Icons.Potion, bar.Potions.tfPotionsNum), On(default, bar.Potions),
            Skin.Counter("Gold", new(2.8f, counters, 0), Icons.Coin, bar.GoldText), On(new(2.38f, counters, -0.1f), bar.FxAddGold),
            Skin.Counter("Gems", new(4.32f, counters, 0), Icons.Gem, bar.GemsText), On(new(3.9f, counters, -0.1f), bar.FxAddGems),
            bar.GoldFeedback, bar.GoldLossNearCoins,
        };
        foreach (var part in hero) corner.Add(part);
        var whole = new SceneObject("TopStatusBar") { bar, corner, bar.GoldLoss };
        corner.Add(Plus("PlusGold", new(3.5f, counters, -0.05f), whole, nameof(UIStatusBar.Signal_PlusGoldRelease)));
        corner.Add(Plus("PlusGems", new(5.02f, counters, -0.05f), whole, nameof(UIStatusBar.Signal_PlusGemsRelease)));
        return whole;
    }

    static UIBitmapTextField Counted(Colour colour)
    {
        var number = Skin.Number("", colour: colour, width: 0.7f);
        number.jump = 0.08f;
        return number;
    }

    static SceneObject On(Vector3 at, Component what) => new(what.GetType().Name, at: at with { Z = at.Z + 3 * Skin.Above }) { what };

    static SceneObject Played(string name, Vector3 at, ObjectClip clip, Component text, TextStroke? shade = null)
    {
        var moved = new SceneObject("Text") { text, new ClipPlayer(clip) { StartsByItself = true } };
        if (shade != null)
        {
            moved.Add(shade);
            moved.Add(new SceneObject("Shade", at: new(0.02f, -0.025f, 0.01f)) { shade.Stroke! });
        }
        return new(name, at, active: false) { moved };
    }

    static UITextField Lost(float width, int pixels) => Menus.Bold("", width, pixels, loss, height: 0.8f);

    static TextStroke Shade(UITextField text, float width, int pixels) => new() { RealText = text, Stroke = Lost(width, pixels), StrokeColor = 0x0B1020 };

    static SceneObject Plus(string name, Vector3 at, SceneObject bar, string handler) =>
        Skin.RoundButton(name, at, Icons.Plus, 0.36f, button: new() { onReleaseEvent = { { bar, handler } } });

    internal static Particles Sparks(Colour colour) => new()
    {
        PlaysWhenEnabled = false, Burst = 16, Cone = 180, Speed = (0.4f, 1.2f), Life = (0.3f, 0.7f), Size = (0.12f, 0.28f),
        Speck = Speck.Star, Glow = 1, Gravity = 1.5f, Colour = colour,
    };
}
