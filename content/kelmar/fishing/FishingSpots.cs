using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Kelmar.Catches;
using static Content.PropKit;
using static Wyrmbinder.FishingSpot.FishingSpotDifficulties;

namespace Content.Kelmar;

/// <summary>
/// Jetties to fish from. Each is given the place on its planks where the hero stands, and the way he looks: the planks reach
/// <see cref="Length"/> back to the land, and the float lies 4.5 m ahead. Its name is saved, so no two may share one.
/// </summary>
public static class FishingSpots
{
    public const float Length = 8;

    /// <summary>Steps lead out of the water on both sides. The second is so much lower and further out than the first.</summary>
    const float Rise = 0.3f, Tread = 0.4f, StepsAt = -1.95f;

    public static readonly Sculpt Jetty = new("fishing-jetty", cell: 0.03f, triangles: 1500, s =>
    {
        Colour[] woods = [0x8A5C34, 0x784E2C, 0x966A3E];
        for (var i = 0; i < 16; i++)
            s.Box("root", new(i * 7 % 3 * 0.04f - 0.04f, -0.06f, 0.6f - i * 0.56f), new(1, 0.06f, 0.25f), 0.03f, woods[i % 3]).Turned(0, i * 5 % 4 - 1.5f, 0).Hard();
        s.BothSides((_, x) =>
        {
            s.Limb("root", new(x * 0.75f, -0.2f, 0.7f), new(x * 0.75f, -0.2f, -7.8f), 0.09f, 0.09f, 0x5A3C26).Hard();
            foreach (var z in (float[])[0.6f, -3.3f, -7.2f])
            {
                s.Limb("root", new(x * 1.1f, -2.6f, z), new(x * 1.06f, 0.26f, z), 0.14f, 0.12f, 0x6E4A2E).Hard();
                s.Ring("root", new(x * 1.06f, 0.1f, z), 0.125f, 0.045f, 0xE0CC98).Hard();
            }
            for (var i = 0; i < 4; i++)
                s.Box("root", new(x * (1.24f + i * Tread), -0.32f - i * Rise, StepsAt), new(0.18f, 0.045f, 0.95f), 0.025f, woods[i % 3]).Turned(0, i * 5 % 4 - 1.5f, 0).Hard();
            foreach (var z in (float[])[-0.8f, 0.8f])
                s.Limb("root", new(x * 0.95f, -0.2f, StepsAt + z), new(x * 2.75f, -1.55f, StepsAt + z), 0.07f, 0.07f, 0x5A3C26).Hard();
        });
    });

    /// <summary>It costs nothing, and forgives much.</summary>
    /// <param name="level">The height of the water.</param>
    public static SceneObject Pond(string name, Vector3 at, float yaw, float level) => Create(name, at, yaw, level, FishFigures.SummerBass, new()
    {
        FishingSpotDifficulty = EASY, FishHookTimeWindow = 1.2f, riverMaterial = SeaWaters.River, foamMaterial = SeaWaters.Foam,
        Fishes_Normal = [RiverTuna, SummerBass], Fishes_Rare = [RainbowSeabass],
    });

    /// <summary>On the ocean.</summary>
    public static SceneObject Shallows(string name, Vector3 at, float yaw) => Create(name, at, yaw, level: null, FishFigures.GorgedSalmon, new()
    {
        FishingSpotDifficulty = HARD, FishHookTimeWindow = 1, FishingSpotCost = 20,
        Fishes_Normal = [SummerBass, StormscaleTrout, GorgedSalmon], Fishes_Rare = [RainbowSeabass],
    });

    /// <summary>On the ocean, and the only home of the terrorfish.</summary>
    public static SceneObject Deep(string name, Vector3 at, float yaw) => Create(name, at, yaw, level: null, FishFigures.Terrorfish, new()
    {
        FishingSpotDifficulty = IMPOSSIBLE, FishHookTimeWindow = 0.8f, FishingSpotCost = 40,
        Fishes_Normal = [StormscaleTrout, GorgedSalmon], Fishes_Rare = [Terrorfish],
    });

    /// <summary>What Jory says when a spot has run dry.</summary>
    internal static SceneObject Expired() => new("FishingSpotExpired")
    {
        new Dialog
        {
            DialogType = Dialog.DialogTypes.CHARACTER, DialogPortraitType = Dialog.DialogPortraitTypes.JORY,
            DialogText = "Nothing bites any more. Word must have got round.",
        },
    };

    static SceneObject Create(string name, Vector3 at, float yaw, float? level, Sculpt sign, FishingSpot spot)
    {
        (spot.FishingSpotChances, spot.FishingSpotRespawnTicks, spot.Mask, spot.Fishes_Junk) = (4, 24, Tap.Felt, [WornBoot]);
        var water = (level ?? 0) - at.Y;
        var bobber = Tackle.Bobber(new(0, water, 4.5f));
        if (level == null) bobber.Add(new Afloat());
        return new(name, at, yaw, layer: Layers.Tappable)
        {
            spot, new KelmarSpecificEvents(), new BoxCollider { Size = new(2.2f, 3.3f, 1.6f), Centre = new(0, 1.65f, 0.4f), IsTrigger = true },
            bobber, Planks(), Sign(sign),
            new SceneObject("JoryPos"),
            // With his back to the water: who turns the view must not begin to fish again.
            new SceneObject("PlayerExitPos", at: new(0, 0.02f, -5.4f), yaw: 180),
            new SceneObject("Camera") { new Camera() },
            View("CameraPosIdle", from: new(-3.1f, 1.9f, -2.7f), to: new(0, 0.55f, 2.2f)),
            View("CameraPosActive", from: new(-1.9f, 2.3f, -3.5f), to: new(0, 0.8f, 2.6f)),
            View("CameraPosReward", from: new(0.5f, 1.3f, 2.9f), to: new(0.25f, 1.1f, 0)),
        };
    }

    static SceneObject Planks() => new("Jetty", tag: "Wood", layer: WorldCamera.GroundLayer)
    {
        new ModelView(Jetty), new BoxCollider { Size = new(2.1f, 0.3f, Length + 0.9f), Centre = new(0, -0.15f, 0.45f - Length / 2) },
        Steps(1), Steps(-1),
    };

    static SceneObject Steps(int side) =>
        new("Steps", new(side * 1.24f, -0.28f, StepsAt), angles: new(0, 0, -side * float.RadiansToDegrees(MathF.Atan2(Rise, Tread))), tag: "Wood", layer: WorldCamera.GroundLayer)
        {
            new BoxCollider { Size = new(2.6f, 0.2f, 1.9f), Centre = new(side * 1.05f, -0.1f, 0) },
        };

    /// <summary>The best of what bites here hovers over the end of the planks.</summary>
    static SceneObject Sign(Sculpt fish) => new("FishIcon", at: new(0, 2.75f, 0.9f))
    {
        new Lively { Sway = 12, Breath = 0.06f },
        new SceneObject("Fish", at: new(0.5f, 0.14f, 0), angles: new(-16, 90, 0), scale: new(1.15f)) { Shown(fish) },
        EffectKit.Motes(0xFFE08A, 8, 0.6f, 0.4f),
    };

    static SceneObject View(string name, Vector3 from, Vector3 to) => new(name, from) { LocalRotation = Angles.Look(to - from) };
}
