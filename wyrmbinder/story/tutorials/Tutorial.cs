using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>
/// A lesson: a template until the manager copies it onto the screen, where it stays until the player has done what it asks.
/// </summary>
public abstract class Tutorial : Component
{
    public const string AnyWorld = "Any";

    /// <summary>The scene that it belongs to, or any.</summary>
    public string WorldID = AnyWorld;
    /// <summary>The lesson that follows at once.</summary>
    public string NextTutorial = "";
    /// <summary>The rest of the same lesson, if that needs a screen of its own. What follows then follows it.</summary>
    public Tutorial? SecondHalf;
    /// <summary>Once learnt, it is not shown again.</summary>
    public bool Save = true;
    public bool LockCamera, PauseGame;

    /// <summary>What is asked of the player. Some lessons only point.</summary>
    public UITextField? Text;
    /// <summary>Points at what he should do, when he hesitates.</summary>
    public SceneObject? HelpObject;

    protected TimeSource m_pTimeSource = null!;
    protected float m_fTimeSpentIdle;
    bool holdsClock, isOver;

    public bool Watched
    {
        get => DataManager.GetFlag(KeyOf(Owner.Name));
        set => DataManager.SetGenericData(KeyOf(Owner.Name), value);
    }

    /// <summary>What it teaches can be done now. It is not shown otherwise, and leaves when that ends.</summary>
    internal virtual bool HasItsMoment => true;

    /// <summary>It waits for its moment, where others are left out.</summary>
    internal virtual bool IsPatient => false;

    protected static TimeSource MasterClock => TimeManager.Instance.MasterSource;
    protected static TimeSource InterfaceClock => UIManager.Instance.UITimeSource;
    protected static GameplayTypes Mode => GameplaysManager.Instance.CurrentGameplayType;

    protected float Now => m_pTimeSource.TotalTime;
    protected float Delta => m_pTimeSource.DeltaTime;

    internal static string KeyOf(string tutorial) => tutorial + "Watched";

    /// <summary>The lesson is learnt.</summary>
    public void Next()
    {
        if (isOver) return;
        isOver = true;
        if (Save) Watched = true;
        TutorialsManager.Instance.GoOn(this);
    }

    /// <summary>Writes its texts and sets its start values.</summary>
    protected virtual void Begin() { }

    /// <summary>Once a frame, unless the player has paused the game.</summary>
    protected virtual void Watch() { }

    protected sealed override void WhenCreated()
    {
        if (WorldID != AnyWorld && !World.All.Any(world => world.Scene == WorldID))
            Log.Error($"Not valid WorldID for tutorial {Owner.Name}");
        WorldGame.IfWorld?.Cam.InputEnabled = !LockCamera;
        m_pTimeSource = PauseGame ? InterfaceClock : MasterClock;
        HideHint();
    }

    protected override void WhenEnabled()
    {
        if (PauseGame) Freeze();
    }

    protected sealed override void WhenStarted() => Begin();

    protected sealed override void EachFrame()
    {
        if (!UIManager.Instance.IsPopupInStack("PausePopup")) Watch();
    }

    protected override void WhenDisabled() => ReleaseClock();

    protected void Say(string key) => Write(Text.Needed(), key);

    protected static void Write(UITextField field, string key) => field.Show(LocalizationsManager.GetLocaleString(key));

    /// <summary>Counts the time in which the player does nothing, and shows the hint anew whenever that is too long.</summary>
    protected void HintAfter(float threshold, float seconds)
    {
        m_fTimeSpentIdle += seconds;
        if (m_fTimeSpentIdle <= threshold) return;
        m_fTimeSpentIdle = 0;
        HelpObject?.Restart();
    }

    /// <summary>The player has done something.</summary>
    protected void HideHint()
    {
        m_fTimeSpentIdle = 0;
        HelpObject?.SetActive(false);
    }

    /// <summary>Stops the game with a pause of the lesson's own, so that it never ends one that a popup has begun.</summary>
    protected void Freeze()
    {
        if (!holdsClock) MasterClock.Pause();
        holdsClock = true;
    }

    protected void Unfreeze()
    {
        ReleaseClock();
        HideHint();
    }

    void ReleaseClock()
    {
        if (holdsClock) TimeManager.IfAny?.MasterSource.Resume();
        holdsClock = false;
    }
}
