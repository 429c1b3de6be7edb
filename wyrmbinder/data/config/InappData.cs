namespace Wyrmbinder;

/// <summary>An offer of the shop. A quantity of -1 is none.</summary>
public readonly record struct InappData(int price, string currencyType, int quantity, bool bestValue, int gems, int potions, int coins);
