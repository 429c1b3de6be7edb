using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Skae;

/// <summary>The fire world, to walk through.</summary>
public static class SkaeWorld
{
    public static readonly World World = new(WorldType.SKAE)
    {
        Build = Build, Untold = Untold, Texts = WyrmbinderDataLoader.localizationsSkaeFile, IsDownloadable = true,
        Door = static () => new WorldDoor(WorldType.SKAE, WorldChart.Cinders, DoorPictures.FireArch, BeastPictures.Skae, Light: 0xFFB050) { FliesApart = true }.Create(),
        Picture = BeastPictures.Skae, GearIcon = "flames_icon", News = "update_skae",
        Quests = 30, FirstQuest = "00_InvestigateArea", GreatDailies = ["Daily_FlameBird", "Daily_Specter"],
        Beast = Character.ID.Skae,
        Achievements = Achievements_Skae.Create,
        Meetings =
        [
            new("Eternal King", hell, "Eternal King Daily"), new("Spect", hell, "Specter Daily"),
            new("Skae", hard, "Skae_2"), new("Skae", nightmare, "Skae_3"), new("Skae", hell, "Skae_Daily"),
        ],
        WhenTold = SkaeCompletedEvents.ExecuteEvent,
        WhenQuestsGoOn = static () => Scenes.FindFirst<SkaeSpecificEvents>()?.FirstSkaeCheck(),
        WhenWon = SkaeSecondBattle.OnWon, WhenSurrendered = SkaeSecondBattle.OnSurrendered,
        Dearness = 1.25f, HasArtifacts = true, HasArchery = true, HasNarrowWays = true, IsBurnt = true,
    };

    /// <summary>The last light comes through the smoke beside the volcano.</summary>
    internal static readonly Vector3 SunAngles = new(30, -14, 0);

    public static IEnumerable<SceneObject> Build()
    {
        Cinders.Landscape.Prepare();
        var props = new FireProps(areWaysOpen: false);
        return Build(props, SkaeStory.Write(props), []);
    }

    /// <summary>For the makers: the land without its story, with all ways open and a beast in each great place.</summary>
    public static IEnumerable<SceneObject> Untold() => Build(new(areWaysOpen: true), new(), CinderBeasts.Build());

    static IEnumerable<SceneObject> Build(FireProps props, Story story, IEnumerable<SceneObject> battles)
    {
        var ash = AshFall.Create();
        // She borrows the bow in the first quest.
        var stage = Stage(AshRoad.Start.OnGround(), AshRoad.Start.Yaw, CindersMap.Chart, story, story.Quests.FirstOrDefault());
        // Each comes below the zone that it stands in.
        SceneObject[] inhabitants =
        [
            .. props.All,
            .. Comforts.All(),
            PrizeChests.Orvins(ForgeCamp.WizardsChest.OnGround(), ForgeCamp.WizardsChest.Yaw),
            PrizeChests.Ancient(ForgeCamp.AncientChest.OnGround(), ForgeCamp.AncientChest.Yaw),
        ];
        return stage.Around(
        [
            new("Air") { Air() },
            Light(props),
            ash,
            Volcano.Create(),
            .. Cinders.Landscape.Build(inhabitants, new() { atmosfericFx1 = stage.Weather, atmosfericFx2 = ash.Get<Particles>() }),
        ],
        title: TitleScene.Create(),
        battles);
    }

    /// <summary>What is played with in the Cinders, also in the makers' yards.</summary>
    /// <param name="bowQuest">Until it is done Ysolde has no bow. Without one she carries it from the start.</param>
    public static Stage Stage(Vector3 start, float yaw = 0, Chart? map = null, Story? story = null, Quest? bowQuest = null)
    {
        story ??= new();
        story.Dialogs.Owner.Add(FireGear.Lines());
        var bowPage = BowPage.Create(out var crosshair);
        return new(start, yaw)
        {
            Map = map,
            Story = story,
            Weather = AshFall.Around(),
            Senses = FireGear.Senses(),
            Pages = [bowPage, PlatformsPage.Create()],
            CompanionsOutfit = her => Archer.Arm(her.Get<Wyrmbinder.Ysolde>()!, crosshair, new() { BowQuest = bowQuest }),
        };
    }

    /// <summary>A dim red sky, and warm light from below.</summary>
    internal static Air Air() => new()
    {
        SkyAbove = 0x1E1630, SkyBelow = 0x5A3036, Glow = 0xE86C38, LightFromSky = 0x6E6690, LightFromGround = 0xA85E48,
        Clouds = 0.5f, CloudLight = 0x6A3A40, FogEnd = 1000,
    };

    static SceneObject Light(FireProps props)
    {
        var lights = Daylight.Create(SunAngles, 0xFFC4A4, strength: 2, forBeasts: 0xFF7850);
        props.Things.Light = lights.Need("Sun");
        return lights;
    }
}
