using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>A whale's skull as large as a house. Whoever comes to see the pirates has to go through its teeth.</summary>
public static class SkullHead
{
    static readonly Colour bone = 0xF0E4C4, oldBone = 0xCDB88C, dark = 0x241C1C;

    public static readonly Sculpt Model = new("skull-head", cell: 0.2f, triangles: 2600, s =>
    {
        s.Bone("root", null, default);
        s.Bone("jaw", "root", new(0, 1.5f, -4));
        s.Ball("root", new(0, 8.6f, -3), 5.4f, bone).Squashed(1.2f, 0.8f, 1).Soft(0.3f);
        s.Limb("root", new(0, 7.6f, 0), new(0, 6.6f, 4.6f), 4, 3, bone).Squashed(1.1f, 0.6f, 1).Soft(0.8f);
        s.BothSides((_, x) =>
        {
            s.Limb("root", new(x * 5.2f, 6, -2.6f), new(x * 4.8f, -0.6f, -1.4f), 1.7f, 1.3f, oldBone).Soft(0.5f);
            s.Ball("root", new(x * 3.5f, 8.2f, 1.6f), 1.7f, dark).Carving().Soft(0.3f);
            s.Ball("root", new(x * 3.3f, 8.2f, 1), 1.6f, dark).Hard();
        });
        s.Box("root", new(0, 1.6f, 0), new(3.4f, 3.9f, 14), 1, dark).Carving().Soft(0.3f);
        for (var i = -3; i <= 3; i++) s.Limb("root", new(i * 1.1f, 5.9f, 5.4f - Math.Abs(i) * 0.3f), new(i * 1.1f, 4.4f, 5.9f - Math.Abs(i) * 0.3f), 0.5f, 0.1f, bone).Hard();
        for (var i = -3; i <= 3; i++) s.Limb("jaw", new(i * 0.98f, 0, 4.9f), new(i * 0.98f, 4.3f, 5.3f), 0.52f, 0.14f, i % 2 == 0 ? bone : oldBone).Hard();
        s.Limb("jaw", new(-3.4f, 0.3f, 4.7f), new(3.4f, 0.3f, 4.7f), 0.8f, 0.8f, oldBone).Soft(0.2f);
    });

    static readonly AnimatorStates states = new()
    {
        ["ClosedMouth"] = new Clip("closed", length: 1) { new Key(0) },
        ["OpenMouth"] = new Clip("open", length: 2.6f) { new Key(0), Dropped(0.3f, -2), Dropped(2.2f, 37), Dropped(2.6f, 35) },
    };

    /// <param name="mouth">Before the teeth, looking in.</param>
    public static SceneObject Create(Spot mouth, bool isOpen) => new("bigSkeletonHead", mouth.OnGround(), mouth.Yaw + 180, tag: "Rock", layer: WorldCamera.GroundLayer)
    {
        new ModelView(Model),
        new Animator { States = states, Begins = isOpen ? "OpenMouth" : "ClosedMouth", Breathing = 0 },
        new BoxCollider { Size = new(8, 7, 1.4f), Centre = new(0, 3, 4.9f), Enabled = !isOpen },
        new Teeth(),
        from x in (float[])[-1, 1] select new SceneObject("Cheek", layer: WorldCamera.GroundLayer) { new BoxCollider { Size = new(3.4f, 12, 9), Centre = new(x * 5.3f, 5, 0) } },
    };

    static Key Dropped(float at, float degrees) => new(at) { ["jaw"] = new(degrees, 0, 0) };

    /// <summary>They stop people only while they are shut.</summary>
    sealed class Teeth : Component
    {
        protected override void EachFrame() => Get<BoxCollider>()!.Enabled = Get<Animator>() is { } jaw && !jaw.Current.Is("OpenMouth");
    }
}
