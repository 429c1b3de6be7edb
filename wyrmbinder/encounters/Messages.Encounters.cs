using Engine;

namespace Wyrmbinder;

public static partial class Messages
{
    // The sea serpent is ridden and held.
    public static readonly Message OnSwimHit = new(), OnResistFailed = new(), OnDisableFollowBoatUpdates = new();
    public static readonly Message<float> OnUpdateHeight = new(), OnUpdateResistValue = new();

    // Things fly.
    public static readonly Message
        OnAttachToBeast = new(), OnDisableCollider = new(), OnDoubleSpeed = new(), OnBeingCut = new(), OnProjectileHitSound = new();
    public static readonly Message<float> OnPlayBeastThrowSwish = new();
    public static readonly Message<BeastSounds.CustomSoundData> OnPlayMoveCustomSound = new();

    // Two pirates throw together, or one of them.
    public static readonly Message OnNotifyDoubleAttack = new(), OnNotifySingleCompanionAttack = new();
}
