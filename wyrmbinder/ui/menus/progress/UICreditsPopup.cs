using Engine;

namespace Wyrmbinder;

/// <summary>The credits, which go round and round. Their list begins and ends with a blank as high as its window.</summary>
public sealed class UICreditsPopup : Component
{
    // Farther than a list swings beyond its end by itself.
    const float Overshoot = 0.5f;

    public UIScroller? creditsScroller;
    /// <summary>Where the first lines are seen.</summary>
    public float DefaultScrollerPos;

    protected override void WhenEnabled() => Start(Rewind());

    protected override void EachFrame()
    {
        if (creditsScroller is not { OffsetRect: { Height: > 0 } range } list) return;
        if (list.Offset.Y >= range.Top) list.Offset = new(0, range.Y);
        else if (list.Offset.Y < range.Y - Overshoot) list.Offset = new(0, range.Top - Overshoot);
    }

    IEnumerator<Wait> Rewind()
    {
        // The first time, the list knows its length only when it has been laid out.
        while (creditsScroller is { Extent: null }) yield return Wait.FrameEnd;
        if (creditsScroller is { } list) (list.OffsetVelocity, list.Offset) = (default, new(0, DefaultScrollerPos));
    }

    public void OnCloseClick(UIButton pButton)
    {
        GameAudioManager.Instance.PlaySound("Interface/click", playInPause: true);
        UIManager.Instance.PopPopup();
    }
}
