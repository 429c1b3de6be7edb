/*
 * Breaks a jar: counts the achievement and, outside the bow challenge, the quest task, spills a
 * prize if there is one and sets the shards in its place. A respawnable jar is hidden and grows
 * back by a routine on WorldGame; any other is switched off.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A clay jar that asks to be broken. After some minutes there is a new one.</summary>
public sealed class Jar : Component
{
    const float respawnTime = 240;

    public SceneObject DestroyedJarPrefab = null!;
    /// <summary>Above 0 there is something in it.</summary>
    public int coinsPrize = 1;
    public bool respawnable = true;

    SceneObject gfxMdl = null!;
    Vector3 startScale;

    protected override void WhenCreated()
    {
        gfxMdl = Owner.Child("jar").Needed();
        // Kept because the model is shrunk to 0.001 before it grows back to this size.
        startScale = gfxMdl.LocalScale;
    }

    public void OnHit() => DestroyJar();

    public void DestroyJar()
    {
        AchievementsManager.Instance.AddStep("DestroyWithBow", 1);
        // Holds also when there is no ArrowTarget at all.
        if (Get<ArrowTarget>() is not { UsedInBowChallenge: true }) Deeds.Report(QuestStep.GenericTaskTypes.BrokeJar);
        if (coinsPrize > 0) Spill();

        DestroyedJarPrefab.Copy(Owner.Position, Quaternion.Identity);
        if (respawnable) WorldGame.Instance.Start(ReactivateAfter(respawnTime));
        else Owner.SetActive(false);
    }

    void Spill()
    {
        if (TapPrize.WinsGem()) TapPrize.Gem(Owner.Position + new Vector3(0, 0.32f, 0), 1, shake: 0.008f);
        else TapPrize.SmallChange(Owner.Position);
    }

    IEnumerator<Wait> ReactivateAfter(float seconds)
    {
        // The collider goes first and returns last, so arrows meet no jar that is hidden or still
        // growing.
        Need<CapsuleCollider>().Enabled = false;
        gfxMdl.SetActive(false);
        yield return Wait.Seconds(seconds);

        gfxMdl.LocalScale = new(0.001f);
        gfxMdl.SetActive(true);
        Need<ArrowTarget>().Hit = false;
        while (!gfxMdl.GrowTo(startScale, 2)) yield return Wait.Frame;
        Need<CapsuleCollider>().Enabled = true;
    }
}
