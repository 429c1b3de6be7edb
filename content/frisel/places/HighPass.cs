using Engine;
using static Content.Frisel.Placing;
using static Content.Frisel.RoadThings;
using static Content.Frisel.RuinThings;

namespace Content.Frisel;

/// <summary>The ruins on the pass: pillars along the climb, an old gate, and behind it the hall in which Frisel lies.</summary>
public static class HighPass
{
    static Clearing Hall => ValleyMap.Frisel;

    public static IEnumerable<SceneObject> Build() => [.. Climb(), .. Lair()];

    static SceneObject[] Climb() =>
    [
        Column(ValleyMap.PassGate.Moved(-3.6f, 1.2f), 1.2f), Column(ValleyMap.PassGate.Moved(3.6f, 1.2f).Turned(140), 1.3f),
        Masonry(ValleyMap.PassGate.Moved(-7.8f, 1.4f)), Masonry(ValleyMap.PassGate.Moved(8, 1.4f).Turned(180)),
        Round(IceSpires, (35, 61, 40), 1.5f, 1.1f), Column((22, 62.5f, 80), 1), Column((16, 53.2f, 200), 0.8f), Masonry((7, 61, 165)),
        Column(ValleyMap.Outlook.Middle.Moved(-6, 1.5f), 0.8f), Column(ValleyMap.Outlook.Middle.Moved(6.5f, 1.5f).Turned(70), 0.9f),
        Round(IceSpires, (-24, 56, 120), 1.5f, 1.2f),
    ];

    static SceneObject[] Lair() =>
    [
        Solid(Arch, Hall.Edge(180, 2.8f), 1.1f),
        Masonry(Hall.Edge(152, 2)), Masonry(Hall.Edge(208, 2).Turned(180)),
        new("Floor", Hall.Middle.OnGround()) { new ModelView(Flagstones) { CastsShadow = false, SharedMaterial = ValleyFinishes.Rock } },
        Stony(Wall(Tower, Hall.Edge(0, 5.4f), 5.8f, 5.8f, 1.3f)),
        Masonry(Hall.Edge(-27, 2.4f).Turned(180), 1.2f), Masonry(Hall.Edge(27, 2.4f), 1.2f), Masonry(Hall.Edge(-95, 2)),
        .. from degrees in (float[])[-125, -70, -48, 48, 72, 98, 124] select Column(Hall.Edge(degrees, 1.4f).Turned(degrees * 3), 1 + MathF.Abs(degrees) % 5 * 0.12f),
        Round(IceSpires, Hall.Edge(-58, 4.4f), 1.5f, 1.4f), Round(IceSpires, Hall.Edge(60, 4.2f), 1.5f, 1.2f), Round(IceSpires, Hall.Edge(112, 3.6f), 1.5f, 0.8f),
        Barrier(LairThings.Carcass, Hall.Edge(85, 2).Turned(20), 3.2f, 1.2f, 1.7f),
        Thing(LairThings.Bones, Hall.Middle.Around(-30, 11), 1.6f), Thing(LairThings.Bones, Hall.Middle.Around(140, 11), 1.6f),
    ];

    static SceneObject Column(Spot spot, float size) => Stony(Round(Pillar, spot, 0.75f, size));

    static SceneObject Masonry(Spot spot, float size = 1) => Stony(Wall(BrokenWall, spot, 7, 1.3f, size));
}
