using System.Reflection;
using Engine;

namespace Workshop;

/// <summary>Finds out who moves in which clips, so that their steps can be planned.</summary>
static class Movers
{
    /// <summary>The clips of each model that some class of an assembly sets into motion.</summary>
    public static IEnumerable<IGrouping<Sculpt, Clip>> Of(Assembly content) =>
        from figure in Figures(content)
        from animator in figure.GetAllBelow<Animator>(inactiveToo: true)
        let model = animator.Owner.GetBelow<ModelView>(inactiveToo: true)?.Model as Sculpt
        where model != null
        from state in animator.States
        from clip in state.Clips
        group clip by model;

    /// <summary>Whoever can be looked at, and what a class with a sculpt makes of it, if nothing else is needed for that.</summary>
    static IEnumerable<SceneObject> Figures(Assembly content) =>
        Descriptions.Find<IFigure>(content).Select(static one => one.ToLookAt())
            .Concat(from type in content.GetTypes()
                    where Descriptions.In<Sculpt>(type).Any()
                    from make in type.GetMethods(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static)
                    where make.Name is "Create" or "Body" && Studio.IsMaker(make)
                    select Studio.Make(make));
}
