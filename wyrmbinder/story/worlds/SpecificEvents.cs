using System.Numerics;
using Engine;
using static Wyrmbinder.Beats;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.GameCenterAchievements;

namespace Wyrmbinder;

/// <summary>The beats of the snow world's story. Quests, lines and cut-scenes call them by name.</summary>
public sealed class SpecificEvents : Component
{
    public SceneObject Persistent_Fragment_AmuletOfLife = null!;
    public SceneObject DeadTrunkBlocker = null!, DeadTrunkBridge = null!, CliffToUnHide = null!;
    public SceneObject OrvinsPlace = null!, FriselsDoor = null!, LastBattle = null!;
    /// <summary>The two seals of Frisel's door, as they shine when they are broken.</summary>
    public SceneObject wolf_light = null!, goblin_light = null!;
    public SceneObject animatedBell = null!, staticRope = null!, staticBell = null!;
    public SceneObject GoblinFenceAnim = null!, GoblinFenceNormal = null!, GoblinBridge = null!;

    // The trail.

    public void PlayPrologueMusic()
    {
        Audio.StopMusic();
        Audio.PlayOpenWorldMusic();
    }

    public void YsoldeSmile()
    {
        Award(AchievementType.SurviveFrisel_ID);
        Audio.PlaySound("Npcs/ysolde_smile");
    }

    public void YsoldeSayHello() =>
        (Owner.GetBelow<Animator>() ?? WorldGame.Instance.YsoldeNPC?.Owner.GetBelow<Animator>())?.CrossFadeFor("Ysolde_Wave", 0.1f);
    public void ShowCollectablesTutorial() => WorldGame.Instance.Start(TeachPicking());
    public void ShakeCamForLevelUp() => Shake(ShakeTypes.MoreDown, 0.06f, 0.15f);

    // The wood.

    public void SaveCorwen_GCA() => Award(AchievementType.SaveCorwen_ID);
    public void ActivateAnimBell() => TakeBellDown(isSwinging: true);
    public void DeactivateAllBells() => TakeBellDown(isSwinging: false);
    public void ReactivateCliff() => CliffToUnHide.SetActive(true);

    public void DeadTrunkFallen()
    {
        DeadTrunkBlocker.SetActive(false);
        DeadTrunkBridge.SetActive(true);
    }

    // The river.

    public void RestoreGoblinBridge()
    {
        Award(AchievementType.RepairBridge_ID);
        GoblinBridge.Restart();
        Audio.PlaySound("bridge_repair");
        var planks = GoblinBridge.Need<ClipPlayer>();
        planks.Rewind();
        planks.Sample();
        planks.Play();
    }

    public void GoblinFenceExplosion()
    {
        GoblinFenceAnim.SetActive(true);
        GoblinFenceNormal.SetActive(false);
        EffectsManager.Instance.AddExplosionBig(GoblinFenceAnim.Position + Vector3.UnitY);
        Shake(ShakeTypes.Random, 0.32f, 0.25f);
        Audio.PlaySound("World/explosion_door");
        Award(AchievementType.BlowupFence_ID);
    }

    public void FadeOutMusicFast() => Audio.FadeOutMusic(0.5f);
    public void BreakUlgrotSeal() => BreakSeal(goblin_light, volume: 0.8f);

    public void TeleportToBaseCampAfterUlgrotBattle()
    {
        Teleporter.Instance.Teleport("TP_BaseCampBridge", 0.5f, 0.6f, 1);
        GameData.LastGateName = "TP_BaseCamp";
    }

    public void SpawnOrvin() => BringOrvin(to: OrvinsPlace, volume: 0.8f);

    public void CollectFirstArtifact()
    {
        var artifacts = ArtifactsManager.Instance;
        artifacts.EnableArtifacts();
        WorldGame.Instance.GenericHUD.CollectedArtifact(artifacts.DropArtifactTapping());
        Persistent_Fragment_AmuletOfLife.SetActive(false);
        GameUtils.SavePersistentStatus(Persistent_Fragment_AmuletOfLife);
        Persistent_Fragment_AmuletOfLife.Destroy();
        GameManager.Instance.Start(ShowAmulets());
    }

    public void MagicChestCutscene() => CutscenesManager.Instance.PlayCutscene("cutscene_orvin_chest");

    // The heights and the hall.

    public void BreakMurkjawSeal()
    {
        BreakSeal(wolf_light, volume: 0.75f);
        Audio.PlaySound("World/open_portal", 2);
        OpenIfCompleted.Open(FriselsDoor);
    }

    public void FriselChangeGateForcer() => Teleporter.SetLastGate("TP_FriselBattle");
    public void CompleteFrisel_GCA() => Award(AchievementType.CompleteFrisel_ID);

    // A story may say these, and nothing comes of it.
    public void RecoverSatchel_GCA() { }
    public void ShakeCam() { }
    public void OnReach(string place) { }

    void TakeBellDown(bool isSwinging)
    {
        animatedBell.SetActive(isSwinging);
        staticBell.SetActive(false);
        staticRope.SetActive(false);
    }

    static void BreakSeal(SceneObject light, float volume)
    {
        light.SetActive(true);
        Audio.PlaySound("orvin", volume);
        EffectsManager.Instance.AddLightPofEffect(light.Position);
        Shake(ShakeTypes.Random, 0.12f, 0.25f);
    }

    static IEnumerator<Wait> TeachPicking()
    {
        const string lesson = "Collectables_Tutorial";
        if (TutorialsManager.Instance.HasWatched(lesson)) yield break;
        yield return Wait.Seconds(0.3f);
        while (Attention.IsOn(Sight.Talk)) yield return Wait.Frame;
        TutorialsManager.Instance.ShowTutorial(lesson);
        yield return Wait.Seconds(3.5f);
        UIRoot.Instance.ClosePopup("QuestMenu");
        yield return Wait.Seconds(0.5f);
        TutorialsManager.Instance.NotifyTutorial(lesson, Messages.ActivateStuff);
    }

    static IEnumerator<Wait> ShowAmulets()
    {
        yield return Wait.Seconds(1);
        // It would cover the piece before the player has seen it.
        while (Attention.IsOn(Sight.Find)) yield return Wait.Frame;
        UIRoot.Instance.OpenPopup("EquipmentPopup");
        yield return Wait.Seconds(1);
        WorldGame.Instance.EquipmentMenu.ShowMenu(UIEquipmentPopup.SubMenus.Amulets);
    }
}
