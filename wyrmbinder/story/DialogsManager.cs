using Engine;

namespace Wyrmbinder;

/// <summary>Shows what is said, line after line, while the world waits. The lines are the objects right below it.</summary>
public sealed partial class DialogsManager : Manager<DialogsManager>
{
    /// <summary>The panel of the captions and that of the speakers, and the texts on them.</summary>
    public SceneObject DialogStoryGUI = null!, DialogCharGUI = null!;
    public UITextField DialogCharText = null!;
    public UITextField DialogStoryText = null!;

    SceneObject? currentDialogCallerGO;
    // Counts the lines that were shown: whatever waits can tell by it that it has been overtaken.
    int showings;
    Stage stage;
    /// <summary>Somebody wants the world back, also from a last line that would keep it.</summary>
    bool mustClose;

    enum Stage
    {
        Speaks, Ends,
        /// <summary>It is over, and its last line has left it to somebody else to give the world back.</summary>
        KeepsWorld,
    }

    /// <summary>The line on the screen, or the last one that was.</summary>
    public Dialog? CurrentDialog { get; private set; }
    /// <summary>From the first line until the player has the world back.</summary>
    public bool IsInDialog { get; set; }
    /// <summary>How many lines have been spoken in this talk.</summary>
    public int DialogCount { get; private set; }
    public SceneObject SkipButton { get; private set; } = null!;

    /// <summary>A scene waits for the end of this talk. It comes up out of the dark, so the talk leaves the screen black.</summary>
    internal bool LeadsToScene { get; set; }
    /// <summary>The line that the player is reading.</summary>
    public Dialog? LineOnScreen => IsInDialog && stage == Stage.Speaks ? CurrentDialog : null;

    public void ShowDialog(string strID, SceneObject? callerGO)
    {
        if (Owner.Child(strID)?.Get<Dialog>() is { } line) ShowDialog(line, callerGO);
    }

    /// <param name="callerGO">Hears "CompleteDialog" at the end of the talk.</param>
    public void ShowDialog(Dialog pDialog, SceneObject? callerGO)
    {
        pDialog.SendHook(pDialog.OnShowDialog);
        showings++;
        (CurrentDialog, currentDialogCallerGO) = (pDialog, callerGO);
        (IsInDialog, stage, mustClose, LeadsToScene) = (true, Stage.Speaks, false, false);
        EffectsManager.Instance.ClearTexts();
        if (pDialog.DialogType == Dialog.DialogTypes.CHARACTER) ShowSpeech(pDialog);
        else ShowCaption(pDialog);

        var hub = WorldGame.Instance;
        if (hub.HUD.IsShown()) hub.HUD.Owner.SetActive(false);
        hub.LockInput();
    }

    /// <summary>The next line, or the end.</summary>
    public void NextDialog()
    {
        if (CurrentDialog is not { } line || stage != Stage.Speaks) return;
        if (line.NextDialog is not { } next) Start(End(line));
        else
        {
            line.SendHook(line.OnNextDialog);
            ShowDialog(next, currentDialogCallerGO);
        }
    }

    public void SkipDialog() => NextDialog();

    /// <summary>Ends the talk where it is and gives the world back.</summary>
    public void EndAllDialog()
    {
        if (!IsInDialog || CurrentDialog is not { } line) return;
        mustClose = true;
        if (stage == Stage.Speaks) Start(End(line));
        else if (stage == Stage.KeepsWorld) Start(ReturnHud(line, CutscenesManager.Instance.Showing));
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        HidePanels();
    }
}
