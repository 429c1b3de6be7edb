using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>What a fight's page announces: hits, prizes, and the swipe that is asked for. The wider a text, the further it reaches to the right.</summary>
public static class FightCombos
{
    static readonly ObjectClip
        hit = new("hit_num_anim", length: 0.25f) { Scale = { { 0, 1.6f }, { 0.14f, 0.94f, Ease.Out }, { 0.25f, 1 } } },
        flash = new("LightHit", length: 0.3f) { Scale = { { 0, 0.6f }, { 0.3f, 1.7f, Ease.Out } }, Alpha = { { 0, 0.9f }, { 0.3f, 0 } } },
        bonus = new("combo_bonus_anim", length: 1.6f)
        {
            Position = { { 0, new(0, -0.25f, 0) }, { 0.2f, default, Ease.Out }, { 1.3f, default }, { 1.6f, new(0, 0.25f, 0), Ease.In } },
            Scale = { { 0, 0.3f }, { 0.2f, 1.15f, Ease.Out }, { 0.3f, 1 }, { 1.4f, 1 }, { 1.6f, 0, Ease.In } },
        },
        sweep = new("ArrowSwipeEffect", length: 0.9f)
        {
            Position = { { 0, new(0, -0.6f, 0) }, { 0.55f, new(0, 0.55f, 0), Ease.InOut }, { 0.9f, new(0, 0.6f, 0) } },
            Alpha = { { 0, 0 }, { 0.15f, 1 }, { 0.6f, 1 }, { 0.85f, 0 } },
        };

    public static SceneObject Combos(string name, Vector3 at, out UICombos combos)
    {
        var (count, light, banner) = (new ClipPlayer(hit), new ClipPlayer(flash), new ClipPlayer(bonus));
        combos = new()
        {
            btfHitNum = Skin.Number("", Skin.Huge, Skin.Gold, width: 2), tfHitLabel = Skin.Text("", 0.9f, 22, height: 0.28f), tfMaxComboLabel = Skin.Text("", 2.3f, 34, Skin.Gold, 0.5f),
            numHitAnim = count, lightHitAnim = light, BonusAnim = banner,
            tfBonusNum = Skin.Number("", 0.3f), tfBonusLabel = Skin.Text("", 1.5f, 26, Skin.Gold),
            tfGreenText = Skin.Text("", 0.5f, 24, 0x9CF08A), tfBrownText = Skin.Text("", 0.5f, 24, 0xE8B888), BonusIcon = new(),
            icons = [Named("icon_gem", Icons.Gem), Named("icon_shield_small", Icons.Shield), Named("icon_coins", Icons.Coin), Named("icon_potion", Icons.Potion)],
        };
        combos.HitObj = new("Hits")
        {
            new SceneObject("Light", at: new(0, 0, 0.01f)) { light, new SpriteView(Icons.Ring) },
            new SceneObject("Count") { count, combos.btfHitNum },
            new SceneObject("Word", at: new(0, -0.58f, 0)) { combos.tfHitLabel, Plate(1.1f, 0.34f) },
            new SceneObject("Full combo", at: new(0.72f, 0, 0)) { combos.tfMaxComboLabel, Plate(2.6f, 0.62f) },
        };
        combos.BonusObj = new("Bonus", at: new(0.26f, -1.02f, 0))
        {
            new SceneObject("Banner")
            {
                banner,
                Plate(1.7f, 0.46f),
                new SceneObject("Icon", at: new(-0.52f, 0, Skin.Above), scale: new(0.62f)) { combos.BonusIcon },
                new SceneObject("Amount", at: new(0, 0, Skin.Above)) { combos.tfBonusNum },
                new SceneObject("Critical", at: new(0, 0, Skin.Above)) { combos.tfBonusLabel },
                new SceneObject("Health", at: new(0.52f, 0, Skin.Above)) { combos.tfGreenText },
                new SceneObject("Experience", at: new(0.52f, 0, Skin.Above)) { combos.tfBrownText },
            },
        };
        return new(name, at) { combos, combos.HitObj, combos.BonusObj };
    }

    static SceneObject Plate(float width, float height)
    {
        var plate = Skin.Plate(Frames.Plate, width, Colour.White, height);
        plate.LocalPosition = new(0, 0, -Skin.Above);
        return plate;
    }

    /// <summary>The combos ask for their icons by names of their own.</summary>
    static Sprite? Named(string name, Sprite? icon) => icon == null ? null : new(name, icon.Sheet, icon.Area, icon.Pivot, icon.PixelsPerUnit, icon.Offset);

    public static SceneObject SwipeArrow()
    {
        var player = new ClipPlayer(sweep);
        return new("SwipeArrow", active: false) { new UISwipeArrow { arrowAnim = player }, new SceneObject("Arrow") { player, new SpriteView(FightSigns.Swipe) } };
    }

    /// <summary>Lights up the whole screen for a moment.</summary>
    public static SceneObject Flash(string name, Colour colour) => new(name, at: new(0, 0, -0.5f), scale: Skin.WholeScreen, active: false)
    {
        new ClipPlayer(new ObjectClip(name, length: 0.3f) { Alpha = { { 0, 0.24f }, { 0.3f, 0, Ease.Out } } }),
        new SpriteView(Sprite.White) { Colour = colour.WithAlpha(0) },
    };
}
