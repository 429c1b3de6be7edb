namespace Wyrmbinder;

/// <summary>Shows how many blows have followed each other, and what that has won. It stands below the battle page.</summary>
public interface IComboDisplay
{
    enum ComboPrizeTypes { Gem, Shield, CriticalHit, Heal, Gold, Potion, Xp }

    void Hit(int count);
    void MaxCombo();
    void PrizeWon(ComboPrizeTypes type, int amount);
    void CombosExpired();
}
