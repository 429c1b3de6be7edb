using System.Numerics;
using Engine;
using static Wyrmbinder.Beats;
using static Wyrmbinder.GameCenterAchievements;

namespace Wyrmbinder;

/// <summary>The beats of the fire world's story. Quests, lines and cut-scenes call them by name.</summary>
/// <remarks>
/// They move what <see cref="SkaeThings"/> lists, and skip what is gone. Beside the one with the settings, a bare one stands on
/// every spawner whose battle turns the light, to hear of a surrender.
/// </remarks>
public sealed partial class SkaeSpecificEvents : Component
{
    internal const string KingsMusic = "skae_combat_music";

    public List<SceneObject> caveKnights = [];
    /// <summary>A template, and where it is shown.</summary>
    public SceneObject? FirePortalDisappearFX, FirePortalDisappearFXPosition;

    static Vector3 m_kOldKnightPos;
    static Quaternion m_kOldKnightRot = Quaternion.Identity;

    static SceneObject Hero => GameManager.Instance.playerGO.Needed();
    static SceneObject Film => GameManager.Instance.cameraGO.Needed();
    static Ysolde? Companion => WorldGame.Instance.YsoldeNPC;
    static SkaeThings Things => SkaeThings.Instance;
    /// <summary>He may be gone already.</summary>
    static SceneObject? King => Things.King.OrNone()?.Owner;

    // The arrival.

    /// <summary>The prologue locks itself, and goes on when the screen clears.</summary>
    public void InitialFaderSkae()
    {
        UIRoot.Instance.FadeToBlack(0);
        GameManager.Instance.Start(FadeIn());
    }

    public void PlayPrologueMusic() => Audio.PlayTemporaryMusic("music_mystery", 1);
    public void SkaePrologueEnd() => UIRoot.Instance.OpenPopup("NewEquipmentPopup");

    // On the way.

    public void PlayTempMusic() => PlayInstead("music_hounds_battle", 0.7f);
    public void FadeOutMusicFast() => Audio.FadeOutMusic(0.5f);
    public void DontShowQuestMenu() => QuestManager.DontShowQuestMenu = true;
    public void CamToYsolde() => CutscenesManager.Instance.OnUnlockCutscene();
    public void TeleportAtLavaPitsCamp() => Teleporter.Instance.Teleport("TP_LavaPitsCamp", 0, 0, 0);
    public void DisableQuestIconSpectre() => Things.Specter_QuestIcon.SetActive(false);
    public void OnEnableKnightsInCave() => Show(caveKnights, true);
    public void OnDisableKnightsInCave() => Show(caveKnights, false);

    public void FirePortalDisappear()
    {
        Things.firePortal_flareGlowFx.Stop();
        var place = FirePortalDisappearFXPosition.Needed();
        FirePortalDisappearFX.Needed().Copy(place.Position, place.Rotation).Destroy(after: 6);
        Audio.PlaySound("fire_wham");
        Audio.PlaySoundDelayed("rocks_big", 0.2f);
    }

    // The king.

    public void StartTemporaryKingMusic() => PlayInstead(KingsMusic, 1);
    public void StopTemporaryKingMusic() => Audio.StopTemporaryMusic();

    public void MausoleumBossAnimStart()
    {
        Things.KingsSpawner.SetActive(true);
        if (King is { } king)
        {
            (m_kOldKnightPos, m_kOldKnightRot, king.LocalRotation) = (king.Position, king.Rotation, Quaternion.Identity);
            king.Need<Animator>().Play("Eternal_boss_intro", 0.04f);
        }
        SkaeEffects.Instance.PlayRoarFX(1, delay: 1.65f, "zombie_Growl02");
        Audio.PlaySound("zombie_Growl08");
        Audio.PlaySound("rocks_big");
        Audio.PlaySoundDelayed("rocks_small", 0.4f);
    }

    public void MausoleumBossAnimEnd()
    {
        if (King is { } king) (king.Position, king.Rotation) = (m_kOldKnightPos, m_kOldKnightRot);
    }

    // A story may say this, and nothing comes of it.
    public void CheckYsoldeIconEditor() { }

    static IEnumerator<Wait> FadeIn()
    {
        yield return Wait.Seconds(1.5f);
        UIRoot.Instance.FadeToTransparent(1);
        CutscenesManager.Instance.OnUnlockCutscene();
    }

    static void Show(List<SceneObject> things, bool visible)
    {
        foreach (var thing in things) thing.SetActive(visible);
    }
}
