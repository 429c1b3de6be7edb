using Engine;

namespace Wyrmbinder;

// What effects ask of a fighter.
public sealed partial class Character
{
    public SceneObject? rootTr;
    public bool IsStunned { get; private set; }
}
