/*
 * Runs the hound's side of the event as one routine. Event starts the attack, tells the hero's
 * side to begin his blow, slows time and asks for a tap or a swipe. The input callbacks come in
 * while it waits for its window, and once that is over it reads success to choose between a miss
 * and the longer wait after a kill.
 */
using System.Numerics;
using Engine;
using static Wyrmbinder.PlayerFightLogic;

namespace Wyrmbinder;

/// <summary>
/// A hell hound leaps into a blow that the hero has already begun. A tap decides it at the left one, a swipe at the right.
/// </summary>
public sealed class HellHoundQteLogic : KillQteLogic
{
    const float HerosLead = 0.24f;

    static readonly Vector3[] targets = [new(0.15f, 2.05f, 0), new(-4.1f, 2.5f, 0)];
    static readonly PlayerAttackTypes[] swipes = [PlayerAttackTypes.leftToRight, PlayerAttackTypes.leftToUp, PlayerAttackTypes.downUp];

    protected override IEnumerable<Wait> Event()
    {
        Attack();
        // The delay is split so the hero's blow is 0.24 seconds old when time slows. Both waits
        // still add up to miniGameStartDelay, which has to be longer than HerosLead.
        yield return Wait.Seconds(miniGameStartDelay - HerosLead);
        Tell(Messages.OnStartPlayerAnim);
        yield return Wait.Seconds(HerosLead);

        SlowDown(slowTimeFactor);
        var window = Window(miniGameDuration * Share(1.05f, 1, 0.95f, 0.9f, 0.885f));
        yield return Unslowed.Seconds(0.4f);
        if (IsLeft) AskForTap(Owner.PointToWorld(targets[Chance.Range(0, targets.Length)]));
        else AskForSwipe(swipes[Chance.Range(0, swipes.Length)]);
        yield return window;
        HidePrompts();
        Log.Info("END MINIGAME");
        if (!success) Miss();
        yield return Unslowed.Seconds(!success ? 1.1f : IsLeft ? 1.2f : 1.25f);
    }

    void Signal_OnSnowballButtonPressed() => TapSucceeds();

    protected override void OnPlayerSuccessQte()
    {
        base.OnPlayerSuccessQte();
        FilmTheKill();
        Owner.Send(Messages.OnForceAnimSpeed, 0.8f, required: true);
    }
}
