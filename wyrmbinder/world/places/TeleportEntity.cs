using Engine;

namespace Wyrmbinder;

/// <summary>Puts the player somewhere whenever its object appears: a part of the story begins there.</summary>
public sealed class TeleportEntity : Component
{
    public string TP_Name = "";

    protected override void WhenEnabled() => Start(TeleportWhenReady());

    IEnumerator<Wait> TeleportWhenReady()
    {
        while (Teleporter.IfAny == null || QuestManager.IfAny is not { Enabled: true }) yield return Wait.Frame;
        Log.Info($"teleport with TeleportEntity {TP_Name}");
        Teleporter.SetLastGate(TP_Name);
        Teleporter.Instance.Teleport(TP_Name, 0, 0, 0);
    }
}
