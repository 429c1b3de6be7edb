using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>Behaviour that runs in one gameplay mode only. The <see cref="LogicsManager"/> beside it switches it.</summary>
public abstract class Logic : Component
{
    /// <summary>A world begins in the open, so what belongs to any other mode begins switched off.</summary>
    public GameplayTypes gameplayType { get; set => (field, Enabled) = (value, value == GameplayTypes.OpenWorld); }

    /// <summary>Whom this behaviour moves, if not the object it is on.</summary>
    protected SceneObject? characterGO;

    public SceneObject CharacterGO => characterGO ?? Owner;
}
