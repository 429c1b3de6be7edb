/*
 * Plays the landing of a tired fish as one timed sequence and pays for it. Tug starts RewardFish
 * when the fish's time is up; HoldUp then moves the fish from the bobber to the hero's hand, and
 * GiveReward adds up the rewards for the popup. Changes of camera and pose happen while the screen
 * is black, and EndFishing brings back the wait for a bite.
 */
using Engine;
using static Wyrmbinder.Item;
using static Wyrmbinder.WorldPlayer;

namespace Wyrmbinder;

// The fish comes out of the water, is held up and pays.
public sealed partial class UIFishingHUD
{
    const float Fade = 0.5f, SecondsToSeeTheFish = 1.6f;

    /// <summary>The fish has given up, and is not counted yet.</summary>
    public bool IsRewarding { get; private set; }

    IEnumerator<Wait> RewardFish(FishData fish)
    {
        // While this is set, Tug and Pull return at once, so the fish can be neither lost nor paid
        // for twice.
        IsRewarding = true;
        ShowControls(waiting: false, pulling: false);
        Spot.RetrieveBobber();
        Hero.State = States.FISHING_RETRIEVE;
        yield return Wait.Seconds(0.52f);
        GameAudioManager.Instance.PlaySoundDelayed("fish_catched", 0.3f);
        GameAudioManager.Instance.PlaySoundRange("water_splash", 4);
        yield return Wait.Seconds(0.6f);
        UIRoot.Instance.FadeToBlack(Fade);
        yield return Wait.Seconds(Fade);

        HoldUp(Spot.CurrentFishObject.Needed());
        UIRoot.Instance.FadeToTransparent(Fade);
        yield return Wait.Seconds(Fade + SecondsToSeeTheFish);
        GiveReward(fish);
        // The loop below ends at once if the popup is not shown yet, so it gets half a second to
        // appear.
        yield return Wait.Seconds(0.5f);
        while (IsRewardShown) yield return Wait.Frame;
        UIRoot.Instance.FadeToBlack(Fade);
        yield return Wait.Seconds(Fade);

        fish.Catch();
        EndFishing();
        yield return Wait.Seconds(0.2f);
        UIRoot.Instance.FadeToTransparent(Fade);
        // Cleared only after the fade back has begun, because WhenDisabled relies on it to lift
        // the black.
        IsRewarding = false;
    }

    static void HoldUp(SceneObject fish)
    {
        Spot.SetRewardCam();
        Hero.State = States.FISHING_REWARD;
        var hand = WorldGame.Instance.JoryRightHand.Needed();
        var holder = hand.Child("FishPosHolder").Needed();
        // FishPosHolder only lends its place and rotation, which are set after the new parent so
        // that they hold in the world.
        fish.SetParent(hand);
        (fish.Position, fish.Rotation) = (holder.Position, holder.Rotation);
    }

    static void GiveReward(FishData fish)
    {
        var (coins, gems, potions, experience) = (0, 0, 0, 0);
        foreach (var (kind, amount) in fish.FishRewards)
        {
            // A tenth of the amount is added per pound, rounded down: 5 at 2.5 pounds gives 5 + 1
            // = 6.
            var byWeight = amount + (int)(fish.FishPounds * amount / 10);
            if (kind == ItemID.Potion) Spot.lastRareTime = TimeManager.time;
            // One potion reward in three turns into as many gems. Weight adds nothing to gems or
            // potions.
            if (kind == ItemID.Gem || (kind == ItemID.Potion && Chance.Range(0, 3) == 0)) gems += amount;
            else if (kind == ItemID.Potion) potions += amount;
            else if (kind == ItemID.Gold) coins += byWeight;
            else experience += byWeight;
        }

        var page = WorldGame.Instance.RewardPopup;
        var weight = LocalizationsManager.GetLocaleString("fish_pounds").Replace("$", FormattableString.Invariant($"{fish.FishPounds:0.#}"));
        var name = fish.IsJunk ? fish.GetFishName() : $"{weight} {fish.GetFishName()}";
        page.PushRewardDatas(new()
        {
            rewardType = RewardTypes.Fishing, dGoldWon = coins, dGemsWon = gems, dPotionsWon = potions, dXpWon = experience,
            subTitleText = name, isJunk = fish.IsJunk,
        });
        page.IsFishReward = true;
        // Junk costs no catch.
        if (!fish.IsJunk) Spot.RemoveChance();
    }
}
