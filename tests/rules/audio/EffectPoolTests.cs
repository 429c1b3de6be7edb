/*
 * Checks how Effects lends out copies of a template: a copy is hidden when its time is over, and
 * handed out again at a later request. Show asks for a copy, for one second unless told otherwise,
 * and Frames lets the time pass: 50 frames stay within that second, and 70 go past it.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class EffectPoolTests : GameTest
{
    readonly SceneObject home;
    readonly SceneObject hit = new("FX_Hit") { new Particles { Burst = 5 } }, hitSmall = new("FX_Hit_small");

    public EffectPoolTests() => home = Scenes.Add(new SceneObject("Home") { new Effects() });

    static SceneObject Show(SceneObject template, float seconds = 1, bool cache = true, float x = 0) =>
        Effects.AddCachedEffect(new(x, 2, 0), template, seconds, cache)!;

    [Fact]
    public void ACopyIsUsedAgainWhenItsTimeIsOver()
    {
        var (first, second) = (Show(hit), Show(hit));
        Frames(70);
        Assert.Equal((false, false), (first.IsActive, second.IsActive));
        Assert.NotSame(first, Show(hitSmall));
        var third = Show(hit, x: 7);
        // The one that was made last is found first.
        Assert.Same(second, third);
        Assert.Equal((true, new Vector3(7, 2, 0)), (third.IsActive, third.Position));
        Assert.Equal("Effects", third.Parent!.Name);
        Frames(50);
        Assert.True(third.IsActive);
    }

    [Fact]
    public void ParticlesAreBornWhereTheEffectIs()
    {
        for (var x = 5; x < 500; x += 200)
        {
            // A copy that is used again comes from 200 units away. A particle left over there
            // would pull Bounds.Min.X far below x - 2, and would raise the count above 5.
            var particles = Show(hit, 0.1f, x: x).Get<Particles>()!;
            Assert.Equal((5, true), (particles.Count, particles.Bounds.Min.X > x - 2));
            Frames(12);
        }
    }

    [Fact]
    public void AnEffectWithoutTimeWaitsForItsUse()
    {
        // With no seconds a cached copy is made but hidden, ready for the next request. Without
        // the cache it is destroyed instead, somewhere between 50 and 70 frames later.
        var ready = Show(hit, 0);
        Assert.False(ready.IsActive);
        Assert.Same(ready, Show(hit));
        var once = Show(hit, 0, cache: false);
        Frames(50);
        Assert.False(once.IsDestroyed);
        Frames(20);
        Assert.True(once.IsDestroyed);
    }

    [Fact]
    public void OneTooManyTakesThePlaceOfAnotherWhichStillEndsInTime()
    {
        var all = Enumerable.Range(0, Effects.POOL_SIZE).Select(_ => Show(hit)).ToArray();
        // The pool is full of live copies, so this one takes the place of the last. That one plays
        // on, but when its time is over it is destroyed, where the first is only hidden.
        var more = Show(hit);
        Assert.Equal((true, true), (all[^1].IsActive, more.IsActive));
        Frames(70);
        Expect.All((true, false, false), (all[^1].IsDestroyed, all[0].IsDestroyed, more.IsDestroyed));
    }

    [Fact]
    public void WhatIsNotSeenCanBeLetGo()
    {
        var (old, seen) = (Show(hit, 0.1f), Show(hit, 5));
        Frames(10);
        // This lets go of the hidden copy and leaves the one that still plays, which goes only
        // when home does.
        Effects.ClearEffects();
        Frames(1);
        Assert.Equal((true, false), (old.IsDestroyed, seen.IsDestroyed));
        Assert.Null(Effects.AddCachedEffectInternal(default, "FX_Unknown", 1, true));
        home.DestroyNow();
        Assert.True(seen.IsDestroyed);
        Assert.Null(Effects.AddCachedEffect(default, hit, 1, true));
    }

    [Fact]
    public void LiveEffectsMakeNoGarbage()
    {
        // A hundred seconds each, so that no effect ends while the frame is measured.
        for (var i = 0; i < Effects.POOL_SIZE; i++) Show(hit, 100);
        Assert.Equal(0, Garbage(() => Frames(1)));
    }
}
