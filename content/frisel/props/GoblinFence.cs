using System.Numerics;
using Engine;
using static Content.Placing;

namespace Content.Frisel;

/// <summary>The piece of the goblins' fence that bars the road, and what dynamite leaves of it.</summary>
public static class GoblinFence
{
    /// <summary>Of dynamite, on his back and against the fence.</summary>
    public const float BundleSize = 0.6f;

    // Where each trunk lands, and how it is turned there.
    static readonly (float Right, float Ahead, float Yaw)[] landings = [(-3.4f, 2.6f, 25), (3.6f, 3.4f, -20), (-3, 6.5f, -15),
        (3.2f, 7.5f, 30), (-3.6f, -3, 160), (3.4f, -2.4f, 200)];

    /// <param name="gate">On the road, looking into the camp.</param>
    public static SceneObject Whole(Spot gate)
    {
        var fence = Wall(GoblinThings.FenceGate, gate.Turned(180), 5.8f, 0.8f);
        fence.Name = "GoblinFenceNormal";
        return fence;
    }

    /// <summary>What Jory puts against it. It goes where the fence goes.</summary>
    public static SceneObject[] Charge() =>
    [
        .. from side in (int[])[-1, 1]
           select new SceneObject("Charge", new(side * 0.3f, 0.05f, 0.95f), angles: new(-12, side * 30, 0), scale: new(BundleSize)) { new ModelView(SnowFinds.Dynamite) },
    ];

    /// <summary>What the dynamite does. The smoke comes after the fire, or it would hide it.</summary>
    public static (float After, SceneObject What)[] Blast =>
    [
        (0, new("Fire of the fence")
        {
            EffectKit.Flash(0xFFB060, 16), EffectKit.Glow(0xFFF0C0, 8, 0.3f), EffectKit.Puff(0xFF7A24, 4.5f, 34, 12, 0.7f), EffectKit.Puff(0xFFD060, 3, 24, 9, 0.5f),
            EffectKit.Sparks(0xFF9030, 60, 18, 0.14f, 1.1f),
        }),
        (0.3f, new("Smoke of the fence") { EffectKit.Puff(0x6E6870, 5, 44, 7, 2.8f, -0.9f) }),
    ];

    /// <summary>Its trunks fly whenever it is switched on.</summary>
    public static SceneObject Blown(Spot gate)
    {
        var (fence, flight) = (new SceneObject("GoblinFenceAnim", gate.OnGround(), gate.Yaw), new ObjectClip("blown", length: 1.6f));
        foreach (var (i, (right, ahead, yaw)) in landings.Index())
        {
            var (from, to, seconds) = (new Vector3(right * 0.4f, 2, 0), fence.PointToLocal(gate.Moved(right, ahead).OnGround()),
                1 + i * 0.1f);
            var trunk = flight[$"Trunk {i}"];
            trunk.Position.Add(0, from);
            trunk.Position.Add(seconds / 2, (from + to) / 2 + Vector3.UnitY * (3 + i % 3), Ease.Out);
            trunk.Position.Add(seconds, to, Ease.In);
            trunk.Angles.Add(0, new(450, 0, 0));
            trunk.Angles.Add(seconds, new(0, yaw, 0), Ease.Linear);
            fence.Add(new SceneObject($"Trunk {i}", to, yaw) { new ModelView(GoblinThings.BurntTrunk), new MeshCollider(GoblinThings.BurntTrunk) });
        }
        fence.Add(new ClipPlayer(flight) { StartsByItself = true });
        return fence;
    }
}
