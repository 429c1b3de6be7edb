using Engine;

namespace Wyrmbinder;

public static partial class Messages
{
    // The hero comes into a zone, and leaves it.
    public static readonly Message OnNotifyTriggerEnter = new();
    public static readonly Message<bool> OnNotifyTriggerExit = new(), OnGateEntered = new();
    public static readonly Message<Habitat> OnSetCurrentHabitat = new();

    // He grows.
    public static readonly Message OnLevelUp = new(), OnLevelUpAnim = new();

    // Things are taken, tapped and shot at.
    public static readonly Message OnCollect = new(), Reset = new(), OnDisableSphere = new(), OnHitWithExplosiveArrow = new();
    public static readonly Message OnArrowHit = new(nameof(OnHit));
    public static readonly Message<string> OnTargetHit = new();
    public static readonly Message<EnemySpawner> SetSpawner = new();
    public static readonly Message<float> Run3DSound = new();

    // The light follows a scene.
    public static readonly Message<System.Numerics.Vector3> OnActivateBeastLight = new();
    public static readonly Message OnDeactivateBeastLight = new();

    // The player comes and goes.
    public static readonly Message OnSessionBegin = new(), OnSessionEnd = new();
    public static readonly Message<Timer> OnTimerExpired = new();
}
