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
    /// <summary>The story blows it open after this. Who leaves in between finds it broken.</summary>
    public QuestStep? BreaksAfter;

    public void Explode() => GameManager.Instance.Start(Break());

    protected override void WhenStarted()
    {
        if (!DataManager.GetFlag(Key) && BreaksAfter is not { IsCompleted: true }) return;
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
