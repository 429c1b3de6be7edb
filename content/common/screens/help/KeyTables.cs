using Engine;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>Which key does what, on parchment. The keys are those that the game listens to.</summary>
public static class KeyTables
{
    const float CapHeight = 0.26f, CapScale = 1.4f;

    public static SceneObject OnTheRoad(UIControlsPopup popup) => Table("Road", out popup.tfMovementsTitle,
        Does(Words(out popup.tfRun), Cap(Controls.Run), Cap(Controls.AlsoRun)),
        Does(Words(out _).Saying("controls_turn"), Cap(Controls.TurnLeft), Cap(Controls.TurnRight)),
        Does(Words(out popup.tfCamera), new SceneObject("Mouse") { new SpriteView(MenuIcons.Mouse) }.Sized(0.66f, 0.4f)),
        Does(Words(out _).Saying("controls_touch"), Picture("Hand", MenuIcons.Hand, 0.42f), Cap(Controls.Touch)),
        Does(Words(out _).Saying("controls_pause"), Cap(Controls.Back)));

    public static SceneObject InAFight(UIControlsPopup popup) => Table("Fight", out popup.tfCombatTitle,
        Does(Words(out popup.tfAttack), Cap(Controls.Strike)),
        Does(Words(out popup.tfHoldToCharge), Cap(Controls.Strike), Picture("Long", QuestPictures.Hourglass, 0.34f)),
        Does(Words(out popup.tfBlock), Cap(Controls.Block)),
        Does(Words(out popup.tfEvade), Cap(Controls.EvadeLeft), Cap(Controls.EvadeRight)),
        Does(Words(out _).Saying("item_potion"), Cap(Controls.Potion)));

    static SceneObject Table(string name, out UITextField heading, params SceneObject[] rows) =>
        Paper(name, [Heading("Heading", out heading, 27, 0x8A2A2E), .. rows]).Gap(0.06f).Grows();

    static SceneObject Does(SceneObject what, params SceneObject[] keys) =>
        Row("Does", Row("Caps", keys).Gap(0.04f).Centred().Wide(1.2f), what.Left().Grows()).Centred().High(0.46f);

    static SceneObject Words(out UITextField text) => Line("Text", out text, 23, Skin.Ink);

    static SceneObject Cap(Keyboard key)
    {
        var width = key is Keyboard.Space or Keyboard.Back ? 2 * CapHeight : CapHeight;
        return new SceneObject($"{key}", scale: new(CapScale))
        {
            new UINineSlice
            {
                sprite = FightSigns.Key, coreRect = FightSigns.KeyCore, width = width, height = CapHeight, pivot = new(width / 2, CapHeight / 2),
            },
            new SceneObject("Sign", at: new(0, 0.012f, Skin.Above))
            {
                key == Keyboard.Space ? new SpriteView(FightSigns.SpaceBar) : Menus.Bold(NameOf(key), width, 15, Skin.Ink),
            },
        }.Sized(width * CapScale, CapHeight * CapScale);
    }

    static string NameOf(Keyboard key) => key switch { Keyboard.Back => "Esc", Keyboard.Up => "↑", _ => key.Printed() };
}
