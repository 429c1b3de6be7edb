using Engine;

namespace Wyrmbinder;

/// <summary>A place that plays a cut-scene when the hero comes there.</summary>
public sealed class CutsceneTrigger : Component, IGoal
{
    public Cutscene CutsceneToPlay = null!;
    /// <summary>Only the first time.</summary>
    public bool DisableCollider;

    bool IGoal.IsOver => !Need<Collider>().Enabled;

    protected override void WhenEntered(Collider other)
    {
        if (!other.Owner.IsHero) return;
        CutscenesManager.Instance.Owner.Send(Messages.OnPlayCutscene, CutsceneToPlay, required: true);
        if (DisableCollider) Need<Collider>().Enabled = false;
    }
}
