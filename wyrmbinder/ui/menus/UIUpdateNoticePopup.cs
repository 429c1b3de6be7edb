using Engine;

namespace Wyrmbinder;

/// <summary>Tells those who knew an earlier version what is new, until they have said that they read it.</summary>
public sealed class UIUpdateNoticePopup : Component
{
    /// <summary>Under it is kept which version needs no notice any more.</summary>
    public const string Key = "LastUpdateNotice";

    public UITextField TitleText = null!, InfoText = null!, ConfirmText = null!;

    protected override void WhenEnabled()
    {
        GameAudioManager.Instance.PlaySound("Interface/open_quest_popup");
        ConfirmText.Show(LocalizationsManager.GetLocaleString("ok"));
    }

    public void Setup(string titleStr, string infoStr)
    {
        TitleText.Show(titleStr);
        InfoText.Show(infoStr);
    }

    public void OnConfirmClick(UIButton pButton)
    {
        GameAudioManager.Instance.PlaySound("Interface/click");
        UIManager.Instance.PopPopup();
        DataManager.SetGenericData(Key, PluginsUtils.GetVersionString());
    }
}
