using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Content;

/// <summary>Words for duels that turn into something else.</summary>
public static class Encounters
{
    /// <summary>The latest share for that: below 13, one who reels would be beaten without it.</summary>
    public const int AtLast = 14;

    /// <summary>Once at each of these shares of the beast's health, in percent. While he reels it comes 13 later.</summary>
    public static void TurnsBy(this SliceData slice, Cutscene cutscene, params int[] at)
    {
        (slice.secondGameplay, slice.changeCutscene) = (cutscene.nextGameplay, cutscene);
        (slice.changeCondition, slice.changeConditionMin, slice.changeConditionMax) = (GameplayChangeConditions.BeastHealthUnderPerc, at, at);
    }

    /// <summary>Afterwards he does not go back to his stance, but on to another act.</summary>
    public static SpecialMoveData Then(this Act act, Act next) =>
        new(act.Name) { firstAnimName = act.Name, crossFadeFirst = !act.IsAbrupt, secondAnimName = next.Name };
}
