using Engine;
using static Wyrmbinder.Beats;

namespace Wyrmbinder;

/// <summary>The fire world after its story: nothing begins a cut-scene any more. It looks once, and takes its object away.</summary>
public sealed class SkaeCompletedEvents : Component
{
    public static void ExecuteEvent()
    {
        // A world may end that nobody has told of.
        if (SkaeThings.IfAny is not { } things) return;
        foreach (var thing in things.OnlyForTheStory) thing.Destroy();
    }

    /// <summary>The king's music holds while his quest lasts, also when the game is started in the middle of it.</summary>
    public void CheckSkaeMusicEternalKnight() => GameManager.Instance.Start(PlayIfUnderWay());

    protected override void WhenStarted()
    {
        CheckSkaeMusicEternalKnight();
        Log.Info($"FINISHED SKAE STAGE {IsStoryTold}");
        if (IsStoryTold) ExecuteEvent();
        Owner.Destroy();
    }

    static IEnumerator<Wait> PlayIfUnderWay()
    {
        yield return Wait.Seconds(2);
        while (QuestManager.IfAny is { Enabled: false }) yield return Wait.Frame;
        if (SkaeThings.IfAny is { } things && QuestManager.Instance.IsActive(things.KillEternalKnight))
            PlayInstead(SkaeSpecificEvents.KingsMusic, 1);
    }
}
