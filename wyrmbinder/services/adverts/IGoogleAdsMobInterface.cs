/*
 * Obliges a listener to handle only the earned reward; the other four events have empty default
 * bodies and may be left out.
 */
namespace Wyrmbinder;

/// <summary>Hears what becomes of a rewarded video.</summary>
public interface IGoogleAdsMobInterface
{
    void HandleRewardedAdLoaded(IRewardedAd sender) { }
    void HandleRewardedAdFailedToLoad(IRewardedAd sender, string message) { }
    void HandleRewardedAdFailedToShow(IRewardedAd sender, string message) { }
    void HandleRewardedAdClosed(IRewardedAd sender) { }
    void HandleRewardedAdUserEarned(IRewardedAd sender);
}
