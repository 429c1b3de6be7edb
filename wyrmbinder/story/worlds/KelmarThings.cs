using Engine;

namespace Wyrmbinder;

/// <summary>What the story of the sea world moves. Its script stands on many objects, and each goes by this one list.</summary>
public sealed class KelmarThings : Manager<KelmarThings>
{
    /// <summary>Stones with the states "MagicStoneOpen" and "MagicStoneClosed", a box, and dust below "particles".</summary>
    public SceneObject? magicStonesDoor;
    /// <summary>It carries a script of its own, which opens its mouth.</summary>
    public SceneObject? bigSkeletonHead;
    /// <summary>Each has a "Totem_ON" and a "Totem_OFF".</summary>
    public SceneObject? Totem_Beach, Totem_Crabs, Totem_Pirates;
    /// <summary>Where they were lit, once the story is told.</summary>
    public SceneObject? ActivateTotems;
    public SceneObject? Quillop_Beach, Quillop_Island;
    public SceneObject? PiratesSwordsSwitches;
    public SwitchGroup? RNXZoneSwitches;

    /// <summary>The zone of the camp, which waits until the prologue is over, and what is left there of a meal.</summary>
    public Habitat? BaseCamp;
    public SceneObject? Ysolde_BaseCampForMeal;

    /// <summary>The voyage: where one goes on board, the fight that can't be won, and the last one.</summary>
    public SceneObject? ReachDepartToKelmar2, SeaBattle, LastBattle;
    public Quest? TakeTheBoatToSea, RecoverHealth;
    public SceneObject? ReachValleyOfTears;
    public Quest? ValleyOfTears;
    public SceneObject? Tobric_And_Ysolde_NearBoat;

    /// <summary>Where people are put.</summary>
    public SceneObject? JoryPosInFrontOfBoat, OrvinsPlaceInTheValley;
}
