using Engine;
using static Wyrmbinder.Beats;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.GameCenterAchievements;

namespace Wyrmbinder;

// Totems, doors, the crossing to the island, and the pirates' lair.
public sealed partial class KelmarSpecificEvents
{
    /// <summary>For the script on the magic stones.</summary>
    public Quest? MagicStonesQuest;
    /// <summary>For the script on the skull, which has the states "OpenMouth" and "ClosedMouth".</summary>
    public Quest? SkullHeadQuest;
    public SceneObject? animatedChain, staticChain;
    public TravelSpot? QuillopIslandSpot, QuillopBeachSpot;
    /// <summary>In which the swords are found, put into their levers, and pulled.</summary>
    public Quest? FindSwordSwitchesQuest, SwordSwitchesQuestCutscene, SwordSwitchesQuest;
    public Cutscene? PiratesPortalOpenCutscene;

    /// <summary>They are gone when the story is told.</summary>
    static SceneObject? Stones => Things.magicStonesDoor.OrNone();

    // The totems, and the stones that they open.

    public void ActivateBeachTotem() => ActivateTotemInternal(Things.Totem_Beach);
    public void ActivateCrabsTotem() => ActivateTotemInternal(Things.Totem_Crabs);
    public void ActivatePiratesTotem() => ActivateTotemInternal(Things.Totem_Pirates);

    public void OpenMagicStonesIfQuestCompleted()
    {
        if (IsDone(MagicStonesQuest)) Open(Owner);
        else Need<Animator>().Play("MagicStoneClosed");
    }

    public void OpenKelmarDoorPortal()
    {
        Shake(ShakeTypes.Random, 0.03f, 2);
        if (Stones?.Need("particles") is { } dust) GameManager.Instance.Start(DoorParticles(dust));
        Open(Stones);
        Audio.PlaySound("open_portal");
    }

    public void TeleportToKelmarDoor()
    {
        Open(Stones);
        TravelTo("TP_CrabsCamp");
    }

    public void ActivateAnimChain() => TakeChainDown(isMoving: true);
    public void DeactivateAllChains() => TakeChainDown(isMoving: false);

    // The Quillops wait on the shore that the hero is on.

    public void ActivateQuillop_Island() => Cross(toIsland: true);
    public void ActivateQuillop_Beach() => Cross(toIsland: false);

    public void OnDeathWhileOnIsland()
    {
        RememberShore(isIsland: false);
        MoorQuillops(atIsland: false);
    }

    /// <summary>He may begin there, and not have crossed today.</summary>
    public void OnHeroOnIsland() => MoorQuillops(atIsland: true);
    /// <summary>The story may have taken him away.</summary>
    public void OnHeroOffIsland() => MoorQuillops(atIsland: false);

    // The lair.

    public void ActivateSwitchSwords()
    {
        var haveSwords = IsDone(FindSwordSwitchesQuest) && IsDone(SwordSwitchesQuestCutscene);
        foreach (var lever in Things.PiratesSwordsSwitches.GetAllBelow<Switch>())
        {
            lever.Need<SphereCollider>().Enabled = haveSwords;
            lever.Owner.Need("anim/sword").SetActive(haveSwords);
            if (IsDone(SwordSwitchesQuest)) lever.ForceDownSafe();
        }
    }

    public void OpenPiratesPortal()
    {
        Award(AchievementType.OpenPiratesLair_ID);
        CutscenesManager.Instance.PlayCutscene(PiratesPortalOpenCutscene);
        QuestManager.Instance.GetCurrentActiveStep()?.Complete();
        Things.bigSkeletonHead.SendNamed(nameof(OpenSkullHeadIfQuestCompleted), required: true);
    }

    // A quest whose last step is done may still wait for its reward to be taken.
    public void OpenSkullHeadIfQuestCompleted() =>
        Need<Animator>().Play(IsStoryTold || IsDone(SkullHeadQuest) || SkullHeadQuest?.CanComplete() == true ? "OpenMouth" : "ClosedMouth");

    public void SkullMouthOpenStopMusic() => Audio.FadeOutMusic(0.9f);
    public void SkullMouthOpenMusic() => Audio.FadeInMusic("Interface/eagle_view", duration: 1, endVolume: 0.7f, offset: 0, delay: 0);
    public void ForceGateToReefgrin() => Teleporter.SetLastGate("TP_PiratesTotem");
    public void DiscoverRNXZone() => AchievementsManager.Instance.AddStep("DiscoverRNX", 1);

    public void ReturnToCaveTopPirates()
    {
        TravelTo("TP_PiratesLairCaveTop");
        Things.RNXZoneSwitches.ResetGroup();
    }

    public void UnlockRNXZoneSecret()
    {
        Audio.PlaySound("achievement_popup");
        Shake(ShakeTypes.Random, 0.06f, 0.2f);
        TravelTo("TP_SecretZone");
    }

    static void ActivateTotemInternal(SceneObject totem)
    {
        var (lit, dark) = (totem.Need("Totem_ON"), totem.Need("Totem_OFF"));
        lit.SetActive(true);
        dark.SetActive(false);
        Audio.PlaySound("kelmar_totem_activated");
        EffectsManager.Instance.AddWaterSplash(lit.Position);
        EffectsManager.Instance.AddLightPofEffect(dark.Position);
        Shake(ShakeTypes.Random, 0.12f, 0.25f);
    }

    static void Open(SceneObject? stones)
    {
        stones?.Need<Animator>().Play("MagicStoneOpen");
        stones?.Need<BoxCollider>().Enabled = false;
    }

    static IEnumerator<Wait> DoorParticles(SceneObject dust)
    {
        yield return Wait.Seconds(0.2f);
        dust.SetActive(true);
        var clouds = dust.GetAllBelow<Particles>();
        foreach (var cloud in clouds) cloud.Clear();
        foreach (var cloud in clouds) cloud.Play();
        yield return Wait.Seconds(1.7f);
        foreach (var cloud in clouds) cloud.Stop();
        yield return Wait.Seconds(0.7f);
        dust.SetActive(false);
    }

    void TakeChainDown(bool isMoving)
    {
        animatedChain?.SetActive(isMoving);
        staticChain?.SetActive(false);
    }

    // Who has paid is over there as soon as he has, also if the game ends on the water.
    void Cross(bool toIsland)
    {
        RememberShore(toIsland);
        Start(Land(toIsland));
    }

    void RememberShore(bool isIsland)
    {
        if ((isIsland ? QuillopBeachSpot : QuillopIslandSpot) is { } ferry) Teleporter.SetLastGate(ferry.TP_Destination);
    }

    IEnumerator<Wait> Land(bool toIsland)
    {
        yield return Wait.Seconds(1);
        if (toIsland) AchievementsManager.Instance.AddStep("Island", 1);
        MoorQuillops(toIsland);
    }

    void MoorQuillops(bool atIsland)
    {
        Things.Quillop_Island.SetActive(atIsland);
        Things.Quillop_Beach.SetActive(!atIsland);
        QuillopIslandSpot?.Owner.SetActive(atIsland);
        QuillopBeachSpot?.Owner.SetActive(!atIsland);
    }
}
