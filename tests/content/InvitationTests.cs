using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>"It reels. Strike!" means now: whoever does so at once has his blow.</summary>
public class InvitationTests : ArenaTest
{
    const float Reaction = 0.35f;

    Meeting meeting = null!;

    protected override IEnumerable<SceneObject> Build() => Arena.For(meeting);

    static bool IsInvited => Scenes.FindAll<UITextField>().Any(static text => text.text == LocalizationsManager.GetLocaleString("beast_stunned"));

    [Theory]
    [InlineData("HungryWolf"), InlineData("Murkjaw"), InlineData("Frisel"), InlineData("IceGolem"), InlineData("Ulgrot")]
    [InlineData("Beachcomber"), InlineData("TitanCrab"), InlineData("Kelmar"), InlineData("Ember"), InlineData("Sentry"), InlineData("EternalKing"), InlineData("Skae")]
    public void ThePressThatItAsksForCounts(string name)
    {
        meeting = Arena.Meetings.Single(meeting => meeting.Name == name);
        BeginFight();
        var newcomer = new Newcomer(Reaction, holds: false);
        Beast.Owner.Send(Messages.OnResetStunEnergy, 20f);
        Until(static () => IsInvited, within: 60, meanwhile: newcomer.Play);
        Assert.True(Beast.IsStunned);
        Frames((int)(Reaction / FrameTime));
        var health = Beast.Hp;
        new Fingers().DrawBack(true);
        Frames(4);
        new Fingers().DrawBack(false);
        Until(() => Beast.Hp < health, within: 0.5f);
        var left = 0;
        Until(static () => !Beast.IsStunned, meanwhile: () => left++);
        Assert.True(left * FrameTime > 2, $"Only {left * FrameTime:F1} seconds are left to strike.");
    }
}
