/*
 * Builds the pirates' bombs and tells a battle where they come from and where they land. Create
 * makes one bomb, switched off, with its model, smoke, ground mark and the PirateBomb that refers
 * to them. Fly gives the battle a PirateBombsManager with two starting points and three targets;
 * ForHim does the same for a beast who throws them himself, with hands made by HisHand.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.Character;

namespace Content.Kelmar;

/// <summary>What pirates lob: a world has two, which fly again and again. An X marks the spot.</summary>
public static class Bombs
{
    /// <summary>So many seconds after it was thrown the one before the hero's feet goes off.</summary>
    public const float Burn = 1.78f;

    // Where it lands it has not touched him on its way.
    const float Beside = 1.2f, Before = 0.8f;

    static readonly Colour smoke = new(0.75f, 0.73f, 0.78f, 0.5f);

    /// <summary>
    /// Shared by each bomb that Create makes, so a change here reaches all of them. It strikes the
    /// centre, and stepping to either side evades it.
    /// </summary>
    static readonly AttackMoveData blow =
        new("Pirate_bomb") { firstHitZone = EvadeDirections.Center, correctEvade = EvadeDirections.LeftOrRight, shieldDamage = 3 };

    public static readonly Sculpt Mark = new("bomb-mark", cell: 0.02f, triangles: 260, static s =>
    {
        s.Ring("root", default, 0.5f, 0.035f, WarningSigns.Red).Hard().Glowing(0.9f);
        // The two passes draw the two diagonals of the X. Their ends lie 0.34 from the middle,
        // well inside the ring of 0.5.
        foreach (var way in (float[])[-1, 1])
            s.Limb("root", new(-0.24f, 0, -0.24f * way), new(0.24f, 0, 0.24f * way), 0.055f, 0.055f, WarningSigns.Red).Squashed(1, 0.6f, 1).Hard().Glowing(0.9f);
    });

    /// <summary>
    /// One object for all bombs, handed to PirateBomb as a prefab and not hung below the bomb, as
    /// is the sand.
    /// </summary>
    static readonly SceneObject blast = new("BombExplodes")
    {
        EffectKit.Flash(0xFFB060, 7), EffectKit.Flare(0xFFF0C0, 4, 0.2f), EffectKit.Glow(0xFF9030, 2.6f, 0.25f), EffectKit.Sparks(0xFF8020, 30, 9, 0.08f, 0.6f),
        EffectKit.Puff(0xFF9040, 0.9f, 12, 3.5f, 0.4f), EffectKit.Puff(0x8C8490, 0.7f, 12, 2, 1.1f, -0.8f),
    };

    static readonly SceneObject sandFlies = new("SandFlies") { EffectKit.Puff(SeaSenses.Sand, 1.3f, 22, 4, 1.2f), EffectKit.Splinters(SeaSenses.Sand, 40, 8, 0.12f, 1.3f) };

    public static SceneObject Create(string name)
    {
        var bomb = new SceneObject("Model", scale: new(1.25f)) { new ModelView(PirateArms.Bomb), PirateArms.Fuse() };
        // Fifty specks a second that live 0.3 to 0.55 seconds keep about 15 to 28 in the air,
        // which sets the length of the trail.
        var trail = new Particles
        {
            Speck = Speck.Cloud, Rate = 50, Life = (0.3f, 0.55f), From = Source.Ball(0.04f), Size = (0.08f, 0.16f), Growth = 2, Colour = smoke, FadeOut = 0.8f,
        };
        // The stars rise from a ring of the same radius as the one sculpted in Mark; change both
        // together.
        var mark = new Particles
        {
            Rate = 14, From = Source.Ring(0.5f), Life = (0.3f, 0.5f), Size = (0.05f, 0.1f), Speck = Speck.Star, Colour = WarningSigns.Red, Glow = 0.4f,
        };
        // Switched off from the start, so that neither smoke nor mark shows before the bomb is in
        // use. The model, trail and mark given to PirateBomb are the very objects hung below it
        // here.
        return new(name, active: false, layer: Layers.Volumes)
        {
            new RigidBody(),
            new SphereCollider { Radius = 0.2f, IsTrigger = true },
            new PirateBomb { attackMoveData = blow, gfxMdl = bomb, TrailFX = trail, MarkerFX = mark, ExplosionFxPrefab = blast, SandExplosionFx = sandFlies },
            bomb,
            new SceneObject("Smoke") { trail },
            new SceneObject("Mark") { mark, new SceneObject("X", at: new(0, 0.03f, 0)) { new ModelView(Mark) { CastsShadow = false }, new Pulse() } },
        };
    }

    /// <summary>Where a fight's bombs land, and whose hands they leave.</summary>
    public static void Fly(Battlefield field, BattleData battle, SceneObject left, SceneObject right)
    {
        battle.usePlayerProjectilesCollider = true;
        // The side targets lie 1.2 out and 0.5 ahead, the middle one 0.8 straight ahead, so no
        // bomb lands on the spot itself.
        battle.Owner.Add(new PirateBombsManager
        {
            startTrLeft = left, startTrRight = right,
            bomb_left_target = Lane("bomb_left_target", -Beside, 0.5f),
            bomb_center_target = Lane("bomb_center_target", 0, Before),
            bomb_right_target = Lane("bomb_right_target", Beside, 0.5f),
        });

        SceneObject Lane(string name, float x, float z) => field.Place(new(name, at: new(x, 0, z)));
    }

    /// <summary>For one who throws them himself.</summary>
    public static void ForHim(Battlefield field, BattleData battle) => Fly(field, battle, HisHand(battle), HisHand(battle));

    /// <summary>
    /// Adds a new object to the beast at each call, so ForHim gives him two at the same spot, one
    /// for each side. The battle must have its main beast by then.
    /// </summary>
    public static SceneObject HisHand(BattleData battle)
    {
        var hand = new SceneObject("Release", at: new Vector3(-0.45f, 1.75f, 0.5f));
        battle.mainBeastGO!.Add(hand);
        return hand;
    }

    /// <summary>It beats faster than a heart.</summary>
    sealed class Pulse : Component
    {
        /// <summary>
        /// 14 radians a second make a little over two beats, between 0.88 and 1.12 of full size.
        /// The scale is set outright, so any other scale given to the X would be lost.
        /// </summary>
        protected override void EachFrame() => Owner.LocalScale = new(1 + 0.12f * MathF.Sin(14 * TimeManager.time));
    }
}
