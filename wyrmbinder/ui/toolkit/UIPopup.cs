using Engine;

namespace Wyrmbinder;

/// <summary>
/// A window over the page, found by the name of its object. Of all open ones only the front one is shown. Scenes have it
/// active: it hides itself when it is created.
/// </summary>
public sealed class UIPopup : IntrusiveListNode<UIPopup>
{
    public Signal onShow = Signal.Create<UIPopup>();
    public Signal onHide = Signal.Create<UIPopup>();
    public Signal onRemoveFromStack = Signal.Create<UIPopup>();
    public bool showOnAwake;
    /// <summary>
    /// The game stands still while it is open, and so do clips on the game's clock: what opens and closes with one can't pause.
    /// </summary>
    public bool pausesGame = true;
    public BackKeys OnBackKey;

    /// <summary>What Escape does while it is in front. During a talk or a lesson it pauses the game, unless it always answers.</summary>
    public enum BackKeys { PressesItsButton, AlwaysPressesItsButton, PausesGame }

    bool awakeGuard;

    protected override void WhenCreated()
    {
        awakeGuard = true;
        var manager = UIManager.Instance;
        manager.AddPopup(this);
        Owner.SetActive(false);
        if (showOnAwake) manager.PushPopup(this);
        awakeGuard = false;
    }

    protected override void WhenEnabled()
    {
        if (!awakeGuard) onShow.Invoke(this);
    }

    protected override void WhenDisabled()
    {
        if (!awakeGuard) onHide.Invoke(this);
    }

    protected override void WhenDestroyed() => UIManager.IfAny?.RemovePopup(this);

    void OnBackButtonAction() => UIBackButton.PressBelow(Owner);

    /// <summary>The manager says that the popup is closed.</summary>
    public void OnRemoveFromStack()
    {
        // What is inactive hears nothing, so it is woken for this one message.
        var sleeps = !Owner.IsActive;
        if (sleeps)
        {
            awakeGuard = true;
            Owner.SetActive(true);
        }
        onRemoveFromStack.Invoke(this);
        if (sleeps)
        {
            Owner.SetActive(false);
            awakeGuard = false;
        }
    }
}
