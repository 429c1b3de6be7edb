/*
 * Starts a duel, keeps it quiet, brings on the gameplay mode a test wants and answers the prompts
 * as a player would. Begin comes first, since it sets the duel that Build passes to Stage.
 * OfferMinion or WoundBeastTo then changes the mode, Tap and Swipe wait for their prompt before
 * they touch, and UntilItIsOver checks that speed and prompts are back to normal.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.MonsterSpawner;

namespace Tests;

/// <summary>A duel that turns into something else when the test says so, and a player who answers what he is shown.</summary>
public abstract class EncounterTest : ArenaTest
{
    private protected readonly Fingers hands = new();

    Func<Vector3, SceneObject> fight = null!;

    protected override IEnumerable<SceneObject> Build() => Stage(fight);
    protected virtual IEnumerable<SceneObject> Stage(Func<Vector3, SceneObject> fight) => Arena.Around(fight, gear: 10);

    protected static GameplayTypes Mode => Rules.CurrentGameplayType;
    protected static float GameSpeed => TimeManager.Instance.MasterSource!.TimeMultiplier;
    protected static int Lost => Hero.HpMax - Hero.Hp;
    protected static MinionFightDirector Director => Battle.Get<MinionFightDirector>()!;
    protected static Character Minion => Director.QteMinion!.Get<Character>()!;

    /// <summary>Nobody attacks until the test says so.</summary>
    protected void Begin(Duel duel, SpawnDifficulty difficulty = SpawnDifficulty.medium, int seed = 1)
    {
        // At an angle, since a fight in a world looks any way.
        fight = at => duel.Roaming("encounter", at + new Vector3(2, 0, 0), difficulty: difficulty);
        BeginFight(seed);
        // Beast and minions are stilled separately; a battle without a director skips the second
        // step.
        Beast.Owner.Send(Messages.OnStopBeastAttacking);
        Battle.Get<MinionFightDirector>()?.attackSequence = null;
        Seconds(0.5f);
    }

    /// <summary>
    /// Switches off the minion on the other side, so that only the wanted one is left to be picked,
    /// and then calls the director's health check directly instead of wounding the beast.
    /// </summary>
    protected void OfferMinion(bool isLeft)
    {
        (isLeft ? Battle.minionRight : Battle.minionLeft)!.SetActive(false);
        Director.OnCheckHealthChange(1, 100);
        Until(static () => Mode == GameplayTypes.KillQTE, 2);
    }

    protected void WoundBeastTo(int percent, GameplayTypes turnsInto)
    {
        // The damage is what lies between the present and the wanted health: at 200 of 200, 50
        // percent gives 200 - 200 * 50 / 100 = 100.
        Beast.Owner.Send(Messages.OnHealthDamage, Beast.Hp - Beast.HpMax * percent / 100);
        Until(() => Mode == turnsInto, 4);
    }

    /// <summary>
    /// Rounds up, so at least the given time passes.
    /// </summary>
    protected void Seconds(float seconds) => Frames((int)MathF.Ceiling(seconds / FrameTime));

    /// <summary>Seconds on the wall until it happens.</summary>
    protected float TimeUntil(Func<bool> happens)
    {
        var start = host.Now;
        Until(happens);
        return (float)(host.Now - start);
    }

    protected void Tap(int targets = 1)
    {
        for (var i = 0; i < targets; i++)
        {
            Until(static () => Prompts.Target != null, 6);
            Seconds(0.15f);
            hands.Touch(Prompts.Target!.Value);
            // Without these frames the next round could take the target just touched for a new
            // one.
            Frames(4);
        }
    }

    protected void Swipe(float after = 0.3f, bool isRight = true)
    {
        Until(static () => Prompts.Arrow != null, 6);
        Seconds(after);
        // With isRight false the swipe goes against the arrow, as a wrong answer.
        hands.Swipe(Prompts.SwipeAlong(Prompts.Arrow!.Value * (isRight ? 1 : -1)));
        Frames(4);
    }

    protected void Revive()
    {
        Until(static () => Fallen != null);
        // Pays in exactly the price of the revival before it is asked for.
        GameData.AddGems(Rules.ReviveGemCost, countForAchievement: false);
        Fallen!.Signal_OnContinueGameRelease();
    }

    protected void UntilItIsOver(GameplayTypes next = GameplayTypes.Fight)
    {
        Until(() => Mode == next, 15);
        Seconds(0.2f);
        Assert.Equal(1, GameSpeed);
        Assert.Null(Prompts.Arrow);
        Assert.Null(Prompts.Target);
    }
}
