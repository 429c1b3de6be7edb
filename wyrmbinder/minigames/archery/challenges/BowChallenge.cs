using Engine;

namespace Wyrmbinder;

/// <summary>A task for the companion's bow, against the clock.</summary>
public abstract class BowChallenge : Component
{
    /// <summary>Its texts have this key, followed by "_title" and "_descr".</summary>
    public string ChallengeId = "";
    public float AvailableTime = -1;
    /// <summary>Has the targets as children, or is their spawner.</summary>
    public SceneObject ChallengeObjects = null!;
    /// <summary>Where it is offered.</summary>
    public SceneObject ChallengeIcon = null!;
    /// <summary>Seconds until it is offered again after a win.</summary>
    public float RespawnTime = 30;
    public int rewardCoinsPrize = 100;
    public SceneObject RewardCam = null!;
    /// <summary>Where she shoots from, and where she hears how it went.</summary>
    public SceneObject YsoldePos = null!, playerRewardTransform = null!;
    /// <summary>Where the one whom the player steers stands afterwards.</summary>
    public SceneObject joryExitTransform = null!, ysoldeExitTransform = null!;

    /// <summary>The clock runs.</summary>
    public bool GameplayActive { get; protected set; }

    internal EnemySpawner? Spawner => ChallengeObjects.Get<EnemySpawner>();

    public abstract void StartChallenge();
    public abstract void CompleteChallenge();
    public abstract void FailedChallenge(bool bQuitting);
    public abstract void UpdateChallenge();
    public abstract void ShowRewardCam(bool bCompleted);
    public abstract void EndRewardCam();
    public abstract void StartGameplay();
}
