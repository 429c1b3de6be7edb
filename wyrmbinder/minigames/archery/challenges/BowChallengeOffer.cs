using Engine;

namespace Wyrmbinder;

/// <summary>Asks whether the player takes the challenge above it, at the price of the spot beside it.</summary>
public sealed class BowChallengeOffer : Component
{
    const string Popup = "ConfirmPopup";

    BowChallengeSpot Spot => Need<BowChallengeSpot>();
    BC_DestroyObjects Challenge => Owner.GetAbove<BC_DestroyObjects>().Needed();

    public void Offer()
    {
        if (UIRoot.Instance.OpenPopup(Popup)?.Need<UIConfirmPopup>() is not { } question) Spot.OnCloseConfirmPopup();
        else question.Setup(Challenge.Description, Spot.ChallengeCostType, Spot.ChallengeSpotCost, nameof(OnYes), nameof(OnNo), Owner);
    }

    void OnYes(SceneObject popup)
    {
        if (BowChallengesManager.IsRunning || !Store.Pay(Spot.ChallengeCostType, Spot.ChallengeSpotCost)) return;
        Spot.OnCloseConfirmPopup();
        UIRoot.Instance.ClosePopup(popup);
        Challenge.Signal_OnAcceptChallenge();
    }

    void OnNo(SceneObject popup) => Spot.OnCloseConfirmPopup();
}
