using Content;
using Wyrmbinder;

namespace Tests;

/// <summary>A fourth world, as empty as a world can be.</summary>
static class VurnaWorld
{
    public static readonly World World = new(WorldType.VURNA)
    {
        Build = static () => Yard.With([]),
        Door = static () => new WorldDoor(WorldType.VURNA, At: new(0, 21), DoorPictures.SeaArch, BeastPictures.Kelmar, Light: 0xB0A0FF).Create(),
        Picture = BeastPictures.Kelmar,
    };
}
