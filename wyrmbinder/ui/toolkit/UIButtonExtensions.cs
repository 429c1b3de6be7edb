namespace Wyrmbinder;

static class UIButtonExtensions
{
    /// <summary>It is seen and could be pressed, so that a key may stand in for it.</summary>
    public static bool IsReady(this UIButton? button) => button is { Owner.IsActive: true, State: UIButton.StateType.Normal };
}
