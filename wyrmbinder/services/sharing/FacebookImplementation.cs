namespace Wyrmbinder;

/// <summary>A way to the player's friends.</summary>
public interface FacebookImplementation
{
    bool IsInitialized { get; }
    bool IsLoggedIn { get; }

    void SetCallbacksHandler(FacebookCallbacksHandler handler);
    void ActivateApp();
    void InitFb(string fbApplicationId);
    void LogIn(string permissions);
    void LogOut();
    void LogEvent(string eventName, IReadOnlyDictionary<string, object>? eventParams);
    /// <param name="callback">Hears whether the story was posted.</param>
    void Feed(FeedStory story, Action<bool> callback);
}

/// <summary>Whom it tells how things went.</summary>
public sealed class FacebookCallbacksHandler
{
    public Action? OnInitializationWithSuccessfulLoginCompleted, OnInitalizationWithoutLoginCompleted;
    public Action? OnLogInSuccess, OnLogInFailure, OnLogInError;
}
