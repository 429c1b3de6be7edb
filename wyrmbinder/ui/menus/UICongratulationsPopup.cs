using Engine;

namespace Wyrmbinder;

/// <summary>Praise at the end of a world.</summary>
public sealed class UICongratulationsPopup : Component;
