using Engine;

namespace Wyrmbinder;

/// <summary>Plans reminders for the month after the player has left, none of them in the night, and drops them when he is back.</summary>
public sealed class Wyrmbinder_LocalNotificationsManager : Service<Wyrmbinder_LocalNotificationsManager>
{
    const int DAY_SECONDS = 86400, Morning = 7, Night = 22, MinutesBetween = 30;

    static readonly int[] days = [1, 2, 3, 5, 7, 15, 30];

    string[]? genericNotificationsIds, dailyQuestNotificationsIds;
    int numDelayedNotifications;
    bool localizationsAreParsed;

    public void OnLocalizationsParsed() => localizationsAreParsed = true;

    protected override void WhenStarted()
    {
        genericNotificationsIds = Keys("notifications_generic_", 5);
        dailyQuestNotificationsIds = Keys("notifications_daily_quest_", 4);
        // Those of the last time, for a start is a return as well.
        ClearScheduledNotifications();

        static string[] Keys(string prefix, int count) => [.. Enumerable.Range(0, count).Select(number => prefix + number)];
    }

    // Closing the game is a pause too.
    protected override void WhenPaused(bool paused)
    {
        if (paused) ScheduleLocalNotifications();
        else ClearScheduledNotifications();
    }

    void ClearScheduledNotifications()
    {
        LocalNotificationsBindings.CancelAll();
        numDelayedNotifications = 0;
    }

    void ScheduleLocalNotifications()
    {
        if (genericNotificationsIds == null || dailyQuestNotificationsIds == null || !localizationsAreParsed) return;
        ClearScheduledNotifications();
        foreach (var day in days) ScheduleNotificationWithSafeTimeSpan(AnyOf(genericNotificationsIds), day * DAY_SECONDS);
        // Until the story is over there are none, and nobody is called back for them.
        if (QuestManager.IfAny is { CurrentDailyQuests.Count: > 0 } quests && quests.GetDailyQuestRemainingSeconds() is > 0 and var seconds)
            ScheduleNotificationWithSafeTimeSpan(AnyOf(dailyQuestNotificationsIds), seconds);

        static string AnyOf(string[] keys) => keys[Chance.Range(0, keys.Length)];
    }

    void ScheduleNotificationWithSafeTimeSpan(string notificationId, int secondsDelay)
    {
        var text = LocalizationsManager.GetLocaleString(notificationId, otherwise: notificationId);
        if (text == notificationId) return;
        var now = Game.Host!.LocalNow;
        var time = now.AddSeconds(secondsDelay);
        if (time.Hour is < Morning or >= Night)
            time = time.Date.AddDays(time.Hour >= Night ? 1 : 0).AddHours(Morning).AddMinutes(MinutesBetween * numDelayedNotifications++);
        LocalNotificationsBindings.Schedule(text, "View", (int)Math.Ceiling((time - now).TotalSeconds), "Wyrmbinder");
    }
}
