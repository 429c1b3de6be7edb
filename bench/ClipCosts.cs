using System.Diagnostics;
using Content;
using Engine;

namespace Bench;

/// <summary>What each clip of the hero costs on the first frame that shows it, in a program that has just begun.</summary>
static class ClipCosts
{
    public static string First()
    {
        var (skeleton, clips) = (Models.Get(Jory.Figure)!.Skeleton!, Jory.Create("Jory").Get<Animator>()!.States.SelectMany(static state => state.Clips).Distinct().ToArray());
        var costs = Array.ConvertAll(clips, clip =>
        {
            var start = Stopwatch.GetTimestamp();
            skeleton.Bake(clip).Read(0, skeleton.Spare);
            return Stopwatch.GetElapsedTime(start).TotalNanoseconds;
        });
        // The very first is shown with the title, and has the code compiled.
        return $"{Measure.Time(costs.Skip(1).Average())}, {Measure.Time(costs.Skip(1).Max())} the slowest of {clips.Length}";
    }
}
