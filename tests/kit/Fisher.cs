using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>A player with Jory's rod. He fishes as a child does: he looks three times a second, and acts on what he saw the time before.</summary>
public sealed class Fisher(PlayedGame game)
{
    const float LooksEvery = 0.3f;

    float seen;

    static UIFishingHUD Page => WorldGame.Instance.FishingHUD!;

    public static bool IsBiting => Page.PullNowText is { IsActive: true, LocalScale.X: > 0.5f };
    public static bool IsPulling => UIFishingHUD.IsFishing && !Page.IsRewarding;

    public void Hook()
    {
        game.Until(static () => IsBiting);
        game.Wait(0.45f);
        game.Press(Keyboard.Space);
    }

    /// <summary>One look, and what follows from the last one.</summary>
    public void Pull(bool withFinger = false)
    {
        var (arrow, key) = seen > 0 ? (Page.ArrowLeftButton, Keyboard.A) : (Page.ArrowRightButton, Keyboard.Right);
        var (isCalm, at) = (MathF.Abs(seen) < 0.5f, UIManager.Instance.UICamera!.ToScreen(arrow.Owner.Position));
        seen = Page.FishMarker.LocalPosition.X;
        if (isCalm) game.Wait(LooksEvery);
        else if (withFinger) game.Drag(new(at.X, at.Y), new(at.X, at.Y), LooksEvery);
        else game.Hold(key, () => game.Wait(LooksEvery));
    }
}
