using Engine;

namespace Wyrmbinder;

/// <summary>At the chosen moments, puts one object where another is.</summary>
public sealed class ReplaceTrasform : Component
{
    public SceneObject? Target, Replacement;
    public bool AtCreation, AtStart, AtEnabling, AtDisabling;

    protected override void WhenCreated() => Replace(AtCreation);
    protected override void WhenStarted() => Replace(AtStart);
    protected override void WhenEnabled() => Replace(AtEnabling);
    protected override void WhenDisabled() => Replace(AtDisabling);

    void Replace(bool isChosen)
    {
        if (!isChosen || Target == null || Replacement == null) return;
        Log.Info("replaced");
        (Replacement.Position, Replacement.Rotation) = (Target.Position, Target.Rotation);
    }
}
