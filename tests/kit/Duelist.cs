using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.PlayerInputs;

namespace Tests;

/// <summary>
/// A player made of rules. He sees what a player sees, answers a share of the blows, daggers and arrows a moment after
/// they begin, drinks when his health runs low, and swipes in between.
/// </summary>
sealed partial class Duelist(Character hero, Character beast, Skill skill, IFightHands? realHands = null)
{
    const float DrinksBelow = 0.35f, DaggerFlies = 0.8f;

    readonly IFightHands hands = realHands ?? new Reflexes(hero, beast);
    readonly Character[] throwers = [.. beast.Owner.Parent!.GetAllBelow<Character>(inactiveToo: true).Where(one => one != beast)];
    AttackMoveData? blow;
    float answerAt = -1, shieldAt = -1, lowerAt, nextSwipe;
    bool isBlocking, isDrawingBack, wasStriking, wasThrown, wasLured, sawItComing, seesThrough;
    int health, inRow;

    /// <summary>How many potions he will buy for gems when he has none.</summary>
    public int BuysPotions { get; set; }
    /// <summary>What he has been asked to do without.</summary>
    public bool NeverBlocks { get; init; }
    /// <inheritdoc cref="NeverBlocks"/>
    public bool NeverStepsAside { get; init; }

    static float Now => TimeManager.time;
    bool Notices => Chance.Range(0f, 1f) < skill.Answers;

    public static SwipeDirections SwipeFor(PlayerFightLogic.PlayerAttackTypes cut) =>
        Enum.GetValues<SwipeDirections>().First(swipe => swipe != SwipeDirections.None && PlayerFightLogic.AttackOf(swipe) == cut);

    /// <summary>What he does in one frame.</summary>
    public void Play()
    {
        var mode = GameplaysManager.Instance!.CurrentGameplayType;
        FollowPrompts();
        if (mode != GameplayTypes.Fight || hero.IsDead) return;
        WatchBeast();
        WatchGuard();
        WatchThrowers();
        if (isBlocking && Now > lowerAt) LowerShield();
        WatchHealth();
        if (skill.DrawsBack && beast.IsStunned != isDrawingBack) hands.DrawBack(isDrawingBack = beast.IsStunned);
        if (skill.AlwaysChargesTo > 0) Charge();
        else if (skill.Row > 0) SwipeInRows();
        else Swipe();
    }

    // The wind-up tells him what to do, and the strike when.
    void WatchBeast()
    {
        if (skill.OnlyShields)
        {
            if (beast.IsAttackingReady) RaiseShield(seconds: 0.2f);
            return;
        }
        var coming = beast.IsAttackingReady ? beast.CurrentAttackMove : null;
        if (coming != blow) (blow, answerAt, sawItComing) = (coming, -1, coming != null && Notices);
        if (sawItComing && beast.IsAttackingOnly && !wasStriking) answerAt = Now + skill.Reaction;
        wasStriking = beast.IsAttackingOnly;
        if (blow == null || !answerAt.IsDue()) return;
        if (blow.correctEvade == EvadeDirections.None) RaiseShield(seconds: 0.5f);
        else StepAside(blow.correctEvade == EvadeDirections.Right ? EvadeDirections.Right : EvadeDirections.Left);
    }

    // Some guards only wait for his blow.
    void WatchGuard()
    {
        var isLured = beast.IsBlocking && beast.CurrentDefenseMove?.counterMoveData != null;
        if (isLured != wasLured) seesThrough = isLured && Notices;
        wasLured = isLured;
    }

    void WatchThrowers()
    {
        var isThrown = Array.Exists(throwers, static thrower => thrower.Owner.IsActive && thrower.IsAttackingOnly);
        if (isThrown && !wasThrown && Notices) shieldAt = Now + skill.Reaction;
        wasThrown = isThrown;
        if (shieldAt.IsDue()) RaiseShield(DaggerFlies);
    }

    void WatchHealth()
    {
        var hasOne = GameData.Potions > 0 || (BuysPotions > 0 && GameData.Gems >= UIPotions.potCost);
        if (hero.Hp < health && hero.Hp < DrinksBelow * hero.HpMax && hasOne && Chance.Range(0f, 1f) < skill.Drinks)
        {
            if (GameData.Potions == 0) BuysPotions--;
            hands.Drink();
        }
        health = hero.Hp;
    }

    void Swipe()
    {
        var holdsBack = seesThrough || (sawItComing && (skill.WaitsForOpenings || beast.IsAttackingOnly));
        if (isBlocking || isDrawingBack || holdsBack || shieldAt > 0 || Now < nextSwipe) return;
        nextSwipe = Now + Chance.Range(0.6f, 1.4f) / skill.SwipesPerSecond;
        hands.Swipe((SwipeDirections)Chance.Range(1, 9));
    }

    void SwipeInRows()
    {
        if (beast.IsBlocking) (inRow, nextSwipe) = (0, Now + 0.1f);
        if (isBlocking || Now < nextSwipe) return;
        nextSwipe = Now + (++inRow % skill.Row == 0 ? 1 : 0.35f);
        hands.Swipe((SwipeDirections)Chance.Range(1, 9));
    }

    void Charge()
    {
        var holds = hero.Get<PlayerFightLogic>()!.IsHoldingAttack;
        if (holds && hero.PowerChargeLevel >= skill.AlwaysChargesTo) hands.DrawBack(false);
        if (holds || Now < nextSwipe) return;
        nextSwipe = Now + 1;
        hands.DrawBack(true);
    }

    void StepAside(EvadeDirections side)
    {
        if (NeverStepsAside) return;
        if (isBlocking) LowerShield();
        hands.StepAside(side);
    }

    void RaiseShield(float seconds)
    {
        if (NeverBlocks) return;
        if (!isBlocking) hands.Shield(true);
        (isBlocking, lowerAt) = (true, Now + seconds);
    }

    void LowerShield()
    {
        isBlocking = false;
        hands.Shield(false);
    }
}
