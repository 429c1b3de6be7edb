/*
 * Passes requests on to ISocialNetwork and guards logins and events with its own flags. Answers
 * come back through OnInitComplete and LoginCallback, which bring the flags up to date before they
 * call the handler. SetCallbacksHandler belongs before InitFb, or the answer would go to the empty
 * default handler.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>Talks to a social network, and keeps in mind how far it has got with it.</summary>
public sealed class SdkFacebookImplementation : Component, FacebookImplementation
{
    /// <summary>
    /// Must not be null: Wyrmbinder_FacebookManager adds this component only where there is a
    /// social network.
    /// </summary>
    readonly ISocialNetwork network = Outside.Current.SocialNetwork!;
    FacebookCallbacksHandler callbacksHandler = new();

    public bool IsInitialized { get; private set; }
    public bool IsLoggedIn { get; private set; }

    public void SetCallbacksHandler(FacebookCallbacksHandler handler) => callbacksHandler = handler;
    public void ActivateApp() => network.ActivateApp();

    public void InitFb(string fbApplicationId)
    {
        if (!IsInitialized) network.Initialise(OnInitComplete);
    }

    public void LogIn(string permissions)
    {
        if (IsInitialized && !IsLoggedIn) network.LogIn([permissions], LoginCallback);
    }

    public void LogOut()
    {
        // Both flags are false afterwards, so logins and events are ignored until InitFb has
        // completed again.
        if (IsInitialized) network.LogOut();
        (IsInitialized, IsLoggedIn) = (false, false);
    }

    public void LogEvent(string eventName, IReadOnlyDictionary<string, object>? eventParams)
    {
        if (IsInitialized) network.LogEvent(eventName, eventParams);
    }

    public void Feed(FeedStory story, Action<bool> callback) => network.Post(story, error => callback(string.IsNullOrEmpty(error)));

    void OnInitComplete()
    {
        IsInitialized = true;
        callbacksHandler.OnInitalizationWithoutLoginCompleted?.Invoke();
    }

    void LoginCallback(string? error)
    {
        // No error does not yet mean logged in: the network is asked, and if it says no,
        // OnLogInFailure runs. After an error the flag keeps its value.
        if (error == null) IsLoggedIn = network.IsLoggedIn;
        (error != null ? callbacksHandler.OnLogInError : IsLoggedIn ? callbacksHandler.OnLogInSuccess
            : callbacksHandler.OnLogInFailure)?.Invoke();
    }
}
