using System.Numerics;
using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.FightFeedback;

namespace Wyrmbinder;

/// <summary>A great beast is finished by tapping the targets around it, the bubbles, while the ground rumbles.</summary>
public abstract class BubblesLogic : EncounterLogic
{
    /// <summary>Where it is filmed from. Bubbles stay where they appear on the screen, so the camera should be nearly there.</summary>
    public SceneObject killCamTr = null!;
    public EasingTypes easingType = EasingTypes.EaseInOutQuad;
    public float easingDuration = 0.6f;

    float nextShakeTime;

    /// <summary>The clock that it goes by.</summary>
    protected abstract float Now { get; }

    protected void TakeCamera()
    {
        nextShakeTime = Now;
        var camera = Battle.Need<SpamBubblesCamera>();
        camera.OnReset();
        camera.OnSetStartTransform(killCamTr, easingType, easingDuration);
    }

    protected override void EachFrame()
    {
        if (Now < nextShakeTime || Hero.IsDead) return;
        nextShakeTime = Now + 1;
        CameraManager.Instance.StartShake(ShakeTypes.Random, 0.065f, 1, 0.1f, 0.1f, shakeSource: false);
    }

    protected Vector3 Beside(float up, float right) => Owner.Position + Vector3.UnitY * up + Owner.Right * right;

    /// <summary>Sparks fly where the bubble was, whether a finger or a key has burst it.</summary>
    protected void Burst(UIButton bubble)
    {
        nextShakeTime = Now + 0.255f;
        Shake(ShakeTypes.Random, 0.12f, 0.25f, smoothStart: 0.1f);
        var (eye, flat) = (Camera.Main.Needed(), UIManager.Instance.UICamera.Needed());
        var place = eye.FromViewport(flat.ToViewport(bubble.Owner.Position) with { Z = eye.Near + 2.2f });
        Effects.AddCachedEffect(place, EffectsManager.Instance.FX_Hit01_small, 2, true);
    }

    protected static void Cleared()
    {
        TellPlayer("success", bad: false);
        EffectsManager.Instance.OnCriticalFlash();
    }

    protected void TimedOut()
    {
        HidePrompts();
        TellPlayer("too_late", bad: true);
        Sounds.PlaySound("leone1");
    }

    protected void HurtHero(int damage) => Battle.Owner.Send(Messages.OnFailed, damage, required: true);
}
