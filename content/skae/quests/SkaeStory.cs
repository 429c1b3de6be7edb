using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>The story of the fire world, chapter after chapter. The quest before a boss pays potions.</summary>
public static class SkaeStory
{
    public static Story Write(FireProps props)
    {
        var events = new SkaeSpecificEvents { caveKnights = [.. props.CaveKnights] };
        var nest = new SceneObject("Skae's nest");
        return new(
            new TheScript(events),
            new TheAshRoad(events, props),
            new TheRidge(events),
            new TheWayAlone(events, props),
            new TheCatapult(props),
            new TheReunion(events, props),
            new TheDead(events, props),
            new ThePits(events, props),
            new TheEyrie(events, nest),
            new TheDays(nest));
    }

    sealed class TheScript(SkaeSpecificEvents events) : Chapter
    {
        protected override void Write() => Always(new("SkaeSpecificEvents") { events }, new("SkaeCompletedEvents") { new SkaeCompletedEvents() });
    }
}
