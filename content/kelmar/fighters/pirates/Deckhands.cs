/*
 * Makes the two deckhands who throw bombs from the sides, and brings them into a duel. InReserve
 * builds bodies and bombs ahead of the fights and leaves them in the pool and the effects. A duel
 * then calls Join or JoinOnHisRight through its Adds; both let TakePlaces settle the pair before
 * Bombs.Fly is told from which hands the bombs come.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Content.Kelmar;

/// <summary>The pirates who carry the bombs, at the sides of a fight.</summary>
public static class Deckhands
{
    static readonly Colour wool = 0xC8433A, bobble = 0xF4ECD8;

    public static readonly Sculpt Figure = new("deckhand", cell: 0.011f, triangles: 4200, static s =>
    {
        PirateFigure.Describe(s, scales: 0x3E9A94, darkScales: 0x246A74, stripe: 0xB0383A);
        s.Detail(0.011f, () =>
        {
            s.Ball("head", new(0, 1.01f, -0.02f), 0.195f, wool).Squashed(0.98f, 1, 1).Soft(0.01f);
            // Cuts the ball down to a cap. A box reaches as far as its numbers to either side of
            // its middle, so before the tilt its top is at 0.9 + 0.2 = 1.1. It stays in the wool's
            // own Detail, or it would take the head along.
            s.Box("head", new(0, 0.9f, 0.05f), new(0.3f, 0.2f, 0.3f), 0, wool).Turned(-20, 0, 0).Carving().Hard();
            s.Strand("head", new(0, 1.14f, -0.03f), new(0, 1.34f, -0.06f), new(0.19f, 1.25f, -0.17f), 0.1f, 0.03f, wool).Soft(0.02f);
        });
        s.Detail(0.011f, () => s.Ball("head", new(0.21f, 1.22f, -0.18f), 0.05f, bobble).Hard());
    });

    static Sidekick Sidekick => new(Character.ID.FishPirate)
    {
        Attack = DeckhandMoves.Throw, Waits = DeckhandMoves.Wait, Hit = DeckhandMoves.Hit, Enters = DeckhandMoves.Enter, Flees = DeckhandMoves.Flee, Voice = PirateCries.Voice,
    };

    /// <summary>What the world needs once for all its fights with them: two bodies, and two bombs that fly.</summary>
    public static IEnumerable<SceneObject> InReserve(KelmarEffects effects, MinionPool pool)
    {
        (pool.typeALeft, pool.typeARight) = (Body("pirate_left"), Body("pirate_right"));
        (effects.leftPirateBomb, effects.rightPirateBomb) = (Bombs.Create("leftPirateBomb"), Bombs.Create("rightPirateBomb"));
        // The pool and the effects hold these same four objects, so a second call with them would
        // replace the first set there.
        return [pool.typeALeft, pool.typeARight, effects.leftPirateBomb, effects.rightPirateBomb];
    }

    public static void Join(Battlefield field, BattleData battle)
    {
        PirateArms.ShortenWhileHeGuards(field, battle);
        TakePlaces(field, battle);
        // Only after TakePlaces: HandOf looks for the "Release" that is added there, and finds
        // none before.
        Bombs.Fly(field, battle, HandOf(battle.minionLeft!), HandOf(battle.minionRight!));
        Boarding.Join(battle);
    }

    /// <summary>For one who throws with his own left hand.</summary>
    public static void JoinOnHisRight(Battlefield field, BattleData battle)
    {
        TakePlaces(field, battle);
        // The right bomb leaves from the chief's own hand, so the left deckhand is the one to be
        // called on. The spawner is sought on the parent of Owner; without a parent or a spawner
        // this line throws.
        battle.Owner.Parent!.Get<MonsterSpawner>()!.forceLeftMinion = true;
        Bombs.Fly(field, battle, HandOf(battle.minionLeft!), Bombs.HisHand(battle));
        Boarding.Join(battle);
    }

    static void TakePlaces(Battlefield field, BattleData battle)
    {
        battle.minionLeftPos = field.Place(Spot("minionLeftPos", new(-3.4f, 0, 0.6f)));
        battle.minionRightPos = field.Place(Spot("minionRightPos", new(1.4f, 0, 4.9f)));
        // Two bombs at once would hurry their chief, and ask for two answers.
        var turns = Sidekick.Join(battle, MinionPool.MinionType.TypeA);
        turns.attackSequence =
            new(MinionAttackTypes.SingleCompanion, MinionAttackTypes.SingleCompanion, MinionAttackTypes.SingleCompanionFree);
        // Between two of them there is time for their chief, and for a heavy blow.
        (turns.minInterventionTime, turns.maxInterventionTime) = (6, 9);
        // It hangs on the body itself and not on an arm, so its place does not follow the swing of
        // the throw.
        foreach (var deckhand in (SceneObject[])[battle.minionLeft!, battle.minionRight!]) deckhand.Add(new SceneObject("Release", at: new(0.2f, 1.6f, 0.3f)));
        battle.Owner.Add(new KillQteCameraPirates());
    }

    static SceneObject Body(string name)
    {
        // The animator gets just the moves in DeckhandMoves.All, so whatever Sidekick names has to
        // be listed there as well.
        var body = new SceneObject(name, active: false, scale: new(1.2f))
        {
            new ModelView(Figure),
            new Animator { States = new AnimatorStates().With(DeckhandMoves.All) },
        };
        body.Add(new MinionGfxHider { weaponToHide = PirateArms.GiveBomb(body) });
        // The shared Fist is the point of a cutlass. He holds a bomb, so his warning needs a point
        // at the hand.
        body.Add(Warnings.On(body, FishBody.Measures with { Fist = new(0, -0.2f, 0.03f) }, [DeckhandMoves.Throw]));
        return body;
    }

    /// <summary>
    /// Turned towards the origin: from (-3.4, 0, 0.6) he looks along (3.4, 0, -0.6). A place at the
    /// origin itself would give no direction.
    /// </summary>
    static SceneObject Spot(string name, Vector3 at) => new(name, at, yaw: Angles.Of(Angles.Look(-at)).Y);

    static SceneObject HandOf(SceneObject minion) => minion.Child("Release")!;
}
