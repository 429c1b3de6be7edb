/*
 * Records when play begins and ends and how long the player was away, and stores each date with a
 * mark for whether it is confirmed. WhenCreated loads the saved dates and timers; BeginSession
 * then asks DateTimeManager for the present date. The first session of a run waits for that
 * answer, while later ones begin at once and Confirm may mark their date afterwards. Both ways
 * lead to StartSessionOnBegin. EndSession runs on a pause and on quitting, and leaves in
 * lastSessionEnd the date from which the next absence is counted.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Cuts the time of play into sessions: one begins when the game starts or comes back, and ends when it goes to the
/// background or quits. The components beside it hear "OnSessionBegin" and "OnSessionEnd".
/// </summary>
public sealed partial class SessionsManager : Manager<SessionsManager>
{
    const string kFirstLaunchKey = "fl", kFirstLaunchDateKey = "fld", kFirstLaunchDateValidKey = "fldv",
        kLastSessionBeginDateKey = "lsbd", kLastSessionBeginDateValidKey = "lsbdv",
        kLastSessionEndDateKey = "lsed", kLastSessionEndDateValidKey = "lsedv";
    const float ValidationTimeout = 30;

    public Signal onSessionBegin = Signal.CreateVoid();
    public Signal onSessionEnd = Signal.CreateVoid();
    public Signal onTimerExpired = Signal.Create<Timer>();

    /// <summary>A date, and whether a server has confirmed it.</summary>
    record struct Stamp(DateTime Date, bool IsValid);

    Stamp currentSessionBegin, firstSessionBegin, lastSessionBegin, lastSessionEnd;
    long secsPassedSinceLastSessionEnd;
    /// <summary>
    /// firstUnpause holds until the first session of this run has begun. sessionGuard is up from
    /// BeginSession to EndSession, even while the date is awaited. sessionHasBegun is set once and
    /// not cleared.
    /// </summary>
    bool firstLaunch, firstUnpause = true, sessionGuard, sessionHasBegun;
    /// <summary>
    /// Number of the latest begin; an answer that carries an older number is dropped.
    /// </summary>
    int begins;

    static IPersistentData Data => PersistentData.Implementation;

    public bool IsFirstSession() => firstLaunch;
    public DateTime GetCurrentSessionBegin() => currentSessionBegin.Date;
    public bool IsCurrentSessionBeginValid() => currentSessionBegin.IsValid;
    public long GetSecondsPassedSinceLastSessionEnd() => secsPassedSinceLastSessionEnd;

    public bool GetDaysPassedSinceFirstSession(out int daysPassed)
    {
        var now = Now();
        // Whole spans of 24 hours, not calendar days: 47 hours give 1, and a date one hour before
        // the first session gives -1.
        daysPassed = (int)Math.Floor((now.Date - firstSessionBegin.Date).TotalDays);
        return now.IsValid || firstSessionBegin.IsValid;
    }

    public bool GetSessionTimeSpan(out TimeSpan timeSpan)
    {
        var now = Now();
        timeSpan = now.Date - currentSessionBegin.Date;
        return now.IsValid || currentSessionBegin.IsValid;
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        Owner.KeepAcrossScenes();
        firstSessionBegin = Load(kFirstLaunchDateKey, kFirstLaunchDateValidKey);
        lastSessionBegin = Load(kLastSessionBeginDateKey, kLastSessionBeginDateValidKey);
        lastSessionEnd = Load(kLastSessionEndDateKey, kLastSessionEndDateValidKey);
        LoadTimers();
    }

    protected override void WhenStarted()
    {
        // A return from the background may have begun the session already.
        if (!sessionGuard) BeginSession();
    }

    protected override void WhenPaused(bool paused)
    {
        if (paused) EndSession();
        else BeginSession();
    }

    protected override void WhenQuit() => EndSession();

    void BeginSession()
    {
        if (DateTimeManager.IfAny is not { } dates)
        {
            Log.Error("SessionsManager: there is no DateTimeManager in the scene, so no session begins.");
            return;
        }
        sessionGuard = true;
        firstLaunch = Data.GetInt(kFirstLaunchKey, 1) == 1;
        if (!firstLaunch)
        {
            if (!firstUnpause) lastSessionBegin = currentSessionBegin;
            // The absence is measured from the last end, so that date is held here until the
            // present one replaces it.
            currentSessionBegin = lastSessionEnd;
        }
        var (date, valid) = currentSessionBegin;
        var begin = ++begins;
        if (firstUnpause)
            dates.GetDeltaSecondsAsync(date, valid, secsPassedSinceLastSessionEnd, (confirmed, isValid, _) =>
            {
                // The answer may come after the player has left again; that session never was.
                if (begin != begins || !sessionGuard) return;
                currentSessionBegin = new(confirmed, isValid);
                // Counted from the last end to the date in the answer; on a first launch
                // StartSessionOnBegin sets it to 0.
                secsPassedSinceLastSessionEnd = (long)(confirmed - lastSessionEnd.Date).TotalSeconds;
                StartSessionOnBegin();
            });
        else
        {
            dates.GetDeltaSecondsWithValidation(ref date, ref valid, out secsPassedSinceLastSessionEnd, ValidationTimeout,
                isValid => { if (begin == begins) Confirm(isValid); });
            // When either date was valid, Confirm has already run inside the call above and may
            // have marked the old stamp; the second operand keeps that mark.
            currentSessionBegin = new(date, valid || currentSessionBegin.IsValid);
            StartSessionOnBegin();
        }
    }

    void Confirm(bool isValid)
    {
        if (!isValid || currentSessionBegin.IsValid) return;
        currentSessionBegin.IsValid = true;
        // On a first launch the first session began at this same date, so it is confirmed along
        // with it.
        if (firstLaunch)
        {
            firstSessionBegin.IsValid = true;
            Data.SetInt(kFirstLaunchDateValidKey, 1);
        }
        Data.SetInt(kLastSessionBeginDateValidKey, 1);
        Data.Save();
    }

    void StartSessionOnBegin()
    {
        if (firstLaunch)
        {
            secsPassedSinceLastSessionEnd = 0;
            firstSessionBegin = currentSessionBegin;
            Store(firstSessionBegin, kFirstLaunchDateKey, kFirstLaunchDateValidKey);
        }
        Store(currentSessionBegin, kLastSessionBeginDateKey, kLastSessionBeginDateValidKey);
        firstUnpause = false;
        Data.Save();
        sessionHasBegun = true;
        // Needs the begin date and the seconds away, both set by now. Timers that ran out
        // meanwhile are announced before the session is.
        UpdateTimersOnResume();
        Owner.Send(Messages.OnSessionBegin);
        onSessionBegin.Invoke();
    }

    void EndSession()
    {
        // Quitting after a pause can lead here a second time; only the first call ends the
        // session.
        if (!sessionGuard) return;
        sessionGuard = false;
        // Left before its date was known: there was no session yet, and the first one is still to come.
        if (firstUnpause) return;
        if (firstLaunch) Data.SetInt(kFirstLaunchKey, 0);
        lastSessionBegin = currentSessionBegin;
        var now = Now();
        // The end never moves back: if the date is now earlier than the stored end, that end is
        // kept.
        if (now.Date >= lastSessionEnd.Date) lastSessionEnd = now;
        Store(lastSessionEnd, kLastSessionEndDateKey, kLastSessionEndDateValidKey);
        Owner.Send(Messages.OnSessionEnd);
        onSessionEnd.Invoke();
        // Comes after the listeners, so that timers they set or remove are saved as they left
        // them.
        SaveTimers();
        Data.Save();
    }

    static Stamp Now()
    {
        if (DateTimeManager.IfAny is not { } dates) return new(Time.UtcNow, false);
        dates.GetDate(out var now, out var isValid);
        return new(now, isValid);
    }

    static Stamp Load(string dateKey, string validKey) => new(Data.GetUtcDate(dateKey), Data.GetInt(validKey, 0) == 1);

    /// <summary>
    /// Only sets the values; the callers flush them with Data.Save.
    /// </summary>
    static void Store(Stamp stamp, string dateKey, string validKey)
    {
        Data.SetUtcDate(dateKey, stamp.Date);
        Data.SetInt(validKey, stamp.IsValid ? 1 : 0);
    }

    public void PrintSessionBegin()
    {
        GetDaysPassedSinceFirstSession(out var days);
        Log.Info($"*** SESSION BEGIN ***\nFirst session: {firstSessionBegin.Date}\nDays passed since first session: {days}\n" +
            $"Last session begin: {lastSessionBegin.Date}\nLast session end: {lastSessionEnd.Date}\nSession begin: {currentSessionBegin.Date}\n" +
            $"Seconds passed: {secsPassedSinceLastSessionEnd}\nSession begin is valid: {currentSessionBegin.IsValid}");
    }

    public void PrintSessionEnd()
    {
        // Measured up to this moment, not up to lastSessionEnd.
        GetSessionTimeSpan(out var duration);
        Log.Info($"*** SESSION END ***\nSession duration: {duration}\nLast session begin: {lastSessionBegin.Date}\nLast session end: {lastSessionEnd.Date}");
    }
}
