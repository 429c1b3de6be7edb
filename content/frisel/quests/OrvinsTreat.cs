using Engine;
using Wyrmbinder;

namespace Content.Frisel;

/// <summary>Orvin has promised one go at his chest. Whoever has spent that gold on something else is lent the rest, for nothing but the chest.</summary>
sealed class OrvinsTreat(QuestStep firstGo) : Component
{
    bool wasAtTheChest;
    int lent;

    protected override void EachFrame()
    {
        var isAtTheChest = UIManager.IfAny?.ActivePageName == "MagicChestHUD";
        if (isAtTheChest == wasAtTheChest || firstGo.IsCompleted || firstGo.IsCompleting) return;
        wasAtTheChest = isAtTheChest;
        if (!isAtTheChest) GameData.RemoveGold(Math.Min(lent, GameData.Gold));
        else if ((lent = Math.Max(0, UIMagicChestHUD.OPEN_COST - GameData.Gold)) > 0)
            GameData.AddGold(lent, countForAchievement: false, countForQuest: false);
    }
}
