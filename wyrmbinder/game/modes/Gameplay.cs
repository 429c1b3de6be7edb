using Engine;

namespace Wyrmbinder;

/// <summary>Notes in a scene which modes an object is there for.</summary>
public abstract class Gameplay : Component
{
    public GameplaysManager.GameplayTypes[] gameplayTypes = [];

    public abstract void Init();
}

/// <summary>Picking things up needs nothing beyond what the things do themselves.</summary>
public sealed class PickingGameplay : Gameplay
{
    public override void Init() { }
}

/// <summary>Nobody climbs by himself: the mode has no rules.</summary>
public sealed class Frisel_ClimbGameplay : Gameplay
{
    public override void Init() { }
}
