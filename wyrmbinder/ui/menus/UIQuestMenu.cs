using Engine;

namespace Wyrmbinder;

/// <summary>The tasks that the player has.</summary>
public sealed class UIQuestMenu : Component
{
    /// <summary>How long the daily quests still run.</summary>
    public UITextField? DailyQuestTimeText;
}
