namespace Wyrmbinder;

/// <summary>What the artifacts that the hero carries do for him.</summary>
public static class Carried
{
    /// <summary>The values of an artifact at its present level, or nothing if he does not carry it.</summary>
    public static ArtifactLevelValues? Values(Artifact.ArtifactTypes type) =>
        ArtifactsManager.Instance?.GetArtifact(type) is { ArtifactEnabled: true } artifact ? artifact.LevelValues.GetValueOrDefault(artifact.Data.ArtifactLevel) : null;
}
