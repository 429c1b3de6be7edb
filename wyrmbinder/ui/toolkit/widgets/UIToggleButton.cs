using Engine;

namespace Wyrmbinder;

/// <summary>The buttons below it are a choice: the chosen one can't be pressed again.</summary>
public sealed class UIToggleButton : Component
{
    public UIButton? firstActive;
    public Signal onChange = Signal.Create<UIButton>();

    List<UIButton> buttons = [];

    public UIButton? lastActive { get; private set; }

    protected override void WhenCreated()
    {
        buttons = Owner.GetAllBelow<UIButton>(inactiveToo: true);
        lastActive = firstActive != null && buttons.Contains(firstActive) ? firstActive : null;
        foreach (var button in buttons)
        {
            // The copy of a choice hears its buttons already.
            button.onReleaseEvent.RemoveTarget(Owner, nameof(UIToggleButton_OnRelease));
            button.onReleaseEvent.AddTarget(Owner, nameof(UIToggleButton_OnRelease));
        }
    }

    // The buttons have to be there before one of them can be chosen.
    protected override void WhenStarted() => ShowChoice();

    protected override void WhenEnabled() => ShowChoice();

    public void SetActiveButton(UIButton button)
    {
        lastActive = button;
        ShowChoice();
        onChange.Invoke(button);
    }

    void UIToggleButton_OnRelease(UIButton btn)
    {
        if (IsOn) SetActiveButton(btn);
    }

    void ShowChoice()
    {
        foreach (var button in buttons)
            button.State = button == lastActive ? UIButton.StateType.Disabled : UIButton.StateType.Normal;
    }
}
