using Engine;

namespace Wyrmbinder;

/// <summary>
/// Somebody's side of a fight: the hero's, a beast's or a minion's. Its times are stamps of the game's clock; below 0 they are off.
/// </summary>
public abstract class FightLogic : Logic
{
    protected Character fighter = null!;
    protected CharacterAnimator body = null!;
    protected FightCamera fightCamera = null!;

    protected static float Now => TimeManager.time;
    protected static SceneObject Rules => GameplaysManager.Instance.Owner;

    protected override void WhenCreated()
    {
        characterGO = Owner;
        fighter = Need<Character>();
        body = Need<CharacterAnimator>();
        fightCamera = Scenes.FindTagged("MainCamera").Needed().Need<FightCamera>();
    }
}
