using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>A part of a world that is remembered by one thing: its ground, its air, and what stands in it. It is a zone.</summary>
/// <param name="name">Of the zone, after its number: "0_BaseCamp". Its title is the text "habitat_" and this name.</param>
public sealed class Place(string name)
{
    public string Name { get; } = name;

    /// <summary>Where one can walk. The zone reaches half way to the rooms of the next place.</summary>
    public Region[] Rooms { get; init; } = [];
    /// <summary>How high the land lies, as y, where no way says it.</summary>
    public Vector3[] Heights { get; init; } = [];
    public Clearing[] Clearings { get; init; } = [];
    /// <summary>How high the land behind the rim is in a region. Below zero it falls away, behind a row of boulders.</summary>
    public (Region Where, float Metres)[] Brinks { get; init; } = [];
    /// <summary>Where the rim has no rock, because the ground goes on under deep water.</summary>
    public Region[] Shores { get; init; } = [];
    /// <summary>What makes a cave of it.</summary>
    public Vault? Vault { get; init; }
    /// <summary>Where what covers the land is gone, and what shows there.</summary>
    public (Region Where, Colour Colour)[] Bare { get; init; } = [];
    /// <summary>Multiplies the colour of the ground.</summary>
    public Colour Tint { get; init; } = Colour.White;
    /// <summary>It is not on the map.</summary>
    public bool IsSecret { get; init; }
    /// <summary>How thickly trees stand, from 0 to 1.</summary>
    public float Growth { get; init; } = 0.3f;

    public required Climate Climate { get; init; }
    public required Func<HabitatAudio> Sounds { get; init; }
    /// <summary>Where the hero can be sent, each named "TP_...".</summary>
    public (string Name, Spot Spot)[] Gates { get; init; } = [];
    /// <summary>The gate at which he comes to himself after a defeat here.</summary>
    public string ComesBackTo { get; init; } = "TP_BaseCamp";
    /// <summary>Stands on the zone, and may have handlers for when the player comes in, goes out and is beaten there.</summary>
    public Func<Component>? Script { get; init; }
    /// <inheritdoc cref="Script"/>
    public string WhenEntered { get; init; } = "";
    /// <inheritdoc cref="Script"/>
    public string WhenLeft { get; init; } = "";
    /// <inheritdoc cref="Script"/>
    public string WhenBeaten { get; init; } = "";
    public Func<IEnumerable<SceneObject>> Things { get; init; } = static () => [];
    /// <summary>What is there to be found and tapped, and so is not on the map.</summary>
    public Func<IEnumerable<SceneObject>> Finds { get; init; } = static () => [];

    /// <inheritdoc cref="Region.Away"/>
    public float Away(float x, float z, float within = float.MaxValue)
    {
        foreach (var room in Rooms) within = MathF.Min(within, room.Away(x, z, within));
        return within;
    }

    public override string ToString() => Name;
}
