using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>All that is written beside the quests, in English.</summary>
static class Stories
{
    public enum Kinds { QuestTitle, QuestStep, Line, Caption }

    public record Text(string Key, string Words, Kinds Kind);

    /// <summary>Each world is built once to ask it.</summary>
    public static IReadOnlyDictionary<string, Text[]> ByWorld => field ??=
        ((string[])["Frisel", "Kelmar", "Skae", WayDown.Below]).ToDictionary(static world => world, static world =>
        {
            using var game = PlayedGame.Start(world, inWindow: false);
            var lines = Scenes.FindAll<Dialog>(inactiveToo: true).DistinctBy(static line => line.Owner.Name).ToDictionary(static line => line.Owner.Name);
            return Scenes.FindFirst<StoryCheck>()!.Story!.Texts.Select(text => new Text(text.Key, text.Words,
                lines.TryGetValue(text.Key, out var line) ? line.DialogType == Dialog.DialogTypes.STORY ? Kinds.Caption : Kinds.Line
                    : text.Key.EndsWith("_title", StringComparison.Ordinal) ? Kinds.QuestTitle : Kinds.QuestStep)).ToArray();
        });

    public static IEnumerable<Text> All => ByWorld.Values.SelectMany(static texts => texts);
}
