namespace Wyrmbinder;

/// <summary>A herb of the fire world, where those who gather them are counted.</summary>
public class CrystalWeed : ArcticHerb
{
    protected override void OnCollect()
    {
        base.OnCollect();
        AchievementsManager.Instance.AddStep("CollectSkaePlants", 1);
    }
}
