using Engine;

namespace Wyrmbinder;

/// <summary>The companion.</summary>
public sealed class Ysolde : Component
{
    bool isPlayed;

    static Ysolde() => Game.Forgotten += static () => BowEnabled = false;

    /// <summary>She aims, and everything else waits.</summary>
    public static bool BowEnabled { get; set; }

    public void EnableBow() => BowEnabled = true;
    public void DisableBow() => BowEnabled = false;

    /// <summary>The player steers her in place of the hero.</summary>
    public bool IsControlledByPlayer() => isPlayed;

    public void SetControlledByPlayer(bool bValue, bool bLeaveInPosition = true) => isPlayed = bValue;

    public bool IsRunning() => Owner.GetBelow<Animator>()?.IsSet("Running") ?? false;
}
