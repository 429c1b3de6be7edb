using Engine;
using Workshop;

namespace Content.Skae;

/// <summary>The ring around Skae's right leg. In the second fight it cracks, and keeps her awake all the worse.</summary>
public static class Bracelet
{
    const string Broken = "The cracked ring";

    public static readonly Sculpt Cracked = new("wyrm-ring-cracked", cell: 0.01f, triangles: 520, s =>
    {
        s.Ring("root", default, 0.19f, 0.05f, 0xC88412).Hard().Shining().Glowing(0.15f);
        s.Box("root", new(0.17f, 0, 0.08f), new(0.1f, 0.1f, 0.026f), 0.004f, 0xC88412).Turned(0, 30, 24).Carving().Hard();
        foreach (var turn in (float[])[120, 215, 290])
        {
            s.Box("root", PropKit.Around(turn, 0.235f), new(0.012f, 0.1f, 0.05f), 0.002f, 0xC88412).Turned(20, turn, 28).Carving().Hard();
            // Light runs out of the cracks.
            s.Ball("root", PropKit.Around(turn, 0.2f), 0.036f, 0xFFF2C0).Hard().Glowing(1);
        }
        s.Gem("root", new(0, 0, 0.24f), 0.075f, 0x7C9CC0).Hard().Shining();
    });

    internal static void PutOn(SceneObject bird)
    {
        WyrmRing.PutOn(bird, "shinR", new(0, -0.42f, -0.06f), angles: new(14, 20, 6));
        var place = WyrmRing.WornBy(bird);
        place.Parent!.Add(new SceneObject(Broken, angles: new(22, 20, -10), active: false) { new ModelView(Cracked) { IsLookedAt = true } });
    }

    internal static SceneObject BrokenOn(SceneObject bird) =>
        bird.GetAllBelow<ModelView>(inactiveToo: true).First(static view => view.Owner.Name == Broken).Owner;

    /// <summary>For those who meet her after it has cracked.</summary>
    public static void Crack(SceneObject bird)
    {
        WyrmRing.WornBy(bird).SetActive(false);
        BrokenOn(bird).SetActive(true);
    }
}
