using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// A screen of the interface, found by the name of its object. One at a time is shown. Scenes have it active: it hides itself
/// when it is created.
/// </summary>
public sealed class UIPage : IntrusiveListNode<UIPage>
{
    public Signal onEnter = Signal.Create<UIPage>();
    public Signal onExit = Signal.Create<UIPage>();
    public bool showOnAwake;
    /// <summary>Pages with a back button lead back to this one.</summary>
    public bool keepInStack;
    public bool hasBackButton;

    /// <summary>The arrow keys choose among its buttons, for there is nobody to steer.</summary>
    public bool IsMenu;

    // Above the screen.
    static readonly Vector3 aside = new(0, 50, 0);

    Vector3 place;
    bool awakeGuard;

    protected override void WhenCreated()
    {
        (awakeGuard, place) = (true, Owner.LocalPosition);
        var manager = UIManager.Instance;
        manager.AddPage(this);
        Owner.SetActive(false);
        if (showOnAwake) manager.GoToPage(this);
        awakeGuard = false;
    }

    protected override void WhenEnabled()
    {
        if (!awakeGuard) onEnter.Invoke(this);
    }

    /// <summary>Its buttons would lie under the words of whoever speaks.</summary>
    protected override void EachFrameLast() => Owner.LocalPosition = Attention.IsOn(Sight.Talk) ? place + aside : place;

    protected override void WhenDestroyed() => UIManager.IfAny?.RemovePage(this);

    void OnBackButtonAction() => UIBackButton.PressBelow(Owner);
}
