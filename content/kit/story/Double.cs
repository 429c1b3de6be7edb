using Engine;

namespace Content;

/// <summary>On a figure that a scene shows instead of the hero: it carries what he carries.</summary>
public sealed class Double : Component
{
    internal static Animator? Shown { get; private set; }

    protected override void WhenEnabled() => Shown = Owner.Get<Animator>();
    protected override void WhenDisabled() => Shown = null;
}
