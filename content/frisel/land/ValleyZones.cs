using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Frisel;

/// <summary>The three zones of the valley with their air and sound, and the places where the hero can come back.</summary>
public static class ValleyZones
{
    // Wider than the hero, who so is never in two zones at once.
    const float Gap = 0.8f;

    sealed record Climate(Colour Fog, Colour Sky, Colour Sunlight, Colour Shade, float View, bool IsWindy = false);

    static readonly Climate
        warm = new(Fog: 0xEBCFC4, Sky: new(0.62f, 0.52f, 0.47f), Sunlight: 0xF5B97E, Shade: 0xAAAAD2, View: 290),
        blue = new(Fog: 0xAEC6EE, Sky: new(0.44f, 0.48f, 0.51f), Sunlight: 0xDDB994, Shade: 0x94ABDC, View: 250),
        bright = new(Fog: 0xDCECFA, Sky: new(0.36f, 0.52f, 0.58f), Sunlight: 0xE6D0B0, Shade: 0xA6BEE2, View: 330, IsWindy: true);

    public static IEnumerable<SceneObject> Build()
    {
        var (campGate, passGate) = (ValleyMap.CampGate, ValleyMap.PassGate);
        var camp = Place("TP_BaseCamp", ValleyMap.Start);
        var beforeCamp = Place("TP_BaseCampGate", campGate.Moved(0.9f, 6).Turned(25));
        var bridge = Place("TP_BaseCampBridge", ValleyMap.Bridge.Moved(0.2f, -12.8f));
        // A gate of such a name counts for more than the zone when the hero has fallen.
        var crossed = Place("TP_BridgeForcedGate", ValleyMap.Bridge.Moved(0.8f, 12.8f).Turned(40));
        var climb = Place("TP_HighPass", passGate.Moved(-1, 6).Turned(-25));
        var hall = Place("TP_FriselBattle", ValleyMap.Frisel.Edge(180, 11));
        yield return new("Teleporter") { new Teleporter(), camp, beforeCamp, bridge, crossed, climb, hall };

        // Whoever has crossed the river begins at the bridge the next time, and is not carried all the way home.
        yield return new("Bridge gate", ValleyMap.Bridge.OnGround(3), layer: Layers.Volumes)
        {
            new GateForcer { forcedTr = crossed }, new BoxCollider { Size = new(200, 12, 2), IsTrigger = true },
        };

        var drift = SnowDrift.Create();
        yield return drift;
        yield return new("Habitats", tag: "Habitats")
        {
            new HabitatsManager { atmosfericFx2 = drift.Get<Particles>() },
            Zone("0_BaseCamp", "Base Camp", (-120, campGate.Z), camp, warm, ValleySounds.Camp(),
                Gate(campGate.Turned(180), width: 8, inside: camp, outside: beforeCamp)),
            Zone("1_FrostwindRiver", "Frostwind River", (campGate.Z, passGate.Z), camp, blue, ValleySounds.River(),
                Gate(campGate, width: 8, inside: beforeCamp, outside: camp), Gate(passGate.Turned(180), width: 30, inside: null, outside: null)),
            Zone("2_HighPass", "High Pass", (passGate.Z, 130), hall, bright, ValleySounds.Pass(),
                Gate(passGate, width: 30, inside: climb, outside: crossed)),
        };
    }

    static SceneObject Place(string name, Spot spot) => new(name, spot.OnGround(0.05f), spot.Yaw);

    static SceneObject Zone(string name, string title, (float South, float North) reach, SceneObject comesBackTo, Climate climate, HabitatAudio sounds, params SceneObject[] gates)
    {
        return new(name)
        {
            new Habitat
            {
                habitatName = title, Audio = sounds, deathTeleportTP = comesBackTo,
                fogColor = climate.Fog, skyTint = climate.Sky, viewDistance = climate.View, hasAtmosfericFx2 = climate.IsWindy,
            },
            new ZoneLight { Sunlight = climate.Sunlight, Shade = climate.Shade },
            sounds,
            new SceneObject("Volume", at: new(0, 0, (reach.South + reach.North) / 2), layer: Layers.Volumes)
            {
                new HabitatTrigger(), new BoxCollider { Size = new(240, 160, reach.North - reach.South - Gap), IsTrigger = true },
            },
            gates,
        };
    }

    /// <summary>Two volumes across the way, which looks into the zone.</summary>
    static SceneObject Gate(Spot way, float width, SceneObject? inside, SceneObject? outside)
    {
        return new("Gate") { new HabitatEntrance { marker_entrance = inside, marker_exit = outside }, Side("Inside", 1), Side("Outside", -1) };

        SceneObject Side(string name, float ahead) => new(name, way.Moved(0, ahead).OnGround(2), way.Yaw, layer: Layers.Volumes)
        {
            new HabitatGateTrigger(), new BoxCollider { Size = new(width, 14, 1), IsTrigger = true },
        };
    }
}
