using Engine;

namespace Wyrmbinder;

/// <summary>Two texts to read, and a button.</summary>
public sealed class UINoticePopup : Component
{
    public delegate void PopupFunction();

    public UITextField InfoText = null!, InfoText2 = null!, ButtonText = null!;

    PopupFunction? onClosed;

    /// <summary>Takes the keys of the texts, and what is to be done once it is closed.</summary>
    public void Setup(string strInfoLocale1, string strInfoLocale2, string strInfoLocale3, PopupFunction? pOnCloseFunction) => SetupHard(
        LocalizationsManager.GetLocaleString(strInfoLocale1), LocalizationsManager.GetLocaleString(strInfoLocale2),
        LocalizationsManager.GetLocaleString(strInfoLocale3), pOnCloseFunction);

    /// <summary>Takes the texts as they are.</summary>
    public void SetupHard(string strInfo1, string strInfo2, string strInfo3, PopupFunction? pOnCloseFunction)
    {
        InfoText.Show(strInfo1);
        InfoText2.Show(strInfo2);
        ButtonText.Show(strInfo3);
        onClosed = pOnCloseFunction;
    }

    public void OnClose()
    {
        UIRoot.Instance.ClosePopup(Owner);
        var toDo = onClosed;
        onClosed = null;
        toDo?.Invoke();
    }
}
