namespace Wyrmbinder;

// Which finger moves which list.
public sealed partial class UIManager
{
    readonly UIScroller?[] scrollerUnderFinger = new UIScroller?[Fingers];

    public void UpdateScrollers() { }
}
