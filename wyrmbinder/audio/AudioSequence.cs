using Engine;

namespace Wyrmbinder;

/// <summary>A playlist, which runs while its object is active. Only one does at a time.</summary>
public sealed class AudioSequence : Component
{
    public void DisableOtherSequences()
    {
        foreach (var other in GameManager.Instance?.AudioSequences ?? [])
            if (other != this && other.IsAlive()) other.Owner.SetActive(false);
    }

    protected override void WhenEnabled()
    {
        if (GameManager.Instance?.AudioSequences is { } all && !all.Contains(this)) all.Add(this);
        DisableOtherSequences();
    }
}
