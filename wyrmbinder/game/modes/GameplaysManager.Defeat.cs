using Engine;

namespace Wyrmbinder;

// The hero has fallen: he is revived for a price, or comes to himself at a safe place.
public sealed partial class GameplaysManager
{
    int coinsLost;
    float showSaveMePopupTime = -1;

    /// <summary>How often the hero was revived in this battle. Each time costs more.</summary>
    public int NumDeaths { get; private set; }
    /// <summary>The fall has cost gold, which a revive brings back.</summary>
    public bool HasLostCoins => coinsLost > 0;
    public int ReviveGemCost =>
        Setting.Whole(NumDeaths switch { 0 => "First_Revive_Cost", 1 => "Second_Revive_Cost", _ => "Third_Revive_Cost" });

    void ForgetLosses()
    {
        coinsLost = playerTotalDamageReceived = playerTotalShieldDamage = NumDeaths = 0;
        showSaveMePopupTime = -1;
    }

    void OnPlayerDead()
    {
        // Who has left the game does not pay for what happens behind his back.
        if (GameManager.IfAny is { IsQuitting: true }) return;
        ShowHud(buttons: false);
        if (coinsLost == 0 && !GameData.HasCoinsProtection)
        {
            coinsLost = Setting.Whole("Percentual_Of_Coins_Lost_On_Defeat") * GameData.Gold / 100;
            Log.Info($"coins lost {coinsLost}");
            GameData.RemoveGold(coinsLost);
        }
        showSaveMePopupTime = Now + 1;
    }

    void OnRevivePlayer()
    {
        Log.Info("revive player");
        if (CurrentGameplayType is not (GameplayTypes.SpamBubbles or GameplayTypes.Pump or GameplayTypes.Resist)) ShowHud(buttons: true);
        CureStatus();
        HeroObject.Send(Messages.OnResetHealth, MaxPlayerHealthBasedOnRank(), required: true);
        HeroObject.Send(Messages.OnResetShieldEnergy, MaxPlayerShieldBasedOnRank(), required: true);
        HeroObject.Send(Messages.OnRevive, true, required: true);
        if (coinsLost > 0) GameData.AddGold(coinsLost, countForAchievement: true, countForQuest: true);
        coinsLost = 0;
        showSaveMePopupTime = -1;
        CurrentBattleData.Needed().Owner.Send(Messages.OnNotifyPlayerRevive);
        NumDeaths++;
        if (nextPlayerStatusUpdateTime >= 0) nextPlayerStatusUpdateTime += 2;
    }

    void OnSurrenderPlayerButton()
    {
        UIRoot.Instance.FadeToBlack(1);
        showSaveMePopupTime = -1;
        Start(TeleportAndResurrect(0.9f));
    }

    IEnumerator<Wait> TeleportAndResurrect(float after)
    {
        yield return Wait.Seconds(after);
        LeaveBattle();
        Teleporter.IfAny?.TeleportToSafety();
        // He must not run off while the screen is black.
        WorldGame.Instance.LockInput();
        yield return Wait.Seconds(0.75f);

        StandUp(shieldShare: GameData.HasCoinsProtection ? 1 : 0.5f);
        yield return Wait.Seconds(1);

        UIRoot.Instance.FadeToTransparent(1);
        HeroObject.Send(Messages.OnHeal, (int)((GameData.HasCoinsProtection ? 1 : 0.75f) * MaxPlayerHealthBasedOnRank()));
        if (coinsLost > 0) WorldGame.Instance.HUD.TopStatusBar.ShowGoldLoss(coinsLost, true);
        (currentBattleData, beastGO, coinsLost) = (null, null, 0);
        WorldGame.Instance.UnlockInput();
        BringCompanionBack();
        World.Current.WhenSurrendered?.Invoke();
    }

    void LeaveBattle()
    {
        CameraManager.Instance.Owner.Send(Messages.OnResetFov);
        QuestManager.IfAny?.QuestMenuDelay = 4;
        QuestManager.IfAny?.CheckNullableQuests();
        var battle = CurrentBattleData.Needed();
        var spawner = battle.Spawner;
        battle.Owner.Send(Messages.OnRespawnBattle, required: true);
        spawner?.Owner.Send(Messages.OnRespawnBattle);
        spawner?.Owner.Send(Messages.OnPlayerSurrendered);
        OnChangeGameplay(GameplayTypes.OpenWorld);
        Owner.Send(Messages.OnSurrenderPlayer, required: true);
    }

    void StandUp(float shieldShare)
    {
        var (hero, most) = (playerChar, MaxPlayerShieldBasedOnRank());
        hero.OnSetShieldEnergy(Math.Min(Math.Max(hero.ShieldEnergy, (int)MathF.Ceiling(shieldShare * most)), most), most);
        hero.Owner.Send(Messages.OnCancelFreezeTime);
        // Before he is revived, which lets him stand at ease and not on guard.
        hero.Owner.Send(Messages.OnIstantIdle);
        hero.Owner.Send(Messages.OnRevive, false);
    }
}
