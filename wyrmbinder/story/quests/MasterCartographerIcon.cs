using Engine;

namespace Wyrmbinder;

/// <summary>Puts the goal of a quest on the maps, for a player who has hired the cartographer.</summary>
public sealed class MasterCartographerIcon : Component
{
    /// <summary>Without one the goal is always worth showing.</summary>
    public Quest? QuestRequired;

    public static void RefreshMasterCartographerIcons()
    {
        foreach (var icon in GameManager.Instance.MasterCartIcons)
            if (icon.IsAlive()) icon.Refresh();
    }

    public void Refresh() => Owner.GetBelow<MapIcon>(inactiveToo: true)?.Enabled =
        GameData.HasCartographer && (QuestRequired == null || QuestManager.Instance.IsActive(QuestRequired));

    protected override void WhenStarted()
    {
        GameManager.Instance.MasterCartIcons.Add(this);
        Refresh();
    }
}
