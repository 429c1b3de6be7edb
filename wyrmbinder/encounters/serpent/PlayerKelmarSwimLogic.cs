using System.Numerics;
using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.FightFeedback;

namespace Wyrmbinder;

/// <summary>The hero swims for his life, and every tap is a stroke. Each bite hurts, but fear makes him faster for good.</summary>
/// <remarks>
/// It stands on the battle, in mode Pump, beside a <see cref="PumpCamera"/>; the beast has a <see cref="KelmarSwimLogic"/>, and
/// the scene an <see cref="Ocean"/>. The cut-scene that leads here puts the hero on the start mark.
/// </remarks>
public sealed class PlayerKelmarSwimLogic : PlayerTappingLogic
{
    const float yOffset = 0.1f, TopSpeed = 1.65f, Arrived = 2;
    const int BiteDamage = 30;

    /// <summary>Some 18 metres apart. He begins by looking the way that the first one does.</summary>
    public SceneObject swimStartPosition = null!, swimEndPosition = null!;
    /// <summary>Two loops: a left stroke that lands half way and a right one at the end; and treading water.</summary>
    public MoveData playerPumpLoopData = null!, playerPumpIdleData = null!;
    /// <summary>It must not finish to idle, or he never strokes again.</summary>
    public MoveData playerSwimHitData = null!;
    public float minAnimSpeed = 0.8f, maxAnimSpeed = 1.8f;
    public Cutscene finishCutscene = null!;
    public Particles leftSwimFX = null!, rightSwimFX = null!;

    Animator body = null!;
    float pumpSpeed, minSpeed, currentOceanY;
    bool midCamDone, finishCamDone, splashLeft, splashRight, isUnarmed;

    static Ocean Sea => Ocean.Instance.Needed();
    Vector3 Course =>
        ((swimEndPosition.Position - swimStartPosition.Position) with { Y = 0 }).NormalizeRetMag(out var way) > 0 ? way : Hero.Forward;
    float SwimHeight => yOffset + Sea.GetWaterHeightAtLocation(Hero.Position.X, Hero.Position.Z);

    // What the cut-scenes of the sea fight say, in any mode.

    public void OnStartPump()
    {
        Log.Info("start pump");
        Swim(playerPumpLoopData, pace: 1.2f, Messages.OnPump);
        splashLeft = splashRight = false;
    }

    public void OnPumpIdle() => Swim(playerPumpIdleData, pace: 0.75f, Messages.OnPumpIdle);
    // Some hunts begin on the shore, without a boat.
    public void OnActivateFollowBoat() => Get<PlayerFollowBoat>()?.Enabled = true;
    public void OnActivateOcean() => Sea.Owner.SetActive(true);
    public void OnDisableOcean() => Sea.Owner.SetActive(false);
    public void OnRemoveEquipment() => ShowArms(false);

