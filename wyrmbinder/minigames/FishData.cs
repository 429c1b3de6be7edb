using Engine;

namespace Wyrmbinder;

/// <summary>Says what kind a fish is.</summary>
public sealed class FishData : Component
{
    /// <summary>The names are keys of the texts. No fish is AnyFish: a quest asks for that when all will do.</summary>
    public enum FishTypes { WornBoot, GorgedSalmon, RiverTuna, SummerBass, AnyFish, StormscaleTrout, RainbowSeabass, Terrorfish }

    public FishTypes FishType;

    public static string GetLocaleString(FishTypes eType) => LocalizationsManager.GetLocaleString($"{eType}");
}
