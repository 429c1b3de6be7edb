/*
 * Settles a won battle: OnBattleSuccess stops the fight's timers, takes the duration, and then
 * counts achievements, works out the rewards and saves, in that order. DrawRewards leaves its
 * results in the Success properties and, for battles that give experience, also in Winnings and
 * WinningsBonus. The battle data and the beast set by OnInitBattle must still be there, since both
 * are required here. Last come the habitat, the camera, the companion and the world's own WhenWon
 * callback.
 */
using Engine;
using static Wyrmbinder.MonsterSpawner;

namespace Wyrmbinder;

// The beast has fallen: what that pays, and what it counts for.
public sealed partial class GameplaysManager
{
    int playerTotalDamageReceived, playerTotalShieldDamage;

    /// <summary>What the last victory brought.</summary>
    public int SuccessBattleCoins { get; private set; }
    public int SuccessBattleGems { get; private set; }
    public int SuccessBattlePotions { get; private set; }
    public int SuccessBattleXP { get; private set; }
    public Artifact.ArtifactTypes SuccessArtifact { get; private set; }
    /// <summary>The same as it is owed, from the last blow until the reward page takes it over.</summary>
    internal Due? Winnings { get; set; }
    /// <summary>What is added to it. The reward page counts that itself, so this is for a game that ends before it could.</summary>
    internal Due? WinningsBonus { get; set; }

    void OnAddPlayerDamage(int damage) => playerTotalDamageReceived += damage;
    void OnAddShieldDamage(int damage) => playerTotalShieldDamage += damage;

    void OnBattleSuccess()
    {
        var battle = CurrentBattleData.Needed();
        completedBattle = true;
        // Below zero both timers rest: EachFrame would otherwise let a combo run out or a status
        // hurt the hero after the victory.
        comboExpireTime = nextPlayerStatusUpdateTime = -1;
        // OnInitBattle only sets the start to -1; ChangePages starts the clock when the fight's
        // HUD first comes up.
        var duration = Now - battleStartTime;
        Log.Info($"DURATION {duration}");
        // A shared battle has been given back by now, and knows its beast no more.
        var beaten = beastGO.Needed().Need<Character>().id;
        CountVictory(battle.Difficulty, duration);
        DrawRewards(battle, beaten);
        ReportVictory(beaten);
        // His wounds belong to the deed.
        DataManager.SavePlayerData();

        if (battle.Spawner?.Get<WorldEntity>() is { } entity)
            HabitatsManager.Instance.Owner.Send(Messages.OnCheckActivationCurrentHabitatException, entity);
        else HabitatsManager.IfAny?.Owner.Send(Messages.OnCheckActivationCurrentHabitat);
        WorldGame.IfWorld?.Cam.Restore(0, bInstantRestore: false);
        BringCompanionBack();
        World.Current.WhenWon?.Invoke(battle);
        Companion?.CheatPositionBehindJory();
    }

    void DrawRewards(BattleData battle, Character.ID beaten)
    {
        (SuccessBattleXP, SuccessBattleCoins) = Reward(battle.Difficulty, battle.MinionsCount, battle.basicXP, battle.basicCoins);
        // On hell the daily gems replace the battle's own and are not added to them; once they are
        // at 0 the usual gems count.
        SuccessBattleGems = battle is { Difficulty: SpawnDifficulty.hell, DailyGems: > 0 } ? battle.DailyGems : battle.gems;
        SuccessBattlePotions = 0;
        SuccessArtifact = ArtifactsManager.Instance.DropArtifactCombat(beaten, battle.Difficulty);
        // An artifact together with gems costs the coins. This must come before the debts below,
        // so that the bonuses are reckoned from 0 too.
        if (SuccessArtifact != Artifact.ArtifactTypes.None && SuccessBattleGems > 0) SuccessBattleCoins = 0;
        // Without basic experience nothing new is owed, though the Success properties are already
        // filled.
        if (battle.basicXP <= 0) return;
        Winnings = Due.Owe(SuccessBattleCoins, SuccessBattleGems, SuccessBattlePotions, SuccessBattleXP, SuccessArtifact);
        WinningsBonus = Due.Owe(
            gold: Bonus.GoldOfHelper(SuccessBattleCoins) + Bonus.GoldOfAmulets(SuccessBattleCoins),
            experience: Bonus.ExperienceOfAmulets(SuccessBattleXP));
    }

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
        if (duration <= 5) AchievementsManager.Instance.AddStep("FasterThanLightning", 1);
        // Speed alone counts on every difficulty, all the rest on nightmare only.
        if (difficulty != SpawnDifficulty.nightmare) return;
        if (duration <= 35) AchievementsManager.Instance.AddStep("WinFastBattle", 1);
        if (playerTotalDamageReceived <= 0) FightFeedback.Count("WinCleanBattle", QuestStep.GenericTaskTypes.CleanBattle);
        if (blockCount <= 0) FightFeedback.Count("NoShield", QuestStep.GenericTaskTypes.NoShieldBattle);
        if (evades <= 0) FightFeedback.Count("NoEvades", QuestStep.GenericTaskTypes.NoEvadesBattle);
        if (ArtifactsManager.IfAny is not { } artifacts) return;
        // Counts the categories with something worn; one or two earn neither step.
        var worn = Enum.GetValues<Artifact.ArtifactCategories>().Count(artifacts.HasArtifactEquipped);
        if (worn == 3) AchievementsManager.Instance.AddStep("WinBattleLev4AllEquipped", 1);
        if (worn == 0) AchievementsManager.Instance.AddStep("WinBattleLev4NoneEquipped", 1);
    }
}
