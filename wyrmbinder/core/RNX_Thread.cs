namespace Wyrmbinder;

/// <summary>Work that a thread of its own repeats until it is asked to stop.</summary>
public class ThreadTask(int iSleepMs)
{
    volatile bool m_bAbort;

    protected virtual void UpdateTask() { }
    internal protected virtual void OnTaskStarted() { }
    internal protected virtual void OnTaskAbort() { }

    public void RequestStop() => m_bAbort = true;

    public void Update()
    {
        while (!m_bAbort)
        {
            UpdateTask();
            Thread.Sleep(iSleepMs);
        }
    }
}

/// <summary>Runs a task on a thread of its own.</summary>
public sealed class RNX_Thread(ThreadTask pTask, RNX_Thread.Priorities ePriority = RNX_Thread.Priorities.LOW)
{
    /// <summary>How long a task of that priority may sleep, in milliseconds.</summary>
    public enum Priorities { REAL_TIME = 60, HIGH = 250, NORMAL = 500, LOW = 1000 }

    Thread? m_pThread;

    public int m_iSleepTime { get; private set; }

    public void StartThread()
    {
        if (m_pThread != null) return;
        m_iSleepTime = (int)ePriority;
        m_pThread = new Thread(pTask.Update) { IsBackground = true };
        m_pThread.Start();
        pTask.OnTaskStarted();
    }

    /// <summary>Waits until the task has finished what it is doing.</summary>
    public void AbortThread()
    {
        if (m_pThread == null) return;
        pTask.RequestStop();
        m_pThread.Join();
        m_pThread = null;
        pTask.OnTaskAbort();
    }

    ~RNX_Thread() => AbortThread();

    public override string ToString() => $"{GetType().Name}::";
}
