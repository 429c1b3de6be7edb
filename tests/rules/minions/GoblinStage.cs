using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The arena with the goblins in it. Tests may let them fight, or direct them themselves.</summary>
public abstract class GoblinStage : ArenaTest
{
    protected override IEnumerable<SceneObject> Build() => Arena.Around(static at => Ulgrot.Duel.Roaming("goblins", at, difficulty: MonsterSpawner.SpawnDifficulty.easy));

    protected static SceneObject Left => Battle.minionLeft!;
    protected static SceneObject Right => Battle.minionRight!;
    protected static MinionFightDirector Director => Battle.Get<MinionFightDirector>()!;
    protected static float GameSpeed => TimeManager.Instance.MasterSource!.TimeMultiplier;

    /// <summary>A fight in which nobody attacks until the test says so.</summary>
    protected void BeginQuietly()
    {
        BeginFight();
        Beast.Owner.Send(Messages.OnStopBeastAttacking);
        Director.attackSequence = null;
        Seconds(1);
    }

    protected void Seconds(float seconds) => Frames((int)MathF.Ceiling(seconds / FrameTime));
}
