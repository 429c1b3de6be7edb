using Engine;

namespace Wyrmbinder;

/// <summary>Something that is in the world only while the story wants it there, and in a zone only while the player is.</summary>
public sealed class WorldEntity : Component
{
    /// <summary>The first four, and the exclusive one, hold if they are true of any of the quests named.</summary>
    public enum QuestRequirementForEntity
    {
        Completed, NotCompleted, QuestActive, NotQuestActive, None, CompletedAllQuests, NotQuestActiveExsclusive,
        NotYsoldeQuest, YsoldeQuest, DailyQuests, NotDailyQuests,
    }

    public enum RequirementOperationType { AND, OR }

    public sealed record QuestRequirement(
        QuestRequirementForEntity RequirementType, Quest[] QuestIDs, RequirementOperationType OperationType = default);

    public QuestRequirementForEntity questRequirement;
    public Quest[] questIDs = [];
    /// <summary>Each is joined to the answer of all before it.</summary>
    public List<QuestRequirement> OtherRequirements = [];
    /// <summary>At each check that it passes.</summary>
    public Signal OnEntityActivation = Signal.CreateVoid();
    /// <summary>It stays when the player leaves and when a battle begins.</summary>
    public bool dontDeactivate;
    /// <summary>Without this it does not vanish before the player's eyes when a quest changes, but when he next enters its zone.</summary>
    public bool checkDeactivationAfterQuest = true;

    protected override void WhenStarted() => QuestManager.Instance.AddQuestEntity(this);

    public void CheckActivation(bool isQuestManager)
    {
        if (!Enabled) return;
        if (IsWanted())
        {
            Owner.SetActive(true);
            OnEntityActivation.Invoke();
        }
        else if (checkDeactivationAfterQuest || !isQuestManager) Owner.SetActive(false);
        MasterCartographerIcon.RefreshMasterCartographerIcons();
    }

    public void Deactivate()
    {
        if (!dontDeactivate) Owner.SetActive(false);
    }

    bool IsWanted() => OtherRequirements.Aggregate(Holds(questRequirement, questIDs), static (soFar, next) =>
        next.OperationType == RequirementOperationType.AND
            ? soFar && Holds(next.RequirementType, next.QuestIDs)
            : soFar || Holds(next.RequirementType, next.QuestIDs));

    static bool Holds(QuestRequirementForEntity requirement, Quest[] quests) =>
        requirement == QuestRequirementForEntity.None || (QuestManager.IfAny is { } story && requirement switch
        {
            QuestRequirementForEntity.Completed => quests.Any(story.HasCompleted),
            QuestRequirementForEntity.NotCompleted => !quests.All(story.HasCompleted),
            QuestRequirementForEntity.QuestActive => quests.Any(story.IsActive),
            QuestRequirementForEntity.NotQuestActive or QuestRequirementForEntity.NotQuestActiveExsclusive => !quests.All(story.IsActive),
            QuestRequirementForEntity.CompletedAllQuests => story.HasCompletedAllNormalQuests(),
            QuestRequirementForEntity.NotYsoldeQuest => !story.HasYsoldeOnlyQuests(),
            QuestRequirementForEntity.YsoldeQuest => story.HasYsoldeOnlyQuests(),
            QuestRequirementForEntity.DailyQuests => story.HasActiveDailyQuests(),
            _ => !story.HasActiveDailyQuests(),
        });
}
