using Engine;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>How the game is played: the road on the left, a fight on the right.</summary>
public static class HelpPage
{
    public static SceneObject Create()
    {
        var (help, popup) = (new UIHelpWebPopup(), new SceneObject("HelpWebPopup"));
        var menu = Window("Menu", out help.tfTitle, Calls(popup, nameof(help.OnCloseClick)),
            Row("Tables", KeyTables.OnTheRoad(help), KeyTables.InAFight(help)).Gap(0.14f),
            Row("Stuff", MainButton("btOk", Calls(popup, nameof(help.OnCloseClick)), Label("Text", "ok", 28)).Silent().AtLeast(2.4f, 0.6f)));
        return popup.Overlaying(help, new SceneObject("AnimatedObj") { menu.Gap(0.16f).Wide(7.9f) });
    }
}
