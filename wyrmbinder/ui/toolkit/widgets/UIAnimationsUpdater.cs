using Engine;

namespace Wyrmbinder;

/// <summary>Lets the clips below its object go on while the game is paused.</summary>
public sealed class UIAnimationsUpdater : Component
{
    readonly List<ClipPlayer> m_aAnims = [];

    protected override void WhenStarted() => GameUtils.GetAllComponents(Owner, m_aAnims);

    protected override void EachFrame()
    {
        if (TimeManager.Instance.MasterSource is not { IsPaused: true } || UIManager.Instance.UITimeSource is not { } clock) return;
        foreach (var player in m_aAnims)
            if (player is { IsDestroyed: false, IsPlaying: true, Current: { } clip }) clip.Time += clock.DeltaTime * clip.Speed;
    }
}
