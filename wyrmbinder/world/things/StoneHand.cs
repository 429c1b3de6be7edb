using Engine;

namespace Wyrmbinder;

/// <summary>
/// Holds an artifact, and lets go of it for the right code. Its object is called "StoneHand", so that the keypad finds it.
/// </summary>
public sealed class StoneHand : Component
{
    public Artifact.ArtifactTypes HiddenArtifact = Artifact.ArtifactTypes.None;
    /// <summary>What is seen in the hand until then.</summary>
    public SceneObject? sphere;

    protected override void WhenStarted()
    {
        if (ArtifactsManager.Instance.GetArtifact(HiddenArtifact) is { Data.ArtifactLevel: > 0 }) OnDisableSphere();
    }

    public void OnStoneHandTap()
    {
        if (ArtifactsManager.Instance.GetArtifact(HiddenArtifact) is not { } artifact) return;
        (UISecretCodesMenu.FromStoneHand, UIArtifactItem.LastCodeArtifact) = (true, artifact);
        UIManager.Instance.GoToPage("SecretCodesMenu");
    }

    public void OnDisableSphere()
    {
        Need<Collider>().Enabled = false;
        sphere?.Destroy();
    }
}
