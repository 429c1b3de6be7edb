using Engine;

namespace Content.Frisel;

/// <summary>What shows in Rimewold where the snow is gone.</summary>
public static class Soils
{
    public static readonly Colour Trodden = 0x8A806C, Mud = 0x7E6A56, Sawdust = 0xC8A878, Flags = 0x8C8E9C, Soot = 0x4A4868;
    public static readonly Colour Heath = 0x8C9080, Needles = 0x5C7068, Moss = 0x6E9484;
}
