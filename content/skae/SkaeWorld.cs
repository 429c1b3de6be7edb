using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>The fire world, to walk through.</summary>
public static class SkaeWorld
{
    /// <summary>The last light comes through the smoke beside the volcano.</summary>
    internal static readonly Vector3 SunAngles = new(30, -14, 0);

    public static IEnumerable<SceneObject> Build()
    {
        Cinders.Landscape.Prepare();
        var props = new FireProps(areWaysOpen: false);
        return Build(props, SkaeStory.Write(props), Prowlers.Elsewhere());
    }

    /// <summary>For the makers: the land without its story, with all ways open and a beast in each great place.</summary>
    public static IEnumerable<SceneObject> Untold() => Build(new(areWaysOpen: true), new(), CinderBeasts.Build());

    static IEnumerable<SceneObject> Build(FireProps props, Story story, IEnumerable<SceneObject> battles)
    {
        var ash = AshFall.Create();
        var stage = Stage(AshRoad.Start.OnGround(), AshRoad.Start.Yaw, CindersMap.Chart, story);
        // Each comes below the zone that it stands in.
        SceneObject[] inhabitants =
        [
            .. props.All,
            .. Shelters.All(),
            PrizeChests.Orvins(ForgeCamp.WizardsChest.OnGround(), ForgeCamp.WizardsChest.Yaw),
            PrizeChests.Ancient(ForgeCamp.AncientChest.OnGround(), ForgeCamp.AncientChest.Yaw),
        ];
        // She borrows it in the first quest.
        var bow = new YsoldesBowManager { BowQuest = story.Quests.FirstOrDefault() };
        return FireGear.Into(stage.Around(
        [
            new("Air") { Air() },
            Light(),
            ash,
            Volcano.Create(),
            .. Cinders.Landscape.Build(inhabitants, new() { atmosfericFx1 = stage.Weather, atmosfericFx2 = ash.Get<Particles>() }),
        ],
        title: FireTitle.Create(),
        battles), bow);
    }

    /// <summary>What is played with in the Cinders, also in the makers' yards.</summary>
    public static Stage Stage(Vector3 start, float yaw = 0, Chart? map = null, Story? story = null) => new(start, yaw)
    {
        Map = map,
        Story = story ?? new(),
        Weather = AshFall.Around(),
        Senses = FireSenses.Create(),
    };

    /// <summary>A dim red sky, and warm light from below.</summary>
    internal static Air Air() => new()
    {
        SkyAbove = 0x1E1630, SkyBelow = 0x5A3036, Glow = 0xE86C38, LightFromSky = 0x6E6690, LightFromGround = 0xA85E48,
        Clouds = 0.5f, CloudLight = 0x6A3A40, FogEnd = 1000,
    };

    // The script turns it by its name for two of the fights.
    static SceneObject Light()
    {
        var lights = Daylight.Create(SunAngles, 0xFFC4A4, strength: 2, forBeasts: 0xFF7850);
        lights.Child("Sun")!.Name = "_DirectionalLight_Env";
        return lights;
    }
}
