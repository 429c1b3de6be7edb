/*
 * Describes the snow world to the game and puts its scene together. The public Build prepares the
 * landscape, makes props with the ways closed and lets the story be written on them; Untold takes
 * open ways, an empty story and waiting beasts instead. Both end in the private Build, which sets
 * air, daylight, drifting snow and landscape around a stage. Stage can also be called alone, and
 * then uses an empty story and no map.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.GameCenterAchievements.AchievementType;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Frisel;

/// <summary>The snow world, to walk through.</summary>
public static class FriselWorld
{
    /// <summary>
    /// Build, Untold and the lambdas are handed over as functions, so filling this field builds no
    /// scene, and ShieldCare reads its value anew at each call. Frisel has one meeting for each of
    /// three difficulties; the other beasts have only hell.
    /// </summary>
    public static readonly World World = new(WorldType.FRISEL)
    {
        Build = Build, Untold = Untold, Texts = WyrmbinderDataLoader.localizationsFriselFile,
        Door = static () => new WorldDoor(WorldType.FRISEL, WorldChart.Rimewold, DoorPictures.SnowArch, BeastPictures.Frisel, Light: 0x58B4FF).Create(),
        Picture = BeastPictures.Frisel,
        Quests = 33, FirstQuest = "00_FollowFriselFootprints", GreatDailies = ["Daily_Frisel", "Daily_Vilemaw"],
        Beast = Character.ID.Frisel, BeastTask = null,
        Achievements = Achievements_Frisel.Create,
        Meetings =
        [
            new("Frisel", hard, "Frisel_2", RecoverSatchel_ID), new("Frisel", nightmare, "Frisel_3"), new("Frisel", hell, "Frisel_Daily"),
            new("Vilemaw", hell, "Vilemaw_Daily"), new("Ulgrot", hell, "Ulgrot_Daily"), new("Ice Golem", hell, "Ice Golem_Daily"),
        ],
        WhenTold = FriselCompletedEvents.ExecuteEvent,
        ShieldCare = static () => EmblemOfFrisel.value1,
    };

    /// <summary>
    /// Height above the horizon first, then yaw, in degrees.
    /// </summary>
    internal static readonly Vector3 SunAngles = new(26, 62, 0);

    public static IEnumerable<SceneObject> Build()
    {
        Rimewold.Landscape.Prepare();
        // The same props go to the story and into the scene. With a second set, the story would
        // act on things that do not stand in the world.
        var props = new StoryProps(areWaysOpen: false);
        return Build(props, FriselStory.Write(props), Roamers.Elsewhere());
    }

    /// <summary>For the makers: the land without its story, with all ways open and a beast in each great place.</summary>
    public static IEnumerable<SceneObject> Untold() =>
    [
        .. Build(new(areWaysOpen: true), new(), ValleyBeasts.Build()),
        Campfire.Create(BaseCamp.Fire.OnGround()),
        PrizeChests.Orvins(BaseCamp.WizardsChest.OnGround(), BaseCamp.WizardsChest.Yaw),
    ];

    static IEnumerable<SceneObject> Build(StoryProps props, Story story, IEnumerable<SceneObject> battles)
    {
        // Made before the list below because it is used twice: as an object in the scene, and for
        // its particles, which the landscape gets as its second effect.
        var drift = SnowDrift.Create();
        // Has to exist before the landscape, which takes the stage's weather as its first effect.
        var stage = Stage(BaseCamp.Start.OnGround(), BaseCamp.Start.Yaw, FriselMap.Chart, story);
        // Each comes below the zone that it stands in.
        SceneObject[] inhabitants =
        [
            .. props.All,
            .. Comforts.All(),
            CodeStone.For(Wyrmbinder.Artifact.ArtifactTypes.EmblemOfTheOak, OldWood.CodeStone.OnGround(), OldWood.CodeStone.Yaw),
        ];
        // The title and the battles are passed beside the list and not in it, so the stage
        // receives them apart from the land.
        return stage.Around(
        [
            new("Air")
            {
                new Air
                {
                    SkyAbove = 0x5482D0, SkyBelow = 0xC6CAE8, Glow = 0xFFDCB8, LightFromSky = 0xA3B0DE, LightFromGround = 0x9C9CB0,
                    Clouds = 0.5f, FogEnd = 600,
                },
            },
            Daylight.Create(SunAngles, 0xFFC795, strength: 2.9f, forBeasts: 0x6FA8FF),
            drift,
            .. Rimewold.Landscape.Build(inhabitants, new() { atmosfericFx1 = stage.Weather, atmosfericFx2 = drift.Get<Particles>() }),
        ],
        title: TitleScene.Create(),
        battles);
    }

    /// <summary>What is played with in the snow, also in the makers' yards.</summary>
    public static Stage Stage(Vector3 start, float yaw = 0, Chart? map = null, Story? story = null) => new(start, yaw)
    {
        Map = map,
        Story = story ?? new(),
        Weather = Weather.Snowfall(),
        Senses = SnowSenses.WithGoblins(),
    };
}
