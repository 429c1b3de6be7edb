using Engine;

namespace Wyrmbinder;

/// <summary>A playlist of the steps on its object and below it. It runs while its object is active, and only one does at a time.</summary>
public sealed class AudioSequence : Component
{
    readonly Queue<AudioSequenceStep> m_aSteps = new();
    AudioSequenceStep? m_pCurrentStep;
    int m_iTotalSteps, m_iLastIndex;

    public bool Loop { get; set; }

    public void GotoAndPlay(int index)
    {
        Owner.SetActive(true);
        Restart(index);
    }

    public void GotoAndStop(int index)
    {
        Restart(index);
        Owner.SetActive(false);
    }

    public void Pause()
    {
        // A second pause would go back by one more step.
        if (!Owner.IsActive) return;
        m_iLastIndex = Math.Max(0, m_iTotalSteps - (m_aSteps.Count + 1));
        GotoAndStop(m_iLastIndex);
    }

    /// <summary>The step that was interrupted begins again with its silence.</summary>
    public void Resume() => GotoAndPlay(m_iLastIndex);

    public void Restart(int index)
    {
        var steps = Owner.GetAllBelow<AudioSequenceStep>();
        (m_iTotalSteps, m_pCurrentStep) = (steps.Count, null);
        m_aSteps.Clear();
        for (var i = 0; i < steps.Count; i++)
        {
            // One that is skipped may be the one that plays, and would fade out the music of the next.
            steps[i].StopRoutines();
            if (i < index) continue;
            steps[i].Reset();
            m_aSteps.Enqueue(steps[i]);
        }
        DisableOtherSequences();
    }

    public void DisableOtherSequences()
    {
        foreach (var other in GameManager.Instance.AudioSequences)
            if (other != this && other.IsAlive()) other.Owner.SetActive(false);
    }

    protected override void WhenEnabled()
    {
        if (GameManager.Instance.AudioSequences is { } all && !all.Contains(this)) all.Add(this);
    }

    protected override void EachFrame()
    {
        if (m_pCurrentStep != null)
        {
            if (m_pCurrentStep.IsFinished) m_pCurrentStep = null;
        }
        else if (m_aSteps.TryDequeue(out m_pCurrentStep)) m_pCurrentStep.Begin();
        else if (Loop) GotoAndPlay(0);
        else Owner.SetActive(false);
    }
}
