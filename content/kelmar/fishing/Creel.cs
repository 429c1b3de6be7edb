/*
 * Remembers the last two fish in the saved data and shows one of them. Keep writes the two slots,
 * and a Creel reads its slot each time it is enabled, so a catch made while it is visible appears
 * only at the next showing.
 */
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.FishData;

namespace Content.Kelmar;

/// <summary>Looks like one of the last two fish that were caught, whenever it is shown: somebody wants to see them.</summary>
sealed class Creel : Component
{
    const string Last = "LastCatch", BeforeIt = "CatchBeforeLast";

    public bool IsTheOneBefore;

    public static SceneObject Fish(string name, bool isTheOneBefore = false, bool isActive = true) =>
        new(name, active: isActive) { new ModelView(FishFigures.RiverTuna), new Creel { IsTheOneBefore = isTheOneBefore } };

    public static void Keep(FishTypes kind)
    {
        if (kind == FishTypes.WornBoot) return;
        // Moves the old catch along before the next line overwrites it. With nothing saved yet, a
        // first bass fills both slots; a trout after it leaves bass, then trout.
        DataManager.SetGenericData(BeforeIt, DataManager.GetNumber(Last, (int)kind));
        DataManager.SetGenericData(Last, (int)kind);
    }

    protected override void WhenEnabled() => Get<ModelView>()!.Model = ModelOf((FishTypes)DataManager.GetNumber(IsTheOneBefore ? BeforeIt : Last, (int)FishTypes.RiverTuna));

    static Sculpt ModelOf(FishTypes kind) => kind switch
    {
        FishTypes.SummerBass => FishFigures.SummerBass,
        FishTypes.StormscaleTrout => FishFigures.StormscaleTrout,
        FishTypes.GorgedSalmon => FishFigures.GorgedSalmon,
        FishTypes.RainbowSeabass => FishFigures.RainbowSeabass,
        FishTypes.Terrorfish => FishFigures.Terrorfish,
        _ => FishFigures.RiverTuna,
    };
}
