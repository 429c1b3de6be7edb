using Engine;

namespace Wyrmbinder;

/// <summary>The king's tomb is blown open once, and is a ruin from then on.</summary>
public sealed class Mausoleum : Component
{
    const string Key = "MausoleumExploded";

    /// <summary>Whole; breaking for four seconds; and broken. The last two begin inactive.</summary>
    public SceneObject MausoleumEnd = null!;
    public SceneObject MausoleumStart = null!, MausoleumAnim = null!;
    /// <summary>For a player who comes back to the ruin. The first time it is the story that brings the king.</summary>
    public SceneObject? BossBattle;

    public void Explode() => GameManager.Instance.Start(Break());

    protected override void WhenStarted()
    {
        if (!DataManager.GetFlag(Key)) return;
        MausoleumStart.Destroy();
        LieInRuins();
        BossBattle.OrNone()?.SetActive(true);
    }

    IEnumerator<Wait> Break()
    {
        DataManager.SetGenericData(Key, true);
        Beats.Jolt(1, 0.1f);
        MausoleumStart.Destroy();
        MausoleumAnim.SetActive(true);
        yield return Wait.Seconds(4);
        LieInRuins();
    }

    void LieInRuins()
    {
        MausoleumAnim.Destroy();
        MausoleumEnd.SetActive(true);
    }
}
