using System.Numerics;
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

    /// <summary>Puts her behind the hero, if there is ground to stand on.</summary>
    public void CheatPositionBehindJory()
    {
        if (WorldGame.Instance is not { PlayerChar.Owner: { } hero, Cam: { } camera }) return;
        var above = hero.Position - hero.Forward * 3.7f + hero.Right + new Vector3(0, 0.3f, 0);
        if (Physics.Ray(above, -Vector3.UnitY, 2, camera.groundLayer) is { } ground) Owner.Position = ground.Point + new Vector3(0, 0.05f, 0);
    }
}
