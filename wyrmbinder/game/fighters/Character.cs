using Engine;

namespace Wyrmbinder;

/// <summary>How a fighter is: the hero, a beast or a minion.</summary>
public sealed partial class Character : Component
{
    /// <summary>What the fighter does, or did last.</summary>
    public MoveData? CurrentMove { get; set; }

    public int Hp { get; private set; }
    public int HpMax { get; private set; }
    public int ShieldEnergy { get; private set; }

    public void SetHp(int hp, int hpMax) => (Hp, HpMax) = (Math.Clamp(hp, 0, Math.Max(hpMax, 0)), Math.Max(hpMax, 0));

    void OnSetShieldEnergy(int energy) => ShieldEnergy = Math.Max(energy, 0);
}
