using Content;
using Wyrmbinder;

namespace Tests;

/// <summary>A fourth world, as empty as a world can be.</summary>
static class EmptyWorld
{
    /// <summary>The first name that the game has left.</summary>
    static readonly WorldType type = Enum.GetValues<WorldType>().Except(World.All.Select(static world => world.Type)).First();

    public static readonly World World = new(type)
    {
        Build = static () => Yard.With([]),
        Door = static () => new WorldDoor(type, At: new(-46, 9), DoorPictures.SeaArch, BeastPictures.Kelmar, Light: 0xB0A0FF).Create(),
        Picture = BeastPictures.Kelmar,
    };
}
