/*
 * Dresses the hero's body for the game's two managers. Artifacts hands over the sword and shield
 * with the models that can replace theirs, and hangs particle effects on the sword; Blessings
 * hangs extra pieces on chest, sword and shield. Both change the body they are given, so each is
 * meant to be called once per body: a second call would add the pieces again. Everything added
 * starts inactive.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.Artifact;

namespace Content;

/// <summary>What is seen on the hero of the artifacts that he wears, and of the blessings that he has bought.</summary>
public static class HeroLooks
{
    // Deep, or they are lost against snow.
    static readonly Colour gold = 0xD88C18, light = 0xF0A018;

    /// <summary>A golden cuirass with small wings, around the head of the bone "chest".</summary>
    public static readonly Sculpt BlessedArmour = new("blessed-armour", cell: 0.01f, triangles: 700, s =>
    {
        // A short lying capsule, slightly flattened, makes the barrel of the chest. The gem marks
        // the front, at positive z, and the wings spread behind.
        s.Limb("root", new(-0.06f, 0.06f, 0), new(0.06f, 0.06f, 0), 0.17f, 0.17f, gold).Squashed(0.95f, 0.85f, 0.95f).Hard().Shining(0.9f).Glowing(0.15f);
        s.Gem("root", new(0, 0.06f, 0.16f), 0.05f, 0x4FC46F).Hard().Shining().Glowing(0.6f);
        s.BothSides((_, x) =>
        {
            // Three feathers a side share one root and fan out: their tips lie at (0.36, 0.26),
            // (0.32, 0.13) and (0.28, 0), so each lower one is shorter.
            for (var i = 0; i < 3; i++)
                s.Strand("root", new(x * 0.06f, 0.04f, -0.13f), new(x * 0.2f, 0.06f - i * 0.03f, -0.2f), new(x * (0.36f - i * 0.04f), 0.26f - i * 0.13f, -0.22f), 0.04f, 0.012f, light)
                    .Squashed(1, 1, 0.6f).Hard().Glowing(0.2f);
        });
    });

    /// <summary>Rings of light around the blade.</summary>
    public static readonly Sculpt BlessedSword = new("blessed-sword", cell: 0.006f, triangles: 420, s =>
    {
        // The blade lies along z, so the rings are turned to let it pass through. They sit at
        // 0.24, 0.43 and 0.62 and shrink from 0.1 to 0.072 towards the tip.
        for (var i = 0; i < 3; i++) s.Ring("root", new(0, 0, 0.24f + i * 0.19f), 0.1f - i * 0.014f, 0.011f, light).Turned(90, 0, 0).Hard().Glowing(0.35f);
    });

    /// <summary>Rays around the rim.</summary>
    public static readonly Sculpt BlessedShield = new("blessed-shield", cell: 0.008f, triangles: 420, s =>
    {
        // Twelve rays, 30 degrees apart, in the plane of y and z because the shield faces along x.
        // They start at 0.29, about the outer edge of the rim on the emblem shields, and are by
        // turns 0.12 and 0.07 long.
        for (var i = 0; i < 12; i++)
        {
            var way = new Vector3(0, MathF.Sin(i * MathF.Tau / 12), MathF.Cos(i * MathF.Tau / 12));
            var middle = new Vector3(-0.05f, 0, 0);
            s.Limb("root", middle + way * 0.29f, middle + way * (i % 2 == 0 ? 0.41f : 0.36f), 0.038f, 0.007f, light).Squashed(0.5f, 1, 1).Hard().Glowing(0.3f);
        }
    });

    /// <summary>
    /// The body must already have its sword and shield, each with a ModelView.
    /// </summary>
    public static ArtifactsGfxManager Artifacts(SceneObject body)
    {
        var (sword, shield) = (SwordOf(body), ShieldOf(body));
        // The defaults are the models shown at this moment, so call this before any rune or emblem
        // has replaced them.
        return new()
        {
            Sword = sword.Get<ModelView>()!, defaultSword = sword.Get<ModelView>()!.Model,
            Shield = shield.Get<ModelView>()!, defaultShield = shield.Get<ModelView>()!.Model,
            Swords = new()
            {
                [ArtifactTypes.RuneOfFire] = RuneSwords.Fire,
                [ArtifactTypes.RuneOfIce] = RuneSwords.Ice,
                [ArtifactTypes.RuneOfLeech] = RuneSwords.Leech,
                [ArtifactTypes.RuneOfTheFighter] = RuneSwords.Fighter,
                [ArtifactTypes.RuneOfTheFencer] = RuneSwords.Fencer,
            },
            Shields = new()
            {
                [ArtifactTypes.EmblemOfTheWall] = EmblemShields.Wall,
                [ArtifactTypes.EmblemOfTheWolf] = EmblemShields.Wolf,
                [ArtifactTypes.EmblemOfHealing] = EmblemShields.Healing,
                [ArtifactTypes.EmblemOfKelmar] = EmblemShields.Kelmar,
                [ArtifactTypes.EmblemOfFrisel] = EmblemShields.Frisel,
                [ArtifactTypes.EmblemOfTheOak] = EmblemShields.Oak,
                [ArtifactTypes.EmblemOfTheCastle] = EmblemShields.Castle,
            },
            sword_fire_fx = Around(sword, "Flames", 0xFF9820, 0xE03008, Speck.Flame, rate: 50, gravity: -2.2f),
            sword_ice_fx = Around(sword, "Frost", 0x70D0FF, 0x2880E0, Speck.Star, rate: 24, gravity: 0.6f),
            sword_leech_fx = Around(sword, "Thirst", 0xF02040, 0x48185C, Speck.Round, rate: 26, gravity: 1.2f),
            sword_fighter_fx = Around(sword, "Glints", light, gold, Speck.Star, rate: 10, gravity: 0),
        };
    }

    /// <summary>
    /// The sword and shield pieces are children of those objects and not part of their models, so
    /// they stay when an artifact swaps the model. The armour has no such holder and follows the
    /// bone "chest".
    /// </summary>
    public static BoostersManager Blessings(SceneObject body) => new()
    {
        armorPieces = [On(body, new("BlessedArmour", active: false) { new OnBone("chest"), new ModelView(BlessedArmour) })],
        swordPieces = [On(SwordOf(body), new("BlessedSword", active: false) { new ModelView(BlessedSword) { CastsShadow = false } })],
        shieldPieces = [On(ShieldOf(body), new("BlessedShield", active: false) { new ModelView(BlessedShield) })],
    };

    /// <summary>
    /// These paths must match the names in the body's tree; Artifacts and Blessings both rely on
    /// them.
    /// </summary>
    static SceneObject SwordOf(SceneObject body) => body.Child("handR/Sword")!;
    static SceneObject ShieldOf(SceneObject body) => body.Child("foreL/Shield")!;

    /// <summary>
    /// Centred at 0.48, halfway along a blade that runs from about 0.1 to 0.86. Only the flames
    /// have negative gravity, which lets them rise.
    /// </summary>
    static SceneObject Around(SceneObject sword, string name, Colour first, Colour last, Speck speck, float rate, float gravity) =>
        On(sword, new(name, at: new(0, 0, 0.48f), active: false)
        {
            new Particles
            {
                Rate = rate, From = Source.Box(0.04f, 0.09f, 0.66f), Life = (0.25f, 0.55f), Size = (0.06f, 0.15f), Growth = 0.3f,
                Speck = speck, Gravity = gravity, Glow = 0.1f, Hardness = 0.1f, Colour = first, LastColour = last, FadeIn = 0.15f,
            },
        });

    /// <summary>
    /// Returns the piece, so that it can be hung up and stored in one expression.
    /// </summary>
    static SceneObject On(SceneObject holder, SceneObject piece)
    {
        holder.Add(piece);
        return piece;
    }
}
