using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>What is said in passing, over every page and popup: how far a task is, an achievement, the name of a view.</summary>
public static class NoticeLayer
{
    // In front of the popups, behind the veil that fades the screen.
    const float InFront = -1.9f;

    static readonly ObjectClip flashes = new("Flashes", length: 0.8f) { Alpha = { { 0, 0 }, { 0.12f, 0.85f }, { 0.8f, 0, Ease.Out } } };

    /// <param name="more">What else lies over all pages: the box in which people talk.</param>
    public static SceneObject Create(params SceneObject[] more)
    {
        var hud = new UIGenericHUD { UIArtifactCollectedMenuPrefab = ArtifactFound.Create() };
        var layer = new SceneObject("GenericHUD") { hud, more };
        layer.Add(new SceneObject("Notices", at: new(0, 0, InFront))
        {
            Tile("QuestStep", Picture("Sign", QuestMarks.Goal, 0.4f), Heading("tfStep", out hud.QuestStepText, 26, Skin.Cream))
                .Centred().Passing(seconds: 2.6f, y: 1.45f).As(out hud.QuestStepObj),
            Tile("Achievement",
                Picture("Laurel", Ornaments.Laurel, 0.6f),
                Column("Words", Line("tfTitle", out hud.tfAchiTitle, 19), Heading("tfName", out _)).Gap(0))
                .Gap(0.24f).Centred().Passing(seconds: 2.9f, y: -2.6f).As(out hud.AchievNotice),
            Tile("Deed",
                Picture("Medal", ServiceSigns.Medal, 0.7f),
                Column("Words", Label("tfTitle", "deed_done", 19), Heading("tfName", out _, 30)).Gap(0))
                .Gap(0.2f).Centred().Passing(seconds: 4.5f, y: -2.5f).As(out hud.DeedNotice),
            new SceneObject("Panorama") { Titles.Banner(default, out hud.PanoramaNameText, scale: 0.9f) }
                .Passing(seconds: 4.5f, y: 1.5f).As(out hud.PanoramaNotice),
            Verdict("ArrowMiss", "miss", 0xFF9A88).As(out hud.ArrowNoticeMiss),
            Verdict("ArrowNice", "nice_shot", 0xA8F098).As(out hud.ArrowNoticeNice),
            new SceneObject("Bloom", at: new(0, 0, 0.2f), active: false, scale: Skin.WholeScreen)
            {
                new SpriteView(Sprite.White), new ClipPlayer(flashes) { StartsByItself = true },
            }.As(out hud.BloomAnimObject),
            Button("SkipCutsceneButton", Calls(layer, nameof(hud.SkipTitleCutscene)), Label("Text", "skip"), Picture("Sign", Icons.Right, 0.3f))
                .AsMain().Anchored(1, -1, margin: 0.25f).As(out hud.SkipCutsceneButton),
        });
        if (Outside.Current.SocialNetwork != null) layer.Add(hud.ShareOnFBObj = ServicePages.Share());
        return layer;
    }

    static SceneObject Verdict(string name, string key, Colour colour) =>
        Tile(name, Heading("tfName", out _, 34, colour).Saying(key)).Passing(seconds: 1.2f, y: -2.2f);

    /// <summary>It pops up when it is switched on, and switches itself off.</summary>
    static SceneObject Passing(this SceneObject notice, float seconds, float y)
    {
        notice.LocalPosition = Vector3.UnitY * y;
        var passes = new ObjectClip("Passes", seconds)
        {
            Scale = { { 0, 0.6f }, { 0.22f, 1, Ease.Overshoot }, { seconds - 0.18f, 1 }, { seconds, 0, Ease.In } },
            Active = { { 0, true }, { seconds, false } },
        };
        return notice.Having(new ClipPlayer(passes) { StartsByItself = true }).Hidden();
    }
}
