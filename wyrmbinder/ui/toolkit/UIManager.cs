using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// The hub of the interface: its camera, its clock, and everyone who takes part in it. It has two turns a frame. The early one
/// scrolls and sizes, before anybody else moves; the late one places, hears the fingers and writes the texts, after all have moved.
/// </summary>
[Order(-100)]
public sealed partial class UIManager : Manager<UIManager>
{
    /// <summary>What belongs to the interface. Its camera sees nothing else, and fingers feel nothing else.</summary>
    public uint uiLayers;
    /// <summary>The screen that the interface is made for, in pixels.</summary>
    public int baseScreenWidth = 960, baseScreenHeight = 640;
    public float pixelsPerUnit = 320;
    /// <summary>How far the interface's camera sees.</summary>
    public float maxDepth = 1;
    public bool dontDestroyOnLoad;
    /// <summary>While it is set, no finger reaches a button or a list.</summary>
    public bool disableInputs;

    readonly IntrusiveList<UIButton> buttons = [];
    readonly IntrusiveList<UINineSlice> nineSlices = [];
    readonly IntrusiveList<UITextField> textFields = [];
    readonly IntrusiveList<UIBitmapTextField> bmpTextFields = [];
    readonly IntrusiveList<UILayoutAndScaling> layouts = [];
    readonly IntrusiveList<UIPage> pages = [];
    readonly IntrusiveList<UIPopup> popups = [];
    readonly IntrusiveList<UIScroller> scrollers = [];

    Camera? uiCamera;
    TimeSource? uiTimeSource;

    /// <summary>The window is not in front. That is a lock of its own, so that coming back opens nobody else's.</summary>
    internal bool LacksFocus { get; set; }
    internal bool IsLocked => disableInputs || LacksFocus;

    /// <summary>It always sees the same height. How much it sees to the sides depends on the screen.</summary>
    public Camera? UICamera => uiCamera.OrNone();

    /// <summary>Goes on while the game is paused.</summary>
    public TimeSource UITimeSource => uiTimeSource.Needed();

    /// <summary>Dots per inch of the screen. If nobody knows them, they are guessed from its size.</summary>
    public static float screenDpi => Screen.Dpi > 0 ? Screen.Dpi : Math.Max(Screen.Width, Screen.Height) switch
    {
        < 800 => 163,
        < 1280 => 233,
        _ => 320,
    };

    public Vector3 ScreenToWorld(Vector3 screenPos) => UICamera?.FromScreen(screenPos) ?? default;

    public void AddButton(UIButton button) => buttons.Add(button);
    public void RemoveButton(UIButton button) => buttons.Remove(button);
    public void AddNineSlice(UINineSlice nineSlice) => nineSlices.Add(nineSlice);
    public void RemoveNineSlice(UINineSlice nineSlice) => nineSlices.Remove(nineSlice);
    public void AddTextField(UITextField textField) => textFields.Add(textField);
    public void RemoveTextField(UITextField textField) => textFields.Remove(textField);
    public void AddBitmapTextField(UIBitmapTextField textField) => bmpTextFields.Add(textField);
    public void RemoveBitmapTextField(UIBitmapTextField textField) => bmpTextFields.Remove(textField);
    public void AddScroller(UIScroller scroller) => scrollers.Add(scroller);
    public void RemoveScroller(UIScroller scroller) => scrollers.Remove(scroller);

    protected override void WhenCreated()
    {
        base.WhenCreated();
        uiTimeSource = Get<TimeSource>() ?? Owner.Add<TimeSource>();
        flyers.Initialize();
        if (dontDestroyOnLoad) Owner.KeepAcrossScenes();
    }

    protected override void WhenEnabled() => CreateCamera();
    protected override void WhenDisabled() => DestroyCamera();

    protected override void WhenDestroyed()
    {
        base.WhenDestroyed();
        // A popup that was opened in the last frame of a world would leave the next one paused for ever.
        foreach (var open in popupsStack)
            if (open.PausesGame) TimeManager.IfAny?.MasterSource.Resume();
        popupsStack.Clear();
    }

    protected override void EachFrameEarly()
    {
        SetupCamera();
        FeelHands();
        UpdateScrollers();
        foreach (var nineSlice in nineSlices) nineSlice.UpdateSlices();
        WatchScreenSize();
    }

    protected override void EachFrameLast()
    {
        if (shouldDoLayout) UpdateLayouts();
        UpdateButtons();
        FollowMenu();
        FollowMouse();
        foreach (var textField in textFields) textField.UpdateText();
        foreach (var textField in bmpTextFields) textField.UpdateBitmapText();
        UpdateFlyers();
        foreach (var nineSlice in nineSlices) nineSlice.UpdateColour();
    }

    void CreateCamera()
    {
        var name = "uiCamera_" + Owner.Name;
        uiCamera = Scenes.Find(name)?.Get<Camera>();
        if (uiCamera == null)
        {
            // What lies exactly as deep as this object is seen, too.
            uiCamera = new Camera { Near = -1, Depth = int.MaxValue, DrawsSky = false };
            var home = new SceneObject(name, at: Owner.Position) { LocalRotation = Owner.Rotation };
            home.Add(uiCamera);
            Scenes.Add(home);
            if (dontDestroyOnLoad) home.KeepAcrossScenes();
        }
        uiCamera.Layers = uiLayers;
        uiCamera.FlatHalfHeight = baseScreenHeight * 0.5f / pixelsPerUnit;
        SetupCamera();
    }

    void SetupCamera()
    {
        if (UICamera is { } camera) camera.Far = maxDepth;
    }

    void DestroyCamera()
    {
        UICamera?.Owner.DestroyNow();
        uiCamera = null;
    }
}
