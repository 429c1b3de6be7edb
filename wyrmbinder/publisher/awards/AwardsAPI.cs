/*
 * Asks the page to give an award or to tell whether the player has it. Ask sends the id as JSON,
 * and logs and drops an id of 0; answers reach the service's ProcessData.
 */
using Engine;

namespace Wyrmbinder.Publisher;

/// <summary>The calls that both awards services make.</summary>
public sealed class AwardsAPI
{
    public const string AWARDS_GIVE_AWARD = "awards_GiveAward", AWARDS_HAS_AWARD = "awards_HasAward";

    public void GiveAward(uint awardId) => Ask(AWARDS_GIVE_AWARD, awardId);
    public void HasAward(uint awardId) => Ask(AWARDS_HAS_AWARD, awardId);

    internal static void Ask(string api, uint awardId)
    {
        if (awardId == 0) Log.Info("awardId can't be smaller than one!");
        else JSCaller.Call(api, $$"""{ "award_id" : {{awardId}} }""");
    }
}
