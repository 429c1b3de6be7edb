using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>The name of the game over the world, and a big button to begin.</summary>
public static class TitlePage
{
    const float Up = 2.05f;

    static readonly ObjectClip comesIn = new("StartPageIn@", length: 2)
    {
        ["Title"] = { Position = { { 0, new Vector3(0, 4.6f, 0) }, { 0.35f, new Vector3(0, 4.6f, 0) }, { 1.15f, new Vector3(0, Up, 0), Ease.Overshoot } } },
        ["PlayButton"] = { Scale = { { 0, 0 }, { 1.1f, 0 }, { 1.5f, 1, Ease.Overshoot } } },
        ["Corner/ClearButton"] = { Scale = { { 0, 0 }, { 1.6f, 0 }, { 1.9f, 1, Ease.Overshoot } } },
    };

    public static SceneObject Create()
    {
        UIButton play = new(), clear = new();
        var page = new SceneObject("StartPage")
        {
            new ClipPlayer(comesIn), new UIStartPage { btPlay = play, btClearData = clear },
            Titles.Game(new(0, Up, 0)),
            Labelled(Skin.RoundButton("PlayButton", new(0, -1.75f, 0), MenuIcons.Play, 1.6f, isRed: true, play, sound: null), "tfPlay", -1.08f, 36),
            new SceneObject("Corner", at: new(-4, 0, 0))
            {
                new UILayoutAndScaling { xLayout = UILayoutAndScaling.LayoutType.Outer },
                Labelled(Skin.RoundButton("ClearButton", new(0, -2.35f, 0), MenuIcons.Bin, 0.6f, button: clear, sound: null), "tfClear", -0.47f, 18),
            },
        };
        play.onReleaseEvent.Add(page, nameof(UIStartPage.Signal_OnPlayRelease));
        clear.onReleaseEvent.Add(page, nameof(UIStartPage.OnClearClick));
        page.Add(new UIPage { onEnter = { { page, nameof(UIStartPage.OnShow) } } });
        return page;
    }

    /// <summary>Carries the camera around a place of the world as long as the title is shown.</summary>
    public static SceneObject Flight(Vector3 around, float distance, float height, float yaw = 0) => new("TitleCutscene", tag: "TitleCutscene")
    {
        new TitleCutscene(),
        new SceneObject("Way") { new Camera(), new CirclingCamera { Middle = around, Distance = distance, Height = height, Yaw = yaw } },
    };

    static SceneObject Labelled(SceneObject button, string name, float below, int pixels)
    {
        button.Add(Menus.Shaded(name, new(0, below, Skin.Above), Menus.Bold("", 1.5f, pixels)));
        return button;
    }
}
