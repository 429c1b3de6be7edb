using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;

namespace Tests;

public class FireballTests : ArenaTest
{
    [Theory]
    [InlineData("Fireball", "center", EvadeDirections.None, true)]
    [InlineData("Fireball", "center", EvadeDirections.Left, false)]
    [InlineData("Fireball", "left", EvadeDirections.None, false)]
    [InlineData("Fireball", "left", EvadeDirections.Left, true)]
    [InlineData("Fireball", "left", EvadeDirections.Right, false)]
    [InlineData("Fireball", "right", EvadeDirections.Right, true)]
    [InlineData("GiantFireball", "center", EvadeDirections.Left, true)]
    public void EachFliesInItsLane(string name, string lane, EvadeDirections evade, bool hits)
    {
        BeginFight();
        Beast.Owner.Send("OnStopBeastAttacking");
        Frames(30);
        var target = Hero.Owner.Child("player_projectiles_collider")!;
        target.SetActive(true);
        var fireball = new SkaeFireball { startSpeed = 12, attackMoveData = WolfFights.Bite };
        Scenes.Add(new(name, layer: Layers.Volumes) { new RigidBody { IsKinematic = true }, new SphereCollider { Radius = 0.2f, IsTrigger = true }, fireball });
        var aim = Scenes.Add(new($"fireball_target_{lane}", at: target.Position));
        var start = Scenes.Add(new("start", at: target.Position + Hero.Owner.Forward * 6));

        if (evade != EvadeDirections.None) Hero.Owner.Send("OnEvadeRequest", evade);
        // He is at his widest when it arrives.
        Frames(5);
        fireball.Throw(start, aim);
        var health = Hero.Hp;
        Frames(60);
        Assert.Equal(hits, Hero.Hp < health);
        Until(() => !fireball.Owner.IsActive, within: 2);
    }
}
