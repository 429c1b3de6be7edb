using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>The pages of the two chests that cost something. They keep to the edges, for the chest is in the middle.</summary>
public static class ChestPages
{
    public static SceneObject Magic()
    {
        var hud = new UIMagicChestHUD();
        var page = new SceneObject("MagicChestHUD") { hud, StatusBars.Purse() };
        page.Add([
            Title(out hud.tfTitle).As(out hud.Title),
            Pay(Calls(page, nameof(hud.OnChestClick)), Icons.Coin, out hud.tfSubTitle, out hud.tfSubTitleCost).As(out hud.subTitleObj),
            Leave(hud.btClose = Calls(page, nameof(hud.Signal_OnBtCloseRelease))),
        ]);
        return page.OnLayer(0).Having(new UIPage { IsMenu = true });
    }

    public static SceneObject Ancient()
    {
        var hud = new UIArtifactChestHUD();
        var page = new SceneObject("ArtifactChestHUD") { hud, StatusBars.Purse() };
        page.Add(hud.Menu = new("Menu")
        {
            Title(out hud.TitleLabelText),
            Pay(Calls(page, nameof(hud.OnOpen)), Icons.Gem, out hud.CostLabelText, out hud.CostAmountText),
            Leave(Calls(page, nameof(hud.OnExit))),
        });
        return page.OnLayer(0).Having(new UIPage { IsMenu = true });
    }

    static SceneObject Title(out UITextField text) => Titles.Banner(new(0, 2, 0), out text);

    static SceneObject Pay(UIButton button, Portrait money, out UITextField words, out UITextField price) =>
        MainButton("btOpen", button, Line("Words", out words, 30), Picture("Money", money, 0.48f), Heading("Price", out price, 32))
            .Gap(0.1f).Padded(0.36f, 0.14f).Silent().Anchored(0, -1, margin: 0.35f);

    static SceneObject Leave(UIButton button) =>
        Row("BottomRightAnchor", Round("btClose", button, Icons.Close, 0.85f, sound: null).AsBack()).Anchored(1, -1, margin: 0.3f);
}
