using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>One part of a battle: the beast's strength in it, what it does, and how it ends.</summary>
public sealed class SliceData : IOwnedData
{
    public float beastMaxHealth;
    public float beastMaxStun;

    /// <summary>Seconds between moves of a sequence, and between sequences.</summary>
    public float moveGroupDelayMin, moveGroupDelayMax;
    public float newSequenceDelayMin, newSequenceDelayMax;
    /// <summary>How often, in percent, a sequence of one move comes without any pause.</summary>
    public float percOfRandomCombo;
    public MoveSequence[] MoveSequences = [];
    public bool shuffleMoveSequences;
    /// <summary>The beast blocks one attack in this many and two; below 1 none.</summary>
    public int randomBlocks = -1;

    public GenericAnimData? beastIdleData;
    public GenericAnimData? playerIdleData;

    /// <summary>What the fight turns into, at which part of the beast's health (in percent, an entry for each time), and how.</summary>
    public GameplayTypes secondGameplay;
    public GameplayChangeConditions changeCondition;
    public int[] changeConditionMin = [];
    public int[] changeConditionMax = [];
    public Cutscene? changeCutscene;

    /// <summary>Where the fight is filmed from, and what is in the middle.</summary>
    public SceneObject? cameraSource, cameraTarget;
    public float cameraSkew;

    /// <summary>Where beast and hero are held while they fight.</summary>
    public SceneObject? beastPosTr, playerPosTr;

    /// <summary>Plays when the beast's health is gone. Without it this part never ends.</summary>
    public Cutscene? endSliceCutscene;
}
