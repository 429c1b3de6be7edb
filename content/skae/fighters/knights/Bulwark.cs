using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>
/// While he waits, no plain blow passes his shield, and he pays it back at once. A charged one beats the shield aside, if it comes
/// before he strikes; the next only after he has struck again, or he would never come to it.
/// </summary>
public sealed class Bulwark : Component
{
    const float Reels = 2.6f, BladeComes = 0.3f;

    BeastFightLogic logic = null!;
    Character beast = null!;
    bool isWary;

    static Character? Hero => GameManager.Instance?.playerGO?.Get<Character>();

    protected override void WhenCreated() => (logic, beast) = (Get<BeastFightLogic>()!, Get<Character>()!);

    protected override void EachFrame()
    {
        if (beast.IsAttackingOnly) isWary = false;
        if (isWary || !logic.Enabled || beast.IsStunned || !(beast.IsBlocking || beast.IsIdle || beast.IsAttackingCharge)) return;
        if (Hero is not { IsAttackingOnly: true, PowerChargeLevel: > 0 } hero || hero.Get<CharacterAnimator>()!.AttackNormalizedTime < BladeComes) return;
        isWary = true;
        logic.BreakGuard(Reels);
        GameAudioManager.Instance?.PlaySound(KnightCries.Shield.Name);
    }

    void OnNotifyPlayerStartAttack()
    {
        if (logic.Enabled && beast is { IsIdle: true, IsStunned: false, WillBeStunned: false } && TutorialsManager.Instance?.InTutorial != true) logic.ForceBlockSimple();
    }

    void OnInitBattle() => isWary = false;
}
