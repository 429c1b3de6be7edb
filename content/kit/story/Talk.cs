using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>What somebody says, in English, and what is seen meanwhile.</summary>
public sealed record Speech(Dialog.DialogPortraitTypes Who, string Words, Dialog.DialogMoodTypes Mood = default)
{
    internal Direction[] Directions { get; private init; } = [];
    internal bool IsOnlyHeard { get; init; }
    internal Actor? Whom { get; private init; }

    /// <summary>These happen as the line appears: a cut, a gesture, a sound.</summary>
    public Speech With(params Direction[] directions) => this with { Directions = [.. Directions, .. directions] };

    /// <summary>In a talk on the road: the line is about him, and if he is there already, he is seen.</summary>
    public Speech Of(Actor whom) => this with { Whom = whom };
}

/// <summary>Lines that follow each other. They are named after the quest or scene that they are written into, and those names are their keys.</summary>
public sealed class Talk
{
    const float SecondsToBeginReading = 1.6f, LettersASecond = 16;

    readonly SceneObject[] lines;

    public Talk(IEnumerable<Speech> speeches)
    {
        lines = [.. speeches.Select(Write)];
        foreach (var (line, next) in lines.Zip(lines.Skip(1))) line.Get<Dialog>()!.NextDialog = next.Get<Dialog>();
    }

    /// <summary>Who is neither of the two, and whom the first line is about or said to.</summary>
    internal Actor? Third { get; private set; }
    internal bool IsAboutHim { get; private set; }

    public Dialog First => lines[0].Get<Dialog>()!;
    public Dialog Last => lines[^1].Get<Dialog>()!;

    /// <summary>This happens as the first line appears, before all else that comes with it.</summary>
    internal void Before(Direction direction) => First.Get<Stagehand>()!.Directions.Insert(0, direction);

    /// <summary>The first line is said to somebody who stands there, or is about him: both look at him.</summary>
    public Talk To(Actor third)
    {
        Third = third;
        return this;
    }

    /// <summary>All of it is, and he is seen between them.</summary>
    public Talk About(Actor whom)
    {
        (Third, IsAboutHim) = (whom, true);
        return this;
    }

    /// <summary>These happen when the last line has gone.</summary>
    public Talk Then(params Direction[] directions)
    {
        Last.OnCloseDialog = true;
        Last.Get<Stagehand>()!.Afterwards.AddRange(directions);
        return this;
    }

    /// <summary>The lines as "name0", "name1" and so on. A talk that has its place already keeps it.</summary>
    internal IEnumerable<SceneObject> Named(string name)
    {
        if (lines[0].Parent != null) return [];
        foreach (var (number, line) in lines.Index()) line.Name = $"{name}{number}";
        return lines;
    }

    static SceneObject Write(Speech speech)
    {
        var line = Stagehand.For("", speech.Directions);
        var hand = line.Get<Stagehand>()!;
        (hand.IsOnlyHeard, hand.Of) = (speech.IsOnlyHeard, speech.Whom);
        var isTold = speech.Who == Dialog.DialogPortraitTypes.NONE;
        line.Add(new Dialog
        {
            DialogType = isTold ? Dialog.DialogTypes.STORY : Dialog.DialogTypes.CHARACTER,
            DialogPortraitType = speech.Who, DialogMood = speech.Mood, DialogText = speech.Words,
            Duration = isTold ? SecondsToBeginReading + speech.Words.Length / LettersASecond : 0,
            TriggerSpecificEvent = true, OnShowDialog = true, Caller = line, FunctionName = nameof(Stagehand.OnCue),
        });
        return line;
    }
}
