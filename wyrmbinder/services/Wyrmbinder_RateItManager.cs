/*
 * Decides when to ask for a rating and handles the answer. Each start is counted at the end of its
 * first frame, and the counters are stored under keys that end in the game's version, so a new
 * version begins afresh. A request from outside waits a second, asks the UI whether the moment
 * suits, adds the play time since the last check, and opens the question if it is due. The answer
 * comes back through a native event.
 */
using Engine;
using static Wyrmbinder.LocalizationsManager;

namespace Wyrmbinder;

/// <summary>
/// Asks now and then for a rating in the store: after much play, never at the first start of a version, and five times at most.
/// </summary>
public sealed class Wyrmbinder_RateItManager : Service<Wyrmbinder_RateItManager>
{
    /// <summary>
    /// Despite its name this holds for a version across all its starts, since shownCounter is
    /// stored.
    /// </summary>
    const int maxShownPerSession = 5;
    const float timeThresholdIncrement = 300;
    const string ShownKey = "rate_shown_counter_", DueKey = "rate_should_show_popup_",
        SessionsKey = "rate_sessions_counter_", ElapsedKey = "rate_last_map_open_elapsedtime_";

    string gameVersion = "";
    int shownCounter, sessionCounter;
    bool shouldShowPopup, m_bRequesting;
    /// <summary>
    /// The threshold is not stored: it grows by 300 with each question in this run, 1200, 1500,
    /// 1800, and is 1200 again at the next start.
    /// </summary>
    float timeThreshold = 1200, lastMapOpenTime, lastMapOpenElapsedTime;

    static Wyrmbinder_RateItManager() => Game.Forgotten += static () => CanShowPausePopup = true;

    /// <summary>False while the question is on the screen.</summary>
    public static bool CanShowPausePopup { get; set; } = true;

    static string StoreHost => Outside.Current.Settings.StoreHost;
    static float PlayTime => Wyrmbinder_PlayTimeCounter.Instance.GetPlayTime();

    /// <summary>This would be a good moment. Without a store there is nothing to ask for.</summary>
    public void RateItRequest()
    {
        if (!m_bRequesting && StoreHost != "") Start(Request());
    }

    protected override void WhenStarted() => Start(CountThisStart());

    IEnumerator<Wait> CountThisStart()
    {
        // By then the play time is loaded.
        yield return Wait.FrameEnd;
        gameVersion = PluginsUtils.GetVersionString();
        shownCounter = Preferences.Get(ShownKey + gameVersion, 0);
        shouldShowPopup = Preferences.Get(DueKey + gameVersion, 0) == 1;
        lastMapOpenElapsedTime = Preferences.Get(ElapsedKey + gameVersion, 0f);
        sessionCounter = Preferences.Get(SessionsKey + gameVersion, 0) + 1;
        Preferences.Set(SessionsKey + gameVersion, sessionCounter);
        Preferences.Save();
        // Play from earlier starts is already in the stored elapsed time, so measuring begins at
        // the present total. Starting from 0 would add all of it again.
        lastMapOpenTime = PlayTime;
    }

    IEnumerator<Wait> Request()
    {
        // While this is set further requests are ignored, so several within the second lead to one
        // question.
        m_bRequesting = true;
        yield return Wait.Seconds(1);
        m_bRequesting = false;
        if (UIRoot.Instance.CanShowRateIt()) RateItRequestInternal();
    }

    void RateItRequestInternal()
    {
        RefreshDataAndSave();
        if (shouldShowPopup) ShowPopup();
    }

    void RefreshDataAndSave()
    {
        var now = PlayTime;
        lastMapOpenElapsedTime += MathF.Max(0, now - lastMapOpenTime);
        lastMapOpenTime = now;
        // With 900 seconds stored, 300 more reach 1200 and the question falls due, if fewer than
        // five were shown and this is at least the second start. Below the threshold the flag
        // keeps its stored value, so a question once due stays due.
        if (lastMapOpenElapsedTime >= timeThreshold) shouldShowPopup = shownCounter < maxShownPerSession && sessionCounter > 1;
        Save();
    }

    void ShowPopup()
    {
        (shouldShowPopup, lastMapOpenElapsedTime) = (false, 0);
        shownCounter++;
        timeThreshold += timeThresholdIncrement;
        // Stored before the question opens, so leaving the game without an answer still counts as
        // having been asked.
        Save();

        CanShowPausePopup = false;
        WorldGame.IfAny?.HUD.OrNone()?.ForceRunButtonReleaseIfPressed();
        // First, for the answer may come at once.
        NativeDispatcher.Instance.RegisterEvent(AlertViewBindings.Answered, onRateItAlertButtonClicked);
        AlertViewBindings.AlertBox(GetLocaleString("rate_descr"), GetLocaleString("rate_invite"),
            GetLocaleString("rate_later"), [GetLocaleString("rate_ok")], pauseGame: false);
    }

    void onRateItAlertButtonClicked(string? btnIdx)
    {
        CanShowPausePopup = true;
        NativeDispatcher.Instance.RemoveEvent(AlertViewBindings.Answered);
        // The answer is the text of the button, so it is compared with the same localized text
        // that was given to the alert. Any other answer leaves the count as it is, and the
        // question may come again.
        if (btnIdx != GetLocaleString("rate_ok")) return;
        // A full count keeps line of questions closed for this version, as the check for a due
        // question then fails.
        shownCounter = maxShownPerSession;
        Save();
        Web.Open($"{StoreHost}/store/apps/details?id={PluginsUtils.GetBundleIdentifier()}");
    }

    void Save()
    {
        Preferences.Set(ShownKey + gameVersion, shownCounter);
        Preferences.Set(DueKey + gameVersion, shouldShowPopup ? 1 : 0);
        Preferences.Set(SessionsKey + gameVersion, sessionCounter);
        Preferences.Set(ElapsedKey + gameVersion, lastMapOpenElapsedTime);
        Preferences.Save();
    }
}
