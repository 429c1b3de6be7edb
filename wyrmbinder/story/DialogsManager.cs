using Engine;

namespace Wyrmbinder;

/// <summary>Shows what is said, line after line. The lines are the objects below it.</summary>
public sealed class DialogsManager : Manager<DialogsManager>
{
    SceneObject? currentDialogCallerGO;

    public static DialogsManager? Instance => Get();

    /// <summary>The panel of the lines, and the text on it.</summary>
    public SceneObject? DialogStoryGUI;
    public UITextField? DialogStoryText;

    public Dialog? CurrentDialog { get; private set; }
    public bool IsInDialog { get; set; }

    public void ShowDialog(string strID, SceneObject? callerGO)
    {
        if (Owner.Child(strID)?.Get<Dialog>() is { } dialog) ShowDialog(dialog, callerGO);
    }

    public void ShowDialog(Dialog pDialog, SceneObject? callerGO)
    {
        (CurrentDialog, currentDialogCallerGO, IsInDialog) = (pDialog, callerGO, true);
        if (DialogStoryText != null) DialogStoryText.text = LocalizationsManager.GetLocaleString(pDialog.Owner.Name, pDialog.DialogText);
        DialogStoryGUI?.SetActive(true);
        StopRoutines();
        if (pDialog.Duration > 0) Start(GoOnAfter(pDialog.Duration));
    }

    /// <summary>The next line, or the end.</summary>
    public void NextDialog()
    {
        if (CurrentDialog?.NextDialog is { } next) ShowDialog(next, currentDialogCallerGO);
        else EndAllDialog();
    }

    public void EndAllDialog()
    {
        if (!IsInDialog || CurrentDialog is not { } last) return;
        StopRoutines();
        IsInDialog = false;
        DialogStoryGUI?.SetActive(false);
        QuestManager.Instance?.Notify("CompleteDialog", last, false);
        currentDialogCallerGO?.Send("CompleteDialog", last);
        if (last is { TriggerSpecificEvent: true, OnCloseDialog: true, FunctionName: not "" }) last.Caller?.Send(last.FunctionName);
        if (!last.DontReactivateHUD) CutscenesManager.Instance?.EndCutscene();
    }

    IEnumerator<Wait> GoOnAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        NextDialog();
    }
}
