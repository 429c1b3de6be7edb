using Engine;
using Wyrmbinder;
using static Wyrmbinder.Dialog;

namespace Content;

// Who speaks, and how.
public abstract partial class Chapter
{
    protected const DialogMoodTypes Happy = DialogMoodTypes.HAPPY, VeryHappy = DialogMoodTypes.VERY_HAPPY, Sad = DialogMoodTypes.SAD,
        Worried = DialogMoodTypes.WORRIED, Angry = DialogMoodTypes.ANGRY;

    protected Actor Jory { get; } = new("Jory", static () => GameManager.IfAny?.playerGO)
    {
        Portrait = DialogPortraitTypes.JORY, Idle = "Pla_idle_simple", Gait = "Pla_run",
    };

    protected Actor Ysolde { get; } = new("Ysolde", static () => WorldGame.IfAny?.YsoldeNPC?.Owner)
    {
        Portrait = DialogPortraitTypes.YSOLDE, Idle = "Ysolde_Idle", Gait = "Ysolde_Run",
    };

    /// <summary>He is hidden unless he is made to stand somewhere, and goes again when a talk or scene is over.</summary>
    protected Actor Orvin { get; } = new("Orvin", static () => WorldGame.IfAny?.OrvinNPC)
    {
        Portrait = DialogPortraitTypes.ORVIN, Idle = "Orvin_Idle",
    };

    // To act, these need a figure of their name in the world. To speak they don't.
    protected Actor Corwen { get; } = Villager("Corwen", DialogPortraitTypes.CORWEN);
    protected Actor Tobric { get; } = Villager("Tobric", DialogPortraitTypes.TOBRIC);
    protected Actor Garrow { get; } = Villager("Garrow", DialogPortraitTypes.GARROW);

    /// <summary>Somebody or something that is there for a scene only. It is hidden until it is made to stand somewhere.</summary>
    protected Actor Extra(SceneObject figure, string idle = "", string gait = "", float height = 1.55f)
    {
        figure.SetActive(false);
        return new(Story.Add(figure)) { Idle = idle, Gait = gait, Height = height };
    }

    /// <summary>A fighter's double, for a scene before or after his fight.</summary>
    protected Actor Extra(Fighter fighter, string name, Move idle, float height = 1.55f) =>
        Extra(fighter.Body(name), idle.Name, fighter.Manner.Walk.Name, height);

    /// <summary>The beast of a spawner, wherever he has strolled to.</summary>
    protected static Actor BeastOf(SceneObject spawner, float height) => new(spawner.Name, () => MonsterSpawner.BeastOf(spawner)?.Owner) { Height = height };

    protected static Talk Talk(params Speech[] lines) => new(lines);

    /// <summary>Lines for which the world's script asks by their name.</summary>
    protected void Prompt(string name, params Speech[] lines) => Story.Take(new(lines), name);

    /// <summary>A line that nobody says. It goes by itself.</summary>
    protected static Speech Caption(string words) => new(DialogPortraitTypes.NONE, words);

    static Actor Villager(string name, DialogPortraitTypes portrait) =>
        new(name, () => Figure(name, inactiveToo: false) ?? Figure(name, inactiveToo: true))
        {
            Portrait = portrait, Idle = $"{name}_Idle", Gait = $"{name}_Walk",
        };

    // Not by its name alone, which his portrait has too.
    static SceneObject? Figure(string name, bool inactiveToo) => Scenes.FindAll<Animator>(inactiveToo)
        .SelectMany(static body => (SceneObject?[])[body.Owner, body.Owner.Parent]).FirstOrDefault(one => one?.Name == name);
}
