namespace Wyrmbinder;

/// <summary>What an artifact does at one level, and what it takes to get there. The meaning of the values is the artifact's.</summary>
public sealed record ArtifactLevelValues(string StringValue, float Value1, float Value2, float Value3, int UpgradePieces, int CostPerPiece);
