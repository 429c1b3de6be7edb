using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

// The days after the story. Each brings three tasks of one step: a feat, a nuisance, and a chore. Their names begin with "Daily_".
public abstract partial class Chapter
{
    /// <summary>A great beast, or a strong one without the usual help.</summary>
    protected Quest Feat(string name, string title, QuestPart step, params QuestPart[] parts) =>
        Daily(1, name, title, [step, Pay(gold: 300, experience: 150), .. parts]);

    /// <summary>A smaller beast, or a few smaller ones who are good for practice.</summary>
    protected Quest Nuisance(string name, string title, QuestPart step, params QuestPart[] parts) =>
        Daily(2, name, title, [step, Pay(gold: 200, experience: 100), .. parts]);

    /// <summary>A minute or two of something else.</summary>
    protected Quest Chore(string name, string title, QuestPart step, params QuestPart[] parts) =>
        Daily(3, name, title, [step, Pay(gold: 100, experience: 50), .. parts]);

    /// <summary>The maps lead to beasts that the story has left beside the ways, for the step above: <c>Against("bend", "heath")</c>.</summary>
    protected static QuestPart Against(params string[] fights) => new((quest, story) =>
        story.LeadTo(quest.Steps[^1], [.. story.TargetsOf(quest.Steps[^1]), .. fights.Select(story.Fight)]));

    /// <summary>Eight of a kind, in two rings around a place.</summary>
    protected static IEnumerable<SceneObject> Eight(Func<Vector3, SceneObject> kind, Spot around, float near = 4) =>
        from i in Enumerable.Range(0, 8) select kind(around.Around(45 * i, near + i % 2 * 4).OnGround());
}
