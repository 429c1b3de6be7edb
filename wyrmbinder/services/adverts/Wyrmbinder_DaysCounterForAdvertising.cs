/*
 * Keeps a saved count of the adverts shown, and sets it to zero when a session begins on a later
 * day than the last one recorded. WhenCreated must store the first date before WhenStarted opens
 * the session, because the days are measured from it.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>Counts the adverts of a day. Days are steps of 24 hours from the very first start of the game.</summary>
public sealed class Wyrmbinder_DaysCounterForAdvertising : Service<Wyrmbinder_DaysCounterForAdvertising>
{
    const string IsFirstKey = "is_first_session", FirstDateKey = "first_session_date_time",
        DayKey = "elapsed_days_at_today", ShownKey = "chartboost_interstitials_shown_today";

    bool sessionGuard;

    public int ChartboostInterstitialsShownToday { get; private set; }

    public void OnChartboostInterstitialShown() => Count(ChartboostInterstitialsShownToday + 1);

    protected override void WhenCreated()
    {
        base.WhenCreated();
        if (Preferences.Get(IsFirstKey, 1) == 1)
        {
            Preferences.Set(IsFirstKey, 0);
            StoredDate.Set(FirstDateKey, StoredDate.Now);
            Preferences.Save();
        }
        ChartboostInterstitialsShownToday = Preferences.Get(ShownKey, 0);
    }

    /// <summary>
    /// Starting is treated like resuming. If a resume is also reported, sessionGuard keeps the
    /// session from beginning twice.
    /// </summary>
    protected override void WhenStarted() => WhenPaused(false);

    protected override void WhenPaused(bool paused)
    {
        if (paused) OnSessionEnd();
        else if (!sessionGuard) OnSessionBegin();
    }

    void OnSessionBegin()
    {
        sessionGuard = true;
        var days = GetDaysPassedSinceFirstSession();
        // The default of -1 lets day 0 through on the very first start.
        if (days <= Preferences.Get(DayKey, -1)) return;
        Preferences.Set(DayKey, days);
        Count(0);
    }

    void OnSessionEnd() => sessionGuard = false;

    /// <summary>
    /// After a first start at 18:00, the next day at 17:00 is still day 0, and day 1 begins at
    /// 18:00.
    /// </summary>
    static int GetDaysPassedSinceFirstSession() => (int)Math.Floor((StoredDate.Now - StoredDate.Get(FirstDateKey)).TotalDays);

    void Count(int shown)
    {
        Preferences.Set(ShownKey, ChartboostInterstitialsShownToday = shown);
        Preferences.Save();
    }
}
