/*
 * Checks when a WorldEntity switches its owner on or off according to the state of quests. Quests
 * turns a string of letters into quests and enters them with the QuestManager, Place puts an
 * entity with such requirements into an empty yard, and CheckActivation is then called by hand.
 * Begin has to come first, because the helpers use the manager and the scene of the running game.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

using Needs = WorldEntity.QuestRequirementForEntity;

public class WorldEntityTests : ThingsTest
{
    /// <param name="quests">A letter for each: d is done, a is active, l comes later.</param>
    [Theory]
    [InlineData(Needs.Completed, "ld", true), InlineData(Needs.Completed, "al", false), InlineData(Needs.Completed, "", false)]
    [InlineData(Needs.NotCompleted, "da", true), InlineData(Needs.NotCompleted, "d", false), InlineData(Needs.NotCompleted, "", false)]
    [InlineData(Needs.QuestActive, "da", true), InlineData(Needs.QuestActive, "dl", false)]
    [InlineData(Needs.NotQuestActive, "al", true), InlineData(Needs.NotQuestActiveExsclusive, "a", false), InlineData(Needs.NotQuestActive, "", false)]
    [InlineData(Needs.None, "", true), InlineData(Needs.CompletedAllQuests, "", false)]
    [InlineData(Needs.YsoldeQuest, "", false), InlineData(Needs.NotYsoldeQuest, "", true)]
    [InlineData(Needs.DailyQuests, "", false), InlineData(Needs.NotDailyQuests, "", true)]
    public void ItIsThereWhileItsRequirementHolds(Needs needs, string quests, bool isThere)
    {
        Begin(static () => []);
        // The entity starts in the opposite state, so a check that did nothing would fail. One
        // fitting quest is enough: "ld" counts as completed through its d, "al" does not.
        var entity = Place(new() { questRequirement = needs, questIDs = Quests(quests) }, active: !isThere);
        entity.CheckActivation(isQuestManager: true);
        Assert.Equal(isThere, entity.Owner.IsActive);
    }

    [Fact]
    public void FurtherRequirementsJoinInTheirOrderAndOnlyTheZoneTakesAwayWhatShallLinger()
    {
        Begin(static () => []);
        var entity = Place(new() { questIDs = Quests("d"), checkDeactivationAfterQuest = false, dontDeactivate = true }, active: true);
        // This requirement contradicts the first, as the quest is done, so together they fail and
        // the entity ought to go.
        entity.OtherRequirements.Add(new(Needs.NotCompleted, Quests("d")));
        entity.Deactivate();
        entity.CheckActivation(isQuestManager: true);
        // Neither Deactivate nor a check from the quest manager removes an entity marked to
        // linger; the check with isQuestManager false does.
        Assert.True(entity.Owner.IsActive);
        entity.CheckActivation(isQuestManager: false);
        Assert.False(entity.Owner.IsActive);

        // The OR is applied to the result so far: the first two give false, the active quest gives
        // true, so the entity returns.
        entity.OtherRequirements.Add(new(Needs.QuestActive, Quests("a"), WorldEntity.RequirementOperationType.OR));
        entity.CheckActivation(isQuestManager: false);
        Assert.True(entity.Owner.IsActive);
    }

    static WorldEntity Place(WorldEntity entity, bool active) => Scenes.Add(new("Entity", active: active) { entity }).Get<WorldEntity>()!;

    static Quest[] Quests(string letters) => [.. letters.Select(static letter =>
    {
        var quest = new Quest { IsCompleted = letter == 'd' };
        // A quest is a component and gets an owner here, though that object is not added to the
        // scene.
        _ = new SceneObject("Quest") { quest };
        // All letters enter NormalQuests, only a enters ActiveQuests, and d is marked completed; l
        // is thus neither done nor active.
        QuestManager.Instance.NormalQuests.Add(quest);
        if (letter == 'a') QuestManager.Instance.ActiveQuests.Add(quest);
        return quest;
    })];
}
