/*
 * Plays the pirates' arena fights and takes pictures at the moments that matter: the captain's
 * entrance, boardings, kicks, parries and bombs. Each played test starts an arena, brings about
 * its moment by a wound or a forced move, and waits for the mode to change before it judges health
 * or death. The waits given to Look follow one another, so a changed number shifts all pictures
 * after it. The last test plays nothing and only compares the answers of the fighters' moves.
 */
using Content.Kelmar;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

public class PirateTests() : EncounterPlayTest("kelmar/pirates")
{
    /// <summary>
    /// The deckhand picked for the boarding. It can be read only while a battle has a
    /// MinionFightDirector with a minion chosen.
    /// </summary>
    static Character Chosen => Rules.CurrentBattleData!.Get<MinionFightDirector>()!.QteMinion!.Get<Character>()!;

    [Theory, Played]
    public void TheCaptainShowsALightAndCallsHisCrew(bool inWindow)
    {
        // The field is set as well as the local, because the shared helpers work on it; the local
        // is there to dispose of the game.
        using var _ = game = PlayedGame.Start("ArenaReefgrin", inWindow);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Cutscene);
        Look("entrance", 0.5f, 0.6f, 0.6f, 0.7f, 0.4f, 0.5f, 0.5f, 0.4f, 0.5f, 0.4f);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);
        Assert.True(Rules.CurrentBattleData is { minionLeft.IsActive: true, minionRight.IsActive: true });
        var (lowest, highest) = game.TakePictures("kelmar/pirates/crew");
        Assert.InRange(lowest, 0, 45_000);
        Assert.InRange(highest, 0, 150_000);
    }

    [Theory, Played]
    public void ADeckhandIsBoarded(bool inWindow)
    {
        using var _ = Begin("ArenaReefgrin", inWindow);
        Wound(to: 10);
        // The captain has two deckhands, left and right, and each is boarded in turn.
        for (var deckhand = 0; deckhand < 2; deckhand++)
        {
            game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.KillQTE);
            Look("boarding", 0.25f, 0.35f, 0.35f, 0.3f);
            // Kept before the arrow is answered, since the director may have another minion, or
            // none, by the time the fight goes on.
            var chosen = Chosen;
            PressForArrow("boarding");
            Look("boarding", 0.25f, 0.25f, 0.08f, 0.08f, 0.08f, 0.2f, 0.3f);
            game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);
            Assert.True(chosen.IsDead);
        }
    }

    [Theory, Played]
    public void OrHeKicksTheHeroOutOfTheAir(bool inWindow)
    {
        using var _ = Begin("ArenaTwoPirates", inWindow);
        Wound(to: 10);
        game.Until(static () => Prompts.Arrow != null);
        // Read while the arrow is still shown, so that the kick that follows is the loss that is
        // measured.
        var health = Hero.Hp;
        // No key is pressed: the arrow must run out by itself for the hero to be kicked.
        game.Until(static () => Prompts.Arrow == null);
        Look("kick", 0.2f, 0.25f, 0.15f, 0.1f, 0.2f, 0.3f, 0.5f);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);
        Assert.True(Hero.Hp < health);
        Assert.False(Chosen.IsDead);
    }

    [Theory, Played]
    public void AStrikeAtAParryIsAnsweredWithABoot(bool inWindow)
    {
        using var _ = Begin("ArenaBeachcomber", inWindow);
        var health = Hero.Hp;
        Rules.CurrentBattleData!.Owner.Send(Messages.OnForceSliceMoveSequence, Content.Round.Numbered([[Content.Kelmar.PirateMoves.Parry]]));
        // The blow must fall into the raised guard; struck earlier, it would not test the answer
        // to a parry.
        game.Until(static () => Beast.IsBlockingLoop);
        Look("parry", 0.3f);
        game.Press(Keyboard.Space);
        Look("parry", 0.4f, 0.3f, 0.25f, 0.15f, 0.15f, 0.3f);
        Assert.True(Hero.Hp < health);
        // Ends the forced sequence, so that the beast is at rest when the last wound is dealt and
        // the end is pictured.
        Rules.CurrentBattleData.Owner.Send(Messages.OnStopBeastAttacking);
        game.Wait(2);
        Wound(to: 0);
        Look("end", 0.4f, 0.5f, 0.3f, 0.2f, 0.3f, 0.5f);
    }

    [Theory, Played]
    public void BombsFlyFromAllSides(bool inWindow)
    {
        using var _ = Begin("ArenaSkullGuard", inWindow);
        for (var bomb = 0; bomb < 3; bomb++)
        {
            // Either side may throw first, so the test waits for whichever bomb comes.
            game.Until(static () => IsFlying(KelmarEffects.Instance.leftPirateBomb) || IsFlying(KelmarEffects.Instance.rightPirateBomb));
            Look("bomb", 0.4f, 0.6f, 0.6f, 0.3f, 0.2f, 0.15f);
            // Both must be gone before the next round, or the same bomb would be counted twice.
            game.Until(static () => !IsFlying(KelmarEffects.Instance.leftPirateBomb) && !IsFlying(KelmarEffects.Instance.rightPirateBomb));
        }

        static bool IsFlying(SceneObject? bomb) => bomb!.IsActive;
    }

    /// <summary>Whoever strikes at a chief's guard while a bomb is on its way gets both at once.</summary>
    [Fact]
    public void TheBombOfAFriendAndABlowOutOfAGuardAskForTheSameAnswer() =>
        Assert.All([Reefgrin.Duel, FishPirate.WithAFriend, Corsair.WithAFriend],
            static duel => Assert.All(duel.Fighter.Manner.Guard.Each, static guard => Assert.Equal(DeckhandMoves.Throw.Answer, guard.Counter!.Answer)));
}
