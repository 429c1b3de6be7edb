using Engine;

namespace Wyrmbinder;

/// <summary>Asks whether the player takes the challenge above it, at the price of the spot beside it.</summary>
public sealed class BowChallengeOffer : Component
{
    BowChallengeSpot Spot => Need<BowChallengeSpot>();
    BC_DestroyObjects Challenge => Owner.GetAbove<BC_DestroyObjects>().Needed();

    public void Offer() =>
        Bargain.Ask(Owner, Challenge.Description, Spot.ChallengeCostType, Spot.ChallengeSpotCost, yes: nameof(OnYes),
            no: nameof(Spot.OnCloseConfirmPopup));

    void OnYes()
    {
        if (BowChallengesManager.IsRunning || !Store.Pay(Spot.ChallengeCostType, Spot.ChallengeSpotCost)) return;
        Bargain.Close();
        Challenge.Signal_OnAcceptChallenge();
    }
}
