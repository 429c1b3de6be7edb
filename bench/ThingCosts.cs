using System.Numerics;
using Content;
using Engine;

namespace Bench;

static class ThingCosts
{
    static readonly Func<string, Vector3, SceneObject>[] kinds =
    [
        Pickups.ArcticHerb, Pickups.PineLog, Pickups.BlueMushroom, Pickups.Coins, Satchels.Gold, Jars.Clay, Pickups.Frostberry,
        static (name, at) => Chests.Small(name, at), static (_, at) => Critters.Rabbit(at), static (_, at) => Birds.Crow(at),
    ];

    /// <summary>A frame of the yard with as many things as a whole world has, though it is six times smaller; and one of the empty yard.</summary>
    public static string FiveHundred() => $"{Frame(500)} (empty: {Frame(0)})";

    static string Frame(int things)
    {
        var host = new HeadlessHost();
        Worlds.Register();
        Scenes.Register("Crowded", () => Yard.With(Enumerable.Range(0, things).Select(i =>
            kinds[i % kinds.Length]($"Thing{i}", new(i % 23 * 6.5f - 75, 0, i / 23 * 6.5f - 68)))));
        Game.Begin(host, "Crowded");
        var cost = Measure.Best(() => host.NextFrame(), 600);
        Game.End();
        return cost;
    }
}
