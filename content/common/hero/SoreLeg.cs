using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>As long as it is there, the hero limps when he runs.</summary>
public sealed class SoreLeg : Component
{
    static Animator? Hero => GameManager.IfAny?.playerGO.Child("jory")?.GetBelow<Animator>(inactiveToo: true);

    AnimatorStates? sound;

    protected override void WhenEnabled()
    {
        if (Hero is not { } hero) return;
        (sound, hero.States) = (hero.States, Jory.Limping);
    }

    protected override void WhenDisabled()
    {
        if (sound != null && Hero.OrNone() is { } hero) hero.States = sound;
    }
}
