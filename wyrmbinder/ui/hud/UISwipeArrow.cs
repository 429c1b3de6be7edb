using Engine;
using static Wyrmbinder.PlayerFightLogic;

namespace Wyrmbinder;

/// <summary>An arrow that shows the way of a swipe, again and again, also while the game stands still. It is made pointing up.</summary>
public sealed class UISwipeArrow : Component
{
    const string Sweep = "ArrowSwipeEffect";

    public ClipPlayer arrowAnim = null!;

    float animStartTime;

    static float Now => UIManager.Instance.UITimeSource.TotalTime;

    /// <summary>A stab has no way, so the arrow stays as it is.</summary>
    public void SetSwipeArrow(PlayerAttackTypes direction)
    {
        float? angle = direction switch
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
        if (angle is { } degrees) Owner.Angle = new(0, 0, degrees);
    }

    protected override void WhenEnabled() => Begin();

    protected override void EachFrame()
    {
        var passed = Now - animStartTime;
        if (passed > arrowAnim[Sweep].Length) Begin();
        else arrowAnim[Sweep].Time = passed;
    }

    void Begin()
    {
        animStartTime = Now;
        arrowAnim.Replay(Sweep);
    }
}
