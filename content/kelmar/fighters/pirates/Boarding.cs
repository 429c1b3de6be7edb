using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameplaysManager;

namespace Content.Kelmar;

/// <summary>How a deckhand ends: the hero runs, leaps, and hangs above him while the camera goes round the two. Then the sword comes down, or the boot goes up.</summary>
public static class Boarding
{
    /// <summary>Metres from the pirate: where the run begins, and where it ends in the air.</summary>
    const float RunsFrom = 5.4f, HangsAt = 2.3f;

    static readonly SceneObject slash = new("BoardingSlash", scale: new(1.5f)) { Slashes.Of(PlayerFightLogic.PlayerAttackTypes.UpDown) };

    public static void Join(BattleData battle)
    {
        // The camera needs all the room there is.
        var captain = new SceneObject("InSight") { new InSight { Body = battle.mainBeastGO!.Child("body")! } };
        battle.Owner.Add(captain);
        var (left, right) = (Stage(battle.minionLeft!, battle.minionLeftPos!, captain), Stage(battle.minionRight!, battle.minionRightPos!, captain));
        battle.Owner.Add(new PirateQteLogicPlayer
        {
            gameplayType = GameplayTypes.KillQTE,
            leftPos = left.Child("Hero"), rightPos = right.Child("Hero"), leftPosOnlyRot = left.Child("Run"), rightPosOnlyRot = right.Child("Run"),
            jumpAttackData = FlyingCut.RunUp, jumpAttackLoop = FlyingCut.Hang, jumpSuccessData = FlyingCut.Plunge, jumpFailedData = FlyingCut.Tumble,
        });
    }

    static SceneObject Stage(SceneObject pirate, SceneObject spot, SceneObject captain)
    {
        var (middle, slashes) = (new SceneObject("Middle", at: new(0, 1.5f, 1.9f)), new SceneObject("Slash", at: new(0, 0.2f, 1.5f), yaw: 180));
        var (blow, kick) = (new SceneObject("Blow", at: new(0, 1.2f, 0.3f)), new SceneObject("Boot", at: new(0, 1.35f, 1.75f)));
        // From over the pirate's shoulder; then it goes half way round the two, and stops at the hero's side.
        var (begin, swing) = (View("Begin", from: new(-1.6f, 0.7f, -1.9f), to: new(0.1f, 1.15f, 2.2f)), View("Swing", from: new(-2, 1, -3.1f), to: new(0, 1.5f, 1.9f)));
        var (hit, after) = (View("Hit", from: new(4.6f, 0.6f, 2.5f), to: new(0, 1.5f, 1.2f)), View("After", from: new(4.3f, 0.7f, 1.5f), to: new(0, 1, -0.2f)));
        var missed = View("Missed", from: new(4.6f, 1, 0.9f), to: new(0, 1.1f, 1.9f));
        pirate.Add(new PirateQteLogic
        {
            gameplayType = GameplayTypes.KillQTE, minionQteDeath = DeckhandMoves.Struck, minionQteKick = DeckhandMoves.KickAway, miniGameDuration = 1.7f,
            killCamBegin = begin, killCamTr = swing, lookAtPos = middle, killCamImpactStart = hit, killCamImpactEnd = after, killCamFailedBegin = missed,
            hitExplosionPos = blow, kickExplosionPos = kick, slashPos = slashes, slashFX = slash, gfxToHide = captain,
        });

        var stage = new SceneObject("Boarding")
        {
            new SceneObject("Run", at: new(0, 0, RunsFrom), yaw: 180), new SceneObject("Hero", at: new(0, 0, HangsAt), yaw: 180),
            middle, slashes, blow, kick, begin, swing, hit, after, missed,
        };
        spot.Add(stage);
        return stage;
    }

    /// <summary>Somebody is seen as long as this is on. His body goes on moving.</summary>
    sealed class InSight : Component
    {
        public required SceneObject Body;

        protected override void WhenEnabled() => Show(true);
        protected override void WhenDisabled() => Show(false);

        void Show(bool isSeen)
        {
            foreach (var view in Body.OrNone()?.GetAllBelow<ModelView>(inactiveToo: true) ?? []) view.Enabled = isSeen;
        }
    }
}
