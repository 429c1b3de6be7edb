/*
 * Runs the beast's side of a throw as one coroutine. Play has him gather, waits for hasGathered,
 * hands over to ThrowOne, ThrowIce or ThrowSnow, lets the balls arrive and ends with the jump
 * forward. The throws share the balls and the window in which the player may answer; the game is
 * slowed meanwhile, so their waits count unslowed seconds. Taps come back through bubblePopped and
 * the swipe through iceSuccess, and both are cleared before their window opens.
 */
using System.Numerics;
using Engine;
using static Wyrmbinder.FightFeedback;
using static Wyrmbinder.MonsterSpawner;

namespace Wyrmbinder;

/// <summary>
/// Frisel throws from afar, and time stops with the throw in the air. A tap on each snowball raises the hero's shield; the
/// right swipe cuts a ball of ice in two.
/// </summary>
public sealed class FriselThrowLogic : EncounterLogic
{
    public enum TargetOffsetTypes { Top, Middle, Bottom }

    const float Frozen = 0.01f;
    /// <summary>The second snowball comes from his other hand.</summary>
    static readonly Vector3 otherHand = new(-2.2f, 0, 0);

    public int throwSessions = 1;
    /// <summary>He throws ice when he is weak in the second slice, and after the snow in the third.</summary>
    public bool hasIceBalls;
    /// <summary>It belongs to the story: one snowball, against which nothing helps.</summary>
    public bool isCutscene;

    /// <summary>Only the first must report its end.</summary>
    public SpecialMoveData throwChargeData = null!, throwAttackData = null!, throwReturnData = null!, singleThrowAttackData = null!;
    public BeastProjectile[] snowballs = [];
    public BeastProjectile iceBall = null!;
    public SoundName? prepareBallClip;

    /// <summary>For each slice: where he stands, and how he comes back.</summary>
    public SceneObject[] beastPositions = [];
    public Cutscene[] jumpForwardCutscenes = [];

    int bubblePopped;
    bool hasGathered, iceSuccess;
    float endGameplayTime;

    int Slice => Battle.CurrentSliceIdx;

    /// <summary>
    /// Holds him in place in each frame. Slices count from 1 and the arrays from 0, so slice 2
    /// reads beastPositions[1], and each slice that throws needs its entry.
    /// </summary>
    protected override void EachFrame() =>
        (Owner.Position, Owner.Rotation) = (beastPositions[Slice - 1].Position, beastPositions[Slice - 1].Rotation);

    protected override IEnumerator<Wait> Play()
    {
        GameplaysManager.Instance.IsFakeCutscene = isCutscene;
        if (isCutscene) UIManager.Instance.ActivePage?.Owner.Send(Messages.SetHUDVisibility, false);
        var sessions = hasIceBalls && Slice == 3 ? 2 : throwSessions;
        for (var session = 0; session < sessions; session++)
        {
            if (session > 0) Tell(Messages.OnNextThrow);
            // Outside the story a second session is ice. A first one is ice only in slice 2 and
            // below 40% health: of 1000 points, 390 gives ice and 410 snow.
            var isIceBall = session > 0 || (hasIceBalls && Slice == 2 && fighter.Hp < 0.4f * fighter.HpMax);
            // Cleared before the move starts, or the report of an earlier one would end the wait
            // at once.
            hasGathered = false;
            fighter.Perform(throwChargeData);
            yield return Wait.Until(() => hasGathered);

            foreach (var wait in isCutscene ? ThrowOne() : isIceBall ? ThrowIce() : ThrowSnow()) yield return wait;
            // Kept in a field and read afresh by the wait, so that OnNotifyPlayerRevive can still
            // push it back. Snow that is followed by ice gets the shortest pause, 1.2 seconds.
            endGameplayTime = Unslowed.Now + (isCutscene ? 1.35f : isIceBall || sessions < 2 ? 1.6f : 1.2f);
            yield return Wait.Until(() => Unslowed.Now >= endGameplayTime && !Hero.IsDead);
        }
        PlayCutscene(jumpForwardCutscenes[Slice - 1]);
    }

    IEnumerable<Wait> ThrowOne()
    {
        TakeUp(singleThrowAttackData, snowballs[0]);
        yield return Unslowed.Seconds(1.5f);
        Shoot(snowballs[0], TargetOffsetTypes.Middle);
        // Must follow Shoot, which sets the speed anew. With the default values 6 becomes 12, and
        // the story's limit of 24 leaves room for it.
        snowballs[0].Owner.Send(Messages.OnDoubleSpeed, required: true);
    }

    IEnumerable<Wait> ThrowIce()
    {
        TakeUp(singleThrowAttackData, iceBall);
        yield return Unslowed.Seconds(1.45f);
        Shoot(iceBall, TargetOffsetTypes.Middle);
        yield return Unslowed.Seconds(0.57f);

        iceSuccess = false;
        SlowDown(Frozen);
        AskForSwipe(PlayerFightLogic.GetRandomAttackDirection());
        yield return Window(1);
        HidePrompts();
        SpeedUp(from: Frozen);
        // Only failure is told here; the hero's side has already praised a right swipe in Answer.
        if (!iceSuccess) TellPlayer("too_late", bad: true);
    }

