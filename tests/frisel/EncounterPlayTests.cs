/*
 * Plays the special moments of the boss fights, in which targets and arrows have to be pressed,
 * from the wound that brings them on to the return to the fight. Each test begins an arena, wounds
 * the beast to a given value and then answers the prompts in the order in which they come. Waiting
 * for a prompt or for the Fight mode keeps the steps in time with the game.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

public class EncounterPlayTests() : EncounterPlayTest("frisel")
{
    [Theory, Played]
    public void AThrowerGetsHisDaggerBack(bool inWindow)
    {
        // The game lives until the end of the test, when this variable is disposed of.
        using var _ = Begin("ArenaUlgrot", inWindow);
        Wound(to: 10);
        for (var thrower = 0; thrower < 2; thrower++)
        {
            game.Until(static () => Prompts.Target != null);
            Look("dagger", 0.3f);
            PressForTargets(1);
            Look("dagger", 0.3f);
            PressForArrow("dagger");
            Look("dagger", 0.3f, 0.3f, 0.6f);
            game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);
            // The thrower must have died of the returned dagger before the next one has his turn.
            Assert.True(Rules.CurrentBattleData!.Get<MinionFightDirector>()!.QteMinion!.Get<Character>()!.IsDead);
        }
    }

    [Fact]
    public void ThrowersRunHomeFromAHeroWhoNeverSwipes()
    {
        using var _ = Begin("ArenaUlgrot", inWindow: false);
        Wound(to: 10);
        // Targets are pressed, but no arrow is, so each of the three turns has to end by itself
        // and lead back to the fight.
        for (var turn = 0; turn < 3; turn++)
        {
            Assert.True(Rules.CurrentBattleData!.HasMinionsOut);
            PressForTargets(1);
            game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);
        }
        // After the last turn the minions have two seconds to be gone, and the fight must go on
        // without them.
        game.Until(static () => !Rules.CurrentBattleData!.HasMinionsOut, within: 2);
        Assert.Equal(GameplayTypes.Fight, Rules.CurrentGameplayType);
    }

    [Fact]
    public void TheFirstArrowWaitsUntilItIsUnderstood()
    {
        using var _ = Begin("ArenaUlgrot", inWindow: false);
        Wound(to: 10);
        PressForTargets(1);
        // The lesson is offered before the arrow appears, so that the arrow finds it waiting.
        Lessons.Offer(("Swipe_Tutorial", new UISwipeTutorial()));
        game.Until(static () => Prompts.Arrow != null);
        // Three seconds without an answer must neither end the lesson nor let the arrow pass.
        game.Wait(3);
        Assert.Equal("Swipe_Tutorial", Pupil.Lesson);
        PressForArrow("lesson");
        game.Until(static () => Rules.CurrentBattleData!.Get<MinionFightDirector>()!.QteMinion!.Get<Character>()!.IsDead, within: 2);
        Assert.NotEqual("Swipe_Tutorial", Pupil.Lesson);
    }

    [Theory, Played]
    public void FriselThrowsSnowAndIce(bool inWindow)
    {
        using var _ = Begin("ArenaFrisel", inWindow);
        Wound(to: 40);
        Look("throw", 0.9f, 1.6f, 0.9f, 0.65f, 0.25f);
        game.Until(static () => Prompts.Target != null);
        Look("throw", 0.95f);
        PressForTargets(3);
        Look("throw", 0.5f);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);

        // Moves the fight on to its next slice, where the second throw is answered with an arrow
        // instead of targets.
        Rules.CurrentBattleData!.Owner.Send(Messages.OnChangeSlice);
        Wound(to: 30);
        Look("throw", 3.9f);
        PressForArrow("throw");
        Look("throw", 0.35f, 0.4f, 1.4f);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);
        // With every prompt answered, neither throw may have cost him any health.
        Assert.Equal(Hero.HpMax, Hero.Hp);
    }

    [Theory, Played]
    public void MurkjawRearsAndFalls(bool inWindow)
    {
        using var _ = Begin("ArenaMurkjaw", inWindow);
        Wound(to: 5);
        Look("bubbles", 1.3f, 1.4f, 2.35f);
        // The targets come in groups of six, one and six, and a group must be finished before the
        // next is waited for.
        PressForTargets(3 + 3);
        Look("bubbles", 0);
        PressForTargets(1);
        Look("bubbles", 0.7f);
        PressForTargets(6);
        Look("bubbles", 0.6f, 0.5f, 0.6f, 1.2f);
        // Here the last prompt ends the whole battle, so the test waits for that and not for the
        // Fight mode.
        game.Until(static () => Rules.completedBattle);
    }
}
