using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>What a <see cref="Traveller"/> has been through: a line for each quest and, in a window, pictures of what was new.</summary>
sealed class Diary(PlayedGame game)
{
    public readonly record struct Entry(string Quest, double Minutes, int Level, int Gold, int FightsLost);

    readonly Dictionary<string, double> firstSeen = [];
    readonly HashSet<string> photographed = [];
    (string Quest, string Words)? step;
    WorldGame? world;
    double questBegan, stepBegan;
    int lost;

    public List<Entry> Entries { get; } = [];
    public List<string> Meetings { get; } = [];
    public List<TreasureChest> Chests { get; private set; } = [];
    /// <summary>Tents, and plants that heal.</summary>
    public List<Component> Cures { get; private set; } = [];
    /// <summary>The folder of pictures/ that his go to. Without one he takes none.</summary>
    public string? Album { get; set; }

    /// <summary>In any of his pictures, at each of the two qualities.</summary>
    public (int Lowest, int Highest) MostTriangles { get; private set; }

    public double Minutes => game.Played / 60;
    public double MinutesAtTheStep => Minutes - stepBegan;

    public void Lost()
    {
        lost++;
        Meetings[^1] += ", lost";
    }

    /// <summary>True if the story has moved on, or the world is a new one.</summary>
    public bool Update()
    {
        var isNewWorld = world != WorldGame.Get();
        if (isNewWorld)
        {
            (world, Chests) = (WorldGame.Get(), Scenes.FindAll<TreasureChest>(inactiveToo: true));
            Cures = [.. Scenes.FindAll<RestTent>(inactiveToo: true), .. Scenes.FindAll<HealingPlant>(inactiveToo: true)];
        }
        if (!Shown.IsFree)
        {
            if (!Shown.IsTalking) LookAtTheScene();
            return isNewWorld;
        }
        if (HabitatsManager.Instance?.CurrentHabitat is { } zone) Photograph(zone.Owner.Name, after: 3);

        (string Quest, string Words)? now = Shown.Step is { } current ? (current.Owner.Name, current.StepDescription) : null;
        if (now == step) return isNewWorld;
        if (step is var (quest, _) && quest != now?.Quest)
        {
            Entries.Add(new(quest, Minutes - questBegan, GameData.PlayerLevel, GameData.Gold, lost));
            (questBegan, lost) = (Minutes, 0);
        }
        (step, stepBegan) = (now, Minutes);
        return true;
    }

    public void LookAtTheScene()
    {
        if (CutscenesManager.Instance?.CurrentCutscene is { } scene && !WorldGame.IsFading) Photograph(scene.Owner.Name.Replace(' ', '_'), after: 2);
    }

    public void See(Character beast) => Photograph($"{beast.id}", after: 5);

    /// <summary>How he is when a fight begins.</summary>
    public void Meet(string fight, Character hero) => Meetings.Add(
        $"{fight}: gear {GameData.SwordLevel}/{GameData.ArmorLevel}/{GameData.ShieldLevel}, health {hero.Hp}/{hero.HpMax}, "
        + $"shield {hero.GetShieldPercent:F0} %, {GameData.Potions} potions, {GameData.Gems} gems");

    public override string ToString() => string.Join('\n', Entries.Select(static one =>
        $"{one.Quest,-34} {one.Minutes,4:F1} min   level {one.Level,2}   {one.Gold,5} gold   {one.FightsLost} lost").Append($"{Minutes:F0} minutes in all, {lost} fights lost since"));

    void Photograph(string name, float after)
    {
        firstSeen.TryAdd(name, game.Played);
        if (Album == null || game.Played < firstSeen[name] + after || !photographed.Add(name)) return;
        var (lowest, highest) = game.TakePictures($"{Album}/{photographed.Count:00}-{name}");
        MostTriangles = (Math.Max(lowest, MostTriangles.Lowest), Math.Max(highest, MostTriangles.Highest));
    }
}
