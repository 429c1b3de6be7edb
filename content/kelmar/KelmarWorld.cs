using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Kelmar;

/// <summary>The sea world, to walk through.</summary>
public static class KelmarWorld
{
    public static readonly World World = new(WorldType.KELMAR)
    {
        Build = Build, Untold = Untold, Texts = WyrmbinderDataLoader.localizationsKelmarFile, IsDownloadable = true,
        Door = static () => new WorldDoor(WorldType.KELMAR, WorldChart.Shallows, DoorPictures.SeaArch, BeastPictures.Kelmar, Light: 0x9CF5D0).Create(),
        Picture = BeastPictures.Kelmar, GearIcon = "summer_icon",
        Quests = 32, FirstQuest = "00_LookAroundTheBeach", GreatDailies = ["Daily_Kelmar", "Daily_Reefgrin"],
        Beast = Character.ID.Kelmar,
        Achievements = Achievements_Kelmar.Create,
        Meetings =
        [
            new("Kelmar", medium, "Kelmar_1"), new("Kelmar", hard, "Kelmar_2"), new("Kelmar", nightmare, "Kelmar_3"), new("Kelmar", hell, "Kelmar_Daily"),
            new("Reefgrin", hell, "Reefgrin_Daily"), new("Titan Crab", hell, "Titan Crab_Daily"),
        ],
        WhenTold = KelmarCompletedEvents.ExecuteEvent,
        ShieldCare = static () => EmblemOfKelmar.value1,
        Dearness = 1.25f, RaidMusic = "music_pirates_battle",
    };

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
        var land = Shallows.Landscape.Build(inhabitants);
        props.Things.BaseCamp = In<Habitat>(land, static zone => zone.habitatName == BaseCamp.Place.Name);
        props.Things.SeaBattle = In<Shipwreck>(land, static _ => true).Owner;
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
            props.Quillops,
            .. land,
        ],
        title: TitleScene.Create(),
        battles);
    }

    static T In<T>(SceneObject[] land, Func<T, bool> fits) where T : Component => land.SelectMany(static part => part.GetAllBelow<T>(inactiveToo: true)).First(fits);
}
