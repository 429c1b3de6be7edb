/*
 * Builds duels in which two goblins take the part of other minions, so that each kill event can be
 * played without its own world. Band does the common work: it takes Ulgrot's duel and replaces its
 * Adds step, which gives both minions and the hero their event logic. Each public duel passes Band
 * one factory for a minion's logic and one for the hero's, and the latter also adds the effects
 * and managers that the event needs. Flying, Mark and SpotOf make or find the objects to which
 * those parts point.
 */
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>Goblins play the minions of worlds that are still to come. Each duel shows the least that its event needs.</summary>
static class StandIns
{
    /// <summary>
    /// Minions and hero must carry the same mode, so Band sets it on both sides from here.
    /// </summary>
    const GameplayTypes Mode = GameplayTypes.KillQTE;

    /// <summary>
    /// One object shared by the fireball and both bombs; a change made to it in one duel would show
    /// in the others.
    /// </summary>
    static readonly AttackMoveData burn = new("burn") { correctEvade = Character.EvadeDirections.LeftOrRight };

    public static Duel Hounds => Band(static _ => new HellHoundQteLogic(), static battle =>
    {
        // The same fireball goes into the battle and into the list of the effects, so what the
        // event throws is already part of the scene.
        var fireball = Flying("Fireball", new SkaeFireball { startSpeed = 8, attackMoveData = burn });
        battle.Owner.Add(fireball);
        battle.Owner.Add(new SkaeEffects { HellHoundFireballs = [fireball] });
        // Marks are handed over as objects, so it does no harm that several bear one name. The
        // outer lanes draw together: a ball that starts at x = -3, z = 3 is aimed at x = -1, z =
        // 0.
        battle.Owner.Add(new HellHoundFireballsManager
        {
            startTrCenter = Mark(battle, "jaws", 0, 1, 3), startTrLeft = Mark(battle, "jaws", -3, 1, 3), startTrRight = Mark(battle, "jaws", 3, 1, 3),
            fireball_target_center = Mark(battle, "center", 0, 1, 0),
            fireball_target_left = Mark(battle, "left", -1, 1, 0), fireball_target_right = Mark(battle, "right", 1, 1, 0),
        });
        return new PlayerHellHoundQteLogic { playerLeftAttackData = Finishing.Leap.Data, playerRightAttackData = Finishing.Leap.Data };
    });

    // A cut of the duel reports its end, which is a second way to the kill.
    public static Duel Crabs => Band(static crab =>
    {
        crab.Add(new CrabMinionAttackFx());
        return new CrabQteLogic { miniGameStartDelay = 2 };
    }, static _ => new PlayerCrabQteLogic { playerLeftAttackData = Finishing.Jab.Data, playerRightAttackData = Cut });

    public static Duel Knights => Band(static _ => new EternalQteLogic { slowTimeFactor = 0.075f }, static battle => new PlayerEternalQteLogic
    {
        playerLeftDuckData = Finishing.Dash.Data, playerLeftAttackData = Finishing.Jab.Data, playerLeftReturnData = Finishing.Dash.Data,
        playerRightDuckData = Finishing.Dash.Data, playerRightAttackData = Cut, playerRightReturnData = Finishing.Dash.Data,
        fightCameraSource = battle.slices[0].cameraSource, fightCameraTarget = battle.slices[0].cameraTarget,
    });

