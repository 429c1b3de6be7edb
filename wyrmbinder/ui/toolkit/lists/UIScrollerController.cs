using Engine;

namespace Wyrmbinder;

/// <summary>Scrolls its list slowly to the end, as credits do, whenever nobody moves it.</summary>
public sealed class UIScrollerController : Component
{
    const float UnitsPerSecond = 0.5f;

    UIScroller? scr;

    protected override void WhenCreated() => scr = Get<UIScroller>();

    protected override void EachFrame()
    {
        if (scr == null || Touches.First != null || scr.OffsetVelocity != default || scr.Offset.Y >= scr.OffsetRect.Top) return;
        // Credits are also read in a pause.
        scr.Offset = new(0, scr.Offset.Y + UIManager.Instance.UITimeSource.DeltaTime * UnitsPerSecond);
    }
}
