using Engine;

namespace Wyrmbinder;

/// <summary>
/// What a world is, as far as the rules have to know. Its content says all of it here, in one place, and no rule asks for a name.
/// </summary>
public sealed class World(WorldType type)
{
    public WorldType Type { get; } = type;
    /// <summary>The name of its scene, and of what the saved game keeps of it.</summary>
    public string Scene { get; } = type.SceneName();
    /// <summary>Begins the names of its texts and settings.</summary>
    public string Id { get; } = $"{type}".ToLowerInvariant();

    /// <summary>Its scene, and the same for the makers: the land without its story.</summary>
    public required Func<IEnumerable<SceneObject>> Build { get; init; }
    public Func<IEnumerable<SceneObject>>? Untold { get; init; }
    /// <summary>The file of the texts that are read only there.</summary>
    public string? Texts { get; init; }
    /// <summary>Its content can come over the network, in a version that the configuration names.</summary>
    public bool IsDownloadable { get; init; }
    /// <summary>What leads to it from the map of the worlds: an object of its scene's name, with a <see cref="UIBeastDoor"/>.</summary>
    public Func<SceneObject>? Door { get; init; }

    /// <summary>How many quests its story has.</summary>
    public int Quests { get; init; }
    /// <summary>Who leaves before he has read it gets the prologue again; in the first world, before its first step is done.</summary>
    public string? FirstQuest { get; init; }
    /// <summary>The days after the story don't begin with those that are like its end.</summary>
    public string[] GreatDailies { get; init; } = [];
    /// <summary>
    /// The one that sleeps at its end, and the word that the quest book puts before his name.
    /// Without it the story itself says when he is done with.
    /// </summary>
    public Character.ID Beast { get; init; }
    public string? BeastTask { get; init; } = "fight";
    public Meeting[] Meetings { get; init; } = [];
    /// <summary>Adds its table to the achievements.</summary>
    public Action<AchievementsManager>? Achievements { get; init; }

    /// <summary>The story is told.</summary>
    public Action? WhenTold { get; init; }
    /// <summary>The hero is free to walk again, and the quests go on.</summary>
    public Action? WhenQuestsGoOn { get; init; }
    public Action<BattleData>? WhenWon { get; init; }
    public Action? WhenSurrendered { get; init; }

    /// <summary>By how much gear is dearer there.</summary>
    public float Dearness { get; init; } = 1;
    /// <summary>By how much an emblem spares the shield there.</summary>
    public Func<int>? ShieldCare { get; init; }
    /// <summary>The hero finds artifacts from the start, for no story shows him the first.</summary>
    public bool HasArtifacts { get; init; }
    /// <summary>Ysolde has her bow, and for a while the player steers her.</summary>
    public bool HasArchery { get; init; }
    /// <summary>Who follows the hero keeps to his track.</summary>
    public bool HasNarrowWays { get; init; }
    /// <summary>Its earth is ash, in which a step is hardly heard.</summary>
    public bool IsBurnt { get; init; }

    /// <summary>Played while a quest against its raiders lasts.</summary>
    public string? RaidMusic { get; init; }
    /// <summary>The picture of its gear, below "Icons" where the player is told that he has it.</summary>
    public string? GearIcon { get; init; }
    /// <summary>The picture of its beast.</summary>
    public SpriteName? Picture { get; init; }
    /// <summary>The text that tells old players of it.</summary>
    public string? News { get; init; }

    /// <summary>In the order in which they are met.</summary>
    public static World[] All { get; set; } = [];

    /// <summary>Where every game begins. A place that is no world counts as part of it.</summary>
    public static World First => All[0];
    public static World Current => Of(Scenes.Current) ?? First;

    /// <summary>The world of a scene, if it has one. The first one has several editions, such as "Frisel_WEB".</summary>
    public static World? Of(string scene)
    {
        foreach (var world in All)
            if (world.Scene == scene) return world;
        return All.Length > 0 && scene.StartsWith(First.Scene, StringComparison.Ordinal) ? First : null;
    }

    public static World? Of(WorldType type) => All.FirstOrDefault(world => world.Type == type);

    /// <summary>A beast that is met more than once, and what each meeting is called where deeds are counted.</summary>
    /// <param name="Beast">A part of its English name.</param>
    /// <param name="Award">What the platform hears of it.</param>
    public sealed record Meeting(string Beast, MonsterSpawner.SpawnDifficulty Difficulty, string Name,
        GameCenterAchievements.AchievementType? Award = null);
}
