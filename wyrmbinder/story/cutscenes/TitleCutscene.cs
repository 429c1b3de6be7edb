using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// The flight over the world behind the title page. Its first clip carries a camera below it, and the main camera rides there
/// as long as this object is on.
/// </summary>
public sealed class TitleCutscene : Component
{
    UIStartPage startPage = null!;
    Camera mainCamera = null!, cam = null!;
    SceneObject? mainCamPrevParent;
    /// <summary>Without one the camera finds its own way, and the title comes in at once.</summary>
    ClipPlayer? flight;
    bool hasArrived;

    static TitleCutscene() => Scenes.Ended += static () => IsInCutscene = false;

    public static bool IsInCutscene { get; private set; }

    /// <summary>Goes to the end of the flight.</summary>
    public void Skip()
    {
        if (flight?.Current is { } clip) clip.Time = clip.Length;
        flight?.Sample();
        StartPageAnim();
    }

    /// <summary>The title page comes in.</summary>
    public void StartPageAnim()
    {
        hasArrived = true;
        startPage.PlayAnimation();
        WorldGame.Instance.GenericHUD.SkipCutsceneButton.SetActive(false);
    }

    protected override void WhenCreated()
    {
        startPage = UIRoot.Instance.Owner.Need<UIStartPage>("StartPage");
        startPage.titleCutscene = this;
        mainCamera = Scenes.FindTagged("MainCamera").Needed().Need<Camera>();
        cam = Owner.GetBelow<Camera>(inactiveToo: true).Needed();
        cam.Enabled = false;
        flight = Get<ClipPlayer>();
        Owner.SetActive(false);
    }

    protected override void WhenEnabled()
    {
        hasArrived = false;
        flight?.Rewind();
        flight?.Play();
        if (flight?.Current is { } clip) clip.Speed = 1;
        flight?.Sample();
        mainCamPrevParent = mainCamera.Owner.Parent;
        mainCamera.Owner.SetParent(cam.Owner);
        IsInCutscene = true;
        WorldGame.Instance.GenericHUD.OfferSkip(this);
        Ride();
    }

    protected override void EachFrameLast()
    {
        if (IsInCutscene) Ride();
        if (!hasArrived && flight is not { IsPlaying: true, Current.Progress: < 1 }) StartPageAnim();
    }

    protected override void WhenDisabled()
    {
        if (!IsInCutscene) return;
        IsInCutscene = false;
        WorldGame.IfWorld?.GenericHUD.SkipCutsceneButton.SetActive(false);
        // When the whole scene ends, the camera ends with it.
        if (mainCamera.IsAlive() && !(Scenes.IsLoading && Owner.IsActiveSelf)) mainCamera.Owner.SetParent(mainCamPrevParent.OrNone());
        mainCamPrevParent = null;
    }

    void Ride() => (mainCamera.Owner.LocalPosition, mainCamera.Owner.LocalRotation) = (CameraManager.Instance.Noise, Quaternion.Identity);
}
