using static Wyrmbinder.Artifact;
using static Wyrmbinder.Item;

namespace Wyrmbinder;

// A tap on a circle hands out what it shows. What is handed out leaves the reward in the same moment, so that it is paid once.
public sealed partial class UIRewardPage
{
    public void Signal_OnCollectGold(UIButton button) => CollectGold();
    public void Signal_OnCollectXP(UIButton button) => CollectXP();
    public void Signal_OnCollectGems(UIButton button) => CollectGems();

    public void Signal_OnCollectPotions(UIButton button)
    {
        if (currentRD is not { dPotionsWon: > 0 and var potions } reward) return;
        reward.dPotionsWon = 0;
        GameData.AddPotions(potions);
        Taken(potionsElement, ItemID.Potion);
    }

    public void Signal_OnCollectArtifact(UIButton button)
    {
        if (currentRD is not { eArtifactWon: not ArtifactTypes.None and var type } reward) return;
        reward.eArtifactWon = ArtifactTypes.None;
        if (ArtifactsManager.Instance?.GetArtifact(type) is { } artifact && artifact.Data.ArtifactLevel < artifact.ArtifactMaxLevel) artifact.Data.AddExp(1);
        Taken(artifactElement, ItemID.Artifact);
    }

    void CollectGold()
    {
        if (currentRD is not { dGoldWon: > 0 and var gold } reward) return;
        reward.dGoldWon = 0;
        GameData.AddGold(gold, countForAchievement: true, countForQuest: true);
        Taken(goldElement, ItemID.Gold);
    }

    void CollectXP()
    {
        if (currentRD is not { dXpWon: > 0 and var experience } reward) return;
        reward.dXpWon = 0;
        GameData.AddExp(experience);
        Taken(xpElement, ItemID.Xp);
    }

    void CollectGems()
    {
        if (currentRD is not { dGemsWon: > 0 and var gems } reward) return;
        reward.dGemsWon = 0;
        GameData.AddGems(gems, countForAchievement: true);
        Taken(gemsElement, ItemID.Gem);
    }

    void Taken(UIRewardElement? circle, ItemID kind)
    {
        // A bonus that was not counted yet must not turn up in an amount that is paid already.
        foreach (var increase in currentRD!.Increases)
            if (increase.Kind == kind) increase.Left = 0;
        RemoveIncreaseObjects(kind);
        circle?.OnTap();
    }
}
