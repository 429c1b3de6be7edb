/*
 * Keeps count-downs by id and announces each one when it ends. LoadTimers fills the list before
 * the first session begins. While the game runs, EachFrame takes off the real time that has
 * passed, and at the begin of a session UpdateTimersOnResume takes off the time away. Both go
 * through Advance, which removes and announces what is over. EndSession calls SaveTimers just
 * before it flushes the data.
 */
using Engine;

namespace Wyrmbinder;

// Count-downs that are kept between sessions.
public sealed partial class SessionsManager
{
    const string kTimersCountKey = "tc", kTimerIdPrefixKey = "tid", kTimerExpDatePrefixKey = "ted",
        kTimerElapsedTimePrefixKey = "tet", kTimerRemainingTimePrefixKey = "trt";

    readonly List<Timer> timers = [];
    double timersTimestamp;

    /// <summary>Starts a timer, or gives one a new end. Without a reset the time that it has run still counts.</summary>
    public void SetTimer(string id, TimeSpan duration, bool resetTime)
    {
        var expireDate = Now().Date + duration;
        var at = timers.FindIndex(t => t.id == id);
        if (at < 0) timers.Add(new(id, expireDate, TimeSpan.Zero, duration));
        else
        {
            // A timer that has run 20 seconds and is given 60 without a reset has 40 left; with a
            // reset it has 60.
            var elapsed = resetTime ? TimeSpan.Zero : timers[at].elapsedTime;
            timers[at] = new(id, expireDate, elapsed, duration - elapsed);
        }
    }

    public bool TryGetTimer(string id, out Timer timer)
    {
        var at = timers.FindIndex(t => t.id == id);
        timer = at < 0 ? default : timers[at];
        return at >= 0;
    }

    public bool HasTimer(string id) => timers.Exists(t => t.id == id);

    public bool RemoveTimer(string id)
    {
        var at = timers.FindIndex(t => t.id == id);
        if (at >= 0) RemoveAt(at);
        return at >= 0;
    }

    protected override void EachFrame()
    {
        // The first session may still be waiting for its date; its begin sets timersTimestamp, so
        // nothing is counted before that.
        if (!sessionHasBegun) return;
        var passed = TimeSpan.FromSeconds(Time.Real - timersTimestamp);
        timersTimestamp = Time.Real;
        Advance(passed, static timer => timer.remainingTime <= TimeSpan.Zero);
    }

    // Between sessions the trusted date decides, not what was left on the clock.
    void UpdateTimersOnResume()
    {
        timersTimestamp = Time.Real;
        Advance(TimeSpan.FromSeconds(Math.Max(0, secsPassedSinceLastSessionEnd)), timer => currentSessionBegin.Date >= timer.expireDate);
    }

    void Advance(TimeSpan passed, Predicate<Timer> isOver)
    {
        for (var i = 0; i < timers.Count; i++)
            timers[i] = timers[i] with { elapsedTime = timers[i].elapsedTime + passed, remainingTime = timers[i].remainingTime - passed };
        // Backwards, because RemoveAt puts the last timer into the gap: with A, B, C and B over, C
        // moves to index 1, and it has been checked already.
        for (var i = timers.Count - 1; i >= 0; i--)
        {
            // A handler may have removed others.
            if (i >= timers.Count || !isOver(timers[i])) continue;
            var timer = timers[i] with { remainingTime = TimeSpan.Zero };
            // Removed before it is announced, so a handler that sets the same id again adds a new
            // timer.
            RemoveAt(i);
            Owner.Send(Messages.OnTimerExpired, timer);
            onTimerExpired.Invoke(timer);
        }
    }

    void RemoveAt(int at)
    {
        timers[at] = timers[^1];
        timers.RemoveAt(timers.Count - 1);
    }

    void SaveTimers()
    {
        // Entries of a longer list saved earlier may remain past this count; LoadTimers stops at
        // it.
        Data.SetInt(kTimersCountKey, timers.Count);
        for (var i = 0; i < timers.Count; i++)
        {
            Data.SetString(kTimerIdPrefixKey + i, timers[i].id);
            Data.SetUtcDate(kTimerExpDatePrefixKey + i, timers[i].expireDate);
            Data.SetLong(kTimerElapsedTimePrefixKey + i, (long)Math.Floor(timers[i].elapsedTime.TotalMilliseconds));
            Data.SetLong(kTimerRemainingTimePrefixKey + i, (long)Math.Floor(timers[i].remainingTime.TotalMilliseconds));
        }
    }

    void LoadTimers()
    {
        var count = Data.GetInt(kTimersCountKey, 0);
        // A missing id ends the loop early, so a count that is too high adds no empty timers.
        for (var i = 0; i < count && Data.HasKey(kTimerIdPrefixKey + i); i++)
            timers.Add(new(Data.GetString(kTimerIdPrefixKey + i, ""), Data.GetUtcDate(kTimerExpDatePrefixKey + i),
                Milliseconds(kTimerElapsedTimePrefixKey + i), Milliseconds(kTimerRemainingTimePrefixKey + i)));
        timersTimestamp = Time.Real;
    }

    // Days enough for any timer; a damaged entry must not overflow.
    static TimeSpan Milliseconds(string key) => TimeSpan.FromMilliseconds(Math.Min(Data.GetLong(key, 0), 1L << 40), 0);
}
