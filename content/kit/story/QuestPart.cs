using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>One line of a quest as it is written: a step, or something that goes with the step above it or with the whole quest.</summary>
public sealed class QuestPart(Action<Quest, Story> write)
{
    /// <summary>Said when the step above is done, before it is paid for.</summary>
    public static implicit operator QuestPart(Talk talk) => new((quest, story) =>
    {
        var step = quest.Steps[^1];
        talk.Before(talk.Third is { } third ? FaceToFace.With(third, throughout: talk.IsAboutHim) : FaceToFace.Begin);
        step.DialogAfterQuest = story.Take(talk, $"{quest.Owner.Name}_{quest.Steps.Count}_After").First;
    });

    /// <summary>Played when the step above is done, before it is paid for.</summary>
    public static implicit operator QuestPart(Cutscene scene) => new((quest, _) => quest.Steps[^1].CutsceneAfterQuest = scene);

    internal void WriteInto(Quest quest, Story story) => write(quest, story);
}
