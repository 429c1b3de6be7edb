using Engine;
using Wyrmbinder;
using static Content.PropKit;

namespace Content;

/// <summary>A kind of pick-up that opens at a tap. A world has two at most, and their <see cref="Pools"/> once.</summary>
/// <param name="Name">With "Shell" or "Flower" in it, quests count it.</param>
/// <param name="Open">Its pose when it is open by a share: 0 is shut.</param>
public sealed record Opener(string Name, ModelName Model, Func<Key, float, Key> Open, float Seconds = 0.6f)
{
    /// <summary>The first kind serves the items of type A, the second those of type B.</summary>
    public static SceneObject Pools(Opener a, Opener? b = null)
    {
        var manager = new AnimatedCollectablesManager
        {
            typeAPoolAnimated = a.Openings(), typeAPoolOpened = a.Opened(), typeBPoolAnimated = b?.Openings() ?? [],
            typeBPoolOpened = b?.Opened() ?? [],
        };
        return new("AnimatedCollectables")
        {
            manager,
            manager.typeAPoolAnimated.Concat(manager.typeBPoolAnimated).Select(opening => opening.Owner),
            manager.typeAPoolOpened.Concat(manager.typeBPoolOpened),
        };
    }

    /// <summary>It springs open and is shut again in the end.</summary>
    public bool Closes { get; init; }

    AnimatedCollectable[] Openings() => [Opening(), Opening(), Opening()];

    SceneObject[] Opened() => [.. Enumerable.Range(0, 4).Select(_ => Figure("open", new("Open", 1) { Open(new(0), 1) }))];

    AnimatedCollectable Opening()
    {
        var figure = Figure("collectable_open", new("Opening", Seconds)
        {
            Open(new(0), 0),
            Open(new(Seconds * 0.25f, Ease.Out), 1.2f),
            Open(new(Seconds * 0.55f), 0.88f),
            Open(new(Seconds), Closes ? 0 : 1),
        });
        var opening = new AnimatedCollectable
        {
            animatorComp = figure.GetBelow<Animator>(inactiveToo: true)!, deActivateAfterTime = Closes ? Seconds : 1,
        };
        figure.Add(opening);
        return opening;
    }

    SceneObject Figure(string state, Clip clip) => new(Name, active: false)
    {
        new SceneObject("body") { Shown(Model), new Animator { States = { [state] = clip } } },
    };
}
