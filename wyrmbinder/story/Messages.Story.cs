/*
 * Keeps one shared, readonly object for each message about cut-scenes, lessons and quests; where a
 * message has a type argument, that type is what it carries to its listeners.
 */
using Engine;

namespace Wyrmbinder;

public static partial class Messages
{
    // Cut-scenes wait and begin again.
    public static readonly Message OnLockCutscene = new(), OnUnlockCutscene = new(), OnRepeatCutscene = new();

    // Lessons count what the player does.
    public static readonly Message
        AttackedInTutorial = new(), ChargedAttackedInTutorial = new(), UsedShieldInTutorial = new(), EvadedInTutorial = new(),
        FreezeWarnEvadeLeft = new(), FreezeWarnEvadeRight = new(), FreezeWarnEvadeCenter = new(), TutorialSwipeComplete = new(),
        TutorialQuestMenuClosed = new(), PickedTutorialCollectable = new(), ActivateStuff = new();

    // Quests hear what happens in the world.
    public static readonly Message<Item.ItemID> CollectItem = new();
    public static readonly Message<int> CollectGold = new();
    public static readonly Message<Character.ID> KilledEnemy = new();
    public static readonly Message<FishData.FishTypes> CatchFish = new();
    /// <summary>
    /// These three share the payload type string, so the compiler does not notice when one is used
    /// in place of another.
    /// </summary>
    public static readonly Message<string> InteractWithObject = new(), QuestMsgEvent = new(), OnReach = new();
    public static readonly Message<SceneObject> Reach = new(), Explore = new();
    /// <summary>
    /// The object passed as callerGO to DialogsManager.ShowDialog hears an event of this name when
    /// the talk ends.
    /// </summary>
    public static readonly Message<Dialog> CompleteDialog = new();
    public static readonly Message<QuestStep.GenericTaskTypes> GenericTaskDone = new();
}
