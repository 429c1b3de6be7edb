namespace Wyrmbinder;

/// <summary>What it costs to reveal an artifact at one step.</summary>
public sealed record ArtifactRevealValue(string? CurrencyType, int Value);
