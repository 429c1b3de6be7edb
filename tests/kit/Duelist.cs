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
    const float HoldsOn = 0.2f, Fastest = 0.15f;

    readonly IFightHands hands = realHands ?? new Reflexes(hero, beast);
    readonly Eyes eyes = new();
    readonly List<(WarningSign Sign, int Side, float At)> answers = [];
    WarningSign? shieldsAgainst;
    float now, lowerAt;
    // While a limb glows that he heeds, or a sign asks for him, he does not strike.
    bool isBlocking, wasGlowing, holdsBack;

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
        LearnFromBlocks();
        if (skill.OnlyShields) HideBehindTheShield();
        else WatchSigns();
        if (isBlocking && now > lowerAt) LowerShield();
        WatchHealth();
        Strike();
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
