/*
 * Keeps whether the player steers the companion or the hero, and whether she aims with her bow.
 * SetControlledByPlayer hands control from one to the other, and WorldGame asks
 * IsControlledByPlayer whom the camera should follow. The bow state is static, so it outlasts her
 * component until Game.Forgotten clears it. WorldGame's bow session sets it after saving the
 * camera's view and clears it after restoring that view.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>The companion.</summary>
public sealed class Ysolde : Component
{
    static bool m_bCannotShoot;
    bool isPlayed;

    static Ysolde() => Game.Forgotten += static () => (BowEnabled, m_bCannotShoot, EquippedArrowType) = (false, false, default);

    public static Arrow.ArrowTypes EquippedArrowType { get; set; }

    /// <summary>She aims, and everything else waits.</summary>
    public static bool BowEnabled { get; set; }

    public static bool BowDiscovered
    {
        // Saved as text under the property's own name, so renaming the property would lose the
        // stored value.
        get => DataManager.GetGenericData(nameof(BowDiscovered), false) == bool.TrueString;
        set => DataManager.SetGenericData(nameof(BowDiscovered), value);
    }

    /// <summary>The world page does not offer her bow.</summary>
    public static bool CannotShoot
    {
        get => m_bCannotShoot;
        set
        {
            m_bCannotShoot = value;
            WorldGame.Instance?.HUD?.CheckYsoldeIcon();
        }
    }

    public void EnableBow() => BowEnabled = true;
    public void DisableBow() => BowEnabled = false;

    /// <summary>The player steers her in place of the hero.</summary>
    public bool IsControlledByPlayer() => isPlayed;

    public void SetControlledByPlayer(bool bValue, bool bLeaveInPosition = true)
    {
        YsoldeStop();
        (isPlayed, WorldPlayer.DontReset) = (bValue, !bValue);
        Get<Mover>()?.Enabled = bValue;
        if (WorldGame.Instance is not { } hub) return;
        hub.Player?.Enabled = !bValue;
        hub.HUD?.SetAsYsoldeHUD(bValue);
        hub.UnlockInput();
        // PlayerTransform depends on isPlayed, which therefore has to be set before this.
        hub.Cam?.SetCameraTarget(hub.PlayerTransform);
    }

    public void ForceYsoldePlayer()
    {
        SetControlledByPlayer(true, false);
        WorldGame.Instance?.Player?.Owner.SetActive(false);
    }

    /// <summary>
    /// Unlike SetControlledByPlayer, this leaves isPlayed, the hero and the camera as they are.
    /// </summary>
    public void EnableController() => Get<Mover>()?.Enabled = true;

    public void YsoldeRun() => Owner.GetBelow<Animator>()?.Set("Running", true);
    public void YsoldeStop() => Owner.GetBelow<Animator>()?.Set("Running", false);
    public bool IsRunning() => Owner.GetBelow<Animator>()?.IsSet("Running") ?? false;

    /// <summary>Puts her behind the hero, if there is ground to stand on.</summary>
    public void CheatPositionBehindJory()
    {
        if (WorldGame.Instance is not { PlayerChar.Owner: { } hero, Cam: { } camera }) return;
        var above = hero.Position - hero.Forward * 3.7f + hero.Right + new Vector3(0, 0.3f, 0);
        // The ray covers 0.3 above to 1.7 below the hero's height: with him at 10, ground at 9
        // puts her at 9.05, and ground at 8 leaves her where she was.
        if (Physics.Ray(above, -Vector3.UnitY, 2, camera.groundLayer) is { } ground) Owner.Position = ground.Point + new Vector3(0, 0.05f, 0);
    }
}
