using Engine;

namespace Wyrmbinder;

/// <summary>On "BaseCampStuff": the camp of the fire world is pitched only after the first quest.</summary>
public sealed class SkaeBaseCampHandler : Component
{
    /// <summary>A world that is not told has none.</summary>
    public Quest? FirstQuest;
    public SceneObject Camp = null!;

    protected override void WhenStarted() => Camp.SetActive(Beats.IsDone(FirstQuest));
}
