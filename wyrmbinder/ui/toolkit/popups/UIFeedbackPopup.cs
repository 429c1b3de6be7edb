using Engine;

namespace Wyrmbinder;

/// <summary>A text, with or without a button to confirm it.</summary>
public sealed class UIFeedbackPopup : Component
{
    public UITextField InfoText = null!, ConfirmText = null!;
    public UIButton ConfirmButton = null!;

    protected override void WhenStarted()
    {
        ConfirmButton.onPressedEvent.AddTarget(Owner, nameof(OnConfirmClick));
        ConfirmText.Show(LocalizationsManager.GetLocaleString("ok"));
    }

    public void Setup(string text, bool okButtonIsVisible)
    {
        InfoText.Show(text);
        ConfirmButton.Owner.SetActive(okButtonIsVisible);
    }

    public void OnConfirmClick() => UIRoot.Instance.ClosePopup(Owner);
}
