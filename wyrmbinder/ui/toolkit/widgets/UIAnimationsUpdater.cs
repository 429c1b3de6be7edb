using Engine;

namespace Wyrmbinder;

/// <summary>Lets the clips below its object go on while the game is paused.</summary>
public sealed class UIAnimationsUpdater : Component
{
    readonly List<ClipPlayer> m_aAnims = [];

    protected override void WhenStarted() => GameUtils.GetAllComponents(Owner, m_aAnims);

    protected override void EachFrame()
    {
        if (!TimeManager.Instance.MasterSource.IsPaused) return;
        var passed = UIManager.Instance.UITimeSource.DeltaTime;
        foreach (var player in m_aAnims)
            if (player is { IsDestroyed: false, IsPlaying: true, Current: { } clip }) clip.Time += passed * clip.Speed;
    }
}
