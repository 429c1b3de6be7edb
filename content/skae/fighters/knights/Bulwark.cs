using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>
/// While he waits, hardly a plain blow passes his shield, and he pays them back. A charged one beats the shield aside, if it comes
/// before he strikes. Then he is wary until he has struck again himself, and strikes into what is drawn back.
/// </summary>
public sealed class Bulwark : Component
{
    const float Reels = 1.1f, BladeComes = 0.3f;
    /// <summary>So many blows he stops before he must strike himself. Who hails blows on him would else keep him in for ever.</summary>
    const int Patience = 2;
    /// <summary>So many blows of his own later he is no longer wary.</summary>
    const int Remembers = 3;
    /// <summary>Seconds that he lets somebody draw back before him: enough for a blow that opens him, and not for the heaviest.</summary>
    const float Allows = 0.8f;

    BeastFightLogic logic = null!;
    Character beast = null!;
    bool wasStriking;
    int wary, stopped;
    float drawsFor;

    /// <summary>The shield rings, and is seen to.</summary>
    static SceneObject Clang => field ??= new("Shield opens")
    {
        EffectKit.Flare(0xFFE0A0, 2.4f, 0.25f), EffectKit.Ring(0xFFC860, 3.2f, 0.4f),
        EffectKit.Sparks(0xFFB040, 46, 9, 0.07f, 0.6f), EffectKit.Flash(0xFFC070, 6),
    };

    static Character? Hero => GameManager.IfAny?.playerGO.Get<Character>();

    static bool IsMetByChargedBlow =>
        Hero is { IsAttackingOnly: true, PowerChargeLevel: > 0 } hero && hero.Get<CharacterAnimator>()!.AttackNormalizedTime >= BladeComes;

    bool IsOnHisGuard => beast is { IsAttacking: false, IsBlocking: false, IsBeingBlocked: false, IsHitStart: false, IsStunned: false, WillBeStunned: false };

    protected override void WhenCreated() => (logic, beast) = (Get<BeastFightLogic>()!, Get<Character>()!);

    protected override void EachFrame()
    {
        if (beast.IsAttackingOnly && !wasStriking) (wary, stopped) = (Math.Max(wary - 1, 0), 0);
        wasStriking = beast.IsAttackingOnly;
        if (!logic.Enabled) return;
        StrikeFirst();
        if (wary == 0 && !beast.IsStunned && (beast.IsBlocking || beast.IsIdle || beast.IsAttackingCharge) && IsMetByChargedBlow) Open();
    }

    void StrikeFirst()
    {
        drawsFor = Hero?.Get<PlayerFightLogic>() is { IsHoldingAttack: true } ? drawsFor + TimeManager.deltaTime : 0;
        if (beast.IsIdle && drawsFor > (wary > 0 ? 0 : Allows)) Owner.Send(Messages.OnAnticipateNextAttack, TimeManager.time, required: true);
    }

    void Open()
    {
        wary = Remembers;
        logic.BreakGuard(Reels);
        GameAudioManager.Instance.PlaySound(KnightCries.Shield.Name);
        Effects.AddCachedEffect(Owner.PointToWorld(new(0, 1.3f, 0.6f)), Clang, 1, cache: true);
    }

    void OnNotifyPlayerStartAttack()
    {
        if (!logic.Enabled || !IsOnHisGuard || stopped >= Patience || TutorialsManager.IfAny?.InTutorial == true) return;
        stopped++;
        logic.ForceBlockBefore();
    }

    // Who goes on knocking has not understood.
    void OnCheckBlock()
    {
        if (beast.IsBlocking && stopped >= Patience && !IsMetByChargedBlow) UIRoot.IfAny?.LaunchFightFeedbackFlyer(LocalizationsManager.GetLocaleString("draw_back"), true);
    }

    void OnInitBattle() => (wary, stopped) = (0, 0);
}
