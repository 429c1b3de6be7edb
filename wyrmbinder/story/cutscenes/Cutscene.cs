using Engine;

namespace Wyrmbinder;

/// <summary>A cut-scene: how long it lasts, and what comes after it. What happens in it stands on the objects below it.</summary>
public sealed class Cutscene : Component
{
    CutsceneData[]? cutsceneDatas;

    /// <summary>Seconds. One below 0 lasts until somebody ends it.</summary>
    public float totalDuration;
    /// <summary>What the player does afterwards. None leaves him watching.</summary>
    public GameplaysManager.GameplayTypes nextGameplay;
    /// <summary>The battle goes on with its next slice.</summary>
    public bool mustChangeSlice;
    public Dialog? endDialog;
    /// <summary>It is open to the player from then on.</summary>
    public Quest? activateQuestAtEnd;
    /// <summary>What comes next waits until the player has chosen his blessings.</summary>
    public bool hasBoosters;

    /// <summary>What happens, by time. What stands together happens in the order of the script.</summary>
    public CutsceneData[] CutsceneDatas =>
        cutsceneDatas ??= [.. Owner.GetAllBelow<CutsceneData>(inactiveToo: true).OrderBy(static data => data.startDelay)];
}