    IEnumerable<Wait> ThrowSnow()
    {
        var heights = Enum.GetValues<TargetOffsetTypes>();
        GameUtils.Shuffle(heights);
        TakeUp(throwAttackData, snowballs);
        for (var shot = 0; shot < snowballs.Length; shot++)
        {
            // Three balls leave at 1.45, 1.88 and 2.08 seconds in slice 3, and at 1.45, 1.75 and
            // 2.05 in the others.
            yield return Unslowed.Seconds(shot == 0 ? 1.45f : Slice != 3 ? 0.3f : shot == 1 ? 0.43f : 0.2f);
            // A ball stops being free once thrown, so each shot finds another one. The shuffled
            // heights differ for the first three shots; a fourth would take the first height
            // again.
            Shoot(Array.Find(snowballs, static ball => ball.IsFree).Needed(),
                heights[shot % heights.Length], shot == 1 ? otherHand : default);
        }
        fighter.Perform(throwReturnData);
        yield return Unslowed.Seconds(0.15f);

        bubblePopped = 0;
        SlowDown(Frozen);
        // Opened before the marking starts, since MarkSnowballs asks for taps only while the
        // window is open. Three marks come at 0, 0.4 and 0.8 seconds, which leaves 0.8 of hell's
        // 1.6 for the last.
        var window = Window(Battle.Difficulty switch { SpawnDifficulty.nightmare => 1.65f, SpawnDifficulty.hell => 1.6f, _ => 2.05f });
        Start(MarkSnowballs());
        yield return window;
        HidePrompts();
        SpeedUp(from: Frozen);
        // All or nothing: two taps on three balls raise no shield.
        var isBlocked = bubblePopped >= snowballs.Length;
        if (isBlocked) Tell(Messages.OnBlockRequest);
        TellPlayer(isBlocked ? "success" : "too_late", bad: !isBlocked);
    }

    IEnumerator<Wait> MarkSnowballs()
    {
        BeastProjectile[] order = [.. snowballs];
        GameUtils.Shuffle(order);
        foreach (var ball in order)
        {
            if (IsWindowOpen) AskForTap(ball.Owner.Position + ball.Owner.Forward * 0.1f);
            yield return Unslowed.Seconds(0.4f);
        }
    }

    void TakeUp(SpecialMoveData? move, params BeastProjectile[] balls)
    {
        if (!isCutscene) Owner.Send(Messages.OnPlayMoveCustomSound, new BeastSounds.CustomSoundData(prepareBallClip, 0.7f));
        Owner.Send(Messages.PlayBeastGroarSound, 0.5f);
        fighter.Perform(move);
        foreach (var ball in balls)
        {
            // Woken first, as PutAway had switched it off; the message then puts it back in the
            // hand with its collider on and its halves joined.
            ball.Owner.SetActive(true);
            ball.Owner.Send(Messages.OnAttachToBeast, required: true);
        }
    }

    void Shoot(BeastProjectile ball, TargetOffsetTypes height, Vector3 startOffset = default)
    {
        Owner.Send(Messages.OnPlayBeastThrowSwish, Slice == 1 ? -0.4f : 0.4f);
        Owner.Send(Messages.PlayBeastGroarSound, 0.5f);
        ball.OnStartThrow(Vector3.UnitY * height switch { TargetOffsetTypes.Top => 0.5f, TargetOffsetTypes.Bottom => -0.5f, _ => 0 },
            startOffset);
    }

    protected override void TidyUp()
    {
        // The whole scene may end with it.
        GameplaysManager.IfAny?.IsFakeCutscene = false;
        foreach (var ball in snowballs) ball.OrNone()?.PutAway();
        iceBall.OrNone()?.PutAway();
    }

    protected override void OnSpecialOneFinished() => hasGathered = true;
    void OnSpecialThreeFinished() => hasGathered = true;

    void Signal_OnSnowballButtonPressed()
    {
        // A tap outside the window is not counted, because the count rises only after the first
        // test holds. The last one needed closes the window early.
        if (IsWindowOpen && ++bubblePopped == snowballs.Length) EndWindowIn(0.1f);
    }

    void OnPlayerCorrectQte()
    {
        iceSuccess = true;
        iceBall.Owner.Send(Messages.OnDisableCollider, required: true);
        EndWindowWithin(0.1f);
    }

    void OnCutTheIce() => iceBall.Owner.Send(Messages.OnBeingCut, required: true);

    // He gets up first.
    void OnNotifyPlayerRevive() => endGameplayTime = Math.Max(endGameplayTime, Unslowed.Now) + 0.55f;
}
