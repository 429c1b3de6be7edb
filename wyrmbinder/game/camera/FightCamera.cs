/*
 * Films a duel by adding two CameraPush offsets and the shake noise to the slice's source and
 * target places. OnInitBattle supplies the battle; requests start pushes through Move, and
 * EachFrameLate advances and applies them. A lock count makes Move drop new pushes, while one
 * already running still finishes. The last unlock sends both offsets home, so locks and unlocks
 * must come in pairs.
 */
using System.Numerics;
using Engine;
using static Wyrmbinder.CameraManager;

namespace Wyrmbinder;

/// <summary>
/// Films a duel from the place that its slice names. Beast and hero push it around: each has an offset of his own, so that
/// the player feels a lunge and a step aside.
/// </summary>
[Order(100)]
public sealed class FightCamera : CameraType
{
    const float WayBack = 0.85f, AboveGround = 0.6f;

    readonly CameraPush beastPush = new(), heroPush = new();
    CameraManager cameraManager = null!;
    BattleData? currentBattleData;
    int lockTargetAndSourceMovements;

    public FightCamera() => (gameplayType, Enabled) = (GameplaysManager.GameplayTypes.Fight, false);

    public void OnMoveTargetAndSource(Vector3 targetOffset, Vector3 sourceOffset, EasingTypes easeType, float duration) =>
        Move(beastPush, currentBattleData.OrNone()?.mainBeastGO, targetOffset, sourceOffset, easeType, duration);

    public void OnMoveTargetAndSourcePlayer(Vector3 targetOffset, Vector3 sourceOffset, EasingTypes easeType, float duration) =>
        Move(heroPush, GameManager.Instance.playerGO, targetOffset, sourceOffset, easeType, duration);

    public void OnResetTargetSource(EasingTypes easeType, float duration) => OnMoveTargetAndSource(default, default, easeType, duration);
    public void OnResetPlayerTargetSource(EasingTypes easeType, float duration) =>
        OnMoveTargetAndSourcePlayer(default, default, easeType, duration);

    /// <summary>Nobody pushes the camera until whoever locked it lets it go.</summary>
    public void LockTargetAndSourceMovements() => lockTargetAndSourceMovements++;

    public void UnlockTargetAndSourceMovements()
    {
        if (--lockTargetAndSourceMovements > 0) return;
        // An unlock without a lock leaves -1. It is put back to 0, or the next lock would only
        // reach 0 and hold nothing.
        lockTargetAndSourceMovements = 0;
        OnResetPlayerTargetSource(EasingTypes.EaseOutCubic, WayBack);
        OnResetTargetSource(EasingTypes.EaseOutCubic, WayBack);
    }

    public void ForceUnlockTargetAndSourceMovements()
    {
        lockTargetAndSourceMovements = 0;
        // Only the hero's offset goes home. The beast's stays, and BeastFightLogic starts a new
        // push for it right after this call.
        OnResetPlayerTargetSource(EasingTypes.Lerp, WayBack);
    }

    protected override void WhenCreated() => cameraManager = Need<CameraManager>();

    protected override void WhenEnabled()
    {
        // Offsets left from an earlier fight would otherwise shift the first picture.
        beastPush.Stop();
        heroPush.Stop();
    }

    protected override void EachFrameLate()
    {
        if (currentBattleData.OrNone()?.CurrentSliceData is not { cameraSource: { } source, cameraTarget: { } target } slice) return;
        beastPush.Advance(cameraManager);
        heroPush.Advance(cameraManager);
        // With the place at height 2 and ground at 1.7, the ray runs from 3 down to 1.4, meets the
        // ground and lifts the camera to 2.3. The target gets the same noise, so that a shake
        // shifts the picture rather than turning it.
        Owner.Position = AboveTheGround(source.Position + beastPush.Source + heroPush.Source + cameraManager.Noise);
        Owner.LookAt(target.Position + beastPush.Target + heroPush.Target + cameraManager.Noise);
        if (slice.cameraSkew != 0) Owner.Turn(Vector3.UnitZ, slice.cameraSkew);
    }

    /// <summary>However low somebody pushes it: behind the hero the ground may rise.</summary>
    static Vector3 AboveTheGround(Vector3 place) =>
        Physics.Ray(place + Vector3.UnitY, -Vector3.UnitY, 1 + AboveGround, Layers.Mask(WorldCamera.GroundLayer)) is { Point: var ground }
            ? ground + AboveGround * Vector3.UnitY : place;

    void OnInitBattle(BattleData battle)
    {
        (currentBattleData, lockTargetAndSourceMovements) = (battle, 0);
        var music = GameAudioManager.Instance;
        if (music.TempMusicPlaying) return;
        // The offset has to be read before StopMusic. A battle without music stops what plays and
        // starts nothing.
        if (battle.music != "") music.prevOffset = music.CurrentMusicOffset();
        music.StopMusic();
        if (battle.music != "") music.PlayMusic(battle.music, battle.musicVolume, 0);
    }

    void Move(CameraPush push, SceneObject? seenFrom, Vector3 target, Vector3 source, EasingTypes easeType, float duration)
    {
        if (lockTargetAndSourceMovements > 0 || !seenFrom.IsAlive()) return;
        // Turned into world directions once, at the start: if the fighter turns during the push,
        // its goal does not.
        push.Begin(seenFrom.DirectionToWorld(target), seenFrom.DirectionToWorld(source), easeType, duration);
    }
}
