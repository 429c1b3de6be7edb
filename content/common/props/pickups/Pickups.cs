/*
 * Lists the kinds of things to pick up and gives each a method that sets one in the world. The
 * kinds are shared and hold look, sound and height, while each call brings a new rule or lets
 * Pickup make one. Growing sets the time to come back from the name, Lying keeps what the rule
 * says, and Paying is for things that stay and give something at each tap. Critters uses the last
 * two methods for the holes that its animals leave.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.ThingSounds;
using static Wyrmbinder.Item;

namespace Content;

/// <summary>
/// All that is picked up, a line to set each on the ground: <c>Pickups.PineLog("Persistent_Log1", at)</c>. What has a name that
/// begins with "Persistent" stays taken.
/// </summary>
public static class Pickups
{
    /// <summary>
    /// They must stay above the kinds: static fields are set from top to bottom, and a kind further
    /// up would get an empty colour.
    /// </summary>
    static readonly Colour leaf = 0x3FB36B, bark = 0x8A5A34, earth = 0x6A4A34, sand = 0xE0C08A;

    /// <summary>
    /// Middle is how far the root is above the ground, and Pickup lowers the model by as much, so a
    /// change moves the centre and not the thing. The bottle's is negative: its root is 0.1 under
    /// the ground and its model is raised by 0.1. Where Middle is left out it is 0.3, and Sound has
    /// to be named. The three kinds with ItemID.Mold have no sound, so their CollectSound is an
    /// empty text.
    /// </summary>
    static readonly Pickup
        arcticHerb = new(ItemID.ArcticHerb, SnowFinds.ArcticHerb, leaf, Middle: 0.5f, Pluck),
        frostberry = new(ItemID.Frostberry, SnowFinds.Frostberry, 0x5A6CF0, Middle: 0.4f, Pluck) { Sparkle = Sparkles.Frost },
        blueMushroom = new(ItemID.BlueMushroom, SnowFinds.BlueMushroom, 0x3C8CF0, Sound: Pluck) { Sparkle = Sparkles.Blue },
        redMushroom = new(ItemID.RedMushroom, SnowFinds.RedMushroom, 0xE0402F, Sound: Pluck) { Sparkle = Sparkles.Red },
        greenMushroom = new(ItemID.GreenMushroom, SnowFinds.GreenMushroom, leaf, Sound: Pluck),
        pineLog = new(ItemID.PineLog, SnowFinds.PineLog, bark, Sound: Wood),
        plank = new(ItemID.WoodenPlank, SnowFinds.Plank, bark, Sound: Wood),
        dynamite = new(ItemID.Dynamite, SnowFinds.Dynamite, 0xE0402F, Sound: Wood),
        zodiacStone = new(ItemID.ZodiacStone, SnowFinds.ZodiacStone, 0x7FD8FF, Middle: 0.4f, Stone),
        coconut = new(ItemID.Coconut, SeaFinds.Coconut, 0xF6F0E0, Middle: 0.1f, Wood),
        tropicalPlant = new(ItemID.TropicalPlant, SeaFinds.TropicalPlant, leaf, Middle: 0.05f, Pluck) { Sparkle = Sparkles.Leaf },
        bottle = new(ItemID.BottleMap, SeaFinds.Bottle, sand, Middle: -0.1f, Metal) { Sparkle = Sparkles.Glass },
        crabEgg = new(ItemID.CrabEgg, SeaFinds.CrabEgg, sand, Middle: 0.05f, Pluck) { Sparkle = Sparkles.Pearl },
        emeraldEgg = new(ItemID.EmeraldEgg, SeaFinds.EmeraldEgg, bark, Middle: 0.25f, Stone),
        palmLog = new(ItemID.PalmLog, SeaFinds.PalmLog, bark, Middle: 0.5f, Wood),
        pirateSword = new(ItemID.PirateSword, SeaFinds.PirateSword, sand, Middle: 0.87f, Metal),
        tarBucket = new(ItemID.StickyTar, SeaFinds.TarBucket, 0x26222C, Middle: 0.5f, Wood),
        arrow = new(ItemID.Arrow, FireFinds.Arrow, 0xC89858, Middle: 0.35f, Wood),
        crystalWeed = new(ItemID.CrystalWeed, FireFinds.CrystalWeed, 0x7FE8FF, Middle: 0.5f, Pluck),
        serpentvine = new(ItemID.Serpentvine, FireFinds.Serpentvine, leaf, Middle: 0.5f, Pluck),
        brimstone = new(ItemID.FieryBrimstone, FireFinds.Brimstone, 0xFFC83C, Sound: Stone),
        woodenScrap = new(ItemID.WoodenScrap, FireFinds.WoodenScrap, bark, Sound: Wood),
        metalScrap = new(ItemID.MetalScrap, FireFinds.MetalScrap, 0x9AA4B4, Sound: Metal),
        mold = new(ItemID.Mold, Molds.Coins, Glimmers.Gold, Middle: 0.02f),
        rabbitHole = new(ItemID.Mold, Molds.RabbitHole, earth, Middle: 0.02f),
        sandHole = new(ItemID.Mold, Molds.SandHole, sand, Middle: 0.02f);

    // The snow world. The first two heal.
    public static SceneObject ArcticHerb(string name, Vector3 at) => arcticHerb.Growing(name, at, new ArcticHerb());
    /// <summary>
    /// It has a rule class of its own, while the red and green ones make do with a plain
    /// Collectable.
    /// </summary>
    public static SceneObject BlueMushroom(string name, Vector3 at) => blueMushroom.Growing(name, at, new BlueMushroom());
    /// <summary>
    /// The name decides whether it returns: "Red1" gets a RespawnTime of 1, "Persistent_Red1" gets
    /// 0. Capitals count, so "persistent_Red1" would grow again.
    /// </summary>
    public static SceneObject RedMushroom(string name, Vector3 at) => redMushroom.Growing(name, at, new());
    public static SceneObject GreenMushroom(string name, Vector3 at) => greenMushroom.Growing(name, at, new());
    public static SceneObject Frostberry(string name, Vector3 at) => frostberry.Growing(name, at, new());
    /// <summary>
    /// No rule is given, so Lying makes a plain Collectable and leaves its RespawnTime as it is.
    /// </summary>
    public static SceneObject PineLog(string name, Vector3 at) => pineLog.Lying(name, at);
    public static SceneObject WoodenPlank(string name, Vector3 at) => plank.Lying(name, at);
    public static SceneObject Dynamite(string name, Vector3 at) => dynamite.Lying(name, at);
    public static SceneObject ZodiacStone(string name, Vector3 at) => zodiacStone.Lying(name, at);

    // The sea world.
    public static SceneObject Coconut(string name, Vector3 at) => coconut.Growing(name, at, new Coconut { NumTaps = 1 });
    public static SceneObject TropicalPlant(string name, Vector3 at) => tropicalPlant.Growing(name, at, new TropicalPlant());
    /// <summary>
    /// Each thing with its own rule gets a new one per call, as Pickup writes mask, sounds and
    /// effects into it.
    /// </summary>
    public static SceneObject BottleMap(string name, Vector3 at) => bottle.Lying(name, at, new Kelmar_BottleMap());
    public static SceneObject CrabEgg(string name, Vector3 at) => crabEgg.Lying(name, at, new Kelmar_CrabEgg());
    public static SceneObject EmeraldEgg(string name, Vector3 at) => emeraldEgg.Lying(name, at, new Kelmar_EmeraldEgg());
    public static SceneObject PalmLog(string name, Vector3 at) => palmLog.Lying(name, at, new Kelmar_PalmLog());
    public static SceneObject PirateSword(string name, Vector3 at) => pirateSword.Lying(name, at, new Kelmar_PirateSword());
    public static SceneObject TarBucket(string name, Vector3 at) => tarBucket.Lying(name, at, new Kelmar_TarBucket());

    // The fire world.
    public static SceneObject Arrow(string name, Vector3 at) => arrow.Lying(name, at);
    /// <summary>
    /// Growing overwrites RespawnTime, so setting one in the rule here would have no effect.
    /// </summary>
    public static SceneObject CrystalWeed(string name, Vector3 at) => crystalWeed.Growing(name, at, new CrystalWeed());
    public static SceneObject Serpentvine(string name, Vector3 at) => serpentvine.Growing(name, at, new Serpentvine());
    public static SceneObject Brimstone(string name, Vector3 at) => brimstone.Lying(name, at);
    public static SceneObject WoodenScrap(string name, Vector3 at) => woodenScrap.Lying(name, at);
    public static SceneObject MetalScrap(string name, Vector3 at) => metalScrap.Lying(name, at);

    /// <summary>Coins in the ground, good for three taps. After a while there are new ones.</summary>
    public static SceneObject Coins(string name, Vector3 at) => mold.Paying(name, at, new Mold { NumTaps = 3, RespawnTime = 1 });

    // Templates of what critters leave behind.
    public static SceneObject Mold() => mold.Paying(nameof(Mold), default, new Mold());
    /// <summary>
    /// It is built at the origin, as it is only a pattern. Paying gives the rule a tap effect, and
    /// for that reason Pickup adds no TakenByHand: the hole stays in the ground and does not fly to
    /// the hand.
    /// </summary>
    public static SceneObject RabbitHole() => rabbitHole.Paying(nameof(RabbitHole), default, new Frisel_RabbitHole());
    /// <summary>
    /// It differs from the rabbit's in model, crumbs and rule. Crab and hermit crab share the one
    /// that Critters keeps, so a change to that object reaches both.
    /// </summary>
    public static SceneObject SandHole() => sandHole.Paying(nameof(SandHole), default, new Kelmar_SandHole());
}
