namespace Wyrmbinder;

/// <summary>Shows what a battle has brought, and pays it. Where there is no such page it is paid at once.</summary>
public interface IRewardPage
{
    /// <param name="delay">Seconds that it waits before it opens.</param>
    void Show(Due won, float delay);
}
