namespace Wyrmbinder;

/// <summary>What the artifacts that the hero carries do for him.</summary>
public static class Carried
{
    /// <summary>The values of an artifact at its present level, or nothing if he does not carry it.</summary>
    public static ArtifactLevelValues? Values(Artifact.ArtifactTypes type) =>
        ArtifactsManager.Instance?.GetArtifact(type) is { ArtifactEnabled: true } artifact ? artifact.LevelValues.GetValueOrDefault(artifact.Data.ArtifactLevel) : null;

    /// <summary>What an artifact adds to an amount, where its first value is a percentage.</summary>
    public static int Share(Artifact.ArtifactTypes type, int amount) => (int)MathF.Ceiling((Values(type)?.Value1 ?? 0) * amount / 100);
}
