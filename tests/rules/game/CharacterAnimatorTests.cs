/*
 * Checks that CharacterAnimator turns commands into the right clips and reports the end of each
 * part. The constructor builds a bare fighter whose clips are all 0.5 seconds long, with the
 * Animator on a child object and an Ear beside the fighter to write down the reports. Tests give
 * commands through Do, let frames pass and compare the clip that is playing with what the Ear has
 * heard, in order.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class CharacterAnimatorTests : GameTest
{
    /// <summary>
    /// Its methods bear the names of the messages and are reached through them, not called from
    /// here, so renaming one would make the Ear deaf to that report.
    /// </summary>
    sealed class Ear : Component
    {
        public List<string> Heard { get; } = [];

        void OnAttackChargeReady() => Heard.Add("ready");
        void OnAttackFinished() => Heard.Add("landed");
        void OnAttackReturnFinished() => Heard.Add("back");
        void OnHitStartFinished() => Heard.Add("hit");
        void OnHitReturnFinished() => Heard.Add("recovered");
        void OnSpecialOneFinished() => Heard.Add("special");
        void OnBlockLoopEntered() => Heard.Add("guard");
        void OnProjectileThrowRequest() => Heard.Add("throw");
        void OnBellow() => Heard.Add("bellow");
    }

    /// <summary>
    /// Every part has its clip, and the blow also throws and calls back. OnBellow is reached by the
    /// name given in this data.
    /// </summary>
    static readonly AttackMoveData blow = new("blow")
    {
        chargeAnim = "charge", attackAnim = "attack", attackReturnAnim = "return", throwTime = 0.5f, callbackForCharge = "OnBellow", callbackForChargeDelay = 0.5f,
    };

    readonly Ear ear = new();
    readonly Animator animator = new();
    readonly Character fighter;

    public CharacterAnimatorTests()
    {
        // Only idle, stun and loop repeat. The others end, and it is their end that leads to a
        // report.
        foreach (var name in (string[])["idle", "charge", "attack", "return", "hit", "hitReturn", "start", "end", "one", "two", "stun", "intro", "outro"])
            animator.States[name] = new Clip(name, length: 0.5f, loops: name is "idle" or "stun");
        animator.States["loop"] = new Clip("loop", 0.5f, loops: true);
        fighter = new()
        {
            id = Character.ID.HungryWolf, idleData = new("idle") { animName = "idle" },
            stunAnimData = new("stun") { animName = "stun", introAnimName = "intro", outroAnimName = "outro" },
        };
        Scenes.Add(new("Wolf") { fighter, new CharacterAnimator(), ear, new SceneObject("body") { animator } });
    }

    /// <summary>
    /// The move is set before the command goes out, as the command acts on the current move.
    /// Without a move the last one stays, which is how a test takes one blow through its parts.
    /// </summary>
    void Do(Message command, MoveData? move = null)
    {
        if (move != null) fighter.CurrentMove = move;
        fighter.Owner.Send(command, required: true);
    }

    [Fact]
    public void ABlowReportsEachOfItsPartsOnce()
    {
        Do(Messages.OnStartNewMove, blow);
        Frames(60);
        Assert.Equal(["bellow", "ready"], ear.Heard);
        Do(Messages.OnStartAttackAnim);
        Assert.Equal("attack", animator.Current.Name);
        Frames(60);
        Do(Messages.OnStartAttackReturnAnim);
        Frames(60);
        Assert.Equal(["bellow", "ready", "throw", "landed", "back"], ear.Heard);
        Do(Messages.OnStartAttackAnim);
        Frames(60);
        // The first five reports are skipped. Striking again without a new wind-up throws and
        // lands once more, but brings no second bellow or "ready".
        Assert.Equal(["throw", "landed"], ear.Heard[5..]);
        Assert.Empty(Errors);
    }

    [Fact]
    public void ABlowWithoutAWindUpIsSeenInTheSameFrame()
    {
        // With no chargeAnim the strike starts at once; no frame is run before the check.
        Do(Messages.OnStartNewMove, new AttackMoveData("cut") { attackAnim = "attack" });
        Assert.True(animator.Current.Is("attack"));
    }

    [Fact]
    public void AFreezeHoldsTheBodyAndGivesItsSpeedBack()
    {
        Do(Messages.OnStartAttackAnim, new AttackMoveData("fast") { attackAnim = "attack", attackSpeed = 1.5f });
        fighter.Owner.Send(Messages.OnFreezeAnimation, 0.2f);
        Frames(6);
        // A second freeze while the first still holds. At 60 frames a second the first would end
        // after 12 frames, but 17 after it the body is still held, and it is freed by the
        // twentieth. The speed given back must be the move's 1.5, not the 0 found at the second
        // freeze.
        fighter.Owner.Send(Messages.OnFreezeAnimation, 0.2f);
        var held = animator.Current.Progress;
        Frames(11);
        Assert.Equal((held, 0f), (animator.Current.Progress, animator.Speed));
        Frames(3);
        Assert.Equal(1.5f, animator.Speed);
    }

    /// <summary>
    /// A lone clip either returns to idle in silence or stays and reports "special", as
    /// finishToIdle says. With a second clip the fighter stays in that one, even though
    /// finishToIdle is true.
    /// </summary>
    [Theory]
    [InlineData("", true, "idle", "")]
    [InlineData("", false, "one", "special")]
    [InlineData("two", true, "two", "")]
    public void ASpecialMoveEndsAsItsDataSays(string second, bool toIdle, string left, string told)
    {
        Do(Messages.OnStartNewMove, new SpecialMoveData("roar") { firstAnimName = "one", secondAnimName = second, finishToIdle = toIdle });
        Frames(90);
        Assert.Equal((left, told), (animator.Current.Name, string.Join(',', ear.Heard)));
    }

    [Fact]
    public void AStunWithAWayOutIsWaitedFor()
    {
        // The 0.2 seconds are long over after 60 frames, yet the stun goes on until OnEndStunned.
        // Then the outro plays, and "back" is heard when it is done, not at the command.
        fighter.Owner.Send(Messages.OnStunned, 0.2f);
        Frames(60);
        Assert.Equal("stun", animator.Current.Name);
        Do(Messages.OnEndStunned);
        Assert.Empty(ear.Heard);
        Frames(60);
        Assert.Equal(["back"], ear.Heard);
    }

    [Fact]
    public void AHitWithAWrongNameEndsAllTheSame()
    {
        // No clip is called "hti". The end of the hit must be reported all the same, or whoever
        // waits for it would wait forever.
        fighter.Owner.Send(Messages.OnHit, new HitData("hit") { startAnimName = "hti", returnAnimName = "hitReturn" });
        Frames(100);
        Assert.Equal(["hit"], ear.Heard);
    }

    [Fact]
    public void AGuardIsHeldUntilItIsLowered()
    {
        // The guard counts from the command on, before any frame has run. It then stays in its
        // loop for as long as nothing lowers it, and stops counting at the command to lower it,
        // without waiting for the end clip.
        Do(Messages.OnStartNewMove, new DefenseMoveData("block", MoveData.MoveTypes.Block) { startAnimName = "start", loopAnimName = "loop", endAnimName = "end" });
        Assert.True(fighter.IsBlocking);
        Frames(100);
        Assert.Equal((true, "loop"), (fighter.IsBlockingLoop, animator.Current.Name));
        Do(Messages.OnStopBlockingChar);
        Assert.False(fighter.IsBlocking);
    }
}
