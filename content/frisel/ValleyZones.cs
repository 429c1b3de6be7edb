/*
 * Builds the valley's teleporter and habitats one after the other, as a caller walks through
 * Build. The three markers are made first, because the same objects serve twice: as children of
 * the teleporter, and as the places that zones and gates point to. Zone joins air, sound, volume
 * and gate into one object, and Gate makes the pair of triggers across the road.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>The three zones of the valley with their air and sound, and the places where the hero can come back.</summary>
public static class ValleyZones
{
    public static IEnumerable<SceneObject> Build()
    {
        // These lines run again on each walk through the result, and a second walk makes new
        // markers.
        var camp = Place("TP_BaseCamp", 0, -64.5f, 0);
        var bridge = Place("TP_BaseCampBridge", 5, -17, 0);
        var pass = Place("TP_FriselBattle", -25, 62, 0);
        yield return new("Teleporter") { new Teleporter(), camp, bridge, pass };

        // Along z the volumes run from -105 to -55, from -54.5 to 46.5 and from 47 to 113, so no
        // two overlap.
        yield return new("Habitats", tag: "Habitats")
        {
            new HabitatsManager(),
            Zone("0_BaseCamp", "Base Camp", new(0, 0, -80), new(120, 120, 50), camp, fog: 0xD6C6D6, sky: new(0.54f, 0.5f, 0.5f), view: 190, ValleySounds.Camp(),
                Gate(0, -58, -54, inside: camp, outside: null)),
            Zone("1_FrostwindRiver", "Frostwind River", new(0, 0, -4), new(220, 120, 101), camp, fog: 0xC2CCEA, sky: new(0.5f, 0.5f, 0.5f), view: 230, ValleySounds.River(),
                Gate(0, -50, -54, inside: bridge, outside: camp)),
            Zone("2_HighPass", "High Pass", new(0, 0, 80), new(220, 160, 66), bridge, fog: 0xBCD2EE, sky: new(0.42f, 0.5f, 0.56f), view: 290, ValleySounds.Pass(),
                Gate(-22.5f, 60, 56, inside: pass, outside: bridge)),
        };
    }

    static SceneObject Place(string name, float x, float z, float yaw) => new(name, FriselValley.At(x, z, 0.05f), yaw);

    static SceneObject Zone(string name, string title, Vector3 middle, Vector3 size, SceneObject comesBackTo, Colour fog, Colour sky, float view, HabitatAudio sounds, SceneObject gate)
    {
        return new(name)
        {
            new Habitat { habitatName = title, fogColor = fog, skyTint = sky, viewDistance = view, Audio = sounds, deathTeleportTP = comesBackTo },
            sounds,
            new SceneObject("Volume", at: middle, layer: Layers.Volumes) { new HabitatTrigger(), new BoxCollider { Size = size, IsTrigger = true } },
            gate,
        };
    }

    /// <summary>Two volumes across the road.</summary>
    static SceneObject Gate(float x, float insideZ, float outsideZ, SceneObject? inside, SceneObject? outside)
    {
        // The sides lie 4 apart and are 1.5 deep: at -58 and -54 that leaves a gap of 2.5.
        return new("Gate") { new HabitatEntrance { marker_entrance = inside, marker_exit = outside }, Side("Inside", insideZ), Side("Outside", outsideZ) };

        SceneObject Side(string name, float z) => new(name, FriselValley.At(x, z, 2), layer: Layers.Volumes)
        {
            new HabitatGateTrigger(), new BoxCollider { Size = new(30, 12, 1.5f), IsTrigger = true },
        };
    }
}
