using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Lets the figure on its object gesture while a line of its own is on the screen. Its legs go on with what they do.</summary>
public sealed class Talker : Component
{
    const float SecondsToFade = 0.3f;

    static readonly StateId grieving = Gestures.Grieve.Name, mourning = Gestures.Mourn.Name, showing = Gestures.HoldUp.Name;

    public Dialog.DialogPortraitTypes Who;
    /// <summary>In this state he only stands there, and turns to whom he speaks with. Without one he never does.</summary>
    public StateId? Idle;

    Animator? figure;
    Dialog? said;

    public bool IsAtEase => Idle is { } state && figure?.Current.Is(state) == true;

    protected override void WhenCreated() => figure = Get<Animator>();

    protected override void WhenEnabled() => figure?.Overlay.Weight = 0;

    protected override void EachFrame()
    {
        if (figure?.Overlay is not { } hands) return;
        var line = DialogsManager.IfAny?.LineOnScreen is { } shown && shown.DialogPortraitType == Who ? shown : null;
        // A gesture would bring his smile back.
        if (figure.Current.Is(grieving) || figure.Current.Is(mourning)) line = null;
        if (line != said && line != null)
            hands.CrossFadeFor(Gestures.StateOf(line.DialogMood, isShowing: figure.Latest.Is(showing)), SecondsToFade);
        said = line;
        hands.Weight = Math.Clamp(hands.Weight + (line == null ? -Time.Delta : Time.Delta) / SecondsToFade, 0, 1);
    }
}
