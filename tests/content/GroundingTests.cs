using Engine;
using Workshop;

namespace Tests;

/// <summary>Feet and the ground, in every clip of everybody who stands on it.</summary>
public class GroundingTests
{
    // A fist leaves a dent.
    const float Most = 0.03f, Dent = 0.2f;

    // What is stiff on them lies in the ground: horns, the skirt of a robe, and armour in a heap.
    static readonly string[] areStiff = ["Specter death", "Orvin Stoop", "Orvin Sup", "HunterDuels Lies", "HunterDuels RisesFromIt"];
    static readonly string[] fly = ["Skae"];
    // Who falls or gets up slides, and what has no knees. Smoke glides, and a hound scrapes the ground with a paw.
    static readonly string[] fall = ["death", "Rises", "GetsUp", "CurlsUp"], haveNoKnees = ["CrabFigure", "RabbitFigure", "ToadFigure"];
    static readonly string[] meanIt = ["Specter Walk", "HellHound Stance", "HoundDuels Stance"];

    [Fact]
    public void NobodySinksOrHoversUnlessHisPoseMeansIt()
    {
        using var game = new TestGame();
        Scenes.Register("Empty", static () => []);
        game.Begin(new HeadlessHost(), "Empty");
        var problems = new List<string>();
        var figures = 0;
        foreach (var (name, make) in Studio.Figures(Project.OfContent))
        {
            var figure = make();
            // On his own scale: the feet of giants are large.
            var slide = Most * MathF.Max(figure.LocalScale.X, 1);
            var clips = Grounding.Of(figure).ToArray();
            if (clips.Length > 0) figures++;
            foreach (var (state, left) in clips)
            {
                if (left.Sinks > Most && !areStiff.Contains($"{name} {state}")) problems.Add($"{name} {state} {left}");
                if (left.Digs > Dent) problems.Add($"{name} {state} {left}");
                if (left.Slides > slide && !fall.Contains(state) && !meanIt.Contains($"{name} {state}") && !haveNoKnees.Contains(name)) problems.Add($"{name} {state} {left}");
                if (state is "Stance" or "Rest" && left.Hovers > Most && !fly.Any(name.StartsWith)) problems.Add($"{name} {state} {left}");
                if (state == "death" && left.EndsAbove > slide && !fly.Any(name.StartsWith)) problems.Add($"{name} ends {left.EndsAbove * 100:F0} cm above the ground");
            }
        }
        // Some things of a world complain that they are alone.
        _ = game.Errors;
        Assert.True(figures > 30 && problems.Count == 0, $"{figures} figures:\n{string.Join('\n', problems)}");
    }
}
