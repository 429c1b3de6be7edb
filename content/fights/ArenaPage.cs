/*
 * Puts the fight screen together and carries its input to the hero. Create builds three bars and
 * gives the same objects to the skin that shows them and to the component that fills them, then
 * adds buttons whose press and release call methods on the page by name. Those methods send
 * messages to the player, who is looked up at each call, so a press without a player does nothing.
 * In the other direction OnInitBattle and the two update methods read a Character and set the
 * bars.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;

namespace Content;

/// <summary>What one needs on the screen to fight: both healths, the shield, and four buttons that keys hold too.</summary>
public sealed class ArenaPage : Component
{
    public UIBar? Hero, Shield, Beast;

    public static SceneObject Create()
    {
        var (hero, shield, beast) = (Bar(), Bar(), Bar());
        var page = new SceneObject("IngamePage")
        {
            new UIPage(),
            new UIIngamePage(),
            new ArenaPage { Hero = hero, Shield = shield, Beast = beast },
            Skin.Bar("Hero", new(-2.6f, 2.75f, 0), 3.2f, 0x4FC46F, hero),
            Skin.Bar("Shield", new(-2.6f, 2.4f, 0), 3.2f, 0x6FA8E8, shield),
            Skin.Bar("Beast", new(2.6f, 2.75f, 0), 3.2f, 0xE85A4A, beast),
        };
        page.Add(Button(page, Skin.RoundButton("Left", new(-4, -2.3f, 0), Icons.Left), nameof(LeftDown), nameof(LeftUp)));
        page.Add(Button(page, Skin.RoundButton("Shield button", new(-2.8f, -2.3f, 0), Icons.Shield), nameof(ShieldDown), nameof(ShieldUp)));
        page.Add(Button(page, Skin.RoundButton("Sword", new(2.8f, -2.3f, 0), Icons.Sword, isRed: true), nameof(SwordDown), nameof(SwordUp)));
        page.Add(Button(page, Skin.RoundButton("Right", new(4, -2.3f, 0), Icons.Right), nameof(RightDown), nameof(RightUp)));
        return WorldInterface.Build(page);
    }

    static UIBar Bar() => new() { UpdateType = UIBar.UpdateTypes.LERP };

    static SceneObject Button(SceneObject page, SceneObject button, string down, string up)
    {
        var signals = button.Get<UIButton>()!;
        (signals.shouldDisablePressSignal, signals.shouldDisableReleaseSignal) = (false, false);
        signals.onPressedEvent.Add(page, down);
        signals.onReleaseEvent.Add(page, up);
        // A finger may slide off before it lifts. Without this line no Up method would run then,
        // and the hero would not be told that the shield was let go.
        signals.onReleaseOutsideEvent.Add(page, up);
        return button;
    }

    static SceneObject? Player => GameManager.Instance?.playerGO;

    void LeftDown() => Player?.Send("OnEvadeRequest", EvadeDirections.Left);
    void LeftUp() => Player?.Send("OnEvadeRelease", EvadeDirections.Left);
    void RightDown() => Player?.Send("OnEvadeRequest", EvadeDirections.Right);
    void RightUp() => Player?.Send("OnEvadeRelease", EvadeDirections.Right);
    void ShieldDown() => Player?.Send("OnBlockRequest");
    void ShieldUp() => Player?.Send("OnBlockRelease");
    void SwordDown() => Player?.Send("OnSwordRequest");
    void SwordUp() => Player?.Send("OnSwordRelease");

    protected override void WhenEnabled()
    {
        // These names must equal those given to Skin.RoundButton in Create. Plain "Shield" is
        // already the name of a bar, so the button has a longer one.
        Hold(Keyboard.A, "Left");
        Hold(Keyboard.D, "Right");
        Hold(Keyboard.S, "Shield button");
        Hold(Keyboard.Space, "Sword");
    }

    /// <summary>
    /// Gives the key a function that works out the button's point on the screen. It returns null
    /// when the button is missing or inactive, or when there is no UI camera to place it.
    /// </summary>
    void Hold(Keyboard key, string button) => key.HoldsButton(() =>
    {
        if (Owner.Child(button) is not { IsActive: true } place || UIManager.Instance?.UICamera?.ToScreen(place.Position) is not { } at) return null;
        return new(at.X, at.Y);
    });

    void OnInitBattle(BattleData battle)
    {
        foreach (var fighter in (SceneObject?[])[Player, battle.mainBeastGO])
            if (fighter?.Get<Character>() is { } character) UpdateHealthBars(character);
        UpdateShieldUI();
    }

    void UpdateHealthBars(Character fighter) => (fighter.IsBeast ? Beast : Hero)?.SetValue(fighter.Hp, fighter.HpMax);

    void UpdateShieldUI()
    {
        if (Player?.Get<Character>() is { } hero) Shield?.SetValue(hero.ShieldEnergy, hero.MaxShieldEnergy);
    }
}
