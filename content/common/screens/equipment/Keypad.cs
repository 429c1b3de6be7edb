using Engine;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>The page for secret codes: the artifact and where its code is found, and beside them the keys.</summary>
public static class Keypad
{
    const float KeyWide = 0.98f, KeyHigh = 0.62f;

    static readonly ObjectClip drops = new("Drops", length: 0.45f)
    {
        Position = { { 0, new(0.06f, 6.92f, 0) }, { 0.36f, new(0, -0.28f, 0), Ease.Out }, { 0.45f, new(0, -0.14f, 0) } },
    };

    public static SceneObject Create()
    {
        var menu = new UISecretCodesMenu();
        var page = new SceneObject("SecretCodesMenu", at: new(0, 0, -0.5f)) { menu };
        var window = Window("Menu", out menu.UnlockLabel, Calls(page, nameof(menu.OnCloseClick)),
            Row("Sides",
                Column("Artifact",
                    Heading("Title", out menu.TitleText, 26),
                    ArtifactParts.Likeness(out menu.Picture, 1.7f),
                    Paper("Paper", Paragraph("Hint", out menu.HintText, 25, Skin.Ink).Grows()).Grows()).Wide(3.6f),
                Column("Keys",
                    Tile("Display", Heading("Code", out menu.CodeText, 38)).High(0.7f),
                    Digits(1, 2, 3),
                    Digits(4, 5, 6),
                    Digits(7, 8, 9),
                    Row("Row", Key("clear", nameof(menu.OnClearClick), Picture("Sign", Icons.Close, 0.36f)), Digit(0), Typing("del", Picture("Sign", Icons.Left, 0.4f))),
                    MainButton("btConfirm", Calls(page, nameof(menu.OnConfirmClick)), Line("Text", out menu.ButtonText, 26)).High(KeyHigh).Silent())
                    .Wide(3 * KeyWide + 0.2f)).Gap(0.25f));
        page.Add([PopupParts.BlockButton().OnLayer(0), window.Having(new ClipPlayer(drops) { StartsByItself = true }).OnLayer(1)]);
        return page.Having(new UIPage { IsMenu = true, onEnter = { { page, nameof(menu.OnShow) } } });

        SceneObject Digits(params int[] digits) => Row("Row", [.. digits.Select(Digit)]);
        SceneObject Typing(string key, SceneObject sign) => Key($"{key}_key", nameof(menu.OnNumberButtonClick), sign).Silent();
        SceneObject Key(string name, string handler, SceneObject sign) => Button(name, Calls(page, handler), sign).Sized(KeyWide, KeyHigh);

        SceneObject Digit(int digit)
        {
            var sign = Heading("Text", out var text, 32, Skin.Cream);
            return Typing(text.text = $"{digit}", sign);
        }
    }
}