    /// <summary>
    /// The minion's factory runs once for each pirate, so each has a mast and a slash of his own,
    /// while the bombs and their manager are made once for the battle.
    /// </summary>
    public static Duel Pirates => Band(static pirate =>
    {
        // SpotOf needs the pirate to be under his battle already, which holds here because Band
        // calls this while the battle is being furnished.
        var (spot, mast) = (SpotOf(pirate), new SceneObject("Mast"));
        spot.Add(mast);
        return new PirateQteLogic
        {
            minionQteKick = ThrowerMoves.Enter, gfxToHide = mast, lookAtPos = spot, slashPos = spot, slashFX = new("Slash"),
            killCamBegin = spot.Child("Miss")!, killCamImpactStart = spot.Child("Leap")!, killCamImpactEnd = spot.Child("Kill")!, killCamFailedBegin = spot.Child("Miss")!,
        };
    }, static battle =>
    {
        // The bombs are made first, as the effects refer to them and the "Bombs" object then takes
        // the effects and both bombs as its children.
        var bombs = new KelmarEffects
        {
            leftPirateBomb = Flying("leftPirateBomb", new PirateBomb { attackMoveData = burn }),
            rightPirateBomb = Flying("rightPirateBomb", new PirateBomb { attackMoveData = burn }),
        };
        battle.Owner.Add(new SceneObject("Bombs") { bombs, bombs.leftPirateBomb, bombs.rightPirateBomb });
        battle.Owner.Add(new PirateBombsManager
        {
            startTrLeft = Mark(battle, "hand", -3, 1, 3), startTrRight = Mark(battle, "hand", 3, 1, 3),
            bomb_left_target = Mark(battle, "lane", -1.2f, 0, 0), bomb_center_target = Mark(battle, "lane", 0, 0, 0), bomb_right_target = Mark(battle, "lane", 1.2f, 0, 0),
        });
        battle.Owner.Add(new PirateSwordScaler { swordMdl = Mark(battle, "Sword", 0, 0, 0) });
        return new PirateQteLogicPlayer
        {
            leftPosOnlyRot = battle.firstPlayerPos, rightPosOnlyRot = battle.firstPlayerPos,
            jumpAttackData = Finishing.Leap.Data, jumpAttackLoop = Swordplay.Stance.Data, jumpSuccessData = Finishing.Jab.Data, jumpFailedData = Finishing.Bowled.Data,
        };
    }, static () => new KillQteCameraPirates());

    /// <summary>
    /// Builds a whole fighter at each reading and keeps only the data of one attack, so two
    /// readings give data from two different fighters.
    /// </summary>
    static MoveData Cut => JoryFights.Create().Get<PlayerFightLogic>()!.attackLeftToRightData!;

    /// <summary>
    /// The factories are kept and run only when Adds is called, so a duel that is staged again gets
    /// new components. Without a camera factory, null is passed on.
    /// </summary>
    static Duel Band(Func<SceneObject, KillQteLogic> minionsSide, Func<BattleData, PlayerKillQteLogic> herosSide, Func<KillQteCamera>? camera = null) => Ulgrot.Duel with
    {
        Adds = (field, battle) =>
        {
            // Comes before the loop, which looks up the children Leap, Kill and Miss at each
            // minion's place, and Hero after it.
            Throwers.TakePlaces(field, battle, camera?.Invoke());
            foreach (var minion in (SceneObject[])[battle.minionLeft!, battle.minionRight!])
            {
                // The factory runs first and the common values are written over its result, so a
                // factory that set one of these six fields would lose its value. The logic joins
                // the minion only when it is complete.
                var logic = minionsSide(minion);
                (logic.gameplayType, logic.minionQteAttack, logic.minionQteDeath) = (Mode, ThrowerMoves.Pounce, LastDagger.Struck);
                (logic.killCamTr, logic.killCamFinishTr, logic.killCamFailedTr) = (SpotOf(minion).Child("Leap"), SpotOf(minion).Child("Kill"), SpotOf(minion).Child("Miss"));
                minion.Add(logic);
            }
            // Made after both minions have their logic, and like theirs filled in before it is
            // added.
            var hero = herosSide(battle);
            (hero.gameplayType, hero.hitData) = (Mode, Defence.Hit);
            (hero.leftPos, hero.rightPos) = (battle.minionLeftPos!.Child("Hero"), battle.minionRightPos!.Child("Hero"));
            battle.Owner.Add(hero);
        },
    };

    /// <summary>
    /// The battle is read from the minion's parent, so a minion without one throws. Whatever is not
    /// the left minion gets the right place, even an object that is neither. The "is var" only
    /// gives the battle a name and always matches.
    /// </summary>
    static SceneObject SpotOf(SceneObject minion) =>
        minion.Parent!.Get<BattleData>() is var battle && minion == battle!.minionLeft ? battle.minionLeftPos! : battle!.minionRightPos!;

    /// <summary>
    /// Inactive until the event sends it off. The small trigger sphere reports a touch instead of
    /// pushing what it meets.
    /// </summary>
    static SceneObject Flying(string name, Component thing) =>
        new(name, active: false, layer: Layers.Volumes) { new RigidBody(), new SphereCollider { Radius = 0.2f, IsTrigger = true }, thing };

    static SceneObject Mark(BattleData battle, string name, float x, float y, float z)
    {
        var mark = new SceneObject(name, at: new(x, y, z));
        battle.positionsContainer!.Add(mark);
        return mark;
    }
}
