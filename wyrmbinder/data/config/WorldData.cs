namespace Wyrmbinder;

/// <summary>What the configuration says of a world: its content's version, its counted treasures, and its price.</summary>
public readonly record struct WorldData(int bundleVersion, int treasuresCount, int price, string currencyType);

/// <summary>What it costs to reveal an artifact at one step.</summary>
public sealed record ArtifactRevealValue(string? CurrencyType, int Value);

/// <summary>An offer of the shop. A quantity of -1 is none.</summary>
public readonly record struct InappData(int price, string currencyType, int quantity, bool bestValue, int gems, int potions, int coins);
