/*
 * Builds a yard with the talking figures and one long chain of dialogs. Lines makes the dialogs,
 * Build links them through NextDialog and hangs them below the story's Dialogs, and a trigger
 * volume ahead of the hero holds the first. Entering that volume also switches Orvin on, through
 * Summons.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Dialog;

namespace Content;

/// <summary>For the makers: all who talk, and a talk that goes through every speaker and mood. It begins a few steps ahead.</summary>
public static class TalkYard
{
    public static IEnumerable<SceneObject> Build()
    {
        var story = new Story();
        // The array is needed: Lines makes new dialogs on every pass, so links set on one pass
        // would be missing from the next.
        var lines = Lines().ToArray();
        // The last line keeps its NextDialog unset, which ends the chain.
        for (var i = 1; i < lines.Length; i++) lines[i - 1].NextDialog = lines[i];
        story.Dialogs.Owner.Add(lines.Select(static (line, i) => new SceneObject($"Line {i}") { line }));
        var orvin = Orvin.Create(new(0.9f, 0, 7), yaw: 190);
        return Yard.With(story: story, things:
        [
            new("NPCs") { orvin, Corwen.Sitting(new(2.6f, 0, 6), yaw: 220), Corwen.OnRoof(new(-3.2f, 0, 8), yaw: 160, name: "Corwen on his roof") },
            new("Talk", at: new(0, 1, 4), layer: Layers.Volumes)
            {
                new BoxCollider { Size = new(6, 2, 1), IsTrigger = true }, new DialogTrigger { DialogToShow = lines[0] }, new Summons { Whom = orvin },
            },
        ]);
    }

    static IEnumerable<Dialog> Lines()
    {
        yield return new() { DialogText = "Under the world sleeps the Wyrm. Lately he has begun to turn over.", Duration = 3 };
        // Skips the portrait with the lowest value. Portraits and moods added to the enums later
        // get their lines without a change here.
        foreach (var who in Enum.GetValues<DialogPortraitTypes>().Skip(1))
            foreach (var mood in Enum.GetValues<DialogMoodTypes>())
                yield return new()
                {
                    DialogType = DialogTypes.CHARACTER, DialogPortraitType = who, DialogMood = mood,
                    DialogText = $"This is how I look when I am {mood}. A line may be as long as this one: no child has to read any more.",
                };
    }

    sealed class Summons : Component
    {
        public SceneObject? Whom;

        protected override void WhenEntered(Collider other) => Whom?.SetActive(true);
    }
}
