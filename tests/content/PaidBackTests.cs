using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Who strikes at a raised guard is paid back. He sees that coming, and can answer it.</summary>
public class PaidBackTests : ArenaTest
{
    const float LetsGoAfter = 0.3f;

    Meeting meeting = null!;

    protected override IEnumerable<SceneObject> Build() => Arena.For(meeting);

    /// <summary>The lesson taught him to hold it, and it takes him a moment to let go.</summary>
    [Theory]
    [InlineData("HungryWolf"), InlineData("Murkjaw"), InlineData("Frisel"), InlineData("TitanCrab"), InlineData("Reefgrin")]
    [InlineData("Kelmar"), InlineData("EternalKing"), InlineData("Skae")]
    public void WhoLetsGoOfHisSwordGoesUnhurt(string name)
    {
        meeting = Arena.Meetings.Single(meeting => meeting.Name == name);
        BeginFight((meeting.Duel.Fighter.Manner.Guard with { Lasts = (2, 2) }).Data);
        Battle.CurrentSliceData!.randomBlocks = -1;
        Until(static () => Beast.IsBlockingLoop);
        Fingers.Hold(Keyboard.Space, true);
        Until(static () => Hero.IsBeingBlocked, within: 1);
        var newcomer = new Newcomer(reaction: 0.5f, holds: false);
        Frames((int)(LetsGoAfter / FrameTime), newcomer.Play);
        Fingers.Hold(Keyboard.Space, false);
        Until(static () => Beast.IsAttackingReturn || Beast.IsBeingBlocked, meanwhile: newcomer.Play);
        Assert.Equal(Hero.HpMax, Hero.Hp);
    }
}
