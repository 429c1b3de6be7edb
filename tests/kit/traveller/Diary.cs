using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>What a <see cref="Traveller"/> has been through: a line for each quest, and how he came to each fight.</summary>
sealed class Diary(PlayedGame game)
{
    public readonly record struct Entry(string Quest, double Minutes, int Level, int Gold, int Potions, int FightsLost);
    public readonly record struct Meeting(string Fight, Character.ID Beast, MonsterSpawner.SpawnDifficulty Difficulty, Condition Hero, bool IsLost = false);

    (string Quest, string Words)? step;
    WorldGame? world;
    double questBegan, stepBegan;
    int lost;

    public List<Entry> Entries { get; } = [];
    public List<Meeting> Meetings { get; } = [];
    public List<TreasureChest> Chests { get; private set; } = [];
    /// <summary>Tents, and plants that heal.</summary>
    public List<Component> Cures { get; private set; } = [];

    public double Minutes => game.Played / 60;
    public double MinutesAtTheStep => Minutes - stepBegan;

    public void Lost()
    {
        lost++;
        Meetings[^1] = Meetings[^1] with { IsLost = true };
    }

    /// <summary>True if the story has moved on, or the world is a new one.</summary>
    public bool Update()
    {
        var isNewWorld = world != WorldGame.Get();
        if (isNewWorld)
        {
            (world, Chests, stepBegan) = (WorldGame.Get(), Scenes.FindAll<TreasureChest>(inactiveToo: true), Minutes);
            Cures = [.. Scenes.FindAll<RestTent>(inactiveToo: true), .. Scenes.FindAll<HealingPlant>(inactiveToo: true)];
        }
        if (!Shown.IsFree) return isNewWorld;

        (string Quest, string Words)? now = Shown.Step is { } current ? (current.Owner.Name, current.StepDescription) : null;
        if (now == step) return isNewWorld;
        if (step is var (quest, _) && quest != now?.Quest)
        {
            Entries.Add(new(quest, Minutes - questBegan, GameData.PlayerLevel, GameData.Gold, GameData.Potions, lost));
            (questBegan, lost) = (Minutes, 0);
        }
        (step, stepBegan) = (now, Minutes);
        return true;
    }

    public void Meet(Character beast) => Meetings.Add(
        new(beast.Owner.GetAbove<MonsterSpawner>()?.Owner.Name ?? beast.Owner.Name, beast.id, beast.CurrentBattleData!.Difficulty, Condition.Of(Shown.Hero)));

    public override string ToString() => string.Join('\n', Entries.Select(static one =>
        $"{one.Quest,-34} {one.Minutes,4:F1} min   level {one.Level,2}   {one.Gold,5} gold   {one.Potions,2} potions   {one.FightsLost} lost")
        .Append($"{Minutes:F0} minutes in all, {lost} fights lost since"));
}
