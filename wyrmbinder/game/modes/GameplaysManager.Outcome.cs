/*
 * Settles a battle's end. OnBattleSuccess works out the reward and keeps it in the SuccessBattle
 * properties. OnPlayerDead takes a share of the gold into coinsLost and sets the time for the
 * offer of help; after that OnRevivePlayer gives the gold back, or OnSurrenderPlayerButton starts
 * TeleportAndResurrect, which moves the hero to safety behind a black screen and makes the loss
 * final. Both ways set coinsLost back to zero, so whatever needs the sum must read it before that.
 */
using Engine;
using static Wyrmbinder.MonsterSpawner;

namespace Wyrmbinder;

// How a battle ends for the hero: with its reward, with a revive that has its price, or back at a safe place.
public sealed partial class GameplaysManager
{
    readonly int[] reviveGemCosts = [8, 10, 12];
    int coinsLost, playerTotalDamageReceived, playerTotalShieldDamage;
    float showSaveMePopupTime = -1;
    bool ysoldeWasActive;

    public int SuccessBattleCoins { get; private set; }
    public int SuccessBattleGems { get; private set; }
    public int SuccessBattlePotions { get; private set; }
    public int SuccessBattleXP { get; private set; }
    public Artifact.ArtifactTypes SuccessArtifact { get; private set; }

    /// <summary>How often the hero was revived in this battle. Each time costs more.</summary>
    public int NumDeaths { get; private set; }
    /// <summary>
    /// Costs 8 gems at first, 10 after one revive and 12 after two or more, since the index stops
    /// at the last entry.
    /// </summary>
    public int ReviveGemCost => reviveGemCosts[Math.Min(NumDeaths, 2)];

    void OnAddPlayerDamage(int damage) => playerTotalDamageReceived += damage;
    void OnAddShieldDamage(int damage) => playerTotalShieldDamage += damage;

    void ForgetLosses()
    {
        coinsLost = playerTotalDamageReceived = playerTotalShieldDamage = NumDeaths = 0;
        showSaveMePopupTime = -1;
    }

    void OnBattleSuccess()
    {
        if (CurrentBattleData is not { } battle) return;
        completedBattle = true;
        var duration = Now - battleStartTime;
        Log.Info($"DURATION {duration}");
        // Reads the damage, blocks and evades of this battle, so those tallies must still be
        // intact here.
        CountVictory(battle.Difficulty, duration);
        (SuccessBattleXP, SuccessBattleCoins) = Reward(battle.Difficulty, battle.MinionsCount, battle.basicXP, battle.basicCoins);
        // Daily gems replace the battle's own gems, and only on the difficulty hell; they are not
        // added to them.
        SuccessBattleGems = battle.Difficulty == SpawnDifficulty.hell && battle.DailyGems > 0 ? battle.DailyGems : battle.gems;
        SuccessBattlePotions = 0;
        // A negative time switches a timer off: ProlongCombo and OnRevivePlayer leave it as it is.
        comboExpireTime = nextPlayerStatusUpdateTime = -1;
        // A battle placed under a world entity names that entity to the habitats; any other asks
        // for the plain check.
        if (battle.Owner.Parent?.Get<WorldEntity>() is { } entity) HabitatsManager.Instance?.Owner.Send("OnCheckActivationCurrentHabitatException", entity);
        else HabitatsManager.Instance?.Owner.Send("OnCheckActivationCurrentHabitat");
        WorldGame.Instance?.Cam?.Restore(0, false);
        BringCompanionBack();
    }

    /// <summary>
    /// Difficulty multiplies both rewards, and each minion adds a fifth. With medium, 2 minions and
    /// 30 basic coins: 1.25 * 30 * 1.4 = 52.5, which is raised to 60 coins. Experience is not
    /// brought to tens, only cut to a whole number.
    /// </summary>
    internal static (int Experience, int Coins) Reward(SpawnDifficulty difficulty, int minions, float basicXP, float basicCoins)
    {
        var factor = difficulty switch
        {
            SpawnDifficulty.medium => 1.25f,
            SpawnDifficulty.hard => 1.5f,
            SpawnDifficulty.nightmare => 2,
            SpawnDifficulty.hell => 2.25f,
            _ => 1,
        };
        var forMinions = 1 + minions * 0.2f;
        var coins = factor * basicCoins * forMinions;
        // Purses hold whole tens, but for the smallest beasts.
        if (minions > 0) coins = 10 * MathF.Ceiling(MathF.Round(coins * 0.1f, 4));
        else if (factor > 1) coins = 10 * MathF.Round(coins * 0.1f);
        return ((int)(factor * basicXP * forMinions), (int)coins);
    }

    void CountVictory(SpawnDifficulty difficulty, float duration)
    {
        // Counts on every difficulty; all that follows is for nightmare only.
        if (duration <= 5) AchievementsManager.Instance?.AddStep("FasterThanLightning", 1);
        if (difficulty != SpawnDifficulty.nightmare) return;
        if (duration <= 35) AchievementsManager.Instance?.AddStep("WinFastBattle", 1);
        if (playerTotalDamageReceived <= 0) Count(QuestStep.GenericTaskTypes.CleanBattle, "WinCleanBattle");
        if (blockCount <= 0) Count(QuestStep.GenericTaskTypes.NoShieldBattle, "NoShield");
        if (evades <= 0) Count(QuestStep.GenericTaskTypes.NoEvadesBattle, "NoEvades");
        if (ArtifactsManager.Instance is not { } artifacts) return;
        // Counts the categories in which something is worn, not the single artifacts.
        var worn = Enum.GetValues<Artifact.ArtifactCategories>().Count(artifacts.HasArtifactEquipped);
        if (worn == 3) AchievementsManager.Instance?.AddStep("WinBattleLev4AllEquipped", 1);
        if (worn == 0) AchievementsManager.Instance?.AddStep("WinBattleLev4NoneEquipped", 1);
    }

