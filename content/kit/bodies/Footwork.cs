using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager.GameplayTypes;

namespace Content;

/// <summary>
/// Keeps a figure's feet on the ground while something else than its clips moves it about: all through a fight, and on the road while it sets out or stops.
/// </summary>
public sealed class Footwork : Component
{
    /// <summary>So many seconds after a new clip has faded in, his feet may be where it has them.</summary>
    const float Settles = 0.7f;

    Animator figure = null!;
    float settled;

    protected override void WhenCreated() => figure = Need<Animator>();

    protected override void EachFrame()
    {
        settled = figure.IsFading ? 0 : settled + TimeManager.deltaTime;
        figure.KeepsFooting = GameplaysManager.IfAny?.CurrentGameplayType is var mode && (mode == Fight || (mode == OpenWorld && settled < Settles));
    }
}
