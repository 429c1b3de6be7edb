using Engine;

namespace Content.Frisel;

/// <summary>What shows in Rimewold where the snow is gone.</summary>
public static class Soils
{
    public static readonly Colour Trodden = 0x766E58, Mud = 0x685A44, Sawdust = 0xC8A878, Flags = 0x8C8E9C, Soot = 0x50505C;
    public static readonly Colour Heath = 0x767848, Needles = 0x5C7068, Moss = 0x54805C;
}
