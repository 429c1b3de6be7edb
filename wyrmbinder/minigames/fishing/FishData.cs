using System.Numerics;
using Engine;
using static Wyrmbinder.QuestStep;

namespace Wyrmbinder;

/// <summary>What a catch pays. All that is no gold, gem or potion counts as experience.</summary>
public sealed record FishReward(Item.ItemID FishRewardType, int FishRewardAmount);

/// <summary>A kind of fish, on its template in the pools of a <see cref="FishingSpot"/>.</summary>
public sealed class FishData : Component
{
    /// <summary>The names are keys of the texts. No fish is AnyFish: a quest asks for that when all will do.</summary>
    public enum FishTypes { WornBoot, GorgedSalmon, RiverTuna, SummerBass, AnyFish, StormscaleTrout, RainbowSeabass, Terrorfish }

    const float BigPounds = 20, HeavyPounds = 25;

    public FishTypes FishType;
    /// <summary>Seconds for which it must be held.</summary>
    public float FishMaxTime;
    /// <summary>How fast it moves the marker at most.</summary>
    public float FishStrength;
    public bool IsJunk;
    public List<FishReward> FishRewards = [];
    /// <summary>Of the one that bit last.</summary>
    public float FishPounds;

    public static string GetLocaleString(FishTypes eType) => LocalizationsManager.GetLocaleString($"{eType}");

    public string GetFishName() => GetLocaleString(FishType);

    public Vector3 GetFishSize() => new(IsJunk ? 1 : Math.Clamp(FishPounds / 16, 0.65f, 1.2f));

    /// <summary>Tells quests and achievements that it was landed.</summary>
    public void Catch()
    {
        if (IsJunk)
        {
            Achieve("FishJunk");
            return;
        }
        if (FishType is FishTypes.Terrorfish or FishTypes.RainbowSeabass or FishTypes.GorgedSalmon) Achieve($"Fish{FishType}");
        QuestManager.Instance.Notify(Messages.CatchFish, FishType, allQuests: false);
        Achieve("CatchFish");
        Deeds.Report(GenericTaskTypes.Fishing);
        if (FishPounds >= BigPounds) Deeds.Report(GenericTaskTypes.FishingBig);
        if (FishPounds >= HeavyPounds) Achieve("HeavyFish");

        static void Achieve(string step) => AchievementsManager.Instance.AddStep(step, 1);
    }
}
