using Engine;

namespace Wyrmbinder;

/// <summary>
/// One of today's tasks in the quest book. The first time that it is seen done, it is ticked off before the player's eyes.
/// </summary>
public sealed class UIDailyQuestItem : Component
{
    const string Tick = "DailyQuestTick@";

    public UITextField tfTitle = null!, tfDescription = null!, tfStatus = null!;
    public ClipPlayer Check = null!;

    bool m_bAnimationShown;

    public void Setup(QuestStep pStep)
    {
        tfTitle.Show(pStep.StepName);
        tfDescription.Show(pStep.StepDescription);
        if (!pStep.IsCompleted)
        {
            m_bAnimationShown = false;
            Check.Owner.SetActive(false);
            tfStatus.Owner.SetActive(true);
            tfStatus.Show(pStep.GetStatusStripped());
            return;
        }
        SetCompleted();
        Check.Replay(Tick);
        if (m_bAnimationShown) FinishTick();
        else Start(OnCheckSoundDelayed());
        m_bAnimationShown = true;
    }

    public void SetCompleted()
    {
        Check.Owner.SetActive(true);
        tfStatus.Owner.SetActive(false);
    }

    void FinishTick()
    {
        Check[Tick].Time = Check[Tick].Length;
        Check.Sample();
    }

    static IEnumerator<Wait> OnCheckSoundDelayed()
    {
        yield return Wait.Seconds(0.55f);
        GameAudioManager.Instance.PlaySound("Interface/get_xp");
    }
}
