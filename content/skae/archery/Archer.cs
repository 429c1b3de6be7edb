using Engine;
using Workshop;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>What makes an archer of the post rider.</summary>
public static class Archer
{
    public static readonly Sculpt Quiver = new("quiver", cell: 0.01f, triangles: 240, s =>
    {
        s.Limb("root", new(0, -0.22f, 0), new(0, 0.16f, 0), 0.045f, 0.058f, 0x7A4A26).Hard();
        s.Ring("root", new(0, 0.16f, 0), 0.056f, 0.014f, 0xD9A02E).Hard().Shining();
        s.Ball("root", new(0, 0.17f, 0), 0.05f, 0x2A1810).Squashed(1, 0.2f, 1).Hard();
    });

    public static readonly Sculpt InTheQuiver = new("arrows-in-the-quiver", cell: 0.01f, triangles: 120, s =>
    {
        for (var i = 0; i < 3; i++)
            s.Limb("root", PropKit.Around(i * 120, 0.02f, 0.16f), PropKit.Around(i * 120, 0.04f, 0.33f), 0.012f, 0.022f, Arrows.Feather).Hard();
    });

    internal static void Arm(Wyrmbinder.Ysolde archer, SceneObject crosshair, YsoldesBowManager bows)
    {
        archer.BowCrosshair = crosshair;
        var (her, body) = (archer.Owner, archer.Owner.Child("ysolde")!);
        her.Add(archer.ArrowFirePosition = new("ArrowFirePosition", at: new(0, 1.25f, 0.6f)));
        // The camera looks at a point as high above this as her head, and so past her right shoulder.
        her.Add(archer.YsoldeBowLook = new("YsoldeBowLook", at: new(1, 0.08f, -0.45f)));

        // Held upright, the bow would be hidden by her head.
        archer.HandBow!.LocalAngles = new(0, 32, 0);
        archer.ExplosiveArrowTipEffect = Arrows.Fuse().Hidden();
        body.Add(new SceneObject("arrow", at: new(0, 1.22f, 0.85f), active: false)
        {
            new OnTheString(), new SceneObject("Nocked") { new ModelView(Arrows.Plain), archer.ExplosiveArrowTipEffect },
        });

        (bows.Bow1, bows.Bow2) = (archer.BackBow, new("Quiver", at: new(0.06f, -0.04f, -0.25f), angles: new(0, 0, -24))
        {
            new ModelView(Quiver), new Filled(), new SceneObject("Arrows") { new ModelView(InTheQuiver) },
        });
        body.Child("chest")!.Add(bows.Bow2);
        her.Add(bows);
        her.Add(new OutOfHerWay());
    }
}
