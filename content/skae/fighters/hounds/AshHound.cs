using Workshop;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>A hell hound that has all but gone out. From afar one only sees the light at the end of his tail.</summary>
public static class AshHound
{
    static readonly Flame faint = Flame.Hot with { Heart = 0xFFA24C, Body = 0x5E2418 };

    public static readonly Sculpt Figure =
        new("ash-hound", cell: 0.014f, triangles: 5200, new Cinderhound(faint) { Crust = 0x8C888E, Ash = 0xE2DAD4, Chimneys = 0.35f, HasHorns = false }.Describe);

    public static readonly Portrait Icon = Cinderhound.Icon("ash-hound-icon", Figure);

    public static readonly Fighter Fighter = HellHound.Fighter with
    {
        Title = nameof(AshHound), Figure = Figure, Icon = Icon, Wears = static body => Coals.Light(body, Flame.Hot, isFaint: true),
        // He has no strength left to scrape the ground.
        Manner = HellHound.Fighter.Manner with { Stands = Hounds.Manner.Stands },
    };
}
