using Engine;

namespace Wyrmbinder;

/// <summary>Films a beast among its bubbles.</summary>
[Order(100)]
public sealed class SpamBubblesCamera() : PosedCamera(GameplaysManager.GameplayTypes.SpamBubbles);
