using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.PlayerInputs;

namespace Tests;

/// <summary>A <see cref="Duelist"/> who also looks to the sides: he raises his shield against a dagger, and swipes as he is asked.</summary>
sealed class GoblinFighter(Character hero, BattleData battle, float answers, float swipesPerSecond, bool waitsForOpenings)
{
    const float Reaction = 0.45f;

    readonly Duelist duelist = new(hero, battle.mainBeastGO!.Get<Character>()!, answers, swipesPerSecond, waitsForOpenings);
    readonly Character[] throwers = [battle.minionLeft!.Get<Character>()!, battle.minionRight!.Get<Character>()!];
    bool wasThrown, isBlocking;
    float lowerAt, windowOpenFor;

    /// <summary>How often he was asked for a swipe, and how many of his swipes were right.</summary>
    public int Asked { get; private set; }
    public int Finished { get; private set; }

    public void Play()
    {
        if (GameplaysManager.Instance!.CurrentGameplayType == GameplayTypes.KillQTE) Finish();
        else
        {
            windowOpenFor = 0;
            if (!GuardAgainstDaggers()) duelist.Play();
        }
    }

    bool GuardAgainstDaggers()
    {
        var isThrown = throwers.Any(static thrower => thrower.IsAttackingOnly);
        if (isThrown && !wasThrown && Chance.Range(0f, 1f) < answers)
        {
            (isBlocking, lowerAt) = (true, TimeManager.time + 0.8f);
            hero.Owner.Send("OnBlockRequest");
        }
        wasThrown = isThrown;
        if (!isBlocking || TimeManager.time < lowerAt) return isBlocking;
        isBlocking = false;
        hero.Owner.Send("OnBlockRelease");
        return false;
    }

    // The window is open while the world stands nearly still.
    void Finish()
    {
        if (TimeManager.Instance!.MasterSource!.TimeMultiplier > 0.06f) return;
        var before = windowOpenFor;
        windowOpenFor += Time.RealDelta;
        if (before == 0) Asked++;
        if (before >= Reaction || windowOpenFor < Reaction || Chance.Range(0f, 1f) >= answers) return;
        Finished++;
        battle.Owner.Send("OnSwipeRequest", SwipeFor(battle.CurrentQteRequest));
    }

    public static SwipeDirections SwipeFor(PlayerFightLogic.PlayerAttackTypes cut) => Enum.GetValues<SwipeDirections>().First(swipe => swipe != SwipeDirections.None && PlayerFightLogic.AttackOf(swipe) == cut);
}
