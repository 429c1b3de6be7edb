using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.MonsterSpawner;

namespace Content;

/// <summary>
/// A battle against a fighter, and the one call that sets it into a world:
/// <code>HungryWolf.Duel.Roaming("den", WolfDen.Prowl, SpawnDifficulty.easy)</code>
/// Its numbers are those of the medium difficulty. The yaw is the way that the hero is expected to come.
/// </summary>
public sealed record Duel(Fighter Fighter) : IFigure
{
    public required Round[] Rounds { get; init; }
    public required (float Normal, float Heavy) Damage { get; init; }
    public required (float Experience, float Gold, int Gems) Pays { get; init; }
    public required SoundName Music { get; init; }

    public Func<Battlefield, Cutscene> Begins { get; init; } = Scripts.RunsUp;
    /// <summary>A hero at his last breath is hurt no more, so that only a heavy blow can fell him.</summary>
    public bool Spares { get; init; }
    /// <summary>So many of a hundred wounds are poisoned, and take so much every two seconds until the hero drinks a potion.</summary>
    public (float Chance, float Takes) Poison { get; init; }
    /// <summary>It takes place where it stands, and not where the two meet: on a deck, or at the edge of the water.</summary>
    public bool IsMoored { get; init; }
    /// <summary>What he does only when somebody else asks for it: a lesson, a special gameplay.</summary>
    public Move[] AlsoKnows { get; init; } = [];

    /// <summary>How many fight at his sides.</summary>
    public (int Least, int Most) Band { get; init; }
    /// <summary>Completes the battle: with the band, a kill event, a second gameplay.</summary>
    public Action<Battlefield, BattleData>? Adds { get; init; }

    /// <summary>The same with another end, if the story has more to say about that.</summary>
    public Duel Ending(Func<Battlefield, Cutscene>? ends) =>
        ends == null ? this : this with { Rounds = [.. Rounds[..^1], Rounds[^1] with { Ends = ends }] };

    /// <summary>Comes back a while after he was beaten.</summary>
    public SceneObject Roaming(string name, Vector3 at = default, float yaw = 0, SpawnDifficulty difficulty = SpawnDifficulty.medium) =>
        Create(name, at, yaw, difficulty, isUnique: false);

    /// <summary>Once beaten, he stays beaten. The save knows him by that name.</summary>
    public SceneObject Once(string name, Vector3 at = default, float yaw = 0, SpawnDifficulty difficulty = SpawnDifficulty.medium) =>
        Create(name, at, yaw, difficulty, isUnique: true);

    /// <summary>At his worst, and as the one whom a daily task asks for.</summary>
    public SceneObject Daily(string name, Vector3 at = default, float yaw = 0) =>
        (this with { Fighter = Fighter with { Id = Fighter.DailyId ?? Fighter.Id } }).Roaming(name, at, yaw, SpawnDifficulty.hell);

    public SceneObject Roaming(string name, Clearing where, SpawnDifficulty difficulty) =>
        Roaming(name, where.Middle.OnGround(), where.Middle.Yaw, difficulty);
    public SceneObject Once(string name, Clearing where, SpawnDifficulty difficulty) =>
        Once(name, where.Middle.OnGround(), where.Middle.Yaw, difficulty);
    public SceneObject Daily(string name, Clearing where) => Daily(name, where.Middle.OnGround(), where.Middle.Yaw);

    SceneObject IFigure.ToLookAt() => Fighter.Body("Figure", moves: Moves);

    /// <summary>All that he does in this duel.</summary>
    public Move[] Moves =>
    [
        .. Rounds.SelectMany(static round => round.Sequences.Concat(round.WhenHard)).SelectMany(static moves => moves), .. AlsoKnows,
    ];

    SceneObject Create(string name, Vector3 at, float yaw, SpawnDifficulty difficulty, bool isUnique)
    {
        // Not by the name of the fight, which is free: the rules know a minion and the hero by what stands in theirs.
        var field = new Battlefield(name, Fighter, Fighter.Create($"beast_{Fighter.Id}", Moves), hasBand: Band.Most > 0);
        var begins = Begins(field);
        var battle = new BattleData
        {
            firstCutscene = begins, instantFirstCutscene = begins, music = Music.Name, UniqueBattle = isUnique, tempCannotDie = Spares,
            beastNormalDamage = Damage.Normal, beastHeavyDamage = Damage.Heavy,
            statusAbility = Poison.Chance > 0 ? GameplaysManager.PlayerStatusChanges.poisoned : GameplaysManager.PlayerStatusChanges.normal,
            statusTriggerChance = 100 - Poison.Chance, statusChangeValue = Poison.Takes,
            basicXP = Pays.Experience, basicCoins = Pays.Gold, gems = Pays.Gems,
            slices = [.. Rounds.Select(round => round.ToSlice(field, Toughness(difficulty), difficulty >= SpawnDifficulty.hard))],
        };
        var spawner = new MonsterSpawner { relativizePositions = !IsMoored, difficulty = difficulty, minMinions = Band.Least, maxMinions = Band.Most };
        if (isUnique) spawner.respawnDelay = 0;
        var whole = field.Create(at, yaw, spawner, battle);
        Adds?.Invoke(field, battle);
        return whole;
    }

    // Health grows as the hero's sword does. The rules leave that of a loner alone, and give one with a band more than enough.
    float Toughness(SpawnDifficulty difficulty) => difficulty switch
    {
        SpawnDifficulty.easy => Band.Most > 0 ? 1 : 0.75f,
        SpawnDifficulty.hard => Band.Most > 0 ? 0.83f : 1.3f,
        SpawnDifficulty.nightmare => Band.Most > 0 ? 0.63f : 1.65f,
        SpawnDifficulty.hell => Band.Most > 0 ? 0.7f : 1.95f,
        _ => 1,
    };
}
