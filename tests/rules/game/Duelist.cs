using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.PlayerInputs;

namespace Tests;

/// <summary>
/// A player made of rules. He sees what a player sees, answers a share of the blows a moment after they begin, and swipes
/// whenever he thinks it is safe, or always.
/// </summary>
sealed class Duelist(Character hero, Character beast, float answers, float swipesPerSecond, bool waitsForOpenings)
{
    /// <summary>A wind-up tells what comes; this is how long after the strike begins the hands have done it.</summary>
    const float Reaction = 0.12f;

    AttackMoveData? seen;
    bool willAnswer, hasAnswered, isBlocking;
    float struckAt = -1, nextSwipe;

    public void Play()
    {
        var now = TimeManager.time;
        if (beast.IsAttackingReady && beast.CurrentAttackMove is { } blow) Watch(blow, now);
        else (seen, struckAt) = (null, -1);
        if (isBlocking && !beast.IsAttackingReady) Lower();
        if (isBlocking || now < nextSwipe || (waitsForOpenings && beast.IsAttackingReady)) return;
        nextSwipe = now + Chance.Range(0.6f, 1.4f) / swipesPerSecond;
        hero.Owner.Send("OnSwipeRequest", (SwipeDirections)Chance.Range(1, 9));
    }

    void Watch(AttackMoveData blow, float now)
    {
        if (seen != blow) (seen, willAnswer, hasAnswered, struckAt) = (blow, Chance.Range(0f, 1f) < answers, false, -1);
        if (beast.IsAttackingOnly && struckAt < 0) struckAt = now;
        if (!willAnswer || hasAnswered) return;
        if (blow.correctEvade == EvadeDirections.None)
        {
            hasAnswered = isBlocking = true;
            hero.Owner.Send("OnBlockRequest");
        }
        else if (struckAt >= 0 && now - struckAt >= Reaction)
        {
            hasAnswered = true;
            var side = blow.correctEvade == EvadeDirections.Right ? EvadeDirections.Right : EvadeDirections.Left;
            hero.Owner.Send("OnEvadeRequest", side);
            hero.Owner.Send("OnEvadeRelease", side);
        }
    }

    void Lower()
    {
        isBlocking = false;
        hero.Owner.Send("OnBlockRelease");
    }
}
