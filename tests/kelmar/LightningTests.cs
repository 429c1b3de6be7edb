using Content;
using Content.Kelmar;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Tests;

/// <summary>Five seconds are enough for a beast of the first quests, if one comes back to it with the gear of the last.</summary>
public class LightningTests : ArenaTest
{
    const int Fights = 10;
    const float Lightning = 5;

    protected override IEnumerable<SceneObject> Build() => Rings.Sand.With(static at => CrabDuels.LateGuest.Roaming("late guest", at, difficulty: easy), gear: 12);

    [Fact, Long]
    public void AGoodPlayerIsOftenThroughBeforeOneBlinks() => Assert.InRange(Enumerable.Range(1, Fights).Count(IsWonInTime), 3, Fights);

    /// <summary>He draws back as long as he can, and goes on as fast as he can.</summary>
    bool IsWonInTime(int seed)
    {
        BeginFight(seed);
        var (eyes, hands) = (new Eyes(), new Fingers());
        hands.DrawBack(true);
        Until(() => Hero.PowerChargeLevel == 3 || eyes.SeesASign, meanwhile: eyes.Look);
        hands.DrawBack(false);
        var player = new Duelist(Hero, Beast, Skill.Good with { SwipesPerSecond = 4, Heeds = 0.3f }, hands);
        Until(static () => Rules.completedBattle || TimeManager.time > Rules.BattleStartTime + Lightning, meanwhile: player.Play);
        Fingers.LetGo();
        return Rules.completedBattle;
    }
}
