/*
 * Fights chosen opponents in the arena and checks the timing and outcome of their particular
 * moves. A test first puts the opponent's maker in fight, then BeginFight brings the duel up, and
 * from there Hero, Beast and Battle show its state. The order of the waits is the order of events
 * under test, so a wait that is moved or dropped changes what is checked.
 */
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.MonsterSpawner;

namespace Tests;

/// <summary>What sets the fighters of the snow apart from each other.</summary>
public class FightersWaysTests : ArenaTest
{
    /// <summary>
    /// Starts as null and is read by Build, so a test must assign it before it calls BeginFight.
    /// </summary>
    Func<System.Numerics.Vector3, SceneObject> fight = null!;

    protected override IEnumerable<SceneObject> Build() => Arena.Around(fight);

    [Fact]
    public void WhoDrawsBackBeforeFriselMeetsHisGuard()
    {
        fight = static at => FriselBeast.ForTheSatchel(at);
        BeginFight();
        // A press begins with a quick blow, which he might see coming too.
        Battle.CurrentSliceData!.randomBlocks = -1;
        var hands = new Reflexes(Hero, Beast);
        hands.DrawBack(true);
        // Lets go only when the guard has reached its loop and some charge has gathered, so that
        // the blow meets a guard that is up.
        Until(static () => Beast.IsBlockingLoop && Hero.PowerChargeLevel > 0, within: 3);
        hands.DrawBack(false);
        Until(static () => Hero.IsBeingBlocked, within: 1);
        Assert.True(Beast.IsAttackingCharge);
    }

    /// <summary>His blade was on its way when he could see the guard. Who strikes at one that is up is paid back.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoHadBegunToStrikeWhenAWolfGuardsHimselfStillHits(bool isUp)
    {
        fight = static at => HungryWolf.Duel.Roaming("wolf", at);
        BeginFight();
        Battle.CurrentSliceData!.randomBlocks = -1;
        // The two cases differ in the moment of the swipe: as soon as he is blocking at all, or
        // only once the guard has reached its loop.
        Until(() => isUp ? Beast.IsBlockingLoop : Beast.IsBlocking, within: 20);
        Hero.Owner.Send(Messages.OnSwipeRequest, PlayerInputs.SwipeDirections.Left);
        // Ends on either outcome, a block or a wound, and the next check tells which of them it
        // was.
        Until(static () => Hero.IsBeingBlocked || Beast.Hp < Beast.HpMax, within: 1);
        Assert.Equal(isUp, Hero.IsBeingBlocked);
    }

    /// <summary>One shield helps against a dagger and a red blow, but an amber one needs an answer of its own.</summary>
    [Fact]
    public void NoDaggerArrivesTogetherWithUlgrotsClub()
    {
        fight = static at => Ulgrot.Duel.Roaming("ulgrot", at);
        BeginFight();
        // Both times start far in the past and 90 seconds apart, so the first wound of either kind
        // cannot look like a pair.
        var (wounds, dagger, club) = (0, -9f, -99f);
        Frames(120 * 60, () =>
        {
            if (Hero.Hp < Hero.HpMax)
            {
                wounds++;
                // A wound while the beast is not attacking counts as the dagger's, one from a move
                // with a correct evade as the club's. Other wounds leave both times alone. A
                // dagger at 10.0 and a club at 10.5 are 0.5 apart and fail, while a club at 10.7
                // passes.
                if (!Beast.IsAttackingOnly) dagger = TimeManager.time;
                else if (Beast.CurrentAttackMove!.correctEvade != Character.EvadeDirections.None) club = TimeManager.time;
                Assert.False(MathF.Abs(club - dagger) < 0.6f, $"Wound {wounds}: the club came {club - dagger} seconds after the dagger.");
            }
            // Health is filled up after each frame, so nobody dies within the 7200 frames and any
            // loss seen in the next frame is a new wound.
            Hero.SetHp(Hero.HpMax, Hero.HpMax);
            Beast.SetHp(Beast.HpMax, Beast.HpMax);
            // At his guard too.
            if (Chance.Range(0, 60) == 0) Hero.Owner.Send(Messages.OnSwipeRequest, PlayerInputs.SwipeDirections.Left);
        });
        Assert.True(wounds > 20);
    }

    [Fact]
    public void TheRunicWolfShowsTheWrongPawFirstAndTheRightOneInTime()
    {
        fight = static at => RunicWolf.Duel.Roaming("runic", at);
        BeginFight(HoundBlows.Feint);
        var warnings = Beast.Get<Warnings>()!;
        Until(static () => Beast.IsAttackingCharge);
        // After 25 frames the feint is still on: no warning is lit, and the left paw is the raised
        // one.
        Frames(25);
        var (left, right) = (Beast.Owner.Child("body/handL")!, Beast.Owner.Child("body/handR")!);
        Assert.True(warnings.Lit == null && left.Position.Y > right.Position.Y + 0.5f);

        Until(() => warnings.Lit != null);
        Assert.Same(right, warnings.Lit!.Parent);
        var shown = TimeManager.time;
        Until(static () => Hero.Hp < Hero.HpMax);
        // Measured from the lit sign to the wound, which is the time a player has to answer.
        Assert.InRange(TimeManager.time - shown, 0.8f, 1.2f);
    }

    [Fact]
    public void ARangersWoundsAreSometimesPoisonedAndAPotionHelps()
    {
        fight = static at => Ranger.Duel.Roaming("ranger", at);
        BeginFight();
        // The hero is healed while waiting, since he could otherwise fall before a wound poisons
        // him.
        Until(static () => Rules.CurrentPlayerStatus == GameplaysManager.PlayerStatusChanges.poisoned, within: 90, meanwhile: static () => Hero.SetHp(Hero.HpMax, Hero.HpMax));
        Rules.Owner.Send(Messages.OnPotionUsed);
        Assert.Equal(GameplaysManager.PlayerStatusChanges.normal, Rules.CurrentPlayerStatus);
    }

    public static TheoryData<string, Character.ID> Dailies => new()
    {
        { "Runic Wolf Lv 5", Character.ID.DailyRunicWolf }, { "Marauder Ranger Lv 5", Character.ID.DailyMarauderRanger },
        { "Ice Golem Lv 5", Character.ID.DailyIceGolem }, { "Vilemaw", Character.ID.BlackWolf }, { "Murkjaw", Character.ID.BlackWolf },
    };

    [Theory, MemberData(nameof(Dailies))]
    public void EachIsShownByHisOwnNameAndFace(string name, Character.ID id)
    {
        // Picks the duel by the first three letters of the name, and Murkjaw takes the default
        // branch. He shares his id with Vilemaw, so for these two the name and the icon make the
        // difference.
        var duel = name[..3] switch { "Run" => RunicWolf.Duel, "Mar" => Ranger.Duel, "Ice" => IceGolem.Duel, "Vil" => Vilemaw.Duel, _ => Murkjaw.Duel };
        fight = at => duel.Daily("daily", at);
        BeginFight();
        Expect.All((name, id, SpawnDifficulty.hell), (Beast.CharacterName, Beast.id, Battle.Difficulty));
        Assert.Contains(Scenes.FindAll<UIHealthBar>(), bar => bar.charIco?.Sprite?.Name == duel.Fighter.Icon.Name);
    }
}
