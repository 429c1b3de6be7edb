using Engine;

namespace Wyrmbinder;

/// <summary>A volume that makes a place the one where the player comes back.</summary>
public sealed class GateForcer : Component
{
    public SceneObject? forcedTr;

    protected override void WhenEntered(Collider other)
    {
        if (forcedTr == null || !other.Owner.IsSteered) return;
        Log.Info($"GATE FORCER {forcedTr.Name}");
        Teleporter.SetLastGate(forcedTr.Name);
    }
}
