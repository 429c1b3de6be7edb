/*
 * Brings together two answers that may come in either order: the country check and the
 * availability of the advert. Each handler stores its own flag and then calls the same check, so
 * whichever comes last reveals the button. A press goes through TapdaqManager with the same tag
 * that was loaded.
 */
using Engine;
using KVTR.Geo;
using Wyrmbinder;

namespace KVTR;

/// <summary>Shows a button for the publisher's other games, once the player's country is right and the advert is there.</summary>
public sealed class CrossPromotionManager : Component
{
    public string placementTagForInterstitial = "";
    /// <summary>Scenes have it switched off.</summary>
    public SceneObject showInterstitialButton = null!;

    bool isCountryIsIncludedInTargetCountries, isAdAvailable;

    public void ShowInterstitial() => TapdaqManager.instance.ShowInterstitial(placementTagForInterstitial);

    public void OnPressed(UIButton button)
    {
        Outside.Current.Events.Count("KVTR - Cross Promotion Button Pressed");
        GameAudioManager.Instance.PlaySound("Interface/click");
        ShowInterstitial();
    }

    protected override void WhenStarted()
    {
        CountryChecker.instance.AddActionToBeCalledWhenCountryIsIncludedOrNotIsChecked(OnCountryIsIncludedOrNotIsChecked);
        TapdaqManager.instance.AddActionToBeCalledWhenTapdaqConfigIsLoaded(OnTapdaqConfigLoaded);
    }

    void OnCountryIsIncludedOrNotIsChecked(bool included)
    {
        isCountryIsIncludedInTargetCountries = included;
        CheckCanShowInterstitialButtonorNot();
    }

    void OnTapdaqConfigLoaded()
    {
        var adverts = TapdaqManager.instance;
        // Subscribes before it asks for the advert, so that an answer given during the load call
        // is not missed.
        adverts.adIsAvailable += OnAdAvailable;
        adverts.LoadInterstitial(placementTagForInterstitial);
    }

    void OnAdAvailable(AdEvent advert)
    {
        // Once true it stays true, so a later event for another tag or type cannot undo it.
        isAdAvailable |= advert.IsInterstitial && advert.Tag == placementTagForInterstitial;
        CheckCanShowInterstitialButtonorNot();
    }

    void CheckCanShowInterstitialButtonorNot()
    {
        if (isCountryIsIncludedInTargetCountries && isAdAvailable) showInterstitialButton.SetActive(true);
    }
}
