using System.Reflection;
using Content.Kelmar;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>All scenes of the game by their names.</summary>
public static class Worlds
{
    public const string First = "preloader";

    /// <summary>Each is a folder of its own, and a line here.</summary>
    static readonly World[] worlds =
    [
        FriselWorld.World,
        KelmarWorld.World,
        SkaeWorld.World,
    ];

    /// <summary>Those that a player comes to.</summary>
    static readonly Dictionary<string, Func<IEnumerable<SceneObject>>> played = new(worlds.ToDictionary(static world => world.Scene, static world => world.Build))
    {
        [First] = Preloader.Build,
        ["loading"] = LoadingWorld.Build,
        [WayDown.Below] = WyrmsBed.Build,
    };

    /// <summary>With those for people who make the game. To list the arenas, each world has to call its fighters together.</summary>
    public static IReadOnlyDictionary<string, Func<IEnumerable<SceneObject>>> All => field ??=
        new Dictionary<string, Func<IEnumerable<SceneObject>>>(played.Concat(Arena.All))
    {
        ["Yard"] = static () => Yard.With([]),
        ["Shore"] = static () => ShoreYard.With(story: null),
        ["Things"] = ThingsYard.OfSnowAndSea,
        ["FireThings"] = ThingsYard.OfFire,
        ["Archery"] = ArcheryYard.Build,
        ["Prizes"] = static () => Yard.With(
        [
            PrizeChests.Orvins(new(-2, 0, 2), yaw: 170),
            PrizeChests.Ancient(new(2, 0, 2), yaw: 190),
            CodeStone.For(Artifact.ArtifactTypes.EmblemOfTheOak, new(4.6f, 0, 4), yaw: 200),
        ]),
        ["Interface"] = InterfaceGallery.Build,
        ["Arena"] = Arena.Build,
        ["Awards"] = AwardsGallery.Build,
        ["Tracks"] = TracksGallery.Build,
        ["Trial"] = TrialGallery.Build,
        ["Talk"] = TalkYard.Build,
        ["Effects"] = EffectsGallery.Build,
        ["Lighting"] = LightingGallery.Build,
    };

    /// <summary>All projects of content.</summary>
    public static IEnumerable<AssemblyName> Projects =>
        typeof(Worlds).Assembly.GetReferencedAssemblies().Append(typeof(Worlds).Assembly.GetName())
            .Where(static project => project.Name!.StartsWith("Content.", StringComparison.Ordinal));

    /// <summary>Each project has one, which is named after it.</summary>
    public static IEnumerable<string> Packs => Projects.Select(static project => project.Name!.Split('.')[^1].ToLowerInvariant());

    /// <summary>The rules go by what the worlds say of themselves, whichever scenes there are.</summary>
    /// <param name="others">Further ones, which bring their scene along.</param>
    public static void Introduce(params World[] others)
    {
        World.All = [.. worlds, .. others];
        foreach (var world in others) Scenes.Register(world.Scene, world.Build);
    }

    /// <summary>All that a game needs which begins in this scene.</summary>
    public static void RegisterFor(string scene)
    {
        Introduce();
        // Who tries what he makes is told what it lacks.
        Needs.AreChecked |= !played.ContainsKey(scene);
        if (!played.ContainsKey(scene)) Register();
        else foreach (var (name, build) in played) Scenes.Register(name, build);
    }

    /// <param name="withStory">Without it a world is only land and beasts, for those who try or measure these.</param>
    public static void Register(bool withStory = true)
    {
        Introduce();
        foreach (var (name, build) in All) Scenes.Register(name, build);
        if (withStory) return;
        foreach (var world in worlds) Scenes.Register(world.Scene, world.Untold ?? world.Build);
    }
}
