using Engine;

namespace Wyrmbinder;

/// <summary>A small heap that any arrow breaks. Something may lie under it.</summary>
public sealed class MiniFragileRocks : Component
{
    /// <summary>Beside the rocks, not below them: it stays when they are gone.</summary>
    public SceneObject? HiddenObject;

    protected override void WhenStarted()
    {
        var isBroken = Owner.Was("Destroyed");
        // What was left lying remembers by itself whether it was taken.
        Uncover(isBroken);
        if (isBroken) Owner.Destroy();
    }

    public void OnHit()
    {
        AchievementsManager.Instance.AddStep("HitFragileRocks", 1);
        Need<ClipPlayer>().Play();
        GameAudioManager.Instance.PlaySound("rocks_big", 0.7f);
        Uncover(true);
        Owner.Remember("Destroyed");

        Owner.Destroy(after: 30);
        foreach (var collider in Owner.GetAllBelow<Collider>()) collider.Enabled = false;
        Need<ArrowTarget>().Destroy();
        Destroy();
    }

    void Uncover(bool isSeen)
    {
        HiddenObject?.SetActive(isSeen);
        HiddenObject?.GetBelow<TreasureChest>(inactiveToo: true)?.Owner.SetActive(isSeen);
    }
}
