namespace Wyrmbinder;

/// <summary>The hero's side of a <see cref="SkaeQteLogic"/>: the shots are Ysolde's, and only the misses are his.</summary>
public sealed class PlayerSkaeQteLogic : PlayerBubblesLogic;
