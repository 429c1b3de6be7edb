using Engine;

namespace Content.Skae;

/// <summary>What the ground of the Cinders is made of.</summary>
static class Soils
{
    public static readonly Colour Ash = 0x5E545A, BlackSand = 0x4A444E, Trodden = 0x6E564C;
    public static readonly Colour Soot = 0x3C343A, Cinder = 0x7A4A3A, Flags = 0x7C7684, Green = 0x58703C, Slag = 0x5E5058;
}
