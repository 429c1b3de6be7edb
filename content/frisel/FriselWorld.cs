using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content.Frisel;

/// <summary>The snow world, to walk through.</summary>
public static class FriselWorld
{
    public static IEnumerable<SceneObject> Build() => Stage(ValleyMap.Start.OnGround(), ValleyMap.Start.Yaw, FriselMap.Chart).Around(
    [
        new("Air") { new Air { SkyAbove = 0x5F88D0, SkyBelow = 0xC6CAE8, Glow = 0xFFC8A6, LightFromSky = 0xA3B0DE, LightFromGround = 0xA596AC, FogStart = 22, FogEnd = 230 } },
        new("Sun", angles: new(24, 62, 0)) { new Sun { Colour = 0xFFC795, Strength = 2.9f } },
        new("Land", tag: "Snow", layer: WorldCamera.GroundLayer)
        {
            new ModelView(FriselValley.Ground) { SharedMaterial = ValleyFinishes.Ground }, new MeshCollider(FriselValley.Ground),
        },
        new("River", tag: "Rock", layer: WorldCamera.GroundLayer)
        {
            new ModelView(FriselValley.River) { SharedMaterial = ValleyFinishes.Ice }, new MeshCollider(FriselValley.River),
        },
        new("Base camp") { BaseCamp.Build() },
        new("Road") { ValleyPlaces.Build() },
        new("Woods") { Woods.Build() },
        .. ValleyZones.Build(),
    ],
    title: TitleScene.Create(),
    battles: ValleyBeasts.Build());

    /// <summary>What is played with in the snow, also in the makers' yards.</summary>
    public static Stage Stage(Vector3 start, float yaw = 0, Chart? map = null, Story? story = null) => new(start, yaw)
    {
        Map = map,
        Story = story ?? new(),
        Weather = Weather.Snowfall(),
        Senses = SnowSenses.WithGoblins(),
    };
}
