using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>All that the chapters of a world have written: its quests, lines and scenes, and the things that come and go with them.</summary>
public sealed class Story
{
    readonly SceneObject quests = new("Quests") { new QuestManager { Enabled = false } };
    readonly SceneObject dailies = new("DailyQuests");
    readonly SceneObject things = new("Story");
    readonly SceneObject lines = new("Dialogs") { new DialogsManager() };
    readonly List<SceneObject> battles = [];
    readonly QuestSigns signs = new();

    public Story(params Chapter[] chapters)
    {
        lines.Add(Shared);
        foreach (var chapter in chapters) chapter.WriteInto(this);
    }

    // Their words are the same in all worlds: every tent asks for the first, and the way down to the Wyrm for the other.
    static SceneObject[] Shared =>
    [
        Line("FullHealth", Dialog.DialogPortraitTypes.JORY), Line("GroundTurnsOver", Dialog.DialogPortraitTypes.YSOLDE, Dialog.DialogMoodTypes.WORRIED),
    ];

    /// <summary>What a first visit begins with.</summary>
    public Cutscene? Prologue { get; internal set; }
    /// <summary>The spawners of its fights, which belong beside all others.</summary>
    public IEnumerable<SceneObject> Battles => battles;
    /// <summary>Shows its lines, in the box that the screens give it.</summary>
    public DialogsManager Dialogs => lines.Get<DialogsManager>()!;

    /// <summary>What quests have brought on his back.</summary>
    internal Dictionary<Quest, Load> Loads { get; } = [];

    /// <summary>The quests that the next one will wait for.</summary>
    internal List<Quest> Open { get; set; } = [];

    /// <summary>The quests of the story, and then the daily ones.</summary>
    public IEnumerable<Quest> Quests => [.. quests.GetAllBelow<Quest>(), .. dailies.GetAllBelow<Quest>()];

    /// <summary>All its words in English, by their keys in the translation files.</summary>
    public IEnumerable<(string Key, string Words)> Texts =>
    [
        .. Quests.SelectMany(TextsOf),
        .. lines.GetAllBelow<Dialog>().Skip(Shared.Length).Select(static line => (line.Owner.Name, line.DialogText)),
    ];

    /// <summary>One that an earlier chapter has written.</summary>
    public Quest this[string name] => Quests.FirstOrDefault(quest => quest.Owner.Name == name)
        ?? throw new ArgumentException($"The quest \"{name}\" is not written, or not yet.");

    public IEnumerable<SceneObject> Build() =>
        [things, lines, quests, .. dailies.Children.Count > 0 ? [dailies] : (SceneObject[])[], new("Signs") { signs, new StoryCheck { Story = this } }];

    /// <summary>The spawner of a fight that is written already, by the name that it was given there.</summary>
    internal SceneObject Fight(string name) => battles.Find(fight => fight.Name == $"MonsterSpawner({name})")
        ?? throw new ArgumentException($"The fight \"{name}\" is not written, or not yet.");

    internal Quest Add(string name, int? pool = null)
    {
        var quest = new Quest();
        var poolName = $"Pool_{pool}";
        if (pool != null && dailies.Child(poolName) == null) dailies.Add(new SceneObject(poolName));
        (pool == null ? quests : dailies.Child(poolName)!).Add(new SceneObject(name) { quest });
        return quest;
    }

    internal SceneObject Add(SceneObject thing)
    {
        if (thing.Get<MonsterSpawner>() != null) battles.Add(thing);
        else things.Add(thing);
        return thing;
    }

    internal Load AddLoad(Load load)
    {
        Add(new($"{load.Gathered.Owner.Name}_Load") { load });
        return load;
    }

    internal Talk Take(Talk talk, string name)
    {
        lines.Add(talk.Named(name));
        return talk;
    }

    /// <summary>An object that carries directions out when it hears <see cref="Stagehand.OnCue"/>.</summary>
    internal SceneObject Hook(string name, params Direction[] directions)
    {
        foreach (var talk in directions.Select(static direction => direction.Talk).OfType<Talk>()) Take(talk, name);
        return Add(Stagehand.For(name, directions));
    }

    /// <summary>The maps lead to the nearest of these while the player is at the step.</summary>
    internal void LeadTo(QuestStep step, IEnumerable<SceneObject> targets) => signs.Targets[step] = [.. targets];

    internal void LeadVia(QuestStep step, SceneObject crossing) => signs.Crossings[step] = crossing;

    internal IReadOnlyList<SceneObject> TargetsOf(QuestStep step) => signs.Targets.GetValueOrDefault(step, []);

    static SceneObject Line(string name, Dialog.DialogPortraitTypes who, Dialog.DialogMoodTypes mood = default) =>
        new(name) { new Dialog { DialogType = Dialog.DialogTypes.CHARACTER, DialogPortraitType = who, DialogMood = mood } };

    static IEnumerable<(string, string)> TextsOf(Quest quest) =>
    [
        (QuestManager.TitleKey(quest.Owner.Name, quest.IsDailyQuest), quest.GetBackupStep().StepName),
        .. quest.StepsBackup.Select((step, place) => (QuestManager.StepKey(quest.Owner.Name, place, quest.IsDailyQuest), step.StepDescription)),
        .. from step in quest.StepsBackup.Index()
           where step.Item.Counted != ""
           select (QuestManager.CountedKey(quest.Owner.Name, step.Index, quest.IsDailyQuest), step.Item.Counted),
    ];
}
