using Content.Kelmar;
using Engine;

namespace Content;

/// <summary>All scenes of the game by their names.</summary>
public static class Worlds
{
    public const string First = "preloader";

    public static IReadOnlyDictionary<string, Func<IEnumerable<SceneObject>>> All { get; } = new Dictionary<string, Func<IEnumerable<SceneObject>>>(Arena.All)
    {
        [First] = Preloader.Build,
        ["loading"] = LoadingWorld.Build,
        ["Frisel"] = FriselWorld.Build,
        ["Kelmar"] = KelmarWorld.Build,
        ["Skae"] = SkaeWorld.Build,
        [WayDown.Below] = WyrmsBed.Build,

        // For those who make the game.
        ["Yard"] = static () => Yard.With([]),
        ["Shore"] = static () => ShoreYard.With(story: null),
        ["Things"] = ThingsYard.OfSnowAndSea,
        ["FireThings"] = ThingsYard.OfFire,
        ["Archery"] = ArcheryYard.Build,
        ["Prizes"] = static () => Yard.With(
        [
            PrizeChests.Orvins(new(-2, 0, 2), yaw: 170),
            PrizeChests.Ancient(new(2, 0, 2), yaw: 190),
            CodeStone.For(Wyrmbinder.Artifact.ArtifactTypes.EmblemOfTheOak, new(4.6f, 0, 4), yaw: 200),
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

    /// <summary>Each project of content has one, and is named after it.</summary>
    public static IEnumerable<string> Packs =>
        from project in typeof(Worlds).Assembly.GetReferencedAssemblies().Append(typeof(Worlds).Assembly.GetName())
        let name = project.Name!.Split('.')
        where name is ["Content", _]
        select name[1].ToLowerInvariant();

    /// <param name="withStory">Without it a world is only land and beasts, for those who try or measure these.</param>
    public static void Register(bool withStory = true)
    {
        foreach (var (name, build) in All) Scenes.Register(name, build);
        if (withStory) return;
        Scenes.Register("Frisel", FriselWorld.Untold);
        Scenes.Register("Kelmar", KelmarWorld.Untold);
        Scenes.Register("Skae", SkaeWorld.Untold);
    }
}
