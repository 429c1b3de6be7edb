using Engine;

namespace Wyrmbinder;

/// <summary>Throws one burning barrel to the right of its model, and that opens a gate for good. Its object is called "Catapult".</summary>
public sealed class Catapult : Component, IGoal
{
    const string Throw = "Catapult@", Destroyed = "SkaeGateDestroyed";
    const float LongestFlight = 4;

    public SceneObject FlamingBarrel = null!, CatapultModel = null!;
    /// <summary>The gate as it stands, as it falls (with a clip that starts by itself), and as it lies.</summary>
    public SceneObject GateStart = null!, GateAnim = null!, GateEnd = null!;

    bool hasShot;

    bool IsLoaded => !hasShot && FlamingBarrel.OrNone() is { IsActive: true };
    bool IGoal.IsOver => !IsLoaded;

    ClipPlayer Arm => CatapultModel.Need<ClipPlayer>();

    public void ShowBarrel() => FlamingBarrel.SetActive(true);

    /// <summary>Once, and only when it is loaded.</summary>
    public void ShootBarrel()
    {
        if (IsLoaded) GameManager.Instance.Start(Shoot(FlamingBarrel));
    }

    public void DestroyGate() => GameManager.Instance.Start(BreakGate());

    public void LoadGateStatus()
    {
        hasShot = DataManager.GetFlag(Destroyed);
        GateStart.SetActive(!hasShot);
        GateAnim.SetActive(false);
        GateEnd.SetActive(false);
        if (hasShot)
        {
            FlamingBarrel.Destroy();
            Arm.SkipToEnd();
            LeaveGateOpen();
        }
        // The story loads it only once, and the game may have been closed since.
        else if (BarrelToBuild.IsDone) ShowBarrel();
    }

    public void SaveGateStatus()
    {
        DataManager.SetGenericData(Destroyed, true);
        QuestManager.Instance.Notify(QuestManager.QUEST_MSG_EVENT, "GateBattlefieldsDestroyed", false);
        QuestManager.Instance.SaveActiveQuests();
    }

    protected override void WhenStarted()
    {
        FlamingBarrel.Need<RigidBody>().IsKinematic = true;
        LoadGateStatus();
    }

    IEnumerator<Wait> Shoot(SceneObject barrel)
    {
        hasShot = true;
        Arm.Play(Throw);
        yield return Wait.Seconds(Arm.Length + 0.01f);

        barrel.SetParent(null);
        barrel.Child("battlefield_barrel").Needed().Need<ModelView>().CastsShadow = true;
        var body = barrel.Need<RigidBody>();
        body.IsKinematic = false;
        body.Push(5 * CatapultModel.Right + 13 * barrel.Up);
        body.Twist(new(6, 5, 9));
        yield return Wait.Seconds(LongestFlight);
        // There is no second barrel, so a miss would end the story.
        if (!barrel.IsDestroyed) Scenes.FindFirst<CatapultTrigger>().Needed().Burst(barrel);
    }

    IEnumerator<Wait> BreakGate()
    {
        GateStart.SetActive(false);
        GateAnim.SetActive(true);
        yield return Wait.Seconds(GateAnim.Need<ClipPlayer>().Length + 1);
        LeaveGateOpen();
        SaveGateStatus();
        GameCenterAchievements.IfAny?.AchievementEvent(GameCenterAchievements.AchievementType.ActivateCatapult_ID, 1);
    }

    void LeaveGateOpen()
    {
        GateEnd.SetActive(true);
        GateStart.Destroy();
        GateAnim.Destroy();
    }
}
