using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>The arena for a beast whose world is still to come: the wolf plays its part.</summary>
public abstract class DressedWolfTest : ArenaTest
{
    protected sealed override IEnumerable<SceneObject> Build() => Arena.Around(at =>
    {
        var fight = HungryWolf.Duel.Roaming("first", at, difficulty: MonsterSpawner.SpawnDifficulty.easy);
        Dress(fight.GetBelow<BattleData>(inactiveToo: true)!);
        return fight;
    });

    protected abstract void Dress(BattleData battle);

    /// <summary>A place of the fight, seen from the hero.</summary>
    protected static SceneObject Place(BattleData battle, string name, float x, float y, float z, float yaw = 0)
    {
        var place = new SceneObject(name, at: new(x, y, z), yaw: yaw);
        battle.positionsContainer!.Add(place);
        return place;
    }

    /// <summary>Fights with all four keys until the beast is dead and the reward is shown.</summary>
    protected void FightToTheEnd(Action eachFrame)
    {
        Hero.SetHp(10_000, 10_000);
        Beast.SetHp(900, 900);
        var watch = new FightWatch();
        Until(static () => UIManager.Instance.IsPopupInStack("RewardPage"), within: 400, meanwhile: () =>
        {
            foreach (var (key, oneIn) in (ReadOnlySpan<(Keyboard, int)>)[(Keyboard.Space, 25), (Keyboard.S, 120), (Keyboard.A, 90), (Keyboard.D, 90)])
            {
                if (Chance.Range(0, oneIn) == 0) host.Input.Key(key).Begin();
                else if (Chance.Range(0, 8) == 0) host.Input.Key(key).End();
            }
            watch.Look(FrameTime);
            if (Rules.CurrentGameplayType == GameplayTypes.Fight) eachFrame();
        });
        Assert.True(Rules.completedBattle);
    }
}
