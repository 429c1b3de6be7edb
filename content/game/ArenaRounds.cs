using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Content;

/// <summary>Begins a fight soon after the last one is over, whoever has won.</summary>
public sealed class ArenaRounds : Component
{
    /// <summary>The level of sword, shield and armour.</summary>
    public int Gear = 1;

    public int Won { get; private set; }
    public int Lost { get; private set; }

    protected override void WhenStarted()
    {
        TutorialsManager.TutorialsEnabled = false;
        // Only the world itself loads the names of its beasts.
        var data = WyrmbinderDataLoader.Instance;
        foreach (var names in (string[])[data.localizationsFrisel, data.localizationsKelmar, data.localizationsSkae]) LocalizationsManager.Instance.ParseLocalizationXML(names);
        Get<GameplaysManager>()?.OnChangeGameplay(GameplayTypes.OpenWorld);
        GameManager.IfAny?.playerGO.Add(new Champion());
        if (Gear > 1) Equip(GameplaysManager.Instance, GameManager.Instance.playerGO);
        Start(Play());
    }

    void Equip(GameplaysManager rules, SceneObject hero)
    {
        GameData.SwordLevel = GameData.ShieldLevel = GameData.ArmorLevel = Gear;
        hero.Send(Messages.OnResetHealth, rules.MaxPlayerHealthBasedOnRank());
        hero.Send(Messages.OnResetShieldEnergy, rules.MaxPlayerShieldBasedOnRank());
    }

    IEnumerator<Wait> Play()
    {
        var (rules, hero, spawner) = (Get<GameplaysManager>()!, GameManager.Instance.playerGO, Scenes.FindFirst<MonsterSpawner>()!);
        var start = hero.Position;
        while (true)
        {
            yield return Wait.Seconds(0.5f);
            rules.completedBattle = false;
            spawner.Owner.GetBelow<BattleTrigger>()?.ActivateBattle();
            yield return Wait.Until(() => rules.CurrentGameplayType == GameplayTypes.OpenWorld);
            if (rules.completedBattle) Won++;
            else Lost++;
            yield return Wait.Seconds(3);
            yield return Wait.Until(static () => UIRoot.IfAny?.IsAnyPopupOpen() != true);
            hero.Position = start;
            hero.Send(Messages.OnRestoreHealth);
            hero.Send(Messages.OnResetShieldEnergy, rules.MaxPlayerShieldBasedOnRank());
            spawner.Owner.Send(Messages.OnRespawnBattle);
        }
    }

    /// <summary>The hero does not walk about here, but a new level does for him what it does in the world.</summary>
    sealed class Champion : Component
    {
        void OnLevelUp() => Owner.Send(Messages.OnRestoreHealth);
    }
}
