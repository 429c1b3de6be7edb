using Engine;

namespace Wyrmbinder;

/// <summary>Says what a thing is that can be found, won or paid with.</summary>
public sealed class Item : Component
{
    /// <summary>Gold, Gem and Potion also name what things cost and what rewards pay. Saved and shown by these names and numbers.</summary>
    public enum ItemID
    {
        ArcticHerb, ZodiacStone, Mold, Gold, Gem, Potion, Frostberry, PineLog, GreenMushroom, BlueMushroom,
        RedMushroom, WoodenPlank, BottleMap, Xp, Coconut, EmeraldEgg, FlowerBud, Nest, TropicalPlant, Shell,
        PalmLog, StickyTar, None, Dynamite, Sword, Shield, AnimatedCollectable, PirateSword, GoldBag, CrabEgg,
        AnimatedMold, YsoldesBow, Artifact, Arrow, CrystalWeed, Serpentvine, FieryBrimstone, WoodenScrap, MetalScrap, RelicAmulet,
        AnimatedDestructible, RedCrystal,
    }

    public enum AnimatedCollectableType { typeA, typeB, None }

    public ItemID ID { get; set; } = ItemID.None;

    /// <summary>Which of a world's two openings it shows, if it opens at a tap.</summary>
    public AnimatedCollectableType animatedType { get; set; }

    public string ItemName => GetNameFromID(ID);

    public static string GetNameFromID(ItemID id) => LocalizationsManager.GetLocaleString("item_" + id.ToString().ToLowerInvariant());
}
