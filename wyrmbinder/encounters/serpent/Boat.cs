using System.Numerics;
using Engine;
using static Wyrmbinder.PlayerFightLogic;

namespace Wyrmbinder;

/// <summary>The boat of the sea fight rides the waves and rocks. A blow throws it into a roll that dies down in a few swings.</summary>
/// <remarks>
/// It is a child of the battle, with its bow along z and its deck 0.18 above its origin. To feel the blows it is the
/// <see cref="BeastFightLogic.levelObj"/> of the beast; for those of minions it is, or lies below, the object tagged "Level".
/// </remarks>
public sealed class Boat : Component
{
    public enum RollStartDir { left, right, none }

    const float baseRoll = 3, baseRollSmoothTime = 1.2f, StrongRoll = 9, strongEasingDuration = 0.5f, toNormalDuration = 6;

    /// <summary>The splash of a blow.</summary>
    public Particles boatBigEffectFront = null!, boatBigEffectBack = null!;
    /// <summary>Waves that slap the hull.</summary>
    public Particles boatSmallEffectFront = null!, boatSmallEffectBack = null!;
    /// <summary>The wreck, which is no child of the boat. Its animator has a state "Destroy".</summary>
    public SceneObject boatBrokenGO = null!;

    Quaternion baseRotation;
    float rollTo, startRoll, rollStartTime, easingDuration, currentOceanY;
    float toNormalRollStartTime = -1, nextSmallBoatEffectTime = -1;

    /// <summary>In degrees.</summary>
    public float Roll { get; private set; }
    /// <summary>Wrecked.</summary>
    public new bool IsDestroyed { get; private set; }

    static float Now => TimeManager.time;

    // In the second slice the serpent comes from the other end.
    bool IsAttackedAstern => Owner.GetAbove<BattleData>().Needed().CurrentSliceIdx == 2;

    public void OnStartRoll()
    {
        (nextSmallBoatEffectTime, toNormalRollStartTime, easingDuration) = (Now, -1, 1.25f);
        SwingTo(baseRoll);
    }

    public void OnStartRollStrong(RollStartDir side)
    {
        var isRight = side == RollStartDir.none ? Chance.Range(0, 2) == 0 : side == RollStartDir.right;
        SwingTo(isRight ? -StrongRoll : StrongRoll);
        (easingDuration, toNormalRollStartTime) = (strongEasingDuration, Now + 0.5f);
        (IsAttackedAstern ? boatBigEffectBack : boatBigEffectFront).Play();
        GameAudioManager.Instance.PlaySoundRange("water_hit", 3);
    }

    public void OnDestroyBoat()
    {
        Owner.SetActive(false);
        boatBrokenGO.SetActive(true);
        boatBrokenGO.GetBelow<Animator>().Needed().Play("Destroy", 0);
        IsDestroyed = true;
    }

    protected override void WhenCreated() => baseRotation = Owner.LocalRotation;

    protected override void WhenEnabled()
    {
        IsDestroyed = false;
        boatBrokenGO.SetActive(false);
        OnStartRoll();
    }

    protected override void EachFrame()
    {
        if (Ocean.Instance is not { } sea) return;
        // A boat that waits for its battle is not heard all over the world.
        if (sea.IsOn && nextSmallBoatEffectTime.IsDue()) UpdateSmallBoatEffect();
        var at = Owner.Position;
        currentOceanY = float.Lerp(currentOceanY, sea.GetWaterHeightAtLocation(at.X, at.Z), Math.Min(4 * TimeManager.deltaTime, 1));
        Owner.Position = at with { Y = currentOceanY };
        Rock();
        Owner.LocalRotation = baseRotation * Angles.About(Vector3.UnitZ, Roll);
    }

    void OnBeastGroundHit() => OnStartRollStrong(RollStartDir.none);

    void OnPlayerHit(HitDirections direction)
    {
        switch (direction)
        {
            case HitDirections.CenterCenter: OnStartRollStrong(RollStartDir.none); break;
            case HitDirections.CenterLeft or HitDirections.LeftLeft: OnStartRollStrong(RollStartDir.left); break;
            case HitDirections.CenterRight or HitDirections.RightRight: OnStartRollStrong(RollStartDir.right); break;
        }
    }

    // Each swing is two degrees less than the last and a little slower, down to the gentle rocking.
    void Rock()
    {
        var swung = Math.Min(Now - rollStartTime, easingDuration);
        Roll = RNXEasing.EaseInOutQuad(swung, startRoll, rollTo - startRoll, easingDuration);
        if (swung >= easingDuration) SwingTo(MathF.CopySign(Math.Max(Math.Abs(rollTo) - 2, baseRoll), -rollTo));
        if (toNormalRollStartTime < 0) return;
        var calmed = Math.Clamp((Now - toNormalRollStartTime) / toNormalDuration, 0, 1);
        easingDuration = float.Lerp(strongEasingDuration, baseRollSmoothTime, calmed);
        if (calmed < 1) return;
        Log.Info($"finish {easingDuration} roll {rollTo}");
        toNormalRollStartTime = -1;
    }

    void SwingTo(float degrees) => (startRoll, rollTo, rollStartTime) = (Roll, degrees, Now);

    void UpdateSmallBoatEffect()
    {
        (IsAttackedAstern ? boatSmallEffectFront : boatSmallEffectBack).Play();
        nextSmallBoatEffectTime = Now + 1.05f + Chance.Range(0, 2.5f);
        GameAudioManager.Instance.PlaySoundRange("water_splash", 8, volume: 0.3f + Chance.Range(0, 0.61f));
    }
}
