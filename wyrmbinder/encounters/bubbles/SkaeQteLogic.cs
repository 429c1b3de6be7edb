using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// The flame bird's end: the world crawls, and Ysolde shoots at each of three bubbles that is tapped. There is no second try.
/// </summary>
public sealed class SkaeQteLogic : BubblesLogic
{
    const float Crawls = 0.05f, Seconds = 2;
    const int Damage = 40;

    public Cutscene finalCutsceneSuccess = null!, finalCutsceneFailed = null!;
    /// <summary>Where she stands, and where her arrows begin.</summary>
    public SceneObject ysoldeTr = null!, arrowStartTr = null!;

    Vector3[] targetPositions = [];
    int bubblesLeft;

    protected override float Now => Unslowed.Now;

    /// <summary>Nobody shoots for him in a ring.</summary>
    static Ysolde? Companion => WorldGame.IfAny?.YsoldeNPC.OrNone();

    protected override IEnumerator<Wait> Play()
    {
        TakeCamera();
        SlowDown(0.1f, from: 1, to: Crawls);
        targetPositions =
        [
            Beside(up: Chance.Range(2.5f, 4.2f), right: Chance.Range(-2.5f, -0.5f)),
            Beside(up: Chance.Range(3.25f, 4.6f), right: Chance.Range(0.55f, 1.4f)),
            Beside(up: Chance.Range(3.35f, 4.25f), right: Chance.Range(1.8f, 3)),
        ];
        bubblesLeft = targetPositions.Length;
        foreach (var (index, target) in targetPositions.Index()) AskForTap(target, Seconds, Tapped + index);
        yield return Window(Seconds);

        if (bubblesLeft == 0)
        {
            Cleared();
            SpeedUp(from: Crawls, seconds: 0.15f);
            Sounds.PlaySound("skae_hit03");
            PlayCutscene(finalCutsceneSuccess);
            yield break;
        }
        SpeedUp(from: Crawls);
        TimedOut();
        yield return Unslowed.Seconds(0.2f);
        HurtHero(Damage);
        if (Hero.IsDead)
        {
            yield return Wait.Until(static () => !Hero.IsDead);
            // His side lifts him from the ground, but only while this lasts.
            yield return Wait.Frame;
        }
        PlayCutscene(finalCutsceneFailed);
    }

    void Signal_OnSnowballButtonPressed0(UIButton bubble) => Pop(bubble, 0);
    void Signal_OnSnowballButtonPressed1(UIButton bubble) => Pop(bubble, 1);
    void Signal_OnSnowballButtonPressed2(UIButton bubble) => Pop(bubble, 2);

    void Pop(UIButton bubble, int index)
    {
        if (!IsWindowOpen) return;
        Log.Info($"button pressed {index}");
        Burst(bubble);
        var isLast = --bubblesLeft == 0;
        if (isLast) EndWindowIn(0);
        // In a world that crawls she has to be thirty times as quick.
        Companion?.BowShootQte(arrowStartTr, targetPositions[index], animSpeed: isLast ? 1.5f : 30);
    }

    // The cut-scenes before and after call these.
    public void PlaceYsolde()
    {
        if (Companion is not { Owner: var her }) return;
        her.SetActive(true);
        Log.Info($"placing ysolde in {ysoldeTr.Position}");
        Hero.Need<CharacterScriptedMovement>().OnSetScriptedMovement(her, ysoldeTr);
    }

    public void HideYsolde() => Companion?.Owner.SetActive(false);
    public void EnableBowGfx() => Companion?.EnableBowGfx();
    public void DisableBowGfx() => Companion?.DisableBowGfx();
    public void BowShootQteFinish() => Companion?.BowShootQteFinish();
    public void BowToIdle() => Companion?.BowToIdleQte();

    public void BowIdle()
    {
        Ysolde.EquippedArrowType = Arrow.ArrowTypes.Normal;
        WorldGame.Instance.BowHUD?.ArrowsToggleGo.Send(Messages.Refresh);
        Companion?.BowIdle();
    }
}
