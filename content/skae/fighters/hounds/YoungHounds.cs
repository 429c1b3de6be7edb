/*
 * Sets two young hounds beside a fight and prepares the leaps that end them. InReserve makes the
 * bodies, which stay inactive at first. Join then lays out a spot for each side, gives both to the
 * fire, lets the sidekick fill the battle's two minions, and adds to each the leap and the death
 * of its side. The hero's answers are added last, on the battle itself. Places are found by the
 * names of the spots' children, so names and paths have to be changed together.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameplaysManager;

namespace Content.Skae;

/// <summary>Young hounds at the sides of a fight. Each keeps one side of the hero under fire.</summary>
public static class YoungHounds
{
    /// <summary>
    /// Scales the body alone. Mouth hangs on the spot and not on the body, so another size calls
    /// for another place of the mouth.
    /// </summary>
    const float Size = 1.12f;
    /// <summary>From one who leaps to the hero who waits for him.</summary>
    const float Leap = 3.2f;

    public static readonly Sculpt Figure = new("young-hound", cell: 0.018f, triangles: 2600, new Cinderhound(Flame.Hot) { Chimneys = 0.45f }.Describe);

    static Sidekick Sidekick => new(Character.ID.HellHound)
    {
        Attack = YoungMoves.Cough, Waits = YoungMoves.Stalk, Hit = YoungMoves.Hit, Enters = YoungMoves.Enter, Flees = YoungMoves.Flee, Voice = HoundCries.Voice,
    };

    /// <summary>A body for each side. A world needs them once for all its fights.</summary>
    public static (SceneObject Left, SceneObject Right) InReserve() => (Body("hound_left"), Body("hound_right"));

    public static void Join(Battlefield field, BattleData battle)
    {
        // The left spot has side 1 and the right one -1, which turns its Way and its cameras to
        // the other side. Each spot looks towards the middle, where at is zero.
        battle.minionLeftPos = field.Place(Spot("minionLeftPos", new(-3.2f, 0, 4.2f), side: 1));
        battle.minionRightPos = field.Place(Spot("minionRightPos", new(2, 0, 5.4f), side: -1));
        Fire.Join(field, battle, battle.minionLeftPos.Child("Mouth"), battle.minionRightPos.Child("Mouth"));
        // Has to come before the two lines below, which take minionLeft and minionRight as already
        // there.
        Sidekick.Join(battle, MinionPool.MinionType.TypeA);
        battle.minionLeft!.Add(Leaps(battle.minionLeftPos, YoungMoves.Pounce, YoungMoves.TumblesOver));
        battle.minionRight!.Add(Leaps(battle.minionRightPos, YoungMoves.Pounce.Mirrored, YoungMoves.ThrownBack));
        battle.Owner.Add(new KillQteCamera());
        // Answers have to match the deaths given above: Underneath goes with TumblesOver on the
        // left, Sidestep with ThrownBack on the right.
        battle.Owner.Add(new PlayerHellHoundQteLogic
        {
            gameplayType = GameplayTypes.KillQTE, leftPos = battle.minionLeftPos.Child("Way/Hero"), rightPos = battle.minionRightPos.Child("Way/Hero"),
            hitData = Defence.Fall, playerLeftAttackData = Finishing.Underneath.Data, playerRightAttackData = Finishing.Sidestep.Data,
        });
    }

    static SceneObject Body(string name)
    {
        var body = new SceneObject(name, active: false, scale: new(Size))
        {
            new ModelView(Figure) { SharedMaterial = Coals.Skin },
            new Animator { States = new AnimatorStates().With(YoungMoves.All) },
            new Snarl(), new RunsOffInSmoke(),
        };
        // Light and warnings are put on a body that already has its model and its animator. Cough
        // is the one move that gets a warning here.
        Coals.Light(body, Flame.Hot);
        body.Add(Warnings.On(body, Cinderhound.Measures, [YoungMoves.Cough]));
        return body;
    }

    // He leaps past his chief, who is then seen far behind them.
    static SceneObject Spot(string name, Vector3 at, float side) => new(name, at, yaw: Angles.Of(Angles.Look(-at)).Y)
    {
        new SceneObject("Mouth", at: new(0, 0.95f, 1.35f)),
        new SceneObject("Way", yaw: side * YoungMoves.Aside)
        {
            new SceneObject("Hero", at: new(0, 0, Leap), yaw: 180),
            View("Leap", from: new(side * 4.1f, 1.1f, Leap + 0.5f), to: new(side * -0.3f, 1.35f, 1.8f)),
            View("Kill", from: new(side * 4.3f, 0.75f, 0.9f), to: new(0, 1.5f, Leap - 1.1f)),
            View("Miss", from: new(side * 4, 1.1f, Leap + 1.9f), to: new(0, 0.85f, Leap + 0.4f)),
        },
    };

    /// <summary>
    /// The three cameras are children of the spot's Way, so they turn with the direction of the
    /// leap.
    /// </summary>
    static HellHoundQteLogic Leaps(SceneObject spot, Blow leap, Act death) => new()
    {
        gameplayType = GameplayTypes.KillQTE, minionQteAttack = leap, minionQteDeath = death,
        killCamTr = spot.Child("Way/Leap"), killCamFinishTr = spot.Child("Way/Kill"), killCamFailedTr = spot.Child("Way/Miss"),
    };
}
