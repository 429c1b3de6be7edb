using Engine;

namespace Wyrmbinder;

public static partial class Messages
{
    public static readonly Message OnBackButtonAction = new(), Refresh = new(), BlinkFinished = new(), EnableButtons = new();
    public static readonly Message<string> OpenPopup = new(), UnlockWorld = new();
    public static readonly Message<GameCenterAchievements.AchievementType> Setup = new();
    public static readonly Message<UIButton> OnSkipDialogClick = new();
}
