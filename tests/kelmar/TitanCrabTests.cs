/*
 * Plays the titan crab's battle in its arena, with pictures on the way. First a shield held
 * against the claw must stun him and a stroke must then hurt him; after that he is beaten twice,
 * and only the second defeat completes the battle.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class TitanCrabTests() : EncounterPlayTest("kelmar")
{
    [Theory, Played]
    public void AShieldAgainstHisClawOpensHim(bool inWindow)
    {
        using var _ = game = PlayedGame.Start("ArenaTitanCrab", inWindow);
        game.Until(static () => Rules.CurrentGameplayType == GameplaysManager.GameplayTypes.Cutscene);
        Look("titan", 0.1f, 1.2f, 0.9f, 0.6f, 0.8f, 1.4f);
        game.Until(static () => Rules.CurrentGameplayType == GameplaysManager.GameplayTypes.Fight);
        Beast.Owner.Send(Messages.OnResetStunEnergy, 20f);
        // Leaves him only the first move of his duel, so that the attack which the shield is meant
        // for is sure to come.
        Rules.CurrentBattleData!.Owner.Send(Messages.OnForceSliceMoveSequence, Content.Round.Numbered([[Content.Kelmar.TitanCrab.Duel.Moves[0]]]));
        game.Until(static () => Hero.IsIdle && Beast.IsAttackingCharge);
        Look("titan", 0.8f);
        game.Until(static () => Beast.IsAttackingOnly);
        game.Wait(0.1f);
        // The shield goes up just after the attack has begun and is held until he is stunned.
        game.Hold(Keyboard.S, () => game.Until(static () => Beast.IsStunned));
        Look("titan", 0.5f);
        var health = Beast.Hp;
        game.Press(Keyboard.Space);
        game.Until(() => Beast.Hp < health, within: 1);
        Look("titan", 0.1f);

        // The first defeat only ends a round: the Fight mode must come back before he can be
        // beaten for good.
        Wound(to: 0);
        Look("titan", 1, 1.6f, 1.2f);
        game.Until(static () => Rules.CurrentGameplayType == GameplaysManager.GameplayTypes.Fight);
        Wound(to: 0);
        Look("titan", 1, 1.4f, 1.4f, 0.9f, 0.9f, 1.2f);
        game.Until(static () => Rules.completedBattle);
    }
}
