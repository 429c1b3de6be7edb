using Engine;

namespace Wyrmbinder;

/// <summary>A volume that sends the hero elsewhere when he walks into it.</summary>
public sealed class TeleportTrigger : Component
{
    public string TP_Name = "";
    /// <summary>Seconds to black, back to clear, and between them.</summary>
    public float FadeInTime = 0.5f, FadeOutTime = 0.6f, StayBlackTime = 1;
    /// <summary>It works once.</summary>
    public bool Deactivate;
    /// <summary>The hero comes back there from now on.</summary>
    public bool SaveTP;

    protected override void WhenEntered(Collider other)
    {
        if (!IsOn || !other.Owner.IsHero) return;
        Teleporter.Instance.Teleport(TP_Name, FadeInTime, FadeOutTime, StayBlackTime);
        if (SaveTP) Teleporter.SetLastGate(TP_Name);
        if (Deactivate) Owner.SetActive(false);
    }
}
