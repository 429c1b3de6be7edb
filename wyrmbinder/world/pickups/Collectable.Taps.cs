/*
 * Counts the taps on a pick-up and settles what follows the last. EachFrame calls Collect for a
 * tap within reach; each one that counts shows an effect and sends OnCollect, and the one that
 * reaches NumTaps leads to Finish. That gives the thing through Take, hides it, saves its state
 * and may start the wait for regrowth, after which the count is 0 again.
 */
using Engine;

namespace Wyrmbinder;

// What a tap on a pick-up brings. Its kind hears "OnCollect" at each tap, and answers for what becomes of it after the last.
public partial class Collectable
{
    const float BetweenTaps = 0.15f;

    int m_iCurrentTaps;
    float m_iCollectTimer = -1;

    /// <summary>Makes a mold from the pool a new one.</summary>
    public void Reset()
    {
        // startScale is read in WhenCreated, so that must have run before.
        Model.LocalScale = startScale;
        (m_iCurrentTaps, NumTaps) = (0, Chance.Range(2, 4));
        LookAtOnce();
    }

    /// <summary>He has it, and takes it along.</summary>
    protected virtual void Take()
    {
        if (CollectSound != "") GameAudioManager.Instance.PlaySound(CollectSound);
        // Waits 0.15 seconds behind the thing's own sound, if it has one.
        GameAudioManager.Instance.PlaySoundDelayed("generic_collect", 0.7f, CollectSound != "" ? 0.15f : 0);
        EffectsManager.Instance.AddCollectText(Owner.Position, Need<Item>().ItemName);
        AchievementsManager.Instance.AddStep("CollectStuff", 1);
        TellQuests();
    }

    protected void TellQuests() => QuestManager.Instance.Notify(Messages.CollectItem, Need<Item>().ID, false);

    protected virtual int SecondsToRegrow() => TapPrize.SecondsToRefill();

    protected void PrepareMoldReward(bool isAnimated) => TapPrize.DrawWithExperience(Owner.Position, NumTaps, isAnimated);

    protected void HideForAMoment()
    {
        // While this timer runs, EachFrame does nothing but count it down, so no look brings the
        // model back and no tap counts.
        if (reactivateGfxMdlCollectDelay > 0) reactivateGfxMdlCollectTimer = reactivateGfxMdlCollectDelay;
        Model.SetActive(false);
    }

    void Collect(float now)
    {
        // A tap dropped here does not restart the interval. The initial -1 lets a first tap
        // through even at time 0.
        if (now - m_iCollectTimer < BetweenTaps) return;
        m_iCollectTimer = now;

        if (TapEffect != null) Effects.AddCachedEffect(Owner.Position, TapEffect, 1, cache: true, Owner.Rotation);
        else EffectsManager.Instance.AddCollectEffect(Owner.Position);
        Lively.Poke(Owner);
        TutorialsManager.Instance.NotifyTutorial("Collectables_Tutorial", Messages.PickedTutorialCollectable);
        // Sent before the count rises, so at the first tap a listener still finds 0.
        Owner.Send(Messages.OnCollect);
        if (++m_iCurrentTaps >= NumTaps) Finish();
    }

    void Finish()
    {
        Take();
        if (Owner.GetAbove<MapIcon>() is { } sign && Owner.GetAbove<MasterCartographerIcon>() is { } goal)
        {
            sign.Destroy();
            goal.Destroy();
        }
        Owner.SetActive(false);
        GameUtils.SavePersistentStatus(Owner);
        MasterCartographerIcon.RefreshMasterCartographerIcons();
        // The wait runs on WorldGame, as this object has just been switched off. RespawnTime only
        // decides whether it regrows; SecondsToRegrow says when.
        if (RespawnTime > 0) WorldGame.Instance.Start(ReactivateAfter(SecondsToRegrow()));
    }
}
