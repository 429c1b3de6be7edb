using Engine;
using static Wyrmbinder.Beats;
using static Wyrmbinder.GameCenterAchievements;

namespace Wyrmbinder;

// From the beach to the serpent's sleep.
public sealed partial class KelmarSpecificEvents
{
    /// <summary>Not there yet while the prologue runs.</summary>
    public SceneObject? fishingSpotToHide, boatToHide, tobricToHide;
    public SceneObject? KelmarFirstBattle, JoryPosAfterBubbles, finalYsolde;

    protected override void WhenStarted()
    {
        // A yard and an arena have the script, but no story.
        if (KelmarThings.IfAny != null) DestroyReachValleyOfTears();
    }

    // The beach.

    public void KelmarPrologueStart()
    {
        Log.Info(nameof(KelmarPrologueStart));
        Audio.StopMusic();
        Audio.PlayOpenWorldMusic();
        Things.BaseCamp.Owner.SetActive(false);
    }

    public void KelmarPrologueHide()
    {
        foreach (var thing in (SceneObject?[])[fishingSpotToHide, boatToHide, tobricToHide, Things.Ysolde_BaseCampForMeal])
            thing?.SetActive(false);
    }

    public void KelmarPrologueEnd()
    {
        Log.Info(nameof(KelmarPrologueEnd));
        Things.BaseCamp.Owner.SetActive(true);
        HabitatsManager.Instance.CurrentHabitat?.OnCheckEntitiesActivation();
        UIRoot.Instance.OpenPopup("NewEquipmentPopup");
    }

    public void DefendBaseCamp_GCA() => Award(AchievementType.DefendBaseCamp_ID);
    public void MakePlayerGoIdle() => WorldGame.Instance.Player.GoIdle(seconds: 0.3f);
    public void ReactivateAfterFishing() => UIManager.Instance.GoToPage("WorldHUD");

    // The first meeting.

    public void ActivateFirstKelmarBattle() => KelmarFirstBattle?.SetActive(true);
    public void PlayKelmarSoundBubbles() => Audio.PlaySound("water_hit1", 0.7f);
    public void RestoreJoryPosAfterBubbles() => PutHero(JoryPosAfterBubbles);
    public void RestorePlayer() => WorldGame.Instance.Player.Enabled = true;
    public void SurviveKelmar1_GCA() => Award(AchievementType.SurviveKelmar_ID);

    public void StopRainImmediately()
    {
        foreach (var rain in Scenes.FindTagged("MainCamera").Needed().GetAllBelow<Particles>().Take(2)) rain.Emits = false;
    }

    // The voyage.

    public void DefeatTitanCrab_GCA() => Award(AchievementType.DefeatTitanCrab_ID);
    public void RepairBoat_GCA() => Award(AchievementType.RepairBoat_ID);
    public void TeleportToBaseCampAfterView() => Teleporter.Instance.Teleport("TP_BaseCamp", 0.5f, 0.8f, 1.5f);

    public void PutJoryInFrontOfBoatForKelmarBattle()
    {
        Things.ReachDepartToKelmar2?.SetActive(true);
        Things.SeaBattle.SetActive(true);
        PutHero(Things.JoryPosInFrontOfBoat);
    }

    public void TeleportToKelmarBattle2()
    {
        Things.SeaBattle.SetActive(true);
        TravelTo("TP_OpenSeaBattle");
    }

    /// <summary>For the script that stands on the sea battle, or above it.</summary>
    public void DisableFollowBoatUpdates() => Owner.Broadcast(Messages.OnDisableFollowBoatUpdates);

    /// <summary>The fight at sea can't be won. The story goes on with a hero who is washed up half dead.</summary>
    public void CompleteKelmarQuest2()
    {
        var quests = QuestManager.Instance;
        quests.DebugCompleteQuest();
        Things.RecoverHealth?.QuestRequirements.Clear();
        GameData.CurrentHP = 30;
        WorldGame.Instance.PlayerChar.OnForceHealthTo(GameData.CurrentHP);
        Award(AchievementType.SurviveKelmar2_ID);
        quests.StartAvailableQuests();
        quests.SaveActiveQuests();
    }

    // The valley, and the end.

    public void DestroyReachValleyOfTears()
    {
        if (IsDone(Things.ValleyOfTears)) Things.ReachValleyOfTears?.Destroy();
    }

    public void SpawnOrvin_MeetupValleyOfTears() => BringOrvin(to: Things.OrvinsPlaceInTheValley);

    public void DisappearOrvin_MeetupValleyOfTears()
    {
        WorldGame.Instance.OrvinNPC?.SetActive(false);
        Audio.PlaySound("orvin");
    }

    public void ActivateYsoldeAtPond() => Things.Tobric_And_Ysolde_NearBoat?.SetActive(true);
    public void DeactivateYsoldeAtPond() => Things.Tobric_And_Ysolde_NearBoat?.SetActive(false);
    public void OnPrepareFinalScene() => finalYsolde?.SetActive(true);
    public void CompleteKelmar_GCA() => Award(AchievementType.CompleteKelmar_ID);

    static void TravelTo(string gate) => Teleporter.Instance.Teleport(gate, 0.5f, 0.6f, 1);

    static void PutHero(SceneObject? mark)
    {
        Put(GameManager.Instance.playerGO, on: mark);
        WorldGame.Instance.Cam.Restore(0, bInstantRestore: true);
    }
}
