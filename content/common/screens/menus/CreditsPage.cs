using Engine;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>How the game was made, and thanks to the makers of all that it is built on.</summary>
public static class CreditsPage
{
    const float Height = 4.4f;

    /// <summary>The packages by their own names, and the keys of what each does for the game.</summary>
    public static readonly (string Package, string For)[] Thanks =
    [
        ("Raylib-cs", "credits_for_window"),
        ("Jitter2", "credits_for_physics"),
        ("FftSharp", "credits_for_waves"),
        ("sqlite-net-pcl, SourceGear.sqlite3", "credits_for_saves"),
        ("BouncyCastle.Cryptography", "credits_for_secrets"),
        ("SharpZipLib", "credits_for_archives"),
        ("Avalonia.Fonts.Inter", "credits_for_letters"),
        ("xunit.v3", "credits_for_tests"),
    ];

    public static SceneObject Create()
    {
        var (credits, close) = (new UICreditsPopup { DefaultScrollerPos = Height - 0.5f }, new UIButton());
        var window = Window("AnimatedObj", out var title, close, List("List", out var list,
        [
            Column("Before").High(Height),
            Part("developedby"), Part("production_and_design"), Part("programming"), Part("3dart"), Part("2dart"), Part("sound"), Part("qa"),
            Part("specialthanks"), .. Thanks.Select(static one => Thank(one.Package, one.For)),
            Column("Last", Picture("Ring", BeastPictures.Ring, 0.9f), Paragraph("Text", out _, 24, Skin.Gold).Saying("credits_last"))
                .Centred().Padded(0, 0.3f),
            Column("After").High(Height),
        ]).High(Height)).Wide(6.6f);
        title.Owner.Saying("credits");

        // It goes round, so there is no place in it for a bar to show.
        list.Bar = null;
        credits.creditsScroller = list.Need<UIScroller>();
        list.Owner.Add(new UIScrollerController());
        var popup = Overlay("CreditsPopup", credits, window, pausesGame: false);
        close.onReleaseEvent.Add(popup, nameof(credits.OnCloseClick));
        return popup;
    }

    static SceneObject Part(string key) =>
        Column("Part", Heading("Title", out _).Saying("credits_" + key), Paragraph("Text", out _).Saying($"credits_{key}_text")).Gap(0.02f)
            .Padded(0, 0.14f);

    static SceneObject Thank(string package, string key)
    {
        var thanks = Column("Thanks", Heading("Package", out var name, 22, 0x9EEBFF), Paragraph("For", out _, 19).Saying(key)).Gap(0)
            .Padded(0, 0.06f);
        name.text = package;
        return thanks;
    }
}
