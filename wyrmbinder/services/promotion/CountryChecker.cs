/*
 * Turns the one answer of GeoRequester into a yes or no, keeps it, and passes it to those who
 * registered for it. Check runs when the geo request has ended, whether or not it succeeded, so a
 * failure reaches the listeners too, as a no.
 */
using Engine;
using Wyrmbinder;

namespace KVTR.Geo;

/// <summary>Decides whether the player lives where the publisher advertises his other games.</summary>
public sealed class CountryChecker : Sole<CountryChecker>
{
    const string targetCountries = "BR, HK, ID, IN, MX, PH, RU";

    Action<bool>? countryIsIncludedOrNotIsChecked;
    bool isCountryIsIncludedOrNotIsChecked, isCountryIsIncludedInTargetCountries;

    /// <summary>The action hears whether he does; at once, if that is known.</summary>
    public void AddActionToBeCalledWhenCountryIsIncludedOrNotIsChecked(Action<bool> action)
    {
        if (isCountryIsIncludedOrNotIsChecked) action(isCountryIsIncludedInTargetCountries);
        else countryIsIncludedOrNotIsChecked += action;
    }

    protected override void WhenStarted() => GeoRequester.instance.AddActionToBeCalledWhenStatusIsReceived(Check);

    void Check(bool networkError)
    {
        var events = Outside.Current.Events;
        if (!networkError) events.Count("KVTR - Geo Lock Run");
        // The length test comes before Contains, because every string contains the empty one and
        // an unknown country would otherwise count as included.
        var included = !networkError && GeoRequester.instance.GetCountry() is { Length: > 0 } country && targetCountries.Contains(country);
        Log.Info($"CountryChecker: Country is {(included ? "included" : "not included")} in target countries");
        events.Count(included ? "KVTR - Impression" : "KVTR - Not Show");
        (isCountryIsIncludedOrNotIsChecked, isCountryIsIncludedInTargetCountries) = (true, included);
        // The result is stored by now, so an action that is added during this call gets its answer
        // at once.
        countryIsIncludedOrNotIsChecked?.Invoke(included);
    }
}
