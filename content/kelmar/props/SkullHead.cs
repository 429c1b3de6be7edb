using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>A whale's skull as large as a house. Whoever comes to see the pirates has to go through its teeth.</summary>
public static class SkullHead
{
    static readonly Colour bone = 0xF4EEDC, oldBone = 0xC8B48C, stain = 0x8C7250, dark = 0x1C1416;

    public static readonly Sculpt Model = new("skull-head", cell: 0.16f, triangles: 4200, s =>
    {
        s.Bone("root", null, default);
        s.Bone("jaw", "root", new(0, 1.5f, -4));
        // No deeper than the rock over the mouth, or its back would come through the roof behind.
        s.Ball("root", new(0, 10.2f, -0.8f), 5, bone).Squashed(1.12f, 0.86f, 0.64f).Soft(0.3f);
        s.Ball("root", new(0, 7.7f, 1.2f), 3.8f, bone).Squashed(1.12f, 0.76f, 1).Soft(0.7f);
        s.BothSides((_, x) => Bones(s, x));
        s.Box("root", new(0, 1.6f, 0), new(3.4f, 3.9f, 14), 1, dark).Carving().Soft(0.3f);
        Teeth(s);
        // Each eye has an ember far inside.
        s.Detail(0.1f, () => s.BothSides((_, x) => s.Ball("root", new(x * 2.3f, 8.9f, 2), 0.46f, 0xFF8A28).Hard().Glowing(1)));
    });

    static void Bones(Sculptor s, float x)
    {
        // What holds the jaw comes down behind the cheek, and lies along the way in.
        s.Limb("root", new(x * 5, 8, -2), new(x * 5.2f, 0.6f, -1.4f), 1.1f, 1.35f, oldBone).Squashed(0.85f, 1, 1.2f).Soft(0.5f);
        s.Strand("root", new(x * 5.2f, 0.8f, -1.4f), new(x * 5.3f, -0.9f, 1), new(x * 4.7f, -0.1f, 4), 1.2f, 0.75f, oldBone).Soft(0.6f);
        s.Strand("root", new(x * 0.7f, 9.9f, 4.1f), new(x * 2.6f, 11.9f, 4.2f), new(x * 4.7f, 9.4f, 1.4f), 0.55f, 0.65f, bone).Soft(0.3f);
        s.Strand("root", new(x * 5, 8.2f, 0), new(x * 4.9f, 6.8f, 3.4f), new(x * 2.6f, 6.3f, 4.4f), 0.6f, 0.6f, bone).Soft(0.35f);
        // Sockets that one sees from the shore, and what is left of a nose.
        s.Ball("root", new(x * 2.35f, 9, 3.7f), 1.6f, dark).Squashed(1.08f, 0.95f, 1.6f).Carving().Soft(0.15f);
        s.Ball("root", new(x * 2.35f, 9, 2.5f), 1.72f, dark).Squashed(1.08f, 0.97f, 1.25f).Painting().Soft(0.2f);
        s.Limb("root", new(x * 0.28f, 7.9f, 4.9f), new(x * 0.62f, 6.9f, 5), 0.26f, 0.46f, dark).Carving().Soft(0.08f);
        s.Limb("root", new(x * 0.28f, 7.9f, 4.6f), new(x * 0.62f, 6.9f, 4.6f), 0.34f, 0.54f, dark).Painting().Soft(0.1f);
        s.Ball("root", new(x * 5.4f, 9, 0.4f), 1.5f, stain).Squashed(0.6f, 1, 1).Painting().Soft(0.9f);
    }

    static void Teeth(Sculptor s)
    {
        s.Strand("root", new(-3.7f, 5.9f, 2.4f), new(0, 5.7f, 7.6f), new(3.7f, 5.9f, 2.4f), 0.7f, 0.7f, oldBone).Soft(0.3f);
        for (var i = -4; i <= 4; i++)
        {
            var (x, z) = (i * 0.84f, 5 - i * i * 0.15f);
            s.Limb("root", new(x, 5.6f, z + 0.1f), new(x, i % 2 == 0 ? 4.5f : 4.7f, z + 0.25f), 0.44f, 0.3f, bone).Hard();
        }
        for (var i = -3; i <= 3; i++) s.Limb("jaw", new(i * 0.98f, -0.2f, 4.5f), new(i * 0.98f, 3.7f, 4.8f), 0.52f, 0.2f, i % 2 == 0 ? bone : oldBone).Hard();
        s.Limb("jaw", new(-2.9f, 0.2f, 4.4f), new(2.9f, 0.2f, 4.4f), 0.7f, 0.7f, oldBone).Hard();
        // These stay when the others go down.
        s.BothSides((_, x) =>
        {
            for (var i = 0; i < 3; i++) s.Limb("root", new(x * 4.7f, 0.2f, 1 + i * 1.3f), new(x * 4.5f, 2.4f - i * 0.3f, 1.2f + i * 1.3f), 0.55f, 0.2f, bone).Hard();
        });
    }

    static readonly AnimatorStates states = new()
    {
        ["ClosedMouth"] = new Clip("closed", length: 1) { new Key(0) },
        ["OpenMouth"] = new Clip("open", length: 2.6f) { new Key(0), Dropped(0.3f, -2), Dropped(2.2f, 37), Dropped(2.6f, 35) },
    };

    /// <param name="mouth">Before the teeth, looking in.</param>
    public static SceneObject Create(Spot mouth, bool isOpen) => new("bigSkeletonHead", mouth.OnGround(), mouth.Yaw + 180, tag: "Rock", layer: WorldCamera.GroundLayer)
    {
        new ModelView(Model) { IsLookedAt = true },
        new Animator { States = states, Begins = isOpen ? "OpenMouth" : "ClosedMouth", Breathing = 0 },
        new BoxCollider { Size = new(9.4f, 7, 1.4f), Centre = new(0, 3, 4.9f), Enabled = !isOpen },
        new Bars(),
        // It has not been opened for a while.
        new SceneObject("Dust", at: new(0, 0.5f, 6), active: false)
        {
            from x in (float[])[-2.6f, 0, 2.6f] select new SceneObject("Cloud", at: new(x, 0, 0)) { EffectKit.Puff(0xFFF4DC, 1.7f, 16, 4, 2.2f) },
        },
        from x in (float[])[-1, 1] select new SceneObject("Cheek", layer: WorldCamera.GroundLayer) { new BoxCollider { Size = new(2.4f, 12, 9), Centre = new(x * 5.8f, 5, 0) } },
    };

    static Key Dropped(float at, float degrees) => new(at) { ["jaw"] = new(degrees, 0, 0) };

    /// <summary>They stop people only while they are shut.</summary>
    sealed class Bars : Component
    {
        protected override void EachFrame()
        {
            var (isOpen, bars) = (Get<Animator>()!.Current.Is("OpenMouth"), Get<BoxCollider>()!);
            if (isOpen && bars.Enabled) Owner.Child("Dust")!.SetActive(true);
            bars.Enabled = !isOpen;
        }
    }
}
