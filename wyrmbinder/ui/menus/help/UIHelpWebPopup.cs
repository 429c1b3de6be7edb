namespace Wyrmbinder;

/// <summary>All controls on one page, for title and options.</summary>
public sealed class UIHelpWebPopup : UIControlsPopup
{
    protected override string Title => LocalizationsManager.GetLocaleString("web_help_title");

    public void OnCloseClick(UIButton button)
    {
        UIManager.Instance.PopPopup();
        SoundClosed();
    }
}
