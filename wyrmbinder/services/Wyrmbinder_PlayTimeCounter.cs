/*
 * Measures play by adding up the differences between readings of the real clock, once for the
 * whole game and once for the world being played. Nothing runs each frame: the time since the last
 * reading is added when somebody asks for a total or a session ends. Pausing stores the totals,
 * and returning takes a new reading without counting the gap. World sessions must be begun and
 * ended from outside, while those of the whole game follow start and pause.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>Counts the seconds that the game was played, in all and in each world. Time in which it was put away does not count.</summary>
public sealed class Wyrmbinder_PlayTimeCounter : Service<Wyrmbinder_PlayTimeCounter>
{
    const string TotalKey = "total_play_time", WorldKey = "wrd_tm_";

    readonly Dictionary<WorldType, float> worldTimers = [];
    float lastRecordedPlayTime, currentSessionTime, currentSessionWorldTime;
    double lastRecordedRealtimeSinceStartup, lastRecordedWorldRealtimeSinceStartup;
    bool sessionGuard, worldSessionGuard;
    // When its session ends, the hub is already that of the next world.
    WorldType? playedWorld;

    /// <summary>
    /// The world noted at the beginning of the session wins. The hub's own is used only between
    /// sessions, and may be null.
    /// </summary>
    WorldType? World => playedWorld ?? WorldGame.IfAny?.CurrentWorld;

    public float GetPlayTime()
    {
        UpdateTotal();
        return lastRecordedPlayTime;
    }

    public float GetSessionTime()
    {
        UpdateTotal();
        return currentSessionTime;
    }

    /// <summary>For a game that comes from elsewhere. It is stored when the session ends.</summary>
    public void OverridePlayTime(float time) => (lastRecordedPlayTime, lastRecordedRealtimeSinceStartup) = (time, Time.Real);

    public float GetWorldTotalPlayTime(WorldType eType)
    {
        UpdateWorldTime();
        return worldTimers[eType];
    }

    public float GetWorldSessionPlayTime(WorldType eType)
    {
        UpdateWorldTime();
        return currentSessionWorldTime;
    }

    public void OnWorldSessionBegin()
    {
        (currentSessionWorldTime, worldSessionGuard, playedWorld) = (0, true, WorldGame.Instance.CurrentWorld);
        OnWorldSessionResume();
    }

    public void OnWorldSessionEnd()
    {
        // This must come before playedWorld is cleared, or the last seconds would go to the hub's
        // world, which may be the next one.
        OnWorldSessionPause();
        (worldSessionGuard, playedWorld) = (false, null);
    }

    public void OnWorldSessionPause()
    {
        UpdateWorldTime();
        if (World is not { } world) return;
        Preferences.Set(WorldKey + world, worldTimers[world]);
        Preferences.Save();
    }

    public void OnWorldSessionResume() => lastRecordedWorldRealtimeSinceStartup = Time.Real;

    protected override void WhenCreated()
    {
        base.WhenCreated();
        // Each world gets an entry, even with nothing stored, so the lookups and additions by
        // world find their key.
        foreach (var world in Enum.GetValues<WorldType>()) worldTimers[world] = Preferences.Get(WorldKey + world, 0f);
        lastRecordedRealtimeSinceStartup = lastRecordedWorldRealtimeSinceStartup = Time.Real;
    }

    protected override void WhenStarted()
    {
        if (!sessionGuard) OnSessionBegin();
    }

    // Closing the game is a pause too.
    protected override void WhenPaused(bool paused)
    {
        if (paused) OnSessionEnd();
        else if (!sessionGuard) OnSessionBegin();

        if (!worldSessionGuard) return;
        if (paused) OnWorldSessionPause();
        else OnWorldSessionResume();
    }

    void OnSessionBegin()
    {
        OnSessionEnd();
        (sessionGuard, currentSessionTime) = (true, 0);
        // Besides loading the stored total this takes a new reading, so the time away is not
        // added.
        OverridePlayTime(Preferences.Get(TotalKey, 0f));
    }

    void OnSessionEnd()
    {
        if (!sessionGuard) return;
        // The guard must still be up here, for GetPlayTime adds the last seconds only while it is.
        Preferences.Set(TotalKey, GetPlayTime());
        Preferences.Save();
        sessionGuard = false;
    }

    void UpdateTotal()
    {
        // The reading moves on even without a session, so those seconds are dropped and not added
        // to the next one.
        var seconds = SecondsSince(ref lastRecordedRealtimeSinceStartup);
        if (!sessionGuard) return;
        currentSessionTime += seconds;
        lastRecordedPlayTime += seconds;
    }

    void UpdateWorldTime()
    {
        var seconds = SecondsSince(ref lastRecordedWorldRealtimeSinceStartup);
        currentSessionWorldTime += seconds;
        if (World is { } world) worldTimers[world] += seconds;
    }

    /// <summary>
    /// Moves the reading up to now, so no second is counted twice: a reading of 100 at time 103.5
    /// gives 3.5, and asking again at 103.5 gives 0. A reading ahead of the clock gives 0, never
    /// less.
    /// </summary>
    static float SecondsSince(ref double reading)
    {
        var seconds = Math.Max(0, Time.Real - reading);
        reading = Time.Real;
        return (float)seconds;
    }
}
