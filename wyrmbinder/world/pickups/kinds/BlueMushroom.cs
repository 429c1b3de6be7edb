namespace Wyrmbinder;

/// <summary>Rarer than a herb, and it teaches more.</summary>
public sealed class BlueMushroom : HealingPlant
{
    void OnCollect() => Eat("Blue_Mushroom", 10, 12);
}
