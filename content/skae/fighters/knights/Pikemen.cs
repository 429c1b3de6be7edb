using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameplaysManager;

namespace Content.Skae;

/// <summary>The rank and file, at the sides of a knight. They throw spears, and end by sweeping at a head that isn't there any more.</summary>
public static class Pikemen
{
    const float Size = 1.04f;
    /// <summary>From one of them to the hero who finishes him: a spear's length, and a sword's.</summary>
    const float Apart = 1.95f;

    static readonly Armour armour = new() { Girth = 0.9f };
    static readonly Measures measures = EternalKnight.Measures with { Fist = KnightArms.SpearsPoint };

    public static readonly Sculpt Figure = new("eternal-pikeman", cell: 0.016f, triangles: 3200, s =>
    {
        armour.Describe(s);
        KettleHat(s);
    });

    static Sidekick Sidekick => new(Character.ID.EternalKnight)
    {
        Attack = SpearDrill.Throw, Waits = PikeMoves.Wait, Hit = PikeMoves.Hit, Enters = PikeMoves.Enter, Flees = PikeMoves.Flee, Voice = KnightCries.Voice,
    };

    /// <summary>A body for each side. A world needs them once for all its fights.</summary>
    public static (SceneObject Left, SceneObject Right) InReserve() => (Body("pikeman_left"), Body("pikeman_right"));

    public static void Join(Battlefield field, BattleData battle)
    {
        battle.usePlayerProjectilesCollider = true;
        battle.minionLeftPos = field.Place(Spot("minionLeftPos", new(-3.4f, 0, 0.9f), side: 1, lookingAt: default));
        // He looks past the hero: towards him, his chief would be in the way.
        battle.minionRightPos = field.Place(Spot("minionRightPos", new(1.4f, 0, 5), side: -1, lookingAt: new(1.3f, 0, 0)));
        Sidekick.Join(battle, MinionPool.MinionType.TypeB);
        Arm(battle, battle.minionLeft!, battle.minionLeftPos, PikeMoves.SweepFromLeft, PikeMoves.FallsLeft);
        Arm(battle, battle.minionRight!, battle.minionRightPos, PikeMoves.SweepFromRight, PikeMoves.FallsRight);
        battle.Owner.Add(new KillQteCamera());
        battle.Owner.Add(new PlayerEternalQteLogic
        {
            gameplayType = GameplayTypes.KillQTE, hitData = Defence.Hit, leftPos = battle.minionLeftPos.Child("Hero"), rightPos = battle.minionRightPos.Child("Hero"),
            playerLeftDuckData = Weaving.DuckLeft, playerLeftAttackData = Weaving.RiseFromLeft, playerLeftReturnData = Weaving.BackFromLeft,
            playerRightDuckData = Weaving.DuckRight, playerRightAttackData = Weaving.RiseFromRight, playerRightReturnData = Weaving.BackFromRight,
            fightCameraSource = battle.slices[0].cameraSource, fightCameraTarget = battle.slices[0].cameraTarget,
        });
    }

    static SceneObject Body(string name)
    {
        var body = new SceneObject(name, active: false, scale: new(Size))
        {
            new ModelView(Figure),
            new Animator { States = new AnimatorStates().With(PikeMoves.All) },
        };
        body.Add(new MinionGfxHider { weaponToHide = KnightArms.Give(body, KnightArms.Spear) });
        body.Add(Warnings.On(body, measures, [SpearDrill.Throw]));
        return body;
    }

    /// <summary>Where one stands, and around it where the hero finishes him, and how that is filmed: over the hero's shoulder, then from the side.</summary>
    static SceneObject Spot(string name, Vector3 at, float side, Vector3 lookingAt) => new(name, at, yaw: Angles.Of(Angles.Look(lookingAt - at)).Y)
    {
        new SceneObject("Hero", at: new(0, 0, Apart), yaw: 180),
        View("Sweep", from: new(side * 2.3f, 1.75f, Apart + 2), to: new(side * 0.1f, 1.25f, 0.7f)),
        View("Under", from: new(side * 3.2f, 0.55f, 1.5f), to: new(0, 1.1f, 1.05f)),
        View("Kill", from: new(side * 3.1f, 0.8f, 1.3f), to: new(0, 1.15f, 0.7f)),
        View("Miss", from: new(side * 2.7f, 1.4f, -0.5f), to: new(0, 1.1f, Apart - 0.3f)),
    };

    static void Arm(BattleData battle, SceneObject pikeman, SceneObject spot, Blow sweep, Act death)
    {
        pikeman.Add(new EternalQteLogic
        {
            gameplayType = GameplayTypes.KillQTE, minionQteAttack = sweep, minionQteDeath = death,
            miniGameStartDelay = sweep.WindUp.Length + PikeMoves.ComesNear, miniGameDuration = 1.5f, slowTimeFactor = 0.075f,
            killCamTr = spot.Child("Sweep"), killCamSecondTr = spot.Child("Under"), killCamFinishTr = spot.Child("Kill"), killCamFailedTr = spot.Child("Miss"),
        });
        battle.Owner.Add(Spears.Throws(pikeman, from: new(0.25f, 1.7f, 0.5f)).Owner);
    }

    // Good against rain, and against arrows that come from above.
    static void KettleHat(Sculptor s)
    {
        s.Detail(0.014f, () =>
        {
            s.Ball("head", new(0, 1.83f, 0.01f), 0.165f, armour.Steel).Squashed(1, 0.85f, 1).Hard().Shining(0.5f);
            s.Box("head", new(0, 1.66f, 0), new(0.3f, 0.14f, 0.3f), 0, armour.OldSteel).Carving().Hard();
            s.Limb("head", new(0, 1.83f, 0.01f), new(0, 1.79f, 0.01f), 0.17f, 0.3f, armour.Steel).Squashed(1, 0.12f, 1).Hard().Shining(0.5f);
        });
        s.Detail(0.012f, () => s.Limb("head", new(0, 1.58f, -0.03f), new(0, 1.76f, -0.05f), 0.13f, 0.14f, armour.OldSteel).Hard().Shining(0.4f));
        Armour.Face(s, new(0, 1.65f, 0.08f), size: 1.15f);
    }
}
