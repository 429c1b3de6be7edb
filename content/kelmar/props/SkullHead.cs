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
        s.Ball("root", new(0, 9, -3.4f), 5.2f, bone).Squashed(1.25f, 0.8f, 1).Soft(0.3f);
        s.Limb("root", new(0, 8, 0), new(0, 6.9f, 4.6f), 3.9f, 2.6f, bone).Squashed(1.15f, 0.6f, 1).Soft(0.8f);
        s.BothSides((_, x) =>
        {
            s.Limb("root", new(x * 5.5f, 6.8f, -2.6f), new(x * 5.1f, -0.6f, -1.4f), 1.7f, 1.4f, oldBone).Soft(0.6f);
            // Brow and cheek around a deep eye.
            s.Strand("root", new(x * 1.5f, 9.6f, 2.4f), new(x * 4, 11, 2), new(x * 5.9f, 8.8f, -0.6f), 0.7f, 0.85f, bone).Soft(0.35f);
            s.Limb("root", new(x * 5.4f, 6.6f, 0.2f), new(x * 3.4f, 6, 3.4f), 0.9f, 0.6f, oldBone).Soft(0.4f);
            s.Ball("root", new(x * 3.9f, 8.4f, 2.1f), 1.75f, dark).Squashed(1.1f, 0.85f, 1.3f).Carving().Soft(0.2f);
            s.Ball("root", new(x * 3.9f, 8.4f, 2.1f), 1.8f, dark).Squashed(1.1f, 0.85f, 1.35f).Painting().Soft(0.25f);
            s.Limb("root", new(x * 0.6f, 8.3f, 5.4f), new(x * 0.75f, 7.7f, 6.4f), 0.3f, 0.42f, dark).Painting().Soft(0.08f);
        });
        s.Detail(0.15f, () => s.BothSides((_, x) => s.Ball("root", new(x * 3.8f, 8.3f, 1.2f), 0.5f, 0xFFB040).Hard().Glowing(1)));
        s.Box("root", new(0, 1.6f, 0), new(3.4f, 3.9f, 14), 1, dark).Carving().Soft(0.3f);
        for (var i = -3; i <= 3; i++) s.Limb("root", new(i * 1.1f, 6, 6 - Math.Abs(i) * 0.3f), new(i * 1.1f, 4.7f, 6.4f - Math.Abs(i) * 0.3f), 0.5f, 0.12f, bone).Hard();
        for (var i = -3; i <= 3; i++) s.Limb("jaw", new(i * 0.98f, -0.2f, 4.5f), new(i * 0.98f, 3.7f, 4.8f), 0.52f, 0.14f, i % 2 == 0 ? bone : oldBone).Hard();
        s.Limb("jaw", new(-2.9f, 0.2f, 4.4f), new(2.9f, 0.2f, 4.4f), 0.7f, 0.7f, oldBone).Hard();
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
        // It has not been opened for a while.
        new SceneObject("Dust", at: new(0, 0.5f, 6), active: false)
        {
            from x in (float[])[-2.6f, 0, 2.6f] select new SceneObject("Cloud", at: new(x, 0, 0)) { EffectKit.Puff(0xFFF4DC, 1.7f, 16, 4, 2.2f) },
        },
        from x in (float[])[-1, 1] select new SceneObject("Cheek", layer: WorldCamera.GroundLayer) { new BoxCollider { Size = new(3.4f, 12, 9), Centre = new(x * 5.3f, 5, 0) } },
    };

    static Key Dropped(float at, float degrees) => new(at) { ["jaw"] = new(degrees, 0, 0) };

    /// <summary>They stop people only while they are shut.</summary>
    sealed class Teeth : Component
    {
        protected override void EachFrame()
        {
            var (isOpen, bars) = (Get<Animator>()!.Current.Is("OpenMouth"), Get<BoxCollider>()!);
            if (isOpen && bars.Enabled) Owner.Child("Dust")!.SetActive(true);
            bars.Enabled = !isOpen;
        }
    }
}
