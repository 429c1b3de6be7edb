using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>
/// While he waits, hardly a plain blow passes his shield, and he pays them back. A charged one beats the shield aside, if it comes
/// before he strikes; the next only after he has struck again, or he would never come to it.
/// </summary>
public sealed class Bulwark : Component
{
    const float Reels = 2.6f, BladeComes = 0.3f;
    /// <summary>So many blows he stops before he must strike himself. Who hails blows on him would else keep him in for ever.</summary>
    const int Patience = 2;

    BeastFightLogic logic = null!;
    Character beast = null!;
    bool isWary;
    int stopped;

    /// <summary>The shield rings, and is seen to.</summary>
    static SceneObject Clang => field ??= new("Shield opens")
    {
        EffectKit.Flare(0xFFE0A0, 2.4f, 0.25f), EffectKit.Ring(0xFFC860, 3.2f, 0.4f),
        EffectKit.Sparks(0xFFB040, 46, 9, 0.07f, 0.6f), EffectKit.Flash(0xFFC070, 6),
    };

    static Character? Hero => GameManager.Instance?.playerGO?.Get<Character>();

    bool IsOnHisGuard => beast is { IsAttacking: false, IsBlocking: false, IsBeingBlocked: false, IsHitStart: false, IsStunned: false, WillBeStunned: false };

    protected override void WhenCreated() => (logic, beast) = (Get<BeastFightLogic>()!, Get<Character>()!);

    protected override void EachFrame()
    {
        if (beast.IsAttackingOnly) (isWary, stopped) = (false, 0);
        if (isWary || !logic.Enabled || beast.IsStunned || !(beast.IsBlocking || beast.IsIdle || beast.IsAttackingCharge)) return;
        if (Hero is not { IsAttackingOnly: true, PowerChargeLevel: > 0 } hero || hero.Get<CharacterAnimator>()!.AttackNormalizedTime < BladeComes) return;
        isWary = true;
        logic.BreakGuard(Reels);
        GameAudioManager.Instance.PlaySound(KnightCries.Shield.Name);
        Effects.AddCachedEffect(Owner.PointToWorld(new(0, 1.3f, 0.6f)), Clang, 1, cache: true);
    }

    void OnNotifyPlayerStartAttack()
    {
        if (!logic.Enabled || !IsOnHisGuard || stopped >= Patience || TutorialsManager.Instance?.InTutorial == true) return;
        stopped++;
        logic.ForceBlockSimple();
    }

    void OnInitBattle() => (isWary, stopped) = (false, 0);
}
