using Engine;

namespace Wyrmbinder;

/// <summary>Asks once more before everything saved is cleared. Whoever opens it binds the buttons to its two handlers.</summary>
public sealed class UIWarningPopup : Component
{
    public UITextField tfText = null!, tfYes = null!, tfNo = null!;
    public UIButton btYes = null!, btNo = null!;

    /// <summary>The one way to have all progress deleted.</summary>
    public static void AskToClearData()
    {
        var pages = UIManager.Instance;
        pages.PushPopup("WarningPopup");
        var question = pages.FrontPopup.Needed().Need<UIWarningPopup>();
        question.FreeTargetsFromEvents();
        question.btYes.onReleaseEvent.Add(question.Owner, nameof(Signal_OnConfirmClearData));
        question.btNo.onReleaseEvent.Add(question.Owner, nameof(Signal_OnCancel));
    }

    void OnShow()
    {
        tfText.Show(LocalizationsManager.GetLocaleString("delete_data_confirm"));
        tfYes.Show(LocalizationsManager.GetLocaleString("yes"));
        tfNo.Show(LocalizationsManager.GetLocaleString("no"));
        // It takes the touches that go past the dialog.
        Owner.Need<UIButton>("BlockButton").inputLayer = 10;
    }

    public void FreeTargetsFromEvents()
    {
        btYes.onReleaseEvent.RemoveAllTargets();
        btNo.onReleaseEvent.RemoveAllTargets();
    }

    public void Signal_OnConfirmClearData()
    {
        var manager = UIManager.Instance;
        manager.RemovePopupFromStack("OptionsPopup");
        manager.RemovePopupFromStack("PausePopup");
        Signal_OnCancel();
        DataManager.Clear();
        WorldGame.Instance.WyrmbinderDB.SaveToCloud();
    }

    public void Signal_OnCancel()
    {
        GameAudioManager.Instance.PlaySound("Interface/click", playInPause: true);
        FreeTargetsFromEvents();
        UIManager.Instance.RemovePopupFromStack(Need<UIPopup>());
    }
}
