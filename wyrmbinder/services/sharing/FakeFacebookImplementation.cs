/*
 * Answers initialisation, logins and posts at once, within the call itself, so that
 * Wyrmbinder_FacebookManager needs no separate path for a missing network.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>Where there is no social network: nobody is logged in, and nothing is posted.</summary>
public sealed class FakeFacebookImplementation : Component, FacebookImplementation
{
    FacebookCallbacksHandler callbacksHandler = new();

    public bool IsInitialized { get; private set; }
    public bool IsLoggedIn => false;

    public void SetCallbacksHandler(FacebookCallbacksHandler handler) => callbacksHandler = handler;

    public void InitFb(string fbApplicationId)
    {
        IsInitialized = true;
        // Runs before InitFb returns, so the handler must be set beforehand; IsInitialized is
        // already true when it hears this.
        callbacksHandler.OnInitalizationWithoutLoginCompleted?.Invoke();
    }

    public void LogIn(string permissions) => callbacksHandler.OnLogInFailure?.Invoke();
    public void Feed(FeedStory story, Action<bool> callback) => callback(false);

    public void ActivateApp() { }
    public void LogOut() { }
    public void LogEvent(string eventName, IReadOnlyDictionary<string, object>? eventParams) { }
}
