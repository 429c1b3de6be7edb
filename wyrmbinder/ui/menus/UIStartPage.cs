using Engine;

namespace Wyrmbinder;

/// <summary>The title page. Its own clip stands still until the flight behind it has arrived.</summary>
public sealed class UIStartPage : Component
{
    /// <summary>The flight behind the page; it registers itself.</summary>
    public TitleCutscene? titleCutscene;

    static UIStartPage() => Game.Forgotten += static () => ChangedScene = false;

    /// <summary>The player came from another world, so the title is passed over.</summary>
    public static bool ChangedScene { get; set; }

    public void PlayAnimation()
    {
        if (Get<ClipPlayer>()?.Current is { } clip) clip.Speed = 1;
    }

    protected override void WhenEnabled()
    {
        titleCutscene?.Owner.SetActive(!ChangedScene);
        if (Get<ClipPlayer>() is not { Current: { } clip } player) return;
        player.Play();
        (clip.Time, clip.Speed) = (0, 0);
        player.Sample();
    }
}
