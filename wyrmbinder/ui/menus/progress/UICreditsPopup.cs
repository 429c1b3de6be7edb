using Engine;

namespace Wyrmbinder;

/// <summary>The credits, which go round and round. Their list begins and ends with a blank as high as its window.</summary>
public sealed class UICreditsPopup : Component
{
    // Farther than a list swings beyond its end by itself.
    const float Overshoot = 0.5f;

    public UIScroller creditsScroller = null!;
    /// <summary>Where the first lines are seen.</summary>
    public float DefaultScrollerPos;

    protected override void WhenEnabled() => Start(Rewind());

    protected override void EachFrame()
    {
        var (list, range) = (creditsScroller, creditsScroller.OffsetRect);
        if (range.Height <= 0) return;
        if (list.Offset.Y >= range.Top) list.Offset = new(0, range.Y);
        else if (list.Offset.Y < range.Y - Overshoot) list.Offset = new(0, range.Top - Overshoot);
    }

    IEnumerator<Wait> Rewind()
    {
        // The first time, the list knows its length only when it has been laid out.
        while (creditsScroller.Extent == null) yield return Wait.FrameEnd;
        (creditsScroller.OffsetVelocity, creditsScroller.Offset) = (default, new(0, DefaultScrollerPos));
    }

    public void OnCloseClick(UIButton pButton)
    {
        GameAudioManager.Instance.PlaySound("Interface/click", playInPause: true);
        UIManager.Instance.PopPopup();
    }
}
