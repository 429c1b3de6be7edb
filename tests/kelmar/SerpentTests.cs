/*
 * Plays the serpent's fights from his arrival to their end and takes pictures on the way. Each
 * test calls Arrive, which starts an arena and brings it to the Fight mode. From there the test
 * drives the fight with wounds, messages and keys, and mostly waits for the next gameplay mode
 * before it goes on. Arrive stores the game in the inherited field that Drum and the tests use,
 * and returns it so that the caller's using disposes it.
 */
using Content.Kelmar;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

public class SerpentTests() : EncounterPlayTest("kelmar")
{
    static GameplayTypes Mode => Rules.CurrentGameplayType;

    [Theory, Played]
    public void JorySwimsForIt(bool inWindow)
    {
        using var _ = Arrive("ArenaSplash", inWindow, "splash");
        Look("splash", 0.5f, 1.5f, 1.5f);
        Wound(to: 30);
        Look("chase", 0.9f, 0.5f, 0.6f, 0.9f, 0.9f);
        game.Until(static () => Mode == GameplayTypes.Pump);
        // At most twelve seconds' worth of strokes: if the pumping does not end by then, the wait
        // below fails instead of the loop running on.
        for (var look = 0; look < 12 && Mode == GameplayTypes.Pump; look++)
        {
            Drum(seconds: 1);
            if (look % 2 == 0) Look("chase", 0);
        }
        game.Until(static () => Mode != GameplayTypes.Pump, within: 20);
        Look("chase", 0.5f, 1.5f, 1.5f);
        game.Until(static () => Mode == GameplayTypes.OpenWorld);
        Assert.True(Rules.completedBattle);
    }

    [Theory, Played]
    public void TobricsBoatBreaks(bool inWindow)
    {
        using var _ = Arrive("ArenaVoyage", inWindow, "voyage");
        Look("voyage", 0.5f, 2, 2);
        Wound(to: 30);
        Look("voyage", 0.7f, 1, 1.2f, 0.5f, 0.3f, 0.5f, 0.8f, 1.2f);
        game.Until(static () => Mode == GameplayTypes.OpenWorld);
        // The world is open again, yet the battle must not count as completed, unlike the chase
        // above.
        Assert.False(Rules.completedBattle);
    }

    [Fact]
    public void AHeavyBlowDoesNotBringHimToHisSenses()
    {
        using var _ = Arrive("ArenaKelmar", inWindow: false, "reels");
        // Takes all the stun energy he has in one message, so no series of blows is needed to stun
        // him.
        Beast.Owner.Send(Messages.OnStunDamage, Beast.StunEnergy);
        game.Until(static () => Beast.IsStunned, within: 20);
        var health = Beast.Hp;
        // The key stays down while the inner wait runs, that is until the charge has risen above
        // zero, and is then let go. The loss of health checked next shows that the blow landed.
        game.Hold(Keyboard.Space, () => game.Until(static () => Hero.PowerChargeLevel > 0, within: 1.5f));
        game.Until(() => Beast.Hp < health, within: 1);
        // Waits a second after the hit, so that a stun ending a little late is noticed too.
        game.Wait(1);
        Assert.True(Beast.IsStunned);
    }

    [Theory, Played]
    public void TheJawsAreHeldOpenUntilHeYawns(bool inWindow)
    {
        using var _ = Arrive("ArenaKelmar", inWindow, "kelmar");
        Look("kelmar", 0.5f, 2);
        var (lowest, highest) = game.TakePictures("kelmar/on-board");
        Assert.True(lowest < 45_000 && highest < 150_000, $"{lowest} and {highest} triangles");
        Beast.Owner.Send(Messages.OnHealthDamage, Beast.Hp);
        Look("round", 0.9f, 0.8f, 0.7f, 0.8f);
        game.Until(static () => Mode == GameplayTypes.Fight);
        Look("round", 0.5f);
        Wound(to: 40);
        Look("jaws", 0.6f);
        game.Until(static () => Mode == GameplayTypes.Resist);
        // Filled up while he is held, so that the comparison after the jaws shows that resisting
        // cost him nothing.
        Hero.SetHp(Hero.HpMax, Hero.HpMax);
        Look("jaws", 0.6f);
        for (var push = 0; push < 12 && Mode == GameplayTypes.Resist; push++)
        {
            Drum(seconds: 0.8f);
            // Pictures are taken at pushes 1, 4, 7 and 10, if it lasts that long.
            if (push % 3 == 1) Look("jaws", 0);
        }
        Look("jaws", 0.3f);
        game.Until(static () => Mode == GameplayTypes.Fight);
        Assert.Equal(Hero.HpMax, Hero.Hp);
        Rules.CurrentBattleData!.Owner.Send(Messages.OnChangeSlice);
        game.Wait(0.2f);
        // Half of his remaining health is taken after the change of slice, and he must seize the
        // hero a second time before the last wound puts him to sleep.
        Beast.Owner.Send(Messages.OnHealthDamage, Beast.Hp / 2);
        game.Until(static () => Mode == GameplayTypes.Resist);
        while (Mode == GameplayTypes.Resist) Drum(seconds: 0.5f);
        game.Until(static () => Mode == GameplayTypes.Fight);
        Beast.Owner.Send(Messages.OnHealthDamage, Beast.Hp);
        Look("sleep", 1.2f, 1.2f, 1.2f, 1.2f, 1, 1, 1, 1);
        game.Until(static () => Rules.completedBattle);
    }

    PlayedGame Arrive(string arena, bool inWindow, string what)
    {
        game = PlayedGame.Start(arena, inWindow);
        game.Until(static () => Mode == GameplayTypes.Cutscene, within: 5);
        Look(what, 0.8f, 1.1f, 0.4f, 0.8f, 0.9f, 0.9f);
        // A popup may stand before the fight, so either ends the wait. If the fight has begun
        // without one, the next line finds null and does nothing.
        game.Until(static () => Mode == GameplayTypes.Fight || UIManager.Instance.FrontPopup != null, within: 15);
        UIManager.Instance.FrontPopup?.Get<UIFightBoostPopup>()?.Signal_OnBtContinueRelease();
        game.Until(static () => Mode == GameplayTypes.Fight);
        return game;
    }

    // Five strokes a second.
    void Drum(float seconds)
    {
        // Counts strokes, not the clock: each turn takes 0.2 from the time asked for, so 0.5 gives
        // three strokes, at 0.5, 0.3 and 0.1 left.
        for (var left = seconds; left > 0; left -= 0.2f)
        {
            game.Press(Keyboard.Space);
            game.Wait(0.1f - 2 / 60f);
        }
    }
}