    void OnPlayerDead()
    {
        ShowHud(visible: null, buttons: false);
        // Gold is taken only while no earlier loss is open, so a repeated call cannot charge twice
        // for the same fall.
        if (coinsLost == 0 && !GameData.HasCoinsProtection)
        {
            // The fraction is dropped: 10 percent of 255 gold costs 25. With very little gold the
            // loss can be 0.
            coinsLost = (int)(Setting("Percentual_Of_Coins_Lost_On_Defeat") * 0.01f * GameData.Gold);
            Log.Info($"coins lost {coinsLost}");
            GameData.RemoveGold(coinsLost);
        }
        showSaveMePopupTime = Now + 1;
    }

    void OnRevivePlayer()
    {
        Log.Info("revive player");
        if (CurrentGameplayType != GameplayTypes.SpamBubbles) ShowHud(visible: null, buttons: true);
        CureStatus();
        HeroObject?.Send("OnResetHealth", MaxPlayerHealthBasedOnRank(), required: true);
        HeroObject?.Send("OnResetShieldEnergy", MaxPlayerShieldBasedOnRank(), required: true);
        HeroObject?.Send("OnRevive", true, required: true);
        // Must come before the reset below, which forgets how much was taken.
        if (coinsLost > 0) GameData.AddGold(coinsLost, countForAchievement: true, countForQuest: true);
        coinsLost = 0;
        showSaveMePopupTime = -1;
        CurrentBattleData?.Owner.Send("OnNotifyPlayerRevive");
        // Raises ReviveGemCost for the next fall in this battle.
        NumDeaths++;
        // Puts off the next harm by two seconds if the status timer is running; a timer that is
        // off stays off.
        if (nextPlayerStatusUpdateTime >= 0) nextPlayerStatusUpdateTime += 2;
    }

    void OnSurrenderPlayerButton()
    {
        UIRoot.Instance?.FadeToBlack(1);
        showSaveMePopupTime = -1;
        // The delay gives the fade begun above time to darken the screen before the battle is
        // reset and the hero is moved.
        Start(TeleportAndResurrect(0.9f));
    }

    IEnumerator<Wait> TeleportAndResurrect(float after)
    {
        yield return Wait.Seconds(after);
        CameraManager.Instance?.Owner.Send("OnResetFov");
        if (QuestManager.Instance is { } quests) quests.QuestMenuDelay = 4;
        // Held before the messages go out, so that the later ones still reach the same parent
        // whatever the respawn does to the current battle.
        var spawner = CurrentBattleData?.Owner.Parent;
        CurrentBattleData?.Owner.Send("OnRespawnBattle", required: true);
        spawner?.Send("OnRespawnBattle");
        spawner?.Send("OnPlayerSurrendered");
        OnChangeGameplay(GameplayTypes.OpenWorld);
        Owner.Send("OnSurrenderPlayer", required: true);
        TakeToSafety();
        yield return Wait.Seconds(0.75f);

        Recover(GameData.HasCoinsProtection ? 1 : 0.75f, GameData.HasCoinsProtection ? 1 : 0.5f);
        yield return Wait.Seconds(1);

        UIRoot.Instance?.FadeToTransparent(1);
        // The loss is shown before coinsLost is cleared below.
        if (coinsLost > 0) UIManager.Instance?.GetPage("WorldHUD")?.Owner.GetBelow<UIStatusBar>()?.ShowGoldLoss(coinsLost, true);
        if (WorldGame.Instance?.Cam is { } camera) camera.InputEnabled = true;
        (currentBattleData, beastGO, coinsLost) = (null, null, 0);
        BringCompanionBack();
    }

    /// <summary>Quests may have chosen a place; else it is the zone's.</summary>
    static void TakeToSafety()
    {
        var zone = HabitatsManager.Instance?.CurrentHabitat;
        // A last gate with ForcedGate in its name goes before the zone's own place. Without a zone
        // or a teleporter in it the name is empty, and the hero stays where he is.
        var place = GameData.LastGateName.Contains("ForcedGate") ? GameData.LastGateName : zone?.deathTeleportTP?.Name ?? "";
        if (zone is { deathEvent: not "" }) zone.Owner.Send(zone.deathEvent, required: true);
        Log.Info($"teleporting to {place}");
        if (place != "") Teleporter.Instance?.Teleport(place, 0, 0, 0);
    }

    void Recover(float healthShare, float shieldShare)
    {
        if (playerChar is not { } hero) return;
        var shield = MaxPlayerShieldBasedOnRank();
        // Lifts the shield to the given share but never lowers it below its present value, unless
        // that exceeds the maximum. With a maximum of 50 and a share of 0.5, 10 becomes 25 and 40
        // stays 40.
        hero.OnSetShieldEnergy(Math.Min(Math.Max(hero.ShieldEnergy, (int)MathF.Ceiling(shieldShare * shield)), shield), shield);
        hero.Owner.Send("OnCancelFreezeTime");
        hero.Owner.Send<bool>("OnRevive", false);
        hero.Owner.Send("OnIstantIdle");
        hero.Owner.Send("OnHeal", healthShare * MaxPlayerHealthBasedOnRank());
    }

    /// <summary>
    /// Clearing the flag makes a second call harmless: the companion is woken only if she was noted
    /// as active.
    /// </summary>
    void BringCompanionBack()
    {
        if (ysoldeWasActive) WorldGame.Instance?.YsoldeNPC?.Owner.SetActive(true);
        ysoldeWasActive = false;
    }
}
