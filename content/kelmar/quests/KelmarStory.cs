using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>The story of the sea world, chapter after chapter. The quest before a boss sees to it that the hero has two potions.</summary>
public static class KelmarStory
{
    public static Story Write(SeaProps props)
    {
        var people = new People();
        var zones = new SceneObject("ReachZones");
        var bed = new SceneObject("Kelmar's bed");
        return new(
            new TheScript(people, zones),
            new TheBeach(props, people),
            new TheStones(props),
            new TheBoat(props),
            new TheVoyage(props, zones),
            new TheCoast(props, people, zones),
            new TheSwords(props, people),
            new TheSkull(props),
            new TheCalm(props, bed),
            new TheDays(props, bed));
    }

    sealed class TheScript(People people, SceneObject zones) : Chapter
    {
        protected override void Write() => Always(people.All, zones, new("KelmarCompletedEvents") { new KelmarCompletedEvents() });
    }
}
