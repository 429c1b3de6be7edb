using Engine;

namespace Wyrmbinder;

/// <summary>Marks where a demonstration of a world ends. The whole game lets everybody pass.</summary>
public sealed class EndWebDemoTrigger : Component;
