using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>What the hands do is seen two frames later at the latest.</summary>
public class SharpnessTests : ArenaTest
{
    static Matrix4x4[] Pose => [.. Hero.Owner.GetBelow<ModelView>()!.Pose!];

    int FramesUntil(Func<bool> happens)
    {
        for (var frames = 1; frames <= 10; frames++)
        {
            Frames(1);
            if (happens()) return frames;
        }
        return int.MaxValue;
    }

    void BeginQuietly()
    {
        BeginFight();
        Beast.Owner.Send(Messages.OnStopBeastAttacking);
        Until(() => Hero.IsIdle);
        Frames(60);
    }

    [Fact]
    public void ASwipeIsACutAtOnce()
    {
        BeginQuietly();
        var finger = host.Input.Finger(0);
        var at = new Vector2(640, 380);
        finger.Begin(at);
        Frames(1);
        finger.Move(at += new Vector2(5, 0));
        Frames(1);
        var before = Pose;
        finger.Move(at + new Vector2(60, 0));
        Assert.Equal(1, FramesUntil(() => Hero.IsAttackingOnly && !Pose.SequenceEqual(before)));
    }

    [Theory]
    [InlineData(Keyboard.A)]
    [InlineData(Keyboard.D)]
    [InlineData(Keyboard.S)]
    [InlineData(Keyboard.Space)]
    public void AKeyIsAnsweredInTwoFrames(Keyboard key)
    {
        BeginQuietly();
        host.Input.Key(key).Begin();
        Assert.InRange(FramesUntil(IsMoving), 1, 2);
    }

    [Theory]
    [InlineData("LeftArrowButton")]
    [InlineData("RightArrowButton")]
    [InlineData("ShieldButton")]
    [InlineData("SwordButton")]
    public void AButtonIsAnsweredInTwoFrames(string name)
    {
        BeginQuietly();
        var at = UIManager.Instance.UICamera!.ToScreen(Scenes.Find(name)!.Position);
        host.Input.Finger(0).Begin(new(at.X, at.Y));
        Assert.InRange(FramesUntil(IsMoving), 1, 2);
    }

    [Theory]
    [InlineData(Keyboard.A)]
    [InlineData(Keyboard.S)]
    [InlineData(Keyboard.Space)]
    public void NobodyWaitsForHisSwordToComeBack(Keyboard key)
    {
        BeginQuietly();
        Hero.Owner.Send(Messages.OnSwipeRequest, PlayerInputs.SwipeDirections.Left);
        Until(static () => Hero.IsAttackingReturn);
        host.Input.Key(key).Begin();
        Assert.InRange(FramesUntil(IsMoving), 1, 2);
    }

    /// <summary>He has decided, and his body has begun.</summary>
    static bool IsMoving() => (Hero.IsEvading || Hero.IsBlocking || Hero.IsAttackingOnly)
        && Hero.Get<CharacterAnimator>()!.AnimatorComp is { } body && body.Latest.Progress is > 0 and < 0.3f;
}
