/*
 * Builds a whole world without a window, goes from each animator, sleeping ones too, through its
 * model to the clips of its states, and looks up whether the skeleton already holds steps for that
 * clip. Models without legs and clips that float are left out.
 */
using Content;
using Engine;

namespace Tests;

/// <summary>The first frame of a clip has no time to find out where its feet stand.</summary>
public class PlannedStepsTests
{
    [Theory]
    [InlineData("Frisel")]
    [InlineData("Kelmar")]
    [InlineData("Skae")]
    public void AlmostAllStepsOfAWorldWerePlannedWhenItWasBuilt(string world)
    {
        using var game = new TestGame(isWhole: true);
        Worlds.Register();
        game.Begin(new HeadlessHost(), world);
        var clips = from animator in Scenes.FindAll<Animator>(inactiveToo: true)
                    let model = animator.Owner.GetBelow<ModelView>(inactiveToo: true)?.Model
                    where model != null && Models.Get(model)?.Skeleton is { Legs.Length: > 0 }
                    from state in animator.States
                    from clip in state.Clips
                    where !clip.Floats
                    select (Name: $"{model} {state.Name}", IsPlanned: Models.Get(model)!.Skeleton!.Steps.Find(clip) != null);
        // Tuples are equal by value, so figures that share a model and a state count once, but a
        // state with planned and missing clips leaves two entries.
        var all = clips.Distinct().ToArray();
        var missing = Array.FindAll(all, static clip => !clip.IsPlanned);
        // The lower bound keeps an empty query from passing. Of 250 entries, 12 may be missing,
        // and 13 are too many.
        Assert.True(all.Length > 200 && missing.Length < 0.05f * all.Length, $"{missing.Length} of {all.Length}: {string.Join(", ", missing.Select(static clip => clip.Name))}");
    }
}
