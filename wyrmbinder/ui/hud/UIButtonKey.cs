using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// A key that holds the button on its object, as a further finger would: so both hands of a keyboard player fight at once.
/// </summary>
public sealed class UIButtonKey : Component
{
    public Keyboard Key = Keyboard.Space;

    // Of several buttons with the same key, the one that was shown last has it.
    protected override void WhenEnabled() => Key.HoldsButton(Place);
    protected override void WhenDestroyed() => Key.LetsGoOfButton(Place);

    Vector2? Place() => IsOn ? UIManager.Instance.Reach(Need<UIButton>()) : null;
}
