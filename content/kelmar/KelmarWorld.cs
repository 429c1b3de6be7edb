using System.Numerics;
using Engine;

namespace Content.Kelmar;

/// <summary>The sea world, to walk through.</summary>
public static class KelmarWorld
{
    internal static readonly Vector3 SunAngles = new(50, -140, 0);

    public static IEnumerable<SceneObject> Build()
    {
        Shallows.Landscape.Prepare();
        var props = new SeaProps(areWaysOpen: false);
        return Build(WreckBeach.Start, props, KelmarStory.Write(props), []);
    }

    /// <summary>For the makers: the land without its story, with all ways open and a beast in each great place.</summary>
    public static IEnumerable<SceneObject> Untold() => Build(BaseCamp.Start, new(areWaysOpen: true), new(), ShoreBeasts.Build());

    static IEnumerable<SceneObject> Build(Spot start, SeaProps props, Story story, IEnumerable<SceneObject> battles)
    {
        // Each comes below the zone that it stands in.
        SceneObject[] inhabitants = [.. props.All, Campfire.Create(BaseCamp.Fire.OnGround()), PrizeChests.Orvins(BaseCamp.WizardsChest.OnGround(), BaseCamp.WizardsChest.Yaw)];
        return SeaStage.At(start.OnGround(), start.Yaw, story, KelmarMap.Chart).Around(
        [
            new("Air")
            {
                new Air { SkyAbove = 0x3F8FE0, SkyBelow = 0xBFE4F4, Glow = 0xFFF2D8, LightFromSky = 0xA8C4DC, LightFromGround = 0xB0A48C, Clouds = 0.42f, FogEnd = 600 },
            },
            Daylight.Create(SunAngles, 0xFFF0D4, strength: 2, forBeasts: 0x7FC0FF),
            Sea.Shown(Shallows.Depths, Shallows.SeaArea, SunAngles),
            Whirl.Create(OpenSea.Eye),
            props.Script,
            props.Storm,
            // By this name the story's handlers find them.
            props.Quillops,
            .. Shallows.Landscape.Build(inhabitants),
        ],
        title: TitleScene.Create(),
        battles);
    }
}
