/*
 * Assembles the title page: the game's name, the plaques for play and clear, the extra panels, and
 * the clip that brings them in one after another. Clip, buttons and page events find their targets
 * by object path or method name, so these names tie the parts together. Create first builds the
 * page with its UIStartPage component, then adds what needs that component or the finished page.
 * Flight separately makes a camera that circles a place in the world.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>The name of the game above, a big button to begin below, and the world between them.</summary>
public static class TitlePage
{
    const float Up = 2.3f, Down = -2.5f;

    /// <summary>
    /// Keys are paths below the page and must match the names of the objects there. The times
    /// interlock: the wyrm is fully grown at 1.1, just when the camera shakes and the play button
    /// begins to grow, and the last button is done at 2, the clip's whole length.
    /// </summary>
    static readonly ObjectClip comesIn = new("StartPageIn@", length: 2)
    {
        ["Title/Word"] = { Active = { { 0, false }, { 0.25f, true } } },
        ["Title/Wyrm"] = { Scale = { { 0, new Vector3(0, 1, 1) }, { 0.55f, new Vector3(0, 1, 1) }, { 1.1f, 1, Ease.Out } } },
        ["Title/Glints"] = { Active = { { 0, false }, { 1, true } } },
        ["PlayButton"] = { Scale = { { 0, 0 }, { 1.1f, 0 }, { 1.5f, 1, Ease.Overshoot } } },
        ["Corner/ClearButton"] = { Scale = { { 0, 0 }, { 1.6f, 0 }, { 1.9f, 1, Ease.Overshoot } } },
        ["MoarStuff/MoarButton"] = { Scale = { { 0, 0 }, { 1.7f, 0 }, { 2, 1, Ease.Overshoot } } },
        Cues = { new(1.1f, nameof(UISpecificEvents.ShakeCamLow)), new(1.15f, "PlayAudioclipAtAnimTime", InterfaceSounds.Dialogue.Name) },
    };

    public static SceneObject Create()
    {
        // Made ahead of the page because each goes to two places, its plaque and the UIStartPage
        // component, which must hold the same object.
        UIButton play = new(), clear = new();
        var title = Titles.Game(new(0, Up, 0));
        // Relies on the title having a child named Word, which the clip addresses too. Without it
        // the ! hides a null from the compiler and this line throws.
        title.Child("Word")!.Add(new HoppingLetters { Spread = 0.6f });
        title.Add(new SceneObject("Glints", at: new(0, 0, -0.05f))
        {
            new Particles { Rate = 3, From = Source.Box(7.4f, 0.8f, 0), Life = (0.5f, 0.9f), Size = (0.25f, 0.5f), FadeIn = 0.4f, Speck = Speck.Star, Glow = 1, Colour = 0xFFF3D0 },
        });
        var page = new SceneObject("StartPage")
        {
            new ClipPlayer(comesIn), new UIAnimEvents(), new UISpecificEvents(), new UIStartPage { btPlay = play, btClearData = clear },
            title,
            Skin.Plaque("PlayButton", new(0, Down, 0), MenuIcons.Play, new("tfPlay") { Skin.PlaqueText(42) }, play, isRed: true, size: 1.15f).AsMain(),
            new SceneObject("Corner", at: new(-4.8f, 0, 0))
            {
                new UILayoutAndScaling { xLayout = UILayoutAndScaling.LayoutType.Outer },
                Skin.Plaque("ClearButton", new(1.25f, -2.68f, 0), MenuIcons.Bin, new("tfClear") { Skin.Text("", 1.16f, 20) }, clear, size: 0.72f),
            },
        };
        // Get finds the component only because the initialiser above has already added it, so this
        // can't move before the page is built.
        page.Add(MorePanel.Create(page.Get<UIStartPage>()!, page));
        if (Outside.Current.Settings.GeoHost != "") page.Add(OtherGames.Create());
        // The handlers are looked for on the page, where UIStartPage sits, and not on the button.
        play.onReleaseEvent.Add(page, nameof(UIStartPage.Signal_OnPlayRelease));
        clear.onReleaseEvent.Add(page, nameof(UIStartPage.OnClearClick));
        page.Add(new UIPage { IsMenu = true, onEnter = { { page, nameof(UIStartPage.OnShow) } } });
        return page;
    }

    /// <summary>Carries the camera around a place of the world as long as the title is shown.</summary>
    public static SceneObject Flight(Vector3 around, float distance, float height, float yaw = 0) => new("TitleCutscene", tag: "TitleCutscene")
    {
        new TitleCutscene(),
        new SceneObject("Way") { new Camera(), new CirclingCamera { Middle = around, Distance = distance, Height = height, Yaw = yaw } },
    };
}
