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
    const float WayBack = 0.85f;

    readonly Push beastPush = new(), heroPush = new();
    CameraManager? cameraManager;
    BattleData? currentBattleData;
    int lockTargetAndSourceMovements;

    public FightCamera() => (gameplayType, Enabled) = (GameplaysManager.GameplayTypes.Fight, false);

    public void OnMoveTargetAndSource(Vector3 targetOffset, Vector3 sourceOffset, EasingTypes easeType, float duration) =>
        Move(beastPush, currentBattleData.OrNone()?.mainBeastGO, targetOffset, sourceOffset, easeType, duration);

    public void OnMoveTargetAndSourcePlayer(Vector3 targetOffset, Vector3 sourceOffset, EasingTypes easeType, float duration) =>
        Move(heroPush, GameManager.Instance?.playerGO, targetOffset, sourceOffset, easeType, duration);

    public void OnResetTargetSource(EasingTypes easeType, float duration) => OnMoveTargetAndSource(default, default, easeType, duration);
    public void OnResetPlayerTargetSource(EasingTypes easeType, float duration) => OnMoveTargetAndSourcePlayer(default, default, easeType, duration);

    /// <summary>Nobody pushes the camera until whoever locked it lets it go.</summary>
    public void LockTargetAndSourceMovements() => lockTargetAndSourceMovements++;

    public void UnlockTargetAndSourceMovements()
    {
        if (--lockTargetAndSourceMovements > 0) return;
        lockTargetAndSourceMovements = 0;
        OnResetPlayerTargetSource(EasingTypes.EaseOutCubic, WayBack);
        OnResetTargetSource(EasingTypes.EaseOutCubic, WayBack);
    }

    public void ForceUnlockTargetAndSourceMovements()
    {
        lockTargetAndSourceMovements = 0;
        OnResetPlayerTargetSource(EasingTypes.Lerp, WayBack);
    }

    protected override void WhenCreated() => cameraManager = Get<CameraManager>();

    protected override void WhenEnabled()
    {
        beastPush.Stop();
        heroPush.Stop();
    }

    protected override void EachFrameLate()
    {
        if (currentBattleData.OrNone()?.CurrentSliceData is not { cameraSource: { } source, cameraTarget: { } target } slice || cameraManager == null) return;
        beastPush.Advance(cameraManager);
        heroPush.Advance(cameraManager);
        Owner.Position = source.Position + beastPush.Source + heroPush.Source + cameraManager.Noise;
        Owner.LookAt(target.Position + beastPush.Target + heroPush.Target + cameraManager.Noise);
        if (slice.cameraSkew != 0) Owner.Turn(Vector3.UnitZ, slice.cameraSkew);
    }

    void OnInitBattle(BattleData battle)
    {
        (currentBattleData, lockTargetAndSourceMovements) = (battle, 0);
        if (GameAudioManager.Instance is not { TempMusicPlaying: false } music) return;
        if (battle.music != "") music.prevOffset = music.CurrentMusicOffset();
        music.StopMusic();
        if (battle.music != "") music.PlayMusic(battle.music, battle.musicVolume, 0);
    }

    void Move(Push push, SceneObject? seenFrom, Vector3 target, Vector3 source, EasingTypes easeType, float duration)
    {
        if (lockTargetAndSourceMovements > 0 || !seenFrom.IsAlive()) return;
        push.Begin(seenFrom.DirectionToWorld(target), seenFrom.DirectionToWorld(source), easeType, duration);
    }

    /// <summary>How far somebody has pushed the camera, and where he is pushing it to.</summary>
    sealed class Push
    {
        Vector3 targetFrom, sourceFrom, targetTo, sourceTo;
        EasingTypes easing;
        float startTime = -1, duration;

        public Vector3 Target { get; private set; }
        public Vector3 Source { get; private set; }

        public void Begin(Vector3 target, Vector3 source, EasingTypes easing, float duration)
        {
            (targetFrom, sourceFrom, targetTo, sourceTo) = (Target, Source, target, source);
            (this.easing, this.duration, startTime) = (easing, duration, TimeManager.time);
        }

        public void Advance(CameraManager manager)
        {
            if (startTime < 0) return;
            var part = manager.GetEasingValue(easing, startTime, duration);
            (Target, Source) = (Vector3.Lerp(targetFrom, targetTo, part), Vector3.Lerp(sourceFrom, sourceTo, part));
            if (part >= 1) startTime = -1;
        }

        public void Stop() => (Target, Source, startTime) = (default, default, -1);
    }
}
