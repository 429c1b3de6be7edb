using Engine;

namespace Wyrmbinder;

/// <summary>
/// A popup that <see cref="UIRoot"/> opens. Its child "AnimatedObj" comes and goes with a clip, if it has any, and the player can't
/// touch the world meanwhile. The clips go by the game's clock, so its <see cref="UIPopup"/> must not pause the game.
/// </summary>
public sealed class UIAnimatedPopup : Component
{
    const string Opening = "QuestMenuOpen@", Closing = "QuestMenuClose@";

    /// <summary>Seconds until it opens, the next time only.</summary>
    public float Delay;
    /// <summary>Seconds that it always waits, so that whatever comes with it is there first.</summary>
    public float Hesitation;
    /// <summary>Of several that wait, the highest comes first.</summary>
    public int Priority;

    ClipPlayer? anim;
    Routine? closing;

    public bool IsClosing { get; private set; }

    protected override void WhenCreated() => anim = Owner.Child("AnimatedObj")?.Get<ClipPlayer>();

    // Also after another popup had covered it for a while.
    protected override void WhenEnabled() => anim?.Replay(IsClosing ? Closing : Opening);

    /// <summary>It is about to be shown.</summary>
    public void Open() => IsClosing = false;

    public void Close()
    {
        if (IsClosing) return;
        var root = UIRoot.Instance;
        IsClosing = true;
        anim?.Replay(Closing);
        // There, for this object may be covered and inactive by then.
        closing = root.Start(CloseDelayed(root));
    }

    /// <summary>Goes without a clip.</summary>
    public void ForceClose()
    {
        IsClosing = false;
        closing?.Stop();
        UIRoot.IfAny?.PopupClosedForced(this);
    }

    IEnumerator<Wait> CloseDelayed(UIRoot root)
    {
        if (anim != null) yield return Wait.Seconds(anim[Closing].Length);
        root.PopupClosed(this);
        IsClosing = false;
    }
}
