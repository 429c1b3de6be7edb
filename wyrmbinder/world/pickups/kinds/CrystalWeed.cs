namespace Wyrmbinder;

/// <summary>A herb of the fire world, where those who gather them are counted.</summary>
public class CrystalWeed : ArcticHerb
{
    protected override void OnCollect()
    {
        base.OnCollect();
        AchievementsManager.Instance.AddStep("CollectSkaePlants", 1);
    }

    // In the ash it grows as quickly as what pays.
    protected override int SecondsToRegrow() => TapPrize.SecondsToRefill();
}
