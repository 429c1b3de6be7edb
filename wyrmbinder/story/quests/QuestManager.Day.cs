using System.Globalization;
using Engine;

namespace Wyrmbinder;

// How long today's quests last. Times are milliseconds on the player's own clock, which he may have set to anything.
public sealed partial class QuestManager
{
    public const long ONE_SECOND = 1_000, ONE_MINUTE = 60 * ONE_SECOND, ONE_HOUR = 60 * ONE_MINUTE, DAILY_QUEST_TIMEOUT = 24 * ONE_HOUR;

    long m_LastDailyStartTime;
    float m_fTimer;

    static long Now => Game.Host!.LocalNow.Ticks / TimeSpan.TicksPerMillisecond;

    long TimeLeft => m_LastDailyStartTime + DAILY_QUEST_TIMEOUT - Now;

    /// <summary>How long today's quests still run, as "07:59:03".</summary>
    public string TimeLeftText => GetSystemTimeString(Math.Clamp(TimeLeft, 0, DAILY_QUEST_TIMEOUT - 1));

    public int GetDailyQuestRemainingSeconds() => int.CreateSaturating(TimeLeft / ONE_SECOND);

    public static string GetSystemTimeString(long milliseconds) =>
        $"{milliseconds / ONE_HOUR % 24:00}:{milliseconds / ONE_MINUTE % 60:00}:{milliseconds / ONE_SECOND % 60:00}";

    public void UpdateDailyTimer()
    {
        if (CurrentDailyQuests.Count == 0 || m_LastDailyStartTime <= 0) return;
        // A clock that was set back would make the player wait for as long.
        if (Now < m_LastDailyStartTime) BeginDay();
        else if (TimeLeft < 0)
        {
            Log.Info("Daily Quests RESET! Time ran out!");
            // What he has earned does not stay behind in the old chest.
            CompletedDailyQuests();
            NewDailyQuests();
        }

        if (TimeManager.time - m_fTimer <= 1) return;
        m_fTimer = TimeManager.time;
        if (Book.IsShown()) Page.UpdateDailyQuestsTime(TimeLeftText);
    }

    void LoadDay()
    {
        var saved = Saved(nameof(m_LastDailyStartTime), Now + DAILY_QUEST_TIMEOUT + 1);
        m_LastDailyStartTime = long.TryParse(saved, CultureInfo.InvariantCulture, out var start) ? start : Now;
    }

    void BeginDay() => Save(nameof(m_LastDailyStartTime), m_LastDailyStartTime = Now);
}
