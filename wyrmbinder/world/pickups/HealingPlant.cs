/*
 * Heals the player and grants experience when a kind's OnCollect calls Eat, and draws the regrowth
 * time from the shared rules.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>Something that is eaten on the spot.</summary>
public abstract class HealingPlant : Collectable
{
    /// <param name="plant">How its two settings begin.</param>
    protected static void Eat(string plant, int leastExperience, int mostExperience)
    {
        // The upper bound is exclusive, so + 1 lets the highest setting itself be drawn.
        var health = Chance.Range(Setting.Whole(plant + "_Heal_Min"), Setting.Whole(plant + "_Heal_Max") + 1);
        // A negative draw heals nothing.
        WorldGame.Instance.PlayerChar.Owner.Send(Messages.OnHeal, Math.Max(health, 0));
        DataManager.SavePlayerData();
        GameData.AddExp(Chance.Range(leastExperience, mostExperience + 1));
    }

    protected override int SecondsToRegrow()
    {
        var rules = GameplaysManager.Instance;
        return Chance.Range(rules.RespawnTime_Min_Healing_Items, rules.RespawnTime_Max_Healing_Items);
    }
}
