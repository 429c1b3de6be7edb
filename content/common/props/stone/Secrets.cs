using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.EffectKit;
using static Content.PropKit;

namespace Content;

/// <summary>Stone that hides something. Each looks along its yaw.</summary>
public static class Secrets
{
    const float Middle = 1.05f;

    static readonly Pile bricks = new(Stones.Block, new(0.78f, 0.58f, 0.45f), 3, 4, 3, 4);

    // They fly off its front, or the wall itself would hide them.
    static readonly SceneObject chips = new("Wall chips")
    {
        new SceneObject("Front", at: new(0, 0.3f, 0.7f)) { Puff(Stones.Dust, 0.9f, 12), Splinters(Stones.Loose, 24, 5, 0.2f), Ring(Stones.Rune, 2.4f) },
    };

    static readonly SceneObject fall = new("Wall falls") { Puff(Stones.Dust, 1, 18, 6, 1.2f), Sparks(Stones.Rune, 24, 6), Falling() };

    /// <summary>A rock, 4.5 m wide and 4 deep, whose door is walled up. Five taps break the wall.</summary>
    /// <param name="name">It stays broken if this begins with "Persistent".</param>
    /// <param name="reward">Made at no place, as it goes into the rock: <c>Chests.Big("Chest_Grotto", default)</c>.</param>
    public static SceneObject Wall(string name, Vector3 at, float yaw, SceneObject reward)
    {
        var glitter = Motes(Stones.Rune, 5, 1.8f, 0.5f, 0.26f);
        var wall = new SceneObject(name, at: new(0, Middle, 1.2f), layer: Layers.Tappable)
        {
            new SecretWall { RequiredTaps = 5, TapEffect = chips, EffectDestroyTime = 1, FallEffect = fall, Particles = glitter },
            new BoxCollider { Size = new(2.3f, 2.2f, 0.6f) },
            new SceneObject("model", Up(-Middle)) { Heavy(squash: 0.05f), bricks.Standing("Bricks"), Mark(new(0, 1.3f, 0.25f)) },
            new SceneObject("Before", at: new(0, -0.3f, 0.9f)) { glitter },
            new SceneObject("reward", at: new(0, -Middle, -1.1f), active: false) { reward },
        };
        return Grotto(name, at, yaw, wall.Tapped(nameof(SecretWall.OnTapSecretWall)));
    }

    /// <summary>The same rock with a front that is none: one walks in.</summary>
    public static SceneObject Hideaway(string name, Vector3 at, float yaw, SceneObject reward) =>
        Grotto(name, at, yaw, new SceneObject("Inside") { reward }, Passage("Passage", new(0, 0, 1.3f), 0));

    /// <summary>The same rock with bars before its door. <see cref="LeverRiddle"/> has the levers that open them.</summary>
    /// <param name="gate">Their name, by which they stay open.</param>
    public static SceneObject Barred(string name, string gate, Vector3 at, float yaw, SceneObject reward) =>
        Grotto(name, at, yaw, new SceneObject("Inside", at: new(0, 0, -0.3f)) { reward }, Levers.Door(gate, new(0, 0, 1.25f)));

    /// <summary>Rock that is none, for a gap 3 m wide.</summary>
    public static SceneObject Passage(string name, Vector3 at, float yaw) => new(name, at + Up(0.9f), yaw, layer: Layers.Volumes)
    {
        new SecretPassage(),
        new ModelView(Stones.Slab) { SharedMaterial = Grounds.Rock },
        new MeshCollider(Stones.Slab),
        new BoxCollider { Size = new(3, 3, 3.4f), IsTrigger = true },
        Motes(Stones.Rune, 3, 2, 0.4f, 0.22f),
        Mark(new(0, 1.8f, 0.46f)),
    };

    /// <summary>The hand that holds the Emblem of the Castle. A world has one at most.</summary>
    public static SceneObject Hand(Vector3 at, float yaw)
    {
        var orb = new SceneObject("Orb", Up(1.68f)) { Body(Stones.Orb, new() { Breath = 0.08f }), Motes(0xB890FF, 8, 0.6f) };
        return new SceneObject("StoneHand", at, yaw, layer: Layers.Tappable)
        {
            new StoneHand { HiddenArtifact = Artifact.ArtifactTypes.EmblemOfTheCastle, sphere = orb },
            Touchable(1.1f, above: 1.2f),
            new SceneObject("model")
            {
                Shown(Stones.Hand), new CapsuleCollider { Radius = 0.7f, Height = 3, Centre = Up(0.6f) },
            },
            orb,
        }.Tapped(nameof(StoneHand.OnStoneHandTap));
    }

    static SceneObject Grotto(string name, Vector3 at, float yaw, params SceneObject[] door) =>
        new($"Grotto {name}", at, yaw, tag: "Rock", layer: WorldCamera.GroundLayer)
        {
            new ModelView(Stones.Grotto), new MeshCollider(Stones.Grotto), door,
        };

    static SceneObject Mark(Vector3 at) => new("Mark", at) { new ModelView(Stones.Mark) { CastsShadow = false } };

    static SceneObject Falling()
    {
        var stones = bricks.Standing("Bricks");
        stones.LocalPosition = Up(-Middle);
        stones.Add(new ClipPlayer(bricks.Fall(vanishes: true)) { StartsByItself = true });
        return stones;
    }
}
