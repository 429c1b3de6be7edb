/*
 * Lets the wolf throw fireballs and checks their lanes, their speed and whom they hurt. Dress
 * gives the battle three sleeping balls, the places they start from and aim at, and an explosion.
 * A test then begins a fight with moves made by Throw and follows the ball through Flying, which
 * goes by whether its object is active. The moves are alike but for their names, so it is the name
 * that picks ball, lane and speed.
 */
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

public class FireballTests : DressedWolfTest
{
    /// <summary>
    /// IntoIt and AwayFromIt are meant from the side on which the ball is seen when it appears.
    /// </summary>
    public enum Answer { Nothing, Shield, IntoIt, AwayFromIt }

    const string Plain = "Bird_fire", Aside = "Bird_fireLeftRight", Giant = "Bird_giant", Wing = "Bird_wingFireball", FastWing = "Bird_wingFireballFast";

    /// <summary>
    /// The blow that a ball carries to the hero, apart from the move with which the beast throws
    /// it.
    /// </summary>
    static readonly AttackMoveData burn = new("Bird_burn") { correctEvade = EvadeDirections.LeftOrRight, shieldDamage = 2 };

    SkaeFireball[] fireballs = [];

    protected override void Dress(BattleData battle)
    {
        battle.usePlayerProjectilesCollider = true;
        // The order counts: the first two are handed on as the small ones and the third as the
        // giant one.
        fireballs = [Fireball(battle, "Fireball"), Fireball(battle, "Fireball"), Fireball(battle, "GiantFireball")];
        var explosion = Place(battle, "explosion", 0, 0, 0);
        // It starts hidden, so finding it active later proves that a ball has struck.
        explosion.SetActive(false);
        battle.Owner.Add(new SkaeEffects { HellHoundFireballs = [fireballs[0].Owner, fireballs[1].Owner], GiantFireball = fireballs[2].Owner, fireballExplosionFX = explosion });
        battle.mainBeastGO!.Add(new SkaeFireballsManager
        {
            startTrCenter = Place(battle, "beak", 0, 1.5f, 5), startTrLeft = Place(battle, "wingL", -1, 1.5f, 5), startTrRight = Place(battle, "wingR", 1, 1.5f, 5),
            fireball_target_center = Place(battle, "fireball_target_center", 0, 1.15f, 0),
            fireball_target_left = Place(battle, "fireball_target_left", -0.9f, 1.15f, 0), fireball_target_right = Place(battle, "fireball_target_right", 0.9f, 1.15f, 0),
        });
    }

    // Wide enough to touch him from a lane at his side.
    static SkaeFireball Fireball(BattleData battle, string name)
    {
        // A lane's target is 0.9 to the side, so a radius of 0.75 reaches to within 0.15 of the
        // hero's middle.
        var fireball = new SkaeFireball { acc = 18, attackMoveData = burn };
        battle.Owner.Add(new SceneObject(name, active: false, layer: Layers.Volumes) { new RigidBody(), new SphereCollider { Radius = 0.75f, IsTrigger = true }, fireball });
        return fireball;
    }

    /// <summary>
    /// The wolf does the throwing, so the move borrows the animations of its bite.
    /// </summary>
    static AttackMoveData Throw(string name) => new(name)
    {
        chargeAnim = HoundBlows.Bite.Data.chargeAnim, attackAnim = HoundBlows.Bite.Data.attackAnim, attackReturnAnim = HoundBlows.Bite.Data.attackReturnAnim,
        throwTime = 0.5f, correctEvade = EvadeDirections.LeftOrRight,
    };

    SkaeFireball? Flying => fireballs.FirstOrDefault(static fireball => fireball.Owner.IsActive);

    SkaeFireball AwaitThrow(string move)
    {
        BeginFight(Throw(move));
        Until(() => Flying != null);
        return Flying!;
    }

    /// <summary>
    /// A plain ball is escaped to either side. One thrown aside misses who stands still or leaves,
    /// and strikes only who steps into its lane. The giant one strikes even who evades.
    /// </summary>
    [Theory]
    [InlineData(Plain, Answer.Nothing, true)]
    [InlineData(Plain, Answer.IntoIt, false)]
    [InlineData(Plain, Answer.AwayFromIt, false)]
    [InlineData(Plain, Answer.Shield, true)]
    [InlineData(Aside, Answer.Nothing, false)]
    [InlineData(Aside, Answer.IntoIt, true)]
    [InlineData(Aside, Answer.AwayFromIt, false)]
    [InlineData(Giant, Answer.AwayFromIt, true)]
    [InlineData(Giant, Answer.Shield, true)]
    public void EachFliesInItsLane(string move, Answer answer, bool strikes)
    {
        var fireball = AwaitThrow(move);
        var isLeft = Hero.Owner.PointToLocal(fireball.Owner.Position).X < 0;
        // A ball on the left and IntoIt give A, and so does a ball on the right with AwayFromIt;
        // the other two pairs give D.
        if (answer != Answer.Nothing) host.Input.Key(answer == Answer.Shield ? Keyboard.S : isLeft == (answer == Answer.IntoIt) ? Keyboard.A : Keyboard.D).Begin();
        Until(() => !fireball.Owner.IsActive, within: 2);

        // The explosion shows with each strike, but a strike costs either health or, behind the
        // shield, shield energy.
        Assert.Equal(strikes, SkaeEffects.Instance.fireballExplosionFX!.IsActive);
        Assert.Equal(strikes && answer != Answer.Shield, Hero.Hp < Hero.HpMax);
        Assert.Equal(answer == Answer.Shield, Hero.ShieldEnergy < Hero.MaxShieldEnergy);
    }

    [Theory]
    [InlineData(Plain, 3)]
    [InlineData(Wing, 15)]
    [InlineData(FastWing, 20.7f)]
    public void TheBlowSaysHowFastItBegins(string move, float speed)
    {
        // Read as soon as the ball is seen, because it does not keep this speed; hence also the
        // tolerance of 0.4.
        Assert.Equal(speed, AwaitThrow(move).currentSpeed, 0.4f);
        Until(static () => Hero.Hp < Hero.HpMax, within: 1);
    }

    /// <summary>
    /// The giant ball is used because no evading helps against it in a fight. Full health at the
    /// end is therefore owed to the cut scene alone.
    /// </summary>
    [Fact]
    public void OutsideTheFightEvenTheGiantOneFliesOn()
    {
        var fireball = AwaitThrow(Giant);
        Rules.OnChangeGameplay(GameplayTypes.Cutscene);
        Until(() => !fireball.Owner.IsActive, within: 2);
        Assert.Equal(Hero.HpMax, Hero.Hp);
    }

    [Fact]
    public void TheBirdIsBeatenThroughItsFire()
    {
        BeginFight(Throw(Plain), Throw(Aside), Throw(Giant), Throw(FastWing), Throw(Wing));
        var thrown = new HashSet<string>();
        // The set keeps a name once however many frames it is seen, so a count of 5 means that all
        // five moves had a ball in the air.
        FightToTheEnd(() =>
        {
            if (Flying != null && Beast.IsAttackingOnly) thrown.Add(Beast.CurrentAttackMove!.name);
        });
        Assert.Equal(5, thrown.Count);
        Assert.True(Hero.Hp < Hero.HpMax);
        Until(() => Flying == null, within: 5);
    }
}
