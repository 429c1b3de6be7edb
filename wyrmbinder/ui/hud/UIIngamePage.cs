using Engine;
using static Wyrmbinder.PlayerFightLogic;

namespace Wyrmbinder;

/// <summary>The page of a fight.</summary>
public sealed class UIIngamePage : Component
{
    /// <summary>Shows the way of the swipe that is asked for. It is made pointing up.</summary>
    public SceneObject? swipeArrow;
    public SceneObject? CriticalAnimation, HitAnimation;

    public void ShowSwipeArrow(PlayerAttackTypes direction)
    {
        if (!swipeArrow.IsAlive()) return;
        swipeArrow.SetActive(true);
        swipeArrow.Position = default;
        if (AngleOf(direction) is { } angle) swipeArrow.Angle = new(0, 0, angle);
    }

    public void HideSwipeArrow() => swipeArrow.OrNone()?.SetActive(false);

    static float? AngleOf(PlayerAttackTypes direction) => direction switch
    {
        PlayerAttackTypes.leftToRight => -90,
        PlayerAttackTypes.leftToUp => -45,
        PlayerAttackTypes.leftToDown => -135,
        PlayerAttackTypes.downUp => 0,
        PlayerAttackTypes.UpDown => 180,
        PlayerAttackTypes.rightToLeft => 90,
        PlayerAttackTypes.rightToUp => 45,
        PlayerAttackTypes.rightToDown => 135,
        _ => null,
    };
}
