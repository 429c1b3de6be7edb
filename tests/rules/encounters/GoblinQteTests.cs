/*
 * Plays the goblin's event, in which a tap on a target is followed by a swipe along an arrow. Both
 * answers kill the goblin, a missed tap costs one normal blow, and a missed swipe costs nothing.
 */
using Content;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.MonsterSpawner;

namespace Tests;

public class GoblinQteTests : EncounterTest
{
    [Theory]
    [InlineData(true, 0.1f)]
    [InlineData(true, 1.6f)]
    [InlineData(false, 0.7f)]
    public void ATapAndASwipeSendTheDaggerHome(bool isLeft, float thinks)
    {
        Begin(Ulgrot.Duel);
        OfferMinion(isLeft);
        Tap();
        Assert.InRange(TimeUntil(static () => Prompts.Arrow != null), 1.25f, 1.42f);
        // A swipe the wrong way must not use up the arrow, since the right one that follows still
        // has to kill.
        Swipe(after: 0, isRight: false);
        Swipe(after: thinks - 0.1f);
        Until(static () => Minion.IsDead, 1.5f);
        UntilItIsOver();
        Assert.Equal(0, Lost);
    }

    [Theory]
    [InlineData(SpawnDifficulty.easy, 1.01f)]
    [InlineData(SpawnDifficulty.hell, 0.86f)]
    public void WithoutTheTapTheDaggerHits(SpawnDifficulty difficulty, float share)
    {
        Begin(Ulgrot.Duel, difficulty);
        OfferMinion(isLeft: true);
        Until(static () => Prompts.Target != null);
        // The target stays for a share of miniGameDuration that shrinks with difficulty, 1.01 on
        // easy and 0.86 on hell.
        Assert.Equal(share * Minion.Get<GoblinQteLogic>()!.miniGameDuration, TimeUntil(static () => Prompts.Target == null), tolerance: 0.04f);
        // After a missed tap the event must end without ever asking for the swipe.
        Until(static () => Mode == GameplayTypes.Fight, 1.6f, meanwhile: static () => Assert.Null(Prompts.Arrow));
        Assert.Equal((int)Battle.BeastNormalDamage, Lost);
    }

    [Fact]
    public void WithoutTheSwipeNobodyIsHurt()
    {
        Begin(Ulgrot.Duel);
        OfferMinion(isLeft: true);
        Tap();
        UntilItIsOver();
        Assert.Equal((0, false), (Lost, Minion.IsDead));
    }

    [Fact]
    public void TheFightGoesOnThoughTheDaggerMisses()
    {
        Begin(Ulgrot.Duel);
        OfferMinion(isLeft: true);
        // Aiming this high makes the dagger miss although both answers are right.
        Minion.Get<GoblinQteLogic>()!.aimHeight = 6;
        Tap();
        Swipe();
        UntilItIsOver();
        Assert.False(Minion.IsDead);
    }
}
