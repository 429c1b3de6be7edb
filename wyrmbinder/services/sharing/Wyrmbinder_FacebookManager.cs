/*
 * Chooses an implementation when created, initialises it with a time limit, and tracks sessions,
 * which begin and end as the game is resumed and paused. Activation waits for both a begun session
 * and the end of initialisation: whichever comes second sends it, with hasToActivateApp as the
 * reminder in between. Logins and posts go through the same implementation, and login results come
 * back through the one callbacksHandler that both sides share.
 */
using Engine;
using static Wyrmbinder.LocalizationsManager;

namespace Wyrmbinder;

/// <summary>Tells the social network once a session that the game is played, and posts what the player wants to share.</summary>
public sealed partial class Wyrmbinder_FacebookManager : Service<Wyrmbinder_FacebookManager>
{
    const float INITIALIZATION_TIMEOUT_SECONDS = 4;
    const string PERMISSIONS = "", IconPath = "/images/smartphone/icons/Wyrmbinder_icon_512x512.png";

    readonly FacebookCallbacksHandler callbacksHandler = new();
    FacebookImplementation implementation = null!;
    /// <summary>
    /// initIsInProgress lasts from InitFacebook until the first callback or the timeout.
    /// sessionGuard is true while a session runs, and keeps a second resume from beginning another.
    /// </summary>
    bool initIsInProgress, sessionGuard, hasToActivateApp;

    public string AppId => Outside.Current.SocialNetwork?.AppId ?? "";
    public bool IsLoggedIn => implementation.IsLoggedIn;

    /// <summary>There is a network at all. Otherwise the player is offered nothing.</summary>
    public bool CanShare => implementation is SdkFacebookImplementation;

    public void LogIn(Action successCallback, Action failCallback, Action errorCallback)
    {
        if (!implementation.IsInitialized)
        {
            Note("Tried to log in but the network is not initialized.");
            errorCallback();
            return;
        }
        Note("Log In");
        (callbacksHandler.OnLogInSuccess, callbacksHandler.OnLogInFailure, callbacksHandler.OnLogInError) =
            (successCallback, failCallback, errorCallback);
        implementation.LogIn(PERMISSIONS);
    }

    public void LogOut()
    {
        Note(implementation.IsInitialized ? "Log Out" : "Tried to log out but the network is not initialized.");
        if (implementation.IsInitialized) implementation.LogOut();
    }

    /// <param name="callback">Hears whether it was posted.</param>
    public void Feed(string feedMessage, Action<bool> callback)
    {
        var settings = Outside.Current.Settings;
        // Without initialisation or login the callback hears false at once, and no story is built.
        if (!implementation.IsInitialized || !IsLoggedIn) callback(false);
        else
            implementation.Feed(new(ToId: "", settings.SocialPage, GetLocaleString("wyrm_binder"), GetLocaleString("facebook_feed_caption"),
                feedMessage, settings.ImageHost + IconPath, MediaSource: ""), callback);
    }

    public void LogEvent(string eventName, IReadOnlyDictionary<string, object>? eventParams) =>
        implementation.LogEvent(eventName, eventParams);

    protected override void WhenCreated()
    {
        base.WhenCreated();
        implementation = Outside.Current.SocialNetwork == null ? Owner.Add<FakeFacebookImplementation>()
            : Owner.Add<SdkFacebookImplementation>();
        callbacksHandler.OnInitializationWithSuccessfulLoginCompleted = OnInitWithSuccessfulLogin;
        callbacksHandler.OnInitalizationWithoutLoginCompleted = OnInitializationFinished;
        // The handler must be in place before InitFacebook, because FakeFacebookImplementation
        // calls back from within InitFb.
        implementation.SetCallbacksHandler(callbacksHandler);
        InitFacebook();
    }

    /// <summary>
    /// Treats the start as a resume, so that the first session begins even if no pause notice has
    /// come.
    /// </summary>
    protected override void WhenStarted() => WhenPaused(false);

    protected override void WhenPaused(bool paused)
    {
        if (paused) OnSessionEnd();
        else if (!sessionGuard) OnSessionBegin();
    }

    void InitFacebook()
    {
        Note("Init - Is already initializing: " + initIsInProgress);
        if (initIsInProgress) return;
        // Set before InitFb: an implementation that answers inside that call clears it again, and
        // then no timer is started below.
        initIsInProgress = true;
        Note("Initializing with AppID: " + AppId);
        implementation.InitFb(AppId);
        if (initIsInProgress) Start(GiveUpInTime());
    }

    /// <summary>
    /// Looks once a frame. With a deltaTime of 0.5 seconds it gives up after eight waits, as eight
    /// times 0.5 reaches the limit of 4.
    /// </summary>
    IEnumerator<Wait> GiveUpInTime()
    {
        // By the game's clock, which begins anew with each world.
        for (var waited = 0f; waited < INITIALIZATION_TIMEOUT_SECONDS; waited += TimeManager.deltaTime)
        {
            // The callback has then already run OnInitializationFinished, so only the waiting has
            // to end.
            if (implementation.IsInitialized) yield break;
            yield return Wait.FrameEnd;
        }
        Note("Initialization Timed Out - Was able to initialize : " + implementation.IsInitialized);
        OnInitializationFinished();
    }

    void OnInitWithSuccessfulLogin()
    {
        Note("On Init With Successful Login");
        OnInitializationFinished();
    }

    void OnInitializationFinished()
    {
        Note("On Initialization finished - initIsInProgress: " + initIsInProgress);
        // An answer that comes after the timeout stops here, so the same session is not activated
        // a second time.
        if (!initIsInProgress) return;
        initIsInProgress = false;
        if (hasToActivateApp) ActivateApp();
    }

    void OnSessionBegin()
    {
        (sessionGuard, hasToActivateApp) = (true, true);
        // While initialisation is still running, hasToActivateApp stays true and
        // OnInitializationFinished sends the activation later.
        if (implementation.IsInitialized) ActivateApp();
    }

    void OnSessionEnd() => (sessionGuard, hasToActivateApp) = (false, true);

    void ActivateApp()
    {
        hasToActivateApp = false;
        implementation.ActivateApp();
    }

    static void Note(string text) => Log.Info($"### {nameof(Wyrmbinder_FacebookManager)} - {text}");
}
