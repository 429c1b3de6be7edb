using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Keeps what the jobs of a step have changed: as it was left when the world is entered, and before the player's eyes from then on.</summary>
sealed class Site : Component
{
    const float SecondsToMove = 0.45f, DropsFrom = 0.4f;

    public required QuestStep Step;
    public required Job[] Jobs;
    public SceneObject[] Handles = [];
    /// <summary>Each job waits for the one before it.</summary>
    public bool IsInTurn;

    readonly Dictionary<SceneObject, (Vector3 At, Quaternion Turned)> homes = [];
    int[] done = [];
    float[] shown = [];

    bool IsOver => Step.IsCompleted || Step.GetQuest().IsCompleted;

    /// <summary>Once more. The quest is about to hear of it.</summary>
    public void Count(Job job)
    {
        var number = Array.IndexOf(Jobs, job);
        DataManager.SetGenericData(NameOf(number), ++done[number]);
        ShowHandles();
    }

    protected override void WhenStarted()
    {
        foreach (var thing in Jobs.SelectMany(static job => job.Things)) homes.TryAdd(thing, (thing.LocalPosition, thing.LocalRotation));
        (done, shown) = (new int[Jobs.Length], new float[Jobs.Length]);
        Recall();
        for (var i = 0; i < Jobs.Length; i++) Show(Jobs[i], shown[i] = Goal(i));
    }

    protected override void EachFrame()
    {
        for (var i = 0; i < Jobs.Length; i++)
        {
            // The quest may have been passed over, or have to be done again.
            if (IsOver ? done[i] < Jobs[i].Clicks : done[i] > 0 && Step.InteractedCount == 0) Recall();
            if (shown[i] == Goal(i)) continue;
            var step = Time.Delta / (SecondsToMove * Jobs[i].Clicks);
            shown[i] = shown[i] < Goal(i) ? MathF.Min(Goal(i), shown[i] + step) : Goal(i);
            Show(Jobs[i], shown[i]);
        }
    }

    float Goal(int job) => done[job] / (float)Jobs[job].Clicks;

    string NameOf(int job) => $"{Handles[job].Name}_Done";

    void Recall()
    {
        for (var i = 0; i < Jobs.Length; i++)
        {
            // What is to be done again was done once.
            if (Step.InteractedCount == 0 && DataManager.GetNumber(NameOf(i)) > 0) DataManager.SetGenericData(NameOf(i), 0);
            done[i] = IsOver ? Jobs[i].Clicks : Math.Min(Jobs[i].Clicks, DataManager.GetNumber(NameOf(i)));
            Handles[i].Get<InteractiveObject>()!.Expect(Jobs[i].Clicks - done[i]);
        }
        ShowHandles();
    }

    void ShowHandles()
    {
        for (var i = 0; i < Jobs.Length; i++)
            Handles[i].SetActive(done[i] < Jobs[i].Clicks && (!IsInTurn || i == 0 || done[i - 1] == Jobs[i - 1].Clicks));
    }

    void Show(Job job, float share)
    {
        for (var i = 0; i < job.Leaves.Length; i++)
        {
            var (thing, there) = (job.Leaves[i], Math.Clamp(share * job.Leaves.Length - i, 0, 1));
            thing.SetActive(there > 0);
            thing.LocalPosition = homes[thing].At + new Vector3(0, DropsFrom * (1 - there * there), 0);
        }
        for (var i = 0; i < job.Clears.Length; i++) job.Clears[i].SetActive(share * job.Clears.Length < i + 1);
        foreach (var (thing, by, turned) in job.Moves)
        {
            var (at, rotation) = homes[thing];
            thing.LocalPosition = at + Vector3.Transform(by * share, rotation);
            thing.LocalRotation = rotation * Angles.Rotation(turned * share);
        }
    }
}
