using Engine;
using Wyrmbinder;
using static Wyrmbinder.UILayoutAndScaling;

namespace Content;

/// <summary>
/// The page of a fight. Health is at the top, where one glances; buttons are at the bottom, where the thumbs are. The four
/// whose names begin with Alt_ are for players who want both steps under one thumb.
/// </summary>
public static class BattlePage
{
    public static SceneObject Create()
    {
        var fight = new UIIngamePage { tfGems = Skin.Number("", colour: 0x9EEBFF, width: 0.7f), tfGold = Skin.Number("", colour: 0xFFE08A, width: 0.7f) };
        var page = new SceneObject("IngamePage") { fight };
        page.Add(new UIPage { onEnter = { { page, "OnShow" } } });

        var slices = FightGauges.Slices("SlicesElements", new(-3.02f, -0.78f, 0));
        fight.slicesBar = slices.Need<UISlicesBar>();
        fight.potions = FightButtons.Potions("Potions", new(-1.75f, 1.95f, 0));
        fight.InputBlocker = new("InputBlocker", at: new(0, 0, -0.4f), scale: Skin.WholeScreen, active: false) { new FlatCollider(), new UIButton { inputLayer = 5 } };
        fight.CriticalAnimation = FightCombos.Flash("CriticalAnimation", 0xFFF0C0);
        fight.HitAnimation = FightCombos.Flash("HitAnimation", 0xE03030);
        fight.swipeArrow = FightCombos.SwipeArrow();

        page.Add(
        [
            Corner("TopLeftAnchor", -4.8f, 3.2f,
                FightGauges.Hero("PlayerHealthBar", new(0.98f, -0.38f, 0)),
                Skin.Counter("Gold", new(1.62f, -0.78f, 0), Icons.Coin, fight.tfGold),
                Skin.Counter("Gems", new(2.86f, -0.78f, 0), Icons.Gem, fight.tfGems),
                // On the other side it would hide whoever throws from there.
                FightCombos.Combos("Combos", new(0.78f, -1.55f, 0), out fight.combosUISystem)),
            Corner("TopRightAnchor", 4.8f, 3.2f, FightGauges.Beast("EnemyHealthBar", new(-0.98f, -0.38f, 0)), slices),
            Corner("TopCenterAnchor", 0, 3.2f, FightButtons.Pause(page, "PauseButton", new(0, -0.4f, 0))),
            Corner("BottomLeftAnchor", -4.8f, -3.2f,
                FightButtons.Left(page, "LeftArrowButton", new(0.8f, 0.85f, 0)), FightButtons.Shield(page, "ShieldButton", new(1.95f, 0.72f, 0)),
                Other(FightButtons.Left(page, "Alt_LeftArrowButton", new(0.8f, 0.85f, 0))), Other(FightButtons.Right(page, "Alt_RightArrowButton", new(2, 0.85f, 0)))),
            Corner("BottomCenterAnchor", 0, -3.2f, Other(FightButtons.Shield(page, "Alt_ShieldButton", new(0, 0.8f, 0), 1.15f))),
            Corner("BottomRightAnchor", 4.8f, -3.2f,
                FightButtons.Right(page, "RightArrowButton", new(-0.8f, 0.85f, 0)), FightButtons.Sword(page, "SwordButton", new(-2.05f, 0.8f, 0)),
                Other(FightButtons.Sword(page, "Alt_SwordButton", new(-1.05f, 0.9f, 0))), fight.potions),
            fight.InputBlocker, fight.CriticalAnimation, fight.HitAnimation, fight.swipeArrow, QtePrompts.Create(fight.swipeArrow),
        ]);
        return page;
    }

    /// <summary>Buttons that are not seen until the player has chosen them.</summary>
    static SceneObject Other(SceneObject button)
    {
        button.SetActive(false);
        return button;
    }

    /// <summary>A point at the edge of the screen, which what hangs on it follows.</summary>
    static SceneObject Corner(string name, float x, float y, params SceneObject[] parts)
    {
        var corner = new SceneObject(name, at: new(x, y, 0)) { parts };
        if (x != 0) corner.Add(new UILayoutAndScaling { xLayout = LayoutType.Outer });
        return corner;
    }
}
