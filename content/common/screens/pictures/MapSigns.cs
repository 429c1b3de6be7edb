using Workshop;

namespace Content;

/// <summary>What stands on the maps and around them.</summary>
public static class MapSigns
{
    /// <summary>Two blades: here one has to fight.</summary>
    public static readonly Portrait Beast = new("map-beast", s =>
    {
        s.Ball("root", new(0, 0, 0.2f), 0.92f, 0xB5302C).Squashed(1, 1, 0.2f).Hard().Shining(0.2f);
        foreach (var side in (float[])[-1, 1])
        {
            s.Limb("root", new(-0.5f * side, -0.5f, 0), new(0.55f * side, 0.55f, 0), 0.13f, 0.08f, 0xFFF6E0).Hard().Glowing(0.3f);
            s.Limb("root", new(-0.5f * side, -0.14f, -0.05f), new(-0.14f * side, -0.5f, -0.05f), 0.08f, 0.08f, 0xF0BE4C).Hard();
        }
    })
    { IsFlat = true, Height = 2.1f, Pixels = (96, 96), ShownAt = 30 };

    /// <summary>Beside the sign of a goal that lies further on.</summary>
    public static readonly Portrait Pointer = new("map-pointer", s =>
    {
        s.Limb("root", new(0, -0.9f, 0.2f), new(0, 0.8f, 0.2f), 1, 0.14f, 0x3A2408).Squashed(1, 1, 0.1f).Hard();
        s.Limb("root", new(0, -0.9f, 0), new(0, 0.5f, 0), 0.72f, 0.06f, 0xFFC93A).Squashed(1, 1, 0.2f).Hard().Glowing(0.35f);
    })
    { IsFlat = true, Height = 2.1f, Pixels = (64, 64), ShownAt = 22 };

    /// <summary>Around the small map, with a stud in the north.</summary>
    public static readonly Portrait Rim = new("map-rim", s =>
    {
        s.Ring("root", default, 0.9f, 0.045f, 0xE0AC4C).Turned(90, 0, 0).Hard().Shining(0.4f);
        s.Ring("root", new(0, 0, 0.03f), 0.845f, 0.035f, 0x1E2A47).Turned(90, 0, 0).Hard().Shining(0.2f);
        s.Limb("root", new(0, 0.86f, -0.05f), new(0, 1, -0.05f), 0.085f, 0.015f, 0xE0AC4C).Hard().Shining(0.4f);
    })
    { IsFlat = true, Height = 2.1f, Pixels = (360, 360), ShownAt = 190 };

    /// <summary>Shows and hides the small map.</summary>
    public static readonly Portrait Eye = new("map-eye", s =>
    {
        foreach (var side in (float[])[-1, 1]) s.Limb("root", default, new(0.72f * side, 0, 0), 0.46f, 0.05f, 0xF4E9CF).Squashed(1, 1, 0.4f).Soft(0.02f);
        s.Ball("root", new(0, 0, -0.15f), 0.27f, 0x1E2A47).Squashed(1, 1, 0.5f).Hard().Shining(0.6f);
    })
    { IsFlat = true, Height = 2, Pixels = (96, 96), ShownAt = 72 };
}