    /// <summary>With that the battle counts as completed.</summary>
    public void OnGiveBackEquipment()
    {
        ShowArms(true);
        GameplaysManager.Instance.completedBattle = true;
    }

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        OnActivateOcean();
        Get<PlayerFollowBoat>()?.Enabled = false;
        (body, currentOceanY) = (Hero.GetBelow<Animator>().Needed(), SwimHeight);
        (Hero.Position, Hero.Rotation) = (Hero.Position with { Y = currentOceanY }, swimStartPosition.Rotation);
        (minSpeed, pumpSpeed, midCamDone, finishCamDone) = (0.4f, 0, false, false);
        leftSwimFX.Owner.SetActive(true);
        rightSwimFX.Owner.SetActive(true);
        AskForTaps();
        OnStartPump();
    }

    protected override void Tap()
    {
        pumpSpeed = Math.Min(pumpSpeed + 0.14f, 1);
        Shake(ShakeTypes.Random, 0.1f, 0.2f, smoothEnd: 0);
    }

    protected override void EachFrame()
    {
        var seconds = TimeManager.deltaTime;
        currentOceanY = float.Lerp(currentOceanY, SwimHeight, Math.Min(4 * seconds, 1));
        Hero.Position = Hero.Position with { Y = currentOceanY };
        if (Fighter.IsDead) return;

        var toGoal = (swimEndPosition.Position - Hero.Position) with { Y = 0 };
        FilmApproach(toGoal.Length());
        // Who began beside the course has arrived when he is level with the goal.
        if (toGoal.Length() < Arrived || Vector3.Dot(toGoal, Course) < 0)
        {
            CutscenesManager.Instance.PlayCutscene(finishCutscene);
            return;
        }
        Hero.Position += Course * (Math.Max(minSpeed, pumpSpeed) * TopSpeed * seconds);
        Hero.LookAt(Hero.Position + Course);
        pumpSpeed = Math.Max(pumpSpeed - 0.4f * seconds, 0);
        Hero.Send(Messages.OnForceAnimSpeed, float.Lerp(minAnimSpeed, maxAnimSpeed, pumpSpeed));
        SplashInTime();
    }

    void OnSwimHit()
    {
        Fighter.CurrentMove = playerSwimHitData;
        Hero.Send(Messages.OnSpecialOne, required: true);
        Hero.Send(Messages.OnHealthDamage, BiteDamage, required: true);
        Shake(ShakeTypes.Random, 0.4f, 0.36f);
        Hero.Send(Messages.PlayHitSuffer);
        EffectsManager.Instance.OnHitFlash();
        minSpeed += 0.24f;
        if (Fighter.IsDead) StopAsking();
    }

    protected override void OnSpecialOneFinished()
    {
        if (!Enabled) return;
        if (Fighter.IsDead) OnPumpIdle();
        else OnStartPump();
    }

    void OnNotifyPlayerRevive()
    {
        if (!Enabled) return;
        AskForTaps();
        OnStartPump();
        Tap();
    }

    void OnRespawnBattle()
    {
        OnDisableOcean();
        // Who gives up in the water never comes to the cut-scene that arms him again.
        if (isUnarmed) ShowArms(true);
    }

    void Swim(MoveData? move, float pace, Message command)
    {
        Fighter.CurrentMove = move;
        Hero.Send(Messages.OnForceAnimSpeed, pace, required: true);
        Hero.Send(command, required: true);
    }

    void ShowArms(bool visible)
    {
        isUnarmed = !visible;
        if (WorldGame.IfWorld is not { Player: var hero }) return;
        hero.Sword.SetActive(visible);
        hero.Shield.SetActive(visible);
    }

    // The camera swings round to show what is behind him, and then to his side.
    void FilmApproach(float metresLeft)
    {
        if (metresLeft < 12 && !midCamDone) Film(target: new(0, 0.3f, 0), source: new(1.5f, 0.55f, 3.65f), out midCamDone);
        if (metresLeft < 6 && !finishCamDone) Film(target: new(0, 0.3f, -0.11f), source: new(5.49f, 0.91f, -0.27f), out finishCamDone);
    }

    void Film(Vector3 target, Vector3 source, out bool isDone)
    {
        Need<PumpCamera>().OnMoveTargetAndSource(target, source, EasingTypes.EaseInOutQuad, 2);
        isDone = true;
    }

    void SplashInTime()
    {
        var stroke = RNXMath.Frac(body.Current.Progress);
        // The left hand waits for the next stroke, or both would splash in every frame of this one's end.
        if (stroke < 0.5f) splashLeft = splashRight = false;
        if (stroke >= 0.5f && !splashLeft) Splash(leftSwimFX, side: -1, out splashLeft);
        if (stroke >= 0.97f && !splashRight) Splash(rightSwimFX, side: 1, out splashRight);
    }

    void Splash(Particles drops, float side, out bool isDone)
    {
        drops.Owner.Position = Hero.Position + 0.65f * side * Hero.Right;
        drops.Play();
        Sounds.PlaySoundRange("water_splash", 8);
        isDone = true;
    }
}
