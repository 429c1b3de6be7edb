/*
 * Times changing and saving 500 quest rows, up to the moment the database has committed them. The
 * result is for all 500 together. The world is registered without its usual contents, so Nobody
 * supplies whatever objects the managers ask for.
 */
using Content;
using Engine;
using Wyrmbinder;

namespace Bench;

static class SaveCosts
{
    public static string FiveHundredRows()
    {
        Worlds.Introduce();
        Needs.StandIn = Nobody;
        Scenes.Register("Frisel", WorldManagers.Create);
        var host = new HeadlessHost();
        Game.Begin(host, "Frisel");
        var rows = Enumerable.Range(0, 500).Select(i => new QuestStepData { StepID = $"q=18b_CollectRelics_step={i}_type=KILL" }).ToArray();
        var cost = Measure.Best(() =>
        {
            foreach (var row in rows)
            {
                // Changes the row each time, so that a save never carries the same values as the
                // one before.
                row.CurrentKills++;
                row.Save();
            }
            host.NextFrame();
            WorldGame.Instance.WyrmbinderDB!.Commit(); // waits for the disk
        }, 5);
        Game.End();
        return cost;
    }

    // Whoever saves looks at the hero and at the pages, and this world has neither.
    static object? Nobody(Type type, string name)
    {
        var place = new SceneObject(name);
        // Components go on below, where even a non-public constructor will do; other types get the
        // bare object or null.
        if (!typeof(Component).IsAssignableFrom(type)) return type == typeof(SceneObject) ? place : null;
        var part = (Component)Activator.CreateInstance(type, nonPublic: true)!;
        place.Add(part);
        return part;
    }
}
