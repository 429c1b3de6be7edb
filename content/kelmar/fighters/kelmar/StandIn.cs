using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>Ysolde's double on a boat, tied to the hero. It makes room when she is there herself.</summary>
sealed class StandIn(SceneObject crew) : Component
{
    const float IsThere = 15;

    public static SceneObject For(SceneObject figure)
    {
        var crew = new SceneObject("With her line") { figure, Lifeline.ToTheHero(() => figure, width: 0.07f) };
        return new($"Room for {figure.Name}") { new StandIn(crew), crew };
    }

    protected override void EachFrame() =>
        crew.SetActive(WorldGame.IfAny?.YsoldeNPC?.Owner is not { IsActive: true } real || Vector3.Distance(real.Position, Owner.Position) > IsThere);
}
