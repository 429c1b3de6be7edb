/*
 * Sends the game's requests to the page through JSCaller and brings the page's notices back.
 * OnJSNotification cuts a notice into id and JSON, and Route hands it to a service or raises the
 * event for its id. Answers therefore come later, as events, and not as results of the calls.
 * AddService must run before the awards notices that the added service is to get, since Route uses
 * whatever Awards holds at that moment.
 */
using Engine;
using static Wyrmbinder.Publisher.NoticeID;

namespace Wyrmbinder.Publisher;

/// <summary>
/// The game's end of the publisher's portal: it owns the services, and hands each notice of the page to the one that it is for.
/// </summary>
public sealed partial class PlovistaAPI : Component
{
    readonly FlashSwitcher _flashSwitcher = new();

    public bool dontDestroyOnLoad = true;

    public IAwardsAPI Awards { get; private set; } = new SilentAwards();
    public Storage storage { get; } = new();
    public PVSocial social { get; } = new();
    public PVLeaderboards leaderboards { get; } = new();

    public event EventHandler<EmbedVariablesEventArgs>? EmbedVariablesReceived;
    public event EventHandler<UserDetailsEventArgs>? UserDetailsReceived, LogInCompleted, SignUpCompleted;
    public event EventHandler? LogInCancelled, HighscoresClosed;
    public event EventHandler<HighscoresEventArgs>? HighscoresReceived;
    public event EventHandler<FailedEventArgs>? HighscoresFailed;
    public event EventHandler<MessageEventArgs>? HighscoresError;
    public event EventHandler<UndefinedEventArgs>? UndefinedEvent;

    protected override void WhenCreated()
    {
        if (dontDestroyOnLoad) Owner.KeepAcrossScenes();
        // The switcher moves between pools by the same handler as the updateables of added
        // services.
        _flashSwitcher.updatePoolRequested += OnUpdatePoolRequested;
        // The storage service doesn't call the page itself: it raises an event for each request,
        // and these three handlers pass its data on under the matching id.
        storage.Get += static request => JSCaller.Call(STORAGE_GET, request.data);
        storage.Set += static request => JSCaller.Call(STORAGE_SET, request.data);
        storage.Delete += static request => JSCaller.Call(STORAGE_DELETE, request.data);
    }

    protected override void WhenStarted() => Log.Info("-> PlovistaAPI::Start()");

    /// <summary>Puts another awards service in place of the silent one, and ticks a service that needs it.</summary>
    public void AddService(AbstractService service)
    {
        Log.Info("PlovistaAPI::AddService(...)");
        if (service is IAwardsAPI awards)
        {
            Log.Info("PlovistaAPI::AddService(...) - Adding Awards");
            // The switcher is handed over before the service becomes Awards, so it is in place by
            // the time Route can reach the service.
            if (service is PlovistaAwards) service.SetFlashSwitcher(_flashSwitcher);
            Awards = awards;
        }
        Log.Info("PlovistaAPI::AddService(...) - _updateables.Count: " + _updateables.Count);
        // Being added doesn't start any ticking. The updateable stays in its present pool until it
        // calls ChangeUpdatePool, which is heard from here on.
        if (service is not AbstractUpdateableService { Updateable: var updateable }) return;
        _updateables.Add(updateable);
        updateable.updatePoolRequested += OnUpdatePoolRequested;
    }

    public void GetEmbedVariables() => JSCaller.Call("getEmbedVariables");

    /// <summary>A notice is its id, a line feed, and JSON.</summary>
    public void OnJSNotification(string? notification)
    {
        // The answer to a login holds the session and the player's address, so only the size of what came is told.
        var parts = (notification ?? "").Split('\n', 2);
        // Without a line feed there is one part, and it may be anything, so it is told by its size
        // and not as an id.
        JSCaller.Call("flashtracer", $"OnJSNotification: {(parts.Length > 1 ? parts[0] : "")} ({notification?.Length ?? 0} characters)");
        JSCaller.consoleLog("************************ OnJSNotification************************* ");
        JSCaller.consoleLog("");
        JSCaller.consoleLog("");
        // The split stops at the first line feed: "a\nb\nc" gives the id "a" and the JSON "b\nc".
        // Null counts as empty text, has one part and is dropped here.
        if (parts is not [var id, var json]) return;
        JSCaller.consoleLog(id);
        JSCaller.consoleLog($"{json.Length} characters");
        // Bad data costs one notice and not the game: the builders below throw FormatException,
        // for instance for a null highscore row or a picture that is too short. Exceptions of
        // other kinds go on to the caller.
        try { Route(id, json); }
        catch (Exception e) when (e is FormatException or OverflowException or InvalidOperationException)
        {
            Log.Error($"-> PlovistaAPI::OnJSNotification - \"{id}\" can't be read ({e.GetType().Name}), and is dropped.");
        }
    }

    // What nobody listens to is not even read.
    void Route(string id, string json)
    {
        switch (id)
        {
            // This test comes first, so an id with "award" anywhere in it goes to the awards
            // service. The cast holds because Awards starts as a SilentAwards and is replaced only
            // in AddService, which takes an AbstractService.
            case var _ when id.Contains("award"): ((AbstractService)Awards).ProcessData(id, json); break;
            case STORAGE_GET or STORAGE_SET or STORAGE_ERROR or STORAGE_DELETE:
            case STORAGE_GHOSTDATA_SET or STORAGE_GHOSTDATA_GET or STORAGE_GHOSTDATA_LIST or STORAGE_GHOSTDATA_DELETE:
                storage.ProcessData(id, json);
                break;
            case SOCIAL_API: social.ProcessData(json); break;
            case LEADERBOARDS_API: leaderboards.ProcessData(json); break;
            case REQUEST_SCREENGRAB: _flashSwitcher.DisplayServices(); break;
            case EMBED_VARIABLES: EmbedVariablesReceived?.Invoke(this, new(new EmbedVariables(json))); break;
            // BuildUserDetails gives null for empty data, so a listener is called with no details
            // when nobody is logged in.
            case USER_DETAILS: UserDetailsReceived?.Invoke(this, new(BuildUserDetails(json))); break;
            case LOGIN: LogInCompleted?.Invoke(this, new(BuildUserDetails(json))); break;
            case SIGNUP: SignUpCompleted?.Invoke(this, new(BuildUserDetails(json))); break;
            case LOGIN_CANCELLED: LogInCancelled?.Invoke(this, EventArgs.Empty); break;
            case HIGHSCORES: HighscoresReceived?.Invoke(this, new(BuildHighscores(json))); break;
            case HIGHSCORES_FAILED: HighscoresFailed?.Invoke(this, PlovistaUtils.Failure(json)); break;
            case HIGHSCORES_ERROR: HighscoresError?.Invoke(this, new(PlovistaUtils.ExtractMessage(json))); break;
            case HIGHSCORES_CLOSE: HighscoresClosed?.Invoke(this, EventArgs.Empty); break;
            default: UndefinedEvent?.Invoke(this, new(id, json)); break;
        }
    }
}
