using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>While an arrow asks for a swipe, the keys of the four directions stand for one: two at once for a slant.</summary>
public sealed class UISwipeKeys : Component
{
    static readonly (Keyboard Letter, Keyboard Arrow, Vector2 Way)[] keys =
    [
        (Keyboard.W, Keyboard.Up, Vector2.UnitY), (Keyboard.S, Keyboard.Down, -Vector2.UnitY),
        (Keyboard.A, Keyboard.Left, -Vector2.UnitX), (Keyboard.D, Keyboard.Right, Vector2.UnitX),
    ];

    // A key that is still held from the duel does not count.
    readonly bool[] isHeld = new bool[keys.Length];

    protected override void WhenEnabled() => Array.Clear(isHeld);

    protected override void EachFrame()
    {
        var (way, hasChanged) = (Vector2.Zero, false);
        for (var i = 0; i < keys.Length; i++)
        {
            var (letter, arrow, towards) = keys[i];
            var wentDown = letter.WentDown || arrow.WentDown;
            isHeld[i] = wentDown || (isHeld[i] && (letter.IsDown || arrow.IsDown));
            hasChanged |= wentDown;
            if (isHeld[i]) way += towards;
        }
        if (hasChanged && way != default)
            GameplaysManager.Instance.CurrentBattleData?.Owner.Send(Messages.OnSwipeRequest, PlayerInputs.DirectionOf(way * Screen.Height));
    }
}
