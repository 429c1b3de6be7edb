namespace Wyrmbinder;

/// <summary>Moments on the game's clock at which something is to happen. Below 0 they are off.</summary>
static class Stamps
{
    /// <summary>True once, when the moment is reached.</summary>
    public static bool IsDue(this ref float stamp)
    {
        if (stamp < 0 || TimeManager.time < stamp) return false;
        stamp = -1;
        return true;
    }
}
