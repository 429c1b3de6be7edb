/*
 * Runs a visit to the ancient chest: a tap claims it, changes the music and brings up its page,
 * Open plays one opening there, and leaving brings the world back. The lid stays up for as long as
 * the page is still rewarding.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>The ancient chest, which takes gems and holds pieces of artifacts.</summary>
public sealed class ArtifactsChest : PrizeChest
{
    /// <summary>From the tap until its view is left altogether.</summary>
    public bool ChestEnabled { get; private set; }

    public void EnableArtifactsChest()
    {
        if (!Claim()) return;
        (ChestEnabled, Hub.CurrentArtifactsChest) = (true, this);
        GameAudioManager.Instance.FadeOutMusic(FADE_SPEED / 2);
        // Starts when the old music has faded out, after 0.4 seconds, while the screen is still
        // going dark.
        GameAudioManager.Instance.PlayMusicDelayed(Music, FADE_SPEED / 2, 1);
        Hub.Start(EnableChest("ArtifactChestHUD"));
    }

    public void DisableArtifactsChest()
    {
        if (!Release()) return;
        GameAudioManager.Instance.FadeOutMusic(FADE_SPEED);
        Hub.Start(DisableChest(atTheEnd: () =>
        {
            // Runs after both fades, about 1.6 seconds after leaving began, so ChestEnabled
            // outlasts the page.
            GameAudioManager.Instance.PlayOpenWorldMusic();
            ChestEnabled = false;
        }));
    }

    /// <summary>One opening, which is paid for.</summary>
    public void Open()
    {
        AchievementsManager.Instance.AddStep("AncientChest", 1);
        Hub.Start(OpenTask());
    }

    protected override void OnTap() => EnableArtifactsChest();
    protected override void Leave() => DisableArtifactsChest();

    IEnumerator<Wait> OpenTask()
    {
        Opening = true;
        LiftLid();
        yield return Wait.Seconds(0.26f);
        if (Hub.ArtifactChestHUD is { } page) Hub.Start(page.ChestReward(Owner.Position));
        while (UIArtifactChestHUD.rewarding) yield return Wait.Frame;
        Close();
        Opening = false;
    }
}
