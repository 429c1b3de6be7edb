using System.Numerics;
using Engine;
using static Wyrmbinder.Character;
using static Wyrmbinder.PlayerFightLogic;

namespace Wyrmbinder;

/// <summary>
/// A blow, of the hero or of a beast: it is wound up, struck and drawn back. Times of the strike count from 0 at its
/// start to 1 at its end, all others are seconds.
/// </summary>
public sealed class AttackMoveData(string name) : MoveData(name, MoveTypes.Attack)
{
    /// <summary>Without it the blow is struck at once.</summary>
    public string chargeAnim { get; init => (field, ChargeAnimInt) = (value, HashOf(value)); } = "";
    public string attackAnim { get; init => (field, AttackAnimInt) = (value, HashOf(value)); } = "";
    /// <summary>Without it another blow follows straight from this one.</summary>
    public string attackReturnAnim { get; init => (field, AttackReturnAnimInt) = (value, HashOf(value)); } = "";
    public string beingBlockedAnim { get; init => (field, BeingBlockedAnimInt) = (value, HashOf(value)); } = "";

    public int ChargeAnimInt { get; private init; }
    public int AttackAnimInt { get; private init; }
    public int AttackReturnAnimInt { get; private init; }
    public int BeingBlockedAnimInt { get; private init; }

    public float chargeSpeed { get; init; } = 1;
    public float attackSpeed { get; init; } = 1;
    public float returnSpeed { get; init; } = 1;
    public float beingBlockedSpeed { get; init; } = 1;
    public bool crossFadeCharge { get; init; } = true;
    /// <summary>Struck with the other side.</summary>
    public bool isReverse { get; init; }
    public bool isSecondPartOfCombo { get; init; }

    /// <summary>The last moment of warning: between the wind-up and the strike.</summary>
    public float chargeWaitTime { get; init; }
    /// <summary>How long the attacker stands there after a miss. That is when he can be hit.</summary>
    public float whiffLockTime { get; init; }
    /// <summary>The weight of a hit: for so long nothing of the attacker moves.</summary>
    public float hitLockTime { get; init; }
    public float blockLockTime { get; init; }
    /// <summary>When something leaves the hand during the strike, and when the hand takes the next; below 0 for never.</summary>
    public float throwTime { get; init; } = -1;
    public float ammoReloadTime { get; init; } = -1;
    /// <summary>A message to the fighter himself during the wind-up.</summary>
    public string callbackForCharge { get; init; } = "";
    public float callbackForChargeDelay { get; init; }

    /// <summary>
    /// When the strike reaches the hero. In the zone Center it hits whoever does not evade; in the zone Left or Right only
    /// who evades to that side.
    /// </summary>
    public float firstHitMinTime { get; init; }
    public float firstHitMaxTime { get; init; }
    public EvadeDirections firstHitZone { get; init; } = EvadeDirections.Center;
    public float secondHitMinTime { get; init; }
    public float secondHitMaxTime { get; init; }
    public EvadeDirections secondHitZone { get; init; } = EvadeDirections.None;
    /// <summary>Both times together are one long blow.</summary>
    public bool singleLongMove { get; init; }
    /// <summary>None means that only the shield helps.</summary>
    public EvadeDirections correctEvade { get; init; } = EvadeDirections.None;
    /// <summary>Who evades within these times wears the beast out, towards its stun; below 0 for never.</summary>
    public float rallentyMinCheckTime { get; init; } = -1;
    public float rallentyMaxCheckTime { get; init; } = -1;
    /// <summary>A shield is met so much earlier than a body.</summary>
    public float beingBlockedAnticipation { get; init; }

    public HitTypes hitType { get; init; }
    public HitDirections hitDirection { get; init; }
    /// <summary>For the hero's own blows: the swipe that strikes it.</summary>
    public PlayerAttackTypes playerAttackType { get; init; }
    public int shieldDamage { get; init; }

    /// <summary>Where the fight camera goes from its place: during the wind-up, the strike, and back.</summary>
    public bool lockCamera { get; init; }
    public Vector3 targetOffset { get; init; }
    public Vector3 sourceOffset { get; init; }
    public float interpDuration { get; init; } = 0.5f;
    public Vector3 targetOffsetAttack { get; init; }
    public Vector3 sourceOffsetAttack { get; init; }
    public float interpDurationAttack { get; init; } = 0.8f;
    public float interpDurationReturn { get; init; } = 0.85f;
    public Vector3 sourceOffsetHeavyHit { get; init; } = new(0, -0.05f, -0.65f);

    /// <summary>How the ground shakes when the blow meets it instead of the hero.</summary>
    public CameraManager.ShakeTypes shakeType { get; init; } = CameraManager.ShakeTypes.None;
    public float shakeIntensity { get; init; }
    public float shakeDuration { get; init; }
    public float shakeSmoothStart { get; init; }
    public float shakeSmoothEnd { get; init; }

    /// <summary>The trace that a blade leaves, and what flies up where the blow meets the ground.</summary>
    public SceneObject? effectPrefab { get; init; }
    public SceneObject? groundSmashFx { get; init; }
    public Vector3 effectOffset { get; init; }
    /// <summary>Which of the attacker's own effects is shown in the strike, and which when it is blocked; below 0 for none.</summary>
    public int effect { get; init; } = -1;
    public float effectTime { get; init; }
    public Vector3 effectLocalOffset { get; init; }
    public int beingBlockedEffect { get; init; } = -1;
    public float beingBlockedEffectTime { get; init; }
    public Vector3 beingBlockedEffectOffset { get; init; }
}
