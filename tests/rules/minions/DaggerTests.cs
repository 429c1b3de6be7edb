/*
 * Follows a goblin's dagger from the throw to its end: hit, evaded, blocked, missed or thrown
 * back. Throw sends the attack order to the left goblin, waits until the dagger flies and then
 * lets the test react in that same moment. The tests read the hero's health once the dagger is in
 * the air and compare it when the dagger is gone. The same projectile object is switched on and
 * off, so an inactive owner means that the flight is over.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;

namespace Tests;

public class DaggerTests : GoblinStage
{
    MinionProjectile Dagger => FriselEffects.Instance.leftDagger!.Get<MinionProjectile>()!;

    /// <summary>Lets the left goblin throw, and does something as soon as the dagger is in the air.</summary>
    void Throw(Action? whenItFlies = null)
    {
        BeginQuietly();
        Left.Send(Messages.OnMinionAttack, TimeManager.time);
        Until(() => Dagger.IsFlying);
        whenItFlies?.Invoke();
    }

    /// <summary>
    /// The weapon in the hand is hidden while its dagger is in the air and shown again afterwards.
    /// </summary>
    bool IsArmed => Left.GetBelow<MinionGfxHider>()!.weaponToHide!.IsActive;

    [Fact]
    public void ItHitsWhoDoesNothing()
    {
        Throw();
        var before = Hero.Hp;
        Assert.False(IsArmed);
        Until(() => !Dagger.Owner.IsActive, 1);
        Assert.Equal((int)Battle.BeastNormalDamage, before - Hero.Hp);
        Until(() => IsArmed, 1);
    }

    /// <summary>
    /// Put on the battle's object, it receives the message through the name of its method and keeps
    /// the sender for the assertion.
    /// </summary>
    sealed class Ear : Component
    {
        public Character? Thrower;

        void OnProjectileThrowRequest(Character thrower) => Thrower = thrower;
    }

    [Fact]
    public void TheBattleHearsWhoThrows()
    {
        BeginQuietly();
        var ear = Battle.Owner.Add<Ear>();
        Left.Send(Messages.OnMinionAttack, TimeManager.time);
        Until(() => Dagger.IsFlying);
        Assert.Same(Left, ear.Thrower?.Owner);
    }

    [Fact]
    public void ThrowingMakesNoGarbage()
    {
        BeginQuietly();
        // Without this collider no dagger hits the hero, so the measurement covers throwing,
        // flying and evading but no damage.
        Hero.Owner.Child("player_projectiles_collider")!.SetActive(false);
        var (left, right) = (Left, Right);
        Assert.Equal(0, GameTest.Garbage(() =>
        {
            left.Send(Messages.OnMinionAttack, TimeManager.time);
            right.Send(Messages.OnMinionAttack, TimeManager.time);
            Hero.Owner.Send(Messages.OnEvadeRequest, EvadeDirections.Left);
            Frames(450);
        }, times: 2));
    }

    [Fact]
    public void ItFliesPastWhoEvades()
    {
        Throw(static () => Hero.Owner.Send(Messages.OnEvadeRequest, EvadeDirections.Left));
        var before = Hero.Hp;
        Seconds(1);
        Assert.True(Dagger.IsFlying);
        // The dagger is more than a metre farther from the thrower than the hero is, so it has
        // gone past him and not stopped short.
        Assert.True(Vector3.Distance(Dagger.Owner.Position, Left.Position) > Vector3.Distance(Hero.Owner.Position, Left.Position) + 1);
        Until(() => !Dagger.Owner.IsActive, 1);
        Assert.Equal(before, Hero.Hp);
    }

    [Fact]
    public void ItBouncesOffTheShield()
    {
        Throw(static () => Hero.Owner.Send(Messages.OnBlockRequest));
        var (health, shield) = (Hero.Hp, Hero.ShieldEnergy);
        Until(static () => Hero.IsHitStart || Hero.Get<CharacterAnimator>()!.IsBlockHitAnim, 1);
        // Taken at the moment of contact, as the height from which the bounce is measured.
        var at = Dagger.Owner.Position;
        Seconds(0.3f);
        Assert.True(Dagger.Owner.Position.Y > at.Y + 0.3f);
        Assert.Equal(health, Hero.Hp);
        Assert.True(Hero.ShieldEnergy < shield);
    }

    [Fact]
    public void WhatMeetsNobodyIsGoneInTheEnd()
    {
        Throw(() => Hero.Owner.Child("player_projectiles_collider")!.SetActive(false));
        // A dagger that meets nothing still flies after 4 seconds and has to be gone by 5.5.
        Seconds(4);
        Assert.True(Dagger.IsFlying);
        Until(() => !Dagger.Owner.IsActive, 1.5f);
    }

    sealed class Victim : Component
    {
        /// <summary>
        /// A count, not a flag, so that a second hit by the same dagger would show.
        /// </summary>
        public int Deaths;
        void OnDieQte() => Deaths++;
    }

    [Fact]
    public void ThrownBackItKillsWhoItMeetsOnce()
    {
        Throw();
        var victim = new Victim();
        // Hand and victim are 5 metres above the hero and 3 metres apart, so that he is not in the
        // way of the second throw.
        Scenes.Add(new SceneObject("victim", at: Hero.Owner.Position + new Vector3(0, 5, 3))
        {
            victim, new SceneObject("minion_projectiles_collider", layer: Layers.Volumes) { new SphereCollider { Radius = 0.3f, IsTrigger = true } },
        });
        var hand = new SceneObject("hand", at: Hero.Owner.Position + new Vector3(0, 5, 0));
        Dagger.Throw(hand, victim.Owner.Position, customAcc: 10);
        Seconds(2);
        Assert.Equal(1, victim.Deaths);
        Assert.False(Dagger.Owner.IsActive);
    }
}
