/*
 * Breaks a barrel once per life and settles what follows. ArrowTarget reports the hit,
 * DestroyBarrel pays and drops the debris, and then a challenge barrel is switched off, a
 * respawnable one starts ComeBack, and another is destroyed. ComeBack waits and sets respawning;
 * from then on EachFrame grows the figure and clears hit, so the two share the job through these
 * flags.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A barrel that only a blast breaks. A new one grows in its place while the player is far away.</summary>
public sealed class BarrelTarget : Component
{
    public const float respawnTime = 180;
    const float OutOfSight = 50;

    public SceneObject DestroyedPrefab = null!;
    /// <summary>Above 0 there is gold in it.</summary>
    public int coinsPrize = 1;
    public bool respawnable = true;

    SceneObject gfxMdl = null!;
    Vector3 startScale;
    bool hit, respawning;

    bool IsInChallenge => Get<ArrowTarget>() is { UsedInBowChallenge: true };

    public void OnHit() => DestroyBarrel();

    public void DestroyBarrel()
    {
        if (hit) return;
        hit = true;
        AchievementsManager.Instance.AddStep("DestroyWithBow", 1);
        if (!IsInChallenge) Deeds.Report(QuestStep.GenericTaskTypes.BrokeBarrel);
        if (coinsPrize > 0)
        {
            GameManager.Instance.Start(Shower(Owner.Position, coins: Chance.Range(3, 5)));
            // The prize set beforehand decides just whether there is gold. The amount is drawn
            // here, 10 to 15, as the upper bound is left out.
            TapPrize.Pay(coinsPrize = Chance.Range(10, 16));
        }
        DestroyedPrefab.Copy(Owner.Position, Quaternion.Identity).Destroy(after: 5);

        if (IsInChallenge) Owner.SetActive(false);
        else if (respawnable) WorldGame.Instance.Start(ComeBack());
        else Owner.Destroy();
    }

    protected override void WhenEnabled() => hit = false;

    protected override void WhenStarted()
    {
        gfxMdl = Owner.Child("battlefield_barrel").Needed();
        startScale = gfxMdl.LocalScale;
        // ArrowTarget would destroy the object right after its hit message, which a barrel that
        // grows again or is merely switched off must outlive.
        Need<ArrowTarget>().DestroyOnHit = !respawnable && !IsInChallenge;
    }

    protected override void EachFrame()
    {
        // It grows just while the player is at least 50 away. If he comes nearer halfway, growth
        // pauses, and the barrel stays hit and without colliders until it has its full size.
        if (!respawning || Tap.SquareToPlayer(Owner) < OutOfSight * OutOfSight || !gfxMdl.GrowTo(startScale, 2)) return;
        (hit, respawning) = (false, false);
        MakeSolid(true);
    }

    IEnumerator<Wait> ComeBack()
    {
        MakeSolid(false);
        gfxMdl.SetActive(false);
        yield return Wait.Seconds(respawnTime);
        respawning = true;
        gfxMdl.LocalScale = new(0.001f);
        gfxMdl.SetActive(true);
        Need<ArrowTarget>().Hit = false;
    }

    static IEnumerator<Wait> Shower(Vector3 at, int coins)
    {
        for (var i = 0; i < coins; i++)
        {
            GameAudioManager.Instance.PlaySound("money_rocks");
            EffectsManager.Instance.AddCoin(at, 1, Chance.Range(0.3f, 0.5f));
            yield return Wait.Seconds(0.05f);
        }
    }

    void MakeSolid(bool isSolid)
    {
        Need<CapsuleCollider>().Enabled = isSolid;
        Need<SphereCollider>().Enabled = isSolid;
    }
}
