using Engine;

namespace Wyrmbinder;

/// <summary>Counts the seconds that the game was played, in all and in each world. Time in which it was put away does not count.</summary>
public sealed class Wyrmbinder_PlayTimeCounter : Manager<Wyrmbinder_PlayTimeCounter>
{
    const string TotalKey = "total_play_time", WorldKey = "wrd_tm_";

    // What the real clock read when each was last stored.
    double totalSince, worldSince;
    bool sessionGuard, worldSessionGuard;

    public static Wyrmbinder_PlayTimeCounter? Instance => Get();

    public float GetPlayTime() => Preferences.Get(TotalKey, 0f) + (sessionGuard ? (float)(Time.Real - totalSince) : 0);

    public void OnWorldSessionBegin() => (worldSessionGuard, worldSince) = (true, Time.Real);

    public void OnWorldSessionEnd()
    {
        StoreWorldTime();
        worldSessionGuard = false;
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        Owner.KeepAcrossScenes();
        (sessionGuard, totalSince, worldSince) = (true, Time.Real, Time.Real);
    }

    // Closing the game is a pause too.
    protected override void WhenPaused(bool paused)
    {
        if (paused)
        {
            if (worldSessionGuard) StoreWorldTime();
            Preferences.Set(TotalKey, GetPlayTime());
            Preferences.Save();
        }
        (sessionGuard, totalSince, worldSince) = (!paused, Time.Real, Time.Real);
    }

    void StoreWorldTime()
    {
        var seconds = (float)(Time.Real - worldSince);
        worldSince = Time.Real;
        if (WorldGame.Instance is not { } hub) return;
        Preferences.Set(WorldKey + hub.CurrentWorld, Preferences.Get(WorldKey + hub.CurrentWorld, 0f) + seconds);
        Preferences.Save();
    }
}
