using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.WorldEntity;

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

    /// <summary>
    /// Somebody who has come home now that the story is told. He answers a click with what he thinks of the last task that was done:
    /// <code>
    /// AtHome(Content.Corwen.Sitting(Seat.OnGround(), Seat.Yaw, "Corwen at home"),
    /// [
    ///     (end, Corwen.Says("Quiet, isn't it? I don't trust it.")),
    ///     (wolves, Corwen.Says("At my door? I said so!")),
    /// ]);
    /// </code>
    /// </summary>
    /// <param name="opinions">The first is what he always says.</param>
    /// <param name="unless">He is out while the player is at this task.</param>
    protected void AtHome(SceneObject figure, (Quest Deed, Speech Line)[] opinions, Quest? unless = null)
    {
        Answer(figure, opinions);
        InTheseDays(figure, unless);
    }

    /// <summary>The same for somebody who is there anyway. He turns round for it, and then back to what he was at.</summary>
    protected void Answer(SceneObject figure, (Quest Deed, Speech Line)[] opinions)
    {
        // For those who have no mouse.
        figure.Add(new SceneObject("Ear", at: new(0, 0.9f, 0), layer: Layers.Tappable) { new SphereCollider { Radius = 0.5f, IsTrigger = true } });
        var (who, work) = (new Actor(figure), (Mark)(figure.Position + figure.Forward));
        Answer(who, [.. opinions.Select(one => (one.Deed, Opinion(one.Line.With(who.Faces(Jory)), one.Deed).Then(who.Faces(work))))]);
    }

    /// <summary>The same for somebody who is always with him.</summary>
    protected void Answer(Actor who, (Quest Deed, Speech Line)[] opinions) =>
        Answer(who, [.. opinions.Select(one => (one.Deed, Opinion(one.Line, one.Deed)))]);

    void Answer(Actor who, (Quest, Talk)[] opinions) => Always(new SceneObject("Answers") { new Answers { Who = who, Opinions = opinions } });

    /// <summary>Somebody for whom the player does a task. He waits there for him, and is gone when they have talked.</summary>
    protected void Awaits(Quest task, SceneObject figure)
    {
        figure.SetActive(false);
        Always(new SceneObject($"Where {figure.Name} waits") { figure, new Customer { Task = task, Figure = figure } });
    }

    /// <summary>What somebody does all day at home.</summary>
    protected static SceneObject Busy(SceneObject figure, params (StateId State, float Seconds)[] round)
    {
        figure.Add(new Pastime { Round = round });
        return figure;
    }

    /// <summary>There while there are daily tasks, unless the player is at this one.</summary>
    void InTheseDays(SceneObject thing, Quest? unless)
    {
        var place = Story.Add(new($"{thing.Name}, in these days") { thing });
        place.Add(new WorldEntity
        {
            questRequirement = QuestRequirementForEntity.DailyQuests,
            OtherRequirements = unless == null ? [] : [new(QuestRequirementForEntity.NotQuestActive, [unless])],
        });
        place.Add(new WaitForQuestManager());
    }

    Talk Opinion(Speech line, Quest deed)
    {
        var talk = Story.Take(new([line]), $"{DialogsManager.NameOf(line.Who)}_{deed.Owner.Name}_");
        talk.Before(FaceToFace.Begin);
        return talk;
    }
}
