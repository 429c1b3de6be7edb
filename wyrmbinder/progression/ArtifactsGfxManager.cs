using Engine;

namespace Wyrmbinder;

/// <summary>Stands for the runes and emblems on the hero's arms.</summary>
public sealed class ArtifactsGfxManager : Component;
