/*
 * Carries a blow of the hero from the moment it reaches the beast to the feedback on screen.
 * OnNotifyHit drives it: Strike gathers the damage by source into a Wound, Announce shows the
 * figures, Finish turns the total into the points that OnHealthDamage takes off, and React picks a
 * stagger, a flinch or a camera shake. The order matters, since what comes after the damage reads
 * the health that it left.
 */
using System.Numerics;
using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.FightFeedback;

namespace Wyrmbinder;

// The beast takes what the hero deals out.
public sealed partial class BeastFightLogic
{
    bool unhittable;

    public bool Unhittable => unhittable;

    void OnNotifyHit(AttackMoveData blow)
    {
        if (!Enabled) return;
        var (rules, hero) = (GameplaysManager.Instance, Hero);
        var charge = hero.PowerChargeLevel;
        if (unhittable)
        {
            TellPlayer("miss", bad: true);
            hero.Owner.Send(Messages.DisableSwordChargeFX);
            return;
        }

        var wound = Strike(rules, charge);
        // Kept from before the damage: if that disables this logic, WhenDisabled sends
        // OnEndStunned, which clears the flag. The sound and OnBeastHit need the state that the
        // blow met.
        var isStunned = fighter.IsStunned;
        Announce(wound, charge);
        hero.Owner.Send(Messages.DisableSwordChargeFX);

        Owner.Send(Messages.OnHealthDamage, Finish(wound.Total, charge), required: true);
        Owner.Send(Messages.PlayBeastSufferSound, isStunned);
        if (wound.Fire > 0 && fighter is { IsDead: true, id: Character.ID.HellHound or Character.ID.DailyHellHound })
            AchievementsManager.Instance.AddStep("KillWithFire", 1);
        Owner.Send(Messages.OnBeastHit, new MsgInfo(isStunned, charge));
        Owner.Send(Messages.OnStartBeastFlashEffect);
        React(blow, charge);
    }

    /// <summary>What a blow takes, by what it comes from.</summary>
    readonly record struct Wound(float Sword, int Combo, int Skill, int Fire, int Ice)
    {
        public int Elements => Fire + Ice;
        public float Total => Sword + Combo + Skill + Elements;
    }

    /// <summary>
    /// Called only once the blow is known to count, so a miss neither checks the combo nor tries a
    /// rune. Leech gets its chance here too, but adds nothing to the wound.
    /// </summary>
    Wound Strike(GameplaysManager rules, int charge)
    {
        var runesAt = TextPlace() + new Vector3(0.3f, 0.3f, 0);
        var (sword, combo) = (rules.PlayerDamage, rules.CheckCombo());
        RuneOfLeech.CheckActivation(fighter, charge);
        var (fire, ice) = (RuneOfFire.CheckActivation(fighter, charge, runesAt), RuneOfIce.CheckActivation(fighter, charge, runesAt));
        return new(sword, combo, RuneOfTheFighter.CheckActivation(charge) + RuneOfTheFencer.CheckActivation(charge), fire, ice);
    }

    void Announce(Wound wound, int charge)
    {
        // What is shown varies by a point, so that equal blows don't look alike.
        var shown = (int)(wound.Sword + wound.Skill + Chance.Range(-1, 2));
        AchievementsManager.Instance.AddStep("BigDamage", wound.Elements + wound.Combo + shown);
        if (charge > 0)
        {
            Count("StrongAttack", QuestStep.GenericTaskTypes.PowerAttacksAnyLevel);
            GameAudioManager.Instance.PlaySound("beast_landing", 0.55f + 0.15f * charge);
        }
        var texts = EffectsManager.Instance;
        if (wound.Combo > 0) texts.AddDamageText(TextPlace(), wound.Combo, isCritical: true);
        if (charge < 1) texts.AddDamageText(TextPlace(), shown);
        else texts.AddDamageText(Owner.Position + new Vector3(0, 1.75f, 0), shown, isCharged: true);
    }

    /// <summary>A charged blow that leaves next to nothing takes that too.</summary>
    int Finish(float damage, int charge)
    {
        // With HpMax 200 and charge 2 the limit is 6. At 50 health, a damage of 45 would leave 5,
        // so all 50 are taken; 43 would leave 7 and stays 43. Without a charge the limit is 0, and
        // the damage only loses its fraction.
        var left = fighter.Hp - damage;
        var nothing = charge switch { 1 => 0.015f, 2 => 0.03f, 3 => 0.04f, _ => 0 };
        return left > 0 && left <= fighter.HpMax * nothing ? fighter.Hp : (int)damage;
    }

    void React(AttackMoveData blow, int charge)
    {
        var isLesson = charge > 0 && TutorialsManager.IfAny?.ActiveTutorialName == "ChargedAttack_Tutorial";
        if (hitGoToLeftData != null && (fighter.IsStunned || isLesson)) Stagger(blow);
        else if (charge < 1) Flinch(blow);
        else
        {
            var (strength, duration) = charge switch { 1 => (0.3f, 0.25f), 2 => (0.4f, 0.35f), _ => (0.45f, 0.39f) };
            // Health is already reduced here, so a blow that empties it shakes less: charge 1
            // gives about 0.15 for 0.19 seconds. A beast kept alive at 10 for another gameplay
            // gets the full shake.
            if (fighter.Hp < 1) (strength, duration) = (strength * 0.51f, duration * 0.75f);
            Shake(GetShakeForHitDir(blow.hitDirection), strength, duration, smoothEnd: 0);
        }
    }

    /// <summary>Beside its middle, as high as it is large; a fighter's own place is between his feet.</summary>
    Vector3 TextPlace() => Owner.Position + fighter.id switch
    {
        Character.ID.Frisel => new Vector3(1.5f, 2.8f, 0),
        Character.ID.IceGolem or Character.ID.DailyIceGolem => new(0.9f, 1.7f, 0),
        Character.ID.FishPirate or Character.ID.FishPirateCaptain or Character.ID.FishCorsair or Character.ID.DailyFishPirate =>
            new Vector3(0, 1.3f, 0) - 0.4f * Owner.Right,
        _ => new Vector3(0.5f, 0.8f, 0),
    };
}
