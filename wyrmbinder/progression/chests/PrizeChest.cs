using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A chest that draws prizes for a price. Tapped, it has the view and a page to itself until the player leaves it.</summary>
public abstract partial class PrizeChest : Component
{
    /// <summary>The squares of how far away it is still seen, and its aura.</summary>
    public const float ACTIVATE_DISTANCE = 5000, PARTICLES_DISTANCE = 900;

    /// <summary>In seconds.</summary>
    public const float FADE_SPEED = 0.8f;

    protected const string Music = "Musics/music_magic_chest";

    const float Reach = 8.5f, LooksEvery = 0.5f;

    static PrizeChest() => Scenes.Ended += static () => Opening = DontMovePlayer = false;

    /// <summary>A lid is up.</summary>
    public static bool Opening { get; protected set; }

    /// <summary>The next chest is opened from afar, so the hero stays where he is.</summary>
    public static bool DontMovePlayer { get; set; }

    /// <summary>The layers that a tap on it is stopped by.</summary>
    public uint Mask;

    /// <summary>Where the hero stands meanwhile.</summary>
    public SceneObject PlayerExitPos = null!;

    SceneObject aura = null!, model = null!, innerAura = null!, view = null!;
    float m_fUpdateTimer;
    bool isInUse, isLeaving, movesPlayer;
    (Vector3, Quaternion) cameraBefore;
    FarTap farTap;

    /// <summary>It is shown however far away the hero is, until it closes.</summary>
    public bool DontCull { get; set; }

    protected static WorldGame Hub => WorldGame.Instance;

    protected override void WhenCreated()
    {
        (aura, model, view) = (Owner.Need("aura"), Owner.Need("treasure_chest_model"), Owner.Need("camera"));
        innerAura = model.Need("inner_aura");
        innerAura.SetActive(false);
        view.SetActive(false);
        // So that several chests don't look in the same frame.
        m_fUpdateTimer = TimeManager.time + Chance.Range(0, 5) * 0.1f;
    }

    protected override void EachFrame()
    {
        if (isInUse || !WorldGame.CanInteractWithChest) return;
        if (!DontCull && TimeManager.time - m_fUpdateTimer > LooksEvery)
        {
            m_fUpdateTimer = TimeManager.time;
            var away = Vector3.DistanceSquared(Hub.PlayerTransform.Position, Owner.Position);
            model.SetActive(away <= ACTIVATE_DISTANCE);
            aura.SetActive(away <= PARTICLES_DISTANCE);
        }
        if (!WorldGame.CanInteractWithWorld) return;
        farTap.Answer(Owner, Mask, Reach);
        if (Tap.IsOn(Owner, Mask, Reach)) OnTap();
    }

    protected override void EachFrameLast()
    {
        if (!view.IsActive) return;
        // Each popup that closes over the page lets go of the world.
        Hub.LockInput();
        // Somebody has put the world's page in the place of its own, and with that went the button to leave it.
        if (Hub.HUD.IsShown()) Leave();
    }

    public void EnableGFX()
    {
        model.SetActive(true);
        aura.SetActive(true);
    }

    public void Close() => model.Need<ClipPlayer>().Replay("ChestClose@");

    internal static CameraManager Shaker => Eye.GetAbove<CameraManager>().Needed();

    static SceneObject Eye => Camera.Main.Needed().Owner;

    protected abstract void OnTap();
    protected abstract void Leave();

    /// <summary>Takes it into use, unless it is.</summary>
    protected bool Claim()
    {
        var isFree = !isInUse;
        if (isFree) (isInUse, movesPlayer) = (true, !DontMovePlayer);
        DontMovePlayer = false;
        return isFree;
    }

    /// <summary>Begins to leave it, unless that has begun.</summary>
    protected bool Release() => isInUse && !isLeaving && (isLeaving = true);

    protected IEnumerator<Wait> EnableChest(string page)
    {
        Hub.LockInput();
        Hub.HUD.Owner.SetActive(false);
        UIRoot.Instance.FadeToBlack(FADE_SPEED);
        yield return Wait.Seconds(FADE_SPEED);
        if (movesPlayer) PlaceVisitors();
        else HideBystanders();
        yield return Wait.FrameEnd;
        cameraBefore = (Eye.LocalPosition, Eye.LocalRotation);
        view.SetActive(true);
        Hub.Cam.Hold(view);
        // Also under a popup that has opened meanwhile: without its page the view could never be left.
        UIManager.Instance.GoToPage(page);
        UIRoot.Instance.FadeToTransparent(FADE_SPEED);
    }

    protected IEnumerator<Wait> DisableChest(Action? inTheDark = null, Action? atTheEnd = null)
    {
        UIRoot.Instance.FadeToBlack(FADE_SPEED);
        yield return Wait.Seconds(FADE_SPEED);
        UIManager.Instance.GoToPage("WorldHUD");
        view.SetActive(false);
        Hub.Cam.StopCamAnim();
        DismissVisitors();
        (Eye.LocalPosition, Eye.LocalRotation) = cameraBefore;
        Hub.Cam.InputEnabled = true;
        inTheDark?.Invoke();
        UIRoot.Instance.FadeToTransparent(FADE_SPEED);
        yield return Wait.Seconds(FADE_SPEED);
        (DontCull, isInUse, isLeaving) = (false, false, false);
        atTheEnd?.Invoke();
    }

    protected void LiftLid()
    {
        innerAura.Restart();
        GameAudioManager.Instance.PlaySound("World/open_chest");
        GameAudioManager.Instance.PlaySound("World/treasure_big");
        model.Need<ClipPlayer>().Replay("ChestOpen@");
    }
}
