using Engine;

namespace Wyrmbinder;

/// <summary>A volume in which a gust may greet the player, and more blow while he stays.</summary>
public sealed class SnowWind : Component
{
    const float Calm = 20, MoreCalm = 10;

    public Particles windFX = null!;
    /// <summary>In how many of a hundred cases it greets him; below 0, always.</summary>
    public int probability = -1;

    float nextReactivateTime = -1;

    protected override void WhenEntered(Collider other)
    {
        if (!other.Owner.IsHero) return;
        if (probability < 0 || Chance.Range(0, 101) >= 100 - probability) Blow();
        WaitForNext();
    }

    protected override void EachFrame()
    {
        if (nextReactivateTime <= 0 || TimeManager.time <= nextReactivateTime) return;
        Blow();
        WaitForNext();
    }

    protected override void WhenLeft(Collider other)
    {
        if (!other.Owner.IsHero) return;
        windFX.Owner.SetActive(false);
        nextReactivateTime = -1;
    }

    void Blow()
    {
        windFX.Owner.SetActive(true);
        windFX.Play();
    }

    void WaitForNext() => nextReactivateTime = TimeManager.time + Calm + Chance.Range(0, MoreCalm);
}
