using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>The new level in a wreath, over the hero who raises his sword.</summary>
public static class LevelUpPage
{
    static readonly ObjectClip turns = new("Turns", length: 3) { Angles = { { 0, default }, { 3, new Vector3(0, 0, 75), Ease.Linear } } };

    public static SceneObject Create()
    {
        var feast = new UILevelUpPopup { tfLevel = Skin.Number("", 0.62f, Skin.Gold, width: 0.7f) };
        var popup = PopupParts.Unveiled("LevelUpPopup", UIRoot.LEVEL_UP_POPUP_PRIORITY, feast,
            new("Rays", at: new(0, 2.3f, 0.1f), scale: new(4.6f)) { new SpriteView(Ornaments.Rays) { Colour = 0xFFE08A }, new ClipPlayer(turns) { StartsByItself = true } },
            new("Wreath", at: new(0, 2.3f, -0.1f))
            {
                PopupParts.PopsIn(0.25f), new SpriteView(Ornaments.Laurel), new SceneObject("Level", at: new(0, 0, Skin.Above)) { feast.tfLevel },
            },
            Titles.Banner(new(0, 1.42f, 0), out feast.tfLevelUpTitle, scale: 0.85f),
            PopupParts.Confetti(new(0, 1.5f, -0.2f)));
        popup.PausingOnBack().Get<UIPopup>()!.onShow.Add(popup, nameof(feast.OnShow));
        return popup;
    }
}
