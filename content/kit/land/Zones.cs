using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Makes a zone of each place of a terrain, and a gate wherever a way leads from one into another.</summary>
sealed class Zones(Terrain terrain)
{
    /// <summary>How far behind a border the hero comes back.</summary>
    const float Inside = 7;

    readonly SceneObject teleporter = new("Teleporter") { new Teleporter() };
    readonly Dictionary<Place, SceneObject> zones = [];

    /// <param name="inhabitants">Each comes below the zone that it stands in; a group below that of its first member.</param>
    public SceneObject[] Build(IEnumerable<SceneObject> inhabitants, HabitatsManager manager)
    {
        var places = terrain.Of.Places;
        teleporter.Add(places.SelectMany(place => place.Gates).Select(gate => Marker(gate.Name, gate.Spot)));
        foreach (var place in places) zones[place] = Zone(place);
        foreach (var way in terrain.Of.Ways) AddGates(way);
        foreach (var inhabitant in inhabitants)
        {
            var at = Where(inhabitant);
            zones[terrain.PlaceAt(at.X, at.Z)].Add(inhabitant);
        }
        return [teleporter, new("Habitats", tag: "Habitats") { manager, new ZoneBorders { Places = places }, zones.Values }];
    }

    static Vector3 Where(SceneObject thing) =>
        thing is { Position: { X: 0, Z: 0 }, Children: [var first, ..] } ? Where(first) : thing.Position;

    static SceneObject Marker(string name, Spot spot) => new(name, spot.OnGround(0.05f), spot.Yaw);

    SceneObject Zone(Place place)
    {
        var (climate, sounds) = (place.Climate, place.Sounds());
        var zone = new SceneObject(place.Name)
        {
            new Habitat
            {
                habitatName = place.Name,
                Audio = sounds,
                deathTeleportTP = teleporter.Child(place.ComesBackTo) ?? throw new InvalidOperationException($"{place} has no gate \"{place.ComesBackTo}\"."),
                fogColor = climate.Fog,
                skyTint = climate.Sky,
                volcanoTint = climate.Volcano,
                viewDistance = climate.View,
                hasAtmosfericFx1 = !climate.IsSheltered,
                hasAtmosfericFx2 = climate.IsWindy,
                EnterEvent = place.WhenEntered,
                ExitEvent = place.WhenLeft,
                deathEvent = place.WhenBeaten,
            },
            new ZoneLight { Climate = climate },
            sounds,
            place.Things(),
            place.Finds(),
        };
        if (place.Script != null) zone.Add(place.Script());
        return zone;
    }

    void AddGates(Way way)
    {
        Spot[] steps = [.. way.Every(1).Select(step => step.On(terrain))];
        var places = Array.ConvertAll(steps, step => terrain.PlaceAt(step.X, step.Z));
        for (var i = 1; i < steps.Length; i++)
        {
            var (from, to) = (places[i - 1], places[i]);
            if (from == to) continue;
            var ahead = Marker($"TP_{Title(to)}From{Title(from)}", Firm(steps[i..]));
            var back = Marker($"TP_{Title(from)}From{Title(to)}", Firm([.. Enumerable.Reverse(steps[..i])]).Turned(180));
            teleporter.Add([ahead, back]);
            zones[to].Add(Gate(steps[i], inside: ahead, outside: back));
            zones[from].Add(Gate(steps[i].Turned(180), inside: back, outside: ahead));
        }

        static string Title(Place place) => place.Name[(place.Name.IndexOf('_') + 1)..];
    }

    /// <summary>The first of some steps that is well behind the border, and not on a bridge.</summary>
    Spot Firm(Spot[] steps) => steps.Skip((int)Inside).FirstOrDefault(step => terrain.FromRim(step.X, step.Z) > 4, steps[^1]);

    /// <summary>Two volumes from rim to rim across a way that looks into the zone.</summary>
    SceneObject Gate(Spot way, SceneObject inside, SceneObject outside)
    {
        return new("Gate") { new HabitatEntrance { marker_entrance = inside, marker_exit = outside }, Side("Inside", 1),
            Side("Outside", -1) };

        SceneObject Side(string name, float ahead)
        {
            var at = way.Moved(0, ahead);
            var (left, right) = (terrain.RoomBeside(at, -1), terrain.RoomBeside(at, 1));
            return new(name, at.OnGround(), at.Yaw, layer: Layers.Volumes)
            {
                new HabitatGateTrigger(),
                new BoxCollider { Size = new(left + right + 6, 30, 1), Centre = new((right - left) / 2, 0, 0), IsTrigger = true },
            };
        }
    }
}
