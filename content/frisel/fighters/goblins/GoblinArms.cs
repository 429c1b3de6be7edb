using System.Numerics;
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>What goblins have stolen, carved or dug up to fight with. Grips are at the origin, and point along z.</summary>
public static class GoblinArms
{
    static readonly Colour blade = 0xC3CDD8, rust = 0x8A5A3C, leather = 0x4E2C1A, bone = 0xE9DDBF, iron = 0x6C7684, red = 0xB3342A;

    /// <summary>From the right wrist of whoever holds them.</summary>
    public static readonly Vector3 ClubsHead = new(-0.03f, -0.095f, 0.48f), DaggersPoint = new(-0.03f, -0.095f, 0.32f);

    /// <summary>Broad and bent, so that one sees it turn in the air.</summary>
    public static readonly Sculpt Dagger = new("goblin-dagger", cell: 0.006f, triangles: 320, s =>
    {
        s.Limb("root", new(0, 0, -0.06f), new(0, 0, 0.05f), 0.016f, 0.018f, red).Hard();
        s.Ball("root", new(0, 0, -0.08f), 0.028f, bone).Hard();
        s.Limb("root", new(0, -0.06f, 0.06f), new(0, 0.06f, 0.06f), 0.016f, 0.016f, rust).Hard().Shining(0.4f);
        s.Detail(0.005f, () => s.Strand("root", new(0, 0, 0.06f), new(0, 0.03f, 0.22f), new(0, -0.03f, 0.36f), 0.05f, 0.008f, blade)
            .Squashed(0.28f, 1, 1).Hard().Shining(0.9f));
    });

    /// <summary>A thigh bone of something large, with iron driven through it.</summary>
    public static readonly Sculpt Club = new("goblin-club", cell: 0.009f, triangles: 700, s =>
    {
        s.Limb("root", new(0, 0, -0.1f), new(0, 0, 0.36f), 0.026f, 0.036f, bone).Soft(0.02f);
        s.Limb("root", new(0, 0, -0.05f), new(0, 0, 0.06f), 0.033f, 0.033f, leather).Hard();
        s.BothSides((_, x) => s.Ball("root", new(x * 0.042f, 0, 0.46f), 0.078f, bone).Soft(0.03f));
        s.Ring("root", new(0, 0, 0.37f), 0.05f, 0.02f, iron).Turned(90, 0, 0).Hard().Shining(0.5f);
        for (var i = 0; i < 4; i++)
        {
            var away = Vector3.Transform(Vector3.UnitY, Angles.Rotation(0, 0, 45 + 90 * i));
            s.Detail(0.006f, () => s.Limb("root", away * 0.05f + new Vector3(0, 0, 0.45f), away * 0.15f + new Vector3(0, 0, 0.48f), 0.024f, 0.004f, iron).Hard().Shining(0.6f));
        }
    });

    /// <summary>Puts one into a goblin's hand.</summary>
    public static SceneObject Give(SceneObject body, Sculpt arm, string hand = "handR")
    {
        var held = body.Place(hand, new(hand == "handR" ? -0.03f : 0.03f, -0.095f, 0.01f));
        held.Add(new ModelView(arm));
        return held;
    }
}
