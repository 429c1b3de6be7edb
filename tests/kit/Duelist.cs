using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.PlayerInputs;

namespace Tests;

/// <summary>
/// A player made of rules. He answers the signs that he sees, as fast as he can, drinks when his health runs low, and swipes in between.
/// What a beast is up to he only learns by meeting it.
/// </summary>
sealed partial class Duelist(Character hero, Character beast, Skill skill, IFightHands? realHands = null)
{
    const float DrinksBelow = 0.35f, HoldsOn = 0.2f, Fastest = 0.15f, QuickRow = 0.75f, PressesAgain = 0.5f;

    readonly IFightHands hands = realHands ?? new Reflexes(hero, beast);
    readonly Eyes eyes = new();
    readonly List<(WarningSign Sign, int Side, float At)> answers = [];
    WarningSign? shieldsAgainst;
    float now, lowerAt, nextSwipe, lastSwipe, nextSip;
    bool isBlocking, isDrawingBack, isThirsty, wasGlowing, holdsBack, wasBlocked, knowsGuard;
    int health, inRow, mostInRow = int.MaxValue;

    /// <summary>How many potions he will buy for gems when he has none.</summary>
    public int BuysPotions { get; set; }
    /// <summary>What he has been asked to do without.</summary>
    public bool NeverBlocks { get; init; }
    /// <inheritdoc cref="NeverBlocks"/>
    public bool NeverStepsAside { get; init; }

    static bool Happens(float chance) => Chance.Range(0f, 1f) < chance;

    public static SwipeDirections SwipeFor(PlayerFightLogic.PlayerAttackTypes cut) =>
        Enum.GetValues<SwipeDirections>().First(swipe => swipe != SwipeDirections.None && PlayerFightLogic.AttackOf(swipe) == cut);

    /// <summary>How often he was asked to go left, to raise his shield and to go right.</summary>
    public int[] Asked { get; } = new int[3];

    /// <summary>What he does in one frame.</summary>
    public void Play()
    {
        // His hands know nothing of slow motion.
        now += Time.RealDelta;
        FollowPrompts();
        if (GameplaysManager.Instance.CurrentGameplayType != GameplaysManager.GameplayTypes.Fight || hero.IsDead) return;
        eyes.Look();
        if (skill.OnlyShields) HideBehindTheShield();
        else WatchSigns();
        if (isBlocking && now > lowerAt) LowerShield();
        WatchHealth();
        LearnFromBlocks();
        if (skill.DrawsBack && beast.IsStunned != isDrawingBack) hands.DrawBack(isDrawingBack = beast.IsStunned);
        if (skill.AlwaysChargesTo > 0) Charge();
        else if (skill.Row > 0) SwipeInRows();
        else Swipe();
    }

    void WatchSigns()
    {
        if (eyes.SomethingGlows != wasGlowing) holdsBack = eyes.SomethingGlows && Happens(skill.Heeds);
        wasGlowing = eyes.SomethingGlows;
        foreach (var sign in eyes.NewSigns)
        {
            Asked[Math.Sign(sign.Side) + 1]++;
            if (!Happens(skill.Answers)) continue;
            holdsBack = true;
            var reaction = skill.Reaction + skill.Spread * (Chance.Range(-1f, 1f) + Chance.Range(-1f, 1f)) / 1.2f;
            answers.Add((sign, Happens(skill.Slips) ? WrongSide(sign.Side) : sign.Side, now + Math.Max(reaction, Fastest)));
        }
        for (var i = 0; i < answers.Count; i++)
        {
            var (sign, side, at) = answers[i];
            if (now < at) continue;
            answers.RemoveAt(i--);
            if (side == 0) RaiseShield(sign);
            else StepAside(side < 0 ? EvadeDirections.Left : EvadeDirections.Right);
        }
        if (shieldsAgainst != null && eyes.Shows(shieldsAgainst)) lowerAt = now + HoldsOn;
    }

    static int WrongSide(int side) => side == 0 ? (Happens(0.5f) ? -1 : 1) : Happens(0.5f) ? -side : 0;

    void HideBehindTheShield()
    {
        if (eyes.SomethingGlows || eyes.SeesASign) RaiseShield(null);
    }

    // Nobody can drink while he is thrown, so he presses until it helps.
    void WatchHealth()
    {
        if (hero.Hp < health && hero.Hp < DrinksBelow * hero.HpMax && Happens(skill.Drinks) && !isThirsty) (isThirsty, nextSip) = (true, now + skill.Reaction);
        else if (hero.Hp > health) isThirsty = false;
        health = hero.Hp;
        var hasOne = GameData.Potions > 0 || (BuysPotions > 0 && GameData.Gems >= UIPotions.potCost);
        if (!isThirsty || !hasOne || now < nextSip) return;
        nextSip = now + PressesAgain;
        var (potions, gems) = (GameData.Potions, GameData.Gems);
        hands.Drink();
        if (potions == 0 && GameData.Gems < gems) BuysPotions--;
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
        if (beast.IsBlocking) (inRow, nextSwipe) = (0, now + 0.1f);
        if (isBlocking || now < nextSwipe) return;
        nextSwipe = now + (++inRow % skill.Row == 0 ? 1 : 0.35f);
        hands.Swipe((SwipeDirections)Chance.Range(1, 9));
    }

    void Charge()
    {
        var holds = hero.Get<PlayerFightLogic>()!.IsHoldingAttack;
        // A blow that hits him takes the charge, and he begins anew.
        if (isDrawingBack && (holds ? hero.PowerChargeLevel >= skill.AlwaysChargesTo : now >= nextSwipe)) hands.DrawBack(isDrawingBack = false);
        else if (!isDrawingBack && now >= nextSwipe) (nextSwipe, isDrawingBack) = (now + 1, true);
        else return;
        hands.DrawBack(isDrawingBack);
    }

    void StepAside(EvadeDirections side)
    {
        if (NeverStepsAside) return;
        if (isBlocking) LowerShield();
        hands.StepAside(side);
    }

    void RaiseShield(WarningSign? against)
    {
        if (NeverBlocks) return;
        if (!isBlocking) hands.Shield(true);
        (isBlocking, shieldsAgainst, lowerAt) = (true, against, now + HoldsOn);
    }

    void LowerShield()
    {
        (isBlocking, shieldsAgainst) = (false, null);
        hands.Shield(false);
    }
}
