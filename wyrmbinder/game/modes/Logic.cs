using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>Behaviour that runs in one gameplay mode only. The <see cref="LogicsManager"/> beside it switches it.</summary>
public abstract class Logic : Component
{
    public GameplayTypes gameplayType;

    /// <summary>Whom this behaviour moves, if not the object it is on.</summary>
    protected SceneObject? characterGO;

    public SceneObject CharacterGO => characterGO ?? Owner;
}
