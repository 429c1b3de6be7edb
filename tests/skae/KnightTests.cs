using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>Under the spear, and up again: how the rank and file of the eternal knights end.</summary>
public class KnightPlayTests() : EncounterPlayTest("skae")
{
    static MinionFightDirector Director => Rules.CurrentBattleData!.Get<MinionFightDirector>()!;

    [Theory, Played]
    public void APikemanSweepsAtAHeadThatIsNotThere(bool inWindow)
    {
        foreach (var isLeft in (bool[])[true, false])
        {
            using var _ = Begin("ArenaWatch", inWindow);
            Offer(isLeft);
            PressForArrow("pikeman");
            Look("pikeman", 0.1f, 0.06f, 0.06f, 0.06f);
            PressForArrow("pikeman");
            Look("pikeman", 0.15f, 0.1f, 0.15f, 0.35f);
            game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);
            Assert.True(Director.QteMinion!.Get<Character>()!.IsDead);
            Assert.Equal(Hero.HpMax, Hero.Hp);
        }
    }

    [Theory, Played]
    public void TheKingIsWokenAndLiesDownAgain(bool inWindow)
    {
        using var _ = game = PlayedGame.Start("ArenaEternalKing", inWindow);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Cutscene);
        Look("king", 0.2f, 0.8f, 0.8f, 0.8f, 0.8f, 0.8f, 0.7f);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);
        Look("king", 0.9f, 0.6f, 0.8f, 0.8f);
        Beast.Owner.Send(Messages.OnHealthDamage, Beast.Hp);
        Look("king", 0.5f, 0.7f, 0.7f, 0.7f, 0.7f, 0.7f, 0.7f, 0.7f);
        Assert.True(Rules.completedBattle);
    }

    [Theory, Played]
    public void WhoMissesTheFirstArrowIsHitAndWhoMissesTheSecondIsNot(bool inWindow)
    {
        using var _ = Begin("ArenaWatch", inWindow);
        Offer(isLeft: true);
        PressForArrow("missed");
        game.Until(static () => Prompts.Arrow != null);
        Look("missed", 1.2f, 0.2f, 0.3f, 0.3f);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);
        Assert.Equal(Hero.HpMax, Hero.Hp);

        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.KillQTE);
        game.Until(static () => Prompts.Arrow != null);
        game.Until(static () => Hero.Hp < Hero.HpMax);
        Look("missed", 0.05f, 0.2f, 0.3f);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);
        Assert.False(Director.QteMinion!.Get<Character>()!.IsDead);
    }

    void Offer(bool isLeft)
    {
        var battle = Rules.CurrentBattleData!;
        battle.minionLeft!.SetActive(isLeft);
        battle.minionRight!.SetActive(!isLeft);
        Wound(to: 10);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.KillQTE);
        Look("pikeman", 0.3f, 0.4f);
    }
}
