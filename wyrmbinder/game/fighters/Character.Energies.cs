using Engine;

namespace Wyrmbinder;

// What a fighter has left: health, the hero's shield, and a beast's steadiness. None of them pays for another.
public sealed partial class Character
{
    /// <summary>Below this the hero of a protected battle is not hurt any more.</summary>
    const int ProtectedHp = 15;

    float stunEnergy, maxStunEnergy, potionHintTime = -1;
    bool knowsHeIsProtected;

    /// <summary>What a minion starts with; everybody else is told when a battle begins.</summary>
    public int hp, hpMax;

    public int Hp => hp;
    public int HpMax => hpMax;
    public int ShieldEnergy { get; private set; }
    public int MaxShieldEnergy { get; private set; }
    public float StunEnergy => stunEnergy;

    public bool IsStunned { get; private set; }
    /// <summary>A stun has been earned, and comes as soon as the blow that earned it is over.</summary>
    public bool WillBeStunned { get; set; }

    public bool IsShieldBroken => ShieldEnergy <= 0;
    public float GetShieldPercent => MaxShieldEnergy > 0 ? ShieldEnergy * 100f / MaxShieldEnergy : 0;

    public bool WillBeBlockStunned(float stunDamage) => stunEnergy - stunDamage <= 0;

    public void SetHp(int iHp, int iHpMax)
    {
        hpMax = Math.Max(iHpMax, 0);
        hp = Math.Clamp(iHp, 0, hpMax);
        if (!IsBeast && hp > 0 && hp < (int)(hpMax * 0.35f) && BattlePage != null && potionHintTime < 0) potionHintTime = Now + 1.5f;
        ShowHealth();
    }

    /// <summary>Changes the hero's health and keeps that.</summary>
    public void OnForceHealthTo(int value)
    {
        SetHp(value, hpMax);
        DataManager.SavePlayerData();
    }

    public void OnSetShieldEnergy(int shieldValue, int maxShieldValue)
    {
        (ShieldEnergy, MaxShieldEnergy) = (shieldValue, maxShieldValue);
        BattlePage?.Send(Messages.UpdateShieldUI);
        WorldPage?.shieldButton.UpdateShieldUI();
    }

    void OnRestoreHealth() => SetHp(hpMax, hpMax);
    void OnResetHealth(int value) => SetHp(value, value);
    void OnResetHealthOnlyMax(int value) => SetHp(hp, value);

    void OnHealthDamage(int damage)
    {
        if (Attention.IsOn(Sight.Teaching)) return;
        if (!IsBeast)
        {
            Rules.Send(Messages.OnAddPlayerDamage, damage, required: true);
            if (damage > 0 && hp < ProtectedHp && currentBattleData is { tempCannotDie: true })
            {
                damage = 0;
                knowsHeIsProtected = knowsHeIsProtected || FightFeedback.TellPlayer("watched_over", false);
            }
            if (damage > 0) EffectsManager.Instance.AddDamageText(Owner.Position, -damage, isPlayerHit: true);
        }
        SetHp(hp - damage, hpMax);
        if (!IsBeast)
        {
            if (hp > 0 || isDead) return;
            IsDead = true;
            Rules.Send(Messages.OnPlayerDead, required: true);
        }
        // Minions are finished by a swipe; their health is not what a battle goes by.
        else if (!IsMinion && currentBattleData.OrNone() is { } battle)
        {
            var turnsIntoOther = battle.OnCheckHealthChange(hp, hpMax);
            if (hp > 0) return;
            // It has to live to see what the fight turns into.
            if (turnsIntoOther) SetHp(10, hpMax);
            else battle.Owner.Send(Messages.OnSliceEnd, required: true);
        }
    }

    void OnHeal(int value)
    {
        SetHp(hp + value, hpMax);
        EffectsManager.Instance.AddHealText(Owner.Position, $"+{value} {LocalizationsManager.GetLocaleString("hp_short")}");
        EffectsManager.Instance.AddHealEffect(Owner.Position, Owner);
    }

    void OnResetShieldEnergy(int value) => OnSetShieldEnergy(value, value);
    void OnResetShieldEnergyOnlyMax(int value) => OnSetShieldEnergy(ShieldEnergy, value);
    void OnHealShield(int value) => OnSetShieldEnergy(Math.Min(ShieldEnergy + value, MaxShieldEnergy), MaxShieldEnergy);

    void OnShieldDamage(int damage)
    {
        Rules.Send(Messages.OnAddShieldDamage, damage, required: true);
        EffectsManager.Instance.OnShieldDamage(this, damage, false);
        OnSetShieldEnergy(Math.Max(ShieldEnergy - damage, 0), MaxShieldEnergy);
    }

    void OnResetStunEnergy(float value)
    {
        maxStunEnergy = stunEnergy = value;
        WillBeStunned = IsStunned = false;
    }

    void OnStunDamage(float damage)
    {
        if (Attention.IsOn(Sight.Teaching)) return;
        stunEnergy = Math.Max(stunEnergy - damage, 0);
        if (stunEnergy <= 0) Owner.Send(Messages.OnNotifyStun);
    }

    void OnStunRestore(float value) => stunEnergy = Math.Min(stunEnergy + value, maxStunEnergy);

    void OnStunned() => IsStunned = true;

    void OnEndStunned()
    {
        IsStunned = WillBeStunned = false;
        stunEnergy = maxStunEnergy;
    }

    void ShowHealth()
    {
        BattlePage?.Send(Messages.UpdateHealthBars, this);
        WorldPage?.TopStatusBar.RefreshData();
    }

    // Only what is on the screen shows something.
    static SceneObject? BattlePage => UIManager.Instance.ActivePage is { Owner.Name: "IngamePage" } page ? page.Owner : null;
    static UIWorldHUD? WorldPage => WorldGame.Instance.HUD is { Owner.IsActive: true } page ? page : null;
}
