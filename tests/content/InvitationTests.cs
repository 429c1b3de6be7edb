/*
 * Checks that the text for a stunned beast appears while there is still time to use it. IsInvited
 * looks for that text among the text fields; one test lets a Duelist play a battle and watches the
 * second after each appearance, the other waits for the first appearance and makes a press by
 * hand. Both set the meeting field before BeginFight, because Build reads it.
 */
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

    /// <summary>Who draws back at once is through with that when nothing reels any more.</summary>
    [Theory]
    [InlineData("Marauder"), InlineData("Murkjaw"), InlineData("Ember")]
    public void ItIsNotSaidTooLate(string name)
    {
        meeting = Arena.Meetings.Single(meeting => meeting.Name == name);
        BeginFight();
        var (player, wasInvited, left) = (new Duelist(Hero, Beast, Skill.Good, new Fingers()), false, 0);
        Until(static () => Rules.completedBattle, within: 120, meanwhile: () =>
        {
            player.Play();
            // Only a text that newly appears starts the count, so one that stays does not prolong
            // it. At 60 frames a second left starts near 60, and in those frames the beast must be
            // stunned or dead.
            if (IsInvited && !wasInvited) left = (int)(1 / FrameTime);
            wasInvited = IsInvited;
            if (left-- > 0 && !Beast.IsDead) Assert.True(Beast.IsStunned, $"{left * FrameTime:F1} s too late");
        });
    }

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
        // Stands for the time a player needs to read the text and react, before the press is made.
        Frames((int)(Reaction / FrameTime));
        var health = Beast.Hp;
        new Fingers().DrawBack(true);
        Frames(4);
        new Fingers().DrawBack(false);
        Until(() => Beast.Hp < health, within: 0.5f);
        var left = 0;
        // Counts the frames from the hit to the end of the stun. At 60 frames a second more than
        // 120 must remain.
        Until(static () => !Beast.IsStunned, meanwhile: () => left++);
        Assert.True(left * FrameTime > 2, $"Only {left * FrameTime:F1} seconds are left to strike.");
    }
}
