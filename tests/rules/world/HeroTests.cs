using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.WorldPlayer;

namespace Tests;

public class HeroTests : WorldTest
{
    Vector3 Place => Hero.Owner.Position;

    [Fact]
    public void HeRunsWhereTheCameraLooksAsLongAsTheKeyIsHeld()
    {
        Walk();
        Cam.SetLook(90, 0);
        Seconds(2);
        Host.Input.Key(Keyboard.W).Begin();
        Seconds(1);
        var from = Place;
        Seconds(2);
        Assert.Equal(12, Place.X - from.X, 0.2f);
        Assert.Equal(0, Place.Z - from.Z, 0.2f);
        Assert.Equal(1, Hero.Owner.Forward.X, 0.01f);
        Assert.Equal(0, Place.Y, 0.01f);
        Host.Input.Key(Keyboard.W).End();
        Seconds(0.1f);
        from = Place;
        Seconds(0.5f);
        Assert.Equal((from, States.IDLE), (Place, Hero.State));
    }

    [Fact]
    public void LockedInputHoldsHimButNotALesson()
    {
        Walk();
        Hero.Run(false);
        Hub.LockInput();
        Assert.Equal(States.IDLE, Hero.State);
        Hero.Run(false);
        Assert.Equal(States.IDLE, Hero.State);
        Hero.Run(true);
        Assert.Equal(States.RUN, Hero.State);
        Hub.UnlockInput();
        Assert.Equal(States.RUN, Hero.State);
    }

    [Fact]
    public void ANewLevelIsCheeredToItsEnd()
    {
        Walk();
        Hero.Run(false);
        Hero.Owner.Send(Messages.OnLevelUpAnim, required: true);
        Hub.LockInput();
        Hub.UnlockInput();
        Seconds(2);
        Hero.Run(false);
        Assert.Equal(States.RAISE_SWORD, Hero.State);
        Seconds(1);
        Assert.Equal(States.IDLE, Hero.State);

        Hero.State = States.FISHING_IDLE;
        Hero.Owner.Send(Messages.OnLevelUpAnim);
        Assert.Equal(States.FISHING_IDLE, Hero.State);
    }

    [Theory]
    [InlineData(States.IDLE), InlineData(States.RUN), InlineData(States.RAISE_SWORD)]
    public void WhatWasOnHisBackInASceneIsInHisHandsAfterwards(States next)
    {
        Walk();
        (Hero.Sword, Hero.Shield, Hero.Scabbard, Hero.BackStuff) = (new("Sword"), new("Shield"), new("Scabbard"), new("All of it", active: false));
        Hero.IdleCutscene();
        Assert.Equal([false, false, false, true], Shown());
        if (next == States.IDLE) Hero.GoIdle();
        else Hero.State = next;
        Assert.Equal([true, true, true, false], Shown());

        static bool[] Shown() => [Hero.Sword!.IsActiveSelf, Hero.Shield!.IsActiveSelf, Hero.Scabbard!.IsActiveSelf, Hero.BackStuff!.IsActiveSelf];
    }

    [Fact]
    public void HeRemembersWhereHeCouldStand()
    {
        Walk();
        Hero.Run(false);
        Seconds(1.5f);
        Assert.Equal(default, Hero.LastSafePos);
        Seconds(2);
        // From the first check after a second, confirmed by the second one.
        Assert.InRange(Vector3.Distance(Hero.LastSafePos, default), 4, 7);
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void TheViewGoesBehindHimUnlessHeOnlyHadABreak(bool hadBreak, bool isBehind)
    {
        Walk();
        Hero.Enabled = false;
        Cam.SetLook(180, 20);
        Seconds(3);
        DontReset = hadBreak;
        Hero.Enabled = true;
        Assert.Equal(isBehind, Vector3.Dot(Cam.Owner.Forward, Hero.Owner.Forward) > 0.99f);
        Assert.False(DontReset);
    }

    [Fact]
    public void HisHealthIsKeptWhenSomethingElseTakesOver()
    {
        Walk();
        Hub.PlayerChar.SetHp(37, 100);
        Hero.Enabled = false;
        Assert.Equal(37, GameData.CurrentHP);
    }
}
