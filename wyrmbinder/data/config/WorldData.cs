namespace Wyrmbinder;

/// <summary>What the configuration says of a world: its content's version, its counted treasures, and its price.</summary>
public readonly record struct WorldData(int bundleVersion, int treasuresCount, int price, string currencyType);
