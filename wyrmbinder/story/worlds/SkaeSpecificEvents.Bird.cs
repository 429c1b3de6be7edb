using System.Numerics;
using Engine;
using static Wyrmbinder.Beats;
using static Wyrmbinder.GameCenterAchievements;

namespace Wyrmbinder;

// The three meetings with the flame bird. In the first it carries the hero off, and the companion goes on alone.
public sealed partial class SkaeSpecificEvents
{
    static Quaternion? prevLightRotation;
    static SceneObject? turnedSpawner;

    /// <summary>Where the bird holds the hero.</summary>
    public SceneObject? skaeGrabAnchor, skaeGrabAnchorTop;
    /// <summary>Its bracelet, whole and broken.</summary>
    public List<SceneObject> normalPieces = [], brokenPieces = [];
    /// <summary>From where the companion sees it break.</summary>
    public SceneObject? ysoldeFinalPos;

    static SkaeSpecificEvents() => Scenes.Ended += static () => (prevLightRotation, turnedSpawner) = (null, null);

    /// <summary>She also fights in an arena, where there is nothing else of the story.</summary>
    static SkaeThings? Around => SkaeThings.IfAny;
    static SceneObject? Light => Around?.Light;

    public void ShakeCamAndSkaeCry()
    {
        Audio.PlaySound("big_splash_magma");
        SkaeEffects.Instance.PlayRoarFX(1, delay: 0, "skae_growl08");
    }

    public void OnAttachJoryToSkae() => Grab(skaeGrabAnchor.Needed());
    public void OnAttachJoryToSkaeTop() => Grab(skaeGrabAnchorTop.Needed());
    public void OnDetachJoryToSkae() => Hero.SetParent(null);

    /// <summary>The whole battle moves to the edge, and the camera with it, so that nobody sees it move.</summary>
    public void OnSkaeRotateSpawn()
    {
        Log.Info("rotate spawn");
        if (GameManager.Instance.currentMonsterSpawnerGO is not { } spawner) return;
        Film.SetParent(spawner);
        Around?.FragileRocks.SetActive(false);
        if (Around?.WhereItTakesHim is { } edge) spawner.Position = edge.Position;
        // Who has lost to her meets her there again.
        if (spawner == turnedSpawner) return;
        spawner.Turn(Vector3.UnitY, 84);
        turnedSpawner = spawner;
    }

    public void OnSkaeEndOfCutscene()
    {
        Around?.FragileRocks.SetActive(true);
        Film.SetParent(null);
    }

    public void OnSkaeFirstFightEnd() => GameManager.Instance.Start(LeaveHerAlone());
    public void SetJoryPlayer() => GameManager.Instance.Start(Reunite());

    public void SkaeBattleTwoLight() => TurnLight(new(55, 158, 60));
    public void SkaeBattleThreeLight() => TurnLight(new(334, 211, 86));
    public void OnPlayerSurrendered() => SkaeBattleTwoResetLight();
    public void SurviveSkae2_GCA() => Award(AchievementType.SurviveSkaeSecondTime_ID);

    public void SkaeBattleTwoResetLight()
    {
        if (prevLightRotation is { } before) Light?.LocalRotation = before;
    }

    public void SwapSkaeBracelet()
    {
        Show(normalPieces, false);
        Show(brokenPieces, true);
        if (ysoldeFinalPos == null || Companion is not { } her) return;
        // She was sent away for the fight, perhaps while she ran.
        her.Owner.SetActive(true);
        her.Idle();
        Put(her.Owner, on: ysoldeFinalPos);
    }

    public void PlayRoarSkaeFinalCutscene()
    {
        Audio.PlayOffgameMusic();
        SkaeEffects.Instance.PlayRoarFX(1, delay: 0, "skae_growl04");
        Companion?.Enabled = false;
    }

    public void CompleteSkae_GCA()
    {
        Award(AchievementType.CompleteSkae_ID);
        Companion?.Enabled = true;
        Audio.StopRoutines();
    }

    static void Grab(SceneObject claw)
    {
        var hero = Hero;
        hero.SetParent(claw);
        (hero.LocalPosition, hero.LocalRotation) = (default, Quaternion.Identity);
    }

    static void TurnLight(Vector3 angles)
    {
        if (Light is { } light) (prevLightRotation, light.LocalRotation) = (light.LocalRotation, Angles.Rotation(angles));
    }

    IEnumerator<Wait> LeaveHerAlone()
    {
        if (Companion is not { } her) yield break;
        CameraManager.Instance.EndShakeImmediately();
        her.SetControlledByPlayer(true);
        her.Owner.SetActive(true);
        yield return Wait.Frame;
        Put(her.Owner, on: Things.WhereSheIsLeft);
        var body = her.Owner.Need("ysolde");
        (body.LocalPosition, body.LocalRotation) = (default, Quaternion.Identity);
        yield return Wait.Frame;
        WorldGame.Instance.Cam.Restore(0, bInstantRestore: true);
        yield return Wait.Seconds(1);

        DialogsManager.Instance.ShowDialog("07_YsoldeAfterSkaeBattle0", Owner.OrNone());
        QuestManager.Instance.QuestMenuDelay = 0.2f;
        QuestManager.Instance.Notify(QuestManager.QUEST_MSG_EVENT, "SkaeFirstBattleFinished", allQuests: false);
        yield return Wait.Frame;
        WorldGame.Instance.GenericHUD.QuestStepObj?.SetActive(false);
        yield return Wait.Seconds(0.4f);
        UIRoot.Instance.FadeToTransparent(1);
        Award(AchievementType.SurviveSkaeFirstTime_ID);
        while (Attention.IsOn(Sight.Talk)) yield return Wait.Frame;
        QuestManager.Instance.StartAvailableQuests();
    }

    static IEnumerator<Wait> Reunite()
    {
        yield return Wait.Frame;
        if (Companion is not { } her) yield break;
        var hero = Hero;
        hero.SetActive(true);
        Put(hero, on: Things.WhereSheFindsHim);
        her.SetControlledByPlayer(false);
        // From that far she comes back to his side at once.
        her.Owner.Position += new Vector3(999);
        yield return Wait.Frame;
        hero.SetActive(true);
        her.SetControlledByPlayer(false);
        her.EnableController();
        Teleporter.SetLastGate("TP_ReunitedWithJory");
    }
}
