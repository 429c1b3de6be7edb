/*
 * Sums the first finger's movement frame by frame into way, and makes a swipe of it once its
 * length crosses EndInputZone. EachFrame lets Follow do the adding, then hands the direction to
 * Swipe, which tells its own object and, while a battle is known, the battle's object too. The sum
 * then starts afresh, so one drag can yield several swipes, but never the same direction twice in
 * a row.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Reads swipes from the first finger. A long drag can hold several, if it changes its way; the measure is the height of
/// the screen.
/// </summary>
public sealed class PlayerInputs : Component
{
    public enum SwipeDirections { None, Left, Right, Up, Down, ToUpRight, ToUpLeft, ToDownRight, ToDownLeft }

    static bool IsSmallScreen => Screen.Height < 800;
    static float BeginInputZone => IsSmallScreen ? 8.15f : 11.65f;
    static float EndInputZone => IsSmallScreen ? 32.6f : 46.6f;

    BattleData? currentBattleData;
    Vector2 prevPos, way;
    float deltaMag;
    bool touchStarted;
    SwipeDirections prevSwipeDir;

    void OnInitBattle(BattleData battle) => currentBattleData = battle;

    void OnGameplayChanged(GameplaysManager.GameplayTypes mode)
    {
        if (mode == GameplaysManager.GameplayTypes.OpenWorld) currentBattleData = null;
    }

    protected override void EachFrame()
    {
        if (Controls.Strike.WentDown) GameManager.Instance.TouchInput();
        if (Touches.First is not { } touch) (way, touchStarted) = (default, false);
        else Follow(touch);

        var length = way.Length();
        if (deltaMag < EndInputZone && length >= EndInputZone)
        {
            Swipe(DirectionOf(way));
            (way, length, touchStarted) = (default, 0, false);
        }
        deltaMag = length;
    }

    void Follow(Touch touch)
    {
        if (touch.Phase == TouchPhase.Began) GameManager.Instance.TouchInput();
        if (touch.Phase is TouchPhase.Began or TouchPhase.Cancelled)
        {
            (way, touchStarted, prevSwipeDir, prevPos) = (default, false, SwipeDirections.None, touch.Position);
            return;
        }
        // After a touch begins or a swipe is made, this frame only sets a new starting point: its
        // movement adds nothing, and no old position causes a jump.
        if (!touchStarted) (touchStarted, prevPos) = (true, touch.Position);
        way += touch.Position - prevPos;
        prevPos = touch.Position;
    }

    void Swipe(SwipeDirections direction)
    {
        if (direction != prevSwipeDir)
        {
            Owner.Send(Messages.OnSwipeRequest, direction);
            currentBattleData.OrNone()?.Owner.Send(Messages.OnSwipeRequest, direction);
        }
        prevSwipeDir = direction;
    }

    internal static SwipeDirections DirectionOf(Vector2 way)
    {
        if (way.Length() <= BeginInputZone) return SwipeDirections.None;
        var (x, y) = (MathF.Abs(way.X), MathF.Abs(way.Y));
        // The ratios divide the circle: (100, 20) is Right, since 20 is at most 29; (100, 40) is
        // too steep for that and too flat for Up, so it is ToUpRight; (30, 100) is Up, since 30 is
        // below 38.
        if (y <= 0.29f * x) return way.X >= 0 ? SwipeDirections.Right : SwipeDirections.Left;
        if (x < 0.38f * y) return way.Y >= 0 ? SwipeDirections.Up : SwipeDirections.Down;
        return (way.X >= 0, way.Y >= 0) switch
        {
            (true, true) => SwipeDirections.ToUpRight,
            (false, true) => SwipeDirections.ToUpLeft,
            (true, false) => SwipeDirections.ToDownRight,
            _ => SwipeDirections.ToDownLeft,
        };
    }
}
