using Wyrmbinder;

namespace Tests;

/// <summary>How the hero is when a fight begins.</summary>
/// <param name="Gear">The mean level of sword, shield and armour.</param>
/// <param name="Health">A share of what he can have, and so is the shield.</param>
readonly record struct Condition(float Gear, float Health, float Shield, int Potions)
{
    public static Condition Of(Character hero) => new((GameData.SwordLevel + GameData.ArmorLevel + GameData.ShieldLevel) / 3f,
        hero.Hp / (float)hero.HpMax, hero.GetShieldPercent / 100f, GameData.Potions);

    /// <summary>For a hero who has the gear already.</summary>
    public void GiveTo(Character hero)
    {
        hero.SetHp((int)(Health * hero.HpMax), hero.HpMax);
        hero.OnSetShieldEnergy((int)(Shield * hero.MaxShieldEnergy), hero.MaxShieldEnergy);
        GameData.Potions = Potions;
    }

    public override string ToString() => $"gear {Gear:F1}, health {Health:P0}, shield {Shield:P0}, {Potions} potions";
}
