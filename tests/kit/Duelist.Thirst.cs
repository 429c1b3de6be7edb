using Wyrmbinder;

namespace Tests;

// When he drinks.
sealed partial class Duelist
{
    const float DrinksBelow = 0.35f, PressesAgain = 0.5f;

    float nextSip;
    bool isThirsty;
    int health;

    /// <summary>How many potions he will buy for gems when he has none.</summary>
    public int BuysPotions { get; set; }

    // Nobody can drink while he is thrown, so he presses until it helps.
    void WatchHealth()
    {
        if (hero.Hp < health && hero.Hp < DrinksBelow * hero.HpMax && Happens(skill.Drinks) && !isThirsty) (isThirsty, nextSip) = (true, now + skill.Reaction);
        else if (hero.Hp > health) isThirsty = false;
        health = hero.Hp;
        var hasOne = GameData.Potions > 0 || (BuysPotions > 0 && GameData.Gems >= UIPotions.potCost);
        if (!isThirsty || !hasOne || now < nextSip) return;
        nextSip = now + PressesAgain;
        var (potions, gems) = (GameData.Potions, GameData.Gems);
        hands.Drink();
        if (potions == 0 && GameData.Gems < gems) BuysPotions--;
    }
}
