using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>What the battle page asks for while a duel has turned into something else.</summary>
static class Prompts
{
    /// <summary>Where the arrow points, each part -1, 0 or 1.</summary>
    public static Vector2? Arrow =>
        UIManager.IfAny?.ActivePage?.Get<UIIngamePage>()?.swipeArrow is { IsActive: true } arrow ? Vector2.Round(arrow.Up.AsVector2()) : null;

    /// <summary>A target that waits for its tap, in pixels from the bottom left.</summary>
    public static Vector2? Target =>
        UIRoot.IfAny?.WaitingButton is { } button ? UIManager.Instance.UICamera!.ToScreen(button.Position).AsVector2() : null;

    /// <summary>The words that ask for tap after tap are up.</summary>
    public static bool ManyTaps => UIRoot.IfAny?.AsksForManyTaps == true;

    public static bool AreShown => Arrow != null || Target != null || ManyTaps;

    public static PlayerInputs.SwipeDirections SwipeAlong(Vector2 arrow) => PlayerInputs.DirectionOf(100 * arrow);
}
