/*
 * Runs a visit to the wizard's chest: a tap claims it and brings up its page with temporary music,
 * Open reports the opening and plays it, and leaving brings the world back. The lid follows fixed
 * times and does not wait for the reward to finish.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>The wizard's chest, which takes gold and gives what it likes.</summary>
public sealed class OrvinMagicChest : PrizeChest
{
    /// <summary>From the tap until the world is seen again.</summary>
    public bool MagicChestEnabled { get; private set; }

    public void EnableMagicChest()
    {
        if (!Claim()) return;
        (MagicChestEnabled, Hub.CurrentMagicChest) = (true, this);
        GameAudioManager.Instance.PlayTemporaryMusic(Music, 1);
        Hub.Start(EnableChest("MagicChestHUD"));
    }

    public void DisableMagicChest()
    {
        if (!Release()) return;
        GameAudioManager.Instance.StopTemporaryMusic();
        // Cleared while the screen is black, about 0.8 seconds before the chest can be claimed
        // again.
        Hub.Start(DisableChest(inTheDark: () => MagicChestEnabled = false));
    }

    /// <summary>One opening, which is paid for.</summary>
    public void Open()
    {
        AchievementsManager.Instance.AddStep("OrvinChest", 1);
        Deeds.Report(QuestStep.GenericTaskTypes.OrvinChest);
        Hub.Start(OpenTask());
    }

    protected override void OnTap() => EnableMagicChest();
    protected override void Leave() => DisableMagicChest();

    IEnumerator<Wait> OpenTask()
    {
        Opening = true;
        LiftLid();
        yield return Wait.Seconds(0.75f);
        if (Hub.MagicChestHUD is { } page) Hub.Start(page.ChestReward(Owner.Position));
        // With the 0.75 seconds before the reward, the lid is up for about 1.3.
        yield return Wait.Seconds(0.55f);
        Close();
        Opening = false;
    }
}
