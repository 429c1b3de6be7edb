using Engine;

namespace Wyrmbinder;

// What a tap on a pick-up brings.
public partial class Collectable
{
    const float BetweenTaps = 0.15f;

    int m_iCurrentTaps;
    float m_iCollectTimer = -1;

    /// <summary>Makes a mold from the pool a new one.</summary>
    public void Reset()
    {
        Model.LocalScale = startScale;
        (m_iCurrentTaps, NumTaps) = (0, Chance.Range(2, 4));
        LookAtOnce();
    }

    /// <summary>Another model opens in its place, and pays a moment later.</summary>
    protected void Open()
    {
        AnimatedCollectablesManager.Instance.OnCollectableCollect(Need<Item>());
        WorldGame.Instance.Start(PayAfter(0.1f));
    }

    protected void HideForAMoment()
    {
        if (reactivateGfxMdlCollectDelay > 0) reactivateGfxMdlCollectTimer = reactivateGfxMdlCollectDelay;
        Model.SetActive(false);
    }

    void Collect(float now)
    {
        if (now - m_iCollectTimer < BetweenTaps) return;
        m_iCollectTimer = now;
        var item = Need<Item>();

        if (TapEffect != null) Effects.AddCachedEffect(Owner.Position, TapEffect, 1, cache: true, Owner.Rotation);
        else EffectsManager.Instance.AddCollectEffect(Owner.Position);
        Lively.Poke(Owner);
        TutorialsManager.Instance.NotifyTutorial("Collectables_Tutorial", Messages.PickedTutorialCollectable);
        Owner.Send(Messages.OnCollect);

        switch (item.ID)
        {
            case Item.ItemID.Mold:
                PrepareMoldReward(isAnimated: false);
                break;
            case Item.ItemID.AnimatedCollectable:
                Open();
                if (Chance.Range(0, 3) == 0) WorldGame.Instance.Start(PayAfter(0.26f));
                break;
            case Item.ItemID.AnimatedDestructible:
                HideForAMoment();
                break;
        }
        if (++m_iCurrentTaps >= NumTaps) Finish(item);
    }

    void Finish(Item item)
    {
        if (item.ID is not (Item.ItemID.Mold or Item.ItemID.AnimatedCollectable or Item.ItemID.AnimatedDestructible)) Announce(item);
        if (item.ID != Item.ItemID.Mold) QuestManager.Instance.Notify(Messages.CollectItem, item.ID, false);

        if (Owner.GetAbove<MapIcon>() is { } sign && Owner.GetAbove<MasterCartographerIcon>() is { } goal)
        {
            sign.Destroy();
            goal.Destroy();
        }
        Owner.SetActive(false);
        GameUtils.SavePersistentStatus(Owner);
        MasterCartographerIcon.RefreshMasterCartographerIcons();
        if (RespawnTime > 0) WorldGame.Instance.Start(ReactivateAfter(SecondsToRegrow(item.ID)));
    }

    void Announce(Item item)
    {
        if (CollectSound != "") GameAudioManager.Instance.PlaySound(CollectSound);
        GameAudioManager.Instance.PlaySoundDelayed("generic_collect", 0.7f, CollectSound != "" ? 0.15f : 0);
        EffectsManager.Instance.AddCollectText(Owner.Position, item.ItemName);
        AchievementsManager.Instance.AddStep("CollectStuff", 1);
    }

    static int SecondsToRegrow(Item.ItemID id) =>
        id is Item.ItemID.ArcticHerb or Item.ItemID.BlueMushroom or Item.ItemID.Coconut or Item.ItemID.TropicalPlant
            ? Chance.Range(GameplaysManager.Instance.RespawnTime_Min_Healing_Items, GameplaysManager.Instance.RespawnTime_Max_Healing_Items)
            : TapPrize.SecondsToRefill();

    IEnumerator<Wait> PayAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        PrepareMoldReward(isAnimated: true);
    }

    void PrepareMoldReward(bool isAnimated) => TapPrize.DrawWithExperience(Owner.Position, NumTaps, isAnimated);
}
