using Engine;

namespace Wyrmbinder;

/// <summary>What the hero wears and carries.</summary>
public sealed class UIEquipmentPopup : Component;
