using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>
/// Moves a fighter's body as his moves ask, and reports how far it is: the wind-up is done, the blow lands, the block is up.
/// Fights never play animations themselves; they send it a command, and wait for its word.
/// </summary>
public sealed partial class CharacterAnimator : Component
{
    /// <summary>What the body is busy with.</summary>
    public enum AnimState
    {
        Void = -1, Idle, AttackCharge, Attack, AttackReturn, BlockStart, BlockLoop, BlockReturn, BlockHitStart,
        BlockHitReturn, EvadeStart, EvadeLoop, EvadeReturn, HitStart, HitReturn, SpecialOne, SpecialTwo, SpecialThree,
        SpecialFour, Stunned, BeingBlocked, Cutscene, Resist, PumpIdle, Pump, SpecialLayerOne, PowerAttackCharge,
        PowerAttackLoop, PowerAttackAttack,
    }

    // What happens once in a state, however long it lasts.
    [Flags]
    enum Moment { None, End = 1, Effect = 2, Blade = 4, Throw = 8, Callback = 16, Shake = 32, Entered = 64, Ready = 128 }

    FSMObject<CharacterAnimator, AnimState> fsm;
    Animator animatorComp = null!;
    Character fighter = null!;
    BattleData? currentBattleData;
    Moment past;

    public Animator AnimatorComp => animatorComp;

    /// <summary>How far the strike is: 0 at its start, 1 at its end.</summary>
    public float AttackNormalizedTime { get; private set; }

    protected override void WhenCreated()
    {
        fighter = Need<Character>();
        animatorComp = Owner.GetBelow<Animator>(inactiveToo: true).Needed();
        fsm.target = this;
        AddStates();
    }

    protected override void WhenEnabled() => fsm.timeSource ??= TimeManager.Instance.MasterSource;

    protected override void EachFrame()
    {
        fsm.Update();
        EndFreeze();
    }

    void OnInitBattle(BattleData battle) => currentBattleData = battle;

    // Minions hear of no battle; theirs is the one they stand in.
    SceneObject? Battle => (currentBattleData ?? fighter.CurrentBattleData).OrNone()?.Owner;

    void Add(AnimState state, Action<CharacterAnimator>? enter, Action<CharacterAnimator>? each = null,
        Action<CharacterAnimator>? exit = null) =>
        fsm.AddState(state, (self, _) =>
        {
            self.past = Moment.None;
            enter?.Invoke(self);
        }, each == null ? null : (self, _) => each(self), exit == null ? null : (self, _) => exit(self));

    /// <summary>True once in a state, from the time on that a movement has come so far.</summary>
    bool Reaches(float progress, Moment moment)
    {
        if (Progress < progress || (past & moment) != 0) return false;
        past |= moment;
        return true;
    }

    /// <summary>A movement that fades in does not count before it is there.</summary>
    bool Shows(int? state) => state is not (null or 0) && animatorComp.Current.Id == state;

    float Progress => animatorComp.Current.Progress;

    void Play(int state, float speed)
    {
        animatorComp.Speed = speed;
        animatorComp.Play(state);
    }

    void PlayAnew(int state, float speed, float from = 0)
    {
        animatorComp.Speed = speed;
        animatorComp.PlayInFrame(state, from);
    }

    /// <param name="part">How long it takes, as a part of the new movement.</param>
    void Blend(int state, float speed, float part, float from = 0)
    {
        animatorComp.Speed = speed;
        animatorComp.CrossFade(state, part, from);
    }

    /// <summary>Tells the fighter, and what the hero does also his battle.</summary>
    void Report(Message what, bool toBattle = true, bool required = true)
    {
        Owner.Send(what, required);
        if (toBattle && !fighter.IsBeast) Battle?.Send(what);
    }

    bool IsInMode(GameplayTypes mode) => GameplaysManager.Instance.CurrentGameplayType == mode;
}
