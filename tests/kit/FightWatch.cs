using System.Runtime.CompilerServices;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>Looks at a game after each frame, for what must never be, and for what must not last.</summary>
sealed class FightWatch
{
    readonly Dictionary<(string What, Character? Who), float> lasted = [];
    float frameTime;
    int largestShield;

    /// <summary>The modes and popups that the game has been through.</summary>
    public HashSet<string> Seen { get; } = [];

    public void Look(float seconds)
    {
        var (rules, clock, popup) = (GameplaysManager.IfAny, TimeManager.Instance.MasterSource!, UIManager.Get()?.FrontPopup);
        frameTime = seconds;
        AtMost(30, rules == null);
        AtMost(120, popup != null);
        AtMost(3, clock.IsPaused && popup == null && Game.Host!.HasFocus);
        if (popup != null) Seen.Add(popup.Owner.Name);
        if (rules == null || GameManager.IfAny?.playerGO.Get<Character>() is not { } hero) return;

        // What follows only counts while the game goes on, and by its clock, which cuts long frames short.
        frameTime = clock.IsPaused ? 0 : Math.Min(seconds, clock.maxDeltaTime);
        var mode = rules.CurrentGameplayType;
        Seen.Add(Enum.GetName(mode)!);
        AtMost(600, mode != GameplayTypes.OpenWorld);
        AtMost(15, mode == GameplayTypes.Cutscene && popup == null);
        AtMost(10, mode == GameplayTypes.KillQTE && !hero.IsDead);
        AtMost(10, clock.TimeMultiplier < 1);
        AtMost(5, hero.IsDead && popup == null);

        // Fighters go by the clock that slow motion slows.
        frameTime *= clock.TimeMultiplier;
        LookAtHero(hero, mode == GameplayTypes.Fight);
        var battle = rules.CurrentBattleData;
        var beast = battle?.mainBeastGO?.Get<Character>();
        AtMost(20, mode == GameplayTypes.Fight && !hero.IsDead && beast?.IsAttackingOnly == false);
        AtMost(1, mode == GameplayTypes.Fight && beast?.Hp == 0);
        foreach (var one in (ReadOnlySpan<SceneObject?>)[hero.Owner, beast?.Owner, battle?.minionLeft, battle?.minionRight])
            if (one?.Get<Character>() is { } fighter) LookAt(fighter, mode == GameplayTypes.Fight && !hero.IsDead);
    }

    void LookAtHero(Character hero, bool fights)
    {
        // A shield stays fuller than it can be when its blessing ends.
        largestShield = Math.Max(largestShield, hero.MaxShieldEnergy);
        Assert.InRange(hero.ShieldEnergy, 0, largestShield);
        AtMost(5, hero.Owner.Get<PlayerFightLogic>()!.IsHoldingAttack);
        AtMost(2.5f, fights && hero.IsEvading);
        AtMost(0.5f, fights && hero.IsDead && !hero.IsHitHeavy);
        AtMost(0, fights && hero.IsAttackingOnly && hero.PowerChargeLevel >= 0 && hero.CurrentAttackMove?.chargeAnim == "");
    }

    void LookAt(Character fighter, bool fights)
    {
        Assert.InRange(fighter.Hp, 0, fighter.HpMax);
        var body = fights && !fighter.IsDead && fighter.Owner.IsActive ? fighter.Owner.Get<CharacterAnimator>()!.AnimatorComp : null;
        AtMost(4, body is { Speed: < 0.1f } or { IsFading: false, Current: { Loops: false, Progress: >= 1 } }, fighter);
    }

    void AtMost(float seconds, bool isSo, Character? who = null, [CallerArgumentExpression(nameof(isSo))] string what = "")
    {
        var time = lasted[(what, who)] = isSo ? lasted.GetValueOrDefault((what, who)) + frameTime : 0;
        if (time > seconds) Assert.Fail($"For more than {seconds} s, up to second {Game.Host!.Now:F1}: {who?.Owner.Name} {what}");
    }
}
