using Engine;
using Workshop;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>The King has lain down on a piece of his own roof, with his sword on him, and nobody will wake him.</summary>
static class KingAtRest
{
    const float High = 0.75f;

    public static readonly Sculpt Slab = new("kings-slab", cell: 0.06f, triangles: 420, s =>
    {
        s.Box("root", Up(0.3f), new(1.25f, 0.34f, 2.5f), 0.1f, 0x8C8CA0).Hard(0.02f);
        s.Box("root", new(0, 0.72f, -1.9f), new(0.75f, 0.14f, 0.4f), 0.1f, 0x6A6A80).Soft(0.04f);
        foreach (var z in (float[])[-1.7f, 0, 1.7f]) s.Box("root", new(0, 0.1f, z), new(1.45f, 0.2f, 0.3f), 0.05f, 0x5C5C70).Hard();
    });

    static readonly Act lies = new([(0, Lying(0)), (3.4f, Lying(1)), (7, Lying(0))]) { Loops = true };

    /// <summary>His head is at the back of the spot, and he is twice as tall as others.</summary>
    public static SceneObject Create(Spot spot)
    {
        var king = EternalKing.Fighter.Body("King", begins: lies, moves: lies);
        // It is not in his hand any more.
        foreach (var view in king.GetAllBelow<ModelView>(inactiveToo: true)) view.Enabled = view.Model != KnightArms.GreatSword;
        king.Add(new SceneObject("Sword", new(0, 1.4f, 0.33f), angles: new(99, 0, 90)) { new ModelView(KnightArms.GreatSword) });
        (king.LocalPosition, king.LocalRotation) = (new(0, High + 0.06f, 1.9f), Angles.Rotation(-84.5f, 0));
        var bed = Placing.Stony(Placing.Boxed(Slab, spot, 2.6f, 5));
        return new("King at rest") { bed, new SceneObject("On it", spot.OnGround(), spot.Yaw) { king } };
    }

    static Posture Lying(float breath) => new()
    {
        Trunk = [0, 0, -2 * breath],
        Head = [0, (6 - 2 * breath, 0, 0)],
        Arms = [(-6, -66, 10), (-86, 0, 0), 0],
        Legs = [(0, 4, 2), 2, 26],
        Cloth = 12,
    };
}
