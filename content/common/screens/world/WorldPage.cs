using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.UILayoutAndScaling;

namespace Content;

/// <summary>What one sees while walking about: how the hero is, what he has, where he is, and one big button to run.</summary>
public static class WorldPage
{
    /// <param name="chart">The picture of the land. Without it there are no maps.</param>
    public static SceneObject Create(Chart? chart = null)
    {
        var hud = new UIWorldHUD { RunButton = new(), ButtonsAnchor = new("Buttons"), PlayerStatusObject = StatusBars.Hero() };
        var page = new SceneObject("WorldHUD") { hud, hud.PlayerStatusObject };
        hud.PotionsObject = FightButtons.Potions("Potions", new(-0.85f, 0.85f, 0));
        hud.CheatsStuff =
        [
            Cheat(page, "Money", 0, Icons.Coin, nameof(hud.OnCheatMoney)),
            Cheat(page, "Exp", 1, MenuIcons.Experience, nameof(hud.OnCheatExp)),
            Cheat(page, "Quest", 2, QuestPictures.Book, nameof(hud.OnCheatQuest)),
        ];
        hud.PauseButton = new() { onReleaseEvent = { { page, nameof(hud.Signal_OnPauseButtonRelease) } } };
        hud.ButtonsAnchor.Add(Skin.RoundButton("PauseButton", new(chart == null ? -0.5f : -2.4f, -0.48f, 0), Icons.Pause, 0.62f, button: hud.PauseButton, sound: null));

        SceneObject left = Anchor("BottomLeftAnchor", -1, -1, RunButton(hud.RunButton)), right = Anchor("BottomRightAnchor", 1, -1, [hud.PotionsObject, .. hud.CheatsStuff]);
        page.Add([left, right, Anchor("TopRightAnchor", 1, 1, hud.ButtonsAnchor)]);
        hud.StuffToDisableWhenBigMap = [hud.PlayerStatusObject, left, right];
        CompleteStatus(hud, hud.PlayerStatusObject);
        WorldPageQuests.Add(hud, right);
        hud.ButtonsAnchor.Add(EquipmentPage.WorldButton(hud, new(-0.56f, -3.64f, 0), size: 0.84f));
        hud.ButtonsAnchor.Add(AchievementsPage.WorldButton(hud, new(-1.48f, -2.68f, 0), size: 0.74f));
        if (chart != null) WorldPageMaps.Add(hud, chart);
        page.Add(new TouchKey());
        page.Add(new UIPage());
        return page;
    }

    static SceneObject Anchor(string name, int side, int height, params SceneObject[] things) =>
        new(name, at: new(4.8f * side, 3.2f * height, 0)) { new UILayoutAndScaling { xLayout = LayoutType.Outer }, things };

    static SceneObject RunButton(UIButton button)
    {
        var run = Skin.RoundButton("RunButton", new(1.25f, 1.05f, 0), MenuIcons.Boot, 1.4f, button: button, sound: null);
        run.Add(FightButtons.KeyCap(Controls.Run, radius: 0.7f));
        // Who holds it with the mouse steers by pulling to these.
        foreach (var (arrow, x) in ((SpriteName, float)[])[(Icons.Left, -0.68f), (Icons.Right, 0.68f)])
            button.onPressed!.Add(new SceneObject("Steer", at: new(x, 0, 0), scale: new(0.55f)) { new SpriteView(arrow) });
        return run;
    }

    static void CompleteStatus(UIWorldHUD hud, SceneObject status)
    {
        var corner = status.Child("Corner")!;
        hud.TopStatusBar = status.Get<UIStatusBar>()!;

        // The potions are counted on their button, and the shield has their place.
        var counter = corner.Child("Potions")!;
        counter.SetActive(false);
        hud.TopStatusBar.Potions = hud.PotionsObject!.Get<UIPotions>();
        var shield = hud.shieldButton = new() { goodIcon = Shield(0x4FC46F, 1), yellowIcon = Shield(0xFFD25A, 0.6f), redIcon = Shield(0xFF6A5A, 0.25f) };
        corner.Add(new SceneObject("Shield", counter.LocalPosition)
        {
            shield, shield.goodIcon, shield.yellowIcon, shield.redIcon, Skin.Plate(Frames.Plate, 1.1f, Colour.White, 0.4f),
            new SceneObject("Sign", at: new(-0.42f, 0, 2 * Skin.Above), scale: new(0.55f)) { new SpriteView(Icons.Shield) },
        });

        hud.LevelShortText = Skin.Number("LV", 0.18f, Skin.Gold, width: 0.6f);
        hud.TopStatusBar.LVL!.Add(new SceneObject("Caption", at: new(0, -0.45f, 4 * Skin.Above)) { hud.LevelShortText });
    }

    static SceneObject Shield(Colour colour, float share) =>
        new("Strength", at: new(-0.2f + 0.29f * share, 0, Skin.Above), scale: new(0.58f * share / 0.067f, 0.75f, 1)) { new SpriteView(Frames.Fill) { Colour = colour } };

    static SceneObject Cheat(SceneObject page, string name, int place, SpriteName sign, string handler) =>
        Skin.RoundButton("Cheat" + name, new(-3.2f - 0.7f * place, 0.45f, 0), sign, 0.6f, isRed: true, button: new() { onReleaseEvent = { { page, handler } } });
}
