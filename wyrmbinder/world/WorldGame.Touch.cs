using System.Numerics;
using Engine;

namespace Wyrmbinder;

// What the player may do in the world now, and what is near enough to matter to him.
public sealed partial class WorldGame
{
    static readonly List<RayHit> arrowHits = [];
    static bool CanInteractCached;
    static long CanInteractFrameCount = -1;

    static WorldGame() => Game.Forgotten += static () => (CanInteractCached, CanInteractFrameCount) = (false, -1);

    /// <summary>A finger may act on things in the world. The answer holds for the whole frame.</summary>
    public static bool CanInteractWithWorld
    {
        get
        {
            if (CanInteractFrameCount != Frame.Number)
                (CanInteractFrameCount, CanInteractCached) = (Frame.Number, IfWorld?.IsWorldOpen() == true);
            return CanInteractCached;
        }
    }

    /// <summary>The two chests that pay for coins and for fragments can be opened.</summary>
    public static bool CanInteractWithChest =>
        TimeManager.Instance.MasterSource is not { IsPaused: true } && IfWorld is { Cam.InputEnabled: true } hub
        && !hub.MagicChestHUD.IsShown() && !hub.AchievementMenu.IsShown() && !IsFading && !Ysolde.BowEnabled;

    /// <summary>A popup or the map lies over the world, also where there is nothing to press.</summary>
    internal static bool IsCovered => Attention.IsOn(Sight.Pause) || UIManager.Instance.FrontPopup != null;

    /// <summary>The finger is on the world: on no button that can be pressed, nor where one was a moment ago.</summary>
    public static bool IsValidInput => Touches.First is not { } touch || (!IsCovered
        && UIManager.Instance.GetFirstButtonUnder(touch.Position) is null or { State: UIButton.StateType.Disabled }
        && UIManager.Instance.IsMeantForTheWorld(touch));

    internal static bool IsFading => UIRoot.IfAny?.fader.OrNone()?.fadeGo is { IsActive: true };

    /// <summary>The player can't walk, look around or touch anything until the input is unlocked.</summary>
    public void LockInput()
    {
        if (CanLookAround) Cam.InputEnabled = false;
    }

    public void UnlockInput()
    {
        if (CanLookAround) Cam.InputEnabled = true;
    }

    /// <summary>All that an arrow meets on its way, the nearest first. The list is the same each time.</summary>
    public List<RayHit> ArrowRaycast(Vector3 kPos, Vector4 kDir, float fDistance)
    {
        Physics.RayAll(kPos, new(kDir.X, kDir.Y, kDir.Z), fDistance, arrowsMask, arrowHits);
        return arrowHits;
    }

    /// <summary>Hides what is too small to be seen from where the player is, and stops its body there.</summary>
    /// <param name="fCullTimer">When it was last looked at; it is again after the timeout.</param>
    public static void HandleCulling(RigidBody rb, SceneObject gfxMdl, float fDisappearDistance, ref float fCullTimer, float fCullTimeout)
    {
        var wasSeen = gfxMdl.IsActiveSelf;
        HandleCulling(rb.Owner, gfxMdl, fDisappearDistance, ref fCullTimer, fCullTimeout);
        if (gfxMdl.IsActiveSelf != wasSeen) rb.IsKinematic = wasSeen;
    }

    /// <summary>The same for what has no body.</summary>
    public static void HandleCulling(SceneObject thing, SceneObject gfxMdl, float fDisappearDistance,
        ref float fCullTimer, float fCullTimeout)
    {
        if (TimeManager.time - fCullTimer < fCullTimeout || IfAny == null) return;
        fCullTimer = TimeManager.time;
        gfxMdl.SetActive(Tap.IsPlayerNear(thing, fDisappearDistance));
    }

    // Pages that close while the world ends still lock and unlock it.
    bool CanLookAround => isWorld && !Cam.IsDestroyed;

    bool IsWorldOpen() => !Ysolde.BowEnabled
        && (Player.Enabled || IsCompanionPlayed)
        && (Cam.InputEnabled || Attention.IsOn(Sight.Teaching))
        && !Attention.IsOn(Sight.Fight | Sight.Talk);
}
