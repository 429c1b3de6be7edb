using Engine;

namespace Wyrmbinder;

/// <summary>What the story of the sea world moves. Its script stands on many objects, and each goes by this one list.</summary>
public sealed class KelmarThings : Manager<KelmarThings>
{
    /// <summary>Stones with the states "MagicStoneOpen" and "MagicStoneClosed", a box, and dust below "particles".</summary>
    public SceneObject magicStonesDoor = null!;
    /// <summary>It carries a script of its own, which opens its mouth.</summary>
    public SceneObject bigSkeletonHead = null!;
    /// <summary>Each has a "Totem_ON" and a "Totem_OFF".</summary>
    public SceneObject Totem_Beach = null!, Totem_Crabs = null!, Totem_Pirates = null!;
    public SceneObject Quillop_Beach = null!, Quillop_Island = null!;
    public SceneObject PiratesSwordsSwitches = null!;
    public SwitchGroup RNXZoneSwitches = null!;

    /// <summary>The zone of the camp, which waits until the prologue is over.</summary>
    public Habitat BaseCamp = null!;
    /// <summary>The fight that can't be won.</summary>
    public SceneObject SeaBattle = null!;
    /// <summary>Where people are put.</summary>
    public SceneObject JoryPosInFrontOfBoat = null!, OrvinsPlaceInTheValley = null!;

    // The rest comes with the story, and a world that is not told has none of it.

    /// <summary>What is left of a meal in the camp.</summary>
    public SceneObject? Ysolde_BaseCampForMeal;
    /// <summary>The voyage: where one goes on board, and the last fight.</summary>
    public SceneObject? ReachDepartToKelmar2, LastBattle;
    public Quest? RecoverHealth;
    public SceneObject? ReachValleyOfTears;
    public Quest? ValleyOfTears;
    public SceneObject? Tobric_And_Ysolde_NearBoat;
    /// <summary>Where the totems were lit, once the story is told.</summary>
    public SceneObject? ActivateTotems;
}
