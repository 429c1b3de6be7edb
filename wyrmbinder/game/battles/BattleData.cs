using Engine;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.MonsterSpawner;

namespace Wyrmbinder;

/// <summary>A battle: who fights, what the parts of it are, and what it pays. It runs from part to part until the beast falls.</summary>
public sealed partial class BattleData : Component
{
    /// <summary>A move in a sequence. Moves with the same number follow each other without a pause.</summary>
    public readonly record struct SequenceItem(int index, MoveData move);

    public SceneObject? mainBeastGO;
    public SliceData[] slices = [];
    public float cameraFOV = 45;
}
