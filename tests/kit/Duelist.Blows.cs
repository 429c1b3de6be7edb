using Engine;
using Wyrmbinder;
using static Wyrmbinder.PlayerInputs;

namespace Tests;

// How he strikes, and what he makes of a guard.
sealed partial class Duelist
{
    /// <summary>Blows that follow sooner belong to one row.</summary>
    const float QuickRow = 0.75f;
    /// <summary>So much of the time that a beast reels.</summary>
    const float SwipesFor = 2.6f;
    const float LongestSlowMotion = 2;

    float nextSwipe, lastSwipe, lastOpen, reelsSince;
    bool isDrawingBack, wasBlocked, knowsGuard, hasRow, hasBegunCharge;
    int inRow, mostInRow = int.MaxValue;

    void Strike()
    {
        if (skill.DrawsBack && beast.IsStunned != isDrawingBack) hands.DrawBack(isDrawingBack = beast.IsStunned);
        if (skill.KeepsRows) KeepRow();
        else if (skill.AlwaysChargesTo > 0) Charge();
        else if (skill.Row > 0) SwipeInRows();
        else Swipe();
    }

    // His blade is thrown back: so this one guards himself, and he knows after how many blows.
    void LearnFromBlocks()
    {
        if (hero.IsBeingBlocked && !wasBlocked && Happens(skill.Learns)) (knowsGuard, mostInRow) = (true, Math.Max(1, Math.Min(mostInRow, inRow - 1)));
        wasBlocked = hero.IsBeingBlocked;
    }

    void Swipe()
    {
        if (isBlocking || isDrawingBack || holdsBack || now < nextSwipe || (knowsGuard && beast.IsBlocking)) return;
        inRow = now - lastSwipe < QuickRow ? inRow + 1 : 1;
        if (inRow > mostInRow)
        {
            (nextSwipe, inRow) = (lastSwipe + QuickRow, 0);
            return;
        }
        (lastSwipe, nextSwipe) = (now, now + Chance.Range(0.6f, 1.4f) / skill.SwipesPerSecond);
        hands.Swipe((SwipeDirections)Chance.Range(1, 9));
    }

    void SwipeInRows()
    {
        if (!beast.IsBlocking) lastOpen = now;
        // It takes him as long as anybody to see that.
        else if (now - lastOpen > skill.Reaction) (inRow, nextSwipe) = (0, now + 0.1f);
        if (isBlocking || now < nextSwipe) return;
        nextSwipe = now + (++inRow % skill.Row == 0 ? 1 : 0.35f);
        hands.Swipe((SwipeDirections)Chance.Range(1, 9));
    }

    // Quick blows wear a beast out least, so he begins with those. Then he only strikes when it reels, and holds the sword while he steps
    // aside: so it is drawn back at once.
    void KeepRow()
    {
        if (hero.IsHitStart || hero.IsHitHeavy) hasRow = false;
        if (!beast.IsStunned) reelsSince = now;
        else if (now - reelsSince > SwipesFor) hasRow = true;
        if (hasRow && hero.IsEvading)
        {
            if (!isDrawingBack) hands.DrawBack(isDrawingBack = true);
            (holdsBack, nextSwipe) = (false, now + LongestSlowMotion);
        }
        else if (isDrawingBack || (hasRow && beast.IsStunned)) Charge();
        else if (beast.IsStunned) Swipe();
    }

    // A blow that hits him takes the charge, and he begins anew. Who looks doesn't draw back under a sign, lets go when one asks for him, and
    // waits while a guard is up.
    void Charge()
    {
        var isCharging = isDrawingBack && hero.Get<PlayerFightLogic>()!.IsHoldingAttack;
        // Until it begins, the level is still that of the blow before.
        hasBegunCharge = isCharging && (hasBegunCharge || hero.PowerChargeLevel == 0);
        if (skill.Learns > 0 && beast.IsBlocking && isCharging == isDrawingBack) return;
        var isReady = hasBegunCharge && hero.PowerChargeLevel >= skill.AlwaysChargesTo;
        var isAsked = skill.Heeds > 0 && eyes.SeesASign;
        var waits = !isDrawingBack && (holdsBack || isAsked || (skill.Heeds > 0 && eyes.SomethingFlies));
        if (isCharging ? !isReady && !isAsked : now < nextSwipe || waits) return;
        if (!isDrawingBack) nextSwipe = now + 1;
        hands.DrawBack(isDrawingBack = !isDrawingBack);
    }
}
