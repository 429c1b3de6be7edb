using Engine;
namespace Wyrmbinder;
public sealed partial class UIWorldHUD
{
    public static bool Cheats { get; set; }
    public void SetHUDButtonsVisibility(bool v) { }
    public void RefreshInput() { }
    void OnBackButtonAction() => WorldGame.Instance?.PushPausePopupIngame();
}
