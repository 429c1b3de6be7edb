/*
 * Copies one object's position and rotation, but not its scale, onto another; all four moments run
 * through one method that does nothing unless that moment's own flag is set, so several flags mean
 * several copies.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>At the chosen moments, puts one object where another is.</summary>
public sealed class ReplaceTrasform : Component
{
    public SceneObject Target = null!, Replacement = null!;
    public bool AtCreation, AtStart, AtEnabling, AtDisabling;

    protected override void WhenCreated() => Replace(AtCreation);
    protected override void WhenStarted() => Replace(AtStart);
    protected override void WhenEnabled() => Replace(AtEnabling);
    protected override void WhenDisabled() => Replace(AtDisabling);

    void Replace(bool isChosen)
    {
        if (!isChosen) return;
        Log.Info("replaced");
        (Replacement.Position, Replacement.Rotation) = (Target.Position, Target.Rotation);
    }
}
