using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>
/// The story of the fire world, chapter after chapter. The quest before a boss pays potions. Ysolde learns nothing from experience, so
/// Jory gets hers in the quests after he is found.
/// </summary>
public static class SkaeStory
{
    public static Story Write(FireProps props)
    {
        var events = new SkaeSpecificEvents { caveKnights = [.. props.CaveKnights] };
        SceneObject nest = new("Skae's nest"), bed = new("King's bed");
        var story = new Story(
            new TheScript(events, props.Things),
            new TheAshRoad(events, props),
            new TheRidge(events, props),
            new TheWayAlone(events, props),
            new TheCatapult(props),
            new TheReunion(events, props),
            new TheDead(events, props, bed),
            new ThePits(events, props),
            new TheEyrie(events, nest),
            new TheDays(nest, bed));
        var things = props.Things;
        (things.InvestigateArea, things.ReportToGarrow) = (story["00_InvestigateArea"], story["05_ReportToGarrowAfterView"]);
        (things.KillEternalKnight, things.KillSkae2) = (story["19_LastRelicAndKillEternalKnight"], story["23b_KillSkae2"]);
        return story;
    }

    sealed class TheScript(SkaeSpecificEvents events, SkaeThings things) : Chapter
    {
        protected override void Write() => Always(new("SkaeSpecificEvents") { events, things }, new("SkaeCompletedEvents") { new SkaeCompletedEvents() });
    }
}
